/*
 * Serves the catalogue of products that are paid in monthly parts, from the lists and filters to
 * the application for a plan. Lists are filtered, cut to a page and shaped row by row, while a
 * single product gets a fuller record. The plans of a product are grouped by card, and a group
 * with card id -1 holds for every card; the card filter, the product record and the application
 * all go by this rule.
 */
import type { Bench } from '../bench';
import { cards } from './data/cards';
import { makers } from './data/makers';
import { instalmentCategories, instalmentProducts, isInstalmentCard, type Product, plansOf } from './data/products';
import { categoryRow, found, isAmong, like, makerRow, matching, page, picture, productOf, take } from './products';
import { rewardProductEndpoint } from './rewards';
import { type Endpoint, pageOf, Refusal, text } from './service';

const cardRows = cards
  .filter(isInstalmentCard)
  .map(({ typeId, typeName, image }) => ({ id: typeId, name: typeName, image }));

/** A product as lists show it. */
const row = (product: Product) => ({
  id: product.id,
  name: product.name,
  price: product.price,
  manufacturer: makerRow(product.maker),
  richContents: { thumbnail: picture(product), gallery: [0, 1, 2, 3].map((turn) => picture(product, turn)) },
});

const cardsOf = (product: Product) => plansOf(product).map((one) => one.cardId);

/** Every third product brings its plans along. */
const detail = (product: Product) => ({
  ...row(product),
  shortDescription: product.about,
  description: product.description,
  specs: product.specs,
  associations: cardRows.filter((one) => isAmong(cardsOf(product), -1, one.id)).map(({ image }) => ({ image })),
  ...(product.id % 3 === 0 && { productCards: plansOf(product) }),
});

/**
 * All monthly payments of a product in one flat list, across its cards and terms.
 */
const payments = (product: Product) => plansOf(product).flatMap(({ plans }) => plans.map((one) => one.monthlyPayment));

type Range = { min?: unknown; max?: unknown } | undefined;

/**
 * Makes the endpoints for similar and related products, which differ in isWanted: similar means
 * the same kind, related another kind with the same maker or category. The subject is looked up
 * first, as both the candidates and the test depend on it.
 */
const others = (name: string, path: string, isWanted: (one: Product, subject: Product) => boolean): Endpoint => ({
  name,
  path,
  answer: ({ body }) => {
    const subject = productOf(instalmentProducts, body.productId);
    return page(
      like(instalmentProducts, subject.id).filter((one) => isWanted(one, subject)),
      body,
      row,
    );
  },
});

/** The catalogue that is paid month by month. */
export const instalmentEndpoints = (bench: Bench): Endpoint[] => [
  rewardProductEndpoint,
  {
    name: 'instalments/cards',
    path: 'installment-api/v1/partner/card/_all',
    answer: () => ({ data: { cards: cardRows } }),
  },
  {
    name: 'instalments/makers',
    path: 'installment-api/v1/manufacturer/_all',
    answer: ({ body }) => {
      // Makers are gathered and compared as objects, so a product must point to the very entry in
      // makers. Filtering makers afterwards keeps their order and drops those without a product in
      // the chosen categories.
      const here = new Set(
        instalmentProducts.filter((one) => isAmong(body.categoryIds, one.category.id)).map((one) => one.maker),
      );
      const rows = makers.filter((one) => here.has(one));
      // 100 is just the default, since a limit in the body is spread over it; total counts the
      // makers before the page is cut.
      return { data: { manufacturers: pageOf(rows, { limit: 100, ...body }), total: rows.length } };
    },
  },
  {
    name: 'instalments/categories',
    path: 'installment-api/v1/category/_all',
    answer: () => ({ data: { categories: instalmentCategories.map(categoryRow) } }),
  },
  {
    name: 'instalments/products',
    path: 'installment-api/v1/product/_all',
    answer: ({ body }) => {
      const { min, max } = (body.monthlyPaymentRange as Range) ?? {};
      // A missing, unreadable or zero min means 0, and such a max means no upper limit.
      const isPayable = (payment: number) => payment >= (Number(min) || 0) && payment <= (Number(max) || Infinity);
      // One payment within the range is enough: 12,000 and 8,000 pass for 5,000 to 10,000. It may
      // belong to any card's plan, not just to that of a chosen card.
      const products = matching(instalmentProducts, body.query).filter(
        (one) =>
          isAmong(body.categoryIds, one.category.id) &&
          isAmong(body.manufacturerIds, one.maker.id) &&
          (cardsOf(one).includes(-1) || isAmong(body.cardIds, ...cardsOf(one))) &&
          payments(one).some(isPayable),
      );
      if (body.sortBy === 'name') products.sort((a, b) => a.name.localeCompare(b.name));
      return page(products, body, row);
    },
  },
  {
    name: 'instalments/search',
    path: 'installment-api/v1/product/_search',
    answer: ({ body }) => ({ data: { products: pageOf(matching(instalmentProducts, body.query), body).map(found) } }),
  },
  {
    name: 'instalments/product',
    path: 'installment-api/v1/product/detail',
    answer: ({ body }) => ({ data: detail(productOf(instalmentProducts, body.id)) }),
  },
  others('instalments/similar', 'installment-api/v1/product/similar/_all', (one, subject) => one.kind === subject.kind),
  others(
    'instalments/related',
    'installment-api/v1/product/related/_all',
    (one, subject) => one.kind !== subject.kind && (one.maker === subject.maker || one.category === subject.category),
  ),
  {
    name: 'instalments/plans',
    path: 'installment-api/v1/product/plan/_all',
    answer: ({ body }) => ({ data: plansOf(productOf(instalmentProducts, body.productId)) }),
  },
  {
    name: 'instalments/apply',
    path: 'installment-api/v1/product/apply',
    answer: ({ body }) => {
      const product = productOf(instalmentProducts, body.productId);
      const sets = plansOf(product);
      // The card's own set comes before the one for every card. If the own set lacks the tenure,
      // the general one isn't tried.
      const set = sets.find((one) => one.cardId === body.cardId) ?? sets.find((one) => one.cardId === -1);
      const plan = set?.plans.find((one) => one.months === body.tenure);
      const card = cardRows.find((one) => one.id === body.cardId);
      // Even with a plan from the general set the card must be in cardRows, so an unknown card id
      // is refused before take is called.
      if (!plan || !card) throw new Refusal('This card has no such plan');
      // Just these four fields are handed on; without a user they are undefined.
      const { name, email, phone, cnic } = (body.user ?? {}) as Record<string, unknown>;
      const what = `${product.name} in ${plan.months} months at PKR ${plan.monthlyPayment}, with ${text(card.name)}`;
      return take(bench, { name, email, phone, cnic }, 'Your instalment plan', what);
    },
  },
];
