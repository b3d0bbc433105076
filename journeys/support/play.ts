import { mkdir, rm, writeFile } from 'node:fs/promises';
import { join } from 'node:path';
import type { Browser, BrowserContext, ConsoleMessage, Page } from 'playwright-core';
import type { webFiles } from '../../sandbox/webFiles';
import { PAGE_SETUP, PHONE, withoutStreets } from '../../scripts/chromium';
import type { Figure } from '../../scripts/figures';
import { SILENT_MINUTES } from '../../scripts/run';
import type { Journey } from './journey';
import { Server } from './server';

const STEP_MS = 20_000;
/** How much longer a second try may take. */
const PATIENCE = 4;
/** A journey prints nothing until it has ended, and scripts/run.ts stops a program that is silent for longer. */
const LONGEST_SECONDS = (SILENT_MINUTES - 1) * 60;

export type Outcome = {
  name: string;
  seconds: number;
  figures: Figure[];
  /** Why it failed; of a journey that measures, why it didn't reach its figure. */
  error?: string;
};

/** Collects what goes wrong in the page, whatever the journey looks at. */
function watch(context: BrowserContext, allow: RegExp[], mayFail: () => boolean): string[] {
  const faults: string[] = [];
  const note = (fault: string) => allow.some((one) => one.test(fault)) || faults.push(fault);
  context.on('weberror', (event) => note(`Uncaught in the page: ${event.error().stack ?? event.error()}`));
  context.on('console', (message: ConsoleMessage) => {
    if (message.type() !== 'error') return;
    const failedRequest = /^Failed to load resource|ERR_INTERNET_DISCONNECTED/.test(message.text());
    if (!(failedRequest && mayFail())) note(`Console error: ${message.text()} (${message.location().url})`);
  });
  return faults;
}

async function keepEvidence(page: Page, name: string, evidence: string): Promise<string> {
  const file = join(evidence, name.replace(/[^\w-]+/g, '-').slice(0, 80));
  await mkdir(evidence, { recursive: true });
  await page.screenshot({ path: `${file}.png`, timeout: 5000 });
  const seen = await page.locator('body').innerText({ timeout: 5000 });
  await writeFile(`${file}.txt`, `${page.url()}\n\n${seen}\n`);
  return `${file}.png`;
}

async function withinSeconds(seconds: number, work: Promise<void>): Promise<void> {
  let timer: NodeJS.Timeout | undefined;
  const late = new Promise<never>((_, reject) => {
    timer = setTimeout(() => reject(new Error(`Not done after ${seconds} seconds.`)), seconds * 1000);
  });
  work.catch(() => {}); // it fails once more when its page is closed
  await Promise.race([work, late]).finally(() => clearTimeout(timer));
}

export async function play(
  journey: Journey,
  browser: Browser,
  web: ReturnType<typeof webFiles>,
  evidence: string,
  isSecondTry = false,
): Promise<Outcome> {
  const { name, allow = [], seconds = 90 } = journey;
  const patience = isSecondTry ? PATIENCE : 1;
  const began = Date.now();
  const figures: Figure[] = [];
  let server: Server | undefined;
  let context: BrowserContext | undefined;
  let error: string | undefined;
  try {
    server = await Server.start(web);
    const { url } = server;
    const own = server;
    context = await browser.newContext({ ...PHONE, baseURL: url });
    context.setDefaultTimeout(STEP_MS * patience);
    await context.addInitScript(PAGE_SETUP);
    await withoutStreets(context);
    let cut = false;
    const faults = watch(context, allow, () => cut || own.faulty);
    const page = await context.newPage();
    const tools = {
      page,
      context,
      server,
      offline: async (wanted = true) => {
        cut = true;
        await page.context().setOffline(wanted);
      },
      deepLink: (link: string) =>
        page.evaluate((detail) => {
          window.dispatchEvent(new CustomEvent('app-url', { detail }));
        }, link),
      storage: () => page.evaluate(() => ({ ...localStorage })),
      figure: (figure: Figure) => {
        figures.push(figure);
      },
    };
    try {
      await withinSeconds(Math.min(seconds * patience, LONGEST_SECONDS), journey.play(tools));
      if (faults.length) throw new Error('The journey itself went through.');
    } catch (reason) {
      const kept = await keepEvidence(page, name, evidence).catch((why) => `no picture: ${why}`);
      error = [(reason as Error).stack, ...faults, kept].join('\n');
    }
  } catch (reason) {
    error = (reason as Error).stack;
  } finally {
    // A page may still be asking when its journey ends. Where the journey changes that answer, it would fail unheard.
    await Promise.all(
      (context?.pages() ?? []).map((page) => page.unrouteAll({ behavior: 'ignoreErrors' }).catch(() => {})),
    );
    await context?.close().catch(() => {});
    server?.stop();
  }
  return { name, seconds: (Date.now() - began) / 1000, figures, error };
}

export const clearEvidence = (evidence: string) => rm(evidence, { recursive: true, force: true });
