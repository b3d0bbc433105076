/*
 * Follows a deal from a raw record to the screen that redeems it: readDeal types the record,
 * redemptionDetailsOf lays its settings over those of the place, and redemptionRoute picks the
 * route and params.
 */
import { readDeal } from './record';
import { redemptionDetailsOf, redemptionRoute } from './redemption';

/**
 * The two ids differ, so an expected `dealId: 1` shows that the route carries `originalDealId`,
 * not 9.
 */
const deal = {
  dealId: 9,
  originalDealId: 1,
  title: 'Tea',
  targetEntityId: 2,
  targetEntityName: 'Chai',
  sourceEntityId: 3,
};

// After the name come the place's settings, the deal's settings and its `metaData`. In the last
// row "code" replaces "qr", and entityId 8 beats the deal's 2 because redemptionRoute spreads the
// settings last.
test.each<[string, object, object, object, string, object]>([
  ['an online address', {}, { onlineRedemptionURL: 'https://a.example' }, {}, 'dealRedemptionOnline', { dealId: 1 }],
  [
    'an emptied one',
    { onlineRedemptionURL: 'https://a.example' },
    { onlineRedemptionURL: '' },
    {},
    'dealRedemption',
    {},
  ],
  [
    'a nulled one',
    { onlineRedemptionURL: 'https://a.example' },
    {},
    { onlineRedemptionURL: null },
    'dealRedemption',
    {},
  ],
  [
    'the partner',
    { partner: 'VOUCH' },
    { onlineRedemptionURL: 'https://a.example' },
    {},
    'dealRedemptionVouch',
    { dealId: 1, dealTitle: 'Tea', entityId: 2, entityName: 'Chai' },
  ],
  [
    'settings named like a parameter',
    { type: 'qr', getBillAmount: false },
    { type: 'code' },
    { entityId: 8, getBillAmount: 'true' },
    'dealRedemption',
    { dealId: 1, entityId: 8, sourceEntityId: 3, type: 'code', getBillAmount: true },
  ],
])('%s decides how a deal is redeemed', (_, own, redemptionDetails, metaData, routeName, params) => {
  const read = readDeal({ ...deal, redemptionDetails, metaData });
  if (!read) throw new Error('The deal is unreadable');
  const details = redemptionDetailsOf({ redemptionDetails: { ...own } }, read);
  // toMatchObject ignores params that a row doesn't list, so `{}` checks the route name alone.
  expect(redemptionRoute(read, details)).toMatchObject({ routeName, params });
});
