import { useDispatch } from 'react-redux';
import { put, select } from 'redux-saga/effects';
import { useAskedOnReconnect } from '../../../platform/network/onReconnect';
import { useReturn } from '../../../platform/screen/onReturn';
import { every, fetchActions, latest, outcome, type StoreState } from '../../../platform/store';
import { createUserDomain } from '../../shell/domain';
import { failureText } from '../failureText';
import { uploadFailure, uploadSuccess } from '../userClaimDocuments';
import { ARRIVED, publishClaimFailure, publishClaimSuccess, submitFailure } from '../userClaimLodge';
import { type ClaimFamily, type ClaimRecord, fetchClaims } from './claimRecord';

export type { ClaimRecord };

type UserClaimsState = Partial<ClaimFamily> & { fetching?: boolean; data?: ClaimRecord[] | null; error?: unknown };

export const { fetch, fetchSuccess, fetchFailure } = fetchActions<
  ClaimFamily,
  { data: ClaimRecord[] },
  { error: unknown }
>('UserClaims');

const noAnswer = 'Something Went Wrong! Please Try Again Later.';

const fetchSaga = outcome(
  async (family: ClaimFamily) => ({ data: await fetchClaims(family) }),
  fetchSuccess,
  (error) => fetchFailure({ error: failureText(error, noAnswer) }),
);

/** Reads the list anew once a claim was submitted, also without an answer: it may have arrived. */
function* refresh(): Generator<unknown, void, UserClaimsState> {
  const { appType } = yield select(userClaims.select);
  if (appType) yield put(fetch({ appType }));
}

export const userClaims = createUserDomain<UserClaimsState>({
  key: 'userClaims',
  initialState: {},
  // The answer for the family shown before must not replace that of the current one.
  effects: [
    latest(fetch, fetchSaga),
    every(publishClaimSuccess.type, refresh),
    every(publishClaimFailure.type, refresh),
    // A card whose paper has arrived would go on asking for it.
    every(uploadSuccess, refresh),
    // The claim may stand elsewhere than the page showed.
    every(uploadFailure, ({ isRefusal }) => isRefusal && refresh()),
    every(submitFailure, ({ error }) => error === ARRIVED && refresh()),
  ],
  reducer: (builder) =>
    builder
      // What is shown stays until there is something newer.
      .addCase(fetch, ({ appType: shown, data }, { payload: { appType } }) => ({
        appType,
        fetching: true,
        error: false,
        data: appType === shown ? data : null,
      }))
      .addCase(fetchSuccess, (state, { payload }) => ({ ...state, data: payload.data, fetching: false, error: false }))
      .addCase(fetchFailure, (state, { payload }) => ({ ...state, fetching: false, error: payload.error })),
});
export const selectUserClaimsDomain = userClaims.select;

/** The listed claim of an id, which a link may give as text. */
const selectUserClaimsDetails = (state: StoreState, { claimId }: { claimId?: string | number }) =>
  userClaims.select(state).data?.find((claim) => claim.claimId === Number.parseInt(String(claimId), 10));

/** The customer's claims of a family, read anew by every screen that opens with them. */
export function useUserClaims({ appType, detailId }: ClaimFamily & { detailId?: string | number }) {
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
  useAskedOnReconnect(Boolean(state.error), reload);
  useReturn(reload);
  const detailItem =
    detailId === undefined ? undefined : selectUserClaimsDetails({ [userClaims.key]: state }, { claimId: detailId });
  return { ...state, detailItem, reload };
}
