/*
 * Draws a small round map with the device in the middle, a dot for each spot and a letter for each
 * point of the compass. Letters and dots lie on a disc that turns against the heading, while the
 * wedge stands still at the top and marks the direction ahead. `dotOf` places the dots by the
 * `scale` that the parent hands down.
 */
import { Animated, type StyleProp, View, type ViewStyle } from 'react-native';
import { FormattedMessage } from '../../../kit/FormattedMessage';
import { Metrics } from '../../../kit/metrics';
import { textSize } from '../../../kit/Text';
import { themed } from '../../../kit/theme';
import { dotOf, type Point, radarRadius, type Spot } from './geometry';
import { messages } from './messages';

/**
 * Leaves 4 beyond the radius on each side, so a dot 4 wide with its centre on the radius still
 * lies within the disc.
 */
const SIZE = 2 * radarRadius + 8;

type Props = { spots: Spot[]; device: Point; scale: number; heading: Animated.Value };

/** The places around the device, seen from above. Those in the picture are at the top. */
export function Radar({ spots, device, scale, heading }: Props) {
  const styles = useStyles();
  // A heading of 90 turns the disc by -90 degrees, which brings the east from the right to the
  // top, under the wedge.
  const rotate = heading.interpolate({ inputRange: [0, 360], outputRange: ['0deg', '-360deg'] });
  const letter = (name: 'north' | 'south' | 'east' | 'west', at: StyleProp<ViewStyle>) => (
    <View style={[styles.letter, at]}>
      <FormattedMessage {...messages[name]} allowFontScaling={false} style={styles.letterText} />
    </View>
  );
  return (
    <View aria-hidden pointerEvents="none" style={styles.radar}>
      <Animated.View style={[styles.disc, { transform: [{ rotate }] }]}>
        {letter('north', styles.top)}
        {letter('south', styles.bottom)}
        {letter('east', styles.right)}
        {letter('west', styles.left)}
        {spots.map((spot) => {
          const { x, y } = dotOf(spot, device, scale);
          // The offsets count from the middle of the disc. The 2 is half a dot, which puts its
          // centre on the point.
          return (
            <View
              key={spot.places[0]?.entityId}
              style={[styles.dot, { left: SIZE / 2 + x - 2, top: SIZE / 2 + y - 2 }]}
            />
          );
        })}
      </Animated.View>
      <View style={styles.wedge} />
    </View>
  );
}

/**
 * `wedge` has no size of its own: its borders form a triangle 28 wide and 44 high that points
 * down.
 */
const useStyles = themed((colors) => ({
  radar: { position: 'absolute', top: Metrics.space6x, right: Metrics.space1x, width: SIZE, height: SIZE },
  disc: { width: SIZE, height: SIZE, overflow: 'hidden', borderRadius: SIZE / 2, backgroundColor: colors.overlayBlack },
  letter: { position: 'absolute', alignItems: 'center', justifyContent: 'center' },
  top: { top: 1, left: 0, right: 0 },
  bottom: { bottom: 1, left: 0, right: 0 },
  left: { left: 3, top: 0, bottom: 0 },
  right: { right: 3, top: 0, bottom: 0 },
  letterText: { fontSize: textSize.caption, lineHeight: 12, fontWeight: '600', color: colors.white },
  dot: { position: 'absolute', width: 4, height: 4, borderRadius: 2, backgroundColor: colors.white },
  wedge: {
    position: 'absolute',
    top: 0,
    left: SIZE / 2 - 14,
    width: 0,
    height: 0,
    borderLeftWidth: 14,
    borderRightWidth: 14,
    borderTopWidth: 44,
    borderLeftColor: colors.transparentBlack,
    borderRightColor: colors.transparentBlack,
    borderTopColor: colors.white,
    opacity: 0.25,
  },
}));
