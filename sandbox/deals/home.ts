/*
 * Answers for the home of a city: categories with their counts, recent card deals, the slider,
 * campaigns, banners and associations. The answers are put together from the data on each call,
 * and the vouchers in the world are the only state written here. Redeeming a campaign adds to
 * them, and the list of campaigns reads them to show a user the codes they hold.
 */
import { campaigns, codes } from './data/campaigns';
import { association, cards } from './data/cards';
import { dealsIn } from './data/deals';
import { categories, isIn, merchants } from './data/merchants';
import { referrals } from './data/referrals';
import { dealRecord, placeOf } from './records';
import { type DealsUser, type Endpoint, type Fields, pageOf, text } from './service';
import { isFor, timesUsed, type World } from './state';

/** Whether a discount lies in a range such as "10-40"; without a range every discount does. */
export const inRange = (percentage: number, range: unknown) => {
  // Both ends count, so 10-40 takes in 10 and 40. A single number such as 40 is read as 40 to 100.
  const [least = 0, most = 100] = text(range || '0-100')
    .split('-')
    .map(Number);
  return percentage >= least && percentage <= most;
};

/** What the home of a city shows. */
export const homeEndpoints = (world: World): Endpoint[] => [
  {
    name: 'deals/categories',
    path: 'kcjaastndoeauisgjod78oqnkkasrd7asAsky5',
    answer: ({ body }) => {
      const { city } = placeOf(body);
      const here = merchants.filter((one) => isIn(one, city));
      const offers = dealsIn(city);
      const rows = categories.map(({ id, name }) => ({
        id,
        name,
        image: `/brisko/media/category-${id}.svg`,
        entities: here.filter((one) => one.category === id).length,
        dealCount: offers.filter((one) => one.merchant.category === id).length,
      }));
      return pageOf(rows, body);
    },
  },
  {
    name: 'deals/recentDeals',
    path: 'NqJ1xWKjyWlqdZZt5J9PS3DCasZydV9kesH6',
    answer: ({ body, user }) => {
      const { city } = placeOf(body);
      // Anything but a list is treated as no choice; the ids are compared as text, so the number 4
      // and the text 4 are the same.
      const wanted = Array.isArray(body.atlIds) ? body.atlIds.map(String) : [];
      // Newest first; deals of the same age are ordered by originalDealId, which keeps the pages
      // steady between calls.
      const found = dealsIn(city)
        .filter((one) => one.cards.length && one.merchant.category !== 9)
        .filter((one) => !wanted.length || one.cards.some((card) => wanted.includes(String(card.typeId))))
        .filter((one) => !body.discountFlag || one.flag === body.discountFlag)
        .filter((one) => inRange(one.percentage, body.discountFlagValue))
        .sort((a, b) => a.daysOld - b.daysOld || a.originalDealId - b.originalDealId);
      return pageOf(found, body).map((one) => {
        // For a deal that isn't meant for this user, they are passed on as undefined, just like a
        // guest.
        const holder = isFor(one, user) ? user : undefined;
        return dealRecord(one, city, holder, timesUsed(world, holder, one));
      });
    },
  },
  {
    name: 'deals/slider',
    path: '0E4t4XNRfhpiDemTxRQpwQZquNuoo5',
    answer: ({ body }) => {
      const { city } = placeOf(body);
      if (city.city === 'Multan') return [];
      // Ids count by their last three digits: 1001 and 2001 stand before 1002, and those from 004
      // on are left out.
      const shown = merchants.filter((one) => one.category !== 9 && one.id % 1000 < 4 && isIn(one, city));
      const rows = shown
        .sort((a, b) => (a.id % 1000) - (b.id % 1000))
        .map((one, index) => ({
          entityId: one.id,
          entityName: one.name,
          image: `/brisko/media/banner-${one.id}.svg`,
          isClickable: index !== 2,
        }));
      return pageOf(rows, body);
    },
  },
  {
    name: 'deals/campaigns',
    path: '2u5JA3CYyroFG4d3MpjvFHFY9CKcbq7',
    answer: ({ body, user }) => {
      placeOf(body);
      // Whoever is signed in counts before a userId in the body.
      const userId = user?.userId ?? text(body.userId);
      const rows = campaigns().map((one) => {
        const held = [...world.vouchers].find(([, who]) => who.userId === userId && who.campaignId === one.campaignId);
        return held ? { ...one, voucherCode: held[0], redemptionId: one.campaignId * 10 + 1 } : one;
      });
      // The total counts all campaigns, not just those on the page.
      return { campaigns: pageOf(rows, body), total: rows.length };
    },
  },
  {
    name: 'deals/redeemCampaign',
    path: 'q3lYoIXQ5q3e9KAGrpmeWSCEzMbEmz7',
    answer: ({ body, user }) => redeemVoucher(world, body, user),
  },
  {
    name: 'deals/referrals',
    path: 'cnjdrtysjwneucppjashiamchia6',
    answer: ({ body }) => {
      const rows = referrals(placeOf(body).city, text(body.screen), text(body.name));
      return { counts: rows.length, data: pageOf(rows, body) };
    },
  },
  {
    name: 'deals/associations',
    path: 'saovrumensjlqdsaiocassasdasociasdasdtns7',
    answer: ({ body }) => {
      placeOf(body);
      return { associations: pageOf(cards.map(association), body), total: cards.length };
    },
  },
];

function redeemVoucher(world: World, body: Fields, user: DealsUser | undefined) {
  const campaignId = Number(body.campaignId);
  const userId = user?.userId ?? text(body.userId);
  const voucherCode = text(body.voucherCode).toUpperCase();
  const holder = world.vouchers.get(voucherCode);
  const refused = (status: string) => ({ campaignId, success: false, status });
  // Checked before validity, so a code held by somebody else is reported as taken and not as
  // invalid.
  if (voucherCode === codes.taken || (holder && holder.userId !== userId)) return refused('ALREADY_CREATED');
  if (voucherCode !== codes.valid || !campaigns().some((one) => one.campaignId === campaignId)) {
    return refused('INVALID_CODE');
  }
  // Only the user who holds the code gets here with a holder. The same campaign succeeds again
  // with the same redemptionId, 411 for campaign 41, while another campaign is refused.
  if (holder && holder.campaignId !== campaignId) return refused('ALREADY_CREATED');
  world.vouchers.set(voucherCode, { userId, campaignId });
  return { campaignId, success: true, status: 'CREATED', redemptionId: campaignId * 10 + 1, voucherCode };
}
