import type { Page } from 'playwright-core';
import { openApp, press } from './journey';

const guest = {
  type: 'deals',
  brkc: 'sandbox',
  country: 'Pakistan',
  environment: 'production',
  enableRedemption: true,
};
/** Holds a card that most deals are for. */
export const member = { ...guest, userId: '50123-conventional', associations: '4', partnerUserId: '50123' };

/** Opens the deals area by itself, at a link of its own such as "brisko://karachi"; as a guest unless told otherwise. */
export async function openDealsAt(page: Page, link: string, props: object = guest): Promise<void> {
  const start = JSON.stringify({ ...props, initialRoute: link });
  await openApp(page, `/root/raradavad?props=${encodeURIComponent(start)}`);
}

/** Opens the deals area from the host's home. */
export async function openDeals(page: Page): Promise<void> {
  await press(page, 'Menu');
  await press(page, 'menu-rewards');
}

/** Records the links that lead out of the app, such as phone numbers and maps, instead of following them. */
export async function catchLinks(page: Page): Promise<() => Promise<string[]>> {
  await page.addInitScript(() => {
    const caught: string[] = [];
    Object.assign(window, { __links: caught });
    document.addEventListener('click', (event) => {
      const link = event.target;
      if (!(link instanceof HTMLAnchorElement) || link.origin === location.origin) return;
      event.preventDefault();
      caught.push(link.href);
    });
  });
  return () => page.evaluate(() => (window as unknown as { __links: string[] }).__links);
}
