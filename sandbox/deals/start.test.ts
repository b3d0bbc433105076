import { OWNER_KEY } from './service';
import { startClient } from './testing';

const CITIES = 'svxmcvusixbsx8ycsxyxwltajqfeunfyqxsmeh8';

test('an app is configured without an owner key, and served nothing else without it', async () => {
  const { main, fetch } = startClient();
  const start = await main('ohmhs0d1yfpqs66lgjqqyztexpl', { id: 'host', country: 'Pakistan' });
  expect(start.answer).toMatchObject({ ownerKey: OWNER_KEY, rewardsDomain: 'http://localhost/brisko/rewards/' });
  expect((await fetch(`http://localhost/brisko/main/${CITIES}`, { method: 'POST' })).status).toBe(403);
  expect((await fetch('http://localhost/brisko/main/ohmhs0d1yfpqs66lgjqqyztexpl', { method: 'POST' })).status).toBe(
    200,
  );
});

test.each([
  [{}, 10],
  [{ city: 'rahim-yar-khan' }, 1],
  [{ city: 'Karachi City' }, 1],
  [{ city: 'hyderabad', country: 'Pakistan' }, 2],
  [{ city: 'Quetta' }, 0],
  [{ offset: '2', limit: '3' }, 3],
])('cities for %j', async (body, count) => {
  const { main, requests } = startClient();
  expect((await main(CITIES, body)).answer).toHaveLength(count);
  expect(requests('deals/cities')[0]?.body).toEqual(body);
});

test('a token is known in its own form alone', async () => {
  const { main, post, signIn } = startClient();
  const token = await signIn('u1', '3');
  expect(await main(`/${CITIES}`, {}, token)).toMatchObject({ http: 200 });
  expect(await main(CITIES, {}, `${token}x`)).toMatchObject({ http: 401 });
  expect(await post('notification/api/v1/device/card/get', {}, token)).toMatchObject({ http: 401 });
});

test('a device keeps its cards and its wishes', async () => {
  const { post } = startClient();
  const device = async (uuid: string) =>
    (await post('notification/api/v1/device/register', { uuid, platform: 'web' })).answer.data.token;
  const [one, other] = [await device('a'), await device('b')];
  const cards = async (what: string, cardIds: number[], as = one) =>
    (await post(`notification/api/v1/device/card/${what}`, { cardIds }, as)).answer.data.cardIds;
  await cards('save', [301]);
  await cards('save', [305, 301]);
  expect(await cards('delete', [301])).toEqual([305]);
  expect([await cards('get', []), await cards('get', [], other)]).toEqual([[305], []]);

  const preferences = [{ key: 'allowNotification', value: 'false' }];
  await post('notification/api/v1/device/preference/save', { preferences }, one);
  expect((await post('notification/api/v1/device/preference/get', {}, one)).answer.data).toEqual(preferences);
});

test('a position lies in a town or nowhere', async () => {
  const { fetch } = startClient();
  const at = async (latlng: string) => {
    const answer = await (await fetch(`http://localhost/brisko/maps/geocode/json?latlng=${latlng}`)).json();
    return answer.results[0]?.formatted_address ?? answer.status;
  };
  expect(await at('24.82,67.03')).toBe('Clifton, Karachi, Pakistan');
  expect(await at('30.2,67')).toBe('Quetta, Pakistan');
  expect(await at('0,0')).toBe('ZERO_RESULTS');
});
