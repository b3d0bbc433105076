/*
 * Connects the search field with the rewards search: the typed text yields a query, the query
 * yields a list, and a pressed result opens its product.
 */
import { text } from '../../../platform/read';
import { ProductSearchFrame } from '../../common/products/ProductSearchFrame';
import { useSearchText } from '../../kit/SearchField';
import { goToInRewards as goTo, type ScreenProps } from '../../shell/navigation/types';
import { useRewardsSearch } from '../productSearch';

/** Finds what points buy. */
export function RewardsProductSearchScreen({ navigation, route }: ScreenProps<{ query: string; city: string }>) {
  const [typed, setTyped, query] = useSearchText(route.params);
  // A missing city becomes an empty text, since the search takes a text for both its fields.
  const list = useRewardsSearch({ query, city: text(route.params?.city) ?? '' });
  return (
    <ProductSearchFrame
      navigation={navigation}
      typed={typed}
      setTyped={setTyped}
      query={query}
      list={list}
      onPress={({ id }) => {
        // Clearing the field before leaving means that the old text is not waiting on return.
        setTyped('');
        goTo(navigation, 'productDetail', { productId: id });
      }}
    />
  );
}
