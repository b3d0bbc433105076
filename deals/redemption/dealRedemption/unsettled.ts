import { getUserId } from '../../shell/initialProps';

type Deal = { dealId?: unknown; targetEntityId?: unknown };

/** Names a deal at the place where it is redeemed. */
export const dealKey = ({ dealId, targetEntityId }: Deal): string => `${dealId}|${targetEntityId}`;

// The customer may close the SDK while a request runs, and nobody hears its answer. So this outlives every store.
let sent = new Set<string>();
const listeners = new Set<() => void>();

const mark = (deal: string) => `${getUserId()}|${deal}`;

function change(marks: Iterable<string>): void {
  sent = new Set(marks);
  for (const listener of listeners) listener();
}

/**
 * The deals whose redemption was sent and never clearly answered. Each may have counted, until the customer has seen
 * the list of their redemptions.
 */
export const unsettled = {
  add: (deal: string) => change([...sent, mark(deal)]),
  settle: (deal: string) => change([...sent].filter((one) => one !== mark(deal))),
  has: (deal: string) => sent.has(mark(deal)),
  /** What a list asked for now will tell about. The function given back is for when it has arrived. */
  look() {
    const seen = sent;
    return () => change([...sent].filter((one) => !seen.has(one)));
  },
  subscribe(listener: () => void) {
    listeners.add(listener);
    return () => void listeners.delete(listener);
  },
};
