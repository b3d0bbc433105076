import type { UnknownAction } from '@reduxjs/toolkit';
import { list, number, record, text } from '../../../platform/read';
import { onStoredElsewhere } from '../../../platform/storage/storedElsewhere';
import { getUserId } from '../../shell/initialProps';
import { LocalStorage } from '../../shell/localStorage';

type Deal = { dealId?: unknown; targetEntityId?: unknown };

/** Names a deal at the place where it is redeemed. */
export const dealKey = ({ dealId, targetEntityId }: Deal): string => `${dealId}|${targetEntityId}`;

/** What the service tells of a redemption. */
export type RedemptionReceipt = {
  /** The whole bill; where it is missing, the typed one stands in. */
  amount?: number;
  /** What is left to pay. */
  discountedPrice?: number;
  redemptionCode?: string;
};

/** How a redemption ended. Without a receipt and without an error it may have counted. */
type Outcome = { receipt?: RedemptionReceipt; error?: unknown };

/** A redemption from when it was sent until the customer knows what came of it. */
export type SentRedemption = Outcome & {
  userId?: string;
  deal: string;
  /** The deal and its place in words. */
  title?: string;
  place?: string;
  /** When it was sent. */
  at: number;
  /** When its request ended. */
  endedAt?: number;
  /** The customer was told that nobody knows whether the redemption counted. */
  isTold?: boolean;
};

const KEY = 'brk/sentRedemptions';
/** The longest time that a request takes. */
const LONGEST = 60_000;
/** So long the service may go on booking after the connection broke. */
const BOOKING = 10_000;

// The customer may close the SDK or end the whole app while a request runs. So this list outlives every store, and the
// device keeps a copy.
let all: readonly SentRedemption[] = [];
const running = new Map<string, Promise<UnknownAction>>();
const onScreen = new Set<string>();
const listeners = new Set<() => void>();

const keyOf = ({ userId, deal }: Pick<SentRedemption, 'userId' | 'deal'>) => `${userId}|${deal}`;
const ownKey = (deal: string) => keyOf({ userId: getUserId(), deal });

function hold(next: readonly SentRedemption[]): void {
  all = next;
  for (const listener of listeners) listener();
}

function change(next: readonly SentRedemption[]): void {
  hold(next);
  void LocalStorage.setItem(KEY, all);
}

const without = (key: string) => all.filter((one) => keyOf(one) !== key);

function readKept(value: unknown): SentRedemption | undefined {
  const row = record(value);
  const [deal, at] = [text(row.deal), number(row.at)];
  return deal && at !== undefined ? { ...row, deal, at } : undefined;
}

LocalStorage.joinNewer(KEY, (kept, newer) => {
  const elsewhere = list(newer, readKept);
  const known = new Set(elsewhere.map(keyOf));
  return [...elsewhere, ...list(kept, readKept).filter((one) => isUnanswered(one) && !known.has(keyOf(one)))];
});

let reading: Promise<void> | undefined;
/** Adds the redemptions that the device has kept, once. */
function restore(): Promise<void> {
  reading ??= LocalStorage.getItem(KEY).then(
    (kept) => {
      const known = new Set(all.map(keyOf));
      const earlier = list(kept, readKept).filter((one) => !known.has(keyOf(one)));
      if (earlier.length) change([...earlier, ...all]);
    },
    () => {},
  );
  return reading;
}

/** Takes over the redemptions that another tab of the browser has kept, except those that run or show in this tab. */
async function readAgain(): Promise<void> {
  const kept = list(await LocalStorage.getItem(KEY), readKept);
  const isHere = (one: SentRedemption) => isRunning(one) || onScreen.has(keyOf(one));
  const here = all.filter(isHere);
  const known = new Set(here.map(keyOf));
  hold([...here, ...kept.filter((one) => !known.has(keyOf(one)))]);
}
onStoredElsewhere(KEY, () => void readAgain().catch(() => {}));

