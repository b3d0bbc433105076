/*
 * Runs the loan calculations on the sandbox's financing terms and compares the results with
 * figures worked out by hand. A short Case names only what matters to it, and calculate fills in
 * the rest. The tables compare with toMatchObject, so a figure that a case doesn't list goes
 * unchecked. Since the terms come from the sandbox, a change to its data can shift the expected
 * figures.
 */
import { terms } from '../../../sandbox/deals/data/financing';
import { getCalculatedValues, getCeiledValues, getLoanWithinPrice, isSound, toTwoDecimals } from './calculations';

/**
 * Derived from the function's own parameter, because the calculations module doesn't export that
 * type.
 */
type Params = Parameters<typeof getCalculatedValues>[0];
type Case = {
  journey?: Params['userFinancialState'];
  inputs?: Params['inputs'];
  years: number;
  eligibility?: Partial<NonNullable<Params['financialEligibility']>>;
  variant?: Params['selectedVariant'];
  /**
   * Spread over the sandbox's terms, so an explicit undefined here removes a term instead of
   * leaving its usual value.
   */
  changed?: Partial<typeof terms>;
};

/**
 * The second argument lets the same kind of case run through getLoanWithinPrice as well.
 */
const calculate = (
  { journey = {}, inputs = {}, years, eligibility = {}, variant, changed }: Case,
  calculation = getCalculatedValues,
) =>
  calculation({
    selectedCalculator: { id: 1, ...terms, ...changed },
    selectedVariant: variant,
    userFinancialState: journey,
    financialEligibility: { isEligible: true, hasQuestions: false, ...eligibility },
    inputs,
    TENURE: years,
  });

/**
 * With this price the expected deposit and loan add up to 3,067,000, price and charges together:
 * 1,067,000 + 2,000,000 in the first case, 1,500,000 + 1,567,000 in the second.
 */
const buyer = { carPrice: 3_000_000, monthlyIncome: 200_000 };
const indebted = {
  carPrice: 2_000_000,
  monthlyIncome: 150_000,
  existingAutoLoanInstallment: 10_000,
  existingLoanAmount: 5000,
  creditCardLimit: 200_000,
};

// Worked out by hand from the formulas.
test.each<[string, Case, object]>([
  [
    'the largest loan goes with the least deposit',
    { journey: buyer, years: 5, eligibility: { maximumLoanAmount: 2_400_000 } },
    {
      carPrice: 3_000_000,
      dbr: 100_000,
      maxEligibleLoan: 2_000_000,
      loanAmountByDeposit: 2_000_000,
      customerDeposit: 1_067_000,
      monthlyInstalment: 50_000,
      minimumCustomerDeposit: 1_067_000,
      maximumCustomerDeposit: 2_867_000,
      minimumMonthlyInstalment: 5000,
      maximumMonthlyInstalment: 50_000,
      minimumDownPaymentPercentage: 33.33,
      maximumDownPaymentPercentage: 93.33,
      insuranceRate: 2,
      personalMinimumTenure: 1,
    },
  ],
  [
    'a deposit of one’s own leaves a smaller loan',
    { journey: buyer, years: 5, inputs: { customerDeposit: 1_500_000 } },
    { loanAmountByDeposit: 1_567_000, monthlyInstalment: 39_175, customerDeposit: 1_500_000 },
  ],
  [
    'commitments, the chosen insurance and the share of the price limit it',
    { journey: { ...indebted, insuranceRate: 2.2 }, years: 4, eligibility: { maximumLoanAmount: 1_600_000 } },
    {
      dbr: 50_000,
      maxEligibleLoan: 1_600_000,
      monthlyInstalment: 46_667,
      customerDeposit: 451_000,
      minimumDownPaymentPercentage: 20,
    },
  ],
  [
    'without a price there is a budget',
    { journey: { monthlyIncome: 100_000 }, years: 5, inputs: { customerDeposit: 500_000, monthlyInstalment: 20_000 } },
    {
      carPrice: undefined,
      carPriceByFormula: 1_267_648,
      customerDeposit: -1,
      minimumCustomerDeposit: -1,
      maximumCustomerDeposit: -1,
      loanAmountByDeposit: -1,
      minimumDownPaymentPercentage: 0,
      maximumDownPaymentPercentage: 0,
    },
  ],
  [
    'a small deposit decides what the budget is',
    { journey: { monthlyIncome: 100_000 }, years: 5, inputs: { customerDeposit: 100_000, monthlyInstalment: 20_000 } },
    { carPriceByFormula: 422_728 },
  ],
  [
    'the periods are those of the applicant, then of the car, then of the bank',
    {
      journey: buyer,
      years: 3,
      eligibility: { minTenure: 3, maxTenure: 4 },
      variant: { price: 1, minTenure: 2, maxTenure: 5 },
    },
    { minimumTenure: 3, maximumTenure: 5, personalMinimumTenure: 3, carPrice: 3_000_000 },
  ],
  [
    'without any there are one and two years',
    { years: 1, variant: { price: 900_000 }, journey: { monthlyIncome: 1e6 }, changed: { minTenure: 0, maxTenure: 0 } },
    { minimumTenure: 1, maximumTenure: 2, carPrice: 900_000 },
  ],
  [
    'who can pay the smallest instalments exactly gets them, but begins with a longer period',
    { journey: { monthlyIncome: 20_000 }, years: 2 },
    { dbr: 10_000, minimumMonthlyInstalment: 10_000, personalMinimumTenure: 3 },
  ],
  [
    'a formula without a value marks its own figures',
    { journey: buyer, years: 5, changed: { maxEligibleLoanFormula: 'DBR*' } },
    { maxEligibleLoan: -1, minimumCustomerDeposit: 3_067_001, maximumCustomerDeposit: 2_867_000 },
  ],
])('%s', (_, given, expected) => expect(calculate(given)).toMatchObject(expected));

