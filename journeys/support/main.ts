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
import { describeFigure } from '../../scripts/figures';
import { endOnSignal, ROOT } from '../../scripts/run';
import { type Journey, takeJourneys } from './journey';
import { clearEvidence, type Outcome, play } from './play';

const AT_ONCE = Math.max(1, Math.min(6, availableParallelism() - 3));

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

  const { folder } = await build('web');
  const evidence = join(ROOT, '.cache', 'journeys', values.measuring ? 'measuring' : 'others');
  // Several runs of single journeys may go on at once.
  if (!positionals.length) await clearEvidence(evidence);
  const browser = await chromium.launch(launchOptions());
  const outcomes: Outcome[] = [];
  const unmeasured: Outcome[] = [];
  const web = webFiles(folder);
  const work = async (journeys: Journey[]) => {
    for (let next = journeys.shift(); next; next = journeys.shift()) {
      const outcome = await play(next, browser, web, evidence);
      const isUnmeasured = next.measures && outcome.error;
      (isUnmeasured ? unmeasured : outcomes).push(outcome);
      const verdict = isUnmeasured ? 'not measured' : outcome.error ? 'FAILED' : 'ok    ';
      console.log(`${verdict} ${outcome.name} (${outcome.seconds.toFixed(1)} s)`);
      for (const figure of outcome.figures) console.log(`       ${describeFigure(figure)}`);
      if (outcome.error) console.log(outcome.error.replace(/^/gm, '       ').replaceAll(`${ROOT}/`, ''));
    }
  };
  await Promise.all(Array.from({ length: AT_ONCE }, () => work(others)));
  await work(measuring);
  await browser.close();

  const failed = outcomes.filter((one) => one.error).length;
  const figures = outcomes.flatMap((one) => one.figures);
  if (values.result)
    writeFileSync(values.result, JSON.stringify({ passed: outcomes.length - failed, failed, figures, unmeasured }));
  if (failed) console.log(`Pictures and texts of the failed screens: ${relative(ROOT, evidence)}`);
  console.log(`${outcomes.length - failed} passed, ${failed} failed`);
  process.exit(failed ? 1 : 0);
}

main().catch((error: Error) => {
  console.error(error.stack);
  process.exit(1);
});
