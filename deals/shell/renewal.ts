import { RequestFailure } from '../../platform/faults';

/**
 * Sends a request again with a new token when the service refused the old one: a refused request has done nothing yet.
 * Requests refused at the same time wait for the same new token.
 */
export function withRenewal(renew: () => Promise<unknown>) {
  let running: Promise<unknown> | undefined;
  return async <T>(send: () => Promise<T>): Promise<T> => {
    try {
      return await send();
    } catch (refusal) {
      if (!(refusal instanceof RequestFailure && refusal.status === 401)) throw refusal;
      running ??= renew().finally(() => {
        running = undefined;
      });
      await running.catch(() => {
        throw refusal;
      });
      return send();
    }
  };
}
