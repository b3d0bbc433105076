/*
 * Checks how the palette is put together from built-in, remote and host colours, which of black
 * and white stands on a colour, and how remote pictures are replaced. Palette and pictures live in
 * module variables, so the first test needs a palette that nothing has updated yet, and each of
 * its steps builds on the ones before.
 */
import { act, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { setInitialProps } from '../shell/initialProps';
import { getColor, getImage, getInvertColor, setImages, themed, updateColors } from './theme';

// setImages calls catch on what prefetch returns, so the mock has to give a promise.
jest.mock('expo-image', () => ({ Image: { prefetch: jest.fn(async () => true) } }));

const useStyles = themed((colors) => ({ text: { color: colors.accentColor } }));
const Sample = () => <Text style={useStyles().text}>sample</Text>;

test('colours come from the SDK, then the remote theme, then the host; what was drawn before follows', () => {
  expect(getColor('headerSearchBackground')).toBeUndefined();
  render(<Sample />);
  expect(screen.getByText('sample')).toHaveStyle({ color: '#831300' });

  act(() => updateColors({}));
  expect(getColor('headerActiveBackground')).toBe('#ffffff');
  expect(getColor('headerSearchBackground')).toBe('#620e00');

  setInitialProps({ theme: { accentColor: '#007d8a', headerBackground: '#123456' } });
  // The null and 'ink' are dropped as no colours, so textGrey and textBlack keep their built-in
  // values.
  act(() =>
    updateColors({ theme: { accentColor: '#00ff00', accentColorDark: '#000033', textGrey: null, textBlack: 'ink' } }),
  );
  expect(screen.getByText('sample')).toHaveStyle({ color: '#007d8a' });
  expect(['headerBackground', 'mapMarkerBackground', 'accent3Color', 'textGrey', 'textBlack'].map(getColor)).toEqual([
    '#007d8a', // not the host's #123456: the header follows the accent colour
    '#007d8a',
    '#000033',
    '#555',
    '#111',
  ]);

  act(() => updateColors({ theme: { headerBackground: '#333333' } }));
  expect(getColor('headerBackground')).toBe('#333333');
  expect(getColor('accentColorDark')).toBe('#000033'); // stays from before
  expect(getColor('red')).toBeUndefined();
});

test.each([
  ['#ffffff', '#000'],
  ['#000000', '#fff'],
  ['#007d8a', '#fff'],
  ['#fd0', '#000'],
  ['rgb(250, 250, 250)', '#000'],
  ['maroon', '#fff'],
  ['hsl(60, 100%, 80%)', '#000'],
])('on %s stands %s', (color, expected) => {
  // For #007d8a the weighted sum is about 0.165, below the limit of 0.2, so white stands on it.
  expect(getInvertColor(color)).toBe(expected);
});

test('each configuration brings all its pictures', () => {
  setImages({ images: { logoThumb: 'https://pictures.test/logo.png', thumb: null } });
  expect(getImage('logoThumb')).toBe('https://pictures.test/logo.png');
  expect(getImage('thumb')).toBeUndefined();
  expect(getImage('toString')).toBeUndefined();
  // The new set replaces the old one instead of being merged into it, unlike the colours.
  setImages({});
  expect(getImage('logoThumb')).toBeUndefined();
});
