import { type Fields, list, number, type Reader, record, text } from '../../../platform/read';
import type { FoundItem } from '../../kit/SearchResults';
import { eachOnce } from '../../shell/answers';

export type CardPoints = { cardId: number; points: number };
export type ManufacturerRecord = { name?: string; logo?: string };

/** What the products of both catalogues have. */
export type ProductRecord = {
  id: number;
  name: string;
  /** Rupees. */
  price?: number;
  manufacturer?: ManufacturerRecord;
  richContents?: { thumbnail?: string; gallery?: string[] };
  shortDescription?: string;
  /** Markdown. */
  description?: string;
  code?: string;
  /** What it costs on each card that collects points. */
  points?: CardPoints[];
};

/** A product to be had for points. */
export type RewardProductRecord = ProductRecord & { brandId?: number };

export type InstalmentPlanRecord = {
  id: number;
  months: number;
  /** Percent. */
  interest: number;
  monthlyPayment: number;
};

/** The plans of a product for one card, or with the card -1 for any. */
export type InstalmentPlanSetRecord = { cardId: number; plans: InstalmentPlanRecord[] };
export const ANY_CARD = -1;

/** A product to be paid month by month. */
export type InstalmentProductRecord = ProductRecord & {
  /** Markdown here too. */
  shortDescription?: string;
  specs?: [name: string, value: string][];
  /** Pictures of the cards it can be bought with. */
  associations?: string[];
  /** Plans that came with the product. */
  productCards?: InstalmentPlanSetRecord[];
};

const readPoints: Reader<CardPoints> = (value) => {
  const row = record(value);
  const [cardId, points] = [number(row.cardId), number(row.points)];
  return cardId === undefined || points === undefined ? undefined : { cardId, points };
};

function readContents(value: unknown) {
  const { thumbnail, gallery } = record(value);
  return {
    thumbnail: text(thumbnail),
    gallery: Array.isArray(gallery) ? [...new Set(list(gallery, text))] : undefined,
  };
}

/** Without an id nothing can be opened, and without a name there is nothing to choose. */
function readProduct(row: Fields): ProductRecord | undefined {
  const [id, name] = [number(row.id), text(row.name)];
  if (id === undefined || !name) return;
  const manufacturer = record(row.manufacturer);
  return {
    id,
    name,
    price: number(row.price),
    manufacturer: { name: text(manufacturer.name), logo: text(manufacturer.logo) },
    richContents: row.richContents ? readContents(row.richContents) : undefined,
    shortDescription: text(row.shortDescription),
    description: text(row.description),
    code: text(row.code),
    points: eachOnce(list(row.points, readPoints), ({ cardId }) => cardId),
  };
}

export const readRewardProduct: Reader<RewardProductRecord> = (value) => {
  const row = record(value);
  const product = readProduct(row);
  return product && { ...product, brandId: number(row.brandId) };
};

const readPlan: Reader<InstalmentPlanRecord> = (value) => {
  const row = record(value);
  const [id, months, monthlyPayment] = [number(row.id), number(row.months), number(row.monthlyPayment)];
  const interest = number(row.interest);
  if (months === undefined || monthlyPayment === undefined || interest === undefined) return;
  return { id: id ?? months, months, interest, monthlyPayment };
};

export const readPlanSet: Reader<InstalmentPlanSetRecord> = (value) => {
  const row = record(value);
  const cardId = number(row.cardId);
  return cardId === undefined ? undefined : { cardId, plans: eachOnce(list(row.plans, readPlan), ({ id }) => id) };
};

const readPairs = (value: unknown) =>
  Object.entries(record(value)).flatMap(([name, one]): [string, string][] => {
    const shown = text(one);
    return shown ? [[name, shown]] : [];
  });

export const readInstalmentProduct: Reader<InstalmentProductRecord> = (value) => {
  const row = record(value);
  const product = readProduct(row);
  return (
    product && {
      ...product,
      specs: row.specs ? readPairs(row.specs) : undefined,
      associations: Array.isArray(row.associations)
        ? [...new Set(list(row.associations, (one) => text(record(one).image)))]
        : undefined,
      productCards: Array.isArray(row.productCards)
        ? eachOnce(list(row.productCards, readPlanSet), ({ cardId }) => cardId)
        : undefined,
    }
  );
};

/** A line of a search's results. */
export const readFound: Reader<FoundItem> = (value) => {
  const row = record(value);
  const [id, name] = [number(row.id), text(row.name)];
  return id === undefined || !name ? undefined : { id, name, logo: text(row.logo) };
};
