/*
 * Pins the order of the menu rows that guests and customers get to see.
 */
import { sortedMenuItems } from './menuItems';

const order = (isLoggedIn: boolean) =>
  sortedMenuItems(isLoggedIn)
    .filter(({ isAuthenticate }) => isLoggedIn || !isAuthenticate)
    .map(({ id }) => id)
    .join(' ');

test('the menu keeps its order through sign-ins and sign-outs', () => {
  const guest = 'about products rewards needAnalysis notifications contact privacy taxSaving';
  const customer =
    'rewards payPremium payViaBankScreen serviceRequest report shipmentTracker claim products taxSaving needAnalysis contact about notifications privacy';
  // The flag alternates because an earlier call must not affect a later one. `products` and
  // `taxSaving` share a customer place, so their order here rests on the table.
  expect([true, false, true, false].map(order)).toEqual([customer, guest, customer, guest]);
});
