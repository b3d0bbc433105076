import { createSubmission } from '../../../platform/store';
import { type ApiEnvelope, request } from '../../shell/request';
import { providerLetter } from '../authentication/api';
import { plainMobile } from '../plainNumber';

export type Registration = {
  cnic: string;
  subscriberTkfCon?: string;
  userId: string;
  name: string;
  email: string;
  phone: string;
  profilePicture?: string;
  password: string;
  /** The account the card already has, to which this adds a way to sign in. */
  subId?: string;
  facebook?: boolean;
  google?: boolean;
};

async function submit(values: Registration): Promise<ApiEnvelope> {
  const answer = await request<ApiEnvelope>({
    url: '/public/qv2',
    method: 'POST',
    body: {
      subcriberPolicyNic: values.cnic,
      subscriberTkfCon: values.subscriberTkfCon ?? '',
      subscriberUserId: values.userId,
      subscriberName: values.name,
      subscriberEmail: values.email,
      subscriberMobile: plainMobile(values.phone),
      subscriberProfilePic: values.profilePicture ?? '',
      subscriberPassword: values.password,
      subscriberDob: '',
      subscriberGender: '',
      subscriberLocation: '',
      subscriberType: 'Y',
      subscriberThumbImpr: '',
      subscriberIsVerified: '',
      subscriberExDnx: '',
      subId: values.subId ?? '',
      subscriberRegisterType: providerLetter(values),
    },
  });
  if (answer.status !== 'Y') throw answer;
  return answer;
}

const submission = createSubmission('UserRegistration', 'userRegistration', submit);

export const useUserRegistration = submission.useSubmission;
