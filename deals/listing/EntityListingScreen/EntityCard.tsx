/*
 * Draws a place as a card, in one of three looks that share the cover, the logo, the ride button
 * and one style sheet. The configuration picks the look: no name gives the default card, and a
 * name that isn't known gives no card at all, because null is passed for that case. Presses go
 * through useWays, which turns the entity into route parameters and leaves the navigation to the
 * owner. The ride button and the tags are siblings of the card's button, laid over it by absolute
 * positions.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import type { EntityRecord } from '../../common/entities/record';
import { BranchStatusTag } from '../../common/tags/BranchStatusTag';
import { DiscountValue } from '../../common/tags/DiscountValue';
import { OnlineTag } from '../../common/tags/OnlineTag';
import { RatingTag } from '../../common/tags/RatingTag';
import { Tag } from '../../common/tags/Tag';
import { UberIcon } from '../../common/tags/UberIcon';
import { elevation } from '../../kit/elevation';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { templateLoader } from '../../kit/templateLoader';
import { themed, usePalette } from '../../kit/theme';
import { showSelfDeals } from '../../shell/features';

/**
 * A count of 1 gives "1 Brand Offer", 3 gives "3 Brand Offers".
 */
const messages = messagesOf('app.components.EntityCard', {
  selfDeals: '{count, number} Brand {count, plural, one {Offer} other {Offers}}',
});

/** Where a card leads, with what the route is to be opened with. */
export type OnCardPress = (
  route: 'entityDetail' | 'ride',
  params: { entityId: EntityRecord['entityId']; entityName: string; source?: string },
) => void;

/**
 * All variants take the same props, so that the configuration can exchange one for another without
 * the list knowing.
 */
type Props = {
  entity: EntityRecord;
  onPress: OnCardPress;
  containerStyle?: StyleProp<ViewStyle>;
  /** The height of the picture. Only the default card heeds it. */
  coverHeight?: number;
};

/**
 * The height of the body alone. The compact card adds a vertical margin of space2x above and
 * below, which a list that reckons with row heights has to add.
 */
export const COMPACT_CARD_HEIGHT = 150;

function Cover({ entity, style }: { entity: EntityRecord; style: StyleProp<ViewStyle> }) {
  const styles = useStyles();
  // The cover may hold several addresses parted by commas, and the first is shown: "a.jpg, b.jpg"
  // gives "a.jpg". Without a cover the address is undefined and only the title 'defaultCover' is
  // left to go by.
  const [first] = entity.cover?.split(',') ?? [];
  return (
    <View style={[styles.cover, style]}>
      <Image uri={first?.trim()} title="defaultCover" resizeMode="cover" style={StyleSheet.absoluteFill} />
    </View>
  );
}

/**
 * The box is 58 wide with a border of 1 on each side, which leaves exactly the 56 of the picture.
 * Change these sizes together.
 */
const Logo = ({ entity, style }: { entity: EntityRecord; style?: StyleProp<ViewStyle> }) => {
  const styles = useStyles();
  return (
    <View style={[styles.logoBox, style]}>
      <Image uri={entity.logo} title="logoThumb" resizeMode="cover" style={styles.logo} />
    </View>
  );
};

/**
 * Where the card and its ride button lead. The ride button stands beside the card's own, since screen readers would
 * miss a button inside another one.
 */
function useWays({ entity, onPress }: Props) {
  // Both ways carry the same entity; the ride adds a source, so that its route can tell where it
  // was opened from.
  const params = { entityId: entity.entityId, entityName: entity.name };
  return {
    open: { accessibilityLabel: entity.name, onPress: () => onPress('entityDetail', params) },
    ride: { entity, onPress: () => onPress('ride', { ...params, source: 'ENTITY_CARD' }) },
  };
}

function Tags({ entity }: { entity: EntityRecord }) {
  const styles = useStyles();
  // A missing count is taken as 0, and then the tag is left out. The feature switch is asked only
  // when there is something to show.
  const count = entity.nonAssociatedDealCount ?? 0;
  return (
    <View style={styles.tags}>
      <RatingTag entity={entity} />
      <BranchStatusTag entity={entity} />
      <OnlineTag entity={entity} />
      {count > 0 && showSelfDeals() && (
        <Tag icon="tag" label={{ ...messages.selfDeals, values: { count } }} style={styles.lastTag} />
      )}
    </View>
  );
}

/**
 * The flat and the raised card. The button holds the cover and, below it, a room of 79 for the
 * name; the tags lie over that room in a layer of the same height at the bottom. With a cover of
 * 150 the content is 229 high. The logo starts 70 above the cover's lower edge, here at 80, and
 * being 58 high ends 12 above that edge.
 */
function FullCard({ containerStyle, coverHeight = 150, isRaised = false, ...props }: Props & { isRaised?: boolean }) {
  const styles = useStyles();
  const { entity } = props;
  const { open, ride } = useWays(props);
  return (
    <View style={[styles.card, isRaised ? styles.raised : styles.flat, containerStyle]}>
      <Touchable {...open}>
        <Cover entity={entity} style={[{ height: coverHeight }, isRaised && styles.raisedCover]} />
        <Logo entity={entity} style={[styles.logoOnCover, { top: coverHeight - 70 }, isRaised && styles.raisedLogo]} />
        <View style={[styles.below, isRaised && styles.raisedBelow]}>
          <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.name}>
            {entity.name}
          </Text>
        </View>
      </Touchable>
      <UberIcon {...ride} style={styles.ride} />
      {/* The discount stands at the left: at the right the button that switches views would cover it. */}
      <View pointerEvents="none" style={styles.discount}>
        <DiscountValue entity={entity} />
      </View>
      <View style={[styles.details, isRaised && styles.raisedDetails]}>
        <Tags entity={entity} />
      </View>
    </View>
  );
}

