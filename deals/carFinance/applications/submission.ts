import { createAction } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';
import { post } from '../domain';
import type { LoanApplication } from './loanApplication';
import { SUBMITTED } from './submitted';

const submitSuccess = createAction(SUBMITTED);

/** Sends an application to the bank. Once it has arrived, the journey that led to it has ended. */
export function useSubmit() {
  const dispatch = useDispatch();
  return async ({ userIdentifier, ...loanApplication }: LoanApplication) => {
    await post('/sdk-api/v1/loan/application/submit', { userIdentifier, loanApplication });
    dispatch(submitSuccess());
  };
}
