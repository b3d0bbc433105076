/*
 * Draws one deal as a card: an optional row for the place, a body with title, card types and tags,
 * and a line at the foot that tells about redemption. It holds no state; what is shown follows
 * from the deal and the flags, and presses go to the callbacks of the caller. Smaller components
 * below fill the place row and the row of card types, and each returns content that fits the flex
 * row or column around it.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { DealDate, dealDate } from '../../kit/DealDate';
import { elevation } from '../../kit/elevation';
import { Icon } from '../../kit/Icon';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { DiscountValue } from '../tags/DiscountValue';
import { Tag } from '../tags/Tag';
import { PoweredByLogo } from './PoweredByLogo';
import { RedeemableCount } from './RedeemableCount';
import type { DealCard, DealRecord } from './record';

/**
 * `branches` is the one text here that needs a value: a `count` of 1 gives "Branch", 2 or more
 * give "Branches".
 */
const messages = messagesOf('app.components.DealListItem', {
  terms: 'Terms Applied',
  online: 'Available Online',
  branches: 'Available on {count, number} {count, plural, one {Branch} other {Branches}}',
});

type Props = {
  deal: DealRecord;
  /**
   * Runs for a press on the body and is handed to the line at the foot as well. It also stands in
   * for `onRedeemPress` when that is left out.
   */
  onPress: () => void;
  /** Opens the deal to use it now. */
  onRedeemPress?: () => void;
  /** Names the place where the deal applies, above its title. */
  showEntity?: boolean;
  /** Beside that place also names the one that grants the deal. */
  showSource?: boolean;
  /**
   * Has an effect only together with `showEntity`, since the row that calls it isn't drawn
   * otherwise.
   */
  onEntityPress?: () => void;
};

/** A deal in a list. */
export function DealListItem({
  deal,
  onPress,
  onRedeemPress = onPress,
  showEntity = false,
  showSource = false,
  onEntityPress,
}: Props) {
  const styles = useStyles();
  const { title, startDate, endDate, targetBranches, onlineAvailable, percentageValue } = deal;
  // Counts the branch ids that are the keys of the map. An empty map gives 0, and the branch tag
  // is then left out.
  const count = Object.keys(targetBranches).length;
  // One element with two possible places, of which exactly one is used: the end of the place row
  // when `showEntity` is set, otherwise beside the title. A change to either condition must keep
  // them opposite, or the badge shows twice or not at all.
  const badge = <DiscountValue value={percentageValue} showIcon />;
  // The place row, the body and the foot line are siblings and not nested, so a press on one
  // doesn't run the handler of another. The body takes a smaller top padding below a place row,
  // because that row brings padding of its own. The card clips its content, which makes the foot
  // line follow the rounded corners.
  return (
    <View style={styles.card}>
      {showEntity && (
        <Touchable onPress={onEntityPress} style={styles.entity}>
          <Granted deal={deal} showSource={showSource} />
          {badge}
        </Touchable>
      )}
      <Touchable onPress={onPress} style={[styles.body, showEntity && styles.bodyBelow]}>
        <View style={styles.head}>
          <Text numberOfLines={2} style={styles.title}>
            {title}
          </Text>
          {!showEntity && badge}
        </View>
        <Cards cards={deal.associations} />
        <View style={styles.tags}>
          <PoweredByLogo deal={deal} />
          {dealDate(startDate, endDate) && (
            <Tag label={(props) => <DealDate {...props} startDate={startDate} endDate={endDate} />} />
          )}
          <Tag label={messages.terms} />
          {count > 0 && <Tag label={{ ...messages.branches, values: { count } }} />}
          {onlineAvailable && <Tag label={messages.online} />}
        </View>
      </Touchable>
      <RedeemableCount deal={deal} onPress={onPress} onRedeemPress={onRedeemPress} />
    </View>
  );
}

function Granted({ deal, showSource }: { deal: DealRecord; showSource: boolean }) {
  const styles = useStyles();
  const { sourceEntityId, sourceEntityLogo, sourceEntityName, targetEntityLogo, targetEntityName } = deal;
  // Two names need both the wish of the caller and a source in the deal. With `showSource` set but
  // no `sourceEntityId`, the row falls back to the target alone, so it never shows an empty
  // source.
  if (!showSource || !sourceEntityId)
    return (
      <>
        <Image uri={targetEntityLogo} title="logoThumb" resizeMode="cover" style={styles.logo} />
        <Text numberOfLines={1} style={styles.entityName}>
          {targetEntityName}
        </Text>
      </>
    );
  // The two logos share the 44 by 44 box that a single logo would take, so the text starts at the
  // same place in both forms. Each is 30 wide: the second is pinned to the lower right, begins at
  // 14 and covers 16 of the first, and its white border sets it off. The text column takes the
  // room that is left, which pushes the badge to the end of the row.
  return (
    <>
      <View style={styles.logos}>
        <Image uri={sourceEntityLogo} title="logoThumb" resizeMode="cover" style={styles.smallLogo} />
        <Image
          uri={targetEntityLogo}
          title="logoThumb"
          resizeMode="cover"
          style={[styles.smallLogo, styles.secondLogo]}
        />
      </View>
      <View style={styles.fill}>
        <View style={styles.source}>
          <Text numberOfLines={1} style={styles.sourceName}>
            {sourceEntityName}
          </Text>
          <Icon name="chevron-right" style={styles.sourceName} />
        </View>
        <Text numberOfLines={1} style={styles.entityName}>
          {targetEntityName}
        </Text>
      </View>
    </>
  );
}

