/*
 * Shows a single message as a prompt or as an error. The error flag changes its colour, gives it
 * the alert role and goes to the hook whose ref sits on the text.
 */
import { StyleSheet } from 'react-native';
import { colors } from './colors';
import { FormattedMessage, type Message, type MessageValues } from './FormattedMessage';
import { metrics } from './metrics';
import { useInSight } from './useInSight';

/**
 * The flag doesn't choose the message, so a caller has to change `message` and `isError` together.
 */
type Props = { message: Message; values?: MessageValues; isError: boolean };

/** What the screen asks for, or in its place why that was refused. */
export const Subtitle = ({ message, values, isError }: Props) => (
  <FormattedMessage
    {...message}
    ref={useInSight(isError)}
    values={values}
    accessibilityRole={isError ? 'alert' : undefined}
    style={[styles.text, isError && styles.error]}
  />
);

const styles = StyleSheet.create({
  text: { margin: metrics.space2x, fontSize: metrics.fontInput, lineHeight: 24, color: colors.textBlack },
  error: { color: colors.errorBackground },
});
