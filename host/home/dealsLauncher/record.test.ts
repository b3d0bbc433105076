import type { CurrentUser } from '../../account/authentication/types';
import { customerFields, type DealsCustomer, gateOf } from './record';

const signedIn = (conventionalTier: number | string, islamicTier: number | string = 0) =>
  ({
    userId: 'sana@example.com',
    subscriberId: '50123',
    status: { vantor: { conventionalTier, islamicTier } },
  }) as CurrentUser;

const member = { isVantor: true, isActiveVantor: true };
const hotline = 'tel:021111826867';

test.each<[string, DealsCustomer, string, string, RegExp]>([
  [
    'a guest',
    { user: {}, appType: 'conventional' },
    'NON_LOGIN',
    'varnellife://signIn',
    /VANTOR clients\. .*"Sign-in"/,
  ],
  ['a takaful guest', { user: {}, appType: 'islamic' }, 'NON_LOGIN', 'varnellife://signIn', /VANTOR participants\./],
  ['no member', { user: signedIn(0), appType: 'conventional' }, 'NON_VANTOR', hotline, /upgrade .* become VANTOR/],
  [
    'an inactive member',
    { user: signedIn(3), appType: 'islamic', isVantor: true },
    'INACTIVE_VANTOR',
    hotline,
    /status is inactive/,
  ],
  [
    'a takaful member',
    { user: signedIn(0, 2), appType: 'islamic', ...member },
    'ACTIVE_VANTOR',
    hotline,
    /contribution/,
  ],
  ['no family chosen yet', { user: {} }, 'ACTIVE_VANTOR', hotline, /premium slab/],
])('%s', (_, customer, status, nextRoute, message) => {
  expect(gateOf(customer)).toEqual({ status, nextRoute, alertMessage: expect.stringMatching(message) });
});

const conventional = 'sana@example.com-conventional';
const entitled = {
  user: { id: conventional },
  userId: conventional,
  enableRedemption: true,
  showAllAssociatedDeals: true,
  partnerUserId: '50123',
};
test.each<[string, DealsCustomer, object]>([
  ['an active member', { user: signedIn(3), appType: 'conventional', ...member }, { ...entitled, associations: '3' }],
  ['a tier without a card', { user: signedIn(5), appType: 'conventional', ...member }, entitled],
  [
    'no tier, sent as text',
    { user: signedIn('0'), appType: 'conventional', ...member },
    { user: { id: conventional } },
  ],
  [
    'a tier of the other family',
    { user: signedIn(3), appType: 'islamic', ...member },
    { user: { id: 'sana@example.com-islamic' } },
  ],
  [
    'an inactive member',
    { user: signedIn(3), appType: 'conventional', isVantor: true },
    { user: { id: conventional } },
  ],
  ['a guest after a member', { user: {}, appType: 'conventional', ...member }, {}],
])('%s gets what redeeming needs, or none of it', (_, customer, fields) => {
  expect(customerFields(customer)).toEqual(fields);
});
