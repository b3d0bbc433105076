import type { HoldHistory } from './types';

/** A phone's back key needs no entry. */
export const holdHistory: HoldHistory = () => ({ renew: () => {}, release: async () => {} });
