import { deepEqual } from 'node:assert/strict';
import { chooseFamily, startHome, startSignedIn } from './support/app';
import { pressable } from './support/find';
import { journey, openApp, press, see } from './support/journey';

const CHOICE = 'Search the nearby places and offers in your city';

journey('a browser that blocks cookies starts the app', async ({ page }) => {
  await page.addInitScript(() => {
    const refuse = () => {
      throw new DOMException('The operation is insecure.', 'SecurityError');
    };
    window.BroadcastChannel = class extends EventTarget {
      constructor() {
        super();
        refuse();
      }
    } as unknown as typeof BroadcastChannel;
    Object.defineProperty(window, 'localStorage', { get: refuse });
  });
  await openApp(page);
  await chooseFamily(page);
});

journey(
  "a wallet's page out of reach is told where the browser says nothing of it",
  async ({ page, server, deepLink }) => {
    await page.addInitScript(() => {
      const hush = (event: Event) => {
        try {
          void (event.target as HTMLIFrameElement).contentWindow?.location.href;
        } catch {
          event.stopImmediatePropagation(); // the browser's own page, in place of the one that failed
        }
      };
      document.addEventListener('load', hush, true);
    });
    server.faulty = true;
    await page.route('**/gateway/**', (route) => route.abort());
    await startSignedIn(page, 'Ayesha@example.com');
    await deepLink('varnellife://payment-sub-total');
    await press(page, 'Easypaisa');
    await press(page, 'Pay Now');
    await see(page, 'This page could not be loaded.');
  },
);

journey(
  'without the newer navigation of browsers a reload in the deals area still leaves Back a way to the host',
  async ({ page }) => {
    await page.addInitScript(() => {
      Object.assign(window, { pushes: 0 });
      Object.defineProperty(window, 'navigation', { value: undefined });
      const push = history.pushState;
      history.pushState = function pushState(...entry) {
        Object.assign(window, { pushes: (window as unknown as { pushes: number }).pushes + 1 });
        push.apply(this, entry);
      };
    });
    await startHome(page);
    await press(page, 'Menu');
    await press(page, 'menu-rewards');
    await see(page, CHOICE);
    const mark = () => page.evaluate(() => history.state.held);
    const held = await mark();
    for (let time = 0; time < 2; time++) {
      await page.reload();
      await see(page, CHOICE);
      await page.waitForFunction((before) => history.state.held === before, held);
      // Made without a press, such an entry is skipped by the Back of some browsers.
      deepEqual(await page.evaluate(() => (window as unknown as { pushes: number }).pushes), 0);
    }
    await page.goBack();
    await pressable(page, 'Menu').waitFor();
    await see(page, 'Get Started');
  },
  { seconds: 150 },
);
