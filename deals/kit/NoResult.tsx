import { View } from 'react-native';
import { messagesOf } from '../../platform/messages';
import { Button } from './Button';
import { Label, type LabelText } from './Label';
import { Metrics } from './metrics';
import { themed } from './theme';

const messages = messagesOf('app.components.NoResult', {
  msg: 'No items for desired filter.',
  reset: 'Reset Filter',
});

type Props = {
  message?: LabelText;
  actionLabel?: LabelText;
  /** The way on; without it only the message stands there. */
  actionPress?: () => void;
};

/** Tells that there is nothing to show. */
export function NoResult({ message = messages.msg, actionLabel = messages.reset, actionPress }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      <Label text={message} style={styles.message} />
      {actionPress && <Button label={actionLabel} onPress={actionPress} buttonStyle={styles.action} />}
    </View>
  );
}

const useStyles = themed((colors) => ({
  block: { alignItems: 'center', gap: Metrics.space4x, margin: Metrics.space4x, padding: Metrics.space4x },
  message: { fontSize: 16, lineHeight: 22, fontWeight: '600', textAlign: 'center', color: colors.textBlack },
  action: { paddingHorizontal: Metrics.space4x },
}));
