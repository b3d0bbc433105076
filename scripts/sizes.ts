/*
 * Weighs an export against fixed limits: gzipped scripts for the web, raw Hermes bytecode for
 * Android. The two functions for the platforms return Figures, which overBudget judges and
 * describeFigure puts into words. Missing scripts in index.html or missing bytecode throw instead
 * of counting as zero.
 */
import { readdirSync, readFileSync, statSync } from 'node:fs';
import { basename, join } from 'node:path';
import { gzipSync } from 'node:zlib';

/** A measured value with the most it may be. */
export type Figure = { name: string; value: number; max: number; unit: string };

const KB = 1000;

function files(folder: string, ending: string): string[] {
  const names = readdirSync(folder, { recursive: true, encoding: 'utf8' });
  return names.filter((name) => name.endsWith(ending)).map((name) => join(folder, name));
}

const zipped = (file: string) => gzipSync(readFileSync(file)).length / KB;

export function webFigures(folder: string): Figure[] {
  const page = readFileSync(join(folder, 'index.html'), 'utf8');
  // Takes href as well as src, so a script that the page only preloads counts towards the first
  // load too.
  const first = [...page.matchAll(/(?:src|href)="([^"]+\.js)"/g)].map(([, path]) => basename(path ?? ''));
  if (!first.length) throw new Error('index.html loads no script.');
  const scripts = files(folder, '.js').map((file) => ({ name: basename(file), size: zipped(file) }));
  // Splits by bare file name; every script is either early or late, never both.
  const sizes = (early: boolean) => scripts.filter((s) => first.includes(s.name) === early).map((s) => s.size);
  return [
    { name: 'web first load, gzip', value: sizes(true).reduce((a, b) => a + b, 0), max: 400, unit: 'KB' },
    { name: 'largest late web chunk, gzip', value: Math.max(0, ...sizes(false)), max: 250, unit: 'KB' },
  ];
}

export function androidFigures(folder: string): Figure[] {
  const bundles = files(folder, '.hbc');
  if (!bundles.length) throw new Error('The export holds no Hermes bytecode.');
  const size = bundles.reduce((sum, file) => sum + statSync(file).size, 0);
  return [{ name: 'Hermes bundle', value: size / KB / KB, max: 6, unit: 'MB' }];
}

/**
 * Written as a negation so that NaN counts as over; value > max would let it pass.
 */
export const overBudget = (figure: Figure) => !(figure.value <= figure.max);

export function describeFigure({ name, value, max, unit }: Figure): string {
  // 5.5 against a limit of 6 prints as 5.50; limits from 100 up get whole numbers.
  const digits = max < 100 ? 2 : 0;
  return `${name}: ${value.toFixed(digits)} ${unit} (at most ${max})`;
}
