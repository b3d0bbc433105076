import { execFileSync } from 'node:child_process';
import { accessSync, constants } from 'node:fs';
import { delimiter, join } from 'node:path';
import type { BrowserContext, BrowserContextOptions, LaunchOptions } from 'playwright-core';

const NAMES = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome', 'microsoft-edge'];
const MAC = ['Google Chrome', 'Chromium'].map((app) => `/Applications/${app}.app/Contents/MacOS/${app}`);

function runs(file: string): boolean {
  try {
    accessSync(file, constants.X_OK);
    return true;
  } catch {
    return false;
  }
}

export function findChromium(): string | undefined {
  const set = process.env.CHROMIUM_PATH;
  if (set) {
    if (runs(set)) return set;
    throw new Error(`CHROMIUM_PATH is set to ${set}, which is no program that can be run.`);
  }
  const folders = (process.env.PATH ?? '').split(delimiter).filter(Boolean);
  return [...NAMES.flatMap((name) => folders.map((folder) => join(folder, name))), ...MAC].find(runs);
}

export const MISSING_CHROMIUM =
  'No Chromium found. Install Chromium or Google Chrome (Debian: apt-get install chromium), or set CHROMIUM_PATH to its program file.';

/** Root on Debian and Ubuntu can install it without a password. */
export const canInstallChromium = () => process.getuid?.() === 0 && runs('/usr/bin/apt-get');

function installChromium() {
  const env = { ...process.env, DEBIAN_FRONTEND: 'noninteractive' };
  const apt = (...args: string[]) => execFileSync('/usr/bin/apt-get', ['-q', ...args], { env, stdio: 'inherit' });
  apt('update');
  apt('install', '-y', '--no-install-recommends', 'chromium');
}

function needChromium(): string {
  if (!findChromium() && canInstallChromium()) installChromium();
  const found = findChromium();
  if (!found) throw new Error(MISSING_CHROMIUM);
  return found;
}

export function launchOptions(): LaunchOptions {
  return {
    executablePath: needChromium(),
    args: [
      '--disable-gpu',
      '--disable-quic',
      '--no-first-run',
      '--disable-background-networking',
      '--disable-component-update',
      '--disable-sync',
    ],
  };
}

export const PHONE: BrowserContextOptions = {
  viewport: { width: 390, height: 844 },
  deviceScaleFactor: 2,
  hasTouch: true,
  isMobile: true,
  locale: 'en-GB',
  timezoneId: 'Asia/Karachi',
};

/** Journeys and pictures need no network: the maps' streets are out of reach there. */
export const withoutStreets = (context: BrowserContext) =>
  context.route('https://tile.openstreetmap.org/**', (route) => route.fulfill({ status: 204 }));

/** Runs in every page first. tsx wraps named functions in a helper, which functions sent to the page then miss; and
 * the finished app silences console.error, which we want to hear. */
export const PAGE_SETUP = `
globalThis.__name ??= (f) => f;
const error = console.error;
Object.defineProperty(console, 'error', { get: () => error, set() {} });`;

if (require.main === module) console.log(needChromium());
