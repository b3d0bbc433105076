/*
 * Follows one open order through two stores, which stand for two tabs, and through a sign-out. The
 * order is opened in the first store and must be found from the second, then again after the
 * sign-out, but not by another owner.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { authentication, signOut } from '../../account/authentication/domain';
import { configureAppStore } from '../../shell/store';
import { startSession } from '../testing';
import { useOpenOrders } from './openOrders';
import type { PayableGroup, PayableItem, PaymentOrder } from './types';

const item = { policyNumber: '5200114', isSelected: true, totalPayable: 900 } as PayableItem;
/**
 * Nothing is payable for this policy, so the order that includes it must not be reported for it.
 */
const topUp = { policyNumber: '5201401', isSelected: true, totalPayable: 0 } as PayableItem;

function ordersOf(owner: string, store = configureAppStore()) {
  const wrapper = ({ children }: { children: ReactNode }) => <Provider store={store}>{children}</Provider>;
  return renderHook(() => useOpenOrders(owner), { wrapper }).result;
}

test('an order that may have been paid is remembered over a sign-out, for its owner alone', async () => {
  const { store, user } = await startSession();
  authentication.register(store);
  const before = ordersOf('1001', store as never);
  const otherTab = ordersOf('1001');
  await act(
    async () => void before.current.open({ orderId: 'VL7' } as PaymentOrder, [{ data: [item, topUp] } as PayableGroup]),
  );
  expect(await otherTab.current.readUnconfirmedOf([item])).toEqual(['VL7']);
  expect(await otherTab.current.readUnconfirmedOf([topUp])).toEqual([]);
  await act(async () => void store.dispatch(signOut({ id: user.userId })));
  await waitFor(() => expect(authentication.select(store.getState()).signedOut).toBe(true));

  // Both the hook that lived through the sign-out and one in a fresh store must still know the
  // order.
  for (const again of [before, ordersOf('1001')])
    await waitFor(() => expect(again.current.unconfirmedOf([item])).toEqual(['VL7']));
  const other = ordersOf('2002');
  // Lets pending work settle first; an empty list could otherwise just mean that nothing had been
  // read yet.
  await act(async () => {});
  expect(other.current.unconfirmedOf([item])).toEqual([]);
});
