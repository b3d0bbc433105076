// Plays the walks on both systems: main.ts [--result FILE] [NAME...]
// A NAME is part of a file's name.
import { existsSync, mkdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseArgs } from 'node:util';
import { serveAll } from '../../sandbox/serve';
import { WEB_SETTINGS } from '../../scripts/build';
import { readJestResults } from '../../scripts/jestResults';
import { endOnSignal, ROOT, run } from '../../scripts/run';

const SYSTEMS = ['android', 'ios'];
const RESULTS = join(ROOT, '.cache', 'walks');

/** The app's settings for a server at another address than its own. */
const settingsFor = (server: string) =>
  Object.fromEntries(
    Object.entries(WEB_SETTINGS)
      .filter(([, value]) => value.startsWith('/'))
      .map(([name, path]) => [name, server + path]),
  );

/** Each system has a server of its own: what is paid on one stays due on the other. */
async function play(system: string, names: string[]) {
  const { url, close } = await serveAll({ web: async (c) => c.notFound(), hostname: '127.0.0.1', port: 0 });
  const file = join(RESULTS, `${system}-${process.pid}.json`);
  const jest = ['node_modules/jest/bin/jest.js', '--config', 'walks/jest.config.js', '--runInBand', '--forceExit'];
  const { ok, output } = await run([...jest, '--json', '--outputFile', file, ...names], {
    env: { ...process.env, ...settingsFor(url), WALKS_SYSTEM: system, WALKS_SERVER: url },
  });
  close();
  console.log(output);
  const { passed, failed, late } = existsSync(file)
    ? readJestResults(readFileSync(file, 'utf8'))
    : { passed: 0, failed: 1, late: [] };
  rmSync(file, { force: true });
  return { passed, failed: Math.max(failed, ok ? 0 : 1), late: late.map((name) => `${system}: ${name}`) };
}

async function main() {
  endOnSignal();
  const { values, positionals } = parseArgs({ allowPositionals: true, options: { result: { type: 'string' } } });
  mkdirSync(RESULTS, { recursive: true });
  const results = await Promise.all(SYSTEMS.map((system) => play(system, positionals)));
  const total = {
    passed: results.reduce((sum, { passed }) => sum + passed, 0),
    failed: results.reduce((sum, { failed }) => sum + failed, 0),
    late: results.flatMap(({ late }) => late),
  };
  if (values.result) writeFileSync(values.result, JSON.stringify(total));
  process.exit(total.failed ? 1 : 0);
}

main().catch((error: Error) => {
  console.error(error.stack);
  process.exit(1);
});
