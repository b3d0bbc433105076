import { createStoredRecord, useOperations } from '../../../platform/store';
import { storageKey } from '../../shell/domain';
import { LocalStorage } from '../../shell/localStorage';
import type { PayableGroup, PaymentItem, PaymentOrder } from './types';

export const OPEN_ORDERS = storageKey('OpenOrders');

type OpenOrder = { owner: string; policies: string[]; openedAt: number };
type Orders = Record<string, OpenOrder | null>;

/**
 * The orders whose gateway page was opened, until it is known whether they were paid. On the device, for the system may
 * end the app while the customer confirms the payment in the wallet's own. They outlive the session, for whoever signs
 * in again would be offered the same payment; nobody but their owner is told of them.
 */
const openOrders = createStoredRecord<Orders>({
  name: 'OpenOrders',
  storage: LocalStorage,
  storageKey: OPEN_ORDERS,
});

// A payment that was opened in another tab must not be forgotten here, nor one of this tab for it.
LocalStorage.joinNewer<Orders>(OPEN_ORDERS, (kept, newer) => ({ ...kept, ...newer }));

/** How long an order stays in doubt. By then its payment was booked or sent back, and the next premium may be due. */
const LASTS = 7 * 24 * 60 * 60_000;

/** The policies that an order pays for. One that only offers a top-up is chosen too, without an amount. */
const policiesOf = (groups: PayableGroup[] = []) =>
  groups.flatMap(({ data }) =>
    data.filter((item) => item.isSelected && item.totalPayable !== 0).map((item) => item.policyNumber),
  );

export function useOpenOrders(owner = '') {
  const { data, update } = openOrders.useRecord();
  const { reload } = useOperations({ reload: openOrders.actions.fetch });
  const unconfirmedIn = (orders: typeof data, items: PaymentItem[]) =>
    Object.entries(orders ?? {}).flatMap(([orderId, order]) =>
      order?.owner === owner &&
      Date.now() - order.openedAt < LASTS &&
      items.some(({ policyNumber }) => order.policies.includes(policyNumber))
        ? [orderId]
        : [],
    );
  return {
    /** Reads anew what another tab may have changed. */
    reload: () => void reload(undefined),
    /** The orders that may have paid for one of these policies already. */
    unconfirmedOf: (items: PaymentItem[]) => unconfirmedIn(data, items),
    /** The same, read from the device: another tab may have opened orders since. */
    readUnconfirmedOf: async (items: PaymentItem[]) =>
      unconfirmedIn(await openOrders.api.fetch().catch(() => data), items),
    open: ({ orderId }: PaymentOrder, groups?: PayableGroup[]) =>
      update({ [orderId]: { owner, policies: policiesOf(groups), openedAt: Date.now() } }),
    close: ({ orderId }: PaymentOrder) => update({ [orderId]: null }),
  };
}
