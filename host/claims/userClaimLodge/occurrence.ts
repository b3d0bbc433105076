import { createAction } from '@reduxjs/toolkit';
import equal from 'fast-deep-equal';
import { createUserDomain } from '../../shell/domain';
import { publishClaim, publishClaimSuccess } from '.';

export type ClaimOccurrence = { dateOfOccurrence: string; cause: string; description: string };

const nothing: ClaimOccurrence = { dateOfOccurrence: '', cause: '', description: '' };

export const describeOccurrence = createAction<ClaimOccurrence>('app/ClaimOccurrence/DESCRIBE');
export const forgetOccurrence = createAction('app/ClaimOccurrence/FORGET');

/** What the customer has written of the claim being lodged: going back for another rider doesn't cost it. */
export const claimOccurrence = createUserDomain<{ written: ClaimOccurrence; submitted: ClaimOccurrence }>({
  key: 'claimOccurrence',
  initialState: { written: nothing, submitted: nothing },
  reducer: (builder) =>
    builder
      .addCase(describeOccurrence, (state, { payload }) => ({ ...state, written: payload }))
      .addCase(forgetOccurrence, (state) => ({ ...state, written: nothing }))
      .addCase(publishClaim, ({ written }) => ({ written, submitted: written }))
      // The next claim may have been begun before the answer came: its text stays.
      .addCase(publishClaimSuccess, (state) =>
        equal(state.written, state.submitted) ? { ...state, written: nothing } : state,
      ),
});
