/*
 * Defines the catalogue's records and turns untyped answers of the service into them. The readers
 * take unknown values and pass the fields through number or text, and a row that can't be used
 * becomes undefined. Brands, models and variants share identified, which demands a readable id,
 * since their lists are later made distinct and searched by it. Rich content and specs come as
 * objects instead, whose keys become the kinds of picture and the names of the groups.
 */
import { type Fields, list, number, record, text } from '../../../platform/read';

export type CarManufacturer = { id: number; name?: string; logoUrl?: string };
/** A model of a brand; its id is the `carId` of everything else. */
export type CarModel = { id: number; name?: string; imageUrl?: string };

export type CarVariantRecord = {
  id: number;
  name?: string;
  price?: number;
  /** -1 for a car that is in no catalogue. */
  carId?: number;
  carName?: string;
  /** Brand, model and variant. */
  completeName?: string;
  manufacturerName?: string;
  manufacturerLogoUrl?: string;
  /** This field and the next three hold texts as they are to be shown. */
  fuelType?: string;
  transmissionType?: string;
  engineDisplacement?: string;
  seatingCapacity?: string;
  /** Whether this variant stands for its model. */
  isDefault: boolean;
  carImageUrl?: string;
  /** In years. */
  minTenure?: number;
  maxTenure?: number;
};

export type CarColor = { name: string; value: string };
export type CarPicture = { pathUrl: string; color?: CarColor };
/**
 * `as const` keeps the literal names, from which CarRichContentSet takes its keys. A kind that is
 * added here is thereby both typed and read.
 */
const kinds = ['HEAD', 'PANORAMA', '360', 'GALLERY'] as const;
/** The pictures of a car by their kind. A kind that is missing isn't offered. */
export type CarRichContentSet = Partial<Record<(typeof kinds)[number], CarPicture[]>>;

export type CarSpecGroup = { name: string; items: { id?: number; name: string; value?: string }[] };

/**
 * The spread keeps the raw fields of the row for the caller to read, still unknown in type; just
 * the id is replaced by the number that was read. An id of 0 passes, since the test is for
 * undefined.
 */
const identified = (value: unknown): (Fields & { id: number }) | undefined => {
  const row = record(value);
  const id = number(row.id);
  return id === undefined ? undefined : { ...row, id };
};

export function readManufacturer(value: unknown): CarManufacturer | undefined {
  const row = identified(value);
  return row && { id: row.id, name: text(row.name), logoUrl: text(row.logoUrl) };
}

export function readModel(value: unknown): CarModel | undefined {
  const row = identified(value);
  return row && { id: row.id, name: text(row.name), imageUrl: text(row.imageUrl) };
}

/**
 * Without a readable id there is no variant at all, while any other field may be missing.
 * isDefault is the exception: it is true where the field reads as 1 and false otherwise, so that
 * useCar can search by it without a third case.
 */
export function readVariant(value: unknown): CarVariantRecord | undefined {
  const row = identified(value);
  if (!row) return;
  return {
    id: row.id,
    name: text(row.name),
    price: number(row.price),
    carId: number(row.carId),
    carName: text(row.carName),
    completeName: text(row.completeName),
    manufacturerName: text(row.manufacturerName),
    manufacturerLogoUrl: text(row.manufacturerLogoUrl),
    fuelType: text(row.fuelType),
    transmissionType: text(row.transmissionType),
    engineDisplacement: text(row.engineDisplacement),
    seatingCapacity: text(row.seatingCapacity),
    isDefault: number(row.isDefault) === 1,
    carImageUrl: text(row.carImageUrl),
    minTenure: number(row.minTenure),
    maxTenure: number(row.maxTenure),
  };
}

/**
 * A picture without an address is dropped as a whole. One whose colour lacks its name or its value
 * is kept, but without the colour: the condition then yields nothing to spread, and the key
 * `color` is absent.
 */
function readPicture(value: unknown): CarPicture | undefined {
  const { pathUrl, meta } = record(value);
  const address = text(pathUrl);
  if (!address) return;
  const color = record(record(meta).color);
  const [name, paint] = [text(color.name), text(color.value)];
  return { pathUrl: address, ...(name && paint && { color: { name, value: paint } }) };
}

/**
 * `in` asks whether the key was sent, whatever it holds. A kind therefore stays in the set even if
 * none of its pictures could be read, and keys outside `kinds` are ignored.
 */
export function readRichContent(answer: unknown): CarRichContentSet {
  const content = record(answer);
  return Object.fromEntries(
    kinds.filter((kind) => kind in content).map((kind) => [kind, list(content[kind], readPicture)]),
  );
}

/**
 * The answer is keyed by group: { Engine: [...] } becomes one group named Engine. The groups
 * follow the order of the object's keys, in which names that are whole numbers come first.
 */
export const readSpecs = (answer: unknown): CarSpecGroup[] =>
  Object.entries(record(answer)).map(([name, items]) => ({
    name,
    items: list(items, (value) => {
      // An item needs a name to be kept; its id and value may be missing.
      const row = record(value);
      const label = text(row.name);
      return label ? { id: number(row.id), name: label, value: text(row.value) } : undefined;
    }),
  }));
