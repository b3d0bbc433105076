import type { CoveredStack, CoverPage } from './types';

/** A phone's back key needs no entry. */
export const coverPage: CoverPage = () => () => {};

/** Resolves when nothing that has ended keeps its entry in the browser's history. */
export const coversGone = async (): Promise<void> => {};

export const coveredStack: CoveredStack = { follow: () => {} };
