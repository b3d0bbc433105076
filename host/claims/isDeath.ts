import type { Titled } from './titled';

/** Whether a claim for this rider may mean that somebody has died: congratulations are out of place then. */
export const isDeath = ({ title }: Titled): boolean => /\bdeath\b/i.test(title);

/** Whether it can mean nothing else. "Accidental Death & Disability" is also claimed by the living. */
export const isOnlyDeath = (rider: Titled): boolean =>
  isDeath(rider) && !/disab|dismember|ill(ness)?\b|disease/i.test(rider.title);
