import { createAction } from '@reduxjs/toolkit';
import { useLayoutEffect, useMemo, useRef, useSyncExternalStore } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { call, put } from 'redux-saga/effects';
import { reportFault, storedError } from '../../../platform/faults';
import { number, record, text } from '../../../platform/read';
import { createDomain, every, renderProp, type StoreState } from '../../../platform/store';
import { DealRedemptionActionTypes as types, type VerifiedDeal } from '../../shell/dealRedemptionActions';
import { DealRedemptionApi, UNCONFIRMED, type VerifyDetails } from './api';
import { dealKey, unsettled } from './unsettled';

export type { VerifyDetails } from './api';

/** What the service tells of a redemption. */
export type RedemptionReceipt = {
  /** The whole bill; where it is missing, the typed one stands in. */
  amount?: number;
  /** What is left to pay. */
  discountedPrice?: number;
  redemptionCode?: string;
};

export type DealRedemptionState = {
  processing: boolean;
  success: boolean;
  /** False, or why nothing was redeemed. */
  error: unknown;
  data?: RedemptionReceipt;
  /** The bill as it was typed. */
  amount?: string | number;
};

type Ended = Pick<VerifyDetails, 'dealId' | 'targetEntityId'>;

export const reset = createAction<Ended>(types.RESET);
export const verify = createAction<VerifyDetails>(types.VERIFY);
export const validateAndVerify = createAction<VerifyDetails>(types.VALIDATE_AND_VERIFY);
export const verifySuccess = createAction<VerifiedDeal>(types.VERIFY_SUCCESS);
export const verifyFailure = createAction<Ended & { error: unknown }>(types.VERIFY_FAILURE);
export const verifyUnconfirmed = createAction<Ended>(types.VERIFY_UNCONFIRMED);

function* failed({ dealId, targetEntityId }: VerifyDetails, error: unknown): Generator {
  reportFault(error);
  const deal = { dealId, targetEntityId };
  yield put(error === UNCONFIRMED ? verifyUnconfirmed(deal) : verifyFailure({ ...deal, error: storedError(error) }));
}

function* verifySaga(details: VerifyDetails): Generator {
  const deal = dealKey(details);
  try {
    const send = () => DealRedemptionApi.verifyRedemption(details, () => unsettled.add(deal));
    const answer = (yield call(send)) as Record<string, unknown>;
    const { dealId = '', targetEntityId: entityId = '', amount, location } = details;
    unsettled.settle(deal);
    yield put(verifySuccess({ ...answer, dealId, entityId, amount, location }));
  } catch (error) {
    if (error === UNCONFIRMED) unsettled.add(deal);
    else unsettled.settle(deal);
    yield call(failed, details, error);
  }
}

/** First makes sure that the deal is still granted. */
function* validateAndVerifySaga(details: VerifyDetails): Generator {
  try {
    const deals = (yield call(DealRedemptionApi.fetchDeals, details)) as { originalDealId: number }[];
    const wanted = Number.parseInt(String(details.dealId), 10);
    if (!deals.some(({ originalDealId }) => originalDealId === wanted)) throw new Error('Deal is expired');
  } catch (error) {
    yield call(failed, details, error);
    return;
  }
  yield call(verifySaga, details);
}

const readReceipt = (value: unknown): RedemptionReceipt => {
  const { amount, discountedPrice, redemptionCode } = record(value);
  return {
    amount: number(amount),
    discountedPrice: number(discountedPrice),
    redemptionCode: text(redemptionCode),
  };
};

const idle: DealRedemptionState = { processing: false, success: false, error: false };

/** The redemptions of this start, each under its deal: an outcome never lands on another one's screen. */
export const dealRedemption = createDomain<Record<string, DealRedemptionState>>({
  key: 'dealRedemption',
  initialState: {},
  effects: [every(verify, verifySaga), every(validateAndVerify, validateAndVerifySaga)],
  reducer: (builder) => {
    const begin = (state: Record<string, DealRedemptionState>, { payload }: { payload: VerifyDetails }) => {
      const deal = dealKey(payload);
      state[deal] = { ...(state[deal] ?? idle), processing: true };
    };
    const without = (state: Record<string, DealRedemptionState>, deal: string) =>
      Object.fromEntries(Object.entries(state).filter(([key]) => key !== deal));
    builder
      .addCase(verify, begin)
      .addCase(validateAndVerify, begin)
      .addCase(verifySuccess, (state, { payload: { dealId, entityId: targetEntityId, amount, data } }) => {
        state[dealKey({ dealId, targetEntityId })] = { ...idle, success: true, amount, data: readReceipt(data) };
      })
      .addCase(verifyFailure, (state, { payload: { error, ...deal } }) => {
        state[dealKey(deal)] = { ...idle, error: error || true };
      })
      .addCase(verifyUnconfirmed, (state, { payload }) => without(state, dealKey(payload)))
      // What is under way belongs to whoever opens the deal again; its outcome must find it.
      .addCase(reset, (state, { payload }) =>
        state[dealKey(payload)]?.processing ? state : without(state, dealKey(payload)),
      );
  },
});

/**
 * The redemption of one deal. Opened while a request for it runs, it waits for that outcome; an older one is dropped.
 * `isUnconfirmed` tells that one may have counted: nothing more is sent until the customer could look it up.
 */
export function useDealRedemption(defaults: VerifyDetails = {}) {
  const all = dealRedemption.useSlice();
  const store = useStore<StoreState>();
  const dispatch = useDispatch();
  const deal = dealKey(defaults);
  const isUnsettled = useSyncExternalStore(unsettled.subscribe, () => unsettled.has(deal));
  const given = useRef(defaults);
  given.current = defaults;

  const operations = useMemo(() => {
    const start = (action: typeof verify | typeof validateAndVerify) => (details: VerifyDetails) => {
      const whole = { ...given.current, ...details };
      const current = dealRedemption.select(store.getState())[dealKey(whole)];
      if (!current?.processing && !unsettled.has(dealKey(whole))) dispatch(action(whole));
    };
    return {
      verify: start(verify),
      validateAndVerify: start(validateAndVerify),
      reset: () => void dispatch(reset(given.current)),
    };
  }, [dispatch, store]);

  // Before anything is drawn, so that the outcome of an earlier visit never flashes up.
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each deal
  useLayoutEffect(() => {
    const drop = () => void dispatch(reset(defaults));
    drop();
    return drop;
  }, [deal]);

  const state = all[deal] ?? idle;
  return { ...state, isUnconfirmed: isUnsettled && !state.processing, ...operations };
}

export const DealRedemption = renderProp(useDealRedemption);
