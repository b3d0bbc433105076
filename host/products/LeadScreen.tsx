import type { SubmissionState } from '../../platform/store';
import { FormattedMessage, type Message } from '../kit/FormattedMessage';
import { LoadingOverlay } from '../kit/LoadingOverlay';
import { Screen } from '../kit/Screen';
import { Subtitle } from '../kit/Subtitle';
import { UserInformationForm } from '../kit/UserInformationForm';
import type { UserInformationField } from '../kit/userInformationFields';
import type { Navigation } from '../shell/navigation/types';
import { useConfirmation } from '../shell/navigation/useWhenShown';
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
  onSent?: () => void;
};

/** A form that reaches the insurer's people, and the way to its confirmation. */
export function LeadScreen({ navigation, messages, fields, initialValues, submission, thanks, onSent, testID }: Props) {
  const { submitting, success, error, submit, reset } = submission;
  const confirm = useConfirmation(navigation);
  const send = usePageOutcome(submission, {
    onSuccess() {
      confirm({ header: messages.header, customMessage: thanks, targetRoute: 'home' });
      reset();
      onSent?.();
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
