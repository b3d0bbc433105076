import { messagesOf } from '../../../platform/messages';
import { list, text } from '../../../platform/read';
import { storageKey } from '../../shell/domain';
import { LocalStorage } from '../../shell/localStorage';

const KEY = storageKey('UnconfirmedServiceRequests');

// Without an answer it may have arrived all the same.
export const { notConfirmed } = messagesOf('app.components.ServiceRequest', {
  notConfirmed: 'Your service request could not be confirmed.',
});

const read = async () => list(await LocalStorage.getItem(KEY).catch(() => null), text);
const change = (apply: (ids: Set<string>) => void) =>
  LocalStorage.update<string[]>(KEY, (kept) => {
    const ids = new Set(list(kept, text));
    apply(ids);
    return [...ids];
  }).catch(() => {});

/** The customers who haven't learnt what became of a service request. The device keeps it: the app may end before an answer. */
export const unconfirmed = {
  add: (customerId: string) => change((ids) => ids.add(customerId)),
  /** Tells whether there was one. */
  async settle(customerId: string): Promise<boolean> {
    const wasThere = (await read()).includes(customerId);
    if (wasThere) await change((ids) => ids.delete(customerId));
    return wasThere;
  },
};
