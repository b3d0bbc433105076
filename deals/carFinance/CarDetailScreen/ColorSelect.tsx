/*
 * Shows a car's colours as a row of discs under the name of the chosen one. The choice lives with
 * the parent: it comes in as imageIndex and a press hands a new one to onSelect, so the ring moves
 * only when the parent passes the new value back. Placeholders stand in during loading, and a car
 * without colours renders nothing.
 */
import { View } from 'react-native';
import { Appear } from '../../kit/Appear';
import { HorizontalScroller } from '../../kit/HorizontalScroller';
import { Metrics } from '../../kit/metrics';
import { SkeletonLoader } from '../../kit/SkeletonLoader';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { getInvertColor, themed } from '../../kit/theme';
import type { Swatch } from './swatches';

type Props = {
  swatches: Swatch[];
  isLoading: boolean;
  /**
   * A place among the car's pictures, not among the swatches. If pictures 0 and 2 have a colour
   * and picture 1 has none, the second swatch carries imageIndex 2.
   */
  imageIndex: number;
  /** Given the place of the colour's picture. */
  onSelect: (imageIndex: number) => void;
};

/** The colours of a car. */
export function ColorSelect({ swatches, isLoading, imageIndex, onSelect }: Props) {
  const styles = useStyles();
  // Loading is tested before emptiness, otherwise the placeholders would not show while the
  // swatches are still an empty list.
  if (isLoading)
    return (
      <View style={styles.colors}>
        <SkeletonLoader numberOfItems={1} loaderStyle={[styles.block, styles.nameBlock]} />
        <SkeletonLoader numberOfItems={10} loaderStyle={[styles.block, styles.disc]} />
      </View>
    );
  if (!swatches.length) return null;
  return (
    <View style={styles.colors}>
      <Text accessibilityLiveRegion="polite" style={styles.name}>
        {swatches.find((one) => one.imageIndex === imageIndex)?.name ?? ' '}
      </Text>
      <HorizontalScroller showArrow={false} scrollerContentStyle={styles.strip}>
        {swatches.map((swatch, index) => {
          // The chosen picture may have no colour. Then no disc is ringed and the name above falls
          // back to a single space, which keeps its line from collapsing.
          const isChosen = swatch.imageIndex === imageIndex;
          return (
            <Appear key={swatch.imageIndex} from="right" duration={500} delay={150 * index}>
              <Touchable
                accessibilityLabel={swatch.name}
                aria-pressed={isChosen}
                onPress={() => onSelect(swatch.imageIndex)}
                style={styles.place}
              >
                <View style={[styles.disc, styles.edge, { backgroundColor: swatch.value }]}>
                  {isChosen && <View style={[styles.ring, { borderColor: getInvertColor(swatch.value) }]} />}
                </View>
              </Touchable>
            </Appear>
          );
        })}
      </HorizontalScroller>
    </View>
  );
}

/**
 * The place of 46 around a disc of 36 widens the touch area by 5 on each side. Inside the disc, a
 * border of 1 and a padding of 3 per side leave 36 - 8 = 28 for the ring.
 */
const useStyles = themed((colors) => ({
  colors: { alignItems: 'center', gap: Metrics.space1x, overflow: 'hidden' },
  name: { fontSize: textSize.body, fontWeight: '500', textAlign: 'center', color: colors.textGrey },
  strip: { flexGrow: 1, justifyContent: 'center', paddingRight: Metrics.space2x },
  place: { width: 46, height: 46, alignItems: 'center', justifyContent: 'center' },
  disc: { width: 36, height: 36, borderRadius: 18 },
  edge: { borderWidth: 1, borderColor: colors.primary2Color, padding: 3 },
  ring: { flex: 1, borderWidth: 2, borderRadius: 15 },
  block: { marginRight: 10, backgroundColor: colors.primary1Color },
  nameBlock: { width: 100, height: 20, borderRadius: 10 },
}));
