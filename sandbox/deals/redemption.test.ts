/*
 * Walks through redeeming a deal as the app does: sign in, fetch the deals, take a branch from
 * them, redeem and read the history. Shorter tests cover the codes of web shops and the partner's
 * pages. Each test starts its own client, and refused attempts are checked against the history as
 * well as the answer.
 */
import { startClient } from './testing';

const karachi = { city: 'Karachi', country: 'Pakistan', latitude: 24.8607, longitude: 67.0011 };
const REDEEM = 'main/redemption-api/v1/deal/redeem';
const HISTORY = 'main/redemption-api/v1/redemption/history';

/** Saffron Angan's deal asks for the bill; any of its branches will do. */
async function start(cards = ['4'], userId = 'new-member') {
  const client = startClient();
  const token = await client.signIn(userId, ...cards);
  const wanted = { ...karachi, targetEntityId: 1001, atlId: '_all' };
  // The list of deals is asked for without a position; the unused names only strip the two
  // coordinates.
  const { latitude: _, longitude: __, ...mapped } = wanted;
  const deals = await client.main('ksbolruuahrndcjchshjhejgjhasdo787kjieo767kjsgeskoyfgwwhkl6', mapped);
  const [branchId] = Object.keys(deals.answer[0].targetBranches);
  // The changes are spread last, so a test can spoil one field of a request that is otherwise
  // good.
  const redeem = (more: object = {}) =>
    client.post(
      REDEEM,
      { ...karachi, dealId: 10010, entityId: 1001, branchId, pin: '2468', amount: 2000, ...more },
      token,
    );
  const history = async () => (await client.post(HISTORY, { ...karachi, limit: 10 }, token)).answer;
  return { ...client, token, redeem, history };
}

test.each<[string, object, RegExp]>([
  ['a wrong code', { pin: '1111' }, /code/],
  ['no bill', { amount: '0' }, /amount/],
  ['another place’s branch', { branchId: 99 }, /branch/],
  ['a deal of another place', { entityId: 1002 }, /ended/],
])('%s redeems nothing', async (_, more, reason) => {
  const { redeem, history } = await start();
  expect(await redeem(more)).toMatchObject({ http: 400, answer: { msg: expect.stringMatching(reason) } });
  expect(await history()).toEqual({ data: [], counts: 0 });
});

test('a redemption takes its part off the bill, stands in the history, and comes to an end', async () => {
  const { redeem, history, switch: turn } = await start();
  // The expected price implies 30 percent: 2000 * 70 / 100 = 1400.
  expect((await redeem()).answer.data).toMatchObject({
    amount: 2000,
    discountedPrice: 1400,
    redemptionCode: expect.stringMatching(/^VR-/),
  });
  expect(await history()).toMatchObject({ counts: 1, data: [{ actualPrice: 2000, discountedPrice: 1400 }] });

  // The answer is lost once, after the work is done: the client sees a failure, yet the history
  // grows to two.
  await turn({ path: 'redemption/redeem', mode: 'lost', times: 1 });
  await expect(redeem()).rejects.toThrow();
  expect(await history()).toMatchObject({ counts: 2 });

  // One answered, one lost and four more make six redemptions, so the seventh is refused.
  for (let left = 4; left; left--) expect(await redeem()).toMatchObject({ http: 200 });
  expect(await redeem()).toMatchObject({ http: 400 });
});

test('only who holds the card can redeem', async () => {
  // Signed in with another card gives 400; no sign-in at all gives 401.
  expect(await (await start(['8'])).redeem()).toMatchObject({ http: 400 });
  const { post } = startClient();
  expect(await post(REDEEM, karachi)).toMatchObject({ http: 401 });
});

test('a web shop’s code is a customer’s own', async () => {
  const { post, signIn } = startClient();
  const code = async (userId: string) => {
    const body = { ...karachi, dealId: 30060, entityId: 3006 };
    return (await post('promo/api/code/assign', body, await signIn(userId, '4'))).answer.data.code;
  };
  const first = await code('u1');
  expect(first).toMatch(/^GO-\w{6}$/);
  // The same customer gets the same code again, another customer a different one.
  expect([await code('u1'), await code('u2')]).toEqual([first, expect.not.stringContaining(first)]);
});

test('the partner’s page opens for whom it has let in', async () => {
  const { fetch } = startClient();
  const body = new FormData();
  for (const [name, value] of Object.entries({ token: 't', fname: 'A', lname: 'B', email: '50123', phone: '92' })) {
    body.append(name, value);
  }
  const at = (path: string) => `http://localhost/brisko/partner/${path}`;
  // Signing in enters the user in the partner's list, so it has to come before the pages are
  // opened.
  const { user_ID } = await (await fetch(at('user/pt_sdk_login'), { method: 'POST', body })).json();
  expect((await fetch(at(`vendorlist/1/${user_ID}/karachi`))).status).toBe(200);
  // User ids begin at 8001, so 1 is never given out.
  expect((await fetch(at('vendorlist/1/1/karachi'))).status).toBe(404);
});
