import { Platform, StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { colors } from '../../kit/colors';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { metrics } from '../../kit/metrics';
import { Text } from '../../kit/Text';
import { PinInput } from './PinInput';

const { securityPinTitle } = messagesOf('app.screens.PinVerificationScreen', {
  securityPinTitle: 'Enter 6 digit pin code',
});

type Props = { onCodeInput: (pin: string) => void; onSubmit: () => void };

export function PinCodeInput({ onCodeInput, onSubmit }: Props) {
  const title = useFormattedMessage(securityPinTitle);
  return (
    <View style={styles.block}>
      <Text style={styles.title}>{title}</Text>
      <PinInput
        pinLength={6}
        placeholder=" "
        label={title}
        onPinCompleted={onCodeInput}
        pinItemProps={{
          keyboardType: Platform.OS === 'android' ? 'visible-password' : 'default',
          underlineColorAndroid: 'transparent',
          onSubmitEditing: onSubmit,
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  block: { margin: metrics.space2x, gap: metrics.space2x },
  title: { fontSize: metrics.fontInput, color: colors.labelColor },
});
