import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { useEffect, useMemo, useSyncExternalStore } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { call, put } from 'redux-saga/effects';
import { reportFault, storedError } from '../../../platform/faults';
import { number, record, text } from '../../../platform/read';
import { createDomain, every, type RegisteredStore } from '../../../platform/store';
import { useLatest } from '../../../platform/useLatest';
import {
  dealsOutdated,
  DealRedemptionActionTypes as types,
  type VerifiedDeal,
} from '../../shell/dealRedemptionActions';
import { DealRedemptionApi, UNCONFIRMED, type VerifyDetails } from './api';
import { dealKey, isInDoubt, isRunning, type RedemptionReceipt, type SentRedemption, sentRedemptions } from './sent';

export type { VerifyDetails } from './api';
export type { RedemptionReceipt } from './sent';

export const verify = createAction<VerifyDetails>(types.VERIFY);
export const validateAndVerify = createAction<VerifyDetails>(types.VALIDATE_AND_VERIFY);
export const verifySuccess = createAction<VerifiedDeal>(types.VERIFY_SUCCESS);
export const verifyFailure = createAction<unknown>(types.VERIFY_FAILURE);

function readReceipt(value: unknown, typed: VerifyDetails['amount']): RedemptionReceipt {
  const { amount, discountedPrice, redemptionCode } = record(value);
  return {
    amount: number(amount) ?? number(typed),
    discountedPrice: number(discountedPrice),
    redemptionCode: text(redemptionCode),
  };
}

/** What came of a redemption, and the action that tells it to the other domains. */
async function outcomeOf(answer: Promise<Record<string, unknown>>, details: VerifyDetails) {
  try {
    const { dealId = '', targetEntityId: entityId = '', amount, location } = details;
    const verified: VerifiedDeal = { ...(await answer), dealId, entityId, amount, location };
    return { receipt: readReceipt(verified.data, amount), action: verifySuccess(verified) };
  } catch (failure) {
    if (failure === UNCONFIRMED) {
      // A browser that leaves the page breaks its requests off and still tells this code, but lets nothing begin any
      // more: such a redemption may go on at the server, and must not count as ended.
      await new Promise((next) => setTimeout(next));
      return { action: dealsOutdated() };
    }
    reportFault(failure);
    const error = storedError(failure) || true;
    return { error, action: verifyFailure(error) };
  }
}

/** Makes sure that the deal is still granted. */
async function validate(details: VerifyDetails): Promise<void> {
  const deals = await DealRedemptionApi.fetchDeals(details);
  const wanted = Number.parseInt(String(details.dealId), 10);
  if (!deals.some(({ originalDealId }) => originalDealId === wanted)) throw new Error('Deal is expired');
}

const redemption = (send: (details: VerifyDetails) => Promise<Record<string, unknown>>) =>
  function* handler(details: VerifyDetails): Generator {
    const { dealTitle: title, entityName: place } = details;
    const about = { deal: dealKey(details), title, place };
    const answer = () => sentRedemptions.follow(about, outcomeOf(send(details), details));
    yield put((yield call(answer)) as UnknownAction);
  };

/** Sends redemptions. What comes of them is kept beside the store, which ends with the SDK. */
const dealRedemption = createDomain({
  key: 'dealRedemption',
  initialState: {},
  effects: [
    every(verify, redemption(DealRedemptionApi.verifyRedemption)),
    every(
      validateAndVerify,
      redemption(async (details) => {
        await validate(details);
        return DealRedemptionApi.verifyRedemption(details);
      }),
    ),
  ],
  reducer: () => {},
});

/** Gives the function to call once the customer has seen how a redemption ended. */
function useTell() {
  const dispatch = useDispatch();
  return useMemo(
    () => (one: SentRedemption | undefined) => {
      if (!one) return;
      sentRedemptions.tell(one);
      // The loaded lists may not show yet why the redemption was refused, such as a use on another device: they are
      // loaded anew.
      if (one.error) dispatch(dealsOutdated());
    },
    [dispatch],
  );
}

/**
 * The redemption of one deal, also one that runs or ended since the customer was here last. Its outcome is told once,
 * by this screen while it is in front. `isUnconfirmed` tells that the redemption may have counted: no other is sent
 * until the customer could look it up.
 */
export function useDealRedemption(defaults: VerifyDetails = {}, isInFront = true) {
  dealRedemption.register(useStore() as unknown as RegisteredStore);
  const dispatch = useDispatch();
  const deal = dealKey(defaults);
  const sent = useSyncExternalStore(sentRedemptions.subscribe, () => sentRedemptions.find(deal));
  const given = useLatest(defaults);

  const operations = useMemo(() => {
    const start = (action: typeof verify | typeof validateAndVerify) => (details: VerifyDetails) => {
      const whole = { ...given.current, ...details };
      const before = sentRedemptions.find(dealKey(whole));
      if (!before || before.receipt || before.error) dispatch(action(whole));
    };
    return { verify: start(verify), validateAndVerify: start(validateAndVerify) };
  }, [dispatch]);

  const tell = useTell();
  useEffect(() => {
    if (!isInFront) return;
    const close = sentRedemptions.show(deal);
    return () => {
      const last = sentRedemptions.find(deal);
      if (last && !isRunning(last)) tell(last);
      close();
    };
  }, [deal, isInFront, tell]);

  return {
    processing: Boolean(sent && isRunning(sent)),
    success: Boolean(sent?.receipt),
    /** False, or why nothing was redeemed. */
    error: sent?.error ?? false,
    data: sent?.receipt,
    isUnconfirmed: Boolean(sent && isInDoubt(sent)),
    ...operations,
  };
}

/** What came of a redemption while the customer was elsewhere. */
export function useLateOutcome() {
  dealRedemption.register(useStore() as unknown as RegisteredStore);
  const dispatch = useDispatch();
  const tell = useTell();
  const late = useSyncExternalStore(sentRedemptions.subscribe, sentRedemptions.untold);
  useEffect(() => {
    // Lists that were loaded since may count the use already.
    for (const action of sentRedemptions.running()) void action.then(() => dispatch(dealsOutdated()));
  }, [dispatch]);
  return { late, onTold: () => tell(late) };
}
