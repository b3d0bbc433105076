import type { RouteTable } from '../shell/navigation/tables';
import { ApplicationTrackingScreen } from './ApplicationTrackingScreen/ApplicationTrackingScreen';
import { BudgetCalculatorScreen } from './BudgetCalculatorScreen/BudgetCalculatorScreen';
import { CarDetailScreen } from './CarDetailScreen/CarDetailScreen';
import { CarFinanceHomeScreen } from './CarFinanceHomeScreen/CarFinanceHomeScreen';
import { CarGalleryScreen } from './CarGalleryScreen/CarGalleryScreen';
import { CarRecognitionScreen } from './CarRecognitionScreen/CarRecognitionScreen';
import { CarSearchScreen } from './CarSearchScreen/CarSearchScreen';
import { CarSelectionScreen } from './CarSelectionScreen/CarSelectionScreen';
import { EligibilityScreen } from './EligibilityScreen/EligibilityScreen';
import { Exterior360Screen } from './Exterior360Screen/Exterior360Screen';
import { FinancingEligibilityScreen } from './FinancingEligibilityScreen/FinancingEligibilityScreen';
import { LeadGenerationScreen } from './LeadGenerationScreen/LeadGenerationScreen';
import { PanoramaScreen } from './PanoramaScreen/PanoramaScreen';
import { PaymentPlanScreen } from './PaymentPlanScreen/PaymentPlanScreen';
import { RecommendationFilterScreen } from './RecommendationFilterScreen/RecommendationFilterScreen';
import { RecommendationHomeScreen } from './RecommendationHomeScreen/RecommendationHomeScreen';
import { RecommendationListingScreen } from './RecommendationListingScreen/RecommendationListingScreen';
import { UsedCarDetailsScreen } from './UsedCarDetailsScreen/UsedCarDetailsScreen';
/** Links are matched in this order, the first match wins. One without a path can't be reached by a link. */
export const carFinanceRoutes = {
  Home: { path: '/', screen: CarFinanceHomeScreen },
  Eligibility: { path: '/eligibility', screen: EligibilityScreen },
  FinancingEligibility: { path: '/financial-eligibility', screen: FinancingEligibilityScreen },
  LeadGeneration: { path: '', screen: LeadGenerationScreen },
  UsedCarDetails: { path: '/used-car-details', screen: UsedCarDetailsScreen },
  CarSelection: { path: '/car-selection', screen: CarSelectionScreen },
  CarDetail: { path: '/car/:carId/:carVariantId', screen: CarDetailScreen },
  ApplicationTracking: { path: '/tracking', screen: ApplicationTrackingScreen },
  Panorama: { path: '/interior/:carId', screen: PanoramaScreen },
  Exterior360: { path: '/exterior/:carId', screen: Exterior360Screen },
  CarGallery: { path: '/gallery/:carId', screen: CarGalleryScreen },
  PaymentPlan: { path: '/payment-plan', screen: PaymentPlanScreen },
  CarRecognition: { path: '/merrow', screen: CarRecognitionScreen },
  RecommendationHome: { path: '/recommend', screen: RecommendationHomeScreen },
  BudgetCalculator: { path: '/recommend/budget', screen: BudgetCalculatorScreen },
  RecommendationFilter: { path: '/recommend/filters', screen: RecommendationFilterScreen },
  RecommendationFilterSearchListing: { path: '/recommend/filter/search/list', screen: RecommendationListingScreen },
  CarSearch: { path: '/car-search', screen: CarSearchScreen },
  NotFound: { path: '*', screen: CarFinanceHomeScreen },
} satisfies RouteTable;
