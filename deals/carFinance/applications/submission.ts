import { useStore } from 'react-redux';
import type { StoreState } from '../../../platform/store';
import { post } from '../domain';
import { userFinancialState } from '../financialState';
import type { LoanApplication } from './loanApplication';
import { submitFailure, submitSuccess } from './submitted';

/** Sends an application to the bank. Once it has arrived, the journey that led to it has ended. */
export function useSubmit() {
  const { dispatch, getState } = useStore<StoreState>();
  return async ({ userIdentifier, ...loanApplication }: LoanApplication) => {
    const { state: journey } = userFinancialState.select(getState());
    try {
      await post('/sdk-api/v1/loan/application/submit', { userIdentifier, loanApplication });
    } catch (error) {
      dispatch(submitFailure());
      throw error;
    }
    dispatch(submitSuccess(journey));
  };
}
