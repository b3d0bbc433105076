import { createAction } from '@reduxjs/toolkit';
import equal from 'fast-deep-equal';
import { createDomain, useOperations } from '../../platform/store';
import { submitSuccess } from './applications/submitted';
import type { Answers, LoanType } from './loan/records';

/** What the customer has chosen and answered so far, amounts in rupees. Every screen adds its own part. */
export type UserFinancialState = {
  carId?: number;
  /** Missing for a used car, and as long as no car is chosen. */
  carVariantId?: number;
  /** The place of the chosen colour's picture among the car's pictures. */
  imageIndex?: number;
  carPrice?: number;
  /** The name of a used car. Its year, the next field, is kept as it was typed. */
  carName?: string;
  carYearOfManufacture?: string;

  /** The chosen way of financing. */
  calculatorId?: number;
  loanType?: LoanType;
  insuranceId?: number;
  /** Percent of the price a year. */
  insuranceRate?: number;
  insuranceName?: string;
  employmentType?: 'SALARIED' | 'SELF_EMPLOYED';
  monthlyIncome?: number;
  existingAutoLoanAmount?: number;
  existingAutoLoanInstallment?: number;
  /** The monthly instalments of all other loans. */
  existingLoanAmount?: number;
  creditCardLimit?: number;
  /** The answers to the questions of the server. */
  calculatorConfigs?: Answers;

  /** In years. */
  tenure?: number;
  customerDeposit?: number;
  monthlyInstalment?: number;
};

type Slice = { state: UserFinancialState };

const setState = createAction(
  'app/UserFinancialState/setState',
  (nextState: UserFinancialState, removedKeys: (keyof UserFinancialState)[] = []) => ({
    payload: { nextState, removedKeys },
  }),
);

/** All that was said of a car, and what was planned and answered because of it. */
const noCar = {
  carId: undefined,
  carVariantId: undefined,
  imageIndex: undefined,
  carPrice: undefined,
  carName: undefined,
  carYearOfManufacture: undefined,
  calculatorConfigs: undefined,
  customerDeposit: undefined,
  monthlyInstalment: undefined,
} satisfies UserFinancialState;
/** Begins with another car. Nothing that was said of the car before stays. */
const beginCar = (car: UserFinancialState) => setState({ ...noCar, ...car });
/** The way to a budget begins without a car. */
const beginBudget = () => setState(noCar);
const clearState = createAction('app/UserFinancialState/clearState');

export const userFinancialState = createDomain<Slice>({
  key: 'app/UserFinancialState',
  initialState: { state: {} },
  endsOn: clearState.type,
  reducer: (builder) =>
    builder
      .addCase(setState, ({ state }, { payload: { nextState, removedKeys } }) => {
        const next = { ...state, ...nextState };
        for (const key of removedKeys) delete next[key];
        return { state: next };
      })
      // The journey ends with its application, unless the customer has begun another one meanwhile.
      .addCase(submitSuccess, ({ state }, { payload }) => (equal(state, payload) ? { state: {} } : undefined)),
});

const operations = { setState, beginCar, beginBudget, clearState };

/** The record's fields with what changes them. A field that is set to undefined counts as missing. */
export function useUserFinancialState() {
  const { state } = userFinancialState.useSlice();
  return { ...state, ...useOperations(operations) };
}
