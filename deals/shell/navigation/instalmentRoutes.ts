import { GalleryScreen } from '../../detail/GalleryScreen/GalleryScreen';
import { InstalmentApplicationScreen } from '../../instalments/InstalmentApplicationScreen/InstalmentApplicationScreen';
import { InstalmentHomeScreen } from '../../instalments/InstalmentHomeScreen/InstalmentHomeScreen';
import { InstalmentProductDetailScreen } from '../../instalments/InstalmentProductDetailScreen/InstalmentProductDetailScreen';
import { InstalmentProductListingScreen } from '../../instalments/InstalmentProductListingScreen/InstalmentProductListingScreen';
import { InstalmentProductSearchScreen } from '../../instalments/InstalmentProductSearchScreen/InstalmentProductSearchScreen';
import { ProductRedemptionScreen } from '../../rewards/ProductRedemptionScreen/ProductRedemptionScreen';
import type { RouteTable } from './tables';

/** What is sold by instalments. Links are matched in this order; the first match wins. */
export const instalmentRoutes = {
  home: { path: '/', screen: InstalmentHomeScreen },
  productListing: { path: 'products/:categoryId/:categoryName', screen: InstalmentProductListingScreen },
  productDetail: { path: '/product/:productId', screen: InstalmentProductDetailScreen },
  productRedemption: { path: '/product/:productId/redeem', screen: ProductRedemptionScreen },
  productSearch: { path: '/search', screen: InstalmentProductSearchScreen },
  gallery: { path: '/gallery', screen: GalleryScreen },
  application: { path: '/application', screen: InstalmentApplicationScreen },
} satisfies RouteTable;