/**
 * Wrapped so that isRaised, which isn't among the shared props, stays off for the default look.
 */
const DefaultCard = (props: Props) => <FullCard {...props} />;
/**
 * Takes the caller's coverHeight out and sets its own 140, so this card's content is always 140 +
 * 79 = 219 high.
 */
const DovrinCard = ({ coverHeight: _, ...props }: Props) => <FullCard {...props} isRaised coverHeight={140} />;

/** A card whose name, logo and discount all lie on the cover. */
export function CompactEntityCard({ containerStyle, ...props }: Props) {
  // The body has a fixed height and aligns its content to the bottom, so the logo and the row with
  // name and discount gather there while the cover fills the whole area behind them.
  const styles = useStyles();
  const { entity } = props;
  const { open, ride } = useWays(props);
  return (
    <View style={[styles.card, styles.compact, containerStyle]}>
      <Touchable {...open} style={styles.compactBody}>
        <Cover entity={entity} style={StyleSheet.absoluteFill} />
        <Shade />
        <Logo entity={entity} />
        <View style={styles.compactRow}>
          <Text numberOfLines={1} maxFontSizeMultiplier={1.2} style={[styles.name, styles.compactName]}>
            {entity.name}
          </Text>
          <DiscountValue entity={entity} />
        </View>
      </Touchable>
      <UberIcon {...ride} style={styles.ride} />
    </View>
  );
}

/**
 * Darkens the cover from 30% of its height down to full black at the bottom, so that the white
 * name can be read on any picture. It has to be drawn after the cover and before the logo and the
 * name, or it would miss the one or darken the others.
 */
function Shade() {
  const { transparentBlack, black } = usePalette();
  return <LinearGradient colors={[transparentBlack, black]} locations={[0.3, 1]} style={StyleSheet.absoluteFill} />;
}

/** A place in a list, in the variant that the configuration names. */
export const EntityCard = templateLoader<Props>(
  'entityCard',
  { compact: CompactEntityCard, dovrin: DovrinCard },
  DefaultCard,
  null,
);

/**
 * One sheet for all parts of the cards, made anew only when the palette is replaced. The heights
 * of below and details must stay equal, or the tags leave the room kept for them. With 'box-none'
 * the layers of the tags take no touches themselves, so a press between the tags still reaches the
 * card's button beneath. The top margin of 30 in tags keeps them under the line of the name.
 */
const useStyles = themed((colors) => ({
  card: { marginHorizontal: Metrics.space2x },
  flat: {
    marginVertical: Metrics.space1x,
    borderBottomWidth: 1,
    borderBottomColor: colors.primaryColorDark,
    backgroundColor: colors.white,
  },
  raised: {
    marginVertical: Metrics.space2x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
    ...elevation(2),
  },
  cover: { overflow: 'hidden', borderRadius: Metrics.radius4x, backgroundColor: colors.primary1Color },
  raisedCover: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  logoBox: {
    width: 58,
    height: 58,
    overflow: 'hidden',
    borderWidth: 1,
    borderColor: colors.black,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.black,
  },
  logo: { width: 56, height: 56 },
  logoOnCover: { position: 'absolute', left: Metrics.space2x },
  raisedLogo: { borderRadius: Metrics.radius3x },
  discount: { position: 'absolute', top: Metrics.space1x, left: Metrics.space1x },
  ride: { position: 'absolute', top: Metrics.space1x, right: Metrics.space1x },
  // Room for the name and, below it, for the tags. The tags lie over this room, outside the card's button.
  below: {
    height: 79,
    paddingVertical: Metrics.space2x,
    paddingLeft: Metrics.space1x,
    paddingRight: Metrics.space1x,
  },
  raisedBelow: { paddingLeft: Metrics.space2x },
  name: { fontSize: textSize.heading, lineHeight: 24, fontWeight: '500', color: colors.textBlack },
  details: {
    position: 'absolute',
    left: Metrics.space1x,
    right: Metrics.space1x,
    bottom: 0,
    height: 79,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space1x,
    pointerEvents: 'box-none',
  },
  raisedDetails: { left: Metrics.space2x, right: Metrics.space2x },
  tags: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space1x,
    marginTop: 30,
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  lastTag: { flexShrink: 1 },
  compact: { marginVertical: Metrics.space2x, borderRadius: Metrics.radius4x },
  compactBody: {
    height: COMPACT_CARD_HEIGHT,
    justifyContent: 'flex-end',
    overflow: 'hidden',
    padding: Metrics.space2x,
    borderRadius: Metrics.radius4x,
  },
  compactRow: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    gap: Metrics.space1x,
    marginTop: Metrics.space1x,
  },
  compactName: { flexShrink: 1, color: colors.white },
}));
