/*
 * Draws one comment on a review as a row, with the avatar on the left and the author, relative
 * time, text and vote counts beside it. It keeps no state and reacts to no press: what it shows
 * comes from `data`. The wording of the counts is borrowed from the review card, so both read
 * alike.
 */
import { View } from 'react-native';
import { FormattedRelative } from '../../kit/dates';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import type { GossipCommentRecord } from '../gossips/record';
import { reviewMessages } from '../ReviewListing/ReviewItem';

/**
 * Without an `updatedDate` the time is left out and the name gets the full width. A vote of the
 * customer's own adds `mine` behind `small`, and since the later style wins, that count turns from
 * grey to bold black; a false entry in the style array is ignored.
 */
export function CommentItem({ data }: { data: GossipCommentRecord }) {
  const styles = useStyles();
  const { createdBy, createdByAvatar, updatedDate, comment, likeCount, dislikeCount, likedByMe, dislikedByMe } = data;
  return (
    <View style={styles.comment}>
      <Image uri={createdByAvatar} title="userDefaultImage" resizeMode="cover" style={styles.avatar} />
      <View style={styles.body}>
        <View style={styles.head}>
          <Text numberOfLines={1} style={styles.name}>
            {createdBy}
          </Text>
          {updatedDate ? <FormattedRelative value={updatedDate} numberOfLines={1} style={styles.small} /> : null}
        </View>
        <Text style={styles.text}>{comment}</Text>
        <View style={styles.counts}>
          <FormattedMessage
            {...reviewMessages.like}
            values={{ count: likeCount }}
            style={[styles.small, likedByMe && styles.mine]}
          />
          <FormattedMessage
            {...reviewMessages.dislike}
            values={{ count: dislikeCount }}
            style={[styles.small, dislikedByMe && styles.mine]}
          />
        </View>
      </View>
    </View>
  );
}

/**
 * The avatar's radius is half its side, 20 of 40, which makes it a circle. `flex: 1` on `name`
 * gives it the width that the time leaves, so a long name is cut off within its line instead of
 * pushing the time out.
 */
const useStyles = themed((colors) => ({
  comment: {
    flexDirection: 'row',
    gap: Metrics.space2x,
    paddingHorizontal: Metrics.space3x,
    paddingVertical: Metrics.space2x,
  },
  avatar: { width: 40, height: 40, borderRadius: 20, backgroundColor: colors.primary1Color },
  body: { flex: 1, gap: Metrics.space1x / 2 },
  head: { flexDirection: 'row', alignItems: 'center', gap: Metrics.space2x },
  name: { flex: 1, fontSize: textSize.text, lineHeight: 20, fontWeight: '600', color: colors.textBlack },
  text: { fontSize: textSize.text, lineHeight: 21, color: colors.textBlack },
  counts: { flexDirection: 'row', justifyContent: 'flex-end', gap: Metrics.space2x },
  small: { fontSize: textSize.caption, lineHeight: 18, color: colors.textGrey },
  mine: { fontWeight: '700', color: colors.textBlack },
}));
