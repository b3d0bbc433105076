import { useEffect, useRef, useState } from 'react';
import { useDispatch } from 'react-redux';
import { eachOnce, rowsOf } from '../../shell/answers';
import { createCarEntries, createCarRecord, post } from '../domain';
import {
  type CalculatorRecord,
  type ConfigurationAnswer,
  type EligibilityResult,
  type InsurancePlan,
  type LoanType,
  readCalculator,
  readConfigurationAnswer,
  readEligibility,
  readInsurancePlan,
} from './records';
import type { FinanceFields } from './useFinancing';

/** The bank's ways of financing. */
export const calculators = createCarRecord<CalculatorRecord[]>({
  name: 'Calculator',
  empty: [],
  load: async () => eachOnce(rowsOf(await post('/sdk-api/v1/calculator'), readCalculator), ({ id }) => id),
});

export const insurance = createCarEntries<{ loanType: LoanType }, InsurancePlan[]>({
  name: 'Insurance',
  renews: true,
  empty: [],
  load: async ({ loanType }) => {
    const filters = { type: loanType === 'conventional' ? 'CONVENTIONAL' : 'ISLAMIC' };
    return eachOnce(rowsOf(await post('/sdk-api/v1/insurance', { filters }), readInsurancePlan), ({ id }) => id);
  },
});

/** The terms for an applicant, or what the server still has to know. */
export const calculatorConfigs = createCarEntries<FinanceFields, ConfigurationAnswer>({
  name: 'CalculatorConfigs',
  renews: true,
  empty: {},
  load: async (request) => readConfigurationAnswer(await post('/sdk-api/v1/calculator/configuration', request)),
});

/** Whether an applicant gets a loan. Only `useEligibilityCheck` sends a request; everybody else reads the answer. */
export const financialEligibility = createCarEntries<FinanceFields, EligibilityResult | undefined>({
  name: 'FinancialEligibility',
  empty: undefined,
  isNeeded: () => false,
  refills: false,
  load: async (request) => readEligibility(await post('/sdk-api/v1/calculator/check/eligibility', request)),
});

/**
 * Asks whether an applicant gets a loan, and reports the answer to the newest request alone. After `giveUp`, for when
 * the applicant's details change, neither the answer nor another try counts any more.
 */
export function useEligibilityCheck(onResult: (result: EligibilityResult) => void) {
  const dispatch = useDispatch();
  const [asked, setAsked] = useState<FinanceFields | null>(null);
  const { fetching, data, error } = financialEligibility.useEntry(asked);
  const heard = useRef(asked);
  useEffect(() => {
    if (fetching || error || !data || heard.current === asked) return;
    heard.current = asked;
    onResult(data);
  });
  const check = (fields: FinanceFields | null) => {
    if (!fields) return;
    setAsked({ ...fields }); // a new object, so that the same fields once more are another check
    dispatch(financialEligibility.fetch({ ...fields, key: financialEligibility.keyOf(fields) }));
  };
  const giveUp = () => setAsked(null);
  return { check, giveUp, isChecking: fetching, hasFailed: Boolean(error), retry: () => check(asked) };
}
