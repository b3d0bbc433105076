import { deepEqual, equal, match } from 'node:assert/strict';
import { chooseFamily } from './support/app';
import { catchLinks, member, openDeals, openDealsAt } from './support/deals';
import { pressable, text } from './support/find';
import { journey, openApp, press, see, seeNot } from './support/journey';

journey('a place tells about itself, and how to reach it', async ({ page }) => {
  const links = await catchLinks(page);
  await openDealsAt(page, 'brisko://karachi/detail/1003/The-Brass-Handi');
  await text(page, 'Show more').click();
  await see(page, /a call beforehand helps/);
  await text(page, 'Show less').click();
  await seeNot(page, /a call beforehand helps/);

  await press(page, 'Call');
  await text(page, /^\+92/).first().click();
  await press(page, 'Close');
  await press(page, 'Directions');
  const [call = '', way = '', ...others] = await links();
  match(call, /^tel:\+92/);
  match(way, /destination=24\.\d+,6\d\.\d+&travelmode=driving$/);
  deepEqual(others, []);

  await pressable(page, 'Photo 3').scrollIntoViewIfNeeded();
  const names = page.getByRole('heading', { name: 'The Brass Handi', exact: true }).filter({ visible: true });
  await names.nth(1).waitFor(); // the header has come in
  await press(page, 'Photo 3');
  await see(page, '3 / 7');
  await press(page, 'Back');
  await names.nth(1).waitFor();
  await press(page, 'Check Now');
  await pressable(page, 'Check Now').waitFor({ state: 'hidden' });
  await press(page, 'Back');
  await pressable(page, 'Check Now').waitFor();
});

journey('from a place to another like it, and to what it offers everybody', async ({ page, server }) => {
  await openDealsAt(page, 'brisko://karachi/detail/1001/Saffron-Angan');
  await see(page, 'You may also like');
  await press(page, '50% Tandoor Gali');
  await pressable(page, 'See All').waitFor();
  await see(page, 'A free dessert for the table');
  await press(page, 'See All');
  await text(page, 'Two mains for the price of one').click();
  await see(page, 'Tell the staff before you order.');
  const { requests } = await server.state();
  const asked = requests.filter(({ name }) => name === 'analytics/recommendations');
  deepEqual(
    asked.map(({ body }) => (body as { journey: string }).journey),
    ['1001', '1001,1002'],
  );
  equal(requests.filter(({ name }) => name === 'deals/entity').at(-1)?.headers.launcher, 'recommendation-1001');
});

journey('an offer that is used up says so, another one can be used', async ({ page }) => {
  await openDealsAt(page, 'brisko://karachi/detail/1002/Tandoor-Gali', member);
  await press(page, 'You have availed it!');
  await see(page, /You have redeemed this deal 2\s+times/);
  equal(await pressable(page, 'Avail Now').count(), 0);

  await openDealsAt(page, 'brisko://karachi/card-deal/1001/10010/30-off', member);
  await pressable(page, 'Avail Now').waitFor();
  equal(await pressable(page, 'Saddar').count(), 0);
  await press(page, 'Show More ....');
  await pressable(page, 'Saddar').waitFor();
});

journey('a guest who wants an offer is led to the sign-in of the host', async ({ page }) => {
  await openApp(page);
  await chooseFamily(page);
  await openDeals(page);
  await press(page, 'Karachi, Pakistan');
  await text(page, /^Restaurants$/).click();
  await press(page, 'Burger Yard');
  await text(page, 'Two burgers for the price of one').click();
  await see(page, 'Tell the staff before you order.');
  await press(page, 'Avail Now');
  await see(page, /Please "Sign-in" to avail this offer/);
  await press(page, 'Ok');
  await see(page, 'Continue with Google');
});

journey('an offer that could not be loaded is no expired one', async ({ page, server }) => {
  await server.switches({ path: 'deals/cardDeals', mode: 'http500', times: 1 });
  await openDealsAt(page, 'brisko://karachi/card-deal/1001/10010/30-off');
  await see(page, 'This offer could not be loaded.');
  await press(page, 'Try Again');
  await see(page, 'Tell the staff before you order.');
  await openDealsAt(page, 'brisko://karachi/card-deal/1001/7/gone');
  await see(page, 'This Deal is Expired');
  await openDealsAt(page, 'brisko://karachi/brand-offer/1001/7/gone');
  await see(page, 'This Deal is Expired');
});

journey('the newest offers, narrowed, lead to one that is for other cards', async ({ page }) => {
  await openDealsAt(page, 'brisko://karachi/recent-deals', member);
  await press(page, 'Filters');
  await text(page, 'With Bundled Deals').click();
  await press(page, 'Apply Filter');
  await seeNot(page, '35% off the whole bill');
  await text(page, 'Family platter for four').first().click();
  await see(page, 'Tell the staff before you order.');
  equal(await pressable(page, 'Avail Now').count(), 0);
  await press(page, 'Back');
  await press(page, 'Olive & Thyme 30%');
  await see(page, 'You may also like');
});
