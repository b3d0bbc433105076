import type { ComponentProps, ReactNode } from 'react';
import { View } from 'react-native';
import { stepBack } from '../../kit/BackButton';
import { Button } from '../../kit/Button';
import { ErrorMessage } from '../../kit/ErrorMessage';
import type { Message } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { themed } from '../../kit/theme';
import type { ScreenProps } from '../../shell/navigation/types';
import { useSendOnce } from '../sending/useSendOnce';
import { ContactFields } from './ContactFields';
import { SendingOverlay } from './SendingOverlay';
import type { ContactField } from './useContactForm';

/** What every application says. Each screen has these under ids of its own. */
export const applicationTexts = {
  header: 'Applying',
  nameLabel: 'Your Good Name:',
  namePlaceholder: 'Enter your full name',
  nameError: 'Please use letters, blanks and hyphens only.',
  emailLabel: 'Your Email Address:',
  emailPlaceholder: 'Example: name@example.com',
  emailError: 'Invalid email address',
  phoneLabel: 'Your Contact Number:',
  phonePlaceholder: 'Format: 03XXXXXXXXX',
  phoneError: 'Invalid number',
  apply: 'Send Application',
  refused: 'Your application could not be sent. Please try again.',
};

type FieldTexts<F extends string> = `${F}${'Label' | 'Placeholder' | 'Error'}`;

type Props<F extends ContactField> = Pick<ScreenProps, 'navigation'> &
  Pick<ComponentProps<typeof ContactFields<F>>, 'form' | 'firstRef'> & {
    testID: string;
    messages: Record<'header' | 'apply' | 'refused' | FieldTexts<F>, Message>;
    /** Tells this application from others. */
    request: string;
    send: () => Promise<unknown>;
    onRefused?: () => void;
    /** False as long as something outside the contact fields has still to be chosen. */
    isReady?: boolean;
    /** What is applied for. */
    children: ReactNode;
  };

/** An application: what it is for, who applies, and a paper plane that takes it away. Then the screen closes. */
export function ApplicationFrame<F extends ContactField>(props: Props<F>) {
  const { testID, navigation, messages, request, send, onRefused, isReady = true, children, form, firstRef } = props;
  const styles = useStyles();
  const { header, apply, refused }: Record<'header' | 'apply' | 'refused', Message> = messages;
  const textsOf = (field: F) => ({
    label: messages[`${field}Label`],
    placeholder: messages[`${field}Placeholder`],
    error: messages[`${field}Error`],
  });
  const texts = Object.fromEntries(form.fields.map((field) => [field, textsOf(field)])) as Record<
    F,
    ReturnType<typeof textsOf>
  >;
  const { phone }: Partial<Record<ContactField, string>> = form.given;
  const { isSending, isSent, failure, submit } = useSendOnce({ request, phone, header, refused, onRefused });
  return (
    <View style={{ flex: 1 }}>
      <Screen
        testID={testID}
        navigation={navigation}
        title={header}
        headerThreshold={0}
        contentContainerStyle={styles.content}
      >
        {children}
        <View style={styles.form}>
          <ContactFields form={form} texts={texts} firstRef={firstRef} isMasked />
          {failure && <ErrorMessage msg={failure} />}
          {isReady && form.isComplete && form.hasBegun && (
            <Button
              secondary
              label={apply}
              disabled={isSending}
              onPress={() => void submit(send)}
              buttonStyle={styles.send}
            />
          )}
        </View>
      </Screen>
      <SendingOverlay submitting={isSending} contactSend={isSent} prompt onEnd={() => stepBack(navigation)} />
    </View>
  );
}

const useStyles = themed((colors) => ({
  content: { flexGrow: 1, backgroundColor: colors.white },
  form: { gap: Metrics.space2x, padding: Metrics.space2x },
  send: { alignSelf: 'center', minWidth: Metrics.screenWidth / 2 },
}));
