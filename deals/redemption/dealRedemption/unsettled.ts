import { list, text } from '../../../platform/read';
import { getUserId } from '../../shell/initialProps';
import { LocalStorage } from '../../shell/localStorage';

type Deal = { dealId?: unknown; targetEntityId?: unknown };

/** Names a deal at the place where it is redeemed. */
export const dealKey = ({ dealId, targetEntityId }: Deal): string => `${dealId}|${targetEntityId}`;

const KEY = 'brk/unsettledRedemptions';

// The customer may close the SDK or end the whole app while a request runs, and nobody hears its answer. So this outlives
// every store, and the device keeps it.
let sent = new Set<string>();
const listeners = new Set<() => void>();

const mark = (deal: string) => `${getUserId()}|${deal}`;

function change(marks: Iterable<string>): void {
  sent = new Set(marks);
  LocalStorage.setItem(KEY, [...sent]).catch(() => {});
  for (const listener of listeners) listener();
}

let reading: Promise<void> | undefined;
/** Adds what the device has kept, once. */
function restore(): Promise<void> {
  reading ??= LocalStorage.getItem(KEY).then(
    (kept) => {
      const marks = list(kept, text);
      if (marks.length) change([...marks, ...sent]);
    },
    () => {},
  );
  return reading;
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
  async look() {
    await restore();
    const seen = sent;
    return () => change([...sent].filter((one) => !seen.has(one)));
  },
  subscribe(listener: () => void) {
    listeners.add(listener);
    void restore();
    return () => void listeners.delete(listener);
  },
};
