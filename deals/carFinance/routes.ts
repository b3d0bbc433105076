import { NotBuiltScreen } from '../shell/navigation/NotBuiltScreen';
import type { RouteTable } from '../shell/navigation/tables';

/** Links are matched in this order, the first match wins. One without a path can't be reached by a link. */
export const carFinanceRoutes = {
  Home: { path: '/', screen: NotBuiltScreen },
  Eligibility: { path: '/eligibility', screen: NotBuiltScreen },
  FinancingEligibility: { path: '/financial-eligibility', screen: NotBuiltScreen },
  LeadGeneration: { path: '', screen: NotBuiltScreen },
  UsedCarDetails: { path: '/used-car-details', screen: NotBuiltScreen },
  CarSelection: { path: '/car-selection', screen: NotBuiltScreen },
  CarDetail: { path: '/car/:carId/:carVariantId', screen: NotBuiltScreen },
  ApplicationTracking: { path: '/tracking', screen: NotBuiltScreen },
  Panorama: { path: '/interior/:carId', screen: NotBuiltScreen },
  Exterior360: { path: '/exterior/:carId', screen: NotBuiltScreen },
  CarGallery: { path: '/gallery/:carId', screen: NotBuiltScreen },
  PaymentPlan: { path: '/payment-plan', screen: NotBuiltScreen },
  CarRecognition: { path: '/merrow', screen: NotBuiltScreen },
  RecommendationHome: { path: '/recommend', screen: NotBuiltScreen },
  BudgetCalculator: { path: '/recommend/budget', screen: NotBuiltScreen },
  RecommendationFilter: { path: '/recommend/filters', screen: NotBuiltScreen },
  RecommendationFilterSearchListing: { path: '/recommend/filter/search/list', screen: NotBuiltScreen },
  CarSearch: { path: '/car-search', screen: NotBuiltScreen },
  NotFound: { path: '*', screen: NotBuiltScreen },
} satisfies RouteTable;
