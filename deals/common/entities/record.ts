import { type Fields, fieldsOf, list, number, record, text } from '../../../platform/read';
import { isOn } from '../../shell/answers';

/** A merchant or brand with offers. Lists tell less of it than its own page does. */
export type EntityRecord = {
  entityId: number | string;
  name: string;
  logo?: string;
  /** Addresses of pictures, separated by commas; so are `gallery` and `menu`. */
  cover?: string;
  gallery?: string;
  menu?: string;
  description?: string;
  /** One or more numbers, separated by commas. */
  contactNumber?: string;
  nearestBranchContactNumber?: string;
  nearestbranchId?: number;
  nearestBranchName?: string;
  /** Latitude and longitude, separated by a comma. */
  nearestBranchLatLong?: string;
  /** "true" or "false". */
  nearestBranchOpenNow?: string;
  /** Such as "850 m" or "1.2 km". */
  nearestBranchDistance?: string;
  /** Ids, as the server sends them. */
  branches?: unknown;
  totalBranches?: number;
  totalOpenBranches?: number;
  amenityCount?: number;
  widgetCount?: number;
  /** Card deals. */
  associatedDealCount?: number;
  /** Brand offers. */
  nonAssociatedDealCount?: number;
  reviewCounts?: number;
  entityRating?: number;
  /** In percent. */
  maxDiscount?: number;
  /** Stands before the discount, such as "Up to". */
  discountFlag?: string;
  website?: string;
  facebook?: string;
  twitter?: string;
  android?: string;
  ios?: string;
  onlineServiceAvailable?: boolean;
  redemptionDetails?: Fields;
};

const TEXTS = [
  ...['logo', 'cover', 'gallery', 'menu', 'description', 'contactNumber', 'nearestBranchContactNumber'],
  ...['nearestBranchName', 'nearestBranchLatLong', 'nearestBranchOpenNow', 'nearestBranchDistance', 'discountFlag'],
  ...['website', 'facebook', 'twitter', 'android', 'ios'],
];
const NUMBERS = [
  ...['nearestbranchId', 'totalBranches', 'totalOpenBranches', 'amenityCount', 'widgetCount', 'associatedDealCount'],
  ...['nonAssociatedDealCount', 'reviewCounts', 'entityRating', 'maxDiscount'],
];

/** Nothing for a record without an id. */
export function readEntity(value: unknown): EntityRecord | undefined {
  const row = record(value);
  const entityId = number(row.entityId) ?? text(row.entityId);
  if (entityId === undefined) return;
  return {
    ...fieldsOf(row, TEXTS, text),
    ...fieldsOf(row, NUMBERS, number),
    entityId,
    name: text(row.name) ?? '',
    branches: row.branches,
    onlineServiceAvailable: isOn(row.onlineServiceAvailable),
    redemptionDetails: record(row.redemptionDetails),
  };
}

/** What a text lists between commas, each once. */
export const listed = (...texts: (string | undefined)[]): string[] => [
  ...new Set(texts.flatMap((one) => one?.split(',') ?? []).flatMap((one) => one.trim() || [])),
];

/** The id of its first branch: the server names one alone, several between commas, or a list of them. */
export function firstBranchOf({ branches, nearestbranchId }: Pick<EntityRecord, 'branches' | 'nearestbranchId'>) {
  const ids = Array.isArray(branches) ? branches : listed(text(branches));
  return list(ids, number)[0] || nearestbranchId;
}

/** Where the nearest branch is, as far as it is known. */
export function positionOf({ nearestBranchLatLong = '' }: Pick<EntityRecord, 'nearestBranchLatLong'>) {
  const [latitude, longitude] = nearestBranchLatLong.split(',').map(Number);
  return latitude && longitude ? { latitude, longitude } : undefined;
}