// A clock that was set back counts as time passed.
const isOver = (since: number, duration: number) => Math.abs(Date.now() - since) >= duration;

/**
 * The spans in which the service may still book a redemption: a while after its request ended, and as long as a request
 * may last after it was sent, since the connection can break long before the service is done.
 */
const openBookings = ({ at, endedAt = at }: SentRedemption) =>
  [
    { since: endedAt, duration: BOOKING },
    { since: at, duration: LONGEST + BOOKING },
  ].filter(({ since, duration }) => !isOver(since, duration));

const hasEnded = (one: SentRedemption) => !isRunning(one) && !openBookings(one).length;

export const isRunning = (one: SentRedemption): boolean => running.has(keyOf(one));
const isUnanswered = (one: SentRedemption) => !one.receipt && !one.error;
export const isInDoubt = (one: SentRedemption): boolean => !isRunning(one) && isUnanswered(one);

export const sentRedemptions = {
  /** The current customer's redemption of a deal. */
  find: (deal: string) => all.find((one) => keyOf(one) === ownKey(deal)),

  /** Keeps what comes of a redemption, also when nobody waits for it any more. */
  follow(about: Pick<SentRedemption, 'deal' | 'title' | 'place'>, work: Promise<Outcome & { action: UnknownAction }>) {
    const one = { ...about, userId: getUserId(), at: Date.now() };
    const key = keyOf(one);
    const answer = work.then(({ action, ...outcome }) => {
      running.delete(key);
      change([...without(key), { ...one, ...outcome, endedAt: Date.now() }]);
      return action;
    });
    running.set(key, answer);
    change([...without(key), one]);
    return answer;
  },

  /** The actions that the current customer's running redemptions end with: a store that was opened later hears them here. */
  running: () => all.filter((one) => one.userId === getUserId()).flatMap((one) => running.get(keyOf(one)) ?? []),

  /**
   * Notes that the customer has seen how a redemption ended. One in doubt is kept until they have seen the list of
   * their redemptions.
   */
  tell(one: SentRedemption): void {
    if (isRunning(one) || !all.includes(one)) return;
    change(all.flatMap((other) => (other !== one ? other : isInDoubt(one) ? { ...one, isTold: true } : [])));
  },

  /**
   * Notes that the deal's own screen is open, which tells the outcome by itself. Call the returned function when it
   * closes.
   */
  show(deal: string): () => void {
    const key = ownKey(deal);
    onScreen.add(key);
    return () => {
      onScreen.delete(key);
      for (const listener of listeners) listener();
    };
  },

  /** A redemption of the current customer that has ended, and whose outcome they haven't been told yet. */
  untold: () =>
    all.find((one) => one.userId === getUserId() && !isRunning(one) && !one.isTold && !onScreen.has(keyOf(one))),

  /**
   * Call this before the list of redemptions is loaded, and the returned function once the list has arrived: it ends
   * the doubts that the list settles.
   */
  async look() {
    await restore();
    const key = getUserId();
    const seen = new Set(
      all.filter((one) => one.userId === key && isInDoubt(one) && hasEnded(one)).map(({ at }) => at),
    );
    return () => change(all.filter((one) => one.userId !== key || !seen.has(one.at)));
  },

  /** Whether a redemption of the current customer may still appear in the list of their redemptions. */
  isAwaited: () => all.some((one) => one.userId === getUserId() && isUnanswered(one)),

  /** How many milliseconds it takes until a new list settles every doubt of the current customer. */
  unsettledFor(): number {
    const left = all
      .filter((one) => one.userId === getUserId() && isInDoubt(one))
      .flatMap(openBookings)
      .map(({ since, duration }) => since + duration - Date.now());
    return Math.max(0, ...left);
  },

  subscribe(listener: () => void) {
    listeners.add(listener);
    void restore();
    return () => void listeners.delete(listener);
  },
};
