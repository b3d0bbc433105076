/*
 * Builds the front page of the rewards catalogue from four stores read by hooks: categories,
 * banners, featured products and cards. Their results go down to the widgets as props, and a press
 * in a widget comes back up as a navigation call with the id, the name and the place of what was
 * pressed. The search bar lies outside the scrolling Screen, so the screen steers it through a ref
 * when the header collapses or extends.
 */
import { useRef } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { AdSlider } from '../../common/banners/AdSlider';
import { useRewardAssociationList } from '../../common/cards/rewardAssociationList';
import { CategoryWidget, categoryTexts } from '../../common/categories/CategoryWidget';
import { ProductsSlidingList } from '../../common/products/ProductsSlidingList';
import { HeaderTail } from '../../kit/HeaderTail';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { SearchBar, type SearchBarHandle } from '../../kit/SearchBar';
import { useTemplate } from '../../kit/templateLoader';
import { themed } from '../../kit/theme';
import { goToInRewards as goTo, type ScreenProps } from '../../shell/navigation/types';
import { useBanners } from '../banners';
import { useFeaturedProducts } from '../featuredProducts';
import { useRewardsCategories } from '../productCategories';
import { RewardsAssociationsWidget } from './RewardsAssociationsWidget';

const messages = messagesOf('app.screens.RewardsHomeScreen', {
  header: 'Rewards',
  searchPlaceholder: 'Search Rewards Here',
  featuredProducts: 'Featured Products',
});

const categoryLabels = categoryTexts('app.screens.RewardsHomeScreen.CategoryWidget');

/** What points buy: by category, by card, and what is new. */
export function RewardsHomeScreen({ navigation }: ScreenProps) {
  const styles = useStyles();
  // The handle is empty until the search bar is mounted, and the header callbacks allow for that
  // with an optional call. Collapsing the header runs animate(0), extending it runs animate(1).
  const search = useRef<SearchBarHandle>(null);
  const categories = useRewardsCategories();
  const banners = useBanners();
  const featured = useFeaturedProducts();
  // One reading of the cards serves two widgets: the featured products take just the data for
  // their points, while the cards widget takes the whole list object.
  const cards = useRewardAssociationList();
  // The header of this template has no place for the search, which stays below it.
  const isDovrin = useTemplate('screen') === 'dovrin';
  // In both widgets a press hands on index + 1 as the first page, so the item at index 0 opens
  // page 1. The search comes after Screen and lies over it; box-none lets touches beside the bar
  // reach the content beneath.
  return (
    <View style={styles.screen}>
      <Screen
        testID="rewardsHomeScreen"
        navigation={navigation}
        headerThreshold={isDovrin ? 0 : 36}
        onHeaderCollapse={() => search.current?.animate(0)}
        onHeaderExtend={() => search.current?.animate(1)}
        title={messages.header}
        contentContainerStyle={styles.content}
      >
        <HeaderTail height={40} />
        <CategoryWidget
          {...categories}
          labels={categoryLabels}
          onPress={({ id, name }, index) =>
            goTo(navigation, 'productListing', {
              ...{ categoryId: id, categoryName: name, source: 'CATEGORY_LIST' },
              initialPage: index + 1, // "All" comes first in the listing
            })
          }
        />
        <AdSlider {...banners} showPagination navigation={navigation} />
        <ProductsSlidingList
          heading={messages.featuredProducts}
          list={featured}
          associations={cards.data}
          onPress={(params) => goTo(navigation, 'productDetail', params)}
        />
        <RewardsAssociationsWidget
          list={cards}
          onPress={({ id, name }, index) =>
            goTo(navigation, 'cardDetail', {
              ...{ cardId: id, cardName: name, source: 'CARDS_LIST' },
              initialPage: index + 1,
            })
          }
        />
      </Screen>
      <View pointerEvents="box-none" style={[styles.search, isDovrin && styles.ground]}>
        <SearchBar
          ref={search}
          placeholder={messages.searchPlaceholder}
          onPress={() => goTo(navigation, 'productSearch')}
        />
      </View>
    </View>
  );
}

/**
 * The search is placed absolutely and takes no room in the layout, so the content makes room for
 * it with its own top padding. Both measures start from Metrics.headerHeight and have to change
 * together.
 */
const useStyles = themed((colors) => ({
  screen: { flex: 1 },
  content: { flexGrow: 1, paddingTop: Metrics.headerHeight + 56, backgroundColor: colors.white },
  search: {
    position: 'absolute',
    top: Metrics.headerHeight,
    left: 0,
    right: 0,
    zIndex: 2,
    alignItems: 'flex-start',
    paddingVertical: Metrics.space1x,
    paddingHorizontal: Metrics.space2x,
  },
  ground: { backgroundColor: colors.screenBackground },
}));
