import type { SubmissionState } from '../../platform/store';
import { FormattedMessage, type Message } from '../kit/FormattedMessage';
import { LoadingOverlay } from '../kit/LoadingOverlay';
import { Screen } from '../kit/Screen';
import { Subtitle } from '../kit/Subtitle';
import { UserInformationForm } from '../kit/UserInformationForm';
import type { UserInformationField } from '../kit/userInformationFields';
import type { ConfirmationParams } from '../shell/ConfirmationScreen/ConfirmationScreen';
import { goTo, type Navigation } from '../shell/navigation/types';
import type { ContactValues } from './contactDetails';
import { usePageOutcome } from './usePageOutcome';

type Props = {
  testID: string;
  navigation: Navigation;
  messages: Record<'header' | 'subTitle' | 'successSubTitle' | 'error', Message>;
  fields: UserInformationField[];
  initialValues?: ContactValues;
  submission: SubmissionState & { submit: (values: ContactValues) => void; reset: () => void };
  /** Thanks the customer at the end. */
  thanks: string;
};

/** A form that reaches the insurer's people, and the way to its confirmation. */
export function LeadScreen({ navigation, messages, fields, initialValues, submission, thanks, testID }: Props) {
  const { submitting, success, error, submit, reset } = submission;
  const send = usePageOutcome(submission, {
    onSuccess() {
      const goHome = () => goTo(navigation, 'home');
      const confirmation: ConfirmationParams = {
        header: messages.header,
        customMessage: thanks,
        targetRoute: 'home',
        onBackPress: goHome,
      };
      goTo(navigation, 'confirmation', confirmation);
      reset();
    },
  });
  const isSent = success !== false && success !== null;
  return (
    <Screen
      testID={testID}
      navigation={navigation}
      headerTitle={<FormattedMessage {...messages.header} isFragment />}
      screenSubtitle={<FormattedMessage {...(isSent ? messages.successSubTitle : messages.subTitle)} isFragment />}
      overlay={submitting && <LoadingOverlay />}
    >
      {error !== false && <Subtitle message={messages.error} isError />}
      <UserInformationForm
        fields={fields}
        initialValues={initialValues}
        submitting={submitting}
        onSubmit={(values) => send(() => submit(values))}
      />
    </Screen>
  );
}
