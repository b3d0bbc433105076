import { Image } from 'expo-image';
import type { GetImageColor } from './types';

const DIGITS = '0123456789ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz#$%*+,-.:;=?@[]^_{|}~';

/** The mean colour of a picture, which its blurhash carries in the third to the sixth digit. */
function colorOfHash(hash: string): string {
  const value = [...hash.slice(2, 6)].reduce((sum, digit) => sum * 83 + DIGITS.indexOf(digit), 0);
  return `#${value.toString(16).padStart(6, '0')}`;
}

export const findImageColor: GetImageColor = async (address) => {
  const hash = await Image.generateBlurhashAsync(address, [1, 1]);
  if (!hash) throw new Error('The picture has no colour');
  return colorOfHash(hash);
};
