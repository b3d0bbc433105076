/*
 * Measures what an export weighs and holds it against fixed limits. webFigures sorts the scripts
 * into those that index.html loads and those that come later, and weighs them gzipped;
 * androidFigures adds up the Hermes bytecode as it lies on disk. Both give Figures, which
 * overBudget judges and describeFigure turns into a line of text. An export without the expected
 * files throws, so that an empty folder can't pass as a small one.
 */
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { basename, join } from 'node:path';
import { gzipSync } from 'node:zlib';

/** A measured value with the most it may be. */
export type Figure = { name: string; value: number; max: number; unit: 'KB' | 'MB' | 's' | 'ms' };

/**
 * Decimal: a limit of 350 KB is 350,000 bytes, not 358,400.
 */
const KB = 1000;

function files(folder: string, ending: string): string[] {
  const names = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  return names.filter((name) => name.endsWith(ending)).map((name) => join(folder, name));
}

const zipped = (file: string) => gzipSync(readFileSync(file)).length / KB;

/** The piece that holds the deals SDK whole, with the three apps in it. */
const SDK = /^roots-/;

export function webFigures(folder: string): Figure[] {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  // Only file names are compared later on, so the path under which the page loads a script doesn't
  // matter.
  const first = [...page.matchAll(/<script src="([^"]+\.js)"/g)].map(([, path]) => basename(path ?? ''));
  if (!first.length) throw new Error('index.html loads no script.');
  const scripts = files(folder, '.js').map((file) => ({ name: basename(file), size: zipped(file) }));
  const sizes = (belongs: (name: string) => boolean) =>
    scripts.filter(({ name }) => belongs(name)).map(({ size }) => size);
  const isLate = (name: string) => !first.includes(name);
  const sdk = sizes((name) => isLate(name) && SDK.test(name));
  // Also keeps Math.max below from running on an empty list, which would give -Infinity and pass
  // every limit.
  if (!sdk.length) throw new Error('The deals SDK has no late chunk of its own.');
  // May well be empty; the 0 in its Math.max stands in then.
  const others = sizes((name) => isLate(name) && !SDK.test(name));
  const figure = (name: string, value: number, max: number): Figure => ({ name, value, max, unit: 'KB' });
  return [
    figure(
      'web first load, gzip',
      sizes((name) => !isLate(name)).reduce((a, b) => a + b, 0),
      350,
    ),
    figure('the deals SDK, a late web chunk, gzip', Math.max(...sdk), 400),
    figure('largest other late web chunk, gzip', Math.max(0, ...others), 250),
  ];
}

export function androidFigures(folder: string): Figure[] {
  const bundles = files(folder, '.hbc');
  if (!bundles.length) throw new Error('The export holds no Hermes bytecode.');
  const size = bundles.reduce((sum, file) => sum + statSync(file).size, 0);
  return [{ name: 'Hermes bundle', value: size / KB / KB, max: 6, unit: 'MB' }];
}

/**
 * The limit itself is still allowed. NaN is never within, so a size that failed to come out counts
 * as over.
 */
const isWithin = ({ value, max }: Figure) => value <= max;
const isTime = ({ unit }: Figure) => unit === 's' || unit === 'ms';

/** Sizes are exact and fail the run. Times depend on the machine and what else it does: they are only told. */
export const overBudget = (figure: Figure) => !isTime(figure) && !isWithin(figure);

export function describeFigure(figure: Figure): string {
  const { name, value, max, unit } = figure;
  // Only sizes can be OVER; a time past its limit is merely slow.
  const verdict = isWithin(figure) ? 'ok' : isTime(figure) ? 'slow' : 'OVER';
  // Small limits get two decimals: 5.5 of at most 6 MB prints as 5.50, while KB figures with
  // limits from 100 up are rounded to whole numbers.
  return `${verdict.padEnd(6)} ${name}: ${value.toFixed(max < 100 ? 2 : 0)} ${unit} (at most ${max})`;
}
