/*
 * Works out which car variants a customer can pay for from a deposit, a monthly budget and a term
 * in years. The variants are priced afresh for each request, and the answer is one page of those
 * that pass, with the count of them all.
 */
import { terms } from '../data/financing';
import { instalment, loanFor } from '../loans';
import { type Endpoint, type Fields, pageOf } from '../service';
import { variants } from './catalogue';

/**
 * A deposit that does not read as a number becomes NaN, fails the down payment comparison and
 * leaves no car.
 */
function affordable(body: Fields) {
  const [deposit, budget, years] = [body.customerDeposit, body.monthlyInstallment, body.tenure].map(Number) as [
    number,
    number,
    number,
  ];
  return variants.flatMap((one) => {
    // A loan below the least that is lent is raised to it, and the instalment is reckoned on the
    // raised sum.
    const loan = Math.max(loanFor(one.price, deposit), terms.minLoanAmount);
    // Rounded up before it meets the budget: 20,000.2 becomes 20,001 and misses a budget of
    // 20,000.
    const monthlyInstallment = Math.ceil(instalment(loan, years));
    const isPaid = deposit >= (one.price * terms.minDownPaymentPercentage) / 100;
    if (!isPaid || loan > terms.maxLoanAmount || monthlyInstallment > budget) return [];
    return {
      carId: one.carId,
      carName: one.carName,
      carVariantId: one.id,
      carVariantName: one.name,
      completeName: one.completeName,
      carVariantPrice: one.price,
      manufacturerName: one.manufacturerName,
      manufacturerLogoUrl: one.manufacturerLogoUrl,
      monthlyInstallment,
      carImageUrl: one.carImageUrl,
    };
  });
}

/** New cars for a deposit and an instalment. */
export const suggestionEndpoints: Endpoint[] = [
  {
    name: 'cars/suggestions',
    path: 'sdk-api/v1/calculator/suggest/car/plan',
    answer: ({ body }) => {
      const records = affordable(body);
      return { total: records.length, records: pageOf(records, body) };
    },
  },
];
