import { messagesOf } from '../../../../platform/messages';
import { NoResult } from '../../../kit/NoResult';
import { Screen } from '../../../kit/Screen';
import { SearchField, useSearchText } from '../../../kit/SearchField';
import { SearchResults } from '../../../kit/SearchResults';
import { useCurrentLocation } from '../../../shell/location';
import { goToInLocator, type ScreenProps } from '../../../shell/navigation/types';
import { BANK } from '../../common/bank';
import { useBranchSearch } from '../branchSearch';

const messages = messagesOf('app.screens.LocatorSearchScreen', {
  header: 'Search',
  searchPlaceholder: 'Search here',
  noResult: 'No result found for {query}',
  noCity: 'The search needs to know your city.',
  chooseCity: 'Select City',
});

/** Finds the branches and cash machines of the city by their names. */
export function LocatorSearchScreen({ navigation, route }: ScreenProps<{ query: string }>) {
  const [query, setQuery] = useSearchText(route.params);
  const list = useBranchSearch(query);
  const { city } = useCurrentLocation();
  return (
    <Screen testID="locatorSearchScreen" navigation={navigation} headerThreshold={0} title={messages.header}>
      <SearchField value={query} onChange={setQuery} placeholder={messages.searchPlaceholder} />
      {!city ? (
        // A link may lead here before a city is chosen.
        <NoResult
          message={messages.noCity}
          actionLabel={messages.chooseCity}
          actionPress={() => goToInLocator(navigation, 'locations')}
        />
      ) : query.trim() ? (
        <SearchResults
          icon="map-pin"
          list={list}
          empty={{ ...messages.noResult, values: { query } }}
          onPress={({ id: branchId, name: branchName }) =>
            goToInLocator(navigation, 'branchDetail', { ...BANK, branchId, branchName, source: 'SEARCH' })
          }
        />
      ) : null}
    </Screen>
  );
}
