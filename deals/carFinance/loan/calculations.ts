import { evaluateFormula } from '../../../platform/formula';
import type { CalculatorConfiguration, EligibilityResult } from './records';

export type LoanInputs = {
  /** What the customer pays at once; without it the least that is possible. */
  customerDeposit?: number;
  monthlyInstalment?: number;
};

type Params = {
  selectedCalculator: CalculatorConfiguration;
  selectedVariant?: { price?: number; minTenure?: number; maxTenure?: number };
  userFinancialState: {
    carPrice?: number;
    insuranceRate?: number;
    monthlyIncome?: number;
    existingAutoLoanInstallment?: number;
    existingLoanAmount?: number;
    creditCardLimit?: number;
  };
  financialEligibility?: EligibilityResult;
  inputs: LoanInputs;
  /** In years. */
  TENURE: number;
};

/** Amounts in whole rupees and periods in years; -1 where the formulas or what they need give no value. */
type Figures = {
  /** What the customer can pay a month. */
  dbr: number;
  /**
   * The price of the car that the customer's deposit and instalments can pay. Without given instalments, all that the
   * customer can pay a month counts.
   */
  carPriceByFormula: number;
  customerDeposit: number;
  monthlyInstalment: number;
  maxEligibleLoan: number;
  loanAmountByDeposit: number;
  minimumCustomerDeposit: number;
  maximumCustomerDeposit: number;
  maximumMonthlyInstalment: number;
  minimumMonthlyInstalment: number;
  minimumTenure: number;
  maximumTenure: number;
};

export type LoanCalculations = Figures & {
  carPrice?: number;
  /** The deposit that leaves a loan of these instalments. */
  getCustomerDeposit: (inputs: { monthlyInstalment: number }) => number;
  maximumDownPaymentPercentage: number;
  minimumDownPaymentPercentage: number;
  interestRate?: number;
  insuranceRate?: number;
  bankCharges?: number;
  documentCharges?: number;
  calculatorId: number;
  calculatorName: string;
  minLoanAmount?: number;
  /** The shortest period in which the customer can pay back the smallest loan. */
  personalMinimumTenure: number;
};

/** Binary fractions make 2200.0000000000005 of 100000 × 2.2 × 0.01; no amount here has so many digits. */
const withoutNoise = (value: number) => Number(value.toPrecision(12));

export const roundUp = (value: number): number => Math.ceil(withoutNoise(value)) + 0; // never -0
export const toTwoDecimals = (value: number): number => Math.round(withoutNoise(value * 100)) / 100;

export const getCeiledValues = <K extends string>(values: Record<K, unknown>) =>
  Object.fromEntries(
    Object.entries(values).map(([name, value]) => [name, roundUp(value === undefined ? Number.NaN : Number(value))]),
  ) as Record<K, number>;

/** The periods, in years, that are offered; whether the customer can pay in them is another matter. */
export const getTenures = ({
  selectedCalculator: terms,
  selectedVariant: variant,
  financialEligibility: eligibility,
}: Pick<Params, 'selectedCalculator' | 'selectedVariant' | 'financialEligibility'>) => ({
  minimumTenure: eligibility?.minTenure || variant?.minTenure || terms.minTenure || 1,
  maximumTenure: variant?.maxTenure || terms.maxTenure || 2,
});

/** Whether the figures of a loan can be shown and applied for: a formula may have failed, or a loan be none. */
export const isSound = ({ loanAmountByDeposit, customerDeposit, monthlyInstalment }: LoanCalculations): boolean =>
  [loanAmountByDeposit, customerDeposit, monthlyInstalment].every((amount) => amount > 0);

/**
 * Every figure of a loan by the formulas of the bank; nothing when the customer can't pay even the smallest one back in
 * this period, or when it can't be told what they can pay.
 */
