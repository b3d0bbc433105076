/*
 * Drives the app in a browser to check that what one customer saw, typed or sent doesn't show to a
 * guest, to another customer or in a second tab after a sign-out. The history journeys first put
 * the page of riders into the browser's history, then change who is signed in and walk the history
 * looking for it. The journeys with two tabs open both in one browser context, so that the second
 * starts with the sign-in kept by the first.
 */
import { equal, ok } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { signIn, signInAgain, signOut, startHome, startSignedIn, submitSignIn } from './support/app';
import { field, pressable, text } from './support/find';
import { fill, journey, press, see, type Tools } from './support/journey';

const CHOSEN = 'Remove Accidental Death';

/** Leads up to the page that shows the chosen riders. */
async function chooseRiders({ page, deepLink }: Tools) {
  await deepLink('varnellife://user-claims');
  await press(page, 'Lodge New Claim');
  await press(page, 'Accidental Death');
  await press(page, 'Hospital Cash');
  await press(page, 'Next');
  await pressable(page, CHOSEN).waitFor();
}

/** Goes through all pages that the browser remembers, and tells whether one of them showed the riders. */
async function meetsRiders(page: Page): Promise<boolean> {
  let met = false;
  // Goes back until the start or home page is reached, then forward for the steps that remain.
  // From three pages beyond home, steps 0 to 2 lead back, step 3 turns round, and nine steps go
  // forward. Steps past the end of the history do nothing.
  for (let step = 0, way = -1; step < 12; step++) {
    if (['/', '/home'].includes(new URL(page.url()).pathname)) way = 1;
    await page.evaluate((delta) => window.history.go(delta), way);
    // history.go returns before the page has changed, so the address and the label can't be read
    // at once.
    await page.waitForTimeout(600);
    met ||= (await page.getByLabel(CHOSEN).count()) > 0;
  }
  return met;
}

async function endSession(tools: Tools, id: string, link: string) {
  const { page, server, deepLink } = tools;
  // The session ends at the server without the app being told, so the link that follows meets an
  // expired sign-in.
  await server.expire();
  await deepLink(`varnellife://${link}`);
  await signInAgain(page, id);
}

journey('Forward after another sign-in', async (tools) => {
  const { page } = tools;
  await startSignedIn(page, 'Ayesha@example.com');
  await chooseRiders(tools);
  await endSession(tools, 'Ayesha@example.com', 'user-proposals');
  await see(page, 'P-88431'); // on the page that asked for the sign-in
  // This also proves that the walk can find the riders, without which the false below would mean
  // little.
  equal(await meetsRiders(page), true, 'the same customer goes on');

  await endSession(tools, 'sana@example.com', 'report-selection');
  await see(page, 'We care for');
  equal(await meetsRiders(page), false, 'another customer after an expired Token');
});

journey('Back and Forward after a sign-out', async (tools) => {
  const { page, deepLink } = tools;
  await startSignedIn(page, 'Ayesha@example.com');
  await chooseRiders(tools);
  // Puts the claim pages ahead in the history, where Forward could still reach them after the
  // sign-out.
  for (let step = 0; step < 3; step++) await page.evaluate(() => window.history.back());
  await signOut(page);
  equal(await meetsRiders(page), false, 'a guest');
  await deepLink('varnellife://user-claims');
  await press(page, 'Sign In');
  await press(page, 'Email or Mobile Number');
  await submitSignIn(page, 'sana@example.com');
  await see(page, 'We care for');
  equal(await meetsRiders(page), false, 'another customer');
  equal(await text(page, 'Ayesha').count(), 0);
});

journey('what one customer has sent is no news to the next', async ({ page, deepLink }) => {
  const thanks = text(page, /^Thank you for submitting your feedback/);
  let answer = () => {};
  // Holds the feedback request until answer() is called, so that the reply arrives after the
  // customer has changed.
  await page.route('**/contactus/feedback', async (route) => {
    await new Promise<void>((resolve) => {
      answer = resolve;
    });
    await route.continue();
  });
  await startHome(page);
  // The first round leaves nobody signed in when the reply comes, the second a different customer.
  for (const next of [undefined, 'sana@example.com']) {
    await signIn(page, 'Ayesha@example.com');
    await see(page, 'We care for');
    await deepLink('varnellife://feedback');
    await fill(page, 'Feedback *', 'Quick and friendly.');
    await press(page, 'Submit');
    await page.goBack();
    await signOut(page);
    if (next) {
      await signIn(page, next);
      await see(page, 'We care for');
      await deepLink('varnellife://feedback');
      await fill(page, 'Feedback *', 'My own words.');
      ok(await pressable(page, 'Submit').isEnabled());
    }
    answer();
    if (!next) await press(page, 'Ok'); // the answer is still told to the customer who has only signed out
    // count() doesn't wait, so a late message gets a second to appear first.
    await page.waitForTimeout(1000);
    equal(await thanks.count(), 0);
  }
});

for (const [link, row, content] of [
  ['user-policies', '6100982', '6100982'],
  ['notifications', 'Your year with us', 'Thank you for another year of trust'],
] as const)
  journey(`a sign-out in one tab hides the customer in the others: ${link}`, async ({ page, context, deepLink }) => {
    await startSignedIn(page, 'Ayesha@example.com', { keep: true });
    await deepLink(`varnellife://${link}`);
    await text(page, row).first().click();
    await see(page, content);
    const other = await context.newPage();
    await other.goto('/home');
    await see(other, 'Your Policies');
    await see(page, content); // a second tab of the same customer ends nothing here
    await signOut(other);
    await see(page, 'Please sign in again.');
    equal(await text(page, content).count(), 0);
  });

journey('a sign-out in another tab empties a form with personal details', async ({ page, context, deepLink }) => {
  await startSignedIn(page, 'Ayesha@example.com', { keep: true });
  await deepLink('varnellife://send-advisor');
  // Reads the field anew at each call. Nothing is typed here: the number comes from the customer's
  // details.
  const phone = () => field(page, 'Mobile Number *').inputValue();
  equal(await phone(), '03000000011');
  const other = await context.newPage();
  await other.goto('/home');
  await see(other, 'Your Policies');
  equal(await phone(), '03000000011');
  await signOut(other);
  await page.waitForTimeout(500);
  equal(await phone(), '');
});

journey('a sign-out in another tab closes a date that is being picked', async ({ page, context, deepLink }) => {
  await startSignedIn(page, 'Ayesha@example.com', { keep: true });
  await deepLink('varnellife://user-claims');
  await press(page, 'Lodge New Claim');
  await press(page, 'Accidental Death');
  await press(page, 'Next');
  await press(page, 'Date of Occurrence Event');
  await page.getByRole('dialog').waitFor();
  const other = await context.newPage();
  await other.goto('/home');
  await signOut(other);
  // The dialog has to leave the document; being hidden would not do.
  await page.getByRole('dialog').waitFor({ state: 'detached' });
  await see(page, 'Please sign in again.');
});
