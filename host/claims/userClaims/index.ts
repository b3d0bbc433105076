import { useDispatch } from 'react-redux';
import { put, select } from 'redux-saga/effects';
import { list, number, type Reader, record, text } from '../../../platform/read';
import { every, fetchActions, latest, outcome, renderProp, type StoreState } from '../../../platform/store';
import { createUserDomain, expectYes } from '../../shell/domain';
import { type ApiEnvelope, request } from '../../shell/request';
import { failureText } from '../failureText';
import { type Titled, titled } from '../titled';
import { type ClaimRequirement, requirementOf } from '../userClaimDocuments/requirement';
import { publishClaimSuccess } from '../userClaimLodge';

/** A claim that was submitted. Its texts are shown as the server wrote them. */
export type ClaimRecord = {
  claimId: number;
  claimNumber: string;
  status?: string;
  cause?: string;
  incidentDate?: string;
  policyNumber?: string;
  /** What it was lodged for. */
  request: Titled[];
  requirements: ClaimRequirement[];
};

type Params = { appType: 'C' | 'T' };
type UserClaimsState = Partial<Params> & { fetching?: boolean; data?: ClaimRecord[] | null; error?: unknown };

export const { fetch, fetchSuccess, fetchFailure } = fetchActions<Params, { data: ClaimRecord[] }, { error: unknown }>(
  'UserClaims',
);

const claimOf: Reader<ClaimRecord> = (value) => {
  const {
    claimId,
    claimNumber,
    status,
    cause,
    incidentDate,
    policyNumber,
    request: riders,
    requirements,
  } = record(value);
  const id = number(claimId);
  if (id === undefined) return;
  return {
    claimId: id,
    claimNumber: text(claimNumber) ?? '',
    status: text(status),
    cause: text(cause),
    incidentDate: text(incidentDate),
    policyNumber: text(policyNumber),
    request: list(riders, titled),
    requirements: list(requirements, requirementOf),
  };
};

export const api = {
  fetch: ({ appType }: Params) => request<ApiEnvelope>({ url: `/public/client/claim/${appType}/list` }),
};

const noAnswer = 'Something Went Wrong! Please Try Again Later.';

export const fetchSaga = outcome(
  async (params: Params) => ({ data: list(expectYes(await api.fetch(params)).data, claimOf) }),
  fetchSuccess,
  (error) => fetchFailure({ error: failureText(error, noAnswer) }),
);

/** A submitted claim joins the list wherever that is shown. */
function* refresh(): Generator<unknown, void, UserClaimsState> {
  const { appType } = yield select(userClaims.select);
  if (appType) yield put(fetch({ appType }));
}

export const userClaims = createUserDomain<UserClaimsState>({
  key: 'userClaims',
  initialState: {},
  // The answer for the family shown before must not replace that of the current one.
  effects: [latest(fetch, fetchSaga), every(publishClaimSuccess.type, refresh)],
  reducer: (builder) =>
    builder
      .addCase(fetch, (_, { payload: { appType } }) => ({ appType, fetching: true, error: false, data: null }))
      .addCase(fetchSuccess, (state, { payload }) => ({ ...state, data: payload.data, fetching: false, error: false }))
      .addCase(fetchFailure, (state, { payload }) => ({ ...state, fetching: false, error: payload.error, data: null })),
});
export const selectUserClaimsDomain = userClaims.select;

/** The listed claim of an id, which a link may give as text. */
export const selectUserClaimsDetails = (state: StoreState, { claimId }: { claimId?: string | number }) =>
  userClaims.select(state).data?.find((claim) => claim.claimId === Number.parseInt(String(claimId), 10));

/** The customer's claims of a family, read anew by every screen that opens with them. */
export function useUserClaims({ appType, detailId }: Params & { detailId?: string | number }) {
  const dispatch = useDispatch();
  const slice = userClaims.useSlice();
  const state: UserClaimsState = slice.appType === appType ? slice : { fetching: true };
  const reload = () => {
    dispatch(fetch({ appType }));
  };
  userClaims.useRequest(
    (now) => {
      if (!now.fetching || now.appType !== appType) reload();
    },
    [appType],
  );
  const detailItem =
    detailId === undefined ? undefined : selectUserClaimsDetails({ [userClaims.key]: state }, { claimId: detailId });
  return { ...state, detailItem, reload };
}

export const UserClaims = renderProp(useUserClaims);
