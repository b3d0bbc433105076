/*
 * Collects the user's details before the result is worked out. The form owns the values and their
 * validity and passes both to the footer drawn here, where the next button stays disabled until
 * the form is valid. A press first runs the form's own submit and then gives the values to the
 * caller, whose `error` comes back as a line above the buttons.
 */
import { messagesOf } from '../../../platform/messages';
import { FailureLine } from '../../kit/FailureLine';
import { FooterButtons } from '../../kit/FooterButtons';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { UserInformationForm, type UserInformationValues } from '../../shell/userInformation/UserInformationForm';
import { StepHeading } from './StepHeading';

const messages = messagesOf('app.screens.NeedAnalysisToolScreen Register', {
  heading: 'Share Your Detail',
  resultLabel: 'Result',
  failed: 'We could not work out your result. Please try again.',
});

type Props = {
  /** Why there was no result: the insurer's own words, if there are any. False when nothing has failed. */
  error: unknown;
  onSubmit: (values: UserInformationValues) => void;
  onBackPress: () => void;
};

export function Register({ error, onSubmit, onBackPress }: Props) {
  const failed = useFormattedMessage(messages.failed);
  // A non-empty string is shown word for word; anything else, such as an Error object or '', gives
  // way to the general sentence. This is worked out even for `false`, which the footer then keeps
  // off the screen.
  const reason = typeof error === 'string' && error ? error : failed;
  return (
    <>
      <StepHeading>{messages.heading}</StepHeading>
      <UserInformationForm
        fields={['name', 'dob', 'gender', 'city', 'phone', 'email']}
        renderFooter={({ values, isValid, onSubmit: remember }) => (
          <>
            <FailureLine error={error !== false && reason} />
            <FooterButtons
              onBackPress={onBackPress}
              onNextLabel={messages.resultLabel}
              nextEnabled={isValid}
              onNextPress={() => {
                // The form's own submit, renamed because the prop called next has the same name.
                remember();
                onSubmit(values);
              }}
            />
          </>
        )}
      />
    </>
  );
}
