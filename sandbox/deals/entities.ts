/*
 * Answers what is asked about places: lists, search, one place, its offers, reviews and comments.
 * Lists of places filter the merchants, order them, cut a page and only then build records for the
 * rows on it. Single places, their offers and reviews go through findMerchant, which refuses what
 * the asked city doesn't have, while comments lead from the review id straight to the merchant.
 */
import { branchesOf, isOpen } from './data/branches';
import { cities } from './data/cities';
import { dealsOf } from './data/deals';
import { categories, isIn, type Merchant, merchants } from './data/merchants';
import { commentsOf, reviewsOf } from './data/reviews';
import { roll } from './data/seeded';
import { inRange } from './home';
import { dealRecord, entityRecord, entitySummary, nearestBranches, type Place, placeOf, rating } from './records';
import { type DealsUser, type Endpoint, type Fields, pageOf, Refusal, text } from './service';
import { canRedeemAt, isFor, timesUsed, type World } from './state';

/**
 * The query must already be in small letters, since just the words are lowered here.
 */
const has = (words: string, query: string) => words.toLowerCase().includes(query);

/**
 * A merchant of category 9 is found by its name alone, others also by their text, motif and
 * category name.
 */
const matches = ({ name, about, category, motif }: Merchant, query: string) =>
  has(name, query) ||
  (category !== 9 && has(`${about} ${motif} ${categories.find((one) => one.id === category)?.name}`, query));

/** The highest discount of a place, in percent. */
export const bestOf = (merchant: Merchant) => Math.max(0, ...dealsOf(merchant).map((one) => one.percentage));
/** What was chosen, or nothing where the text stands for all. */
const chosen = (value: unknown) => (['', '_all', '-1', '0'].includes(text(value)) ? undefined : text(value));

/** The value by which each order sorts the places, the smallest first. */
const orders: Record<string, (one: Merchant, place: Place) => number | string> = {
  // Rolls are below 1, so category 9, with keys from 1 up to 2, comes after all others.
  trending: ({ name, category }) => (category === 9 ? 1 : 0) + roll(name, 'trend'),
  // A place without a branch counts as 1e6 away; a lost one is endlessly far and comes last.
  distance: (one, place) => (one.lost ? Number.POSITIVE_INFINITY : (nearestBranches(one, place)[0]?.away ?? 1e6)),
  discountPercentage: (one) => -bestOf(one),
  rating: (one) => -rating(one),
  alphabetical: (one) => one.name.toLowerCase(),
};

function sorted(found: Merchant[], place: Place, { sortType, sortOrder }: Fields) {
  // An unknown or missing sortType falls back to trending.
  const keyOf = orders[text(sortType)] ?? (orders.trending as (typeof orders)[string]);
  const rows = found
    .map((one) => ({ one, key: keyOf(one, place) }))
    .sort((a, b) => (a.key < b.key ? -1 : Number(a.key > b.key)));
  // Just the alphabetical order can be turned round; sortOrder has no effect on the others.
  if (sortType === 'alphabetical' && sortOrder === 'desc') rows.reverse();
  return rows.map(({ one }) => one);
}

function list(world: World, body: Fields, user: DealsUser | undefined) {
  const place = placeOf(body);
  // An empty text, _all, -1 and 0 all mean that no category was chosen.
  const category = chosen(body.categoryId);
  const card = chosen(body.atlId);
  const query = text(body.query).toLowerCase();
  const flag = body.discountFlag && body.discountFlag !== 'false' ? body.discountFlag : undefined;
  // Card and discount must meet in one and the same deal: 10 percent on the chosen card and 40
  // percent on another don't pass for that card with a range of 30-50. The range counts only
  // together with a flag.
  const found = merchants
    .filter((one) => (!category || String(one.category) === category) && isIn(one, place.city))
    .filter((one) => !query || matches(one, query))
    .filter((one) => body.openNow !== 'true' || branchesOf(one, place.city).some((branch) => isOpen(branch)))
    .filter((one) => body.selfDeal !== 'true' || dealsOf(one).some((deal) => !deal.cards.length))
    .filter((one) => !body.redeemableEntities || canRedeemAt(world, user, one))
    .filter(
      (one) =>
        !(card || flag) ||
        dealsOf(one).some(
          (deal) =>
            (!card || deal.cards.some(({ typeId }) => String(typeId) === card)) &&
            (!flag || (deal.flag === flag && inRange(deal.percentage, body.discountFlagValue))),
        ),
    );
  return pageOf(sorted(found, place, body), body).map((one) => entitySummary(one, place));
}

