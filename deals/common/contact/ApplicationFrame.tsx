import type { ComponentProps, ReactNode } from 'react';
import { KeyboardAvoidingView, Platform, View } from 'react-native';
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

type Props<F extends ContactField> = Pick<ScreenProps, 'navigation'> &
  Pick<ComponentProps<typeof ContactFields<F>>, 'form' | 'texts' | 'firstRef'> & {
    testID: string;
    messages: Record<'header' | 'apply' | 'refused', Message>;
    /** Tells this application from others. */
    request: string;
    send: () => Promise<unknown>;
    /** Whatever else has to be chosen is chosen. */
    isReady?: boolean;
    /** What is applied for. */
    children: ReactNode;
  };

/** An application: what it is for, who applies, and a paper plane that takes it away. Then the screen closes. */
export function ApplicationFrame<F extends ContactField>(props: Props<F>) {
  const { testID, navigation, messages, request, send, isReady = true, children, form, ...fields } = props;
  const styles = useStyles();
  const { header, apply, refused } = messages;
  const { isSending, isSent, failure, submit } = useSendOnce({ request, header, refused });
  return (
    <View style={fill}>
      <KeyboardAvoidingView enabled={Platform.OS === 'ios'} behavior="padding" style={fill}>
        <Screen
          testID={testID}
          navigation={navigation}
          title={header}
          headerThreshold={0}
          contentContainerStyle={styles.content}
        >
          {children}
          <View style={styles.form}>
            <ContactFields form={form} {...fields} isMasked />
            {failure && <ErrorMessage msg={failure} fullWidth />}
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
      </KeyboardAvoidingView>
      <SendingOverlay submitting={isSending} contactSend={isSent} prompt onEnd={() => stepBack(navigation)} />
    </View>
  );
}

const fill = { flex: 1 } as const;

const useStyles = themed((colors) => ({
  content: { flexGrow: 1, backgroundColor: colors.white },
  form: { gap: Metrics.space2x, padding: Metrics.space2x },
  send: { alignSelf: 'center', minWidth: Metrics.screenWidth / 2 },
}));
