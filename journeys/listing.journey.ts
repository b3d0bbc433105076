/*
 * Walks through the lists of places in the deals area: categories, filters, search, failures,
 * nearness and smooth scrolling. Several journeys act on the page and then read the server's log
 * of requests, which tells what was asked for and how often. That log keeps growing and also holds
 * the lists of neighbouring categories, so checks narrow it by category, by sort type or by an
 * earlier count. The last journey measures the main thread's work from a browser trace.
 */
import { equal, match } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { pressable, text } from './support/find';
import { fill, journey, openApp, press, see, seeNot } from './support/journey';
import type { Server } from './support/server';

const LISTING = 'deals/listing';

/** Opens the deals area by itself, at a link of its own. */
async function openDeals(page: Page, link: string): Promise<void> {
  // The props travel as JSON in the query. They must be encoded, since the link inside can bring
  // its own question mark and ampersands, which would cut the value short.
  const props = { type: 'deals', brkc: 'sandbox', country: 'Pakistan', environment: 'production', initialRoute: link };
  await openApp(page, `/root/raradavad?props=${encodeURIComponent(JSON.stringify(props))}`);
}

/**
 * Reads the log afresh on each call, so a count taken before a step separates old requests from
 * new ones.
 */
const bodies = async (server: Server) =>
  (await server.state()).requests
    .filter(({ name }) => name === LISTING)
    .map(({ body }) => body as Record<string, unknown>);

journey('from the home into a category, to a place, and back to the list', async ({ page }) => {
  await openDeals(page, 'brisko://karachi');
  await text(page, /^Restaurants$/).click();
  await pressable(page, 'Restaurants').and(page.locator('[aria-selected=true]')).waitFor();
  // Wheel events go to whatever lies under the pointer, so the mouse has to be over the list
  // first.
  await pressable(page, 'Peshawari Dera').hover();
  await page.mouse.wheel(0, 2000);
  await press(page, 'Umber Sushi'); // while the list still moves: it is hidden when its movement ends
  await seeNot(page, 'Trending');
  await press(page, 'Back');
  await pressable(page, 'Umber Sushi').waitFor(); // the list stands where it was
  await press(page, 'Entertainment');
  await pressable(page, 'Pixel Arcade').waitFor();
});

journey('a filter comes off by its chip, and with it the chip’s bar', async ({ page, server }) => {
  await openDeals(page, 'brisko://karachi/places/_all/All?openNow=true&df=UPTO&dv=30-50');
  await see(page, 'Discount Range (30 - 50%)');
  await press(page, 'Remove Discount Range (30 - 50%)');
  await seeNot(page, /Discount Range/);
  await press(page, 'Remove Open Now');
  await see(page, 'Trending');
  await pressable(page, 'Kulfi Kahani').waitFor();
  // Requests for neighbouring categories would otherwise blur which one came first and which last.
  const asked = (await bodies(server)).filter(({ categoryId }) => categoryId === '_all');
  equal(asked[0]?.discountFlagValue, '30-50');
  // One check for both filters: a discountFlag left over shows up itself, and without one the
  // openNow value does.
  equal(asked.at(-1)?.discountFlag ?? asked.at(-1)?.openNow, undefined);
});

journey('a category that failed while it was made ready is asked for again when it is opened', async (tools) => {
  const { page, server } = tools;
  server.faulty = true;
  let listings = 0;
  // The count rises after the comparison, so only the first request gets true and goes through;
  // the later ones are aborted.
  const isFirst = () => listings++ === 0;
  const path = '**/uljin2s3nitoi89njkhklgkj5';
  await page.route(path, (route) => (isFirst() ? route.continue() : route.abort()));
  await openDeals(page, 'brisko://karachi/places/1/Restaurants');
  await pressable(page, 'Burger Yard').waitFor();
  // Four requests mean one let through and three aborted, so the failures have begun before the
  // route is lifted.
  while (listings < 4) await page.waitForTimeout(100);
  await page.unroute(path);
  await press(page, 'Cafés & Desserts');
  await pressable(page, 'Paper Lantern Coffee').waitFor();
});

journey('a search leads to its list, and nothing found leads back out', async ({ page }) => {
  await openDeals(page, 'brisko://karachi/places/5/Entertainment');
  await pressable(page, 'Roshni Cinemas').waitFor();
  await press(page, 'Search');
  await fill(page, 'Search for places here', 'sushi');
  await press(page, 'Umber Sushi');
  await press(page, 'Back');
  await see(page, 'Top Rated Places');
  await fill(page, 'Search for places here', 'zzz');
  await page.keyboard.press('Enter');
  await see(page, 'No places for query "zzz"');
  await press(page, 'Reset Search');
  await pressable(page, 'Kulfi Kahani').waitFor();
});

journey('a listing that fails is asked for again, whichever part of it failed', async ({ page, server }) => {
  // Two separate failures, each for one request. The first Try Again brings back the categories,
  // the second the list.
  await server.switches(
    { path: 'deals/categories', mode: 'http500', times: 1 },
    { path: LISTING, mode: 'no', times: 1 },
  );
  await openDeals(page, 'brisko://karachi/places/_all/All');
  await see(page, 'Seems like something went wrong, please try again');
  await press(page, 'Try Again');
  await pressable(page, 'Restaurants').waitFor();
  await press(page, 'Try Again');
  await pressable(page, 'Kulfi Kahani').waitFor();

  // The lists of the two categories beside this one load too.
  while (new Set((await bodies(server)).map(({ categoryId }) => categoryId)).size < 3) await page.waitForTimeout(100);
  // The single failure hits whichever listing request comes next. Set before the neighbours had
  // asked, it could be used up by one of them instead of by this list's second page.
  await server.switches({ path: LISTING, mode: 'http500', times: 1 });
  const before = (await bodies(server)).length;
  await text(page, 'Burger Yard').hover();
  await page.mouse.wheel(0, 20_000);
  await press(page, 'Try Again');
  await seeNot(page, 'Seems like something went wrong, please try again');
  const pages = (await bodies(server)).slice(before).filter(({ categoryId }) => categoryId === '_all');
  // Offsets grow by 15 places. The failed request and its repeat both ask from 15; 30 may follow
  // if the list is still near its end.
  match(pages.map(({ offset }) => offset).join(), /^15,15(,30)?$/);
});

