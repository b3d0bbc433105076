/*
 * Lays out the product search: a field at the top and the results below it. The state belongs to
 * the caller, which passes in the typed text and the query separately and gets each change back
 * through `setTyped`.
 */
import { messagesOf } from '../../../platform/messages';
import { Screen } from '../../kit/Screen';
import { SearchField } from '../../kit/SearchField';
import { type FoundItem, SearchResults } from '../../kit/SearchResults';
import type { Navigation } from '../../shell/navigation/types';

const messages = messagesOf('app.containers.ProductSearchScreen', {
  header: 'Search for product',
  searchPlaceholder: 'Search for product here',
  noResult: 'Nothing matches “{query}”.',
  seeMore: 'See more results',
});

type Props = {
  navigation: Navigation;
  /**
   * Follows the field, whereas `query` decides whether results are shown and is the text quoted
   * when nothing matches.
   */
  typed: string;
  setTyped: (typed: string) => void;
  /** What is searched for. */
  query: string;
  list: { data: FoundItem[]; fetching: boolean; error: unknown; reload: () => void };
  onPress: (product: FoundItem) => void;
  /** Leads to all that the text finds. */
  onSubmit?: () => void;
  /**
   * Has an effect only together with `onSubmit`, because the button for more results runs that
   * same function.
   */
  hasMore?: boolean;
};

/** Finds products by their names. */
export function ProductSearchFrame({
  navigation,
  typed,
  setTyped,
  query,
  list,
  onPress,
  onSubmit,
  hasMore = false,
}: Props) {
  // An empty `query` shows no results area, so the message about no matches cannot appear before a
  // search.
  return (
    <Screen testID="ProductSearchScreen" navigation={navigation} headerThreshold={0} title={messages.header}>
      <SearchField value={typed} onChange={setTyped} placeholder={messages.searchPlaceholder} onSubmit={onSubmit} />
      {query ? (
        <SearchResults
          list={list}
          onPress={onPress}
          empty={{ ...messages.noResult, values: { query } }}
          more={hasMore && onSubmit !== undefined && { label: messages.seeMore, onPress: onSubmit }}
        />
      ) : null}
    </Screen>
  );
}
