import { openUrl } from '../../platform/links';
import { text } from '../../platform/read';

type Hours = Record<string, string> | null;

const isClosed = (hours: string): boolean => hours === '12:00AM-12:00AM' || hours?.toLowerCase() === 'closed';

/** Whether no day of a place's opening hours is open. */
export const allClosed = (hours?: Hours): boolean => Object.values(hours ?? {}).every(isClosed);

const DAYS = ['sunday', 'monday', 'tuesday', 'wednesday', 'thursday', 'friday', 'saturday'] as const;
export type Day = (typeof DAYS)[number];
export const getCurrentDayString = (): Day => DAYS[new Date().getDay()] as Day;

type Contacts = {
  contactNumber?: string | null;
  nearestBranchContactNumber?: string | null;
  website?: string | null;
  facebook?: string | null;
  twitter?: string | null;
  android?: string | null;
  ios?: string | null;
  onlineServiceAvailable?: boolean | number | null;
  totalBranches?: number | null;
};

export const entityHasNumber = (entity: Contacts) => entity.contactNumber || entity.nearestBranchContactNumber;
export const entityHasSocialLinks = ({ website, facebook, twitter, android, ios }: Contacts): boolean =>
  Boolean(website || facebook || twitter || android || ios);
export const isEntityOnline = ({ onlineServiceAvailable, totalBranches }: Contacts): boolean =>
  Boolean(onlineServiceAvailable && !totalBranches);

const SUFFIXES = ['', 'k', 'm', 'b', 't'];

/** Short by the number's length, so that three digits already count in thousands: 100 is "0.1k". */
export function abbreviateNumber(value: number): string {
  const step = Math.min(Math.floor(String(value).length / 3), SUFFIXES.length - 1);
  // Rounded before it is divided: 1.45 is a little less than its text says, 14.5 is not.
  const unit = 10 ** (Math.floor(Math.log10(Math.abs(value) || 1)) - 1);
  const rounded = Math.round(value / unit) * unit;
  return `${Number((rounded / 1000 ** step).toPrecision(2))}${SUFFIXES[step]}`;
}

/** Replaces the element of the same key in the list itself, or appends it. */
export function pushInArray<T extends object>(list: T[], item: T, key: keyof T): T[] {
  const index = list.findIndex((one) => one[key] === item[key]);
  if (index < 0) list.push(item);
  else list[index] = item;
  return list;
}

/** The elements of `base`, each overlaid by the incoming one of its key, then the incoming ones of new keys. */
export function mergeDeepArray<T extends object>(base: T[], incoming: T[], key: keyof T): T[] {
  const merged = base.map((one) => ({ ...one, ...incoming.find((other) => other[key] === one[key]) }));
  for (const one of incoming) if (!merged.some((other) => other[key] === one[key])) merged.push(one);
  return merged;
}

/** A name as it stands in the SDK's links, such as "rahim-yar-khan". */
export const convertToUrlString = (name?: string | null): string =>
  name ? encodeURI(name.toLowerCase().replaceAll(' ', '-').replaceAll('/', '')) : '';

/** A name as it reads well after it came in a link, where one like 1947 has become a number. */
export const nameFromLink = (name: unknown): string => (text(name) ?? '').replaceAll('-', ' ');

/** Driving directions to a place, in the map app or the browser. */
export async function showOnMap({ latitude, longitude }: { latitude: number; longitude: number }): Promise<void> {
  const url = `https://www.google.com/maps/dir/?api=1&destination=${latitude},${longitude}&travelmode=driving`;
  await openUrl(url).catch(() => {});
}
