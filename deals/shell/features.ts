/*
 * Decides whether parts of the interface are shown. Most checks are built from an id and ask
 * `isDisabledFeature` about it, so a part shows unless it is switched off. The check for
 * redeemable entities ignores that list and rests on the props of the start instead.
 */
import { isDisabledFeature } from './configs';
import { enableRedemption } from './initialProps';

/** What a configuration can switch off by naming it in `disabledFeatures`. */
export const WidgetIds = {
  POWERED_BY_FOOTER: 'poweredByFooter',
  SELF_DEAL: 'selfDeals',
  REVIEW_WIDGET: 'reviews',
  GALLERY_WIDGET: 'gallery',
  MENU_WIDGET: 'menu',
  UBER_ICON: 'uber',
  SOCIAL_MEDIA_LINK: 'social',
  CONTACT_US_WIDGET: 'contact',
  REFERRALS: 'referrals',
  CAMPAIGNS: 'campaigns',
  SLIDER: 'slider',
  ASSOCIATIONS: 'associations',
  RECOMMENDATIONS: 'recommendations',
  ZELMO_EYES: 'zelmoEyes',
  CUSTOMER_SUPPORT_LINK: 'customerSupportLink',
  RECENT_DEALS: 'recentDeals',
  REWARDS_CITIES: 'rewardsCities',
  REWARDS_ASSOCIATIONS: 'rewardsAssociations',
  REWARDS_APPLY: 'rewardsApply',
  BRANDS: 'brands',
} as const;

/**
 * Gives back a function, so the question is asked at each call; a plain boolean would be fixed at
 * import and miss a configuration applied later.
 */
const isEnabled = (id: string) => () => !isDisabledFeature(id);

export const showSelfDeals = isEnabled(WidgetIds.SELF_DEAL);
export const showReviews = isEnabled(WidgetIds.REVIEW_WIDGET);
export const showZelmoEyes = isEnabled(WidgetIds.ZELMO_EYES);
export const showCustomerSupportLink = isEnabled(WidgetIds.CUSTOMER_SUPPORT_LINK);
export const showRewardsCities = isEnabled(WidgetIds.REWARDS_CITIES);
export const showRewardsAssociations = isEnabled(WidgetIds.REWARDS_ASSOCIATIONS);
export const showBrands = isEnabled(WidgetIds.BRANDS);
/**
 * True only for a start of type `deals` with both a `userId` and `enableRedemption`.
 */
export const showRedeemableEntities = enableRedemption;
