import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../platform/messages';
import { Button } from './Button';
import { colors } from './colors';
import { FormattedMessage, type Message } from './FormattedMessage';
import { metrics } from './metrics';

const messages = messagesOf('app.components.Notice', {
  retry: 'Try again',
});

type Props = {
  message?: Message;
  /** Names the way on; to try again by default. */
  label?: Message;
  onPress?: () => void;
};

/** Stands where a screen has nothing to show: why, and the way on if there is one. */
export function Notice({ message, label = messages.retry, onPress }: Props) {
  return (
    <View style={styles.notice}>
      {message && <FormattedMessage {...message} style={styles.text} />}
      {onPress && <Button type="secondary" label={<FormattedMessage {...label} isFragment />} onPress={onPress} />}
    </View>
  );
}

const styles = StyleSheet.create({
  notice: { margin: metrics.space5x, gap: metrics.space3x },
  text: { fontSize: metrics.fontInput, lineHeight: 24, textAlign: 'center', color: colors.textGrey },
});
