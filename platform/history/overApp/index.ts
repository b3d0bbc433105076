import type { HoldHistory } from './types';

/** A phone's back key needs no entry. */
/** The name of what lay over the app when the page was reloaded. */
export const heldBefore: string | undefined = undefined;

export const holdHistory: HoldHistory = () => ({ renew: () => {}, release: async () => {} });
