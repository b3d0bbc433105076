import { Image } from 'expo-image';
import { useSyncExternalStore } from 'react';
import { processColor, StyleSheet } from 'react-native';
import { getInitialProps } from '../shell/initialProps';

/** Every colour by its role. A configuration and the host may replace any of them. */
const builtIn = {
  brisko: '#812000',
  white: '#ffffff',
  black: '#000000',
  grey: '#b7b7b7',
  splashBackground: '#FFF',
  screenBackground: '#FCFCFC',
  background1Color: '#F7F7F7',
  background2Color: '#F9EFDC',
  headerBackground: '#831300',
  headerBackgroundDark: '#620e00',
  headerForeground: '#FFF',
  primary1Color: '#F0F0F0',
  primary2Color: '#DEDEDE',
  primary3Color: '#141412',
  primaryColor: '#F3F3F3',
  primaryColorDark: '#DEDEDE',
  accentColorLight: '#A91A01',
  accentColor: '#831300',
  accentColorDark: '#620e00',
  accentTransparent: 'rgba(0, 0, 0, 0)',
  accentColorReverse: '#FFFFFF',
  tertiaryColorLight: '#FF6600',
  tertiaryColor: '#FF4F00',
  tertiaryColorDark: '#ED3E00',
  textBlack: '#111',
  textGrey: '#555',
  transparent: 'rgba(255, 255, 255, 0)',
  transparentBlack: 'rgba(0, 0, 0, 0)',
  inputBackground: '#FFF',
  inputBorder: '#FFF',
  placeholderColor: '#AAA',
  overlayBlack: 'rgba(0, 0, 0, 0.5)',
  translucentBlack: 'rgba(0, 0, 0, 0.8)',
  overlayWhite: 'rgba(255, 255, 255, 0.5)',
  translucentWhite: 'rgba(255, 255, 255, 0.95)',
  rippleColor: '#AAAAAA',
  facebook: '#3C66C4',
  google: '#4285F4',
  instagram: '#333',
  twitter: '#1da1f2',
  itunes: '#222',
  itunesDark: '#000',
  playStore: '#699e3f',
  playStoreDark: '#3a740c',
  errorBackground: '#812000',
  errorForeground: '#FDFBFB',
  successBackground: '#006400',
  successForeground: '#FDFBFB',
  statusBar: 'rgba(0, 0, 0, 0.7)',
  backButtonBackground: '#831300',
  backButtonForeground: '#FFF',
  backButtonDarkBackground: 'rgba(0, 0, 0, 0)', // it stands on dark headers
  backButtonDarkForeground: '#FFF',
  mapMarkerBackground: '#812000',
};

/** Colours that follow another colour unless the remote theme names them. A host can't set them. */
const derived = {
  headerForeground: 'white',
  headerBackground: 'accentColor',
  headerBackgroundDark: 'accentColorDark',
  headerActiveBackground: 'white',
  headerActiveForeground: 'accentColor',
  headerSearchBackground: 'accentColorDark',
  discountValueBackground: 'accentColor',
  discountValueForeground: 'white',
  mapMarkerBackground: 'accentColor',
} as const;

const aliases = { accent2Color: 'accentColorLight', accent3Color: 'accentColorDark' } as const;

export type ColorName = keyof typeof builtIn | keyof typeof derived | keyof typeof aliases;
export type Palette = Record<ColorName, string>;
type Texts = Record<string, string>;

let palette = builtIn as Palette;
let images: Texts = {};
const listeners = new Set<() => void>();

function changed(): void {
  for (const listener of listeners) listener();
}

function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => listeners.delete(listener);
}

/** The texts in a record that a server sent. Empty values, and values of other kinds, are left out. */
const textsOf = (record: unknown): Texts =>
  Object.fromEntries(Object.entries(record ?? {}).filter(([, text]) => text && typeof text === 'string'));

/**
 * The colours in a record that a server sent. Other texts are left out: a gradient drawn with one would crash its page.
 */
const colorsOf = (record: unknown): Texts =>
  Object.fromEntries(Object.entries(textsOf(record)).filter(([, text]) => Number.isInteger(processColor(text))));

export const getColor = (name: ColorName | (string & {})): string =>
  (palette as Texts)[(aliases as Texts)[name] ?? name] as string;

/** The colour to draw on top of another: black on a light one, white on a dark one. */
export function getInvertColor(color: string): string {
  const [r = 0, g = 0, b = 0] = channelsOf(color).map((value) => {
    const part = value / 255;
    return part <= 0.03928 ? part / 12.92 : ((part + 0.055) / 1.055) ** 2.4;
  });
  return 0.2126 * r + 0.7152 * g + 0.0722 * b > 0.2 ? '#000' : '#fff';
}

/** Red, green and blue, each up to 255. */
export function channelsOf(color: string): number[] {
  const bits = Number(processColor(color) ?? 0);
  return [16, 8, 0].map((at) => (bits >> at) & 255);
}

/** The same colour, wholly transparent: what a colour fades to. */
export const withoutInk = (color: string) => `rgba(${channelsOf(color).join(', ')}, 0)`;

export function updateColors({ theme }: { theme?: unknown }): void {
  const remote = colorsOf(theme);
  const host = colorsOf(getInitialProps('theme'));
  const merged: Texts = { ...palette, ...remote, ...host };
  const followers: Texts = {};
  for (const [name, source] of Object.entries(derived)) followers[name] = remote[name] ?? (merged[source] as string);
  // The back button has the header's colour, so that it can also be seen where the header is still hidden.
  const backButtonBackground = host.backButtonBackground ?? remote.backButtonBackground ?? followers.headerBackground;
  palette = { ...merged, ...followers, backButtonBackground } as Palette;
  changed();
}

/** The address of a remote picture. */
export const getImage = (title: string): string | undefined =>
  Object.hasOwn(images, title) ? images[title] : undefined;

export function setImages(configuration: { images?: unknown }): void {
  images = textsOf(configuration.images);
  changed();
  const addresses = Object.values(images);
  if (addresses.length) Image.prefetch(addresses).catch(() => {}); // if this fails, each loads when it is shown
}

/** The palette. A component that uses it is drawn again when a configuration changes the colours. */
export const usePalette = (): Palette => useSyncExternalStore(subscribe, () => palette);

/** The remote picture of a title, as long as the configuration names one. */
export const useRemoteImage = (title: string): string | undefined =>
  useSyncExternalStore(subscribe, () => getImage(title));

/**
 * Styles that follow the palette. Module code runs before the configuration is there, so a plain style sheet would keep
 * the built-in colours for ever.
 */
export function themed<S extends StyleSheet.NamedStyles<S>>(
  make: (colors: Palette) => S & StyleSheet.NamedStyles<Record<string, unknown>>,
): () => S {
  let madeFor: Palette | undefined;
  let styles: S;
  return function useStyles() {
    const current = usePalette();
    if (current !== madeFor) {
      styles = StyleSheet.create(make(current)) as S;
      madeFor = current;
    }
    return styles;
  };
}
