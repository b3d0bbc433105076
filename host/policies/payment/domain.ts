import { type ActionCreatorWithPayload, createAction } from '@reduxjs/toolkit';
import { call, put, race, take } from 'redux-saga/effects';
import { reportFault } from '../../../platform/faults';
import { createDomain, entryOutcome, every, fetchActions, latest, patch, submitActions } from '../../../platform/store';
import { expectYes, HAND_OVER, SESSION_ENDED, SIGN_OUT, SIGN_OUT_SUCCESS } from '../../shell/domain';
import { getIpAddress } from '../../shell/network';
import type { AppType } from '../../shell/preferences';
import type { ApiEnvelope } from '../../shell/request';
import * as api from './api';
import { LEAVE, RESET } from './ended';
import { derivePayment, isFapAccepted } from './totals';
import type { PaymentEntry, PaymentGroup, PaymentItem, PaymentOrder, PaymentReport } from './types';

type Key = { key: string };
type Place = Key & { groupIndex: number; itemIndex: number };
type Failure = Key & { error: unknown };

export const { fetch, fetchSuccess, fetchFailure } = fetchActions<
  Key & { type: AppType; nphCode: string; isRefresh?: boolean },
  Key & { data: PaymentGroup[] },
  Failure
>('Payment');
export const { submit, submitSuccess, submitFailure } = submitActions<
  Key & api.Submission,
  PaymentOrder,
  Failure & { isOvertaken: boolean }
>('Payment');
/** The customer has opened or ended a payment in another tab. */
export const payElsewhere = createAction('app/Payment/PAY_ELSEWHERE');
export const toggleItem = createAction<Place & { value: boolean }>('app/Payment/TOGGLE_ITEM');
export const toggleGroup = createAction<Omit<Place, 'itemIndex'> & { value: boolean }>('app/Payment/TOGGLE_GROUP');
export const addFAPAmount = createAction<Place & { amount: number }>('app/Payment/ADD_FAP_AMOUNT');
export const addDuplicateDocsAmount = createAction<Place & { amount: number }>(
  'app/Payment/ADD_DUPLICATED_DOCS_AMOUNT',
);
export const pay = createAction<Key & PaymentReport>('app/Payment/PAY');
const paySuccess = createAction<Key & { data: ApiEnvelope }>('app/Payment/PAY_SUCCESS');
const payFailure = createAction<Failure>('app/Payment/PAY_FAILURE');
export const reset = createAction(RESET);
/** The customer has left a gateway's page, whose outcome nobody knows. */
export const leave = createAction<Key>(LEAVE);
export const resetSubmit = createAction<Key>('app/Payment/RESET_SUBMIT');
/** A page is opened anew, to which the refusal of an earlier order means nothing. */
export const forgetRefusal = createAction<Key>('app/Payment/FORGET_REFUSAL');
/** Takes a policy back into the payment. */
export const selectPolicy = createAction<Key & { policyNumber: string }>('app/Payment/SELECT_POLICY');

const fetchSaga = entryOutcome(api.fetch, fetchSuccess, fetchFailure);

const storeOrder = async (payment: api.Submission) => expectYes(await api.submit(payment, await getIpAddress()));

function* submitSaga({ key, ...payment }: ReturnType<typeof submit>['payload']): Generator {
  let isOvertaken = false;
  try {
    const order = call(storeOrder, payment);
    // An order for what is being paid in another tab must not open its wallet any more.
    const [answer, news] = (yield race([order, take(payElsewhere.type)])) as [Omit<PaymentOrder, 'key'>, unknown];
    isOvertaken = Boolean(news);
    if (news) throw news;
    yield put(submitSuccess({ key, ...answer, paymentType: answer.paymentType ?? payment.paymentType }));
  } catch (error) {
    reportFault(error);
    yield put(submitFailure({ key, error, isOvertaken }));
    // Loaded anew after a refusal: what is due may have changed elsewhere, and the old amounts would be refused for
    // ever.
    const { nphCode } = payment.currentUser;
    if (nphCode) yield put(fetch({ key, type: key as AppType, nphCode }));
  }
}

function* paySaga({ key, ...report }: ReturnType<typeof pay>['payload']): Generator {
  try {
    const data = (yield call(api.pay, report)) as ApiEnvelope;
    yield put(data?.status === 'Y' ? paySuccess({ key, data }) : payFailure({ key, error: data }));
  } catch (error) {
    reportFault(error);
    yield put(payFailure({ key, error }));
  }
}

type PaymentState = Record<string, PaymentEntry>;

const noRefusal = { submitError: false, isOvertaken: false, isDueChanged: false };

/** What is due by now, with what the customer had chosen for the policies that are still there. */
function withChoices(groups: PaymentGroup[], old: PaymentGroup[] = []): PaymentGroup[] {
  // A policy changes its group when it falls due or lapses.
  const chosenFor = ({ scenario }: PaymentGroup, { policyNumber }: PaymentItem) =>
    [...old.filter((group) => group.scenario === scenario), ...old]
      .flatMap((group) => group.data)
      .find((item) => item.policyNumber === policyNumber);
  return groups.map((group) => ({
    ...group,
    data: group.data.map((item) => {
      const chosen = chosenFor(group, item);
      if (!chosen) return item;
      return {
        ...item,
        isSelected: chosen.isSelected,
        fapAmount: isFapAccepted(item, chosen.fapAmount) ? chosen.fapAmount : 0,
        duplicateDocsAmount: chosen.duplicateDocsAmount ? item.duplicateDocsCharges : 0,
      };
    }),
  }));
}

