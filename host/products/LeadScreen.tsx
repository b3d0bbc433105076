import { useLayoutEffect } from 'react';
import { isUnanswered } from '../../platform/faults';
import type { StoreState, SubmissionState } from '../../platform/store';
import type { Message } from '../kit/FormattedMessage';
import { LoadingOverlay } from '../kit/LoadingOverlay';
import { Screen } from '../kit/Screen';
import { Subtitle } from '../kit/Subtitle';
import type { Navigation } from '../shell/navigation/types';
import { useSending } from '../shell/navigation/useSending';
import { UserInformationForm } from '../shell/userInformation/UserInformationForm';
import type { UserInformationField } from '../shell/userInformation/userInformationFields';
import type { ContactValues } from './contactDetails';

type Props = {
  testID: string;
  navigation: Navigation;
  messages: Record<'header' | 'subTitle' | 'successSubTitle' | 'thanks' | 'error', Message> & {
    /** Without an answer it may have arrived; by default the error's own text allows for that. */
    unconfirmed?: Message;
  };
  fields: UserInformationField[];
  initialValues?: ContactValues;
  submission: SubmissionState & { submit: (values: ContactValues) => void; reset: () => void };
  /** The same as it stands in the store. */
  read: (state: StoreState) => SubmissionState;
  onSent?: () => void;
};

/** A form that reaches the insurer's people, and the way to its confirmation. */
export function LeadScreen({ navigation, messages, fields, initialValues, submission, read, onSent, testID }: Props) {
  const { submitting, success, error, submit, reset } = submission;
  const notSent = (failure: unknown) => (isUnanswered(failure) && messages.unconfirmed) || messages.error;
  // An earlier visit's failure is no news; what is still under way has its outcome told first.
  // biome-ignore lint/correctness/useExhaustiveDependencies: on first display only
  useLayoutEffect(() => {
    if (!submitting) reset();
  }, []);
  const send = useSending(navigation, {
    read,
    header: messages.header,
    thanks: messages.thanks,
    notSent,
    targetRoute: 'home',
    reset,
    onSuccess: onSent,
  });
  const isSent = success !== false && success !== null;
  return (
    <Screen
      testID={testID}
      navigation={navigation}
      headerTitle={messages.header}
      screenSubtitle={isSent ? messages.successSubTitle : messages.subTitle}
      overlay={submitting && <LoadingOverlay />}
    >
      {error !== false && <Subtitle message={notSent(error)} isError />}
      <UserInformationForm
        fields={fields}
        initialValues={initialValues}
        submitting={submitting}
        onSubmit={(values) => send(() => submit(values))}
      />
    </Screen>
  );
}
