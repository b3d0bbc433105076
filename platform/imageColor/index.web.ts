import type { GetImageColor } from './types';

const SIDE = 24;

/** Draws the picture small and counts its colours, the strong ones before white, black and grey. */
export const findImageColor: GetImageColor = async (address) => {
  const picture = new Image();
  picture.crossOrigin = 'anonymous';
  picture.src = address;
  await picture.decode();
  const canvas = Object.assign(document.createElement('canvas'), { width: SIDE, height: SIDE });
  const pen = canvas.getContext('2d');
  if (!pen) throw new Error('This browser draws nothing');
  pen.drawImage(picture, 0, 0, SIDE, SIDE);
  const { data } = pen.getImageData(0, 0, SIDE, SIDE);

  const weights = new Map<string, number>();
  for (let at = 0; at < data.length; at += 4) {
    if ((data[at + 3] ?? 0) < 128) continue;
    const channels = [...data.slice(at, at + 3)];
    const color = channels.map((value) =>
      Math.min(255, Math.round(value / 24) * 24)
        .toString(16)
        .padStart(2, '0'),
    );
    const strength = Math.max(...channels) - Math.min(...channels);
    weights.set(color.join(''), (weights.get(color.join('')) ?? 0) + 1 + strength / 8);
  }
  const [first] = [...weights].sort(([, a], [, b]) => b - a);
  if (!first) throw new Error('The picture is empty');
  return `#${first[0]}`;
};
