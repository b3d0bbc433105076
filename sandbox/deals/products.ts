import type { Bench } from '../bench';
import type { Maker } from './data/makers';
import type { Product } from './data/products';
import { roll } from './data/seeded';
import { type Fields, pageOf, Refusal, text } from './service';

// What both catalogues do alike.

const media = (name: string) => `/brisko/media/${name}.svg`;
export const picture = ({ id }: Product, turn = 0) => media(`product-${id}-${turn}`);
export const invitation = ({ id }: Product) => media(`invitation-${id}`);

type Category = Product['category'];

export const categoryRow = ({ id, name, kinds }: Category) => ({ id, name, logo: media(`aisle-${kinds[0]}-${id}`) });
export const makerRow = ({ id, name, logo }: Maker) => ({ id, name, logo });

export const found = ({ id, name }: Product) => ({ id, name, logo: media(`product-${id}-0`) });

const ids = (value: unknown) => (Array.isArray(value) ? value.map(text) : []);

/** Whether a list of wanted ids leaves something in; no list wants everything. */
export const isAmong = (wanted: unknown, ...held: (number | string)[]) =>
  !ids(wanted).length || held.some((id) => ids(wanted).includes(String(id)));

/** The products for which each typed word begins a word of their name, kind, maker or category. */
export function matching<T extends Product>(products: T[], query: unknown): T[] {
  const words = text(query).toLowerCase().split(/\s+/).filter(Boolean);
  const textOf = ({ name, kind, maker, category }: T) =>
    ` ${name} ${kind} ${maker.name} ${category.name}`.toLowerCase();
  return products.filter((one) => words.every((word) => textOf(one).includes(` ${word}`)));
}

export const page = <T extends Product>(products: T[], body: Fields, row: (product: T) => object) => ({
  data: { total: products.length, products: pageOf(products, body).map(row) },
});

/** Others of its kind, its category or its maker, those most like it first. */
export function like<T extends Product>(products: T[], id: unknown): T[] {
  const subject = products.find((one) => String(one.id) === text(id));
  if (!subject) return [];
  const nearness = (one: T) =>
    Number(one.kind === subject.kind) * 4 + Number(one.category === subject.category) * 2 + roll(one.id, subject.id);
  return products.filter((one) => one !== subject).sort((a, b) => nearness(b) - nearness(a));
}

export function productOf<T extends Product>(products: T[], id: unknown): T {
  const product = products.find((one) => String(one.id) === text(id));
  if (!product) throw new Refusal('There is no such product', 404);
  return product;
}

const missing = (fields: Fields) => Object.keys(fields).filter((name) => !text(fields[name]));

/** Refuses what lacks something, and tells the customer of what has come in. */
export function take(bench: Bench, fields: Fields & { name: unknown; email: unknown }, subject: string, what: string) {
  const [first] = missing(fields);
  if (first) throw new Refusal(`The ${first} is missing`);
  bench.outbox.unshift({
    to: text(fields.email),
    subject,
    text: `Dear ${text(fields.name)}, your request has arrived: ${what}. We will call you.`,
    at: new Date().toISOString(),
  });
  return { data: {} };
}
