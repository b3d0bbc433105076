// Every check of the project, side by side: npm test [-- STAGE...]
import { existsSync, mkdirSync, readFileSync, rmSync } from 'node:fs';
import { join } from 'node:path';
import { build, type Platform } from './build';
import { canInstallChromium, findChromium, MISSING_CHROMIUM } from './chromium';
import { androidFigures, describeFigure, type Figure, overBudget, webFigures } from './figures';
import { readJestResults } from './jestResults';
import { endOnSignal, type Result, ROOT, run } from './run';

/** A journey that didn't reach its figure, with the reason. */
type Unmeasured = { name: string; error: string };
type Report = Result & {
  /**
   * Left out by a stage that doesn't count tests. The whole stage then counts as one, passed or
   * failed.
   */
  passed?: number;
  failed?: number;
  figures?: Figure[];
  unmeasured?: Unmeasured[];
  /** Tests, journeys and walks that needed a second try. */
  late?: string[];
  /**
   * Printed in place of the count of tests, unless it is empty.
   */
  note?: string;
};
/** A stage starts after others, and not at all without those it needs. */
type Stage = { after?: string[]; needs?: string[]; work: () => Promise<Report> };

const RESULTS = join(ROOT, '.cache', 'results');

/** Reads what a test tool has written of its run; without it, a failed run counts as one failure. */
async function counted(args: string[], file: string, read: (result: string) => Partial<Report>): Promise<Report> {
  const path = join(RESULTS, file);
  // A file left by an earlier run would pass for this one's result if the tool ended before it
  // wrote its own.
  rmSync(path, { force: true });
  // The path goes last, so args must end with the option that takes it, such as --outputFile.
  const result = await run([...args, path]);
  const report = existsSync(path) ? read(readFileSync(path, 'utf8')) : {};
  // Spread last, the report wins wherever it has a field that the run's own result has too.
  return { ...result, ...report };
}

const unit = () =>
  counted(
    ['node_modules/jest/bin/jest.js', '--ci', '--maxWorkers=50%', '--json', '--outputFile'],
    'unit.json',
    readJestResults,
  );

const phone = () =>
  counted(['--import', 'tsx', 'walks/support/main.ts', '--result'], 'phone.json', (text) => JSON.parse(text));

/**
 * Gives back a function, since a stage's work must not begin before it is called. The word makes
 * both the option and the file: 'measuring' gives --measuring and measuring.json, so the two kinds
 * don't overwrite each other's results.
 */
const journeys = (which: 'others' | 'measuring') => () =>
  counted(['--import', 'tsx', 'journeys/support/main.ts', `--${which}`, '--result'], `${which}.json`, (text) =>
    JSON.parse(text),
  );

const bundle = (platform: Platform, measure: (folder: string) => Figure[]) => async (): Promise<Report> => {
  const { folder, reused } = await build(platform);
  const figures = measure(folder);
  const over = figures.filter(overBudget).map(describeFigure);
  // The figures go out even if one is over its budget, which tells the stages that need this
  // bundle that it exists. A build that throws gives none. The output is filled in either way, but
  // printed only when ok is false.
  return { ok: !over.length, output: `Over budget:\n${over.join('\n')}`, figures, note: reused ? 'unchanged' : '' };
};

const stages: Record<string, Stage> = {
  lint: { work: () => run(['node_modules/@biomejs/biome/bin/biome', 'check', '--error-on-warnings', '.']) },
  types: { work: () => run(['node_modules/typescript/bin/tsc', '--noEmit']) },
  'types-web': { work: () => run(['node_modules/typescript/bin/tsc', '--noEmit', '-p', 'tsconfig.web.json']) },
  unused: { work: () => run(['node_modules/knip/bin/knip.js', '--no-progress']) },
  browser: { work: () => run(['--import', 'tsx', 'scripts/chromium.ts']) },
  web: { work: bundle('web', webFigures) },
  unit: { after: ['types', 'types-web', 'lint'], work: unit },
  android: { after: ['web'], work: bundle('android', androidFigures) },
  journeys: { needs: ['web', 'browser'], work: journeys('others') },
  phone: { after: ['android'], work: phone },
  // Measurements want a quiet machine.
  speed: { needs: ['web', 'browser'], after: ['unit', 'android', 'journeys', 'phone'], work: journeys('measuring') },
};

