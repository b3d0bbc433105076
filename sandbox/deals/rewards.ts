/*
 * Answers for the rewards catalogue: cities, cards, categories, banners and products that are paid
 * with points. The lists are built from fixed data, narrowed and sorted by the request, and then
 * cut to a page. Most product answers share one row shape, so a product looks the same in a list
 * and in its detail. Redeeming only checks the request and leaves a mail in the bench's outbox; no
 * points are counted down.
 */
import type { Bench } from '../bench';
import { association, cards } from './data/cards';
import { cities } from './data/cities';
import { type Product, pointsOf, rewardCategories, rewardProducts } from './data/products';
import { roll } from './data/seeded';
import {
  categoryRow,
  found,
  invitation,
  isAmong,
  like,
  makerRow,
  matching,
  page,
  picture,
  productOf,
  take,
} from './products';
import { type Endpoint, pageOf, Refusal, text } from './service';

/**
 * The first four cards are left out of this catalogue, so they can be neither shown nor redeemed
 * with here.
 */
const cardRows = cards.slice(4).map((card) => {
  const { typeId: id, typeName: name, image, description, amenities } = association(card);
  // One card has nothing but its picture, one no features.
  return { id, name, image, ...(id !== 9 && { description, amenities: id === 8 ? {} : amenities }) };
});

/** One has no pictures at all, one an empty gallery. */
const contentsOf = (product: Product) => {
  if (product.id === 7030) return {};
  const gallery = product.id === 7026 ? [] : [0, 1, 2, 3].map((turn) => picture(product, turn));
  return { richContents: { thumbnail: picture(product), gallery } };
};

const row = (product: Product) => ({
  id: product.id,
  name: product.name,
  code: `RW-${product.id}`,
  price: product.price,
  brandId: product.maker.id,
  manufacturer: makerRow(product.maker),
  points: pointsOf(product),
  shortDescription: product.about,
  description: product.description,
  ...contentsOf(product),
});

/**
 * The lowest points among the wanted cards, or among all when none are named. With 1200 on card 8
 * and 900 on card 9, asking for [8] gives 1200 and asking for nothing gives 900. If no wanted card
 * buys the product the list is empty and the result is Infinity.
 */
const cheapest = (product: Product, cardIds: unknown) =>
  Math.min(...pointsOf(product).flatMap(({ cardId, points }) => (isAmong(cardIds, cardId) ? points : [])));

type Range = { min?: unknown; max?: unknown } | undefined;

/** The catalogue that is paid with the points of bank cards. */
export const rewardsEndpoints = (bench: Bench): Endpoint[] => [
  { name: 'rewards/cities', path: 'api/v1/locations/_all', answer: ({ body }) => ({ data: pageOf(cities, body) }) },
  {
    name: 'rewards/cards',
    path: 'api/v1/cards/_all',
    // The 50 is only a default; a limit in the body overrides it.
    answer: ({ body }) => ({ data: { cards: pageOf(cardRows, { limit: 50, ...body }) } }),
  },
  {
    name: 'rewards/card',
    path: 'api/v1/cards/detail',
    answer: ({ body }) => {
      const card = cardRows.find((one) => String(one.id) === text(body.cardId));
      if (!card) throw new Refusal('There is no such card', 404);
      return { data: card };
    },
  },
  {
    name: 'rewards/categories',
    path: 'api/v1/categories/_all',
    answer: () => ({ data: rewardCategories.map(categoryRow) }),
  },
  {
    name: 'rewards/banners',
    path: 'api/v1/banners/_all',
    answer: ({ body }) => ({
      data: {
        banners: pageOf([1, 2, 3, 8, 16], body).map((at, index) => {
          const product = rewardProducts[at] as Product;
          const image = invitation(product);
          return { image, isClickable: index === 1, entityId: product.id, entityName: product.name };
        }),
      },
    }),
  },
  {
    name: 'rewards/featured',
    path: 'api/v1/products/featured/_all',
    // Paging happens inside these 25, and the total never exceeds them.
    answer: ({ body }) => page(rewardProducts.slice(0, 25), body, row),
  },
  {
    name: 'rewards/similar',
    path: 'api/v1/products/similar/_all',
    // Narrowing to one maker keeps the order of likeness.
    answer: ({ body }) =>
      page(
        like(rewardProducts, body.productId).filter((one) => String(one.maker.id) === text(body.brandId)),
        body,
        row,
      ),
  },
  {
    name: 'rewards/search',
    path: 'api/v1/products/search',
    answer: ({ body }) => ({ data: { products: pageOf(matching(rewardProducts, body.query), body).map(found) } }),
  },
  {
    name: 'rewards/products',
    path: 'api/v1/products/_all',
    answer: ({ body }) => {
      // A missing or null range leaves both ends open, as does a bound that is zero or unreadable.
      const { min, max } = (body.pointsRange as Range) ?? {};
      const city = text((body.city as { city?: unknown } | null)?.city);
      // Filtering makes a new array, so the sorting below leaves the shared catalogue in its
      // order. With a city, only products whose roll for that city is under 0.8 stay.
      const products = rewardProducts.filter((one) => {
        const points = cheapest(one, body.cardIds);
        return (
          isAmong(body.categoryIds, one.category.id) &&
          points >= (Number(min) || 0) &&
          points <= (Number(max) || 10_000_000) && // no card that is wanted buys what costs without end
          (!city || roll(one.name, city) < 0.8)
        );
      });
      // Anything but "desc" sorts upwards; a sortBy other than points or name keeps the
      // catalogue's order.
      const turn = body.sortOrder === 'desc' ? -1 : 1;
      if (body.sortBy === 'points')
        products.sort((a, b) => turn * (cheapest(a, body.cardIds) - cheapest(b, body.cardIds)));
      if (body.sortBy === 'name') products.sort((a, b) => turn * a.name.localeCompare(b.name));
      return page(products, body, row);
    },
  },
  {
    name: 'rewards/redeem',
    path: 'api/v1/products/redeem',
    answer: ({ body }) => {
      const { name, email, phone, cardId, productIds } = body;
      // Just the first product of the list is redeemed. An empty or missing list ends in the 404
      // of productOf.
      const [id] = Array.isArray(productIds) ? productIds : [];
      const product = productOf(rewardProducts, id);
      const card = cardRows.find((one) => one.id === cardId);
      if (!card) throw new Refusal('There is no such card');
      // The card's name is put among the fields, and an empty name, email or phone is refused here
      // before any mail is written.
      return take(
        bench,
        { name, email, phone, card: card.name },
        'Your points',
        `${product.name}, with the points of ${card.name}`,
      );
    },
  },
];

/** One of its products, which the main service tells of. */
export const rewardProductEndpoint: Endpoint = {
  name: 'rewards/product',
  path: 'installment-api/v1/products/detail',
  // Uses the same row as the lists and refuses an unknown id with 404.
  answer: ({ body }) => ({ data: row(productOf(rewardProducts, body.productId)) }),
};
