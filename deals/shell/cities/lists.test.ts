/*
 * Checks how countries are counted and ordered, and how cities are searched, compared and sorted.
 */
import { type CountriesOrder, findCities, getCountries, isSameCity, sortByCity } from './lists';

/**
 * "ABBC" becomes the cities A9, B8, B7 and C6, one for each letter.
 */
const list = (countries: string) =>
  [...countries].map((country, index) => ({ city: `${country}${9 - index}`, country }));

// By default the larger count goes first and ties go by name: B4, A3, C3. Featured countries lead
// but are sorted among themselves, so C and A come out as A1 C1. Case matters: "c" does not bring
// C forward.
test.each<[string, string[], CountriesOrder | undefined, string]>([
  ['ABBBACBACC', [], undefined, 'B4 A3 C3'],
  ['ABBBACBACC', [], 'alphabetical', 'A3 B4 C3'],
  ['ABBC', ['C', 'A'], undefined, 'A1 C1 B2'],
  ['ABbC', ['c'], 'alphabetical', 'A1 B1 C1 b1'],
  ['', ['A'], undefined, ''],
])('the countries of %s with %j in front, by %s', (countries, featured, order, expected) => {
  const found = getCountries(list(countries), featured, order);
  expect(found.map(({ country, count }) => country + count).join(' ')).toBe(expected);
});

test('cities are found by their own or their country’s name and told apart by both', () => {
  const cities = [
    { city: 'Lahore', country: 'Pakistan' },
    { city: 'Hyderabad', country: 'Pakistan' },
    { city: 'Hyderabad', country: 'India' },
    { city: 'Atlantis' },
  ];
  const names = (query: string) => findCities(cities, query).map(({ city }) => city);
  expect(names('LAH')).toEqual(['Lahore']);
  // The search ignores case and the space at the end, and matches the country too.
  expect(names('pak ')).toEqual(['Lahore', 'Hyderabad']);
  expect(names('')).toHaveLength(4);
  expect(names('x')).toEqual([]);
  expect(isSameCity(cities[1] ?? {}, cities[2] ?? {})).toBe(false);
  expect(sortByCity(cities).map(({ city }) => city)).toEqual(['Atlantis', 'Hyderabad', 'Hyderabad', 'Lahore']);
});
