import { journey, openApp, see } from './support/journey';

journey('the app opens', async ({ page }) => {
  await openApp(page);
  await see(page, /./);
});
