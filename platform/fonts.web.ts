import { Asset } from 'expo-asset';

const files: Record<string, number> = {
  400: require('@fontsource/roboto/files/roboto-latin-400-normal.woff2'),
  500: require('@fontsource/roboto/files/roboto-latin-500-normal.woff2'),
  700: require('@fontsource/roboto/files/roboto-latin-700-normal.woff2'),
};

// A browser fetches a face when text first needs it and shows the system's font meanwhile.
for (const [weight, file] of Object.entries(files))
  document.fonts?.add(new FontFace('Roboto', `url("${Asset.fromModule(file).uri}")`, { weight, display: 'swap' }));

export const fontFamily = 'Roboto, system-ui, -apple-system, "Segoe UI", "Helvetica Neue", Arial, sans-serif';
