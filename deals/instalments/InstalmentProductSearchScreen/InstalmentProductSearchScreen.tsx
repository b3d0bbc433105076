/*
 * Searches the instalment products while the user types, and opens a result in its detail screen.
 * The text from useSearchText goes to useInstalmentSearch, which waits for a pause before it asks,
 * and the frame draws what comes back. Submitting carries the text over to the listing, across all
 * categories and with trending products first.
 */
import { SORT_TRENDING } from '../../common/filters/query';
import { ProductSearchFrame } from '../../common/products/ProductSearchFrame';
import { useSearchText } from '../../kit/SearchField';
import { getConfigs } from '../../shell/configs';
import { goToInInstalments as goTo, type ScreenProps } from '../../shell/navigation/types';
import { useInstalmentSearch } from '../productSearch';

/** Finds what can be had in instalments. */
export function InstalmentProductSearchScreen({ navigation, route }: ScreenProps<{ query: string }>) {
  const [typed, setTyped, query] = useSearchText(route.params);
  const shown = getConfigs('SEARCH_LIMIT');
  const list = useInstalmentSearch({ query, limit: shown + 1 });
  return (
    <ProductSearchFrame
      navigation={navigation}
      typed={typed}
      setTyped={setTyped}
      query={query}
      list={list}
      onPress={({ id }) => goTo(navigation, 'productDetail', { productId: id })}
      onSubmit={() =>
        goTo(navigation, 'productListing', { query, categoryId: '_all', sortType: SORT_TRENDING, source: 'SEARCH' })
      }
      hasMore={list.data.length >= shown}
    />
  );
}
