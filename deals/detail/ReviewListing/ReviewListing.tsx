/*
 * Lists the reviews of a place, a page at a time, sorted by popularity or by date. The place is
 * loaded first; its id and the chosen sort go into `useGossips`, and the list passes through the
 * place's `after` on its way to `PagedList`. A floating button opens the sort sheet, which writes
 * `filters`, and the new sort then reaches both the request and the button's label. Pressing a
 * review opens it in full.
 */
import { useCallback, useState } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { EntityLogoButton } from '../../common/entities/EntityLogoButton';
import { usePlace } from '../../common/entities/usePlace';
import { Filters as SortSheet } from '../../common/filters/Filters';
import { type Filters, SORT_DATE, SORT_TRENDING, type SortKey } from '../../common/filters/query';
import { elevation } from '../../kit/elevation';
import { FloatingFooterButton } from '../../kit/FloatingFooterButton';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { failures } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { PagedList } from '../../kit/PagedList';
import { Screen } from '../../kit/Screen';
import { Text } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { nameFromLink } from '../../shell/utils';
import { ReviewSummary } from '../EntityDetailScreen/ReviewsWidget';
import { useGossips } from '../gossips';
import type { GossipRecord } from '../gossips/record';
import { ReviewItem } from './ReviewItem';

/**
 * `trending` and `date` are looked up by the sort key, so these names must match the values of the
 * sort constants. Their leading space separates them from "Sort by", since the two fragments are
 * set directly one after the other: "Sort by Recency".
 */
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
  // Held as a whole filters object, because that is what the sheet takes as its value and gives
  // back.
  const [filters, setFilters] = useState<Filters>({ sortType: SORT_TRENDING });
  const [isSorting, setIsSorting] = useState(false);
  // Narrows the state to the two sorts known here: anything other than the date, undefined
  // included, counts as popularity. That keeps `messages[sortType]` from missing.
  const sortType = filters.sortType === SORT_DATE ? SORT_DATE : SORT_TRENDING;
  const { place, after } = usePlace({ entityId, entityName, launcher });
  // Until the place is there, both its id and its count are undefined. The list depends on the
  // place, which is why `failed` below names the place as the cause when there is none.
  const reviews = after(useGossips({ entityId: place?.entityId, sortType }), place?.reviewCounts);
  // The name from the route stands in for the title, the empty message and the row params until
  // the place is loaded.
  const name = place?.name ?? nameFromLink(entityName);
  // `name` is among the dependencies, so the rows pass on the place's real name once it replaces
  // the one from the route.
  const renderItem = useCallback(
    (review: GossipRecord) => {
      const { id, createdBy: reviewerName, gossipTitle: reviewTitle } = review;
      const params = { entityId, entityName: name, id, reviewerName, reviewTitle, comment: false };
      return (
        <ReviewItem data={review} navigation={navigation} onPress={() => goTo(navigation, 'reviewDetail', params)} />
      );
    },
    [navigation, entityId, name],
  );
  // Button and sheet wait for the place, as there is nothing to sort before.
  // `contentContainerStyle` has to follow the spread of `body`, which carries one too; the array
  // keeps the body's style and lets `content` win on the bottom padding. The summary is left out
  // when the place has no review counts.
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
              closeFilter={() => setIsSorting(false)}
              applyFilter={setFilters}
            />
          </>
        )
      }
    >
      {(body) => (
        <PagedList
          {...body}
          contentContainerStyle={[body.contentContainerStyle, styles.content]}
          list={reviews}
          keyExtractor={({ id }) => String(id)}
          renderItem={renderItem}
          failed={place ? failures.reviews : failures.entity}
          empty={{ ...messages.noReviews, values: { name } }}
          header={
            place?.reviewCounts ? (
              <View style={styles.summary}>
                <ReviewSummary entity={place} />
              </View>
            ) : null
          }
        />
      )}
    </Screen>
  );
}

/**
 * The large bottom padding lets the last review scroll clear of the floating sort button.
 */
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
