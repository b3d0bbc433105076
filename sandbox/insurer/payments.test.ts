/*
 * Plays whole payments against the sample insurer, from the list of what is due to the answer
 * after the gateway. `customer` signs in and returns the tools, `lines` works out a payment as the
 * app would, and `store` inside the first suite turns one into an order. Each gateway is then
 * walked form by form, and the list of due policies is asked for again to see whether the payment
 * was booked. The last test covers payments that must be refused.
 */
import { startInsurer } from '../testing';

type Fields = Record<string, string>;
/**
 * Amounts come as numbers or as text such as "1500.00", depending on the record system, so they go
 * through `Number` before any sum.
 */
interface Due {
  proposal_no: string;
  np2_totpremium: string | number;
  np1_creditbalance: string | number;
  fap: string | number;
}

async function customer(id = 'rehman@example.com', nph = 'NPH0004102') {
  const { fetch, insurer } = startInsurer();
  // `api` reads this variable at each call: the login goes out before there is a token, and the
  // later calls carry the one it returned.
  let token = '';
  const api = async (path: string, body?: object) => {
    const response = await fetch(`http://localhost/qv2api/public${path}`, {
      method: body ? 'POST' : 'GET',
      headers: { 'Content-Type': 'application/json', Token: token },
      ...(body && { body: JSON.stringify(body) }),
    });
    return response.json();
  };
  const login = { subscriberUserId: id, subscriberLoginType: 'D', subscriberPassword: 'quillo123' };
  token = (await api('/qv2/login', login)).token;
  const due = (letter: string) => api(`/client/${nph}/${letter}/nphcode`);
  /** A browser's form post; gives the address it is sent on to, or the next form. */
  const submit = async (address: string, fields: Fields) => {
    const response = await fetch(address, {
      method: 'POST',
      body: new URLSearchParams(fields).toString(),
      headers: {
        'Content-Type': 'application/x-www-form-urlencoded',
      },
    });
    const text = await response.text();
    // Undoes the escaping of the `html` helper. `&quot;` has to go before `&amp;`: the other way
    // round, an escaped "&quot;" in the data would be decoded twice. The JazzCash description
    // contains both characters.
    const inputs = [...text.matchAll(/<input type="hidden" name="([^"]*)" value="([^"]*)"/g)].map(([, name, value]) => [
      name,
      value?.replaceAll('&quot;', '"').replaceAll('&amp;', '&'),
    ]);
    // The made-up address lets `URL` parse when no `Location` came, which gives an empty query
    // instead of an exception.
    return {
      http: response.status,
      address: response.headers.get('Location') ?? '',
      query: Object.fromEntries(new URL(response.headers.get('Location') ?? 'http://none').searchParams) as Fields,
      form: Object.fromEntries(inputs) as Fields,
    };
  };
  return { api, due, submit, insurer };
}

/**
 * Each line has its own `breakAmount` but repeats the sums of the whole payment. Two policies of
 * 1000 and 2000 with `fap` 10,000 and `duplication` 500 give a `grossAmount` of 24,000, a
 * `fapGross` of 20,000 and a `duplicationGross` of 1000 on both lines.
 */
function lines(
  items: Due[],
  paymentType: string,
  more: { fap?: number; duplication?: number; scenario?: string } = {},
) {
  const { fap = 0, duplication = 0, scenario = '1' } = more;
  const net = (one: Due) => Number(one.np2_totpremium) - Number(one.np1_creditbalance);
  const grossAmount = items.reduce((sum, one) => sum + net(one) + fap + duplication, 0);
  return items.map((one) => ({
    proposalNo: one.proposal_no,
    scenario,
    paymentType,
    fap,
    duplication,
    breakAmount: net(one),
    fapGross: fap * items.length,
    duplicationGross: duplication * items.length,
    grossAmount,
  }));
}

const host = 'http://localhost';
const decide = `${host}/gateway/decide`;

