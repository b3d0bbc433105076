import { createAction } from '@reduxjs/toolkit';
import { createUserDomain } from '../../shell/domain';
import { publishClaimSuccess } from '.';

export type ClaimOccurrence = { dateOfOccurrence: string; cause: string; description: string };

const nothing: ClaimOccurrence = { dateOfOccurrence: '', cause: '', description: '' };

export const describeOccurrence = createAction<ClaimOccurrence>('app/ClaimOccurrence/DESCRIBE');
export const forgetOccurrence = createAction('app/ClaimOccurrence/FORGET');

/** What the customer has written of the claim being lodged: going back for another rider doesn't cost it. */
export const claimOccurrence = createUserDomain<ClaimOccurrence>({
  key: 'claimOccurrence',
  initialState: nothing,
  reducer: (builder) =>
    builder
      .addCase(describeOccurrence, (_, { payload }) => payload)
      .addCase(forgetOccurrence, () => nothing)
      .addCase(publishClaimSuccess, () => nothing),
});
