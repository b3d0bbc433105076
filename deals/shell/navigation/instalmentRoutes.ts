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
  home: { path: '/', title: 'Instalments', screen: InstalmentHomeScreen },
  productListing: {
    path: 'products/:categoryId/:categoryName',
    title: 'Products',
    screen: InstalmentProductListingScreen,
  },
  productDetail: { path: '/product/:productId', title: 'Product', screen: InstalmentProductDetailScreen },
  productRedemption: { path: '/product/:productId/redeem', title: 'Buy a Product', screen: ProductRedemptionScreen },
  productSearch: { path: '/search', title: 'Search', screen: InstalmentProductSearchScreen },
  gallery: { path: '/gallery', title: 'Pictures', screen: GalleryScreen },
  application: { path: '/application', title: 'Apply for Instalments', screen: InstalmentApplicationScreen },
} satisfies RouteTable;
