/*
 * Sends the typed income figures to the server's tax calculator and lays its answer over them as
 * one statement. The salaried flag picks both the address and the shape of the body, so the two
 * must change together. The submission at the end holds the state and is set to end on SIGN_OUT
 * and HAND_OVER.
 */
import { record } from '../../../platform/read';
import { createSubmission } from '../../../platform/store';
import { HAND_OVER, SIGN_OUT } from '../../shell/domain';
import { type ApiEnvelope, request } from '../../shell/request';
import { transformResponse } from '../../shell/transformResponse';
import { typedFigure } from '../figures';

/** The figures as they were typed. */
export type TaxInputs = {
  salaried?: boolean;
  monthlyIncome?: string;
  annualIncome?: string;
  annualBonus?: string;
  taxAllowances?: string;
  insurancePremium?: string;
};

type Figure = string | number;
/** The typed figures, without what was typed around them, under those that the server sent. */
export type TaxStatement = Omit<TaxInputs, 'monthlyIncome' | 'annualIncome' | 'insurancePremium'> &
  Partial<
    Record<'monthlyIncome' | 'annualIncome' | 'insurancePremium' | 'taxCreditPercentage' | 'totalTaxCredit', Figure>
  >;

const statementKeyMap = {
  response: 'response',
  annual_income: 'annualIncome',
  monthly_income: 'monthlyIncome',
  premium: 'insurancePremium',
  taxcredit_percentage: 'taxCreditPercentage',
  total_tax_credit: 'totalTaxCredit',
};

/**
 * The flag is split off first, because typedFigure is for typed text, and goes back in unchanged.
 */
const figuresOf = ({ salaried, ...typed }: TaxInputs): TaxInputs => ({
  ...Object.fromEntries(Object.entries(typed).map(([name, value]) => [name, typedFigure(value)])),
  salaried,
});

export const bodyOf = (inputs: TaxInputs) => {
  const shared = {
    annual_insurance_premium: typedFigure(inputs.insurancePremium),
    existing_annual_tax_allowance: typedFigure(inputs.taxAllowances),
  };
  // Only the income of the chosen kind is sent: a bonus typed before the customer switched to
  // non-salaried stays out of the body.
  return inputs.salaried
    ? {
        monthly_income: typedFigure(inputs.monthlyIncome),
        ...shared,
        annual_bonuses: typedFigure(inputs.annualBonus),
      }
    : { annual_income: typedFigure(inputs.annualIncome), ...shared };
};

async function submit(inputs: TaxInputs): Promise<TaxStatement> {
  const { status, response } = await request<ApiEnvelope>({
    url: `/public/taxcalculator${inputs.salaried ? '' : '/nonsalaried'}`,
    method: 'POST',
    body: bodyOf(inputs),
  }).catch(() => {
    // Whatever made the request fail becomes this one text. The catch comes before the status
    // check, so a refusal keeps its own text.
    throw 'Something went wrong! try again later';
  });
  if (status !== 'Y') throw 'Please Enter Correct Values!';
  // The server's figures are spread last and win: its monthly_income replaces the typed
  // monthlyIncome.
  return { ...figuresOf(inputs), ...record(transformResponse(response, statementKeyMap)) };
}

const submission = createSubmission('TaxSaving', 'taxSaving', submit, { endsOn: [SIGN_OUT, HAND_OVER] });

/** The tax that an insurance premium saves, as the server works it out. */
export const useTaxSaving = submission.useSubmission;
