/*
 * Suggests merchants of the same category as the last one viewed, in the caller's city and without
 * those already seen, a page at a time.
 */
import { isIn, merchants } from './data/merchants';
import { roll } from './data/seeded';
import { bestOf } from './entities';
import { placeOf } from './records';
import { type Endpoint, pageOf, text } from './service';

/** Places that suit those somebody has just looked at. */
export const analyticsEndpoints: Endpoint[] = [
  {
    name: 'analytics/recommendations',
    path: 'api/v1/recommendations/_all',
    answer: ({ body }) => {
      const { city } = placeOf(body);
      // For "12,7" this gives [12, 7]; only the last id, 7, picks the category, but both are left
      // out.
      const journey = text(body.journey).split(',').map(Number);
      const last = merchants.find((one) => one.id === journey.at(-1));
      // The order comes from roll over both ids, so it changes with the merchant viewed last.
      const alike = merchants
        .filter((one) => one.category === last?.category && !journey.includes(one.id) && isIn(one, city))
        .sort((a, b) => roll(a.id, last?.id) - roll(b.id, last?.id));
      return pageOf(alike, body).map((one) => ({
        id: one.id,
        name: one.name,
        logo: `/brisko/media/logo-${one.id}.svg`,
        maxDiscount: bestOf(one),
      }));
    },
  },
];
