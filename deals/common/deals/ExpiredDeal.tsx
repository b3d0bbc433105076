/*
 * Shows a centred picture with a heading below it where a deal would otherwise stand, and takes no
 * props and offers no action.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';

const messages = messagesOf('app.components.ExpiredDeal', { header: 'This Deal is Expired' });

/** The server has answered, and no longer has the deal. */
export function ExpiredDeal() {
  const styles = useStyles();
  return (
    <View style={styles.notice}>
      <Image title="noData" style={styles.picture} />
      <FormattedMessage {...messages.header} accessibilityRole="header" style={styles.header} />
    </View>
  );
}

/**
 * The height is the width of the screen, the same measure as the picture square in the deal
 * detail, so the notice fills a square as well and its content sits in the middle of it.
 */
const useStyles = themed((colors) => ({
  notice: {
    height: Metrics.screenWidth,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.space2x,
    padding: Metrics.space4x,
  },
  picture: { width: 180, height: 180 },
  header: { fontSize: textSize.heading, fontWeight: '500', textAlign: 'center', color: colors.textBlack },
}));
