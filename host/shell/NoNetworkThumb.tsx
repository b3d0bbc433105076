/*
 * Draws a bar that fades and slides in whenever it is mounted; it doesn't watch the network
 * itself, so its parent decides when it shows.
 */
import { Animated, StyleSheet } from 'react-native';
import { useAnimated } from '../../platform/animate';
import { messagesOf } from '../../platform/messages';
import { colors } from '../kit/colors';
import { FormattedMessage } from '../kit/FormattedMessage';
import { metrics } from '../kit/metrics';

const messages = messagesOf('app.components.NoNetworkThumb', {
  noNetworkConnection: 'No internet Connection! Some features might not work',
});

/** The notice at the bottom of the screen while the device is offline. */
export function NoNetworkThumb() {
  const entered = useAnimated(1, 400, { from: 0 });
  // One value drives both effects: halfway, at 0.5, the bar is half visible and 20 points below
  // its place.
  const translateY = entered.interpolate({ inputRange: [0, 1], outputRange: [40, 0] });
  return (
    <Animated.View
      accessibilityLiveRegion="polite"
      pointerEvents="none"
      style={[styles.bar, { opacity: entered, transform: [{ translateY }] }]}
    >
      <FormattedMessage {...messages.noNetworkConnection} style={styles.text} />
    </Animated.View>
  );
}

/**
 * The bottom padding includes bottomSpacing, so the text stays above the system's bar while the
 * colour reaches the edge.
 */
const styles = StyleSheet.create({
  bar: {
    padding: metrics.space1x,
    paddingBottom: metrics.bottomSpacing + metrics.space1x,
    backgroundColor: colors.errorBackground,
  },
  text: { color: colors.white, fontSize: metrics.fontDescription, textAlign: 'center' },
});
