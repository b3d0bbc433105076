import { getParentType, type ParentType } from '../initialProps';

// Each route's address is the pattern that links are matched against, in the order of the table; the first match wins.

export const dealsPaths = {
  locations: '/locations',
  home: '/:city',
  search: '/:city/search',
  entityListing: '/:city/places/:categoryId/:categoryName',
  entityDetail: '/:city/detail/:entityId/:entityName',
  branchListing: '/:city/branches/:entityId/:entityName',
  branchDetail: '/:city/branches/:entityId/:entityName/:branchId/:branchName',
  selfDealsListing: '/:city/brand-offers/:entityId/:entityName',
  selfDealDetail: '/:city/brand-offer/:entityId/:dealId/:dealTitle',
  associatedDealDetail: '/:city/card-deal/:entityId/:dealId/:dealTitle',
  reviewDetail: '/:city/reviews/:entityId/:entityName/:id',
  reviewsListing: '/:city/reviews/:entityId/:entityName',
  gallery: '/gallery',
  associationListing: '/:city/membership/:entityId/:entityName',
  associationDetail: '/:city/membership/:entityId/:entityName/:associationId/:associationName',
  associationApply: '/:city/membership/apply/:entityId/:associationId',
  branchAmenityListing: '/:city/facilities/:entityId/:entityName/:branchId/:branchName',
  cameraRedemption: '/camera-redemption',
  recentDeals: '/:city/recent-deals',
  helpUsImprove: '/improve/:entityId',
  ride: '/:city/ride/:entityId/:branchId',
  dealRedemption: ':city/deal/redeem',
  dealRedemptionOnline: ':city/deal/redeem/online',
  dealRedemptionVouch: ':city/deal/vouch',
  userRedemptions: '/user/redemptions',
  userPreferences: '/user/preferences',
} as const;

export const locatorPaths = {
  locations: '/locations',
  gallery: '/gallery',
  search: '/search',
  home: '/:city/locator',
  branchAmenityListing: '/:city/facilities/:branchId/:branchName',
  branchDetail: '/:city/locator-detail/:branchId/:branchName',
} as const;

export const rewardsPaths = {
  home: '/',
  productDetail: '/product/:productId',
  productRedemption: '/product/:productId/redeem',
  gallery: '/gallery',
  cardDetail: '/card/:cardId/detail',
  productListing: 'products/:categoryId/:categoryName',
  productSearch: '/search',
  application: '/application',
} as const;

export const instalmentPaths = {
  home: '/',
  productListing: 'products/:categoryId/:categoryName',
  productDetail: '/product/:productId',
  productRedemption: '/product/:productId/redeem',
  productSearch: '/search',
  gallery: '/gallery',
  application: '/application',
} as const;

export type RouteName =
  keyof typeof dealsPaths | keyof typeof locatorPaths | keyof typeof rewardsPaths | keyof typeof instalmentPaths;

const tables: { [type in ParentType]?: Record<string, string> } = {
  deals: dealsPaths,
  stores: dealsPaths,
  locator: locatorPaths,
  rewards: rewardsPaths,
  instalment: instalmentPaths,
};

/** The routes of the running start; none for a type without a table. */
export const getPaths = (): Record<string, string> => tables[getParentType() as ParentType] ?? {};
