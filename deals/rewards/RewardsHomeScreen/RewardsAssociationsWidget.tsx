/*
 * Shows reward cards as a horizontal strip of pictures with their names below. The parent owns the
 * loaded list and decides what a press does, while `StripSection` receives the list with its state
 * and calls back to render each card.
 */
import { messagesOf } from '../../../platform/messages';
import type { RewardCardRecord, useRewardAssociationList } from '../../common/cards/rewardAssociationList';
import { Appear } from '../../kit/Appear';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { StripSection, stripFailure } from '../../kit/StripSection';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';

/**
 * The failure texts are spread in, so `messages` can serve as the strip's `texts` as a whole.
 */
const messages = messagesOf('app.components.RewardsAssociationsWidget', {
  heading: 'Other Cards',
  ...stripFailure,
});

/**
 * Used for the strip as well as for the card and its picture, so that they can't drift apart.
 */
const WIDTH = 150;
/**
 * Measures the picture alone. The name below it adds a margin and a line of 20.
 */
const HEIGHT = 100.5;

/**
 * The list's type is derived from the hook, so the parent passes the hook's result on unchanged.
 */
type Props = {
  list: ReturnType<typeof useRewardAssociationList>;
  onPress: (card: RewardCardRecord, index: number) => void;
};

/** The cards that collect points. */
export function RewardsAssociationsWidget({ list, onPress }: Props) {
  const styles = useStyles();
  return (
    <StripSection
      heading={messages.heading}
      texts={messages}
      list={list}
      width={WIDTH}
      height={HEIGHT}
      step={160}
      keyOf={({ id }) => id}
      renderItem={(card, index) => (
        <Appear duration={300}>
          <Touchable onPress={() => onPress(card, index)} style={styles.card}>
            <Image uri={card.image} title="logoThumb" resizeMode="cover" style={styles.picture} />
            <Text numberOfLines={1} style={styles.name}>
              {card.name}
            </Text>
          </Touchable>
        </Appear>
      )}
    />
  );
}

/**
 * The margin on the right separates neighbouring cards and comes on top of `WIDTH`, so it matters
 * for the `step` given to the strip.
 */
const useStyles = themed((colors) => ({
  card: { width: WIDTH, marginRight: Metrics.space2x },
  picture: { width: WIDTH, height: HEIGHT, borderRadius: Metrics.radius4x },
  name: {
    marginTop: Metrics.space1x,
    fontSize: textSize.body,
    lineHeight: 20,
    fontWeight: '600',
    color: colors.textBlack,
  },
}));
