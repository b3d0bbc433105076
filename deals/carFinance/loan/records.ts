import { RequestFailure } from '../../../platform/faults';
import { list, number, type Reader, record, text } from '../../../platform/read';

/** A way of financing that the bank offers. */
export type CalculatorRecord = {
  id: number;
  name: string;
  /** 1 or 0. */
  isIslamic?: number;
  /** 1 for the one to take as long as the customer has chosen none. */
  isDefault?: number;
  /** The least monthly income. */
  minSalariedIncome?: number;
  minSelfEmployedIncome?: number;
};

export const readCalculator: Reader<CalculatorRecord> = (value) => {
  const row = record(value);
  const id = number(row.id);
  const name = text(row.name);
  if (id === undefined || !name) return;
  return {
    id,
    name,
    isIslamic: number(row.isIslamic),
    isDefault: number(row.isDefault),
    minSalariedIncome: number(row.minSalariedIncome),
    minSelfEmployedIncome: number(row.minSelfEmployedIncome),
  };
};

export type LoanType = 'islamic' | 'conventional';

export type InsurancePlan = {
  id: number;
  name: string;
  /** Percent of the car's price a year. */
  insuranceRate?: number;
};

export const readInsurancePlan: Reader<InsurancePlan> = (value) => {
  const row = record(value);
  const id = number(row.id);
  const name = text(row.name);
  return id === undefined || !name ? undefined : { id, name, insuranceRate: number(row.insuranceRate) };
};

export type AnswerValue = number | string | boolean;
/** What the customer answered to the questions of the server, by their keys. */
export type Answers = Record<string, AnswerValue>;

/** A question that the server still has. */
export type MissingCriterion = {
  /** The answer goes back under this name. */
  key: string;
  label: string;
  description?: string;
  /** An amount, or one of the options. */
  dataType?: string;
  options: { label: string; value: AnswerValue }[];
  optionSuffix?: string;
};

const readCriterion: Reader<MissingCriterion> = (value) => {
  const row = record(value);
  const key = text(row.key);
  if (!key) return;
  return {
    key,
    label: text(row.label) ?? '',
    description: text(row.description),
    dataType: text(row.dataType),
    options: list(row.options, (one) => {
      const { label, value } = record(one);
      return value === undefined ? undefined : { label: text(label) ?? String(value), value: value as AnswerValue };
    }),
    optionSuffix: text(row.optionSuffix),
  };
};

const figures = [
  'minTenure',
  'maxTenure',
  'interestRate',
  'defaultInsuranceRate',
  'bankCharges',
  'documentCharges',
  'minLoanAmount',
  'maxLoanAmount',
  'minDownPaymentPercentage',
  'minCustomerDeposit',
] as const;

const formulas = [
  'dbrFormula',
  'maxEligibleLoanFormula',
  'monthlyInstallmentFormula',
  'customerDepositFormula',
  'loanAmountByDepositFormula',
  'carPriceFormula',
  'carPriceByMinDownPaymentFormula',
] as const;

/** The terms for one applicant: periods in years, rates in percent, amounts in rupees, and how to calculate. */
export type CalculatorConfiguration = { id?: number; name?: string } & Partial<
  Record<(typeof figures)[number], number> & Record<(typeof formulas)[number], string>
>;

const only = <K extends string, T>(row: Record<string, unknown>, names: readonly K[], read: Reader<T>) =>
  Object.fromEntries(names.map((name) => [name, read(row[name])])) as Partial<Record<K, T>>;

/** The terms, or the question that has to be answered first. */
export type ConfigurationAnswer = { configuration?: CalculatorConfiguration; missingCriteria?: MissingCriterion };

export function readConfigurationAnswer(value: unknown): ConfigurationAnswer {
  const answer = record(value);
  const row = record(answer.configuration);
  const id = number(row.id);
  return {
    configuration:
      id === undefined
        ? undefined
        : { id, name: text(row.name), ...only(row, figures, number), ...only(row, formulas, text) },
    missingCriteria: readCriterion(answer.missingCriteria),
  };
}

export type EligibilityResult = {
  /** Missing as long as the server has questions. */
  isEligible?: boolean;
  hasQuestions: boolean;
  minTenure?: number;
  maxTenure?: number;
  maximumLoanAmount?: number;
};

export function readEligibility(value: unknown): EligibilityResult {
  const { isEligible, missingCriteria, ...row } = record(value);
  // An answer with neither a yes nor a no nor a question is a failure: nobody is refused a loan for it.
  if (typeof isEligible !== 'boolean' && !missingCriteria) throw new RequestFailure('unreadable');
  return {
    isEligible: typeof isEligible === 'boolean' ? isEligible : undefined,
    hasQuestions: Boolean(missingCriteria),
    minTenure: number(row.minTenure),
    maxTenure: number(row.maxTenure),
    maximumLoanAmount: number(row.maximumLoanAmount),
  };
}
