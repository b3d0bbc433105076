import { findImageColor } from '../../../platform/imageColor';

type ImageColor = { backgroundColor: string };

const known = new Map<string, ImageColor>();

/** A ground that goes with a logo. What fails is asked for again with the next display. */
export async function getImageColor(address?: string): Promise<ImageColor> {
  if (!address) return { backgroundColor: '#000000' };
  const color = known.get(address) ?? { backgroundColor: await findImageColor(address) };
  known.set(address, color);
  return color;
}
