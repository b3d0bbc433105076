/**
 * Holds the cities that have deals, further places known to the map, and the geometry to match a
 * point with them. The cities are flattened from a table by country, and their ids follow its
 * order. The lookup of the nearest one takes any list with coordinates, ranks it by distance and
 * refuses what is too far away.
 */
export interface City {
  /**
   * Tells apart the two Hyderabads, 7 in Pakistan and 9 in India, which share a name and a picture
   * path.
   */
  id: number;
  city: string;
  country: string;
  latitude: number;
  longitude: number;
  image: string;
}

type Row = [city: string, latitude: number, longitude: number];

const rows: Record<string, Row[]> = {
  Pakistan: [
    ['Karachi', 24.8607, 67.0011],
    ['Lahore', 31.5204, 74.3587],
    ['Islamabad', 33.6844, 73.0479],
    ['Rawalpindi', 33.5651, 73.0169],
    ['Faisalabad', 31.4504, 73.135],
    ['Multan', 30.1575, 71.5249],
    ['Hyderabad', 25.396, 68.3578],
    ['Rahim Yar Khan', 28.4212, 70.2989],
  ],
  India: [
    ['Hyderabad', 17.385, 78.4867],
    ['Mumbai', 19.076, 72.8777],
  ],
};

/**
 * A run of other characters becomes one hyphen, so "Rahim Yar Khan" gives rahim-yar-khan; null and
 * undefined give an empty string.
 */
export const slug = (name: unknown) =>
  String(name ?? '')
    .trim()
    .toLowerCase()
    .replace(/[^a-z\d]+/g, '-');

/**
 * The branches find a city by its index in this array, so they need these very objects; a copy
 * would have the index -1.
 */
export const cities: City[] = Object.entries(rows)
  .flatMap(([country, list]) =>
    list.map(([city, latitude, longitude]) => ({
      city,
      country,
      latitude,
      longitude,
      image: `/brisko/media/city-${slug(city)}.svg`,
    })),
  )
  .map((one, index) => ({ id: index + 1, ...one }));

type Place = [name: string, city: string, country: string, latitude: number, longitude: number];

/** What the map provider knows besides: towns without deals, and parts of towns. */
export const places: Place[] = [
  ['Quetta', 'Quetta', 'Pakistan', 30.1798, 66.975],
  ['Gwadar', 'Gwadar', 'Pakistan', 25.1264, 62.3225],
  ['Pakistan Chowk', 'Karachi', 'Pakistan', 24.8595, 67.0062],
  ['Clifton', 'Karachi', 'Pakistan', 24.8138, 67.0301],
  ['Defence Phase VI', 'Karachi', 'Pakistan', 24.7936, 67.0646],
  ['Gulshan-e-Iqbal', 'Karachi', 'Pakistan', 24.9204, 67.0932],
  ['North Nazimabad', 'Karachi', 'Pakistan', 24.9394, 67.0469],
  ['Saddar', 'Karachi', 'Pakistan', 24.8569, 67.0257],
  ['Bahadurabad', 'Karachi', 'Pakistan', 24.8825, 67.0694],
  ['Gulberg', 'Lahore', 'Pakistan', 31.5102, 74.3441],
  ['Johar Town', 'Lahore', 'Pakistan', 31.4697, 74.2728],
  ['Model Town', 'Lahore', 'Pakistan', 31.4805, 74.3239],
  ['Defence', 'Lahore', 'Pakistan', 31.4784, 74.3832],
  ['F-7 Markaz', 'Islamabad', 'Pakistan', 33.7215, 73.0566],
  ['Blue Area', 'Islamabad', 'Pakistan', 33.7104, 73.0551],
];

/** Kilometres between two points, as the crow flies. */
export function distance(latitude: number, longitude: number, other: { latitude: number; longitude: number }) {
  const radians = Math.PI / 180;
  // A degree of longitude shrinks towards the poles, hence the cosine of the middle latitude: at
  // 25 degrees it is about 101 km instead of 111. Treating the surface as flat suits the short
  // distances within a country.
  const east = (other.longitude - longitude) * radians * Math.cos(((latitude + other.latitude) / 2) * radians);
  // 6371 is the Earth's mean radius in kilometres and turns the angle into a length.
  return 6371 * Math.hypot((other.latitude - latitude) * radians, east);
}

/** The nearest of some places, if it is no farther than a town is wide. */
export function nearest<T extends { latitude: number; longitude: number }>(
  list: T[],
  latitude: number,
  longitude: number,
): T | undefined {
  const away = (one: T) => distance(latitude, longitude, one);
  // Sorted as a copy, because sort would reorder the caller's list. An empty list leaves first
  // undefined.
  const [first] = [...list].sort((a, b) => away(a) - away(b));
  // A place at exactly 50 km is already too far.
  return first && away(first) < 50 ? first : undefined;
}