/** Drops what is under way when the session ends: an order that arrives later must not open a wallet. */
const inSession = <P>(saga: (payload: P) => Generator) =>
  function* work(payload: P): Generator {
    yield race([call(saga, payload), take(SESSION_ENDED)]);
  };

export const payment = createDomain<PaymentState>({
  key: 'payment',
  initialState: {},
  // What was chosen outlives a session that the server ends, for its customer alone. "Pay Premium" may still load it
  // during a sign-out. A late answer to the payment that has ended must not touch the next one.
  endsOn: [SIGN_OUT, SIGN_OUT_SUCCESS, HAND_OVER, reset.type],
  effects: [
    every(fetch, inSession(fetchSaga)),
    every(submit, inSession(submitSaga)),
    // The answer to an earlier report must not end a later payment.
    latest(pay, paySaga),
  ],
  reducer: (builder) => {
    /** An action that replaces the entry. */
    const replace = <P extends Key>(action: ActionCreatorWithPayload<P>, entry: (payload: P) => PaymentEntry) =>
      builder.addCase(action, (state, { payload }) => ({ ...state, [payload.key]: entry(payload) }) as PaymentState);
    /** An action that changes some of the entry's fields. */
    const change = <P extends Key>(action: ActionCreatorWithPayload<P>, fields: (payload: P) => PaymentEntry) =>
      builder.addCase(
        action,
        (state, { payload }) =>
          ({ ...state, [payload.key]: { ...state[payload.key], ...fields(payload) } }) as PaymentState,
      );
    const changeItem = <P extends Place>(action: ActionCreatorWithPayload<P>, set: (item: PaymentItem, p: P) => void) =>
      builder.addCase(action, (state, { payload }) => {
        const item = state[payload.key]?.data?.[payload.groupIndex]?.data[payload.itemIndex];
        if (!item) return;
        set(item, payload);
        dropOrder(state, payload);
      });
    // An order belongs to the choice it was made for: another choice must not open its wallet's page.
    const dropOrder = (state: PaymentState, { key }: Key) => {
      const entry = state[key];
      if (entry) patch(entry, { submitSuccess: false, sentSum: undefined });
    };

    builder.addCase(fetch, (state, { payload: { key, isRefresh = false } }) => {
      const entry = state[key];
      // A quiet refresh must not silence a request under way whose failure is to be shown.
      const isQuiet = isRefresh && Boolean(entry?.data) && !entry?.error && (!entry?.fetching || entry.isRefresh);
      state[key] = { ...entry, fetching: true, submitSuccess: false, isRefresh: isQuiet };
    });
    builder.addCase(fetchSuccess, (state, { payload: { key, data } }) => {
      const entry = { ...state[key], data: withChoices(data, state[key]?.data) };
      if (entry.submitError && entry.sentSum !== undefined)
        entry.isDueChanged = derivePayment(entry).grandSum !== entry.sentSum;
      state[key] = { ...entry, fetching: false, error: false, isRefresh: false };
    });
    builder.addCase(fetchFailure, (state, { payload: { key } }) => {
      state[key] = { ...state[key], fetching: false, error: !state[key]?.isRefresh };
    });
    change(leave, () => ({ submitSuccess: false }));
    change(forgetRefusal, () => noRefusal);
    replace(resetSubmit, () => ({ submitting: false, submitSuccess: false, submitError: false }));

    changeItem(toggleItem, (item, { value }) => {
      item.isSelected = value;
    });
    changeItem(addFAPAmount, (item, { amount }) => {
      item.fapAmount = amount;
    });
    changeItem(addDuplicateDocsAmount, (item, { amount }) => {
      item.duplicateDocsAmount = amount;
    });
    builder.addCase(selectPolicy, (state, { payload }) => {
      const items = state[payload.key]?.data?.flatMap((group) => group.data) ?? [];
      const removed = items.filter((item) => String(item.policyNumber) === payload.policyNumber && !item.isSelected);
      for (const item of removed) item.isSelected = true;
      if (removed.length) dropOrder(state, payload);
    });
    builder.addCase(toggleGroup, (state, { payload }) => {
      for (const item of state[payload.key]?.data?.[payload.groupIndex]?.data ?? []) item.isSelected = payload.value;
      dropOrder(state, payload);
    });

    builder.addCase(SESSION_ENDED, (state) => {
      for (const [key, entry] of Object.entries(state)) {
        const { data, error, sentSum, isOvertaken, isDueChanged } = entry;
        // Only a refused order reads "please try again". After a wallet's page that would have the same paid twice.
        const isOrder = entry.paymentResponse === undefined;
        const submitError = entry.submitError || (entry.submitting && isOrder);
        state[key] = { data, error, submitError, sentSum, isOvertaken, isDueChanged };
      }
    });

    // A new attempt starts clean: neither the refusal nor the result of the one before may be taken for its own.
    change(submit, ({ grandSum }) => ({
      submitting: true,
      sentSum: grandSum,
      submitSuccess: false,
      ...noRefusal,
      paymentResponse: undefined,
      paymentError: false,
    }));
    change(submitSuccess, (order) => ({ submitting: false, submitSuccess: order }));
    change(submitFailure, ({ isOvertaken }) => ({ submitting: false, submitError: true, isOvertaken }));
    change(pay, () => ({ submitting: true, paymentResponse: false, paymentError: false }));
    change(paySuccess, ({ data }) => ({ submitting: false, paymentResponse: data }));
    change(payFailure, ({ error }) => ({ submitting: false, paymentResponse: error, paymentError: true }));
  },
});
export const selectPaymentDomain = payment.select;
