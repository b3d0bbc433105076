import { GalleryScreen } from '../../detail/GalleryScreen/GalleryScreen';
import { NotBuiltScreen } from './NotBuiltScreen';
import type { RouteTable } from './tables';

/** What points buy. Links are matched in this order; the first match wins. */
export const rewardsRoutes = {
  home: { path: '/', screen: NotBuiltScreen },
  productDetail: { path: '/product/:productId', screen: NotBuiltScreen },
  productRedemption: { path: '/product/:productId/redeem', screen: NotBuiltScreen },
  gallery: { path: '/gallery', screen: GalleryScreen },
  cardDetail: { path: '/card/:cardId/detail', screen: NotBuiltScreen },
  productListing: { path: 'products/:categoryId/:categoryName', screen: NotBuiltScreen },
  productSearch: { path: '/search', screen: NotBuiltScreen },
  application: { path: '/application', screen: NotBuiltScreen },
} satisfies RouteTable;
