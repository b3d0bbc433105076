import { createAction } from '@reduxjs/toolkit';
import { call, race, take } from 'redux-saga/effects';
import { record } from '../../../platform/read';
import { every, latest, outcome, renderProp, submitActions, useOperations } from '../../../platform/store';
import { createUserDomain, expectYes } from '../../shell/domain';
import { request } from '../../shell/request';
import type { PolicyRider } from '../policyRiders';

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
type Answer = { data: UserClaimLodgeState['data'] };

const name = 'UserClaimLodge';
export const { submit, submitSuccess, submitFailure } = submitActions<ClaimSave, Answer, { error: unknown }>(name);
export const publishClaim = createAction<{ claimId: ClaimId }>(`app/${name}/PUBLISH_CLAIM`);
export const publishClaimSuccess = createAction<Answer>(`app/${name}/PUBLISH_CLAIM_SUCCESS`);
export const publishClaimFailure = createAction<{ error: unknown }>(`app/${name}/PUBLISH_CLAIM_FAILURE`);
export const reset = createAction(`app/${name}/RESET`);

export const api = {
  submit: ({ policyId, ...body }: ClaimSave) =>
    request({ url: `/public/client/claim/policy/${encodeURIComponent(policyId)}/save`, method: 'POST', body }),
  publishClaim: ({ claimId }: { claimId: ClaimId }) =>
    request({ url: `/public/client/claim/${encodeURIComponent(claimId)}/submit-confirmation`, method: 'POST' }),
};

const save = outcome(
  async (claim: ClaimSave): Promise<Answer> => {
    const data = record(expectYes(await api.submit(claim)).data) as { claimId?: ClaimId };
    if (data.claimId === undefined) throw ''; // without it nothing can be added to the claim
    return { data };
  },
  submitSuccess,
  (error) => submitFailure({ error }),
);
/** The answer for a claim that was given up must not become part of the next one. */
export function* submitSaga(claim: ClaimSave) {
  yield race([call(save, claim), take(reset.type)]);
}

export const publishClaimSaga = outcome(
  async (claim: { claimId: ClaimId }): Promise<Answer> => ({
    data: record(expectYes(await api.publishClaim(claim)).data),
  }),
  publishClaimSuccess,
  (error) => publishClaimFailure({ error }),
);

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
      }))
      .addCase(submitFailure, (state, { payload }) => ({ ...state, submitting: false, error: payload.error }))
      .addCase(publishClaim, (state) => ({ ...state, publishing: true, publishSuccess: false, error: false }))
      // After a reset the outcome is that of an earlier claim.
      .addCase(publishClaimSuccess, (state, { payload }) =>
        state.publishing ? { ...state, publishing: false, data: payload.data, publishSuccess: true } : state,
      )
      .addCase(publishClaimFailure, (state, { payload }) =>
        state.publishing ? { ...state, publishing: false, error: payload.error } : state,
      )
      .addCase(reset, () => initialState),
});
export const selectUserClaimLodgeDomain = userClaimLodge.select;

export const useUserClaimLodge = () => ({
  ...userClaimLodge.useSlice(),
  ...useOperations({ submit, publishClaim, reset }),
});

export const UserClaimLodge = renderProp(useUserClaimLodge);
