import { useEffect, useMemo } from 'react';
import { AppState } from 'react-native';
import { useStore } from 'react-redux';
import { onStoredElsewhere } from '../../../platform/storage/storedElsewhere';
import { useOperations } from '../../../platform/store';
import { useLatest } from '../../../platform/useLatest';
import { useCurrentUser } from '../../account/authentication';
import { type AppType, useFamily } from '../../shell/preferences';
import type { Submission } from './api';
import * as actions from './domain';
import { OPEN_ORDERS, useOpenOrders } from './openOrders';
import { derivePayment } from './totals';
import type { PaymentReport } from './types';

export { isPayable } from './totals';
export type * from './types';

type Params = { type?: AppType; nphCode?: string };

/** The payment of a family: what can be paid, what the customer chose, and how it went. */
function usePayment({ type, nphCode }: Params) {
  const key = type ?? '';
  const stored = actions.payment.useSlice()[key];
  const entry = useMemo(() => derivePayment(stored ?? {}), [stored]);
  const store = useStore<Record<string, unknown>>();

  const ask = (isRefresh: boolean) => {
    if (type && nphCode) store.dispatch(actions.fetch({ key, type, nphCode, isRefresh }));
  };
  const load = () => ask(false);
  const openOrders = useOpenOrders(nphCode);
  /** Leaves a gateway's page without its result. */
  const leave = () => {
    store.dispatch(actions.leave({ key }));
    load();
  };
  // A failure is retried by the customer or the next display.
  actions.payment.useRequest(
    (entries) => {
      if (!entries[key]?.data && !entries[key]?.fetching) load();
    },
    [type, nphCode],
  );

  const operations = useMemo(() => {
    const { dispatch } = store;
    const isBusy = () => actions.selectPaymentDomain(store.getState())[key]?.submitting;
    return {
      toggleGroup: (groupIndex: number, value: boolean) => {
        dispatch(actions.toggleGroup({ key, groupIndex, value }));
      },
      toggleItem: (groupIndex: number, itemIndex: number, value: boolean) => {
        dispatch(actions.toggleItem({ key, groupIndex, itemIndex, value }));
      },
      addFAPAmount: (groupIndex: number, itemIndex: number, amount: number) => {
        dispatch(actions.addFAPAmount({ key, groupIndex, itemIndex, amount }));
      },
      addDuplicateDocsAmount: (groupIndex: number, itemIndex: number, amount: number) => {
        dispatch(actions.addDuplicateDocsAmount({ key, groupIndex, itemIndex, amount }));
      },
      /** Stores the payment, unless one is under way: a press may come before the button is off. */
      submit: (payment: Submission) => {
        if (!isBusy()) dispatch(actions.submit({ key, ...payment }));
      },
      pay: (report: PaymentReport) => {
        if (!isBusy()) dispatch(actions.pay({ key, ...report }));
      },
      reset: () => {
        dispatch(actions.reset());
      },
      resetSubmit: () => {
        dispatch(actions.resetSubmit({ key }));
      },
      forgetRefusal: () => {
        dispatch(actions.forgetRefusal({ key }));
      },
    };
  }, [store, key]);

  // Between the first display and the request there is no answer either.
  const fetching = entry.fetching ?? Boolean(type && nphCode && !entry.data);
  /**
   * Asks again for what is due, since some of it may have been paid elsewhere. Unless that is certain, what stands
   * there stays when the request fails.
   */
  const refresh = (isCertain = false) => {
    openOrders.reload();
    const { submitting, submitSuccess } = actions.selectPaymentDomain(store.getState())[key] ?? {};
    // Loading would drop the order that is being paid.
    if (!submitting && !submitSuccess) ask(!isCertain);
    else if (isCertain) store.dispatch(actions.payElsewhere());
  };
  return { ...entry, fetching, ...operations, load, leave, refresh, openOrders };
}

/** The signed-in customer's payment in the family that the app serves. */
export function useCurrentPayment() {
  const { type } = useFamily();
  const { nphCode } = useCurrentUser();
  return usePayment({ type, nphCode });
}

/** Keeps a payment on the screen up with what is paid in another tab, or while the app was away. */
export function usePaidElsewhere({ refresh }: { refresh: (isCertain?: boolean) => void }) {
  const current = useLatest(refresh);
  useEffect(() => {
    const forget = onStoredElsewhere(OPEN_ORDERS, () => current.current(true));
    const returns = AppState.addEventListener('change', (state) => void (state === 'active' && current.current()));
    return () => {
      forget();
      returns.remove();
    };
  }, []);
}

/** Takes a policy back into the payment, if the customer had taken it off; the other choices stay. */
export function useSelectPolicy() {
  const { type: key = '' } = useFamily();
  const { selectPolicy } = useOperations({ selectPolicy: actions.selectPolicy });
  return (policyNumber: string) => selectPolicy({ key, policyNumber });
}

/**
 * The current payment for a screen that opens one: what is due may have been paid meanwhile, also on another device.
 */
export function useOpenedPayment() {
  const payment = useCurrentPayment();
  const { type = '' } = useFamily();
  actions.payment.useRequest(
    (entries) => {
      if (!entries[type]?.fetching && !entries[type]?.submitting) payment.load();
    },
    [type],
  );
  return payment;
}
