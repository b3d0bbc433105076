import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { useFirstField } from '../../../platform/typing/firstField';
import { colors } from '../../kit/colors';
import { FormattedMessage, useFormattedMessage } from '../../kit/FormattedMessage';
import { InfoModal } from '../../kit/InfoModal';
import { InputField } from '../../kit/InputField';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { SwitchRow } from '../../kit/SwitchRow';
import { Text } from '../../kit/Text';
import type { ScreenProps } from '../../shell/navigation/types';
import { useCurrentUser } from '../authentication';
import { useFingerPrint } from '../fingerPrint';

const messages = messagesOf('app.screens.FingerPrintScreen', {
  header: 'Fingerprint Sign In',
  switchLabel: 'Enable Fingerprint Sign In',
  footerTextHeading: 'Access your account securely with fingerprint sign-in',
  footerTextBody:
    'Enjoy the quickest, simplest way to sign in to the Varnel life Quillo app\u00a0using the fingerprint feature\u00a0on your mobile device.',
  footerTextBodyPointsHeading: 'One-time setup',
  footerTextBodyPoints:
    '1. Using your Apple® and Android™ finger-enabled device, go to app sign in screen \n 2. Sign In with fingerprint option is available. \n 3. Sign in as usual to register your credentials. \n 4. Sign with just a tap of finger next time.',
  passwordHeading: 'Confirm your password',
  passwordLabel: 'Enter Password',
  confirm: 'Enable',
  cancel: 'Cancel',
});

export default function FingerPrintScreen({ navigation }: ScreenProps) {
  const { userId = '', loginType = '' } = useCurrentUser();
  const { fingerPrintEnabled, fetching, setFingerPrint, reset } = useFingerPrint();
  const [isAsking, setIsAsking] = useState(false);
  const points = useFormattedMessage(messages.footerTextBodyPoints);
  const provider = loginType.trim();

  const enable = (password: string) => setFingerPrint({ id: userId, password, provider });
  const toggle = () => {
    if (fingerPrintEnabled) reset();
    // Social accounts sign in without a password.
    else if (provider === 'F' || provider === 'G') enable('');
    else setIsAsking(true);
  };
  return (
    <Screen
      testID="FingerPrintScreen"
      navigation={navigation}
      overlay={fetching && <LoadingOverlay />}
      headerTitle={messages.header}
    >
      <SwitchRow
        title={useFormattedMessage(messages.switchLabel)}
        active={Boolean(fingerPrintEnabled)}
        onPress={toggle}
      />
      <View style={styles.texts}>
        <FormattedMessage {...messages.footerTextHeading} style={styles.heading} />
        <FormattedMessage {...messages.footerTextBody} style={styles.text} />
        <FormattedMessage {...messages.footerTextBodyPointsHeading} style={styles.heading} />
        <Text style={styles.text}>{points.replaceAll(' \n ', '\n')}</Text>
      </View>
      {isAsking && <PasswordPrompt onConfirm={enable} onClose={() => setIsAsking(false)} />}
    </Screen>
  );
}

type PromptProps = { onConfirm: (password: string) => void; onClose: () => void };

function PasswordPrompt({ onConfirm, onClose }: PromptProps) {
  const [password, setPassword] = useState('');
  const { onShow, field } = useFirstField();
  const confirm = password ? () => onConfirm(password) : undefined;
  return (
    <InfoModal
      visible
      heading={messages.passwordHeading}
      label={messages.cancel}
      actionLabel={messages.confirm}
      onPressAction={confirm}
      onRequestClose={onClose}
      onShow={onShow}
    >
      <View style={styles.prompt}>
        <InputField
          label={messages.passwordLabel}
          secureTextEntry
          {...field}
          autoComplete="current-password"
          onChangeText={setPassword}
          onSubmitEditing={() => {
            if (!confirm) return;
            confirm();
            onClose();
          }}
        />
      </View>
    </InfoModal>
  );
}

const styles = StyleSheet.create({
  texts: { margin: metrics.space2x, gap: metrics.space2x },
  heading: { fontSize: metrics.fontInput, fontWeight: '500', color: colors.textBlack },
  text: { fontSize: metrics.fontDescription, lineHeight: 24, color: colors.textGrey },
  prompt: { marginVertical: metrics.space2x },
});
