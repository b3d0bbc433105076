import { createAction } from '@reduxjs/toolkit';
import type { UserFinancialState } from '../financialState';

/** An application has arrived, made from this journey. What belongs to it alone ends there. */
export const submitSuccess = createAction<UserFinancialState>('app/ApplicationSubmit/submitSuccess');
/** It was refused or got no answer, and may have arrived all the same. */
export const submitFailure = createAction('app/ApplicationSubmit/submitFailure');
