/*
 * Draws the full-width product card, the fallback that `ProductCard` hands to its template loader
 * and the one that `ProductList` uses outside a grid. The picture stands in a raised frame that
 * overlaps a bordered panel, and the texts follow below it. Where the product has points they take
 * the place of both maker and price.
 */
import { View } from 'react-native';
import { elevation } from '../../kit/elevation';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { Tag } from '../tags/Tag';
import { cardMessages } from './cardMessages';
import { ManufacturerChip } from './ManufacturerChip';
import { PriceLabel } from './PriceLabel';
import type { ProductCardProps } from './ProductCard';
import { ProductPoints } from './ProductPoints';

/** As wide as the screen, with what the product costs: on each card, or in money where no card pays. */
export function ProductCardFull({ product, onPress, associations, compact = false }: ProductCardProps) {
  // The name gets one line in a compact card and up to ten otherwise, which keeps the cards of a
  // strip nearly level.
  const styles = useStyles();
  // An empty `points` list counts as no points, so such a product shows its maker and price. An
  // empty `code` likewise draws no tag.
  const { name, code, points, richContents, manufacturer, price } = product;
  // The panel comes first so that the frame and the texts are painted over it. It is positioned
  // absolutely and therefore takes no room in the card's layout.
  return (
    <Touchable onPress={() => onPress(product)} style={styles.card}>
      <View style={styles.panel} />
      <View style={styles.frame}>
        <Image uri={richContents?.thumbnail} title="logoThumb" style={styles.picture} />
      </View>
      <View style={styles.content}>
        <FormattedMessage
          {...cardMessages.titleLabel}
          values={{ titleLabel: name }}
          numberOfLines={compact ? 1 : 10}
          style={styles.name}
        />
        {code ? <Tag type="accent" label={{ ...cardMessages.tagLabel, values: { code } }} style={styles.code} /> : null}
        {points?.length ? (
          <ProductPoints data={points} associations={associations} showBreakdown />
        ) : (
          <>
            <ManufacturerChip data={manufacturer} />
            <PriceLabel price={price} />
          </>
        )}
      </View>
    </Touchable>
  );
}

/**
 * The panel begins 120 below the card's top while the frame is 200 high, so the frame's upper part
 * rises above the panel. Changing either number moves that overlap.
 */
const useStyles = themed((colors) => ({
  card: {
    flexGrow: 1,
    width: Metrics.screenWidth,
    paddingHorizontal: Metrics.space2x,
    paddingVertical: Metrics.space1x,
  },
  panel: {
    position: 'absolute',
    top: 120,
    right: Metrics.space2x,
    bottom: Metrics.space1x,
    left: Metrics.space2x,
    borderWidth: 1,
    borderColor: colors.primary2Color,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
  },
  frame: {
    width: Metrics.screenWidth - 48,
    height: 200,
    alignSelf: 'center',
    padding: Metrics.space1x,
    borderWidth: 1,
    borderColor: colors.primary2Color,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
    ...elevation(),
  },
  picture: { flex: 1 },
  content: { gap: Metrics.space2x, padding: Metrics.space2x },
  name: { fontSize: textSize.heading, lineHeight: 24, fontWeight: '600', color: colors.textBlack },
  code: { alignSelf: 'flex-start' },
}));
