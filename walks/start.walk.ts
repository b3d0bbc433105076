/*
 * Starts the app in several ways, by its icon, a link or a push message, and checks the page it
 * opens on. Opening it anew loads its code again but doesn't reset the device, so what was stored
 * carries over.
 */
import { deepEqual } from 'node:assert/strict';
import { device, isIos } from './phone/device';
import { goBack, openApp, press, see } from './support/app';
import { signIn, startSignedIn } from './support/customer';
import { requestsTo } from './support/server';
import { walk } from './support/walk';

walk('a customer signs in, is known at the next start, and signs out', async () => {
  await startSignedIn('Ayesha@example.com');
  await openApp();
  await see('Your Policies');
  await press('Menu');
  await press('menu-signOut');
  await see('Get Started');
  // Opened once more, since a sign-out that only changed the page would show the customer as
  // signed in again.
  await openApp();
  await see('Get Started');
});

walk("push messages for a customer who has signed out don't reach the next one", async () => {
  await startSignedIn('Ayesha@example.com');
  await press('Menu');
  await press('menu-signOut');
  await see('Get Started');
  await signIn('sana@example.com');
  const registrations = await requestsTo('/notification/token');
  // token1 shows that the first token was deleted before sana signed in.
  deepEqual(
    registrations.map(({ body }) => (body as { notificationFireBaseToken: string }).notificationFireBaseToken),
    ['token0', 'token1'],
  );
});

walk('a link and a push message start the app on their pages, and Back leads home from there', async () => {
  await startSignedIn('Ayesha@example.com');
  device.startedBy = { link: 'varnellife://user-claims' };
  await openApp();
  await see('C-20533');
  await goBack();
  await see('Your Policies');
  if (!isIos) await goBack(); // not to the claims once more
  await see('Your Policies');

  // Replaces the whole object, so the link from before is gone and the message alone starts the
  // app.
  device.startedBy = { message: { url: 'varnellife://notifications' } };
  await openApp();
  await see('Your premium is due soon');
  await goBack();
  await see('Your Policies');
});
