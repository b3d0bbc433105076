import { BodyKeyMap } from '../../deals/shell/bodyKeys';
import { startDeals } from '../testing';
import { OWNER_KEY } from './service';

const wire = (body: object) =>
  Object.fromEntries(Object.entries(body).map(([key, value]) => [BodyKeyMap[key as keyof typeof BodyKeyMap], value]));

function client() {
  const { fetch, ...desk } = startDeals();
  const post = async (path: string, body: object, headers: Record<string, string> = { ownerKey: OWNER_KEY }) => {
    const response = await fetch(`http://localhost/brisko/${path}`, {
      method: 'POST',
      headers: { 'Content-Type': 'application/json', ...headers },
      body: JSON.stringify(body),
    });
    return { http: response.status, answer: await response.json() };
  };
  return { fetch, post, ...desk };
}

const CITIES = 'main/svxmcvusixbsx8ycsxyxwltajqfeunfyqxsmeh8';

test('an app is configured without an owner key, and served nothing else without it', async () => {
  const { post } = client();
  const start = await post('main/ohmhs0d1yfpqs66lgjqqyztexpl', wire({ id: 'host', country: 'Pakistan' }), {});
  expect(start.answer).toMatchObject({ ownerKey: OWNER_KEY, rewardsDomain: 'http://localhost/brisko/rewards/' });
  expect(await post(CITIES, {}, {})).toMatchObject({ http: 403 });
});

test.each([
  [{}, 10],
  [{ city: 'rahim-yar-khan' }, 1],
  [{ city: 'Karachi City' }, 1],
  [{ city: 'hyderabad', country: 'Pakistan' }, 2],
  [{ city: 'Quetta' }, 0],
  [{ offset: '2', limit: '3' }, 3],
])('cities for %j', async (body, count) => {
  const { post, requests } = client();
  expect((await post(CITIES, wire(body))).answer).toHaveLength(count);
  expect(requests('deals/cities')[0]?.body).toEqual(body);
});

test('a token is the customer’s own, in every service', async () => {
  const { post } = client();
  const body = { userId: 'u1', userIdentifier: 'u1', memberships: [{ cardId: '3' }] };
  const { answer } = await post('main/auth-api/v1/connect/signin', body);
  const as = (token: string) => ({ ownerKey: OWNER_KEY, Authorization: `Bearer ${token}` });
  expect(await post(`main//${CITIES.slice(5)}`, {}, as(answer.data.token))).toMatchObject({ http: 200 });
  expect(await post(CITIES, {}, as(`${answer.data.token}x`))).toMatchObject({ http: 401 });
  expect(await post('notification/api/v1/device/register', {})).toMatchObject({ http: 400 });
});

test('a position lies in a town or nowhere', async () => {
  const { fetch } = client();
  const at = async (latlng: string) => {
    const answer = await (await fetch(`http://localhost/brisko/maps/geocode/json?latlng=${latlng}`)).json();
    return answer.results[0]?.formatted_address ?? answer.status;
  };
  expect(await at('24.82,67.03')).toBe('Clifton, Karachi, Pakistan');
  expect(await at('30.2,67')).toBe('Quetta, Pakistan');
  expect(await at('0,0')).toBe('ZERO_RESULTS');
});
