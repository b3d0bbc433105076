import { StyleSheet } from 'react-native';
import { colors } from '../../kit/colors';
import { FormattedMessage, type Message } from '../../kit/FormattedMessage';
import { metrics } from '../../kit/metrics';
import { OutlineButton } from '../../kit/OutlineButton';
import { hasFailed } from '../NoPolicies';
import { messages } from './messages';

type Props = {
  error: unknown;
  reload?: () => void;
  /** The text for an answer that held nothing. */
  message: Message;
};

/** In place of a part of the policy: that there is none, or that nobody answered, with the way to ask again. */
export function Unavailable({ error, reload, message }: Props) {
  if (!hasFailed(error)) return <FormattedMessage {...message} style={styles.text} />;
  return (
    <>
      <FormattedMessage {...messages.failed} style={styles.text} />
      {reload && <OutlineButton label={messages.retry} onPress={reload} />}
    </>
  );
}

const styles = StyleSheet.create({
  text: { marginBottom: metrics.space1x, fontSize: metrics.fontDescription, color: colors.textBlack },
});
