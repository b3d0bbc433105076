/*
 * Draws one spot over the camera picture: the logo of a single place, or a number in a circle for
 * several, with the distance below if there is one. Where it stands comes ready in `spot`, and the
 * button only ties that to the heading, so it slides sideways as the heading changes. What a press
 * does is left to `onPress`.
 */
import { Animated, View } from 'react-native';
import { useFormattedMessage } from '../../../kit/FormattedMessage';
import { Image } from '../../../kit/Image';
import { Metrics } from '../../../kit/metrics';
import { Text, textSize } from '../../../kit/Text';
import { Touchable } from '../../../kit/Touchable';
import { themed } from '../../../kit/theme';
import { itemHeight, itemWidth, type Spot } from './geometry';
import { messages } from './messages';

type Props = { spot: Spot; heading: Animated.Value; onPress: () => void };

/** A place in the picture, or the number of places that would cover one another there. */
export function SpotButton({ spot, heading, onPress }: Props) {
  const styles = useStyles();
  const { places, inputRange, outputRange, bottom, distance } = spot;
  const [place] = places;
  // Formatted for a single place too, since a hook can't stand behind a condition.
  const count = useFormattedMessage({ ...messages.cluster, values: { count: places.length } });
  // Both ranges must be equally long and `inputRange` must not descend, or `interpolate` throws. A
  // heading halfway between two entries gives the position halfway between theirs.
  const translateX = heading.interpolate({ inputRange, outputRange });
  const isCluster = places.length > 1;
  return (
    <Animated.View style={[styles.spot, { bottom, transform: [{ translateX }] }]}>
      <Touchable
        accessibilityLabel={[isCluster ? count : place?.name, distance].filter(Boolean).join(', ')}
        onPress={onPress}
        style={styles.button}
      >
        <View style={[styles.logo, isCluster && styles.cluster]}>
          {isCluster ? (
            <Text allowFontScaling={false} style={styles.count}>
              {places.length}
            </Text>
          ) : (
            <Image uri={place?.logo} title="logoThumb" resizeMode="cover" style={styles.picture} />
          )}
        </View>
        {distance ? (
          <View style={styles.label}>
            <Text allowFontScaling={false} numberOfLines={1} style={styles.distance}>
              {distance}
            </Text>
          </View>
        ) : null}
      </Touchable>
    </Animated.View>
  );
}

/** Room for the longest distance, beyond the place's own width. */
const ROOM = 20;

/**
 * `spot` is wider than the place by `ROOM` on both sides and starts that much farther left, so its
 * middle stays where it was. Touches on the spare room pass through because of `box-none`. The
 * picture's 40 is the logo's 44 less a border of 2 on each side, and a radius of 22, half of 44,
 * makes the cluster round.
 */
const useStyles = themed((colors) => ({
  spot: {
    position: 'absolute',
    left: -ROOM,
    width: itemWidth + 2 * ROOM,
    height: itemHeight,
    pointerEvents: 'box-none',
  },
  button: { alignSelf: 'center', alignItems: 'center', height: itemHeight },
  logo: {
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    overflow: 'hidden',
    borderWidth: 2,
    borderColor: colors.accentColor,
    borderRadius: Metrics.radius3x,
    backgroundColor: colors.white,
  },
  cluster: { borderRadius: 22 },
  picture: { width: 40, height: 40 },
  count: { fontSize: textSize.heading, fontWeight: '700', color: colors.accentColor },
  label: {
    marginTop: -4,
    paddingHorizontal: 4,
    borderRadius: Metrics.radius2x,
    backgroundColor: colors.accentColor,
  },
  distance: { fontSize: textSize.caption, lineHeight: 15, fontWeight: '600', color: colors.white },
}));
