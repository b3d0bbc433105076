import { toWire } from '../../deals/shell/bodyKeys';
import { startServices } from '../testing';
import { createDeals } from './app';
import { OWNER_KEY } from './service';

export const startDeals = () => startServices([createDeals]);

/** Talks to services of its own as the app does, but without the app. */
export function startClient() {
  const { fetch, ...desk } = startDeals();
  const post = async (path: string, body: object, headers: Record<string, string> = {}) => {
    const response = await fetch(`http://localhost/brisko/${path}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', ownerKey: OWNER_KEY, ...headers },
      body: JSON.stringify(body),
    });
    return { http: response.status, answer: await response.json() };
  };
  const bearer = (token?: string): Record<string, string> => (token ? { Authorization: `Bearer ${token}` } : {});
  return {
    ...desk,
    fetch,
    /** Sends readable keys as they are. */
    post: (path: string, body: object, token?: string) => post(path, body, bearer(token)),
    /** Sends them under their names on the wire, to the main service. */
    main: (path: string, body: object, token?: string) => post(`main/${path}`, toWire({ ...body }), bearer(token)),
    async signIn(userId: string, ...cards: string[]): Promise<string> {
      const body = { userId, userIdentifier: userId, memberships: cards.map((cardId) => ({ cardId })) };
      return (await post('main/auth-api/v1/connect/signin', body)).answer.data.token;
    },
  };
}
