import { GalleryScreen } from '../../detail/GalleryScreen/GalleryScreen';
import { ProductRedemptionScreen } from '../../rewards/ProductRedemptionScreen/ProductRedemptionScreen';
import { RewardsApplicationScreen } from '../../rewards/RewardsApplicationScreen/RewardsApplicationScreen';
import { RewardsAssociationDetailScreen } from '../../rewards/RewardsAssociationDetailScreen/RewardsAssociationDetailScreen';
import { RewardsHomeScreen } from '../../rewards/RewardsHomeScreen/RewardsHomeScreen';
import { RewardsProductDetailScreen } from '../../rewards/RewardsProductDetailScreen/RewardsProductDetailScreen';
import { RewardsProductListingScreen } from '../../rewards/RewardsProductListingScreen/RewardsProductListingScreen';
import { RewardsProductSearchScreen } from '../../rewards/RewardsProductSearchScreen/RewardsProductSearchScreen';
import type { RouteTable } from './tables';

/** What points buy. Links are matched in this order; the first match wins. */
export const rewardsRoutes = {
  home: { path: '/', title: 'Rewards', screen: RewardsHomeScreen },
  productDetail: { path: '/product/:productId', title: 'Product', screen: RewardsProductDetailScreen },
  productRedemption: { path: '/product/:productId/redeem', title: 'Redeem Points', screen: ProductRedemptionScreen },
  gallery: { path: '/gallery', title: 'Pictures', screen: GalleryScreen },
  cardDetail: { path: '/card/:cardId/detail', title: 'Card', screen: RewardsAssociationDetailScreen },
  productListing: {
    path: 'products/:categoryId/:categoryName',
    title: 'Products',
    screen: RewardsProductListingScreen,
  },
  productSearch: { path: '/search', title: 'Search', screen: RewardsProductSearchScreen },
  application: { path: '/application', title: 'Apply for a Product', screen: RewardsApplicationScreen },
} satisfies RouteTable;
