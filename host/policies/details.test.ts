/*
 * Checks how raw records of the server become the values that the policy screens use. The benefit
 * and nominee tables call toPolicyDetail directly, and the premium table goes through the api with
 * a replaced global fetch. The last two tests cover a change of family in the proposals, first in
 * the reducer alone and then in a store with a slowed answer.
 */
import { toPolicyDetail } from './policyDetail';
import * as premium from './premiumDetail';
import * as proposals from './proposals';
import { startSession, until } from './testing';

/**
 * The lists are matched by position: the first sum belongs to Saver, the second to Accident.
 */
const riders = { OUTRIDERSNAME: 'Saver,Accident', OUTRIDERSTERM: '20,10', OUTRIDERSPREMIUM: '900,50' };

// The sums decide how many benefits there are. A third sum is kept without a plan, a bare number
// gives an empty list, and a missing field gives no list; in the last two cases the product is
// undefined although names are present.
test.each([
  [
    'two of each',
    '500,100',
    [
      ['500', 'Saver'],
      ['100', 'Accident'],
    ],
    'Saver',
  ],
  [
    'a sum without a name',
    '500,100,7',
    [
      ['500', 'Saver'],
      ['100', 'Accident'],
      ['7', undefined],
    ],
    'Saver',
  ],
  ['a bare number', 500, [], undefined],
  ['none', undefined, undefined, undefined],
])('benefits: %s', (_, OUTRIDERSSUMASSURED, expected, product) => {
  const { benefits, policyDetails } = toPolicyDetail({ policy: { ...riders, OUTRIDERSSUMASSURED } });
  expect(benefits?.map((one) => [one.sumAssured, one.mainPlan])).toEqual(expected);
  expect(policyDetails.product).toBe(product);
});

// Commas part the nominees and a spaced hyphen parts name from relation; numbering starts at 1.
test.each([
  [
    'Zahra - Daughter,Omar - Husband',
    [
      [1, 'Zahra', 'Daughter'],
      [2, 'Omar', 'Husband'],
    ],
  ],
  ['Zahra', [[1, 'Zahra', undefined]]],
  [null, undefined],
  [7, []],
])('nominees of %s', (OUTERNOMINEENAMERELATION, expected) => {
  const { nominees } = toPolicyDetail({ policy: { OUTERNOMINEENAMERELATION } });
  expect(nominees?.map((one) => [one.number, one.name, one.relationship])).toEqual(expected);
});

// Payable is gross less credit, so '900.00' and '150.50' give 749.5, and a credit of 1300 leaves
// -400. A credit of -1 deducts nothing and is not shown, while -2 instalments become 0.
test.each([
  // gross, credit, instalments: payable, credit shown, instalments shown
  [900, 150, 3, '750', '150', '3'],
  ['900.00', '150.50', '2', '749.5', '150.50', '2'],
  [900, -1, -2, '900', undefined, '0'],
  [900, 0, 0, '900', '0', '0'],
  [900, 1300, 1, '-400', '1300', '1'],
  ['n/a', 150, 1, undefined, '150', '1'],
])('premium of %s with a credit of %s', async (grossprem, credit, term, amountPayable, lessCreditBalance, due) => {
  const record = { grossprem, np1_creditbalance: credit, emaining_term: term, np2_totpremium: 1 };
  global.fetch = async () => new Response(JSON.stringify({ status: 'Y', policy: [record] }));
  const premiumDetail = await premium.api.fetch({ nphCode: 'N', policyId: 'P', appType: 'C' });
  expect(premiumDetail).toMatchObject({ lessCreditBalance, noOfInstalmentDue: due, amountPayable });
});

// The fetch for T has to clear the list of C, or P-1 would still stand beside the error.
test('proposals of one family never stand above the failure of the other', () => {
  const { reducer, initialState } = proposals.userProposals;
  const steps = [
    proposals.fetch({ appType: 'C' }),
    proposals.fetchSuccess({ data: [{ proposalNumber: 'P-1' }] }),
    proposals.fetch({ appType: 'T' }),
    proposals.fetchFailure({ error: 'None' }),
  ];
  expect(steps.reduce(reducer, initialState)).toEqual({ appType: 'T', fetching: false, error: 'None' });
});

test('after a change of the family the older answer is dropped', async () => {
  const { store, insurer } = await startSession();
  proposals.userProposals.register(store);
  // Slows the answer for C alone, so that it comes after the one for T. The wait for settled below
  // lets it arrive; without that wait the last check could pass before C had a chance to overwrite
  // the list.
  await insurer.switch({ path: '/public/client/C/proposals', mode: 'slow', ms: 40 });
  store.dispatch(proposals.fetch({ appType: 'C' }));
  store.dispatch(proposals.fetch({ appType: 'T' }));
  const numbers = () => proposals.selectUserProposalsDomain(store.getState()).data?.map((one) => one.proposalNumber);
  await until(numbers);
  await insurer.settled();
  expect(numbers()).toEqual(['P-T4410']);
});
