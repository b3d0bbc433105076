/*
 * Searches places by name while the user types, and leads on to longer lists. The typed text
 * yields a query; a query that is not empty mounts Results, which loads the first places and shows
 * them. From there the way goes to one place, or to the full listing for the same query. The links
 * below stay visible with or without a text.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { messages as listingMessages } from '../../common/entities/messages';
import { SORT_DISCOUNT, SORT_DISTANCE, SORT_RATING, SORT_TRENDING, type SortKey } from '../../common/filters/query';
import { Icon, type IconName } from '../../kit/Icon';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { SearchField, useSearchText } from '../../kit/SearchField';
import { type FoundItem, SearchResults } from '../../kit/SearchResults';
import { SearchRow } from '../../kit/SearchRow';
import { themed } from '../../kit/theme';
import { getConfigs } from '../../shell/configs';
import { showReviews } from '../../shell/features';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { useEntitySearch } from '../entitySearch';

const messages = messagesOf('app.containers.SearchScreen', {
  header: 'Search in town',
  searchPlaceholder: 'Search for places here',
  seeMore: 'See more results',
  nearBy: 'Nearby places',
  topRated: 'Top Rated Places',
  topDiscounts: 'Max Discounts',
});

const { noDataForSearch } = listingMessages;

export type SearchScreenParams = { query: string; source: string };

/**
 * The id also serves as the key of the label in messages, so a new link needs a message of the
 * same name.
 */
type SearchLink = { id: 'nearBy' | 'topRated' | 'topDiscounts'; icon: IconName; sortType: SortKey };

const searchLinks: SearchLink[] = [
  { id: 'nearBy', icon: 'navigation', sortType: SORT_DISTANCE },
  { id: 'topRated', icon: 'star', sortType: SORT_RATING },
  { id: 'topDiscounts', icon: 'tag', sortType: SORT_DISCOUNT },
];

/** Finds places by their names, and leads to lists of them. */
export function SearchScreen({ navigation, route }: ScreenProps<SearchScreenParams>) {
  const styles = useStyles();
  const [typed, setTyped, query] = useSearchText(route.params);
  // Called without a sort, it lists by trend; a link passes its own. The current query goes along
  // in both cases and may be empty.
  const openListing = (sortType: SortKey = SORT_TRENDING) =>
    goTo(navigation, 'entityListing', { query, categoryId: '_all', sortType, source: 'SEARCH' });
  const openEntity = ({ id: entityId, name }: FoundItem) => {
    // The text is cleared first, so the search is empty again when the user comes back.
    setTyped('');
    goTo(navigation, 'entityDetail', { entityId, entityName: name, source: 'SEARCH', launcher: 'SearchBar' });
  };

  // The link to the top rated places is left out where reviews are not shown.
  return (
    <Screen testID="searchScreen" navigation={navigation} headerThreshold={0} title={messages.header}>
      <SearchField value={typed} onChange={setTyped} placeholder={messages.searchPlaceholder} onSubmit={openListing} />
      {query ? <Results query={query} onPress={openEntity} onMore={() => openListing()} /> : null}
      <View style={styles.links}>
        {searchLinks
          .filter(({ id }) => id !== 'topRated' || showReviews())
          .map(({ id, icon, sortType }) => (
            <SearchRow
              key={id}
              label={messages[id]}
              mark={<Icon name={icon} style={styles.glyph} />}
              onPress={() => openListing(sortType)}
            />
          ))}
      </View>
    </Screen>
  );
}

type ResultsProps = { query: string; onPress: (place: FoundItem) => void; onMore: () => void };

/**
 * Stands apart from the screen so that its hooks run just while there is a query; emptying the
 * text unmounts it.
 */
function Results({ query, onPress, onMore }: ResultsProps) {
  // Read once when mounted, so that the request and the test for more results use the same number.
  const [limit] = useState(() => getConfigs('SEARCH_LIMIT'));
  const { data, ...search } = useEntitySearch({ query, limit });
  // The result list knows its rows by id, so entityId is renamed. A full answer suggests that
  // there are more: with a limit of 5, five places bring the link to the listing and four do not.
  const places = data.map(({ entityId: id, name, logo }) => ({ id, name, logo }));
  return (
    <SearchResults
      list={{ ...search, data: places }}
      onPress={onPress}
      empty={{ ...noDataForSearch, values: { query } }}
      more={data.length >= limit && { label: { ...messages.seeMore, values: { query } }, onPress: onMore }}
    />
  );
}

const useStyles = themed((colors) => ({
  links: { marginTop: Metrics.space1x },
  glyph: { fontSize: 20, color: colors.accentColor },
}));
