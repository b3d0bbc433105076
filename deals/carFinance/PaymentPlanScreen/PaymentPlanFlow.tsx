import { Steps } from '../kit/Steps';
import { LoanFinancial } from './LoanFinancial';
import { LoanPeriod } from './LoanPeriod';
import { ReviewPlan } from './ReviewPlan';

const steps = { LoanPeriod, LoanFinancial, ReviewPlan };

/** Makes a plan for the chosen car. */
export const PaymentPlanFlow = () => <Steps steps={steps} />;
