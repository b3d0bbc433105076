import { clamp } from '../clamp';
import type { SliderRange } from './types';

/** The value that can be chosen nearest to the given one. */
export function toStep(value: number, { min, max, step }: SliderRange): number {
  const steps = Math.round((value - min) / step);
  return clamp(min + steps * step, min, max);
}

/** How far along its way a value stands, from 0 to 1. */
export const shareOf = (value: number, { min, max }: SliderRange): number =>
  max > min ? clamp((value - min) / (max - min), 0, 1) : 0;

export const valueAt = (share: number, range: SliderRange): number =>
  toStep(range.min + share * (range.max - range.min), range);

/** What one stroke of a screen reader moves: a twentieth of the way, in whole steps. */
export const stride = ({ min, max, step }: SliderRange): number =>
  Math.max(Math.round((max - min) / 20 / step), 1) * step;

/** The least and the highest value that are chosen. */
export type Ends = readonly [least: number, highest: number];
export type End = 0 | 1;

/**
 * The end that a finger at this value moves. Where both stand in one place, it is decided once the finger has moved.
 */
export function endAt([least, highest]: Ends, value: number): End | undefined {
  if (least === highest) return value === least ? undefined : value < least ? 0 : 1;
  return Math.abs(value - least) <= Math.abs(value - highest) ? 0 : 1;
}

/** Moves one end, at most as far as the other one. */
export const moveEnd = ([least, highest]: Ends, end: End, value: number): [number, number] =>
  end === 0 ? [Math.min(value, highest), highest] : [least, Math.max(value, least)];
