import type { City } from '.';

export type Country = { country: string; count: number };
export type CountriesOrder = 'cities' | 'alphabetical';

/** Compares by character codes, so that the order is the same in every language. */
const compare = (a: string, b: string) => Number(a > b) - Number(a < b);

export const sortByCity = (cities: City[]): City[] => [...cities].sort((a, b) => compare(a.city, b.city));

/** The countries of a city list: the featured ones first, as they come, then the others in their order. */
export function getCountries(cities: City[], featured: string[] = [], order: CountriesOrder = 'cities'): Country[] {
  const counts = new Map<string, number>();
  for (const { country } of cities) if (country) counts.set(country, (counts.get(country) ?? 0) + 1);
  const countries = [...counts].map(([country, count]) => ({ country, count }));
  const isFeatured = ({ country }: Country) => featured.includes(country);
  const others = countries.filter((one) => !isFeatured(one));
  others.sort((a, b) => (order === 'alphabetical' ? 0 : b.count - a.count) || compare(a.country, b.country));
  return [...countries.filter(isFeatured), ...others];
}

/** Cities of two countries may share a name. */
export const isSameCity = (a: Partial<City>, b: Partial<City>): boolean => a.city === b.city && a.country === b.country;

export const cityKey = ({ city, country }: City): string => `${city},${country ?? ''}`;

/** The cities whose name, or whose country's, contains a text. */
export function findCities(cities: City[], query: string): City[] {
  const text = query.trim().toLowerCase();
  return cities.filter(({ city, country = '' }) => [city, country].some((name) => name.toLowerCase().includes(text)));
}
