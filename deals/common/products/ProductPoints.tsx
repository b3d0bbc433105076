/*
 * Shows what a product costs in points, in one of two layouts. When the cards ask for different
 * amounts and a breakdown is wanted, each card gets a column of its own, cheapest first. Otherwise
 * the lowest amount stands large beside the card pictures. The pictures come from `associations`,
 * matched to the points by card id.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { getConfigs } from '../../shell/configs';
import type { RewardCardRecord } from '../cards/rewardAssociationList';
import type { CardPoints } from './record';

/**
 * Number and suffix are separate messages because `Amount` styles them differently.
 */
const messages = messagesOf('app.components.ProductPoints', {
  points: 'Starting From',
  pointsValue: '{point, number}',
  pointsSuffix: 'Points',
});

type Props = {
  data?: CardPoints[];
  /** The cards that the points are collected with. */
  associations?: RewardCardRecord[];
  /** Tells the points of each card when they differ. */
  showBreakdown?: boolean;
};

/** What a product costs in points. */
export function ProductPoints({ data = [], associations = [], showBreakdown = false }: Props) {
  const styles = useStyles();
  // Sorts a copy, since `sort` works in place and would reorder the list that belongs to the
  // product.
  const sorted = [...data].sort((one, other) => one.points - other.points);
  const [lowest] = sorted;
  // Nothing is drawn for an empty list, and below this point there is at least one entry.
  if (!lowest) return null;
  // Counts different amounts, not cards: 500 and 500 give one, so no breakdown appears, whereas
  // 500 and 700 give two.
  const hasSeveral = new Set(data.map(({ points }) => points)).size > 1;
  // Gives undefined when no association has the card's id, and the image is then left with its
  // `title` alone.
  const imageOf = ({ cardId }: CardPoints) => associations.find(({ id }) => id === cardId)?.image;

  // With more than three cards the numbers take the smallest size, so that more columns fit on a
  // row.
  if (showBreakdown && hasSeveral)
    return (
      <View style={styles.breakdown}>
        {sorted.map((one, index) => (
          <View key={one.cardId} style={[styles.holder, index > 0 && styles.divided]}>
            <Image uri={imageOf(one)} title="logoThumb" style={styles.card} />
            <Amount points={one.points} size={sorted.length > 3 ? 'tiny' : 'small'} />
          </View>
        ))}
      </View>
    );
  // The words for a starting amount appear only when the amounts differ, as a single amount is
  // simply the price. One configured picture can stand for all cards. Without it the first three
  // entries are shown in the order of `data`, not by amount.
  return (
    <View style={styles.row}>
      <View style={styles.lowest}>
        {hasSeveral && <FormattedMessage {...messages.points} style={styles.word} />}
        <Amount points={lowest.points} size="large" />
      </View>
      <View style={styles.cards}>
        {getConfigs('allCardsImage') ? (
          <Image title="allCardsImage" style={styles.allCards} />
        ) : (
          data
            .slice(0, 3)
            .map((one) => <Image key={one.cardId} uri={imageOf(one)} title="logoThumb" style={styles.smallCard} />)
        )}
      </View>
    </View>
  );
}

/**
 * Returns a fragment, so number and suffix become direct children of the surrounding column and
 * follow its alignment. `size` is also the name of the style, so each size needs an entry of that
 * name below.
 */
function Amount({ points, size }: { points: number; size: 'tiny' | 'small' | 'large' }) {
  const styles = useStyles();
  return (
    <>
      <FormattedMessage {...messages.pointsValue} values={{ point: points }} style={styles[size]} />
      <FormattedMessage {...messages.pointsSuffix} style={styles.word} />
    </>
  );
}

/**
 * Columns share the spare width and wrap to a new row when they would fall below 48.
 */
const useStyles = themed((colors) => ({
  row: { flexDirection: 'row', alignItems: 'center' },
  breakdown: { flexDirection: 'row', flexWrap: 'wrap', rowGap: Metrics.space1x },
  // Never narrower than its number, which nobody may see shortened.
  holder: { flexGrow: 1, minWidth: 48, alignItems: 'center', paddingHorizontal: 3 },
  divided: { borderLeftWidth: 1, borderLeftColor: colors.primary2Color },
  card: { width: '100%', maxWidth: 68, height: 43, marginBottom: Metrics.space1x },
  lowest: { flex: 1 },
  cards: { flexDirection: 'row', gap: Metrics.space1x },
  smallCard: { width: 45, height: 45 },
  allCards: { width: 80, height: 40 },
  tiny: { fontSize: textSize.caption, lineHeight: 16, fontWeight: '700', color: colors.textBlack },
  small: { fontSize: textSize.text, lineHeight: 20, fontWeight: '700', color: colors.textBlack },
  large: { fontSize: textSize.title, lineHeight: 30, fontWeight: '700', color: colors.accentColor },
  word: { fontSize: textSize.caption, lineHeight: 16, color: colors.textGrey },
}));
