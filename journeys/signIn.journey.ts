/*
 * Checks how a sign-in begins, what it leaves on the device and when it ends. Whether somebody is
 * signed in is read from the menu, which offers either the way out or the way in. The journeys
 * differ mainly in whether the sign-in was kept: one that wasn't ends with a reload, a kept one
 * survives it until the customer signs out.
 */
import { deepEqual, ok } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { chooseFamily, ENTER, openSignIn, signInAgain, startSignedIn, submitSignIn } from './support/app';
import { pressable } from './support/find';
import { journey, openApp, press, see } from './support/journey';

async function menuOffers(page: Page, row: string) {
  // Leaves the menu open, so a caller can press the row right afterwards.
  await press(page, 'Menu');
  await pressable(page, row).waitFor();
}

/**
 * Matches the names of stored entries, not their contents. It has no g flag, so repeated tests
 * don't influence one another.
 */
const SECRET = /auth-token|current-user/;

journey('a wrong password is told, the right one signs in until the page is left', async ({ page, storage }) => {
  await openApp(page);
  await chooseFamily(page);
  await openSignIn(page);
  await submitSignIn(page, 'Ayesha@example.com', 'wrong-one');
  await see(page, 'Please enter valid password.');
  await submitSignIn(page, 'Ayesha@example.com');
  await see(page, 'We care for');
  await menuOffers(page, 'menu-signOut');
  ok(!Object.keys(await storage()).some((key) => SECRET.test(key)), 'the device keeps nothing of the sign-in');
  await page.reload();
  await menuOffers(page, 'menu-signIn');
});

journey('a kept sign-in outlives a reload, and ends with the sign-out', async ({ page, storage }) => {
  await startSignedIn(page, 'Ayesha@example.com', { keep: true });
  await page.reload();
  await menuOffers(page, 'menu-signOut');
  await press(page, 'menu-signOut');
  await menuOffers(page, 'menu-signIn');
  ok(!Object.keys(await storage()).some((key) => SECRET.test(key)), 'the device keeps nothing of the sign-in');
  await page.reload();
  await menuOffers(page, 'menu-signIn');
});

journey('who signs in again after a reload is back on the page', async ({ page, server, deepLink }) => {
  await startSignedIn(page, 'Ayesha@example.com', { keep: true });
  await deepLink('varnellife://user-proposals');
  await see(page, 'P-88431');
  // The device still has its sign-in, but the server no longer accepts it, and the reload makes
  // the app start with that.
  await server.expire();
  await page.reload();
  await signInAgain(page, 'Ayesha@example.com');
  await see(page, 'P-88431');
});

journey('who signs in before a family was chosen is asked, and comes into their own', async ({ page, deepLink }) => {
  await openApp(page);
  await see(page, 'Please select your preference');
  await deepLink('varnellife://payment-sub-total');
  await press(page, 'Sign In');
  await press(page, 'Email or Mobile Number');
  await submitSignIn(page, 'Ayesha@example.com');
  await see(page, 'Please select your preference');
  await deepLink('varnellife://payment-sub-total'); // once more, past the choice
  await press(page, ENTER.takaful); // where this customer has nothing
  await see(page, 'We care for');
  await deepLink('varnellife://payment-sub-total');
  await see(page, /29,000/);
});

journey('a kept sign-in shows as one although the server fails at the start', async ({ page, server, offline }) => {
  // Counts failed requests too: one from the sign-in, a second from the reload that gets the
  // error, and a third once the connection is back.
  const asked = async () => (await server.state()).requests.filter((one) => one.path === '/public/qv2/detail').length;
  await startSignedIn(page, 'Ayesha@example.com', { keep: true });
  await server.switches({ path: '/public/qv2/detail', mode: 'http500', times: 1 });
  await page.reload();
  await menuOffers(page, 'menu-signOut');
  deepEqual(await asked(), 2);
  await offline();
  await see(page, /No internet Connection/);
  await offline(false);
  // Looks every 100 ms, for about five seconds at most, since nothing on the page tells when the
  // request has gone out.
  for (let tries = 0; tries < 50 && (await asked()) < 3; tries += 1) await page.waitForTimeout(100);
  deepEqual(await asked(), 3, 'the details are asked for again');
  await press(page, 'menu-signOut');
  await menuOffers(page, 'menu-signIn');
});

journey('who closes the app while they are being signed out has signed out', async ({ page, context, server }) => {
  await startSignedIn(page, 'Ayesha@example.com', { keep: true });
  // The answer takes 20 seconds, so the reload comes while the sign-out is still under way.
  await server.switches({ path: '/public/qv2/logout', mode: 'slow', ms: 20_000 });
  await press(page, 'Menu');
  const asked = page.waitForRequest('**/qv2/logout');
  await press(page, 'menu-signOut');
  // Makes sure that the request has left before the reload; otherwise the sign-out might not have
  // begun.
  await asked;
  await page.reload();
  await menuOffers(page, 'menu-signIn');
  await page.close();
  // A new page in the same context shares its storage, so a sign-in left behind would show here.
  const next = await context.newPage();
  await openApp(next);
  await menuOffers(next, 'menu-signIn');
  deepEqual(
    await next.evaluate((secret) => Object.keys(localStorage).filter((key) => key.match(secret)), SECRET.source),
    [],
  );
});

journey('a mobile number in Urdu digits signs in', async ({ page }) => {
  await openApp(page);
  await chooseFamily(page);
  await openSignIn(page);
  // These digits stand for 03000000014, so the app or the server has to treat both ways of writing
  // as the same number.
  await submitSignIn(page, '۰۳۰۰۰۰۰۰۰۱۴');
  await see(page, 'We care for');
  await menuOffers(page, 'menu-signOut');
});
