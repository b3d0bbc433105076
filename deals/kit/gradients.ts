/*
 * Builds the properties of two gradients that run from the top left to the bottom right corner.
 * Their colours are looked up at each call, not once at import.
 */
import type { LinearGradientProps } from 'expo-linear-gradient';
import { getColor } from './theme';

const diagonal = { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } };

export const headerGradientProps = (): LinearGradientProps => ({
  ...diagonal,
  locations: [0, 1],
  colors: [getColor('headerBackground'), getColor('headerBackgroundDark')],
});

/**
 * The second colour is reached halfway and fills the rest.
 */
export const backgroundGradientProps = (): LinearGradientProps => ({
  ...diagonal,
  locations: [0, 0.5],
  colors: [getColor('white'), getColor('primary1Color')],
});
