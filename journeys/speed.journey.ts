import { chooseFamily } from './support/app';
import { journey, openApp, type Tools } from './support/journey';

const TRIES = 3;

type Start = {
  path: string;
  /** CSS selectors of what is tapped as soon as it shows, and of what answers the tap. */
  tapped: string;
  answer: string;
  isFirst?: boolean;
};

/** Seconds from the page's load to the answer, on a processor slowed four times. Other work only ever adds to them. */
async function timeToAnswer({ page, context }: Tools, { path, tapped, answer, isFirst }: Start): Promise<number> {
  // The page watches itself: a locator brings so much code along that a slowed page would be busy with it.
  let finish = (_seconds: number) => {};
  await page.exposeFunction('answered', (ms: number) => finish(ms / 1000));
  await page.exposeFunction('tap', (x: number, y: number) => page.touchscreen.tap(x, y));
  await page.addInitScript(
    (wanted) => {
      if (wanted.isFirst) localStorage.clear();
      const own = window as unknown as { tap: (x: number, y: number) => void; answered: (ms: number) => void };
      let isTapped = false;
      const look = () => {
        const place = !isTapped && document.querySelector(wanted.tapped)?.getBoundingClientRect();
        if (place) {
          isTapped = true;
          own.tap(place.x + place.width / 2, place.y + place.height / 2);
        }
        if (document.querySelector(wanted.answer)) own.answered(performance.now());
        else requestAnimationFrame(look);
      };
      look();
    },
    { tapped, answer, isFirst },
  );
  const session = await context.newCDPSession(page);
  await session.send('Emulation.setCPUThrottlingRate', { rate: 4 });
  const times: number[] = [];
  for (let i = 0; i < TRIES; i++) {
    const answered = new Promise<number>((resolve) => {
      finish = resolve;
    });
    await page.goto(path, { waitUntil: 'commit' });
    times.push(await answered);
  }
  return Math.min(...times);
}

journey(
  'the first start answers soon on a slow phone',
  async (tools) => {
    const start = { path: '/', tapped: '[aria-label^="Enter "]', answer: '[aria-label="Menu"]', isFirst: true };
    const value = await timeToAnswer(tools, start);
    tools.figure({ name: 'first start to first answered tap, CPU slowed four times', value, max: 1.2, unit: 's' });
  },
  { measures: true },
);

journey(
  'the home answers soon on a slow phone',
  async (tools) => {
    await openApp(tools.page);
    await chooseFamily(tools.page);
    const value = await timeToAnswer(tools, {
      path: '/home',
      tapped: '[aria-label="Menu"]',
      answer: '[data-testid="menu-signIn"]',
    });
    tools.figure({ name: 'later start to first answered tap, CPU slowed four times', value, max: 1.2, unit: 's' });
  },
  { measures: true },
);
