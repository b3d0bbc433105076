import { NotBuiltScreen } from '../shell/navigation/NotBuiltScreen';
import type { RouteTable } from '../shell/navigation/tables';
import { ApplicationTrackingScreen } from './ApplicationTrackingScreen/ApplicationTrackingScreen';
import { BudgetCalculatorScreen } from './BudgetCalculatorScreen/BudgetCalculatorScreen';
import { FinancingEligibilityScreen } from './FinancingEligibilityScreen/FinancingEligibilityScreen';
import { LeadGenerationScreen } from './LeadGenerationScreen/LeadGenerationScreen';
import { PaymentPlanScreen } from './PaymentPlanScreen/PaymentPlanScreen';

/** Links are matched in this order, the first match wins. One without a path can't be reached by a link. */
export const carFinanceRoutes = {
  Home: { path: '/', screen: NotBuiltScreen },
  Eligibility: { path: '/eligibility', screen: NotBuiltScreen },
  FinancingEligibility: { path: '/financial-eligibility', screen: FinancingEligibilityScreen },
  LeadGeneration: { path: '', screen: LeadGenerationScreen },
  UsedCarDetails: { path: '/used-car-details', screen: NotBuiltScreen },
  CarSelection: { path: '/car-selection', screen: NotBuiltScreen },
  CarDetail: { path: '/car/:carId/:carVariantId', screen: NotBuiltScreen },
  ApplicationTracking: { path: '/tracking', screen: ApplicationTrackingScreen },
  Panorama: { path: '/interior/:carId', screen: NotBuiltScreen },
  Exterior360: { path: '/exterior/:carId', screen: NotBuiltScreen },
  CarGallery: { path: '/gallery/:carId', screen: NotBuiltScreen },
  PaymentPlan: { path: '/payment-plan', screen: PaymentPlanScreen },
  CarRecognition: { path: '/merrow', screen: NotBuiltScreen },
  RecommendationHome: { path: '/recommend', screen: NotBuiltScreen },
  BudgetCalculator: { path: '/recommend/budget', screen: BudgetCalculatorScreen },
  RecommendationFilter: { path: '/recommend/filters', screen: NotBuiltScreen },
  RecommendationFilterSearchListing: { path: '/recommend/filter/search/list', screen: NotBuiltScreen },
  CarSearch: { path: '/car-search', screen: NotBuiltScreen },
  NotFound: { path: '*', screen: NotBuiltScreen },
} satisfies RouteTable;
