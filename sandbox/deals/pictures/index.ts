/*
 * Turns the name of a picture into an SVG string. The name is split at its hyphens into a kind and
 * its arguments, the matching data is looked up, and a drawing function gets it. Kinds with a
 * lookup of their own are settled in the first switch; the second serves those that need a
 * merchant. A name that fits nothing gives undefined.
 */
import { deals } from '../data/deals';
import { dishes } from '../data/dishes';
import { categories, merchants } from '../data/merchants';
import { instalmentProducts, rewardProducts } from '../data/products';
import { city } from './cities';
import { goods } from './goods';
import { aisle, invitation, product } from './products';
import { banner, ground, logo, menu, scene, still, tile } from './scenes';
import { card, face, facility, issuer, maker } from './signs';

/**
 * The merchant's name doubles as the seed, so renaming a merchant may change its colours and views
 * as well.
 */
const subjects = new Map(merchants.map(({ id, name, motif }) => [id, { seed: name, name, motif }]));
const products = new Map([...rewardProducts, ...instalmentProducts].map((one) => [one.id, one]));
const covers = { width: 800, height: 450 };

/** The drawing of a name such as "city-lahore" or "cover-1001-2", if there is one. */
export function picture(name: string): string | undefined {
  const [kind, ...rest] = name.split('-');
  // "cover-1001-2" gives id 1001 and turn 2, and a missing number counts as 0. A word becomes NaN,
  // which is why `city` and `aisle` read `rest` itself.
  const [id = 0, turn = 0] = rest.map(Number);
  switch (kind) {
    case 'city':
      return city(rest.join('-'));
    case 'category': {
      const found = categories.find((one) => one.id === id);
      return found && tile(found.motif, found.id);
    }
    case 'ground':
      return ground(id);
    case 'card':
      return card(id);
    case 'issuer':
      return issuer(id);
    case 'maker':
      return maker(id);
    case 'facility':
      return facility(id);
    case 'product': {
      const found = products.get(id);
      return found && product(found, turn);
    }
    case 'invitation': {
      const found = products.get(id);
      return found && invitation(found, 'Your points|go further');
    }
    case 'aisle':
      // The lookup in `goods` serves only as a test, so that an unknown kind gives undefined and
      // not an empty ground.
      return goods[rest[0] ?? ''] && aisle(rest[0] ?? '', turn);
    case 'face':
      return face(id);
    case 'deal': {
      const deal = deals.find((one) => one.originalDealId === id);
      const subject = subjects.get(deal?.merchant.id ?? 0);
      // The last digit of the deal's id serves as the turn, so that deals of one merchant can
      // differ: id 1037 gives turn 7.
      return subject && still(subject, id % 10);
    }
  }
  const subject = subjects.get(id);
  if (!subject) return;
  switch (kind) {
    case 'cover':
      return scene(subject, turn, covers.width, covers.height);
    case 'logo':
      return logo(subject);
    case 'photo':
      return still(subject, turn + 1);
    case 'menu':
      return menu(subject, turn + 1, dishes(subject.motif, turn));
    case 'banner': {
      const own = deals.filter((one) => one.merchant.id === id);
      // The extra 0 matters for a merchant without deals: Math.max of nothing is -Infinity, which
      // is truthy and would be printed. 0 leads to the general promise instead.
      const best = Math.max(...own.map((one) => one.percentage), 0);
      return banner(
        subject,
        own[0]?.flag === 'BOGO' ? 'Two for the|price of one' : best ? `Up to|${best}% off` : 'Come and see|what is new',
      );
    }
  }
}