journey(
  'nearby places need a position; one that comes by itself leaves the list alone',
  async ({ page, context, server }) => {
    // No permission has been granted yet, so the list by distance has no position to work with.
    await openDeals(page, 'brisko://karachi/places/_all/All?sortType=distance');
    await press(page, 'Go Back');
    await see(page, 'Trending');
    await context.grantPermissions(['geolocation']);
    await context.setGeolocation({ latitude: 24.81, longitude: 67.03 });
    await openDeals(page, 'brisko://karachi/places/_all/All?sortType=distance');
    await see(page, 'Nearby');
    await pressable(page, 'Ride with Uber').first().waitFor();
    const near = (await bodies(server)).filter(({ sortType }) => sortType === 'distance');
    equal(near[0]?.lat, '24.81');

    // The page in view asks for its list, and so do the two beside it.
    const allThree = async (sortType: string, before = 0) => {
      // Polls until three different categories have asked, then returns the number of requests and
      // not of categories, so that a repeated one shows as more than three.
      for (;;) {
        const asked = (await bodies(server)).filter((one) => one.sortType === sortType).slice(before);
        if (new Set(asked.map(({ categoryId }) => categoryId)).size === 3) return asked.length;
        await page.waitForTimeout(100);
      }
    };
    await allThree('distance');
    // Lists sorted this way were already asked for after Go Back. With 3 logged by now and 6
    // later, skipping the first 3 leaves the 3 that count.
    const before = (await bodies(server)).filter(({ sortType }) => sortType === 'trending').length;
    await openDeals(page, 'brisko://karachi/places/_all/All');
    await pressable(page, 'Kulfi Kahani').waitFor();
    // A list asked for again because a position had come in would push this above three.
    equal(await allThree('trending', before), 3);
  },
);

/**
 * A thread is known by pid and tid together; tdur is its processor time in microseconds and can be
 * missing.
 */
type TraceEvent = { name: string; ph: string; pid: number; tid: number; tdur?: number; args?: { name?: string } };

/**
 * The longest task of the page's main thread while something goes on, in milliseconds of work: what others do on the
 * machine only makes it wait.
 */
async function longestTask(page: Page, work: () => Promise<void>): Promise<number> {
  const browser = page.context().browser();
  if (!browser) throw new Error('The page has no browser.');
  // The timeline category brings the tasks and the metadata brings the thread names; without the
  // names no main thread could be picked out.
  await browser.startTracing(page, { categories: ['disabled-by-default-devtools.timeline', '__metadata'] });
  await work();
  const { traceEvents } = JSON.parse((await browser.stopTracing()).toString()) as { traceEvents: TraceEvent[] };
  // A trace can hold several renderer processes, each with a main thread of this name, so all of
  // them are kept.
  const mains = traceEvents.filter(({ name, args }) => name === 'thread_name' && args?.name === 'CrRendererMain');
  const tasks = traceEvents.filter(
    ({ name, pid, tid }) => name === 'RunTask' && mains.some((main) => main.pid === pid && main.tid === tid),
  );
  // The maximum of nothing is minus infinity, which would pass any upper limit, so an empty trace
  // has to fail here.
  if (!tasks.length) throw new Error('The trace holds no task.');
  // From microseconds to milliseconds: 42500 becomes 42.5.
  return Math.max(...tasks.map(({ tdur = 0 }) => tdur)) / 1000;
}

journey(
  'a list of 500 places scrolls smoothly on a slow phone',
  async ({ page, context, figure, server }) => {
    await openDeals(page, 'brisko://karachi/places/9/Shops');
    await see(page, 'Trending');
    const asked = async () => (await bodies(server)).filter(({ categoryId }) => categoryId === '9').length;
    await page.mouse.move(200, 500);
    // At 15 places a request, 33 requests cover 495 and the 34th reaches 500, so the whole list
    // has been asked for before anything is measured.
    while ((await asked()) < 34) {
      await page.mouse.wheel(0, 3000);
      await page.waitForTimeout(20);
    }
    const session = await context.newCDPSession(page);
    // The slowdown starts only now, so that loading the list stays quick.
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    const tries: number[] = [];
    // Starts upwards because the loop above scrolled down. Each run covers 24 times 160, or 3840
    // pixels, and the next one goes back over them.
    for (const way of [-1, 1, -1, 1, -1, 1]) {
      const longest = await longestTask(page, async () => {
        for (let step = 0; step < 24; step++) {
          await page.mouse.wheel(0, way * 160);
          await page.waitForTimeout(50);
        }
      });
      tries.push(longest);
    }
    // The lowest of the six tries counts, so a chance hiccup in some of them does not decide the
    // result; a cost that every run has still shows.
    figure({
      name: 'longest task while 500 rows scroll, CPU slowed four times',
      value: Math.min(...tries),
      max: 50,
      unit: 'ms',
    });
  },
  { measures: true },
);