export function getCalculatedValues(params: Params): LoanCalculations | undefined {
  const { selectedCalculator: terms, selectedVariant: variant, financialEligibility: eligibility } = params;
  const { userFinancialState: journey, inputs, TENURE } = params;
  // All through, 0 counts as not given and -1, the mark of a formula without a value, as given.
  const { minimumTenure, maximumTenure } = getTenures(params);
  const CAR_PRICE = journey.carPrice || variant?.price || undefined;
  const INTEREST_RATE = terms.interestRate;
  const charges = {
    INSURANCE_RATE: journey.insuranceRate || terms.defaultInsuranceRate,
    BANK_CHARGES: terms.bankCharges,
    DOCUMENT_CHARGES: terms.documentCharges,
  };

  const result = (formula: string | undefined, values: Record<string, number | undefined>) =>
    evaluateFormula(formula, values) ?? -1;
  const instalmentOf = (LOAN_AMOUNT: number | undefined, years = TENURE) =>
    result(terms.monthlyInstallmentFormula, { LOAN_AMOUNT, INTEREST_RATE, TENURE: years });
  const loanOf = (DBR: number) => result(terms.maxEligibleLoanFormula, { DBR, INTEREST_RATE, TENURE });
  const depositFor = (LOAN_AMOUNT: number | undefined) =>
    CAR_PRICE ? result(terms.customerDepositFormula, { CAR_PRICE, LOAN_AMOUNT, ...charges }) : -1;
  const loanAfter = (CUSTOMER_DEPOSIT: number) =>
    CAR_PRICE ? result(terms.loanAmountByDepositFormula, { CAR_PRICE, CUSTOMER_DEPOSIT, ...charges }) : -1;
  const downPaymentPercentage = (deposit: number) =>
    deposit && CAR_PRICE ? toTwoDecimals(((CAR_PRICE - loanAfter(deposit)) / CAR_PRICE) * 100) : 0;

  const dbr = evaluateFormula(terms.dbrFormula, {
    MONTHLY_INCOME: journey.monthlyIncome || 0,
    EXISTING_AUTO_LOAN_INSTALLMENT: journey.existingAutoLoanInstallment || 0,
    EXISTING_LOAN_INSTALLMENT: journey.existingLoanAmount || 0,
    CREDIT_CARD_LIMIT: journey.creditCardLimit || 0,
  });
  if (dbr === undefined) return;

  let maxEligibleLoan = loanOf(dbr);
  for (const cap of [eligibility?.maximumLoanAmount, terms.maxLoanAmount])
    if (cap && maxEligibleLoan > cap) maxEligibleLoan = cap;

  const minimumMonthlyInstalment = instalmentOf(terms.minLoanAmount);
  let personalMinimumTenure = minimumTenure;
  for (let years = minimumTenure; years <= maximumTenure; years += 1) {
    if (instalmentOf(terms.minLoanAmount, years) >= dbr) continue;
    personalMinimumTenure = years;
    break;
  }
  if (minimumMonthlyInstalment > dbr) return;

  const maximumCustomerDeposit = depositFor(terms.minLoanAmount);
  const minimumCustomerDeposit = maxEligibleLoan ? depositFor(maxEligibleLoan) : -1;
  const loanAmountByDeposit = loanAfter(inputs.customerDeposit || minimumCustomerDeposit);
  const monthlyInstalment = instalmentOf(loanAmountByDeposit);
  const getCustomerDeposit: LoanCalculations['getCustomerDeposit'] = (wanted) =>
    depositFor(loanOf(wanted.monthlyInstalment || 0));

  const budgetLoan = loanOf(inputs.monthlyInstalment || dbr);
  const budget = { ...charges, CUSTOMER_DEPOSIT: inputs.customerDeposit || 0, LOAN_AMOUNT: budgetLoan };
  const leastShare = terms.minDownPaymentPercentage;
  let carPriceByFormula = result(terms.carPriceFormula, budget);
  if (leastShare !== undefined && (100 * (carPriceByFormula - budgetLoan)) / carPriceByFormula < leastShare)
    carPriceByFormula = result(terms.carPriceByMinDownPaymentFormula, {
      ...budget,
      MIN_DOWN_PAYMENT_PERCENTAGE: leastShare,
    });

  return {
    carPrice: CAR_PRICE && roundUp(CAR_PRICE),
    ...getCeiledValues({
      dbr,
      carPriceByFormula,
      customerDeposit: getCustomerDeposit({ monthlyInstalment }),
      monthlyInstalment,
      maxEligibleLoan,
      loanAmountByDeposit,
      minimumCustomerDeposit,
      maximumCustomerDeposit,
      maximumMonthlyInstalment: maxEligibleLoan ? instalmentOf(maxEligibleLoan) : -1,
      minimumMonthlyInstalment,
      minimumTenure,
      maximumTenure,
    }),
    getCustomerDeposit,
    maximumDownPaymentPercentage: downPaymentPercentage(maximumCustomerDeposit),
    minimumDownPaymentPercentage: downPaymentPercentage(minimumCustomerDeposit),
    interestRate: INTEREST_RATE,
    insuranceRate: charges.INSURANCE_RATE,
    bankCharges: charges.BANK_CHARGES,
    documentCharges: charges.DOCUMENT_CHARGES,
    calculatorId: terms.id ?? -1,
    calculatorName: terms.name ?? 'N/A',
    minLoanAmount: terms.minLoanAmount,
    personalMinimumTenure,
  };
}

/**
 * The figures of a loan, also for a car that costs less than the largest loan: nobody borrows more than its price
 * without the least down payment. A car that leaves less than the smallest loan finds none.
 */
export function getLoanWithinPrice(params: Params): LoanCalculations | undefined {
  const loan = getCalculatedValues(params);
  if (!loan?.carPrice || loan.maxEligibleLoan <= loan.carPrice) return loan;
  const { minDownPaymentPercentage = 0, minLoanAmount = 0 } = params.selectedCalculator;
  const maximumLoanAmount = loan.carPrice * (1 - minDownPaymentPercentage / 100);
  if (maximumLoanAmount < minLoanAmount) return loan;
  const financialEligibility = { hasQuestions: false, ...params.financialEligibility, maximumLoanAmount };
  return getCalculatedValues({ ...params, financialEligibility });
}
