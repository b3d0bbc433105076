import { ok } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { chooseFamily, openSignIn, startSignedIn, submitSignIn } from './support/app';
import { pressable } from './support/find';
import { journey, openApp, press, see } from './support/journey';

async function menuOffers(page: Page, row: string) {
  await press(page, 'Menu');
  await pressable(page, row).waitFor();
}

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
