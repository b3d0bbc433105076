/*
 * Shows a loading animation on its own, in a card, or over the whole screen together with optional
 * children. The card and the full screen both draw `Loader`, which is one progress bar with a
 * translated label to screen readers. `StillContext` can turn the movement off for whatever is
 * rendered below its provider.
 */
import { memo, type ReactNode, useContext } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../platform/messages';
import { Animation } from './Animation';
import { Appear } from './Appear';
import { elevation } from './elevation';
import { useFormattedMessage } from './FormattedMessage';
import { Metrics } from './metrics';
import { StillContext } from './SkeletonLoader';
import { themed } from './theme';

const messages = messagesOf('app.components.Loader', { label: 'Loading' });

/** Shows that something is loading. */
export const Loader = memo(function Loader({ linear = false }: { linear?: boolean }) {
  const styles = useStyles();
  const label = useFormattedMessage(messages.label);
  // Only the animation depends on this: the box keeps its size and its label, so the layout stays
  // the same without movement.
  const isStill = useContext(StillContext);
  const player = !isStill && (
    <Animation source={linear ? 'linearLoader' : 'loader'} autoplay loop style={styles.player} />
  );
  // The small loader comes in through `Appear`, the linear one stands there directly. `player` is
  // set on both `Appear` and the animation because its flex has to hand the fixed height of the
  // box down through both.
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={label}
      style={linear ? styles.wide : styles.box}
    >
      {linear ? player : <Appear style={styles.player}>{player}</Appear>}
    </View>
  );
});

/**
 * It takes no props, so `memo` spares it a render when only its parent renders again.
 */
export const LoadingCard = memo(function LoadingCard() {
  return (
    <View style={useStyles().card}>
      <Loader />
    </View>
  );
});

/** Covers the whole screen while something runs that must not be disturbed. */
export const FullScreenLoader = ({ children }: { children?: ReactNode }) => (
  <View style={useStyles().screen}>
    <Loader />
    {children}
  </View>
);

/**
 * `wide` is 90 wider than the screen and centred, so 45 runs off at either side. The card's top
 * margin includes the status bar, for a card that opens a page. `screen` sets `elevation` besides
 * `zIndex`, since on Android raised views could otherwise be drawn over it.
 */
const useStyles = themed((colors) => ({
  box: { alignSelf: 'center', width: 80, height: 32 },
  wide: { alignSelf: 'center', width: Metrics.screenWidth + 90, height: 200 },
  player: { flex: 1 },
  card: {
    margin: Metrics.space2x,
    marginTop: Metrics.statusBarHeight + Metrics.space2x,
    padding: Metrics.space4x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
    ...elevation(),
  },
  screen: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    bottom: 0,
    zIndex: 100,
    elevation: 100,
    alignItems: 'center',
    justifyContent: 'center',
    padding: Metrics.headerHeight,
    backgroundColor: colors.translucentWhite,
  },
}));
