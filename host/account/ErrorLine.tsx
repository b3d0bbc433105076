import { type StyleProp, StyleSheet, type TextStyle } from 'react-native';
import { messagesOf } from '../../platform/messages';
import { colors } from '../kit/colors';
import { useFormattedMessage } from '../kit/FormattedMessage';
import { metrics } from '../kit/metrics';
import { Text } from '../kit/Text';
import { useInSight } from '../kit/useInSight';

const { defaultError } = messagesOf('app.screen.ForgetPasswordScreen', {
  defaultError: 'Something went wrong please try again later! ',
});

/** Why a request was refused: the text it was refused with, or a general one when it failed without words. */
export function ErrorLine({ error, style }: { error: unknown; style?: StyleProp<TextStyle> }) {
  const general = useFormattedMessage(defaultError);
  const text = useInSight(error !== false && error !== null);
  if (error === false || error === null) return null;
  return (
    <Text ref={text} accessibilityRole="alert" accessibilityLiveRegion="polite" style={[styles.error, style]}>
      {typeof error === 'string' && error ? error : general}
    </Text>
  );
}

const styles = StyleSheet.create({
  error: {
    marginHorizontal: metrics.space2x,
    marginBottom: metrics.space2x,
    fontSize: metrics.fontDescription,
    lineHeight: 22,
    color: colors.errorBackground,
  },
});
