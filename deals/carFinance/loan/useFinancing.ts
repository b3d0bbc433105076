import { useInitialPropsUser } from '../../shell/initialProps';
import { type UserFinancialState, useUserFinancialState } from '../financialState';
import { calculators } from './domains';
import type { Answers, CalculatorRecord } from './records';

const flag = (is: unknown): 1 | 0 => (is ? 1 : 0);

/** What every request tells the service of an applicant. */
const financeFields = (journey: UserFinancialState, calculatorId: number) => ({
  calculatorId,
  carPrice: journey.carPrice,
  carVariantId: journey.carVariantId,
  employmentType: journey.employmentType ?? 'SALARIED',
  monthlyIncome: journey.monthlyIncome || 0,
  creditCardLimit: journey.creditCardLimit || 0,
  existingLoanInstallment: journey.existingLoanAmount || 0,
  existingAutoLoanInstallment: journey.existingAutoLoanInstallment || 0,
  existingAutoLoanAmount: journey.existingAutoLoanAmount || 0,
});

/** The fields of a request, with the answers to the server's own questions under their keys. */
export type FinanceFields = ReturnType<typeof financeFields> & Record<string, unknown>;

/**
 * The chosen way of financing, else the usual one, else one of the journey's kind, else any, since the questions can't
 * go on without one.
 */
export const productFor = ({ calculatorId, loanType }: UserFinancialState, products: CalculatorRecord[]) =>
  products.find(({ id }) => id === calculatorId) ??
  products.find(({ isDefault }) => isDefault === 1) ??
  products.find(({ isIslamic = 0 }) => isIslamic === flag(loanType === 'islamic')) ??
  products[0];

/**
 * The way of financing that the customer has chosen, else the usual one, and the fields of the requests about it.
 * Answers are stored by these fields, so who looks one up with other fields finds nothing.
 */
export function useFinancing() {
  const journey = useUserFinancialState();
  const user = useInitialPropsUser();
  const { data, fetching, error, reload } = calculators.useRecord();
  const product = productFor(journey, data);

  /**
   * The fields that tell the service of the applicant; null until the ways of financing have loaded. `changes` are
   * answers that the journey doesn't hold yet.
   */
  const fieldsWith = (
    changes: Partial<UserFinancialState> = {},
    answers: Answers = journey.calculatorConfigs ?? {},
  ): FinanceFields | null =>
    product ? { ...financeFields({ ...journey, ...changes }, product.id), ...answers } : null;

  /** The fields that ask for the terms of the loan, which also depend on who the applicant is at the host. */
  const termsFieldsWith = (answers?: Answers) => {
    // Without an income there is no applicant: a page was opened by its link, or the application has been sent.
    const fields = journey.monthlyIncome ? fieldsWith({}, answers) : null;
    const { carId } = journey;
    return fields && { ...fields, carId, isNewCustomer: flag(user?.id), isRdaUser: flag(user?.isRDA === true) };
  };
  return { journey, products: data, product, fetching, error, reload, fieldsWith, termsFieldsWith };
}
