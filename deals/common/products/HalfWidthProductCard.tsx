/*
 * Draws the narrow variant of a product card: picture, name, maker and price, one below the other.
 * All its sizes derive from the screen's width, and the exported width lets lists compute their
 * steps and placeholders from the same number. On a screen 360 wide a card measures (360 - 12) / 2
 * - 12 = 162 and its picture 150.
 */
import { View } from 'react-native';
import { elevation } from '../../kit/elevation';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { cardMessages } from './cardMessages';
import { ManufacturerChip } from './ManufacturerChip';
import { PriceLabel } from './PriceLabel';
import type { ProductCardProps } from './ProductCard';

/** Two of them stand side by side. */
export const HALF_WIDTH = (Metrics.screenWidth - 12) / 2 - 12;

/**
 * Takes the props that all card variants share but reads only two of them, so `associations` and
 * `compact` change nothing here.
 */
export function HalfWidthProductCard({ product, onPress }: ProductCardProps) {
  const styles = useStyles();
  // Only the name goes straight into a text. The chip and the price label each draw nothing when
  // their value is missing.
  const { name, richContents, manufacturer, price } = product;
  return (
    <Touchable onPress={() => onPress(product)} style={styles.card}>
      <Image uri={richContents?.thumbnail} title="logoThumb" style={styles.picture} />
      <FormattedMessage
        {...cardMessages.titleLabel}
        values={{ titleLabel: name }}
        numberOfLines={2}
        style={styles.name}
      />
      <View style={styles.foot}>
        <ManufacturerChip data={manufacturer} />
        <PriceLabel price={price} />
      </View>
    </Touchable>
  );
}

/**
 * The name's minimum height of 38 is two lines of 19, so it has to change together with
 * `lineHeight` and `numberOfLines`.
 */
const useStyles = themed((colors) => ({
  card: {
    flexGrow: 1,
    width: HALF_WIDTH,
    padding: Metrics.space1x,
    paddingBottom: Metrics.space2x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
    ...elevation(2),
  },
  picture: { width: HALF_WIDTH - 12, height: HALF_WIDTH - 12, borderRadius: Metrics.radius3x },
  name: {
    // Room for two lines, also for a short name: the prices of two cards side by side then stand level.
    minHeight: 38,
    marginTop: Metrics.space1x,
    marginHorizontal: Metrics.space1x,
    fontSize: textSize.body,
    lineHeight: 19,
    fontWeight: '600',
    color: colors.textBlack,
  },
  foot: { gap: Metrics.space1x, marginTop: 3, marginHorizontal: Metrics.space1x },
}));
