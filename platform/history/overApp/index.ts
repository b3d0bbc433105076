import type { HoldHistory } from './types';

/** The name of what lay over the app when the page was reloaded. */
export const heldBefore: string | undefined = undefined;

/** A phone's back key needs no entry. */
export const holdHistory: HoldHistory = () => ({ renew: () => {}, release: async () => {} });
