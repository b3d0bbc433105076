import { useCallback, useEffect } from 'react';
import { useDispatch } from 'react-redux';
import { useAskedOnReconnect } from '../../../platform/network/onReconnect';
import { record, rows, text } from '../../../platform/read';
import { useReturn } from '../../../platform/screen/onReturn';
import { fetchActions, latest, outcome } from '../../../platform/store';
import { createUserDomain } from '../../shell/domain';
import { request } from '../../shell/request';

const fields = { proposalNumber: 'proposalNumber', proposalStatus: 'proposalStatus', productName: 'productName' };

/** An application for a policy; a new one may have no number yet. */
export type UserProposal = Partial<Record<keyof typeof fields, string>>;

type Params = { appType: 'C' | 'T' };
type UserProposalsState = Partial<Params> & { fetching?: boolean; data?: UserProposal[]; error?: unknown };

export const { fetch, fetchSuccess, fetchFailure } = fetchActions<
  Params,
  { data?: UserProposal[] },
  { error: unknown }
>('UserProposals');

const api = {
  async fetch({ appType }: Params): Promise<UserProposal[]> {
    const { status, data, msg } = record(await request({ url: `/public/client/${appType}/proposals` }));
    if (status !== 'Y') throw text(msg) ?? '';
    return rows(data, fields);
  },
};

const fetchSaga = outcome(
  api.fetch,
  (data) => fetchSuccess({ data }),
  (error) => fetchFailure({ error }),
);

export const userProposals = createUserDomain<UserProposalsState>({
  key: 'userProposals',
  initialState: {},
  // The answer for the family shown before must not replace that of the current one.
  effects: [latest(fetch, fetchSaga)],
  reducer: (builder) =>
    builder
      // What the other family's request brought would otherwise stand above this one's failure.
      .addCase(fetch, (state, { payload: { appType } }) => ({
        ...(state.appType === appType && state),
        appType,
        fetching: true,
      }))
      .addCase(fetchSuccess, (state, { payload }) => ({ ...state, data: payload.data, fetching: false, error: false }))
      .addCase(fetchFailure, (state, { payload }) => ({ ...state, fetching: false, error: payload.error })),
});
export const selectUserProposalsDomain = userProposals.select;

/** The customer's proposals of one family, asked for anew by every display, and after a long absence. */
export function useUserProposals({ appType }: Params): UserProposalsState {
  const state = userProposals.useSlice();
  const dispatch = useDispatch();
  const ask = useCallback(() => void dispatch(fetch({ appType })), [appType, dispatch]);
  useEffect(ask, [ask]);
  useAskedOnReconnect(Boolean(state.error), ask);
  useReturn(ask);
  return state;
}
