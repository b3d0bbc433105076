import type { BrowserContext, Page } from 'playwright-core';
import type { Figure } from '../../scripts/figures';
import { field, pressable, text } from './find';
import type { Server } from './server';

export type Tools = {
  /** An empty page in a browser of its own; the journey opens the app in it. */
  page: Page;
  context: BrowserContext;
  server: Server;
  /** Cuts the page off from the network, or connects it again. */
  offline: (cut?: boolean) => Promise<void>;
  /** Opens a link of the app ("varnellife://...") while the app runs. */
  deepLink: (url: string) => Promise<void>;
  /** What the app has stored on the device. */
  storage: () => Promise<Record<string, string>>;
  /** A measured value, printed beside its budget. */
  figure: (figure: Figure) => void;
};

export type Options = {
  /** Console errors that belong to what is played. */
  allow?: RegExp[];
  seconds?: number;
  /** Played when nothing else runs. Its figures depend on the machine, so nothing in it fails the run. */
  measures?: boolean;
};

export type Journey = Options & { name: string; play: (tools: Tools) => Promise<void> };

const told: Journey[] = [];

export function journey(name: string, play: Journey['play'], options: Options = {}): void {
  told.push({ name, play, ...options });
}

/** The journeys told since the last call. */
export const takeJourneys = (): Journey[] => told.splice(0);

/** Opens the app, at a path as a deep link would. */
export async function openApp(page: Page, path = '/'): Promise<void> {
  await page.goto(path);
}

export async function press(page: Page, name: string): Promise<void> {
  await pressable(page, name).click();
}

export async function fill(page: Page, name: string, value: string): Promise<void> {
  await field(page, name).fill(value);
}

/** Waits until the screen in front shows the text. */
export async function see(page: Page, words: string | RegExp): Promise<void> {
  await text(page, words).first().waitFor();
}

/** Waits until the screen in front no longer shows the text. */
export async function seeNot(page: Page, words: string | RegExp): Promise<void> {
  await text(page, words).first().waitFor({ state: 'hidden' });
}

type Recorded = { service: string; name: string; args: unknown[] };

/** What a phone would have sent to the analytics services. */
export function telemetry(page: Page): Promise<Recorded[]> {
  return page.evaluate(() => JSON.parse(JSON.stringify((window as { __telemetry?: unknown[] }).__telemetry ?? [])));
}
