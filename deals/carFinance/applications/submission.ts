import { createAction } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';
import { post } from '../domain';
import type { LoanApplication } from './loanApplication';
import { NOT_SUBMITTED, SUBMITTED } from './submitted';

const submitSuccess = createAction(SUBMITTED);
const submitFailure = createAction(NOT_SUBMITTED);

/** Sends an application to the bank. Once it has arrived, the journey that led to it has ended. */
export function useSubmit() {
  const dispatch = useDispatch();
  return async ({ userIdentifier, ...loanApplication }: LoanApplication) => {
    try {
      await post('/sdk-api/v1/loan/application/submit', { userIdentifier, loanApplication });
    } catch (error) {
      dispatch(submitFailure());
      throw error;
    }
    dispatch(submitSuccess());
  };
}
