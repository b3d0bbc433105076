/*
 * Makes up the deals of all merchants once, when the module loads, from templates by category,
 * rolls on the merchant's id or name, and a table of hand-set exceptions. The flat list is then
 * grouped by merchant, so that later lookups need no search. Deals know no city: the city comes in
 * only when they are looked up, through the merchant's presence there and its branches.
 */
import { branchesOf } from './branches';
import { type Card, cards } from './cards';
import type { City } from './cities';
import { isIn, type Merchant, merchants } from './merchants';
import { pick, roll } from './seeded';

type Flag = 'UPTO' | 'BOGO' | 'BUNDLED' | 'INSTALLMENT';

export interface Deal {
  /** The id by which redemptions name the deal. */
  originalDealId: number;
  /**
   * The merchant itself and not its id, so a deal leads straight to its category, city and
   * branches.
   */
  merchant: Merchant;
  title: string;
  terms: string[];
  /**
   * 0 where the offer has no rate of its own, as with two for the price of one.
   */
  percentage: number;
  flag: Flag;
  /** The cards it is for; without any it is the merchant's own offer to everybody. */
  cards: Card[];
  /** How often a customer may use it; below 0 always. */
  times: number;
  /**
   * Between 1 and 60, while daysLeft lies between 5 and 124, so a generated deal has begun and has
   * not run out.
   */
  daysOld: number;
  daysLeft: number;
  /** Further settings of its redemption. */
  redemption: Record<string, unknown>;
  /**
   * Counts from the start of the city's list of branches; when it is absent, slice takes them all.
   */
  onlyBranches?: number;
  poweredBy: string;
}

/**
 * Keyed by the merchant's category. The UPTO titles hold {p}, which makeDeals replaces with the
 * percentage it settles on.
 */
const offers: Record<number, [title: string, percentage: number, flag: Flag][]> = {
  1: [
    ['{p}% off the whole bill', 25, 'UPTO'],
    ['Two mains for the price of one', 0, 'BOGO'],
    ['Family platter for four', 30, 'BUNDLED'],
    ['{p}% off dinner from Monday to Thursday', 40, 'UPTO'],
  ],
  2: [
    ['{p}% off everything sweet', 20, 'UPTO'],
    ['Second cup on the house', 0, 'BOGO'],
    ['Cake and coffee for two', 25, 'BUNDLED'],
  ],
  3: [
    ['{p}% off the new collection', 15, 'UPTO'],
    ['Pay in six parts, without markup', 0, 'INSTALLMENT'],
    ['Buy two, get the third free', 33, 'BUNDLED'],
  ],
  4: [
    ['{p}% off every treatment', 30, 'UPTO'],
    ['Bring a friend for free', 0, 'BOGO'],
  ],
  5: [
    ['Two tickets for the price of one', 0, 'BOGO'],
    ['{p}% off on weekdays', 35, 'UPTO'],
  ],
  6: [
    ['{p}% off two nights or more', 20, 'UPTO'],
    ['Travel now, pay in twelve parts', 0, 'INSTALLMENT'],
  ],
  7: [
    ['First month free with a year', 10, 'BUNDLED'],
    ['{p}% off the membership', 25, 'UPTO'],
  ],
  8: [
    ['{p}% off the first visit', 30, 'UPTO'],
    ['Full check-up for the family', 40, 'BUNDLED'],
  ],
  9: [['{p}% off every purchase', 5, 'UPTO']],
};

const usualTerms = ['One offer a visit.', 'Tell the staff before you order.', 'Not valid on public holidays.'];

/**
 * Relies on the tiers being the first four rows of the card table.
 */
const tiers = cards.slice(0, 4);

/** Deals with which each way of redemption can be tried, by the name of their merchant. */
const special: Record<string, Partial<Deal>> = {
  'Saffron Angan': { title: '30% off the whole bill', percentage: 30, redemption: { getBillAmount: true }, times: 6 },
  'Tandoor Gali': { title: 'A free dessert for the table', percentage: 0, times: 2 },
  'Coastal Catch': { times: -1, redemption: { type: 'qr', offlineRedemptionTypes: 'qr,code' } },
  'Third Chai': { title: 'Chai on us, every day', percentage: 100, times: -1 },
  'Burger Yard': { title: 'Two burgers for the price of one', percentage: 50, flag: 'BOGO', times: 3, onlyBranches: 4 },
  'Rolls Republic': { onlyBranches: 1, redemption: { getBillAmount: true } },
  'Page & Pen Books': {
    title: '20% off every order',
    percentage: 20,
    redemption: { onlineRedemptionURL: 'https://books.example/shop?from=card', onlinePromoCode: 'READ20' },
  },
  'Gadget Gully': {
    title: '10% off phones and laptops',
    percentage: 10,
    redemption: { onlineRedemptionURL: 'https://gadgets.example', hasDynamicPromo: '1' },
  },
  'Rang Boutique': {
    title: '15% off online, in your city alone',
    percentage: 15,
    redemption: { onlineRedemptionURL: 'https://rang.example/sale', onlinePromoCode: 'RANG15', isCityRestricted: '1' },
  },
  'Roshni Cinemas': { title: 'Buy one ticket, get one free', redemption: { partner: 'VOUCH' } },
};

