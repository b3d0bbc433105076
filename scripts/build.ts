import { createHash } from 'node:crypto';
import {
  existsSync,
  mkdirSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  symlinkSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { dirname, join } from 'node:path';
import { writeLicences } from './licences';
import { ROOT, run } from './run';

export type Platform = 'web' | 'android';
export type Build = { folder: string; reused: boolean };

// metro.config.js keeps the same folders out of every bundle.
const NO_INPUT = /^(node_modules|dist|android|ios|coverage|sandbox|journeys|walks|scripts|\.git|\.cache|\.expo|\.ci)$/;
const NO_INPUT_FILE = /(\.test\.tsx?|\.md|\.log)$/;

/**
 * For trying the app in a browser: it shares one address with the stand-in server, whose page /sandbox links to single
 * roots, and invented people stand in for a sensor and for other sign-ins.
 */
export const WEB_SETTINGS = {
  EXPO_PUBLIC_API_DOMAIN: '/qv2api',
  EXPO_PUBLIC_CLIENT_PORTAL: '/portal',
  EXPO_PUBLIC_DEALS_DOMAIN: '/brisko/main/',
  EXPO_PUBLIC_GOOGLE_MAPS_DOMAIN: '/brisko/maps',
  EXPO_PUBLIC_PARTNER_API_DOMAIN: '/brisko/partner',
  EXPO_PUBLIC_PARTNER_PAGES_DOMAIN: '/brisko/partner',
  EXPO_PUBLIC_RIDES_DOMAIN: '/brisko/rides',
  EXPO_PUBLIC_TRIAL: '1',
};

export const AT_HOME = { EXPO_NO_TELEMETRY: '1', EXPO_OFFLINE: '1' };

const settings = (platform: Platform): NodeJS.ProcessEnv => ({
  ...AT_HOME,
  NODE_ENV: 'production',
  CI: '1',
  FORCE_COLOR: '0',
  ...(platform === 'web' && WEB_SETTINGS),
});

/** One hash of everything a bundle is made from. */
function hashInputs(platform: Platform): string {
  const hash = createHash('sha256');
  const env = { ...process.env, ...settings(platform) };
  const shown = Object.keys(env).filter((key) => /^(EXPO_|NODE_ENV$|BABEL_ENV$)/.test(key));
  hash.update(JSON.stringify([platform, process.version, shown.sort().map((key) => [key, env[key]])]));
  const add = (path: string) => {
    const data = readFileSync(join(ROOT, path));
    hash.update(`${path}\0${data.length}\0`).update(data);
  };
  const walk = (folder: string) => {
    const entries = readdirSync(join(ROOT, folder), { withFileTypes: true });
    for (const entry of entries.sort((a, b) => (a.name < b.name ? -1 : 1))) {
      const path = join(folder, entry.name);
      if (entry.isDirectory()) {
        if (folder || !NO_INPUT.test(entry.name)) walk(path);
      } else if (entry.isFile() && !NO_INPUT_FILE.test(entry.name)) add(path);
    }
  };
  walk('');
  add('scripts/build.ts');
  add('scripts/licences.ts');
  add('node_modules/.package-lock.json'); // what is really installed
  return hash.digest('hex').slice(0, 16);
}

/**
 * The bundler puts what several late pieces share, and the styles of all of them, into the first load.
 * platform/lateCode fetches them when one comes.
 */
function putOff(folder: string) {
  const file = join(folder, 'index.html');
  const shared = /<script src="([^"]*\/__common-[^"]*)" defer><\/script>/;
  const styles = /<link rel="preload" href="([^"]*)" as="style">\s*<link rel="stylesheet" href="\1">/g;
  const page = readFileSync(file, 'utf8')
    .replace(shared, '<link id="late-code" rel="prefetch" as="script" href="$1"/>')
    .replace(styles, '<link class="late-styles" rel="prefetch" as="style" href="$1"/>');
  writeFileSync(file, page);

  // V8 then compiles the app's first script once, beside the main thread, instead of function by function as they run.
  const script = /<script src="([^"]*\/index-[^"]*)" defer>/.exec(page)?.[1];
  if (!script) return;
  const first = join(folder, script);
  writeFileSync(first, `//# allFunctionsCalledOnLoad\n${readFileSync(first, 'utf8')}`);
}

/** The splash stands on the first page's backdrop, whose address only the bundler knows. */
function dressSplash(folder: string) {
  const page = join(folder, 'index.html');
  const pictures = 'assets/host/images';
  const backdrop = readdirSync(join(folder, pictures)).find((name) => name.startsWith('splashBackground.'));
  const picture = `<img alt="" src="/${pictures}/${backdrop}"/>`;
  if (backdrop) writeFileSync(page, readFileSync(page, 'utf8').replace('<div id="splash">', `$&${picture}`));
}

/** Old builds go, but not one that a server may still be giving out. */
function prune(folder: string) {
  const builds = readdirSync(folder).map((name) => ({
    path: join(folder, name),
    at: statSync(join(folder, name)).mtimeMs,
  }));
  for (const { path, at } of builds.sort((a, b) => b.at - a.at).slice(4)) {
    if (Date.now() - at > 3_600_000) rmSync(path, { recursive: true, force: true });
  }
}

/** Bundles the app, or finds the bundle of the very same inputs. Each lies in a folder of its own, so that a build
 * never changes what a running server gives out; dist/PLATFORM leads to the newest. */
export async function build(platform: Platform): Promise<Build> {
  const builds = join(ROOT, '.cache', 'builds', platform);
  const inputs = hashInputs(platform);
  const folder = join(builds, inputs);
  const reused = existsSync(folder);
  if (!reused) {
    const fresh = join(builds, `unfinished-${process.pid}`);
    mkdirSync(builds, { recursive: true });
    rmSync(fresh, { recursive: true, force: true });
    const args = ['node_modules/expo/bin/cli', 'export', '-p', platform, '--output-dir', fresh, '--source-maps'];
    const { ok, output } = await run(args, { env: settings(platform) });
    if (!ok) {
      rmSync(fresh, { recursive: true, force: true });
      throw new Error(output);
    }
    if (platform === 'web') {
      writeLicences(fresh);
      putOff(fresh);
      dressSplash(fresh);
    }
    // Sources edited meanwhile: usable now, but under no name that promises more.
    if (hashInputs(platform) !== inputs) {
      const mixed = join(builds, `mixed-${process.pid}`);
      rmSync(mixed, { recursive: true, force: true });
      renameSync(fresh, mixed);
      return { folder: mixed, reused };
    }
    if (existsSync(folder)) rmSync(fresh, { recursive: true, force: true });
    else renameSync(fresh, folder);
  }
  utimesSync(folder, new Date(), new Date());
  prune(builds);
  pointTo(folder, join(ROOT, 'dist', platform));
  return { folder, reused };
}

function pointTo(folder: string, link: string) {
  mkdirSync(dirname(link), { recursive: true });
  try {
    rmSync(link, { recursive: true, force: true });
    symlinkSync(folder, link, 'junction');
  } catch (error) {
    // Another run has just made it.
    if ((error as NodeJS.ErrnoException).code !== 'EEXIST') throw error;
  }
}
