import { record, texts } from '../../../platform/read';
import { createSubmission } from '../../../platform/store';
import { expectYes } from '../../shell/domain';
import { type ApiEnvelope, request } from '../../shell/request';
import { birthDay, type ContactValues, given, phoneNumber } from '../contactDetails';

/** The values of the sliders, by the ids of their inputs. */
export type InputValues = Record<string, number>;
export type NeedAnalysisSubmission = ContactValues & { planId: string; inputValues: InputValues };

/** The server's recommendation. Its amounts are texts, ready to be shown. */
type NeedAnalysisResult = {
  name?: string;
  /** Braces mark what is to stand out. */
  description?: string;
  annualValue?: string;
  halfyearValue?: string;
};

const TERM = 10;

function planFields({ planId, inputValues }: NeedAnalysisSubmission) {
  const { tenure: year, rate, roi: investmentReturn } = inputValues;
  const term = inputValues.term ?? TERM;
  const currency = 'PKR';
  switch (planId) {
    case 'IP':
      return { year, rate };
    case 'SVP':
    case 'HS':
    case 'MP':
      return { year, rate, investmentReturn };
    case 'PRT':
      return { term };
    case 'EP':
      return { year, rate, investmentReturn, term, currency };
    case 'RT':
      return { year, rate, investmentReturn, currency };
    case 'LN':
      return { rate, term: year };
  }
}

export const bodyOf = (submission: NeedAnalysisSubmission) => ({
  plan: submission.planId,
  amount: submission.inputValues.amount,
  rfullname: given(submission.name),
  rage: birthDay(submission), // the server works out the age
  rgender: given(submission.gender),
  rcontact: phoneNumber(submission),
  rcity: given(submission.city),
  remail: given(submission.email),
  ...planFields(submission),
});

const names = {
  name: 'name',
  description: 'description',
  annualValue: 'annualValue',
  halfyearValue: 'halfyearValue',
};

async function submit(submission: NeedAnalysisSubmission): Promise<NeedAnalysisResult> {
  const answer = await request<ApiEnvelope>({
    url: '/public/needanalysis',
    method: 'POST',
    body: bodyOf(submission),
  });
  if (answer?.status === 'N') expectYes(answer); // a result may come without a status
  const response = answer?.response;
  if (!response) throw '';
  return { name: given(submission.name), ...texts(record(response), names) };
}

const calculator = createSubmission('NeedAnalysisCalculator', 'needAnalysisCalculator', submit, {});

/** What a need costs, as the server works it out. */
export const useNeedAnalysisCalculator = calculator.useSubmission;
