import { text } from '../../../platform/read';
import { ProductSearchFrame } from '../../common/products/ProductSearchFrame';
import { useSearchText } from '../../kit/SearchField';
import { goToInRewards as goTo, type ScreenProps } from '../../shell/navigation/types';
import { useRewardsSearch } from '../productSearch';

/** Finds what points buy. */
export function RewardsProductSearchScreen({ navigation, route }: ScreenProps<{ query: string; city: string }>) {
  const [query, setQuery] = useSearchText(route.params);
  const list = useRewardsSearch({ query, city: text(route.params?.city) ?? '' });
  return (
    <ProductSearchFrame
      navigation={navigation}
      query={query}
      setQuery={setQuery}
      list={list}
      onPress={({ id }) => {
        setQuery('');
        goTo(navigation, 'productDetail', { productId: id });
      }}
    />
  );
}