// The reverse of the second case above: there a deposit of 1,500,000 led to instalments of 39,175.
test('an instalment of one’s own asks for the deposit that leaves its loan', () => {
  const { getCustomerDeposit } = calculate({ journey: buyer, years: 5 }) ?? {};
  // This function's result isn't rounded up like the other figures, so toBe needs the formulas
  // themselves to give the whole amount.
  expect(getCustomerDeposit?.({ monthlyInstalment: 39_175 })).toBe(1_500_000);
});

test('nothing can be paid back in too short a time, and nothing told of an income without a formula', () => {
  // Over one year even the smallest loan asks for more a month than this income allows; over two
  // years it fits, which also makes 2 the personal minimum.
  expect(calculate({ journey: { monthlyIncome: 35_000 }, years: 1 })).toBeUndefined();
  expect(calculate({ journey: { monthlyIncome: 35_000 }, years: 2 })).toMatchObject({ personalMinimumTenure: 2 });
  // Other formulas without a value only mark their own figures with -1. Without dbr no loan can be
  // measured against the customer's means, so the whole result is undefined.
  expect(calculate({ journey: buyer, years: 5, changed: { dbrFormula: '' } })).toBeUndefined();
});

test('amounts are rounded up, but not for the noise of binary fractions', () => {
  // Rounding goes towards zero below it, so -1.5 becomes -1, and undefined becomes NaN instead of
  // passing for an amount.
  const values = { noise: 100_000 * 2.2 * 0.01, more: 1000.01, failed: -1, less: -1.5, text: '12', none: undefined };
  expect(getCeiledValues(values)).toEqual({
    noise: 2200,
    more: 1001,
    failed: -1,
    less: -1,
    text: 12,
    none: Number.NaN,
  });
  // 1.005 * 100 is 100.49999999999999 in binary, which would round down to 1 if the noise weren't
  // removed first.
  expect([1.005, 12.345, 33.333, 0].map(toTwoDecimals)).toEqual([1.01, 12.35, 33.33, 0]);
});

/**
 * The first pass allows 2,000,000, more than this price, so a second pass caps the loan at 500,000
 * less the least down payment of 20%: 400,000. A limit of 450,000 is already within the price and
 * stays. At a price of 150,000 the cap would be 120,000, below the smallest loan, so the first
 * result is returned and isSound turns it down.
 */
const cheap = { carPrice: 500_000, monthlyIncome: 200_000 };
test.each<[string, Case, number, boolean]>([
  ['no limit of the loan', { journey: cheap, years: 5 }, 400_000, true],
  ['a limit of 0', { journey: cheap, years: 5, eligibility: { maximumLoanAmount: 0 } }, 400_000, true],
  ['too high a limit', { journey: cheap, years: 5, eligibility: { maximumLoanAmount: 900_000 } }, 400_000, true],
  [
    'no least down payment',
    { journey: cheap, years: 5, changed: { minDownPaymentPercentage: undefined } },
    500_000,
    true,
  ],
  [
    'a limit within the price',
    { journey: cheap, years: 5, eligibility: { maximumLoanAmount: 450_000 } },
    450_000,
    true,
  ],
  ['a price below the smallest loan', { journey: { ...cheap, carPrice: 150_000 }, years: 5 }, 2_000_000, false],
])('a cheap car with %s', (_, given, maxEligibleLoan, hasPlan) => {
  const loan = calculate(given, getLoanWithinPrice);
  expect(loan).toMatchObject({ maxEligibleLoan });
  expect(loan && isSound(loan)).toBe(hasPlan);
});
