import { bankKinds } from './data/branches';
import { type City, cities, nearest, slug } from './data/cities';
import { configurationOf } from './data/configuration';
import { type Endpoint, type Fields, pageOf, Refusal, text, tokenFor } from './service';

const CONFIGURATION = 'ohmhs0d1yfpqs66lgjqqyztexpl';

/** What an app may ask before it knows its owner key. */
export const open = [CONFIGURATION];

function listCities({ city, country, ...page }: Fields, isNarrow: boolean) {
  const isHome = (one: City) => !country || slug(country) === slug(one.country);
  // "rahim-yar-khan" in a link, "Karachi City" at the map provider
  const found = cities.filter((one) => !city || slug(city).replace(/-(city|district)$/, '') === slug(one.city));
  const abroad = isNarrow ? [] : found.filter((one) => !isHome(one));
  return pageOf([...found.filter(isHome), ...abroad], { limit: 100, ...page }).map((one) => ({
    ...one,
    amenityIds: bankKinds(one),
  }));
}

/** The cities of the country that the app names; where there are deals abroad too, those after them. */
const cityList = (name: string, path: string, isNarrow = false): Endpoint => ({
  name,
  path,
  answer: ({ body }) => listCities(body, isNarrow),
});

/** Configuration, sign-in and cities: what every start of the SDK begins with. */
export const startEndpoints: Endpoint[] = [
  {
    name: 'deals/configuration',
    path: CONFIGURATION,
    answer: ({ body }) => configurationOf(body.id),
  },
  {
    name: 'deals/signIn',
    path: 'auth-api/v1/connect/signin',
    answer: (call) => {
      const { body } = call;
      const userId = text(body.userId);
      if (!userId || body.userIdentifier !== userId) throw new Refusal('The customer is not known');
      const memberships = Array.isArray(body.memberships) ? body.memberships : [];
      const cards = memberships.map((one) => text(one?.cardId)).filter(Boolean);
      return { data: { userId, token: tokenFor(call, 'user', { userId, cards }) } };
    },
  },
  cityList('deals/cities', 'svxmcvusixbsx8ycsxyxwltajqfeunfyqxsmeh8'),
  cityList('stores/cities', 'asdcmjasbjkmiasvtafoabxtenstn5'),
  cityList('locator/cities', 'cfkbymjkxanqs4zwbbergcsuadqhe8', true),
  {
    name: 'deals/currentLocation',
    path: 'api/location/current',
    answer: ({ body }) => nearest(cities, Number(body.lat), Number(body.long)) ?? { city: '' },
  },
];
