import { type Fields, number, type Reader, record, text } from '../../../platform/read';
import { getConfigs } from '../../shell/configs';

export const SORT_TRENDING = 'trending';
export const SORT_DISCOUNT = 'discountPercentage';
export const SORT_DISTANCE = 'distance';
export const SORT_RATING = 'rating';
export const SORT_ALPHABETICAL = 'alphabetical';
export const SORT_DATE = 'date';
export const SORT_MIN_POINTS = 'minPoints';
export const SORT_MAX_POINTS = 'maxPoints';
export const SORT_NAME = 'name';

const sortKeys = [
  ...[SORT_TRENDING, SORT_DISCOUNT, SORT_DISTANCE, SORT_RATING, SORT_ALPHABETICAL],
  ...[SORT_DATE, SORT_MIN_POINTS, SORT_MAX_POINTS, SORT_NAME],
] as const;
export type SortKey = (typeof sortKeys)[number];

// Each is also the filter that it switches on.
export const REFINE_OPEN_NOW = 'openNow';
export const REFINE_SELF_DEAL = 'selfDeal';
export const REFINE_REDEEMABLE_ENTITIES = 'redeemableEntities';

/** A part of a town or a street, chosen to list what is near it. */
export type Area = { description: string; latitude: number; longitude: number };

/** How a list is ordered and narrowed. */
export type ListingQuery = {
  sortType: SortKey;
  sortOrder: 'asc' | 'desc';
  openNow: boolean;
  myWishlist: boolean;
  myAssociatedEntities: boolean;
  selfDeal: boolean;
  redeemableOffers: boolean;
  /** The type of card or membership that belongs to `ai`. */
  associationTypeId: number;
  /** A card or membership. */
  ai: number;
  /** The id of a discount flag; false for any discount. */
  df: string | number | false;
  /** The least and the highest discount in percent, such as "10-40"; it counts for a flag with a range alone. */
  dv: string;
  /** The same for points. */
  prv: string;
  query: string;
  /** A card of the rewards catalogue. */
  rai: number;
  selectedCity: { city: string; country?: string; image?: string } | null;
  address: Area | null;
  branchId: number | string;
  activeAmenityIds: (number | string)[];
  redeemableEntities: boolean;
  showFilter: boolean;
  /** The name of the card `ai`. */
  card: string;
};

/** Filters that only some lists have stand beside the usual ones. */
export type Filters = Partial<ListingQuery> & {
  iprv?: string;
  iai?: number | string;
  brandId?: number | string;
  branchName?: string;
  tagIds?: string | number[];
};

// In the order in which the filter bar shows them.
export const defaultFilters: ListingQuery = {
  sortType: SORT_TRENDING,
  sortOrder: 'asc',
  openNow: false,
  myWishlist: false,
  myAssociatedEntities: false,
  selfDeal: false,
  redeemableOffers: false,
  associationTypeId: -1,
  ai: -1,
  df: false,
  dv: '0-100',
  prv: '0-10000000',
  query: '',
  rai: -1,
  selectedCity: null,
  address: null,
  branchId: '_all',
  activeAmenityIds: [],
  redeemableEntities: false,
  showFilter: false,
  card: '',
};

/** A kind of discount to choose; `applyRange` also offers a range of percentages. */
export type DiscountFlag = { id: string | number; applyRange?: boolean };

const usualFlags: DiscountFlag[] = [
  { id: 'UPTO', applyRange: true },
  { id: 'BOGO' },
  { id: 'BUNDLED' },
  { id: 'INSTALLMENT' },
];

export function getDiscountFlags(): DiscountFlag[] {
  const flags = getConfigs<DiscountFlag[]>('discountFlags');
  return Array.isArray(flags) ? flags : usualFlags;
}

const hasRange = (df: unknown) => getDiscountFlags().some((flag) => flag.applyRange && String(flag.id) === String(df));
const isEmptyList = (value: unknown) => Array.isArray(value) && value.length === 0;

/** The filters that narrow or order the list: what differs from the defaults, and whatever those don't know. */
export function appliedFilters(filters: Filters, defaults: object = defaultFilters): Filters {
  const isApplied = ([key, value]: [string, unknown]) =>
    value !== undefined &&
    value !== (defaults as Filters)[key as keyof Filters] &&
    !isEmptyList(value) &&
    (key !== 'dv' || hasRange(filters.df));
  return Object.fromEntries(Object.entries(filters).filter(isApplied));
}

/** The filters with some changed. Whatever is empty, or is the default, takes its filter off. */
export function changeFilters(filters: Filters, changes: Filters, defaults: object = defaultFilters): Filters {
  const isSet = ([key, value]: [string, unknown]) => value && value !== (defaults as Filters)[key as keyof Filters];
  return Object.fromEntries(Object.entries({ ...filters, ...changes }).filter(isSet));
}

/** The order is no filter. */
export const countFilters = (applied: Filters): number =>
  Object.keys(applied).filter((key) => key !== 'sortType' && key !== 'viewType').length;

/** What a request needs of the applied filters: an area orders by distance from it. */
export function refineQuery({ address, tagIds, sortType, ...query }: Filters): Filters {
  return {
    ...query,
    sortType: address ? SORT_DISTANCE : (sortType ?? SORT_TRENDING),
    ...(tagIds && {
      tagIds: typeof tagIds === 'string' ? tagIds.split(',').map((id) => Number.parseInt(id, 10)) : tagIds,
    }),
  };
}

const isPlace = (value: unknown): value is Area =>
  number(record(value).latitude) !== undefined && number(record(value).longitude) !== undefined;

const range: Reader<string> = (value) => (/^\d+-\d+$/.test(text(value) ?? '') ? text(value) : undefined);

/** Readers for filters that can't take just any value. They give undefined for a value that doesn't fit. */
const readers: Partial<Record<string, Reader<unknown>>> = {
  sortType: (value) => sortKeys.find((key) => key === value),
  query: text,
  branchName: text,
  dv: range,
  prv: range,
  iprv: range,
  address: (value) => (isPlace(value) ? value : undefined),
  selectedCity: (value) => (text(record(value).city) ? value : undefined),
  activeAmenityIds: (value) => (Array.isArray(value) ? value : undefined),
};

/** The filters among a route's parameters, which a link may have written. */
export function readFilters(params: Fields): Filters {
  const read = ([key, value]: [string, unknown]) => {
    const isSwitch = typeof defaultFilters[key as keyof ListingQuery] === 'boolean' && key !== 'df';
    if (isSwitch) return [key, value === true || value === 'true'];
    return [key, (readers[key] ?? ((one) => one))(value)];
  };
  return Object.fromEntries(
    Object.entries(record(params))
      .map(read)
      .filter(([, value]) => value !== undefined),
  );
}
