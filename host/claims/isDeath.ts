import type { Titled } from './titled';

/** Whether a claim for this rider means that somebody has died: the words for an illness are out of place then. */
export const isDeath = ({ title }: Titled): boolean => /\bdeath\b/i.test(title);
