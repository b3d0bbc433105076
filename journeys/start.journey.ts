import { chooseFamily } from './support/app';
import { journey, openApp, press, see, seeNot } from './support/journey';

journey('a first start asks for the family, the next one leads home', async ({ page }) => {
  await openApp(page);
  await chooseFamily(page);
  await page.keyboard.press('Escape'); // a phone's back key
  await page.waitForTimeout(600);
  await see(page, 'Get Started');
  await page.reload();
  await see(page, 'Get Started');
  await seeNot(page, 'Please select your preference');
});

journey('the takaful family has its own texts', async ({ page }) => {
  await openApp(page);
  await chooseFamily(page, 'takaful');
  await see(page, 'Varnel Sorvani Takaful');
  await press(page, 'Menu');
  await see(page, 'Takaful Products');
});

journey('a lost connection is told until it is back', async ({ page, offline }) => {
  await openApp(page);
  await chooseFamily(page);
  await offline();
  await see(page, /No internet Connection/);
  await offline(false);
  await seeNot(page, /No internet Connection/);
});

journey('links lead to their screen, at the start and later', async ({ page, deepLink }) => {
  await openApp(page);
  await chooseFamily(page);
  await openApp(page, '/privacy');
  await see(page, 'Privacy Policy');
  await press(page, 'Back');
  await see(page, 'Get Started');
  await deepLink('varnellife://contact');
  await see(page, 'Contact Us');
  await page.waitForURL('**/contact');
});
