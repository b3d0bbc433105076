/** The bank's ways of financing. */
export const products = [
  { id: 1, name: 'Conventional Financing', isIslamic: 0, isDefault: 1 },
  { id: 2, name: 'Islamic Financing', isIslamic: 1, isDefault: 0 },
].map((one) => ({ ...one, minSalariedIncome: 35_000, minSelfEmployedIncome: 50_000 }));

/**
 * The rates are percentages of the car's price, as the formulas in terms divide INSURANCE_RATE by
 * 100: at 2.2, a car of 1,000,000 costs 22,000 to insure.
 */
export const insurancePlans = {
  CONVENTIONAL: [
    { id: 11, name: 'Kohsar General Insurance', insuranceRate: 2 },
    { id: 12, name: 'Safe Road Comprehensive', insuranceRate: 2.2 },
  ],
  ISLAMIC: [
    { id: 21, name: 'Amanat Car Takaful', insuranceRate: 2 },
    { id: 22, name: 'Sorvani Motor Takaful', insuranceRate: 1.8 },
  ],
};

/**
 * The formulas are plain text, so their names in capitals must be replaced by numbers before they
 * can be worked out. A loan of 1,000,000 over 5 years at 10 gives 1,000,000 * 1.5 / 60 = 25,000 a
 * month. The 2000000 inside maxEligibleLoanFormula repeats maxLoanAmount, so change both together.
 * carPriceFormula is customerDepositFormula solved for the price, and those two must stay in step
 * as well.
 */
export const terms = {
  minTenure: 1,
  maxTenure: 7,
  interestRate: 10,
  defaultInsuranceRate: 2,
  bankCharges: 5000,
  documentCharges: 2000,
  minLoanAmount: 200_000,
  maxLoanAmount: 2_000_000,
  minDownPaymentPercentage: 20,
  minCustomerDeposit: 100_000,
  dbrFormula: 'MONTHLY_INCOME*0.5-EXISTING_AUTO_LOAN_INSTALLMENT-EXISTING_LOAN_INSTALLMENT-CREDIT_CARD_LIMIT*0.05',
  maxEligibleLoanFormula: 'min(2000000, DBR*12*TENURE/(1+INTEREST_RATE*TENURE/100))',
  monthlyInstallmentFormula: 'LOAN_AMOUNT*(1+INTEREST_RATE*TENURE/100)/(12*TENURE)',
  customerDepositFormula: 'CAR_PRICE-LOAN_AMOUNT+CAR_PRICE*INSURANCE_RATE/100+BANK_CHARGES+DOCUMENT_CHARGES',
  loanAmountByDepositFormula: 'CAR_PRICE+CAR_PRICE*INSURANCE_RATE/100+BANK_CHARGES+DOCUMENT_CHARGES-CUSTOMER_DEPOSIT',
  carPriceFormula: '(CUSTOMER_DEPOSIT-BANK_CHARGES-DOCUMENT_CHARGES+LOAN_AMOUNT)/(1+INSURANCE_RATE/100)',
  carPriceByMinDownPaymentFormula:
    '(CUSTOMER_DEPOSIT-BANK_CHARGES-DOCUMENT_CHARGES)/((MIN_DOWN_PAYMENT_PERCENTAGE+INSURANCE_RATE)/100)',
};

/** Monthly incomes that show how a request can go; all others are judged by what they can pay. */
export const sampleIncomes = { refused: 66_000, questioned: 77_000 };

/**
 * Comes first in both lists that questionsFor returns; it has no options, since the answer is an
 * amount.
 */
const savings = {
  key: 'savings',
  label: 'How much have you saved?',
  description: 'Count your accounts and certificates at all banks.',
  dataType: 'price',
};

/**
 * An applicant gets one of these two, depending on the car. Each offers an answer that its own
 * description rules out: 0 years of work, or 2400 cc.
 */
const choices = {
  newCar: {
    key: 'yearsEmployed',
    label: 'How long have you had your present work?',
    description: 'Less than a year is too short for a loan.',
    dataType: 'enum',
    options: [
      { label: 'Less than a year', value: 0 },
      { label: 'One to three years', value: 1 },
      { label: 'Longer', value: 3 },
    ],
  },
  otherCar: {
    key: 'engineDisplacement',
    label: 'How large is the engine?',
    description: 'Only cars up to 2000 cc can be financed.',
    dataType: 'range',
    options: [660, 1000, 1300, 1800, 2400].map((value) => ({ label: String(value), value })),
    optionSuffix: ' cc',
  },
};

/** What has to be known of an applicant whose income raises questions. */
export const questionsFor = (isNewCar: boolean) => [savings, isNewCar ? choices.newCar : choices.otherCar];