/**
 * A merchant that exists but not in this city is refused like an unknown one.
 */
export const findMerchant = (id: unknown, place: Place) => {
  const merchant = merchants.find((one) => String(one.id) === text(id));
  if (!merchant || !isIn(merchant, place.city)) throw new Refusal('This place is not in our list', 404);
  return merchant;
};

const suggestions = (body: Fields) => {
  const place = placeOf(body);
  const query = text(body.query).toLowerCase();
  const found = merchants.filter((one) => query && isIn(one, place.city) && matches(one, query));
  // 0 for names that begin with the query and 1 for the rest, so the former come first; the sort
  // is stable and keeps the order of the merchants within both groups.
  const starts = (one: Merchant) => Number(!one.name.toLowerCase().startsWith(query));
  return pageOf(
    found.sort((a, b) => starts(a) - starts(b)),
    body,
  ).map((one) => entitySummary(one, place));
};

/** Lists of places, one place, and what is told about it. */
export const entityEndpoints = (world: World): Endpoint[] => [
  {
    name: 'deals/listing',
    path: 'uljin2s3nitoi89njkhklgkj5',
    answer: ({ body, user }) => list(world, body, user),
  },
  {
    name: 'deals/search',
    path: 'jNZ7edSuZcYLPpT7GomwyE5Wp',
    answer: ({ body }) => ({ entities: suggestions(body) }),
  },
  { name: 'deals/entitySuggestions', path: 'api/entity/typeahead', answer: ({ body }) => suggestions(body) },
  {
    name: 'deals/locationSuggestions',
    path: 'api/v5/locations',
    // An empty query is part of every name, so it lists all cities, whereas suggestions answers it
    // with nothing.
    answer: ({ body }) => ({
      locations: pageOf(
        cities.filter((one) => has(one.city, text(body.query).toLowerCase())),
        body,
      ),
    }),
  },
  {
    name: 'deals/entity',
    path: 'mklasjnkjsandnkajsdujasnd5',
    answer: ({ body }) => {
      const place = placeOf(body);
      return entityRecord(findMerchant(body.entityId, place), place);
    },
  },
  {
    name: 'deals/brandOffers',
    path: 'odsejiadomllahjlyajgkiblruahsndcjhshtjhjg5',
    answer: ({ body }) => {
      const place = placeOf(body);
      const found = dealsOf(findMerchant(body.targetEntityId, place)).filter((one) => !one.cards.length);
      return pageOf(found, body).map((one) => dealRecord(one, place.city, undefined, 0));
    },
  },
  {
    name: 'deals/cardDeals',
    path: 'ksbolruuahrndcjchshjhejgjhasdo787kjieo767kjsgeskoyfgwwhkl6',
    // Whoever is signed in gets what their cards entitle them to, everybody else the whole list.
    answer: ({ body, user }) => {
      const place = placeOf(body);
      const card = chosen(body.atlId);
      const branch = chosen(body.targetBranchId);
      // The branch is checked last because it is looked up in the targetBranches of the finished
      // record.
      return dealsOf(findMerchant(body.targetEntityId, place))
        .filter((one) => one.cards.length && (!user || isFor(one, user)))
        .filter((one) => !card || one.cards.some(({ typeId }) => String(typeId) === card))
        .map((one) => dealRecord(one, place.city, user, timesUsed(world, user, one)))
        .filter((one) => !branch || branch in one.targetBranches);
    },
  },
  {
    name: 'deals/reviews',
    path: 'ogloaesnncsiugyididhipiuasdasd',
    answer: ({ body }) => {
      const wanted = chosen(body.gossipId);
      // reviewsOf makes a new array each time, so sorting and reversing in place touches nothing
      // shared.
      const found = reviewsOf(findMerchant(body.entityId, placeOf(body)))
        .filter((one) => !wanted || String(one.id) === wanted)
        .sort((a, b) => (body.sortType === 'date' ? a.hoursOld - b.hoursOld : b.likeCount - a.likeCount));
      return pageOf(body.sortOrder === 'asc' ? found.reverse() : found, body);
    },
  },
  {
    name: 'deals/comments',
    path: 'kovncsluuouebxovwgdliifdbbmkdpmzqheu',
    answer: ({ body }) => {
      // Review 100111 leads to merchant 1001. An id that isn't a number becomes NaN, matches
      // nobody and ends in an empty list.
      const id = Number(body.gossipId);
      const merchant = merchants.find((one) => one.id === Math.floor(id / 100));
      const review = merchant && reviewsOf(merchant).find((one) => one.id === id);
      return review ? pageOf(commentsOf(review), body) : [];
    },
  },
];
