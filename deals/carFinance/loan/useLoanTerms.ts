import { useCarVariants } from '../catalogue';
import { getLoanWithinPrice, getTenures, isSound, type LoanCalculations, type LoanInputs } from './calculations';
import { calculatorConfigs, financialEligibility } from './domains';
import { useFinancing } from './useFinancing';

/** Everything that a loan is calculated from. As long as some of it is missing, there is nothing to calculate. */
export function useLoanTerms() {
  const { journey, product, fieldsWith, termsFieldsWith, ...products } = useFinancing();
  const { carId, carVariantId } = journey;
  const { selectedVariant, ...variants } = useCarVariants({ carId, carVariantId });
  const terms = calculatorConfigs.useEntry(termsFieldsWith());
  const { data: eligibility } = financialEligibility.useEntry(fieldsWith());
  const { configuration } = terms.data;
  const hasCar = Boolean(selectedVariant) || !carVariantId; // a used car is in no catalogue
  const given = configuration &&
    eligibility &&
    hasCar && {
      selectedCalculator: configuration,
      selectedVariant,
      financialEligibility: eligibility,
      userFinancialState: journey,
    };

  /** The figures of a loan. Without a `tenure`, in years, that of the customer's plan counts. */
  const calculate = ({ tenure = journey.tenure, ...inputs }: LoanInputs & { tenure?: number } = {}) => {
    const calculated = given && tenure ? getLoanWithinPrice({ ...given, inputs, TENURE: tenure }) : undefined;
    return calculated && product && { ...calculated, calculatorId: product.id, calculatorName: product.name };
  };

  /**
   * The figures of a loan that can be applied for, else nothing. A deposit that has become too small is raised to the
   * least.
   */
  const planFor = (inputs: Parameters<typeof calculate>[0] = {}): LoanCalculations | undefined => {
    const { customerDeposit } = inputs;
    const least = customerDeposit && calculate(inputs)?.minimumCustomerDeposit;
    const plan = calculate(least ? { ...inputs, customerDeposit: Math.max(customerDeposit, least) } : inputs);
    return plan && isSound(plan) ? plan : undefined;
  };

  /** The shortest and the longest period in which the customer can pay a loan back; nothing when there is none. */
  const findPeriods = () => {
    if (!given) return;
    const { minimumTenure, maximumTenure } = getTenures(given);
    for (let years = minimumTenure; years <= maximumTenure; years += 1) {
      const loan = calculate({ tenure: years });
      if (loan) return { least: Math.max(years, loan.personalMinimumTenure), most: maximumTenure };
    }
  };

  const sources = [products, terms, variants];
  const failed = sources.find(({ error }) => error);
  return {
    journey,
    selectedVariant,
    eligibility,
    configuration,
    calculate,
    planFor,
    findPeriods,
    fetching: sources.some(({ fetching }) => fetching),
    error: failed?.error,
    reload: (failed ?? terms).reload,
  };
}

export type LoanTerms = ReturnType<typeof useLoanTerms>;
