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
  home: { path: '/', screen: RewardsHomeScreen },
  productDetail: { path: '/product/:productId', screen: RewardsProductDetailScreen },
  productRedemption: { path: '/product/:productId/redeem', screen: ProductRedemptionScreen },
  gallery: { path: '/gallery', screen: GalleryScreen },
  cardDetail: { path: '/card/:cardId/detail', screen: RewardsAssociationDetailScreen },
  productListing: { path: 'products/:categoryId/:categoryName', screen: RewardsProductListingScreen },
  productSearch: { path: '/search', screen: RewardsProductSearchScreen },
  application: { path: '/application', screen: RewardsApplicationScreen },
} satisfies RouteTable;
