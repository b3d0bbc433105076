/*
 * Shows a place's rating with the number of reviews behind it, and leads to the full list. The
 * summary is exported and needs only the two rating fields, so it can be used without a whole
 * record. The widget wraps it with a heading, a press and a button, and disappears when reviews
 * are switched off.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import type { EntityRecord } from '../../common/entities/record';
import { RatingTag } from '../../common/tags/RatingTag';
import { Appear } from '../../kit/Appear';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { OutlinePillButton } from '../../kit/OutlinePillButton';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { WidgetSection } from '../../kit/WidgetSection';
import type { WidgetProps } from '../../kit/widget';
import { showReviews } from '../../shell/features';
import { goTo } from '../../shell/navigation/types';

/**
 * The word follows the count: 1 gives "1 review" and 12 gives "12 reviews".
 */
const messages = messagesOf('app.components.ReviewsWidget', {
  reviewHeading: 'Reviews',
  checkReviews: 'See All Reviews',
  countDescription: 'Based on {count, number} {count, plural, one {review} other {reviews}} on Brisko Zelmo',
});

type Rated = Pick<EntityRecord, 'entityRating' | 'reviewCounts'>;

/** What customers make of a place, and how many they are. */
export function ReviewSummary({ entity }: { entity: Rated }) {
  const styles = useStyles();
  const { reviewCounts: count } = entity;
  // A missing count and a count of 0 are treated alike: a rating based on nobody isn't shown.
  if (!count) return null;
  return (
    <View style={styles.summary}>
      <RatingTag entity={entity} enlarge />
      <FormattedMessage {...messages.countDescription} values={{ count }} numberOfLines={2} style={styles.count} />
    </View>
  );
}

type Props = Pick<WidgetProps, 'navigation'> & { entity: EntityRecord };

export function ReviewsWidget({ entity, navigation }: Props) {
  const styles = useStyles();
  const { entityId, name: entityName } = entity;
  // Asked on each render and after the hook above, because hooks have to run in the same order
  // whether or not the section is shown.
  if (!showReviews()) return null;
  // Shared by the summary and the button, so that both lead to the same list.
  const open = () => goTo(navigation, 'reviewsListing', { entityId, entityName });
  return (
    <WidgetSection heading={messages.reviewHeading}>
      <Appear from="below" delay={500} style={styles.content}>
        <Touchable hitSlop={5} onPress={open}>
          <ReviewSummary entity={entity} />
        </Touchable>
        <OutlinePillButton label={messages.checkReviews} onPress={open} />
      </Appear>
    </WidgetSection>
  );
}

/**
 * The count takes the width that the rating tag leaves, which lets a long sentence wrap to its two
 * lines instead of running out of the row.
 */
const useStyles = themed((colors) => ({
  content: { gap: Metrics.space2x, paddingHorizontal: Metrics.space2x, paddingVertical: Metrics.space1x },
  summary: { flexDirection: 'row', alignItems: 'center', gap: Metrics.space2x },
  count: { flex: 1, fontSize: textSize.body, lineHeight: 20, color: colors.textGrey },
}));
