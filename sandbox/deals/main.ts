import { cities, nearest, slug } from './data/cities';
import { configuration } from './data/configuration';
import { type Endpoint, type Fields, pageOf, Refusal, text, tokenFor } from './service';

const CONFIGURATION = 'ohmhs0d1yfpqs66lgjqqyztexpl';

/** What an app may ask before it knows its owner key. */
export const open = [CONFIGURATION];

const listCities = ({ city, ...page }: Fields) =>
  pageOf(
    // "rahim-yar-khan" in a link, "Karachi City" at the map provider
    cities.filter((one) => !city || slug(city).replace(/-(city|district)$/, '') === slug(one.city)),
    { limit: 100, ...page },
  );

const cityList = (name: string, path: string): Endpoint => ({
  name,
  path,
  answer: ({ body }) => listCities(body),
});

/** Configuration, sign-in and cities: what every start of the SDK begins with. */
export const startEndpoints: Endpoint[] = [
  { name: 'deals/configuration', path: CONFIGURATION, answer: () => configuration },
  {
    name: 'deals/signIn',
    path: 'auth-api/v1/connect/signin',
    answer: ({ body }) => {
      const userId = text(body.userId);
      if (!userId || body.userIdentifier !== userId) throw new Refusal('The customer is not known');
      const memberships = Array.isArray(body.memberships) ? body.memberships : [];
      const cards = memberships.map((one) => text(one?.cardId)).filter(Boolean);
      return { data: { userId, token: tokenFor('user', { userId, cards }) } };
    },
  },
  cityList('deals/cities', 'svxmcvusixbsx8ycsxyxwltajqfeunfyqxsmeh8'),
  cityList('stores/cities', 'asdcmjasbjkmiasvtafoabxtenstn5'),
  cityList('locator/cities', 'cfkbymjkxanqs4zwbbergcsuadqhe8'),
  {
    name: 'deals/currentLocation',
    path: 'api/location/current',
    answer: ({ body }) => nearest(cities, Number(body.lat), Number(body.long)) ?? { city: '' },
  },
];
