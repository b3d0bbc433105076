import { Asset } from 'expo-asset';

const files: Record<string, number> = {
  400: require('@fontsource/roboto/files/roboto-latin-400-normal.woff2'),
  500: require('@fontsource/roboto/files/roboto-latin-500-normal.woff2'),
  700: require('@fontsource/roboto/files/roboto-latin-700-normal.woff2'),
};

// A browser fetches a face when text first needs it and shows the system's font meanwhile.
for (const [weight, file] of Object.entries(files))
  document.fonts?.add(new FontFace('Roboto', `url("${Asset.fromModule(file).uri}")`, { weight, display: 'swap' }));

/** A font by name, with what stands in where it is missing. */
export const fontStack = (name: string): string =>
  `${name}, system-ui, -apple-system, "Segoe UI", "Helvetica Neue", Arial, sans-serif`;

export const fontFamily = fontStack('Roboto');
