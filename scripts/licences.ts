/*
 * Collects the licence texts of the packages that went into a build and tidies the build folder on
 * the way. The source maps tell which packages those are; each map is deleted once read, so a
 * second run over the same folder finds none and throws. Packages with the same text share one
 * entry in licences.txt.
 */
import { readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { join } from 'node:path';
import { ROOT } from './run';

/** Packages that come without their licence, beside one whose text is the same. */
const LENT: Record<string, string> = {
  '@maskito/core': 'jsqr',
  '@react-native/js-polyfills': 'react-native',
  '@react-native/normalize-colors': 'react-native',
  'metro-runtime': 'react-native',
};

/**
 * A lender is looked up by the same function, so it needs a licence file or an entry of its own in
 * LENT.
 */
function licenceOf(packageFolder: string, name: string): string {
  const file = readdirSync(packageFolder).find((one) => /^(licen[cs]e|copying)/i.test(one));
  // Line endings and outer blanks are evened out because the text serves as a key: copies that
  // differ only there fall together.
  if (file) return readFileSync(join(packageFolder, file), 'utf8').replace(/\r/g, '').trim();
  const lender = LENT[name];
  if (!lender) throw new Error(`${name} has no licence file. Name one with the same text in scripts/licences.ts.`);
  return licenceOf(join(ROOT, 'node_modules', lender), lender);
}

/** Writes licences.txt for every package that the build's source maps name. The maps don't stay. */
export function writeLicences(folder: string) {
  const packages = new Set<string>();
  for (const name of readdirSync(folder, { recursive: true, encoding: 'utf8' })) {
    const file = join(folder, name);
    if (name.endsWith('.js')) {
      // These comments would point to maps that are about to be deleted.
      writeFileSync(file, readFileSync(file, 'utf8').replace(/\n\/\/# (sourceMappingURL|debugId)=.*/g, ''));
    } else if (name.endsWith('.map')) {
      const { sources } = JSON.parse(readFileSync(file, 'utf8')) as { sources: string[] };
      for (const source of sources) {
        const [path] = /^.*node_modules\/(?:@[^/]+\/)?[^/]+/.exec(source) ?? [];
        if (path) packages.add(path);
      }
      rmSync(file);
    }
  }
  if (!packages.size) throw new Error('The source maps name no package.');

  const users = new Map<string, Set<string>>();
  for (const path of [...packages].sort()) {
    const name = path.slice(path.lastIndexOf('node_modules/') + 'node_modules/'.length);
    const text = licenceOf(join(ROOT, path), name);
    // A set, so two installed copies of a package with one text are named once.
    users.set(text, (users.get(text) ?? new Set()).add(name));
  }
  const parts = [...users].map(([text, names]) => `${[...names].join(', ')}\n\n${text}\n`);
  writeFileSync(join(folder, 'licences.txt'), parts.join(`\n${'-'.repeat(80)}\n\n`));
}
