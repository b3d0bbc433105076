/*
 * Loads in three steps, each resting on the one before: the place by the route's params, the
 * review by the place's id, and the comments by the review's id. The screen component does the
 * first two and picks what to show in the meantime or after a failure. `Comments` is mounted only
 * once place and review are both there, and does the third. The review itself is drawn as the
 * header of the comment list, so both scroll together.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { EntityLogoButton } from '../../common/entities/EntityLogoButton';
import { usePlace } from '../../common/entities/usePlace';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Loader, LoadingCard } from '../../kit/Loader';
import { failures, LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { NoResult } from '../../kit/NoResult';
import { RecyclingList } from '../../kit/RecyclingList';
import { Screen, type ScreenBody } from '../../kit/Screen';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import type { ScreenProps } from '../../shell/navigation/types';
import { nameFromLink } from '../../shell/utils';
import { useGossipComments } from '../gossipComments';
import { useGossip } from '../gossips';
import type { GossipCommentRecord, GossipRecord } from '../gossips/record';
import { ReviewItem } from '../ReviewListing/ReviewItem';
import { CommentItem } from './CommentItem';

const messages = messagesOf('app.screens.ReviewDetail', {
  title: 'Review of {name}',
  moreComments: 'Load more comments...',
  noComments: 'No comments yet',
  noReview: 'Seems like this review has been deleted or is blocked by admin.',
});

export type ReviewDetailParams = {
  id: number | string;
  entityId: number | string;
  entityName?: string;
  launcher?: string;
  reviewerName?: string;
  reviewTitle?: string;
  comment?: boolean;
};

/** One review in full, with what others say to it. */
export function ReviewDetail({ navigation, route }: ScreenProps<ReviewDetailParams>) {
  // The fallback to an empty object lets the destructuring pass when the screen is opened without
  // params.
  const { id, entityId, entityName, launcher } = route.params ?? {};
  const { place, error, retry } = usePlace({ entityId, entityName, launcher });
  // `entityId` is undefined until the place has arrived. The route may carry the id as a number or
  // as text, so it is made text here.
  const review = useGossip({ entityId: place?.entityId, gossipId: String(id) });
  // The second half covers the wait for the place, whatever the review's own `fetching` says by
  // then.
  const isLoading = review.fetching || (!place && !error);
  // The order of the cases matters. Data comes first, so a review at hand stays visible during
  // another fetch. Loading comes before the failures. After it a missing place can only mean that
  // the place failed, so the first retry belongs to the place and the second to the review. With
  // neither data nor error, the review is taken as gone. The cast is needed because the check on
  // `review.data` doesn't carry over into the inner function.
  return (
    <Screen
      testID="reviewDetailScreen"
      navigation={navigation}
      title={{ ...messages.title, values: { name: place?.name ?? nameFromLink(entityName) } }}
      headerThreshold={0}
      headerRight={place && <EntityLogoButton entity={place} navigation={navigation} source="REVIEW" />}
    >
      {place && review.data ? (
        (body) => <Comments body={body} review={review.data as GossipRecord} navigation={navigation} />
      ) : isLoading ? (
        <LoadingCard />
      ) : !place ? (
        <LoadFailure message={failures.entity} onRetry={retry} />
      ) : review.error ? (
        <LoadFailure message={failures.review} onRetry={review.reload} />
      ) : (
        <NoResult message={messages.noReview} />
      )}
    </Screen>
  );
}

type CommentsProps = Pick<ScreenProps, 'navigation'> & { body: ScreenBody; review: GossipRecord };

/**
 * Needs nothing from the component, so it stands outside and keeps one identity through all
 * renders.
 */
const renderComment = (_: number, comment: GossipCommentRecord) => <CommentItem data={comment} />;

/**
 * A component of its own, so that its hooks run only with a loaded review. The button for more
 * comments sits in the header, between the review and the comments. It needs `hasMore` and fewer
 * loaded comments than the review counts: with 10 loaded of 25 it shows, with 10 of 10 it doesn't,
 * even if `hasMore` is true.
 */
function Comments({ body, review, navigation }: CommentsProps) {
  const styles = useStyles();
  const comments = useGossipComments({ gossipId: review.id });
  const { data, fetching, error, hasMore } = comments;
  // One element for two slots: the header uses it when some comments are loaded, the empty view
  // when none are. As `data.length` decides between them, a failure appears once.
  const failure = error ? <LoadFailure message={failures.comments} onRetry={comments.retry} /> : null;
  return (
    <RecyclingList
      {...body}
      data={data}
      forceNonDeterministicRendering
      keyExtractor={({ id }) => String(id)}
      renderItem={renderComment}
      ListHeaderComponent={
        <>
          <ReviewItem data={review} navigation={navigation} showFullText />
          {data.length > 0 &&
            (fetching ? (
              <LoadingCard />
            ) : (
              (failure ??
              (hasMore && data.length < review.commentCount && (
                <View style={styles.row}>
                  <Touchable onPress={comments.fetchMore} style={styles.more}>
                    <FormattedMessage {...messages.moreComments} style={styles.moreText} />
                  </Touchable>
                </View>
              )))
            ))}
        </>
      }
      ListFooterComponent={fetching ? <Loader /> : null}
      ListEmptyComponent={fetching ? null : (failure ?? <NoResult message={messages.noComments} />)}
    />
  );
}

/**
 * A radius of 22 is half the minimum height of 44, which rounds the ends of the button fully.
 */
const useStyles = themed((colors) => ({
  row: { alignItems: 'center' },
  more: {
    minHeight: 44,
    justifyContent: 'center',
    paddingHorizontal: Metrics.space3x,
    borderRadius: 22,
    backgroundColor: colors.white,
  },
  moreText: { fontSize: textSize.body, fontWeight: '600', color: colors.accentColor },
}));
