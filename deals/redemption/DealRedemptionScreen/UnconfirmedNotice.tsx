import { View } from 'react-native';
import { Button } from '../../kit/Button';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { useReadableOffline } from '../../kit/NoNetworkThumb';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { messages } from './messages';

/** Tells that a redemption was sent and never clearly answered: it may have counted. */
export function UnconfirmedNotice({ onPress }: { onPress: () => void }) {
  const styles = useStyles();
  useReadableOffline(); // a lost connection is the usual reason for the doubt
  return (
    <View accessibilityRole="alert" style={styles.notice}>
      <FormattedMessage {...messages.unconfirmed} style={styles.text} />
      <Button secondary label={messages.redemptions} onPress={onPress} />
    </View>
  );
}

const useStyles = themed((colors) => ({
  notice: { gap: Metrics.space4x, padding: Metrics.space4x },
  text: { fontSize: textSize.heading, lineHeight: 26, fontWeight: '500', textAlign: 'center', color: colors.textBlack },
}));
