import type { SeenRequest } from '../../sandbox/bench';
import { http } from '../phone/http';

type State = {
  requests: SeenRequest[];
  payments: { policies: string[]; outcome?: string; booked: boolean }[];
};

async function ask(path: string, method = 'GET') {
  const { body } = await http(`${process.env.WALKS_SERVER}/sandbox/${path}`, { method }).answer;
  return JSON.parse(body.toString());
}

/** Gives the stand-in server its first data back. */
export const resetServer = () => ask('reset', 'POST');

/** The state of the stand-in server, with the requests that have arrived. */
export const serverState = (): Promise<State> => ask('state');

/** The requests to addresses that end with this text, or to the service of this name. */
export async function requestsTo(end: string): Promise<SeenRequest[]> {
  const { requests } = await serverState();
  return requests.filter(({ path, name }) => path.endsWith(end) || name === end);
}
