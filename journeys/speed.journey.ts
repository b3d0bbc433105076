import type { Page } from 'playwright-core';
import { ENTER } from './support/app';
import { pressable } from './support/find';
import { journey, openApp } from './support/journey';

const TRIES = 5;

/** Looks at every frame; a locator looks twice a second only. */
const buttonShows = (page: Page, label: string) =>
  page.waitForFunction(
    (wanted) =>
      [...document.querySelectorAll('[role=button], button')].some((one) => one.textContent?.includes(wanted)),
    label,
  );

journey(
  'the first tap is answered soon on a slow phone',
  async ({ page, context, figure }) => {
    const session = await context.newCDPSession(page);
    await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
    await session.send('Network.setCacheDisabled', { cacheDisabled: true });
    await page.addInitScript(() => localStorage.clear()); // each try is a first start
    const times: number[] = [];
    for (let i = 0; i < TRIES; i++) {
      const began = performance.now();
      await openApp(page);
      await buttonShows(page, 'Enter');
      await pressable(page, ENTER.conventional).click();
      await buttonShows(page, 'Get Started');
      times.push((performance.now() - began) / 1000);
    }
    // Other work on the machine only ever adds to a time.
    figure({
      name: 'page load to first answered tap, CPU slowed four times',
      value: Math.min(...times),
      max: 1.2,
      unit: 's',
    });
  },
  { measures: true },
);
