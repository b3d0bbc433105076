/*
 * Lays a translucent white cover with the loading dots in its middle, and below them a message if
 * there is one.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from './colors';
import { FormattedMessage, type Message } from './FormattedMessage';
import { Loader } from './Loader';
import { metrics } from './metrics';

/** Covers its parent, and takes its touches, while something is sent or fetched. */
export function LoadingOverlay({ message }: { message?: Message }) {
  // The live region is polite, so a screen reader finishes what it is saying before it reads the
  // message.
  return (
    <View style={styles.cover}>
      <View>
        <Loader />
        {message && <FormattedMessage {...message} accessibilityLiveRegion="polite" style={styles.text} />}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 100,
    elevation: 100,
    justifyContent: 'center',
    backgroundColor: colors.translucentWhite,
  },
  text: { textAlign: 'center', fontSize: metrics.fontInput, color: colors.textBlack },
});
