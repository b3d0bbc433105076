import { clamp } from '../../../platform/clamp';
import { useCar, useCarVariants } from '../catalogue';
import { getLoanWithinPrice, getTenures, isSound, type LoanCalculations, type LoanInputs } from './calculations';
import { calculatorConfigs, financialEligibility, insurance } from './domains';
import { useFinancing } from './useFinancing';

const isGone = (offered: { id: number }[], chosen?: number) =>
  chosen !== undefined && offered.length > 0 && !offered.some(({ id }) => id === chosen);

/** Everything that a loan is calculated from. As long as some of it is missing, there is nothing to calculate. */
export function useLoanTerms() {
  const { journey: answers, product, fieldsWith, termsFieldsWith, ...products } = useFinancing();
  const { carId, carVariantId, carPrice, loanType = 'conventional', insuranceId } = answers;
  const insurances = insurance.useEntry(insuranceId === undefined ? null : { loanType });
  // The insurance's rate may have changed since it was chosen.
  const { insuranceRate } = insurances.data.find(({ id }) => id === insuranceId) ?? answers;
  const stored = { ...answers, insuranceRate };
  const { selectedVariant, ...variants } = useCarVariants({ carId, carVariantId });
  const gone: 'financing' | 'insurance' | 'car' | undefined = isGone(products.products, answers.calculatorId)
    ? 'financing'
    : isGone(insurances.data, insuranceId)
      ? 'insurance'
      : isGone(variants.data, carVariantId)
        ? 'car'
        : undefined;
  const terms = calculatorConfigs.useEntry(termsFieldsWith());
  const { data: eligibility, reload: checkAgain } = financialEligibility.useEntry(fieldsWith());
  const { car, reload: reloadCar } = useCar({ carId, carVariantId });
  const hasNewPrice = Boolean(car?.price && car.id === carVariantId && car.price !== carPrice);
  const { configuration } = terms.data;
  const hasCar = Boolean(selectedVariant) || !carVariantId; // a used car is in no catalogue
  const given = configuration &&
    eligibility &&
    eligibility.isEligible !== false &&
    !hasNewPrice && // a plan for the old price would be refused
    hasCar && {
      selectedCalculator: configuration,
      selectedVariant,
      financialEligibility: eligibility,
      userFinancialState: stored,
    };

  const periods = given && getTenures(given);
  // A loan period that is no longer offered gives way to the nearest one that is.
  const tenure =
    periods && stored.tenure ? clamp(stored.tenure, periods.minimumTenure, periods.maximumTenure) : stored.tenure;
  const journey = { ...stored, tenure };

  /** The figures of a loan. Without a `tenure`, in years, that of the customer's plan counts. */
  const calculate = ({ tenure: years = tenure, ...inputs }: LoanInputs & { tenure?: number } = {}) => {
    const calculated = given && years ? getLoanWithinPrice({ ...given, inputs, TENURE: years }) : undefined;
    return calculated && product && { ...calculated, calculatorId: product.id, calculatorName: product.name };
  };

  /**
   * The figures of a loan that can be applied for, else nothing. A deposit that has become too small or too large
   * gives way to the nearest possible one.
   */
  const planFor = (inputs: Parameters<typeof calculate>[0] = {}): LoanCalculations | undefined => {
    const { customerDeposit } = inputs;
    const { minimumCustomerDeposit: least = 0, maximumCustomerDeposit: most = 0 } = calculate(inputs) ?? {};
    const possible = customerDeposit && Math.max(least, most > 0 ? Math.min(customerDeposit, most) : customerDeposit);
    const plan = calculate({ ...inputs, customerDeposit: possible });
    return plan && isSound(plan) ? plan : undefined;
  };

  /** The shortest and the longest period in which the customer can pay a loan back; nothing when there is none. */
  const findPeriods = () => {
    if (!periods) return;
    const { minimumTenure, maximumTenure } = periods;
    for (let years = minimumTenure; years <= maximumTenure; years += 1) {
      const loan = calculate({ tenure: years });
      if (loan) return { least: Math.max(years, loan.personalMinimumTenure), most: maximumTenure };
    }
  };

  const sources = [products, terms, variants, insurances];
  const failed = sources.find(({ error }) => error);
  return {
    journey,
    /** What the customer has chosen and the bank no longer offers. */
    gone,
    hasNewPrice,
    selectedVariant,
    eligibility,
    configuration,
    calculate,
    planFor,
    findPeriods,
    fetching: sources.some(({ fetching }) => fetching),
    error: failed?.error,
    reload: () => {
      (failed ?? terms).reload();
      if (failed === terms) products.reload(); // a way of financing that is gone has no terms
    },
    /** Asks for all that the bank may have changed since the plan was made. */
    renew: () => {
      for (const { reload } of sources) reload();
      checkAgain();
      reloadCar();
    },
  };
}

export type LoanTerms = ReturnType<typeof useLoanTerms>;
