/*
 * Walks a browser page through the deals area as a customer meets it inside the host app: opening
 * it, choosing a city, leaving it, losing the connection and changing members. The journeys act on
 * what the screen shows, then compare traces that the screen can't show: the address and history
 * length from `place`, the stored city from `cityOf`, and the requests the server recorded, from
 * `asked`. Order matters in the set-up: a server switch, a position or a loss of connection has to
 * be in place before the step that should meet it.
 */
import { deepEqual, equal, match } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { BANK_CLIENT } from '../sandbox/deals/data/configuration';
import { signIn, signOut, startHome, startSignedIn } from './support/app';
import { member, openDeals, openDealsAt } from './support/deals';
import { pressable, text } from './support/find';
import { fill, journey, press, see } from './support/journey';
import type { Server } from './support/server';

const CHOICE = 'Search the nearby places and offers in your city';
const HOME = 'Search best discounts here';
const SIGN_IN = 'deals/signIn';
const CITIES = 'deals/cities';

/**
 * Needs the city choice on screen. It returns once the home is shown, so a caller can go on to
 * read the stored city or press Back.
 */
async function chooseLahore(page: Page): Promise<void> {
  await fill(page, 'Search your city here', 'lah');
  await text(page, 'Lahore, Pakistan').click(); // the tile of the popular city has its name and country apart
  await see(page, HOME);
}

/**
 * `history.length` also counts entries that lie ahead, so going back does not lower it. The
 * address tells where the page stands, the count whether something was added.
 */
const place = (page: Page) => page.evaluate(() => ({ url: location.href, entries: history.length }));
/**
 * With nothing stored the result is undefined, despite the declared type, and the comparison fails
 * plainly. Without the '{}' the parse would give null, and reading `city` from it would throw
 * inside the page.
 */
const cityOf = async (page: Page): Promise<string> =>
  page.evaluate(() => JSON.parse(localStorage.getItem('brk/deals/location') ?? '{}').city);

journey(
  'a customer chooses a city by typing, once, and comes back to the host as it was',
  async ({ page }) => {
    await startHome(page);
    await press(page, 'Contact Us');
    await press(page, 'Back');
    // Read right before the area opens, so the comparison after Back is with the host as the
    // customer left it.
    const { url } = await place(page);
    await openDeals(page);
    await see(page, CHOICE);
    await chooseLahore(page);
    await press(page, 'Back');
    await pressable(page, 'Menu').waitFor();
    equal((await place(page)).url, url);
    // The reload empties the page's memory. Landing on the home without a new choice therefore
    // shows that the city came from storage.
    await page.reload();
    await openDeals(page);
    await see(page, HOME);
    equal(await cityOf(page), 'Lahore');
  },
  { seconds: 150 }, // more time, since the app starts twice
);

journey(
  'the deals area that cannot be loaded says so, with another try, and a reload comes back to it',
  async (tools) => {
    const { page, offline } = tools;
    await startHome(page);
    await press(page, 'Products');
    await press(page, 'Back');
    await page.waitForTimeout(3500); // until the host has loaded its other parts ahead
    await offline();
    await openDeals(page);
    await see(page, 'This could not be opened');
    // The connection has to be back before the retry, or the same failure would show again.
    await offline(false);
    await press(page, 'Try again');
    await see(page, CHOICE);
    // Taken while the area is open. The reloads must add no entry, and after going back the
    // address must still be this one, so the area and the host page under it share an address.
    const { url, entries } = await place(page);
    for (let time = 0; time < 2; time++) {
      await page.reload();
      await see(page, CHOICE);
    }
    deepEqual(await place(page), { url, entries });
    await page.goBack();
    await pressable(page, 'Menu').waitFor();
    equal((await place(page)).url, url);
  },
  { seconds: 150 },
); // more time, since the app starts three times

journey("the browser's Back closes the deals area and leaves the host where it was", async ({ page }) => {
  await startHome(page);
  await press(page, 'Products');
  // Read on the Products page but compared after the area has closed, so the address has to be the
  // same in both places. With 3 entries here, the last check expects 4.
  const { url, entries } = await place(page);
  await press(page, 'Back');
  await openDeals(page);
  await see(page, CHOICE);
  await page.goBack();
  await pressable(page, 'Menu').waitFor();
  deepEqual(await place(page), { url, entries: entries + 1 }); // the entry of the closed area lies ahead
});

journey('a link of the host closes the deals area, and Back from its page leads home', async ({ page, deepLink }) => {
  await startHome(page);
  await openDeals(page);
  await see(page, CHOICE);
  await deepLink('varnellife://feedback');
  await see(page, 'Feedback');
  // Back from the linked page must skip the deals area, which was open when the link came.
  await page.goBack();
  await see(page, 'Get Started');
});

journey('who keeps their position to themselves chooses a city by hand', async ({ page }) => {
  await startHome(page);
  await openDeals(page);
  // No geolocation permission was granted in this journey, so the browser refuses and the area has
  // to explain itself.
  await press(page, 'Detect Automatically');
  await see(page, /^Your browser keeps your location/);
  await press(page, 'Go Back');
  await press(page, 'Karachi, Pakistan');
  await see(page, HOME);
  equal(await cityOf(page), 'Karachi');
});

