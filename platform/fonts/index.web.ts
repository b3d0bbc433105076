import Feather from '@expo/vector-icons/Feather';
import { Asset } from 'expo-asset';

/** The longest wait once the connection is back. */
const AGAIN_AFTER = 5000;

const files: Record<string, number> = {
  400: require('@fontsource/roboto/files/roboto-latin-400-normal.woff2'),
  500: require('@fontsource/roboto/files/roboto-latin-500-normal.woff2'),
  700: require('@fontsource/roboto/files/roboto-latin-700-normal.woff2'),
};

// A browser fetches a face when text first needs it and shows the system's font meanwhile.
for (const [weight, file] of Object.entries(files))
  document.fonts?.add(new FontFace('Roboto', `url("${Asset.fromModule(file).uri}")`, { weight, display: 'swap' }));

// Fetched at the start: an icon drawn before its font is there stays empty for good if the font is then lost.
Feather.loadFont().catch(() => {});

/** Takes the rule of an icon font out and in again: a browser never asks twice for what a rule names. */
function renew(family: string): void {
  const sheet = document.querySelector<HTMLStyleElement>('#expo-generated-fonts')?.sheet;
  const rules = [...(sheet?.cssRules ?? [])].map(({ cssText }) => cssText);
  const at = rules.findIndex((rule) => rule.includes(family));
  const rule = rules[at];
  if (!sheet || !rule) return;
  sheet.deleteRule(at);
  sheet.insertRule(rule, at);
}

document.fonts?.addEventListener('loadingerror', ({ fontfaces }) => {
  for (const { family } of fontfaces) setTimeout(renew, AGAIN_AFTER, family.replaceAll('"', ''));
});

/** A font by name, with what stands in where it is missing. */
export const fontStack = (name: string): string =>
  `${name}, system-ui, -apple-system, "Segoe UI", "Helvetica Neue", Arial, sans-serif`;

export const fontFamily = fontStack('Roboto');
