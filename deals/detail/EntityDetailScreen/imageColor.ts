import { findImageColor } from '../../../platform/imageColor';

type ImageColor = { backgroundColor: string };

const known = new Map<string, ImageColor>();

/** The colour of a ground that goes with a logo. If it can't be found, the next display of the logo tries again. */
export async function getImageColor(address?: string): Promise<ImageColor> {
  if (!address) return { backgroundColor: '#000000' };
  const color = known.get(address) ?? { backgroundColor: await findImageColor(address) };
  known.set(address, color);
  return color;
}
