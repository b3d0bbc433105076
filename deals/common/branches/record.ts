import { fieldsOf, number, record, text } from '../../../platform/read';
import { type AmenityMap, readAmenities } from '../amenities/record';

/** An outlet or a cash machine. */
export type BranchRecord = {
  /** Tells the branches of one place apart. Another place may have a branch of the same id. */
  id: number;
  name: string;
  address: string;
  latitude: number;
  longitude: number;
  /** None, one or more numbers, separated by commas. */
  contactNumber?: string;
  /** Such as "850 m". */
  distance?: string;
  /** "true" or "false". */
  branchOpenNow?: string;
  /** By weekday, one or more ranges such as "09:00AM-01:00PM", joined by "~". */
  everyDayTimngs?: Record<string, string>;
  amenityCount?: number;
  /** May be fewer than the count. */
  amenities: AmenityMap;
};

/** Nothing for a record without an id. */
export function readBranch(value: unknown): BranchRecord | undefined {
  const row = record(value);
  const id = number(row.id);
  if (id === undefined) return;
  const hours = row.everyDayTimngs;
  return {
    ...fieldsOf(row, ['contactNumber', 'distance', 'branchOpenNow'], text),
    id,
    name: text(row.name) ?? '',
    address: text(row.address) ?? '',
    latitude: number(row.latitude) ?? 0,
    longitude: number(row.longitude) ?? 0,
    // A day without hours gets an empty text, which reads as closed. Otherwise the day would be missing from the week.
    ...(typeof hours === 'object' && {
      everyDayTimngs: Object.fromEntries(Object.entries(hours ?? {}).map(([day, ranges]) => [day, text(ranges) ?? ''])),
    }),
    amenityCount: number(row.amenityCount),
    amenities: readAmenities(row.amenities),
  };
}

/** A branch to choose: without any words it tells nobody anything. */
export function readListedBranch(value: unknown): BranchRecord | undefined {
  const branch = readBranch(value);
  return branch?.name || branch?.address ? branch : undefined;
}