async function main() {
  endOnSignal();
  mkdirSync(RESULTS, { recursive: true });
  const asked = process.argv.slice(2);
  // Checked before any stage starts, so a mistyped name ends the command at once.
  const unknown = asked.find((name) => !stages[name]);
  if (unknown) throw new Error(`No stage ${unknown}. There are: ${Object.keys(stages).join(', ')}`);
  // Filters the table, not the arguments: stages keep the table's order however they were typed,
  // and a name typed twice runs once.
  const names = Object.keys(stages).filter((name) => !asked.length || asked.includes(name));
  if (names.includes('journeys') && !findChromium() && !canInstallChromium()) throw new Error(MISSING_CHROMIUM);

  const began = Date.now();
  const total = { passed: 0, failed: 0 };
  const figures: Figure[] = [];
  const unmeasured: Unmeasured[] = [];
  const late: string[] = [];
  // Holds a promise for each started stage, which tells whether those that need it may go on. That
  // isn't the same as its success.
  const running = new Map<string, Promise<boolean>>();

  const play = async (name: string, { after = [], needs = [], work }: Stage): Promise<boolean> => {
    // This runs while the loop below is still filling the map, so it finds just the stages started
    // earlier. One that wasn't asked for isn't waited for: asked for alone, journeys starts at
    // once, without web and browser.
    const before = [...needs, ...after].filter((one) => running.has(one));
    const went = await Promise.all(before.map((one) => running.get(one)));
    // Only needs can stop a stage. If lint fails, unit runs all the same; if browser fails,
    // journeys and speed don't.
    const missing = before.find((one, i) => !went[i] && needs.includes(one));
    // Taken after the wait, so the seconds printed are those of the stage's own work.
    const start = Date.now();
    const report: Report = missing
      ? { ok: false, output: `Not run, because ${missing} failed.` }
      : await work().catch((error: Error) => ({ ok: false, output: error.message }));
    const { ok, output, note, passed = ok ? 1 : 0 } = report;
    // A tool that fails without a failed test has failed all the same.
    const failed = Math.max(report.failed ?? 0, ok ? 0 : 1);
    total.passed += passed;
    total.failed += failed;
    figures.push(...(report.figures ?? []));
    unmeasured.push(...(report.unmeasured ?? []));
    late.push(...(report.late ?? []));
    // With 12 passed and 2 failed this reads "12 passed, 2 failed". A stage without a count of its
    // own shows nothing here.
    const tests = report.passed === undefined ? '' : `${passed} passed${failed ? `, ${failed} failed` : ''}`;
    const seconds = `${((Date.now() - start) / 1000).toFixed(1)} s`;
    console.log(`${ok ? 'ok    ' : 'FAILED'} ${name.padEnd(10)} ${seconds.padStart(8)}  ${note || tests}`.trimEnd());
    if (!ok) console.log(`${output.trim()}\n`);
    return ok || Boolean(report.figures); // a bundle over its budget can be tried all the same
  };

  // In the order above, each stage stands after those it waits for.
  for (const name of names) running.set(name, play(name, stages[name] as Stage));
  await Promise.all(running.values());

  if (figures.length) console.log('');
  for (const figure of figures) console.log(describeFigure(figure));
  for (const { name, error } of unmeasured) console.log(`not measured: ${name}\n${error.replace(/^/gm, '       ')}`);
  if (late.length) console.log(`\nPassed at the second try only:\n  ${late.join('\n  ')}`);
  console.log(`\n${((Date.now() - began) / 1000).toFixed(0)} s`);
  console.log(`${total.passed} passed, ${total.failed} failed`);
  // A stage that was held back counts as failed too, so it also makes the exit code 1.
  process.exit(total.failed ? 1 : 0);
}

main().catch((error: Error) => {
  console.error(error.message);
  process.exit(1);
});
