/*
 * Shows a message the caller passes in above two buttons, one running onRetry and the other
 * onBack; it holds no state, so the caller decides when it appears and what a press leads to.
 */
import { View } from 'react-native';
import { messagesOf } from '../../platform/messages';
import { Button } from '../kit/Button';
import { FormattedMessage, type Message } from '../kit/FormattedMessage';
import { Metrics } from '../kit/metrics';
import { textSize } from '../kit/Text';
import { themed } from '../kit/theme';

const messages = messagesOf('app.components.Failure', { retry: 'Try again', back: 'Go Back' });

type Props = { message: Message; onRetry: () => void; onBack: () => void };

/** Why there is nothing to show, with both ways on. */
export function Failure({ message, onRetry, onBack }: Props) {
  const styles = useStyles();
  return (
    <View accessibilityRole="alert" style={styles.box}>
      <FormattedMessage {...message} style={styles.text} />
      <Button secondary label={messages.retry} onPress={onRetry} />
      <Button label={messages.back} onPress={onBack} />
    </View>
  );
}

/**
 * The colours arrive as an argument, so this is a hook to call while rendering, not a fixed style
 * sheet.
 */
const useStyles = themed((colors) => ({
  box: { gap: Metrics.space2x, padding: Metrics.space3x },
  text: {
    marginBottom: Metrics.space2x,
    textAlign: 'center',
    fontSize: textSize.text,
    lineHeight: 24,
    color: colors.textBlack,
  },
}));