/**
 * Card deals take the indexes from 0 and the merchant's own offers those from 5, which keeps their
 * ids apart: merchant 12 may have 120 to 122 and 125 to 127.
 */
function makeDeals(merchant: Merchant): Deal[] {
  const own = offers[merchant.category] ?? [];
  // Category 9 has one deal or none, as the comparison turns into 1 or 0; the others start with
  // one to three.
  const count =
    merchant.category === 9 ? Number(roll(merchant.id, 'deal') < 0.3) : 1 + Math.floor(roll(merchant.name) * 3);
  const make = (index: number, groups: Card[], more: Partial<Deal> = {}): Deal => {
    // The merchant's id shifts the start, so neighbours in a category open with different offers:
    // with three templates, merchant 12 begins at 0 and merchant 13 at 1. Without templates the
    // remainder is NaN and the fallback applies.
    const [title, usual, flag] = own[(index + merchant.id) % own.length] ?? ['An offer', 0, 'UPTO'];
    // An UPTO rate grows by 0, 5 or 10, so 25 may become 25, 30 or 35. Other flags keep the rate
    // of the template.
    const percentage = usual && flag === 'UPTO' ? usual + 5 * Math.floor(roll(merchant.id, index) * 3) : usual;
    // The order of the spreads matters. A hand-set percentage, even 0, first turns the flag to
    // UPTO, as the drawn flag may not fit it; the exceptions come last, so one that names its own
    // flag, such as BOGO at 50, keeps it.
    return {
      originalDealId: merchant.id * 10 + index,
      merchant,
      title: title.replace('{p}', String(percentage)),
      terms: usualTerms,
      percentage,
      flag,
      cards: groups,
      times: pick([3, 4, 6, 12, -1], merchant.id, index, 'times'),
      daysOld: 1 + Math.floor(roll(merchant.id, index, 'age') * 60),
      daysLeft: 5 + Math.floor(roll(merchant.id, index, 'left') * 120),
      redemption: {},
      poweredBy: pick(['NONE', 'visa', 'mastercard', ''], merchant.id, index, 'network'),
      ...(more.percentage !== undefined && { flag: 'UPTO' as const }),
      ...more,
    };
  };
  // Each card beyond the tiers is rolled for by itself, so the result may be empty.
  const bank = (index: number) => cards.slice(4).filter((card) => roll(merchant.id, index, card.typeId) < 0.35);
  // The first deal is for the tiers, either all four or the upper two, and it alone takes the
  // exceptions. The later ones are for the other cards.
  const list = Array.from({ length: count }, (_, index) =>
    index
      ? make(index, bank(index))
      : make(0, roll(merchant.id, 'tier') < 0.25 ? tiers.slice(2) : tiers, special[merchant.name]),
  );
  // Category 9 has no offers of its own; elsewhere about half the merchants have one to three.
  const brand =
    merchant.category !== 9 && roll(merchant.name, 'own') < 0.5 ? 1 + Math.floor(roll(merchant.id, 'own') * 3) : 0;
  // A deal whose roll found no card must go, since an empty list of cards marks an offer to
  // everybody. The ids are not closed up afterwards, so gaps are normal.
  return [
    ...list.filter((deal) => deal.cards.length),
    ...Array.from({ length: brand }, (_, index) => make(index + 5, [], { times: 0, poweredBy: '' })),
  ];
}

export const deals: Deal[] = merchants.flatMap(makeDeals);

const byMerchant = new Map<number, Deal[]>();
// Appending keeps each merchant's deals in the order in which makeDeals gave them.
for (const deal of deals) byMerchant.set(deal.merchant.id, [...(byMerchant.get(deal.merchant.id) ?? []), deal]);

/**
 * Hands out the stored array itself, so a caller that sorts or changes it does so for everybody; a
 * merchant without deals gets a new empty one.
 */
export const dealsOf = (merchant: Merchant) => byMerchant.get(merchant.id) ?? [];

/** Where a deal can be used, as branch ids with their names. */
export const branchesFor = (deal: Deal, city: City) =>
  Object.fromEntries(
    branchesOf(deal.merchant, city)
      .slice(0, deal.onlyBranches)
      .map((one) => [String(one.id), one.name]),
  );

/**
 * Looks at the merchant alone; a limit on the deal's branches plays no part here.
 */
export const dealsIn = (city: City) => deals.filter((deal) => isIn(deal.merchant, city));
