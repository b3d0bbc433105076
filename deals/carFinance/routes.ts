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
/** Links are matched in this order, the first match wins. A screen without a path can't be reached by a link. */
export const carFinanceRoutes = {
  Home: { path: '/', title: 'Car Finance', screen: CarFinanceHomeScreen },
  Eligibility: { path: '/eligibility', title: 'Eligibility', screen: EligibilityScreen },
  FinancingEligibility: { path: '/financial-eligibility', title: 'Financing', screen: FinancingEligibilityScreen },
  LeadGeneration: { path: '', title: 'Loan Application', screen: LeadGenerationScreen },
  UsedCarDetails: { path: '/used-car-details', title: 'Used Car', screen: UsedCarDetailsScreen },
  CarSelection: { path: '/car-selection', title: 'Choose a Car', screen: CarSelectionScreen },
  CarDetail: { path: '/car/:carId/:carVariantId', title: 'Car', screen: CarDetailScreen },
  ApplicationTracking: { path: '/tracking', title: 'Your Applications', screen: ApplicationTrackingScreen },
  Panorama: { path: '/interior/:carId', title: 'Interior', screen: PanoramaScreen },
  Exterior360: { path: '/exterior/:carId', title: 'Exterior', screen: Exterior360Screen },
  CarGallery: { path: '/gallery/:carId', title: 'Pictures', screen: CarGalleryScreen },
  PaymentPlan: { path: '/payment-plan', title: 'Payment Plan', screen: PaymentPlanScreen },
  CarRecognition: { path: '/merrow', title: 'Recognise a Car', screen: CarRecognitionScreen },
  RecommendationHome: { path: '/recommend', title: 'Find a Car', screen: RecommendationHomeScreen },
  BudgetCalculator: { path: '/recommend/budget', title: 'Budget', screen: BudgetCalculatorScreen },
  RecommendationFilter: { path: '/recommend/filters', title: 'Filters', screen: RecommendationFilterScreen },
  RecommendationFilterSearchListing: {
    path: '/recommend/filter/search/list',
    title: 'Cars for You',
    screen: RecommendationListingScreen,
  },
  CarSearch: { path: '/car-search', title: 'Search', screen: CarSearchScreen },
  NotFound: { path: '*', title: 'Car Finance', screen: CarFinanceHomeScreen },
} satisfies RouteTable;
