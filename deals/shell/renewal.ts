import { RequestFailure } from '../../platform/faults';

/**
 * Sends once more, with a new token, what a service has turned away for the old one: such a request has done nothing yet.
 * All that are turned away together wait for the same new one.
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
