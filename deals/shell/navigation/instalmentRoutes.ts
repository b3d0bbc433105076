import { GalleryScreen } from '../../detail/GalleryScreen/GalleryScreen';
import { ProductRedemptionScreen } from '../../rewards/ProductRedemptionScreen/ProductRedemptionScreen';
import { NotBuiltScreen } from './NotBuiltScreen';
import type { RouteTable } from './tables';

/** What is sold by instalments. Links are matched in this order; the first match wins. */
export const instalmentRoutes = {
  home: { path: '/', screen: NotBuiltScreen },
  productListing: { path: 'products/:categoryId/:categoryName', screen: NotBuiltScreen },
  productDetail: { path: '/product/:productId', screen: NotBuiltScreen },
  productRedemption: { path: '/product/:productId/redeem', screen: ProductRedemptionScreen },
  productSearch: { path: '/search', screen: NotBuiltScreen },
  gallery: { path: '/gallery', screen: GalleryScreen },
  application: { path: '/application', screen: NotBuiltScreen },
} satisfies RouteTable;
