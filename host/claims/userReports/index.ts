import { createAction } from '@reduxjs/toolkit';
import { useMemo } from 'react';
import { useDispatch } from 'react-redux';
import { call, race, take } from 'redux-saga/effects';
import { list, record, text } from '../../../platform/read';
import {
  type DomainEntry,
  entryOutcome,
  every,
  fetchActions,
  type Keyed,
  outcome,
  useFetchWhenShown,
} from '../../../platform/store';
import { useCurrentUser } from '../../account/authentication';
import { createUserDomain, expectYes } from '../../shell/domain';
import { type AppType, familyLetter } from '../../shell/preferences';
import { request } from '../../shell/request';
import { type ReportDescriptor, reportOf } from './descriptor';

export type { ReportDescriptor, ReportFieldDescriptor } from './descriptor';

/** A report for one policy, with what its form asked for. */
export type ReportRequest = {
  userName?: string;
  policyNumber: string | number;
  /** The report's `code`. */
  requestName: string;
  nphCode?: string;
  values: Record<string, string | number | undefined>;
};

type Reports = DomainEntry<ReportDescriptor[]> & {
  submitting: boolean;
  /** What the last request brought: the address of a PDF. */
  submitResponse: { path: string } | null;
  submitError: string | false;
};
type Params = { type?: AppType; isVantor?: boolean };

export const { fetch, fetchSuccess, fetchFailure } = fetchActions<
  Keyed<Params>,
  { key: string; data: ReportDescriptor[] },
  { key: string; error: unknown }
>('UserReports');
type Submission = { key: string; data: ReportRequest };
export const submit = createAction<Submission>('app/UserReports/SUBMIT');
const submitSuccess = createAction<{ key: string; data: { path: string } }>('app/UserReports/SUBMIT_SUCCESS');
const submitFailure = createAction<{ key: string; error: string }>('app/UserReports/SUBMIT_FAILURE');
export const reset = createAction<{ key: string }>('app/UserReports/RESET');

/** Without the fields that hold nothing. */
const filled = (values: ReportRequest['values']) =>
  Object.fromEntries(Object.entries(values).filter(([, value]) => String(value ?? '').trim()));

const api = {
  fetch: ({ type, isVantor }: Params) =>
    request<{ status?: string; reports?: unknown }>({
      url: `/public/client/GetReports/${familyLetter(type)}/${Boolean(isVantor)}`,
    }),
  submit: ({ userName, policyNumber, requestName, nphCode, values }: ReportRequest) =>
    request<{ status?: string; path?: unknown }>({
      url: '/public/client/DownloadReport',
      method: 'POST',
      body: { fullName: userName, policyNo: policyNumber, requestName, nphCode, params: filled(values) },
    }),
};

const fetchSaga = entryOutcome(
  async (params: Params) => list(expectYes(await api.fetch(params), 'No Policy(s) Found').reports, reportOf),
  fetchSuccess,
  fetchFailure,
);

const prepare = ({ key, data }: Submission) =>
  outcome(
    async (report: ReportRequest) => {
      const answer = record(expectYes(await api.submit(report)));
      const path = text(answer.path);
      if (!path) throw 'No report';
      return { ...answer, path };
    },
    (answer) => submitSuccess({ key, data: answer }),
    () => submitFailure({ key, error: 'Something went wrong!' }),
  )(data);
/** The answer for a report that was given up must not be taken for that of the next one. */
function* submitSaga(submission: Submission) {
  yield race([call(prepare, submission), take(reset.type)]);
}

const none: Reports = {
  fetching: false,
  data: [],
  error: '',
  submitting: false,
  submitResponse: null,
  submitError: '',
};

/** The reports that can be had for a policy, and the request for one. */
export const userReportsDomain = createUserDomain<Record<string, Reports>>({
  key: 'userReports',
  initialState: { conventional: none, islamic: none },
  effects: [every(fetch, fetchSaga), every(submit.type, submitSaga)],
  reducer: (builder) => {
    const change = (state: Record<string, Reports>, { key }: { key: string }, more: Partial<Reports>) => ({
      ...state,
      [key]: { ...(state[key] ?? none), ...more },
    });
    builder
      .addCase(fetch, (state, { payload }) => change(state, payload, { fetching: true, error: false, data: [] }))
      .addCase(fetchSuccess, (state, { payload }) =>
        change(state, payload, { fetching: false, error: false, data: payload.data }),
      )
      .addCase(fetchFailure, (state, { payload }) =>
        change(state, payload, { fetching: false, error: payload.error, data: [] }),
      )
      .addCase(submit, (state, { payload }) =>
        change(state, payload, { submitting: true, submitResponse: null, submitError: false }),
      )
      .addCase(submitSuccess, (state, { payload }) =>
        change(state, payload, { submitting: false, submitResponse: payload.data }),
      )
      .addCase(submitFailure, (state, { payload }) =>
        change(state, payload, { submitting: false, submitResponse: null, submitError: payload.error }),
      )
      .addCase(reset, (state, { payload }) =>
        change(state, payload, { submitting: false, submitResponse: null, submitError: false }),
      );
  },
});
export const selectUserReportsDomain = userReportsDomain.select;
/** The reports of a family, asked for while there are none, with the request for one of them. */
export function useUserReports(type?: AppType) {
  // Not as the device remembers it: that lags behind a sign-in, and the list is read only once.
  const { status } = useCurrentUser();
  const isVantor = type && status?.vantor[type];
  const key = type ?? '';
  const entry = userReportsDomain.useSlice()[key] ?? none;
  const dispatch = useDispatch();
  const reload = () => {
    dispatch(fetch({ type, isVantor, key }));
  };
  const isWaiting = useFetchWhenShown({
    key: type,
    read: (state, at) => userReportsDomain.select(state)[at],
    ask: reload,
    isNeeded: (now) => !now?.data.length,
  });
  const operations = useMemo(
    () => ({
      submit: (data: ReportRequest) => dispatch(submit({ data, key })),
      reset: () => dispatch(reset({ key })),
    }),
    [key, dispatch],
  );
  return { ...entry, ...operations, reload, fetching: isWaiting || entry.fetching };
}
