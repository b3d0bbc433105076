import { createAction } from '@reduxjs/toolkit';
import { call, race, take } from 'redux-saga/effects';
import { isUnanswered, RequestFailure } from '../../../platform/faults';
import { record } from '../../../platform/read';
import { every, latest, outcome, type StoreState, submitActions, useOperations } from '../../../platform/store';
import { createUserDomain, expectYes } from '../../shell/domain';
import { request } from '../../shell/request';
import type { PolicyRider } from '../policyRiders';
import { fetchClaims } from '../userClaims/claimRecord';

export type ClaimId = string | number;

/** A claim as the customer describes it. With the id of an earlier save the server changes that claim. */
export type ClaimSave = {
  dateOfOccurrence: string;
  cause: string;
  description: string;
  claimId?: ClaimId;
  riders: Pick<PolicyRider, 'id'>[];
  policyType: 'C' | 'T';
  policyId: string;
};

type UserClaimLodgeState = {
  submitting: boolean;
  success: boolean;
  error: unknown;
  data: { claimId?: ClaimId } | null;
  publishing?: boolean;
  publishSuccess?: boolean;
};
/** A claim that is ready, with its family. */
export type Publication = { claimId: ClaimId; policyType: 'C' | 'T' };
type Answer = { data: UserClaimLodgeState['data'] };

const name = 'UserClaimLodge';
export const { submit, submitSuccess, submitFailure } = submitActions<ClaimSave, Answer, { error: unknown }>(name);
export const publishClaim = createAction<Publication>(`app/${name}/PUBLISH_CLAIM`);
export const publishClaimSuccess = createAction<Answer>(`app/${name}/PUBLISH_CLAIM_SUCCESS`);
export const publishClaimFailure = createAction<{ error: unknown }>(`app/${name}/PUBLISH_CLAIM_FAILURE`);
export const reset = createAction(`app/${name}/RESET`);

const api = {
  submit: ({ policyId, ...body }: ClaimSave) =>
    request({ url: `/public/client/claim/policy/${encodeURIComponent(policyId)}/save`, method: 'POST', body }),
  publishClaim: ({ claimId }: { claimId: ClaimId }) =>
    request({ url: `/public/client/claim/${encodeURIComponent(claimId)}/submit-confirmation`, method: 'POST' }),
};

/** Claims that were submitted without an answer so far. */
const inDoubt = new Set<ClaimId>();

const UNKNOWN = 'We could not find out whether your claim has arrived.';
export const ARRIVED = 'Your claim has arrived. You find it among your claims.';

/** Whether a submitted claim is among those that the insurer lists. */
async function hasArrived({ claimId, policyType }: Publication): Promise<boolean> {
  const claims = await fetchClaims({ appType: policyType }).catch(() => {
    throw UNKNOWN;
  });
  return claims.some((one) => String(one.claimId) === String(claimId));
}

const save = outcome(
  async (claim: ClaimSave): Promise<Answer> => {
    const { claimId, policyType } = claim;
    // The insurer refuses to change one that it has, and a new one would be a second claim for the same event.
    if (claimId !== undefined && inDoubt.has(claimId) && (await hasArrived({ claimId, policyType }))) throw ARRIVED;
    const data = record(expectYes(await api.submit(claim)).data) as { claimId?: ClaimId };
    if (data.claimId === undefined) throw ''; // without it nothing can be added to the claim
    return { data };
  },
  submitSuccess,
  (error) => submitFailure({ error }),
);
/** The answer for a claim that was given up must not become part of the next one. */
function* submitSaga(claim: ClaimSave) {
  yield race([call(save, claim), take(reset.type)]);
}

/** Submits a claim. Without an answer the list of claims tells whether it has arrived; it never goes out unseen again. */
async function publish(claim: Publication): Promise<Answer> {
  const { claimId } = claim;
  if (inDoubt.has(claimId) && (await hasArrived(claim))) return { data: { claimId } };
  inDoubt.add(claimId);
  try {
    const data = record(expectYes(await api.publishClaim(claim)).data);
    inDoubt.delete(claimId);
    return { data };
  } catch (error) {
    if (error instanceof RequestFailure) {
      if (await hasArrived(claim)) return { data: { claimId } };
      throw isUnanswered(error) ? UNKNOWN : 'Your claim has not arrived.'; // the insurer may still be booking it
    }
    inDoubt.delete(claimId);
    throw error;
  }
}

const publishClaimSaga = outcome(publish, publishClaimSuccess, (error) => publishClaimFailure({ error }));

const initialState: UserClaimLodgeState = { submitting: false, success: false, error: false, data: null };

/** The claim being lodged, from its first save to its submission. */
export const userClaimLodge = createUserDomain<UserClaimLodgeState>({
  key: 'userClaimLodge',
  initialState,
  effects: [every(submit, submitSaga), latest(publishClaim.type, publishClaimSaga)],
  reducer: (builder) =>
    builder
      .addCase(submit, (state) => ({ ...state, submitting: true, success: false, error: false }))
      .addCase(submitSuccess, (state, { payload }) => ({
        ...state,
        submitting: false,
        data: payload.data,
        success: true,
        error: false, // of another claim that is being submitted
      }))
      .addCase(submitFailure, (state, { payload }) => ({ ...state, submitting: false, error: payload.error }))
      .addCase(publishClaim, (state) => ({ ...state, publishing: true, publishSuccess: false, error: false }))
      .addCase(publishClaimSuccess, (state, { payload }) => ({
        ...state,
        publishing: false,
        data: payload.data,
        publishSuccess: true,
        error: false, // of the next claim, begun meanwhile
      }))
      .addCase(publishClaimFailure, (state, { payload }) => ({ ...state, publishing: false, error: payload.error }))
      // What is being submitted has its outcome told, whatever the customer does meanwhile.
      .addCase(reset, ({ publishing }) => (publishing ? { ...initialState, publishing } : initialState)),
});
export const selectUserClaimLodgeDomain = userClaimLodge.select;

/** The submission of the claim, apart from its saves. */
export const selectPublication = (state: StoreState) => {
  const { publishing = false, publishSuccess = false, error } = userClaimLodge.select(state);
  return { submitting: publishing, success: publishSuccess, error };
};

export const useUserClaimLodge = () => ({
  ...userClaimLodge.useSlice(),
  ...useOperations({ submit, publishClaim, reset }),
});
