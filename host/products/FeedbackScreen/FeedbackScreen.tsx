/*
 * Joins the feedback submission and the customer's stored details to the shared lead form.
 * LeadScreen does the sending and the display; this screen supplies texts, fields and two
 * deviations: a failure outlives the visit, and the stored feedback text is dropped once it has
 * been sent.
 */
import { messagesOf } from '../../../platform/messages';
import type { ScreenProps } from '../../shell/navigation/types';
import { useUserInformation } from '../../shell/userInformation';
import { selectFeedbackDomain, useFeedback } from '../feedback';
import { LeadScreen } from '../LeadScreen';

/**
 * LeadScreen shows unconfirmed when a failure means that no answer came, and error for other
 * failures.
 */
const messages = messagesOf('app.screens.FeedbackScreen', {
  header: 'Feedback Form',
  subTitle: 'Please provide your details.',
  thanks: 'Thank you for submitting your feedback. Our team will contact you shortly.',
  successSubTitle: 'Thank you for submitting your request. Our team will contact you shortly.',
  error: 'Feedback form failed. Please try again later',
  unconfirmed: 'Your feedback could not be confirmed. Please try again later',
});

export default function FeedbackScreen({ navigation }: ScreenProps) {
  const { submitting, success, error, submit, reset } = useFeedback();
  const { update } = useUserInformation();
  // LeadScreen calls reset on first display unless a request is under way. With an error left over
  // and submitting false this is true, the reset is skipped and the message shows; with error
  // false the reset goes through.
  const isStandingError = error !== false && !submitting;
  return (
    <LeadScreen
      testID="feedbackScreen"
      navigation={navigation}
      messages={messages}
      fields={['name', 'email', 'phone', 'policyNo', 'feedback']}
      submission={{
        submitting,
        success,
        error,
        submit,
        // A failure is still told at the next visit.
        reset: () => {
          if (!isStandingError) reset();
        },
      }}
      read={selectFeedbackDomain}
      onSent={() => update({ feedback: undefined })} // kept for a second try only
    />
  );
}
