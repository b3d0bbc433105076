import { createAction } from '@reduxjs/toolkit';
import type { UserFinancialState } from '../financialState';

/** An application has arrived. The journey that it was made from, which is the payload, ends with it. */
export const submitSuccess = createAction<UserFinancialState>('app/ApplicationSubmit/submitSuccess');
/** An application was refused or got no answer, and may have arrived all the same. */
export const submitFailure = createAction('app/ApplicationSubmit/submitFailure');