/** One or two cards by name, more of them as pictures. */
function Cards({ cards }: { cards: DealCard[] }) {
  // Called before the early return, so the hooks stay the same when a list goes from empty to
  // filled.
  const styles = useStyles();
  // With null in place of an empty row, the `gap` of the body isn't spent twice between the title
  // and the tags.
  if (!cards.length) return null;
  // The test looks at the length of the whole list, so one row never mixes the two forms: 2 cards
  // give two chips, 3 cards give three pictures. A picture carries the name as its accessibility
  // label, since no text stands beside it. The key is the `typeId`, or the `associationId` where
  // that is missing, and has to be unique within the deal. A chip gets a copy of the card, so the
  // deal itself isn't changed by the fallback name.
  return (
    <View style={styles.tags}>
      {cards.map((card) =>
        cards.length > 2 ? (
          <Image
            key={card.typeId ?? card.associationId}
            uri={card.image}
            title="logoThumb"
            accessibilityLabel={card.name ?? card.atlName}
            style={styles.cardLogo}
          />
        ) : (
          <AssociationChip
            key={card.typeId ?? card.associationId}
            card={{ ...card, name: card.name || card.atlName }}
          />
        ),
      )}
    </View>
  );
}

/**
 * Asks for no more than a name and an image. Without an image an icon takes its place, so the chip
 * still starts with a sign.
 */
function AssociationChip({ card }: { card: Pick<DealCard, 'name' | 'image'> }) {
  const styles = useStyles();
  return (
    <View style={styles.chip}>
      {card.image ? (
        <Image uri={card.image} style={styles.chipLogo} />
      ) : (
        <Icon name="credit-card" style={styles.glyph} />
      )}
      <Text numberOfLines={1} style={styles.chipName}>
        {card.name}
      </Text>
    </View>
  );
}

/**
 * The chip and its name may both shrink, so a long name is cut to one line within the row instead
 * of running past the edge of the card.
 */
const useStyles = themed((colors) => ({
  card: {
    marginHorizontal: Metrics.space2x,
    marginVertical: Metrics.space1x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
    ...elevation(2),
    overflow: 'hidden',
  },
  entity: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space2x,
    padding: Metrics.space2x,
    paddingBottom: Metrics.space1x,
  },
  fill: { flex: 1 },
  logo: { width: 44, height: 44, borderRadius: Metrics.radius3x },
  logos: { width: 44, height: 44 },
  smallLogo: { width: 30, height: 30, borderRadius: Metrics.radius3x },
  secondLogo: { position: 'absolute', right: 0, bottom: 0, borderWidth: 1, borderColor: colors.white },
  source: { flexDirection: 'row', alignItems: 'center' },
  sourceName: { flexShrink: 1, fontSize: textSize.body, lineHeight: 17, color: colors.textGrey },
  entityName: { flex: 1, fontSize: textSize.text, lineHeight: 21, fontWeight: '600', color: colors.textBlack },
  body: { gap: Metrics.space2x, padding: Metrics.space2x },
  bodyBelow: { paddingTop: Metrics.space1x },
  head: { flexDirection: 'row', gap: Metrics.space2x },
  title: { flex: 1, fontSize: textSize.text, lineHeight: 22, fontWeight: '500', color: colors.textBlack },
  tags: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: Metrics.space1x },
  cardLogo: { width: 36, height: 22 },
  chip: {
    flexDirection: 'row',
    alignItems: 'center',
    flexShrink: 1,
    gap: Metrics.space1x,
    paddingVertical: 4,
    paddingHorizontal: Metrics.space1x,
    borderWidth: 1,
    borderColor: colors.primary2Color,
    borderRadius: Metrics.radius2x,
  },
  chipLogo: { width: 36, height: 14 },
  glyph: { fontSize: 14, color: colors.textGrey },
  chipName: { flexShrink: 1, fontSize: textSize.caption, lineHeight: 16, color: colors.textBlack },
}));
