import { type Deal, deals, dealsOf } from './data/deals';
import type { Merchant } from './data/merchants';
import { roll } from './data/seeded';
import type { DealsUser } from './service';

export interface Redemption {
  deal: Deal;
  /** "2031-05-09 18:30:00" */
  at: string;
  actualPrice?: number;
  discountedPrice?: number;
}

/** Pakistan's time, without a zone. */
export const stamp = (date: Date) =>
  new Date(date.getTime() + 5 * 3_600_000).toISOString().slice(0, 19).replace('T', ' ');

const withTiers = deals.filter((one) => one.cards.some((card) => card.typeId === 4) && one.merchant.category !== 9);
const usedUp = withTiers.filter((one) => one.times === 2);
const plenty = withTiers.filter((one) => one.times < 0 || one.times > 3);

/** A year with the card: 25 redemptions, among them all that a deal allows. */
const sampleHistory = (): Redemption[] =>
  Array.from({ length: 25 }, (_, index) => {
    const deal = index < 2 ? usedUp[0] : plenty[(index * 7) % plenty.length];
    const bill = 100 * (8 + Math.floor(roll('bill', index) * 60));
    return {
      deal: deal as Deal,
      at: stamp(new Date(Date.now() - (index + 1) * 12.4 * 86_400_000)),
      // Not every branch tells what was paid.
      ...(index % 4 !== 3 &&
        deal?.percentage && {
          actualPrice: bill,
          discountedPrice: Math.round(bill * (1 - deal.percentage / 100)),
        }),
    };
  });

/** What the deals services remember while they run. */
export const createWorld = () => ({
  redemptions: new Map<string, Redemption[]>(),
  /** Vouchers of campaigns: who holds which. */
  vouchers: new Map<string, { userId: string; campaignId: number }>(),
  cardsOf: new Map<string, number[]>(),
  preferences: new Map<string, Record<string, string>>(),
  partnerVisits: [] as object[],
  /** For car loans, the newest first. */
  applications: [] as { owner: string; record: object }[],
});

export type World = ReturnType<typeof createWorld>;

/** Newest first. Who has an id that begins with "new" starts without any. */
export function historyOf(world: World, { userId }: DealsUser): Redemption[] {
  const known = world.redemptions.get(userId) ?? (userId.startsWith('new') ? [] : sampleHistory());
  world.redemptions.set(userId, known);
  return known;
}

export const timesUsed = (world: World, user: DealsUser | undefined, deal: Deal) =>
  user ? historyOf(world, user).filter((one) => one.deal === deal).length : 0;

export const isFor = (deal: Deal, user: DealsUser | undefined) =>
  Boolean(user && deal.cards.some((card) => user.cards.includes(String(card.typeId))));

/** Whether a customer can use one of a merchant's deals today. */
export const canRedeemAt = (world: World, user: DealsUser | undefined, merchant: Merchant) =>
  dealsOf(merchant).some((deal) => isFor(deal, user) && (deal.times < 0 || timesUsed(world, user, deal) < deal.times));
