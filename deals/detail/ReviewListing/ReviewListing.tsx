import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { EntityLogoButton } from '../../common/entities/EntityLogoButton';
import { useEntity } from '../../common/entities/entity';
import { Filters as SortSheet } from '../../common/filters/Filters';
import { type Filters, SORT_DATE, SORT_TRENDING, type SortKey } from '../../common/filters/query';
import { elevation } from '../../kit/elevation';
import { FloatingFooterButton } from '../../kit/FloatingFooterButton';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { LoadingCard } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { NoResult } from '../../kit/NoResult';
import { RecyclingList } from '../../kit/RecyclingList';
import { Screen } from '../../kit/Screen';
import { Text } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { useCurrentLocation } from '../../shell/location';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { nameFromLink } from '../../shell/utils';
import { ReviewSummary } from '../EntityDetailScreen/ReviewsWidget';
import { useGossips } from '../gossips';
import type { GossipRecord } from '../gossips/record';
import { ReviewItem } from './ReviewItem';

const messages = messagesOf('app.screen.ReviewListing', {
  title: 'Reviews of {name}',
  sortType: 'Sort by',
  trending: ' Popularity',
  date: ' Recency',
  noReviews: 'No reviews about {name} yet',
});

const SORT_VALUES: SortKey[] = [SORT_TRENDING, SORT_DATE];

export type ReviewListingParams = {
  entityId: number | string;
  entityName: string;
  launcher?: string;
};

/** All that customers wrote about a place. */
export function ReviewListing({ navigation, route }: ScreenProps<ReviewListingParams>) {
  const styles = useStyles();
  const { entityId, entityName, launcher } = route.params ?? {};
  const currentLocation = useCurrentLocation();
  const [filters, setFilters] = useState<Filters>({ sortType: SORT_TRENDING });
  const [isSorting, setIsSorting] = useState(false);
  const sortType = filters.sortType === SORT_DATE ? SORT_DATE : SORT_TRENDING;
  const entity = useEntity({ currentLocation, entityId, entityName, launcher });
  const place = entity.data;
  const reviews = useGossips({ currentLocation, entityId: place?.entityId, sortType });
  const { data, fetching, error } = reviews;
  const isLoading = fetching || (!place && !entity.error && Boolean(entityId));
  const name = place?.name ?? nameFromLink(entityName);
  const renderItem = useCallback(
    (_: number, review: GossipRecord) => {
      const { id, createdBy: reviewerName, gossipTitle: reviewTitle } = review;
      const params = { entityId, entityName: name, id, reviewerName, reviewTitle, comment: false };
      return (
        <ReviewItem data={review} navigation={navigation} onPress={() => goTo(navigation, 'reviewDetail', params)} />
      );
    },
    [navigation, entityId, name],
  );
  return (
    <Screen
      testID="reviewsListingScreen"
      navigation={navigation}
      title={{ ...messages.title, values: { name } }}
      headerThreshold={0}
      headerRight={place && <EntityLogoButton entity={place} navigation={navigation} source="REVIEW" />}
      footer={
        place && (
          <>
            <FloatingFooterButton
              icon="shuffle"
              message={(props) => (
                <Text {...props}>
                  <FormattedMessage {...messages.sortType} isFragment />
                  <FormattedMessage {...messages[sortType]} isFragment />
                </Text>
              )}
              bottom={36}
              onPress={() => setIsSorting(true)}
            />
            <SortSheet
              active={isSorting}
              value={filters}
              sortValues={SORT_VALUES}
              currentLocation={currentLocation}
              closeFilter={() => setIsSorting(false)}
              applyFilter={setFilters}
            />
          </>
        )
      }
    >
      {(body) => (
        <RecyclingList
          {...body}
          contentContainerStyle={[body.contentContainerStyle, styles.content]}
          data={data}
          forceNonDeterministicRendering
          keyExtractor={({ id }) => String(id)}
          renderItem={renderItem}
          onEndReached={() => {
            if (data.length < (place?.reviewCounts ?? 0)) reviews.fetchMore();
          }}
          ListHeaderComponent={
            place?.reviewCounts ? (
              <View style={styles.summary}>
                <ReviewSummary entity={place} />
              </View>
            ) : null
          }
          ListFooterComponent={
            isLoading ? (
              <LoadingCard />
            ) : entity.error || !entityId ? (
              <LoadFailure what="entity" onRetry={entity.reload} />
            ) : error ? (
              <LoadFailure what="reviews" onRetry={reviews.retry} />
            ) : null
          }
          ListEmptyComponent={
            isLoading || error || !place ? null : <NoResult message={{ ...messages.noReviews, values: { name } }} />
          }
        />
      )}
    </Screen>
  );
}

const useStyles = themed((colors) => ({
  content: { paddingBottom: 90 + Metrics.bottomSpacing },
  summary: {
    marginHorizontal: Metrics.space2x,
    marginBottom: Metrics.space2x,
    padding: Metrics.space2x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.screenBackground,
    ...elevation(2),
  },
}));
