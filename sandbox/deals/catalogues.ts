/*
 * Answers the catalogues' filters and the recommendations from the sandbox's own cards, cities,
 * makers and merchants. The card rows are cut once at load, while paging and the choice of similar
 * places happen on each request.
 */
import { cards } from './data/cards';
import { cities } from './data/cities';
import { dealsOf } from './data/deals';
import { makers } from './data/makers';
import { isIn, merchants } from './data/merchants';
import { roll } from './data/seeded';
import { placeOf } from './records';
import { type Endpoint, pageOf, text } from './service';

/**
 * The first four cards, the VANTOR tiers, are left out, so the ids here run from 5 to 14.
 */
const cardRows = cards.slice(4).map(({ typeId, typeName, image }) => ({ id: typeId, name: typeName, image }));

/** The cards and the makers that the catalogues' filters offer. */
export const instalmentEndpoints: Endpoint[] = [
  {
    name: 'instalments/cards',
    path: 'installment-api/v1/partner/card/_all',
    answer: () => ({ data: { cards: cardRows.filter((one) => /Dovrin/.test(one.name)) } }),
  },
  {
    name: 'instalments/makers',
    path: 'installment-api/v1/manufacturer/_all',
    // The body is spread last, so a limit in the request replaces the 100.
    answer: ({ body }) => ({ data: { manufacturers: pageOf(makers, { limit: 100, ...body }), total: makers.length } }),
  },
];

export const rewardsEndpoints: Endpoint[] = [
  { name: 'rewards/cities', path: 'api/v1/locations/_all', answer: ({ body }) => ({ data: pageOf(cities, body) }) },
  {
    name: 'rewards/cards',
    path: 'api/v1/cards/_all',
    answer: ({ body }) => ({ data: { cards: pageOf(cardRows, { limit: 50, ...body }) } }),
  },
];

/** Places that suit those somebody has just looked at. */
export const analyticsEndpoints: Endpoint[] = [
  {
    name: 'analytics/recommendations',
    path: 'api/v1/recommendations/_all',
    answer: ({ body }) => {
      const { city } = placeOf(body);
      // A journey of "12,7" becomes [12, 7], and its last id, 7, sets the category to match.
      const journey = text(body.journey).split(',').map(Number);
      const last = merchants.find((one) => one.id === journey.at(-1));
      // Without a known last merchant the category is undefined and nothing passes. The rolls take
      // both ids, so the order depends on the place looked at last.
      const alike = merchants
        .filter((one) => one.category === last?.category && !journey.includes(one.id) && isIn(one, city))
        .sort((a, b) => roll(a.id, last?.id) - roll(b.id, last?.id));
      // Paging comes first, so discounts are gathered just for the places sent. The leading 0
      // keeps Math.max from giving -Infinity when a merchant has no deals.
      return pageOf(alike, body).map((one) => ({
        id: one.id,
        name: one.name,
        logo: `/brisko/media/logo-${one.id}.svg`,
        maxDiscount: Math.max(0, ...dealsOf(one).map((deal) => deal.percentage)),
      }));
    },
  },
];
