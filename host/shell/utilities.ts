export { generateKey } from '../../platform/store';

type Fields = Record<string, unknown>;

const isRecord = (value: unknown): value is Fields =>
  typeof value === 'object' && value !== null && !Array.isArray(value);

/** Lays the source over the target itself: lists grow, records combine one level deep, other values are replaced. */
export function mergeDeep<T extends object>(target: T, source: object = {}): T {
  const result = target as Fields;
  for (const [key, value] of Object.entries(source)) {
    const own = Object.hasOwn(result, key) ? result[key] : undefined;
    if (value === undefined || key === '__proto__') continue;
    if (Array.isArray(own)) result[key] = own.concat(value);
    else if (isRecord(own) && isRecord(value)) result[key] = { ...own, ...value };
    else result[key] = value;
  }
  return target;
}

export function getDocumentType(name: string): 'pdf' | 'images' | false {
  if (/\.pdf/i.test(name)) return 'pdf';
  return /\.(png|jpe?g)/i.test(name) && 'images';
}

export const convertToUrlString = (text: string): string =>
  encodeURI(text.toLowerCase().replace(/ /g, '-').replace(/\//g, ''));

type Point = { latitude: number; longitude: number };

/** The place nearest to a point, measured in degrees; of equally near ones the last. */
export function nearByLocation<P extends Point>(from: Point, places: P[]): P | Record<string, never> {
  let nearest: P | Record<string, never> = {};
  let least = Number.POSITIVE_INFINITY;
  for (const place of places) {
    const distance = Math.hypot(place.latitude - from.latitude, place.longitude - from.longitude);
    if (distance > least) continue;
    least = distance;
    nearest = place;
  }
  return nearest;
}

/** The same values under new keys; a key without a new name stays. */
export const mapKeys = <V>(
  record: Record<string, V>,
  rename: (key: string, value: V, index: number) => string | null | undefined,
): Record<string, V> =>
  Object.fromEntries(Object.entries(record).map(([key, value], index) => [rename(key, value, index) || key, value]));

/** "#007d8a" and 50 per cent give rgba(0,125,138,0.5). */
export function hexToRgb(hex: string, opacity: number): string {
  const channels = [1, 3, 5].map((at) => Number.parseInt(hex.slice(at, at + 2), 16));
  return `rgba(${channels.join(',')},${opacity / 100})`;
}
