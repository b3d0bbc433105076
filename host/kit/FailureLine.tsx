import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../platform/messages';
import { colors } from './colors';
import { type Message, useFormattedMessage } from './FormattedMessage';
import { metrics } from './metrics';
import { OutlineButton } from './OutlineButton';
import { Text } from './Text';
import { useInSight } from './useInSight';

const messages = messagesOf('app.components.FailureLine', {
  error: '{error}',
  retry: 'Try again',
});

type Props = {
  error?: string | false;
  /** The phrase around `error`. */
  message?: Message;
  onRetry?: () => void;
};

/** Why something did not go through, in sight wherever it stands, with the way to try the same again. */
export function FailureLine({ error, message = messages.error, onRetry }: Props) {
  const words = useFormattedMessage({ ...message, values: { error: error || '' } });
  const text = useInSight(error);
  if (!error) return null;
  return (
    <View style={styles.line}>
      <Text ref={text} accessibilityRole="alert" accessibilityLiveRegion="polite" style={styles.text}>
        {words}
      </Text>
      {onRetry && <OutlineButton label={messages.retry} onPress={onRetry} />}
    </View>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    gap: metrics.space2x,
    margin: metrics.space2x,
  },
  text: {
    flexGrow: 1,
    flexShrink: 1,
    flexBasis: 180,
    fontSize: metrics.fontDescription,
    lineHeight: 22,
    color: colors.errorBackground,
  },
});
