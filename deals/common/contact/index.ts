import { useEffect } from 'react';
import { createSubmission, renderProp } from '../../../platform/store';
import { request } from '../../shell/request';

/** A mail that the main service sends. The service refuses a mail that has any other field. */
export type EmailContent = {
  /** HTML: whatever a customer or a link has put into it is escaped. */
  message: string;
  subject: string;
  /** The sender's name and address. */
  name?: string;
  from?: string;
  to?: string;
  cc?: string;
  country?: string | null;
};

const URL = 'qsalneoqmosdnejodsmjytpqcmlnurnw';

export async function submitContactForm(content: EmailContent): Promise<EmailContent> {
  await request({ url: URL, method: 'POST', body: { ...content, entityId: 'me' } });
  return content;
}

const NAME = 'ContactUsForm';
const { useSubmission } = createSubmission(NAME, 'contactUsForm', submitContactForm, {
  verb: 'SUBMIT_FORM',
});

/** Sends one mail at a time. Every screen begins and ends with a clean state. */
export function useContactUsForm() {
  const { submitting, success, error, submit, reset } = useSubmission();
  useEffect(() => {
    reset();
    return () => void reset();
  }, [reset]);
  return {
    submitting,
    contactSend: Boolean(success),
    error: error !== false,
    submitForm: (content: EmailContent) => {
      if (!submitting) submit(content);
    },
    reset,
  };
}

/** @public */
export const ContactUsForm = renderProp(useContactUsForm);
