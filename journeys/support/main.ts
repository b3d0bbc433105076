// Plays the journeys in a real browser: main.ts [--measuring | --others] [--result FILE] [NAME...]
// A NAME is part of a file's or a journey's name.
import { readdirSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { join, relative } from 'node:path';
import { parseArgs } from 'node:util';
import { chromium } from 'playwright-core';
import { webFiles } from '../../sandbox/webFiles';
import { build } from '../../scripts/build';
import { launchOptions } from '../../scripts/chromium';
import { describeFigure, type Figure } from '../../scripts/figures';
import { endOnSignal, ROOT } from '../../scripts/run';
import { type Journey, takeJourneys } from './journey';
import { clearEvidence, type Outcome, play } from './play';

const AT_ONCE = Number(process.env.JOURNEYS_AT_ONCE) || Math.max(1, Math.min(6, availableParallelism() - 3));

/**
 * What failed while nobody listened. A journey may start to wait for a request and look at the outcome only later: that
 * must end the journey, not the whole run.
 */
const unheard = new Map<Promise<unknown>, unknown>();
process.on('unhandledRejection', (reason, promise) => unheard.set(promise, reason));
process.on('rejectionHandled', (promise) => unheard.delete(promise));

async function find(names: string[]): Promise<Journey[]> {
  const folder = join(ROOT, 'journeys');
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' }).filter((file) =>
    file.endsWith('.journey.ts'),
  );
  const found: Journey[] = [];
  for (const file of files.sort()) {
    await import(join(folder, file));
    const short = file.replace('.journey.ts', '');
    for (const one of takeJourneys()) found.push({ ...one, name: `${short}: ${one.name}` });
  }
  return found.filter((one) => !names.length || names.some((name) => one.name.includes(name)));
}

async function main() {
  endOnSignal();
  const { values, positionals } = parseArgs({
    allowPositionals: true,
    options: { measuring: { type: 'boolean' }, others: { type: 'boolean' }, result: { type: 'string' } },
  });
  const all = await find(positionals);
  const others = values.measuring ? [] : all.filter((one) => !one.measures);
  const measuring = values.others ? [] : all.filter((one) => one.measures);
  if (!others.length && !measuring.length) throw new Error('No such journey.');

  /**
   * So many second tries may fail before the rest is not tried again. Whoever names a journey hears of its fault at
   * once.
   */
  const mostFailed = positionals.length ? 0 : 3;

  const { folder } = await build('web');
  const evidence = join(ROOT, '.cache', 'journeys', values.measuring ? 'measuring' : 'others');
  // Several runs of single journeys may go on at once.
  if (!positionals.length) await clearEvidence(evidence);
  const browser = await chromium.launch(launchOptions());
  const web = webFiles(folder);
  const tell = (verdict: string, { name, seconds, figures, error }: Outcome) => {
    console.log(`${verdict.padEnd(6)} ${name} (${seconds.toFixed(1)} s)`);
    for (const figure of figures) console.log(`       ${describeFigure(figure)}`);
    if (error) console.log(error.replace(/^/gm, '       ').replaceAll(`${ROOT}/`, ''));
  };

  let passed = 0;
  const doubtful: Journey[] = [];
  const work = async () => {
    for (let next = others.shift(); next; next = others.shift()) {
      const outcome = await play(next, browser, web, evidence);
      tell(outcome.error ? (mostFailed ? 'again' : 'FAILED') : 'ok', outcome);
      if (outcome.error) doubtful.push(next);
      else passed += 1;
    }
  };
  await Promise.all(Array.from({ length: AT_ONCE }, work));

  // A busy machine lets journeys fail by the clock: each gets a second try by itself, unless it is plain by then that
  // the app is at fault.
  const late: string[] = [];
  const failed: string[] = [];
  for (const next of doubtful) {
    if (failed.length < mostFailed) {
      const outcome = await play(next, browser, web, evidence, true);
      tell(outcome.error ? 'FAILED' : 'ok', outcome);
      (outcome.error ? failed : late).push(next.name);
    } else failed.push(next.name);
  }

  const figures: Figure[] = [];
  const unmeasured: Outcome[] = [];
  for (const next of measuring) {
    const outcome = await play(next, browser, web, evidence);
    tell(outcome.error ? 'not measured:' : 'ok', outcome);
    if (outcome.error) unmeasured.push(outcome);
    figures.push(...outcome.figures);
  }
  await browser.close();

  // Failed journeys leave requests behind that nobody waits for any more. When none has failed, such a failure is a
  // fault that nothing else would tell of.
  if (!doubtful.length && unheard.size) {
    for (const reason of unheard.values())
      console.log(`Nobody looked at this failure:\n${(reason as Error)?.stack ?? reason}`);
    failed.push(`${unheard.size} failures that no journey looked at`);
  }

  passed += late.length + measuring.length - unmeasured.length;
  if (values.result)
    writeFileSync(values.result, JSON.stringify({ passed, failed: failed.length, late, figures, unmeasured }));
  if (late.length) console.log(`Passed at the second try only:\n  ${late.join('\n  ')}`);
  if (failed.length) console.log(`Failed:\n  ${failed.join('\n  ')}\nTheir last screens: ${relative(ROOT, evidence)}`);
  console.log(`${passed} passed, ${failed.length} failed`);
  process.exit(failed.length ? 1 : 0);
}

main().catch((error: Error) => {
  console.error(error.stack);
  process.exit(1);
});
