import { equal } from 'node:assert/strict';
import type { Page } from 'playwright-core';
import { chooseFamily, startSignedIn } from './support/app';
import { field, pressable, text } from './support/find';
import { fill, journey, openApp, press, see, seeNot } from './support/journey';

journey('three callouts explain the home once, one after the other', async ({ page }) => {
  const callouts = [/^Tap here to explore more/, /^Tap to select Insurance type/, /^Tap to view Menu/];
  await openApp(page);
  await chooseFamily(page);
  for (const callout of callouts) {
    await see(page, callout);
    equal(await text(page, 'Tap to skip').count(), 1);
    await text(page, 'Tap to skip').click();
    await seeNot(page, callout);
  }
  await page.reload();
  await see(page, 'Get Started');
  await page.waitForTimeout(800); // a callout would show after 300 ms
  equal(await text(page, 'Tap to skip').count(), 0);
});

journey('the keyboard never moves the home out of its place', async ({ page }) => {
  await openApp(page);
  await chooseFamily(page);
  await press(page, 'Products');
  await press(page, 'Back');
  await page.getByText('Need advice on which').waitFor({ state: 'hidden' }); // the page beside the home is out of reach
  await page.keyboard.press('Tab');
  equal(Math.round((await pressable(page, 'Menu').boundingBox())?.x ?? -1), 0);
});

journey('a link closes the menu that it opens over', async ({ page, deepLink }) => {
  await openApp(page);
  await chooseFamily(page);
  await press(page, 'Menu');
  await pressable(page, 'menu-signIn').waitFor();
  await deepLink('varnellife://about');
  await see(page, 'About Us');
  await page.waitForTimeout(800);
  await page.goBack();
  await see(page, 'Get Started');
  await pressable(page, 'menu-signIn').waitFor({ state: 'hidden' });
});

const unread = (page: Page, count: number) =>
  pressable(page, count ? `Notifications, ${count} unread` : 'Notifications').waitFor();

journey('an opened notification counts as read, once', async ({ page, server }) => {
  await startSignedIn(page, 'Ayesha@example.com', { keep: true });
  await unread(page, 3);
  await press(page, 'Notifications, 3 unread');
  for (let time = 0; time < 2; time++) {
    await press(page, 'notification-9003');
    await see(page, 'Thank you for another year of trust');
    await unread(page, 2);
    await press(page, 'Back');
  }
  const reports = (await server.state()).requests.filter(({ path }) => path.includes('update/status'));
  equal(reports.length, 1);
  await page.goto('/home');
  await unread(page, 2);
});

journey('notifications lead where they say', async ({ page }) => {
  await startSignedIn(page, 'Ayesha@example.com', { keep: true });
  await page.goto('/notifications/9004');
  await press(page, 'View Details');
  await see(page, 'Mirpur Khas Branch');
  await page.goto('/notifications/9002');
  await press(page, 'View Details');
  await see(page, 'Search the nearby places and offers in your city');
  await page.goto('/notifications/1');
  await see(page, 'This week’s deals');
});

journey('a notification read beside a letter leaves the letter', async ({ page }) => {
  await startSignedIn(page, 'Ayesha@example.com');
  const readNotification = async () => {
    await press(page, 'Notifications, 3 unread');
    await text(page, 'Beware of false calls').click();
    await press(page, 'View Details');
  };
  await readNotification();
  await press(page, 'Email Us');
  await fill(page, 'Feedback *', 'A long complaint');
  await readNotification();
  for (const left of ['Contact Details', 'Beware of false calls', 'Your year with us']) {
    await see(page, left);
    await press(page, 'Back');
  }
  equal(await field(page, 'Feedback *').inputValue(), 'A long complaint');
});

journey('contact leads to the map, and links lead to branches', async ({ page, deepLink }) => {
  await openApp(page);
  await chooseFamily(page);
  await press(page, 'Contact Us');
  await press(page, 'Varnel House, 14 Harbour Road, Clifton, Karachi');
  await pressable(page, 'Varnel House').waitFor(); // the pin on the map
  await deepLink('varnellife://locator/Karachi');
  await see(page, 'Clifton Branch');
  await press(page, 'Saddar Branch');
  await see(page, 'First Floor, Old Mint Building');
  await deepLink('varnellife://locator/Mirpur Khas');
  await see(page, 'Mirpur Khas Branch');
  await deepLink('varnellife://locator/Atlantis');
  await see(page, 'We have no branch in Atlantis yet.');
});
