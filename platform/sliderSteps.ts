import type { SliderRange } from './Slider.types';

/** The value that can be chosen nearest to the given one. */
export function toStep(value: number, { min, max, step }: SliderRange): number {
  const steps = Math.round((value - min) / step);
  return Math.min(Math.max(min + steps * step, min), max);
}

/** How far along its way a value stands, from 0 to 1. */
export const shareOf = (value: number, { min, max }: SliderRange): number =>
  max > min ? Math.min(Math.max((value - min) / (max - min), 0), 1) : 0;

export const valueAt = (share: number, range: SliderRange): number =>
  toStep(range.min + share * (range.max - range.min), range);

/** What one stroke of a screen reader moves: a twentieth of the way, in whole steps. */
export const stride = ({ min, max, step }: SliderRange): number =>
  Math.max(Math.round((max - min) / 20 / step), 1) * step;
