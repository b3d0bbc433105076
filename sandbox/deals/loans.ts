/*
 * Works out what a car loan costs and who can get one, and keeps the applications. Calculation and
 * check share the same formulas: the instalment of an application is worked out again from its
 * price, deposit, insurance rate and tenure, and refused if it differs. Accepted applications go
 * into the world, marked with an owner, by which the list finds them again.
 */
import { variants } from './carFinance/catalogue';
import { insurancePlans, products, questionsFor, sampleIncomes, terms } from './data/financing';
import { type Endpoint, type Fields, pageOf, Refusal, text } from './service';
import type { World } from './state';

/**
 * A missing or unreadable value counts as 0, so a form that is half filled in still gives a
 * number.
 */
const amount = (value: unknown) => Number(value) || 0;

/** What an applicant can pay a month. */
const payable = (body: Fields) =>
  amount(body.monthlyIncome) * 0.5 -
  amount(body.existingAutoLoanInstallment) -
  amount(body.existingLoanInstallment) -
  amount(body.creditCardLimit) * 0.05;

/** What is paid back each month. */
export const instalment = (loan: number, years: number) =>
  (loan * (1 + (terms.interestRate * years) / 100)) / (12 * years);

/** The loan that a car needs beside a deposit. */
export const loanFor = (price: number, deposit: number, insuranceRate = terms.defaultInsuranceRate) =>
  price * (1 + insuranceRate / 100) + terms.bankCharges + terms.documentCharges - deposit;

/**
 * Asks one question at a time: the first whose key is absent from the body, until all are
 * answered. Just the one sample income leads to questions.
 */
const openQuestion = (body: Fields) =>
  amount(body.monthlyIncome) === sampleIncomes.questioned
    ? questionsFor(Boolean(body.carVariantId)).find(({ key }) => body[key] === undefined)
    : undefined;

function eligibility(body: Fields) {
  const { minTenure, maxTenure, minLoanAmount, maxLoanAmount } = terms;
  // Who buys a car pays a fifth of it themselves.
  const maximumLoanAmount = body.carPrice ? amount(body.carPrice) * 0.8 : maxLoanAmount;
  // The smallest loan over the longest tenure has the lowest instalment on offer; if even that is
  // more than payable, nothing fits. With an income of 100,000, a car instalment of 10,000,
  // another of 5,000 and a card limit of 200,000, payable is 50,000 - 10,000 - 5,000 - 10,000 =
  // 25,000.
  const refused =
    amount(body.monthlyIncome) === sampleIncomes.refused ||
    maximumLoanAmount < minLoanAmount ||
    instalment(minLoanAmount, maxTenure) > payable(body) ||
    body.yearsEmployed === 0 ||
    amount(body.engineDisplacement) > 2000;
  if (refused) return { isEligible: false };
  // Asked only once nothing speaks for a refusal; the limits are sent when no question is left.
  const missingCriteria = openQuestion(body);
  return missingCriteria ? { missingCriteria } : { isEligible: true, minTenure, maxTenure, maximumLoanAmount };
}

/** The figures of an application must be those of the bank's own formulas. */
function checkFigures(application: Fields) {
  const price = amount(application.carPrice);
  const deposit = amount(application.customerDeposit);
  const years = amount(application.tenure);
  const rate = amount(application.insuranceRate) || terms.defaultInsuranceRate;
  const loan = loanFor(price, deposit, rate);
  // A difference of up to 2 is let through, so a rounded instalment still passes.
  const isOff = Math.abs(instalment(loan, years) - amount(application.monthlyInstallment)) > 2;
  // A known car brings its own longest tenure; for others the general one holds.
  const { maxTenure } = variants.find(({ id }) => id === application.carVariantId) ?? terms;
  if (!(price > 0 && deposit > 0) || years < terms.minTenure || years > maxTenure || isOff)
    throw new Refusal('The figures don’t belong together');
  const insurance = Object.values(insurancePlans)
    .flat()
    .find(({ name }) => name === application.insurerName);
  // An insurer that isn't found has no rate and fails here too.
  if (insurance?.insuranceRate !== rate) throw new Refusal('There is no such insurance at this rate');
  if (loan < terms.minLoanAmount - 2 || loan > terms.maxLoanAmount + 2) throw new Refusal('No such loan is given');
}

/** Customers of the hosts by their identity numbers: who applied with the number is followed by the host's id. */
const identities: Record<string, string> = { '4210112345671': 'car-buyer' };
/**
 * Dashes are dropped just for the lookup; an identifier without an entry is itself the owner.
 */
const ownerOf = (identifier: unknown) => identities[text(identifier).replaceAll('-', '')] ?? text(identifier);

/** Financing: what it costs, who gets it, and the applications for it. */
export const loanEndpoints = (world: World): Endpoint[] => [
  { name: 'cars/calculators', path: 'sdk-api/v1/calculator', answer: () => products },
  {
    name: 'cars/insurance',
    path: 'sdk-api/v1/insurance',
    // Everything but CONVENTIONAL, a missing filter included, gets the ISLAMIC plans.
    answer: ({ body }) =>
      insurancePlans[(body.filters as Fields)?.type === 'CONVENTIONAL' ? 'CONVENTIONAL' : 'ISLAMIC'],
  },
  {
    name: 'cars/configuration',
    path: 'sdk-api/v1/calculator/configuration',
    answer: ({ body }) => {
      const product = products.find(({ id }) => id === body.calculatorId);
      if (!product) throw new Refusal('There is no such financing');
      const missingCriteria = openQuestion(body);
      return missingCriteria
        ? { missingCriteria }
        : { configuration: { id: product.id, name: product.name, ...terms } };
    },
  },
  {
    name: 'cars/eligibility',
    path: 'sdk-api/v1/calculator/check/eligibility',
    answer: ({ body }) => eligibility(body),
  },
  {
    name: 'cars/apply',
    path: 'sdk-api/v1/loan/application/submit',
    answer: ({ body }) => {
      const owner = ownerOf(body.userIdentifier);
      const application = (body.loanApplication ?? {}) as Fields;
      if (!owner) throw new Refusal('Who applies?');
      checkFigures(application);
      const now = new Date().toISOString();
      // The id follows from the length of the list, so no application may be taken out of it, or a
      // number would be given twice.
      const record = { id: 70_001 + world.applications.length, createdAt: now, updatedAt: now, ...application };
      // Put in front, so the list of applications is newest first.
      world.applications.unshift({ owner, record });
      return { id: record.id };
    },
  },
  {
    name: 'cars/applications',
    path: 'sdk-api/v1/loan/application',
    answer: ({ body }) => {
      // The same ownerOf as on applying, so what was sent in with a listed identity number is also
      // found under the host's id.
      const own = world.applications.filter(({ owner }) => owner === ownerOf(body.userIdentifier));
      return { records: pageOf(own, body).map(({ record }) => record) };
    },
  },
];
