import { list, record, text } from '../../../platform/read';
import { createSubmission } from '../../../platform/store';
import { request } from '../../shell/request';
import { plainNumber } from '../plainNumber';

type Answer = {
  status: string;
  message?: string;
  cnic?: string;
  subscriberTkfCon?: string;
  /** The ways the card's account already signs in, when it has one, and that account's id. */
  subLoginType?: string | string[];
  subId?: string;
};
export type CNICRefusal = { errorCode?: string } & Pick<Answer, 'subLoginType' | 'subId'>;

async function submit({ cnic }: { cnic: string }): Promise<Answer> {
  const answer = await request<Answer>({
    url: '/public/qv2/checkcnic',
    method: 'POST',
    // The server's own spelling.
    body: { subcriberPolicyNic: plainNumber(cnic) },
  });
  if (answer?.status === 'Y') return answer;
  const { message, subLoginType, subId } = record(answer);
  throw {
    errorCode: text(message),
    subLoginType: list([subLoginType].flat(), text),
    subId: text(subId),
  } satisfies CNICRefusal;
}

const submission = createSubmission('CNICValidation', 'cnicValidation', submit);

/** Whether the insurer holds a policy under an identity card, which a registration needs. */
export const useCNICValidation = submission.useSubmission;