journey('a position leads to its city, or to the word that it is not served', async ({ page, context }) => {
  await context.grantPermissions(['geolocation']);
  await context.setGeolocation({ latitude: 30.18, longitude: 66.98 });
  await startHome(page);
  await openDeals(page);
  await press(page, 'Detect Automatically');
  await see(page, 'Sorry we are currently not operating in Quetta, Pakistan.');
  await press(page, 'Back');
  // The permission still holds for the context, so a new position is enough. The area was closed
  // before and is opened afresh, which makes it ask for the position again.
  await context.setGeolocation({ latitude: 17.38, longitude: 78.48 });
  await openDeals(page);
  await press(page, 'Detect Automatically');
  await see(page, HOME);
  deepEqual(
    await page.evaluate(() => JSON.parse(localStorage.getItem('brk/deals/location') ?? '{}').country),
    'India', // where there is a Hyderabad too
  );
});

journey('offline is told, and passes without a trace', async ({ page, offline }) => {
  await startHome(page);
  await openDeals(page);
  // Typed before the connection goes and not again afterwards: the customer carries on from here
  // once it returns.
  await fill(page, 'Search your city here', 'hyd');
  await offline();
  await see(page, 'Oops, your connection seems off...');
  await offline(false);
  await press(page, 'Hyderabad, India');
  await see(page, HOME);
});

journey('a first start that fails can be tried again or left', async ({ page, server }) => {
  // Two failures, one for each opening: the first is left with Go Back, the second is answered
  // with Try again, and that third request gets the real configuration.
  await server.switches({ path: 'deals/configuration', mode: 'http500', times: 2 });
  await startHome(page);
  await openDeals(page);
  await see(page, 'The discounts could not be loaded.');
  await press(page, 'Go Back');
  await openDeals(page);
  await press(page, 'Try again');
  await see(page, CHOICE);
});

/** What the SDK's services were asked since the last call, by name. */
async function asked(server: Server, name = '') {
  // The name is matched by its beginning. The default, an empty one, lets through all requests
  // under '/brisko/', even those without a name.
  const { requests } = await server.state();
  return requests.filter((one) => one.path.startsWith('/brisko/') && (one.name ?? '').startsWith(name));
}

journey('the next customer is never taken for the one before', async ({ page, server }) => {
  // Listening starts before the sign-in, because the response may arrive during it and a later
  // wait would miss it.
  const detail = page.waitForResponse(/\/public\/qv2\/detail/, { timeout: 60_000 });
  detail.catch(() => {}); // if the journey ends earlier, its own fault is reported
  await startSignedIn(page, 'sana@example.com');
  const sana = await (await detail).text();
  await openDeals(page);
  await chooseLahore(page);
  await press(page, 'Back');
  // If no sign-in was sent, `first` is undefined and the match fails as well.
  const [first] = await asked(server, SIGN_IN);
  match(JSON.stringify(first?.body), /"associations":"3"/);
  await signOut(page);

  // Another member, whom the service turns away.
  await server.switches(
    {
      path: '/public/qv2/detail',
      mode: 'answer',
      answer: JSON.parse(sana.replaceAll('sana@example.com', 'zoya@example.com')),
    },
    { path: SIGN_IN, mode: 'http500' },
  );
  // A stored Lahore would open its home at once, and the city choice looked for below would not
  // appear.
  await page.evaluate(() => localStorage.removeItem('brk/deals/location'));
  // Marks where the second member's requests begin, so that the slice below leaves out those of
  // the first.
  const before = (await asked(server)).length;
  await signIn(page, 'ayesha@example.com');
  await openDeals(page);
  await see(page, 'Popular Cities');
  await pressable(page, 'Karachi, Pakistan').waitFor();
  await press(page, 'Back');
  const second = (await asked(server)).slice(before);
  // The id follows the address in the prepared detail answer, not the one typed at sign-in. The
  // single element also means that the refused sign-in was not sent twice.
  deepEqual(
    second.filter(({ name }) => name === SIGN_IN).map(({ body }) => (body as { userId: string }).userId),
    ['zoya@example.com-conventional'],
  );
  equal(second.filter(({ name }) => name === CITIES).length, 1);
  // The set must hold exactly undefined: one token left over from the first member would add a
  // second value, and no '/main/' request at all would leave the set empty. Both fail.
  const tokens = second.filter(({ path }) => path.includes('/main/')).map(({ headers }) => headers.authorization);
  deepEqual(new Set(tokens), new Set([undefined]));
});

journey('the partner bank has screens of its own', async ({ page }) => {
  // `brkc` comes after the spread and so replaces the member's own value. The route names a city,
  // so the home appears without a choice.
  await openDealsAt(page, 'brisko://karachi', { ...member, brkc: BANK_CLIENT });
  await see(page, HOME);
  await text(page, /^Restaurants$/).click();
  await see(page, 'Open Now'); // a bar above the list, where others have a button over it
  await text(page, 'Burger Yard').click();
  await see(page, 'Our Offers');
  await press(page, 'Back');
  await see(page, 'The Brass Handi');
});

journey('a sign-in to the deals that takes long leaves a way back', async ({ page, server }) => {
  await startSignedIn(page, 'sana@example.com');
  // Set after the host's sign-in and before the area opens. The answer is held for 30 seconds, so
  // Go Back has to work while the request is still pending.
  await server.switches({ path: SIGN_IN, mode: 'slow', ms: 30_000, times: 1 });
  await openDeals(page);
  await press(page, 'Go Back');
  await pressable(page, 'Menu').waitFor();
});
