import { View } from 'react-native';
import { messagesOf } from '../../platform/messages';
import { Button } from './Button';
import { Image } from './Image';
import { Label, type LabelText } from './Label';
import { Metrics } from './metrics';
import { textSize } from './Text';
import { themed } from './theme';

const messages = messagesOf('app.components.NoResult', {
  msg: 'No items for desired filter.',
  reset: 'Reset Filter',
});

type Props = {
  message?: LabelText;
  actionLabel?: LabelText;
  /** What the button does; without it only the message is shown. */
  actionPress?: () => void;
  /** For a page that shows nothing else. */
  isPage?: boolean;
};

/** Tells that there is nothing to show. */
export function NoResult({ message = messages.msg, actionLabel = messages.reset, actionPress, isPage }: Props) {
  const styles = useStyles();
  return (
    <View style={styles.block}>
      {isPage && <Image title="noData" style={styles.picture} />}
      <Label text={message} style={styles.message} />
      {actionPress && <Button label={actionLabel} onPress={actionPress} buttonStyle={styles.action} />}
    </View>
  );
}

const useStyles = themed((colors) => ({
  block: { alignItems: 'center', gap: Metrics.space4x, margin: Metrics.space4x, padding: Metrics.space4x },
  picture: { width: 160, height: 160 },
  message: {
    maxWidth: '100%', // or a word longer than the line would widen it
    fontSize: textSize.text,
    lineHeight: 22,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.textBlack,
  },
  action: { paddingHorizontal: Metrics.space4x },
}));