// The outcome is also the value of the button pressed on the gateway's page.
describe.each(['paid', 'declined'])('a payment that is %s', (outcome) => {
  const status = outcome === 'paid' ? 'Y' : 'N';

  // Orders the first due policy with a top-up and documents, so both extras take part in the sums.
  // The insurer accepts this only if 10,000 reaches the policy's minimum top-up and 500 is its
  // documents charge.
  async function store(paymentType: string) {
    const one = await customer();
    const [first] = (await one.due('C')).Scenario1;
    const data = lines([first], paymentType, { fap: 10_000, duplication: 500 });
    const order = await one.api('/client/store/payonline/payment', { data });
    expect(order).toMatchObject({ status: 'Y' });
    const report = (paymentReponse: Fields) =>
      one.api('/client/response/payonline/payment', {
        paymentType,
        epayId: order.epayId,
        orderId: order.orderId,
        paymentReponse,
      });
    // Asks the insurer anew each time, because the list fetched before the payment would not show
    // a change.
    const isDue = async () =>
      (await one.due('C')).Scenario1.some((item: Due) => item.proposal_no === first.proposal_no);
    return { ...one, report, isDue, data: order.paymentGatewayData as Fields, policy: first.proposal_no };
  }

  test('Easypaisa', async () => {
    const { data, submit, report, isDue, api, policy } = await store('easypay');
    // The two addresses are taken out since they say where to post; the gateway's check leaves
    // them out as well.
    const { easyPayAuthRedirectUrl = '', easyPayConfirmationUrl = '', ...fields } = data;
    expect((await submit(easyPayAuthRedirectUrl, { ...fields, amount: '1.0' })).http).toBe(400);
    const { form } = await submit(easyPayAuthRedirectUrl, fields);
    const first = await submit(decide, { ...form, outcome });
    expect(first.address.split('?')[0]).toBe(data.postBackURL);
    expect(await report(first.query)).toMatchObject({ status: 'N' }); // the first return is no result yet
    const second = await submit(easyPayConfirmationUrl, { ...first.query, postBackURL: data.postBackURL ?? '' });
    expect(await report(second.query)).toMatchObject({ status, message: expect.any(String) });
    expect(await isDue()).toBe(outcome !== 'paid');
    // Documents were part of the order, so a paid one is expected to show one shipment more than a
    // declined one.
    const { policy: shipments } = await api(`/client/policy/${policy}/shiptrack`);
    expect(shipments).toHaveLength(outcome === 'paid' ? 4 : 3);
  });

  test('JazzCash', async () => {
    const { data, submit, report, isDue } = await store('jazzcash');
    const responseUrl = `${host}/portal/response-quillo-app.php`;
    const redirectUrl = `${host}/portal/redirect-quillo-app.php`;
    // Both addresses given with the order are replaced here, and the wallet still finds the order
    // because it doesn't compare these two fields.
    const relay = await submit(redirectUrl, { ...data, redirectUrl, responseUrl });
    const { form } = await submit(`${host}/gateway/jazzcash`, relay.form);
    const back = await submit(decide, { ...form, outcome });
    expect(back.address.split('?')[0]).toBe(responseUrl);
    // A decided order alone books nothing for this wallet: the report must also carry the right
    // transaction id, so the policy stays due after a guess.
    expect(await report({ ...back.query, transactionId: 'guess' })).toMatchObject({ status: 'N' });
    expect(await isDue()).toBe(true);
    expect(await report(back.query)).toMatchObject({ status });
    expect(await isDue()).toBe(outcome !== 'paid');
  });

  test('Dovrin Etisalat', async () => {
    const { data, submit, isDue } = await store('etisalat');
    const { redirectUrl = '', ...rest } = data;
    const fields = { responseUrl: `${host}/portal/policies.php`, ...rest, NPHCODE: 'NPH0004102' };
    // The same form with a code that is not the payer's must be turned away before any button is
    // shown.
    expect((await submit(redirectUrl, { ...fields, NPHCODE: 'NPH0004101' })).http).toBe(400);
    const { form } = await submit(redirectUrl, fields);
    const back = await submit(decide, { ...form, outcome });
    expect(back.query).toMatchObject({ status, message: expect.any(String) });
    // No report comes before this check, since the gateway's decision itself books a paid order
    // here.
    expect(await isDue()).toBe(outcome !== 'paid');
  });
});

test('a payment whose amounts are not right is refused', async () => {
  const { api, due } = await customer();
  const { Scenario1: items } = await due('C');
  const good = lines(items, 'jazzcash');
  const [first, ...others] = good;
  // Each entry breaks one rule. `others` lacks a line but still quotes the full total. In the
  // fifth, every part is one too low and the total is lowered to match, so only the check of the
  // single policy can catch it. The top-up of 9999 is just under the 10,000 that `store` gets
  // accepted.
  const bad: object[][] = [
    [],
    others,
    [first, first] as object[],
    good.map((line) => ({ ...line, grossAmount: line.grossAmount - 1 })),
    good.map((line) => ({ ...line, breakAmount: line.breakAmount - 1, grossAmount: line.grossAmount - good.length })),
    good.map((line) => ({ ...line, paymentType: 'cash' })),
    lines(items.slice(0, 1), 'jazzcash', { fap: 9999 }),
    lines(items.slice(0, 1), 'jazzcash', { duplication: 400 }),
    lines(items, 'jazzcash', { scenario: '3' }),
    [{ ...first, proposalNo: '6100417' }],
  ];
  for (const data of bad) expect(await api('/client/store/payonline/payment', { data })).toMatchObject({ status: 'N' });
  // Sent last to the same insurer, so it also shows that the refused attempts left the policies
  // payable.
  expect(await api('/client/store/payonline/payment', { data: good })).toMatchObject({ status: 'Y' });
});
