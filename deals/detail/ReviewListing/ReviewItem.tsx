/*
 * Draws a review as a card: author, rating and text on top, then a strip of photos, then the
 * counts. With `onPress` the top and the counts both become pressable and lead to the same place,
 * while the photos open the gallery on their own; without it only the photos react. The parts are
 * built first as `content` and `counts`, then wrapped or placed bare. The count messages are
 * exported for the comment rows to share.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { RatingTag } from '../../common/tags/RatingTag';
import { Tag } from '../../common/tags/Tag';
import { elevation } from '../../kit/elevation';
import { FormattedMessage, useFormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import type { GossipRecord } from '../gossips/record';

/**
 * Each message prints the number and picks the word by the plural rules: in English 1 gives "1
 * Like", while 0 and 2 give "0 Likes" and "2 Likes".
 */
export const reviewMessages = messagesOf('app.components.ReviewCard', {
  like: '{count, number} {count, plural, one {Like} other {Likes}}',
  dislike: '{count, number} {count, plural, one {Dislike} other {Dislikes}}',
  comment: '{count, number} {count, plural, one {Comment} other {Comments}}',
  blocked: 'Blocked',
  photo: 'Photo {number, number} of {count, number}',
});

/**
 * Limits the strip only. Of 6 photos 4 get a thumbnail, yet the labels say "of 6" and the gallery
 * receives all 6.
 */
const THUMBNAILS = 4;

type Props = Pick<ScreenProps, 'navigation'> & {
  data: GossipRecord;
  /** Opens the review with all that is said about it. */
  onPress?: () => void;
  /**
   * Lifts the limit of three lines on the review's text.
   */
  showFullText?: boolean;
};

/** What a customer thinks of a place. */
export function ReviewItem({ data, navigation, onPress, showFullText = false }: Props) {
  const styles = useStyles();
  const { createdBy, createdByAvatar, gossipRating, gossipStatus, gossipTitle, images } = data;
  // Kept apart from the counts because the photos come between them on the card. An undefined
  // `numberOfLines` means no limit; a review without text leaves no gap, as the margin belongs to
  // the text itself.
  const content = (
    <>
      <View style={styles.head}>
        <Image uri={createdByAvatar} title="userDefaultImage" resizeMode="cover" style={styles.avatar} />
        <View style={styles.who}>
          <Text numberOfLines={1} style={styles.name}>
            {createdBy}
          </Text>
          <View style={styles.tags}>
            <RatingTag value={gossipRating} />
            {gossipStatus === 'BLOCKED' && <Tag type="danger" label={reviewMessages.blocked} />}
          </View>
        </View>
      </View>
      {gossipTitle ? (
        <Text numberOfLines={showFullText ? undefined : 3} style={styles.text}>
          {gossipTitle}
        </Text>
      ) : null}
    </>
  );
  const counts = (
    <View style={styles.counts}>
      <FormattedMessage {...reviewMessages.like} values={{ count: data.likeCount }} style={styles.count} />
      <FormattedMessage {...reviewMessages.comment} values={{ count: data.commentCount }} style={styles.count} />
    </View>
  );
  // The strip is cut from the start of `images`, so an index in it is also the index in the full
  // array passed on here.
  const showPhotos = (initialIndex: number) =>
    goTo(navigation, 'gallery', { data: images, initialIndex, source: 'REVIEW' });
  // The card has two pressable areas with the same action, around the photos. The lower one is
  // hidden from screen readers and taken out of the tab order, or the same button would be met
  // twice; a touch on the counts still works.
  return (
    <View style={styles.card}>
      {onPress ? <Touchable onPress={onPress}>{content}</Touchable> : content}
      {images.length > 0 && (
        // The photos stand beside the card's own button: inside it screen readers would miss them.
        <View style={styles.photos}>
          {images.slice(0, THUMBNAILS).map(({ key, image }, index) => (
            <Thumbnail key={key} {...{ image, index }} count={images.length} onPress={() => showPhotos(index)} />
          ))}
        </View>
      )}
      {onPress ? (
        <Touchable accessible={false} accessibilityRole={undefined} tabIndex={-1} onPress={onPress}>
          {counts}
        </Touchable>
      ) : (
        counts
      )}
    </View>
  );
}

type ThumbnailProps = { image: string; index: number; count: number; onPress: () => void };

/**
 * A component of its own because the label comes from a hook, which mustn't be called in a loop
 * whose length varies with the photos. The label counts from 1: index 0 of 6 reads "Photo 1 of 6".
 */
function Thumbnail({ image, index, count, onPress }: ThumbnailProps) {
  const label = useFormattedMessage({ ...reviewMessages.photo, values: { number: index + 1, count } });
  const styles = useStyles();
  return (
    <Touchable accessibilityLabel={label} onPress={onPress} style={styles.thumbnail}>
      <Image uri={image} title="defaultCover" resizeMode="cover" style={styles.picture} />
    </Touchable>
  );
}

/**
 * `card` drops its bottom padding because `counts` brings vertical padding of its own. `overflow:
 * 'hidden'` on `thumbnail` cuts the picture to the rounded corners; the picture itself has no size
 * and fills the square by `flex: 1`.
 */
const useStyles = themed((colors) => ({
  card: {
    marginHorizontal: Metrics.space2x,
    marginBottom: Metrics.space2x,
    padding: Metrics.space2x,
    paddingBottom: 0,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
    ...elevation(),
  },
  head: { flexDirection: 'row', alignItems: 'center', gap: Metrics.space2x },
  avatar: { width: 48, height: 48, borderRadius: Metrics.radius4x, backgroundColor: colors.primary1Color },
  who: { flex: 1, gap: Metrics.space1x },
  name: { fontSize: textSize.text, lineHeight: 20, fontWeight: '600', color: colors.textBlack },
  tags: { flexDirection: 'row', alignItems: 'center', gap: Metrics.space1x },
  text: { marginTop: Metrics.space2x, fontSize: textSize.text, lineHeight: 22, color: colors.textBlack },
  photos: { flexDirection: 'row', gap: Metrics.space1x, marginTop: Metrics.space2x },
  thumbnail: {
    width: 60,
    height: 60,
    overflow: 'hidden',
    borderRadius: Metrics.radius3x,
    backgroundColor: colors.primary1Color,
  },
  picture: { flex: 1 },
  counts: { flexDirection: 'row', gap: Metrics.space3x, paddingVertical: Metrics.space2x },
  count: { fontSize: textSize.caption, color: colors.textGrey },
}));
