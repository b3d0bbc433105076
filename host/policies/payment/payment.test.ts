/*
 * Checks how payments are worked out, from raw answer rows up to a stored order. The first tests
 * feed made-up rows through pure functions: reading, deriving the sums, and building the lines to
 * be sent. One test runs the reducer by hand over a list of actions. The last block signs in
 * against a simulated insurer, loads what is due, and then changes the insurer's data or switches
 * its answers between steps. There the order of calls matters: state is read again through
 * `entry()` after each wait, for the store replaces it.
 */
import { HAND_OVER, SESSION_ENDED, SIGN_OUT, SIGN_OUT_SUCCESS } from '../../shell/domain';
import { readTypedAmount } from '../amounts';
import { startSession, until } from '../testing';
import { toPaymentGroups, toPayOnlineItems } from './api';
import * as actions from './domain';
import { derivePayment, isPayable } from './totals';

/**
 * A row as the server sends it. The amounts are `unknown` so that a case can give a number, a text
 * or nothing at all, and `more` comes last so that it can replace the number of the proposal.
 */
const row = (np2_totpremium: unknown, np1_creditbalance: unknown, more = {}) => ({
  proposal_no: '1',
  np2_totpremium,
  np1_creditbalance,
  ...more,
});

/**
 * The count is taken from the rows, for a count of 0 would leave the group out.
 */
const groupsOf = (...rows: object[]) => toPaymentGroups({ Scenario1Count: rows.length, Scenario1: rows });

test.each([
  // premium, credit, FAP, documents: net premium, payable
  ['numbers', 900, 150, 300, 500, 750, 1550],
  ['texts', '900.50', '150.00', 0, 0, 750.5, 750.5],
  ['grouped text', '24,000.00', '1,500', 0, 0, 22_500, 22_500],
  ['text grouped by lakhs', '1,80,000.50', '1,500', 0, 0, 178_500.5, 178_500.5],
  ['no credit', 900, 0, 0, 0, 900, 900],
  ['-1 for no credit', 900, -1, 0, 0, 900, 900],
  ['credit above the premium', 900, 1300, 0, 500, -400, 100],
  ['paisas', 900.1, 0.3, 0, 0, 899.8, 899.8],
  ['paisas that leave nothing', 0.1, 0.3, 0.2, 0, -0.2, 0],
  ['nothing due, a FAP amount', 0, 0, 2500, 0, 0, 2500],
  ['an unreadable premium', 'n/a', 0, 300, 0, Number.NaN, Number.NaN],
  ['a missing credit', 900, undefined, 0, 0, Number.NaN, Number.NaN],
])('payable amount: %s', (_, premium, credit, fapAmount, duplicateDocsAmount, net, payable) => {
  const [group] = groupsOf(row(premium, credit));
  const [item] = group?.data ?? [];
  if (!group || !item) throw new Error('No item');
  // The two extras are what the customer adds, so they are laid over the item after the row was
  // read.
  const derived = derivePayment({ data: [{ ...group, data: [{ ...item, fapAmount, duplicateDocsAmount }] }] });
  expect(derived.data?.[0]?.data[0]).toMatchObject({ totalPremium: net, totalPayable: payable });
  // `toBe` compares with `Object.is`, so an expected NaN matches a NaN sum. One unreadable amount
  // thus has to spoil the whole total instead of counting as 0.
  expect(derived.grandSum).toBe(payable);
  // NaN > 0 is false, so a total that can't be read must not be payable either.
  expect(isPayable(derived.grandSum)).toBe(payable > 0);
});

// Typed text gives whole rupees up to the first character that doesn't fit. A comma has to group
// digits properly to be skipped: "10,0" is 10, not 100. Text without a leading digit is NaN, not
// 0.
test.each([
  ['10,000', 10_000],
  ['1,80,000', 180_000],
  ['250.75', 250],
  ['700abc', 700],
  ['10,0', 10],
  ['', Number.NaN],
  ['Rs 5', Number.NaN],
])('a typed amount of "%s" is read as %s', (text, amount) => {
  expect(readTypedAmount(text)).toBe(amount);
});

test('only selected policies count, and what is sent adds up to what is shown', () => {
  const [first, second] = [
    groupsOf(row(900, 150), row('600', 0, { proposal_no: '2' }))[0],
    groupsOf(row(70, 0, { proposal_no: '3' }))[0],
  ];
  if (!first?.data[1] || !second) throw new Error('No groups');
  // The first policy comes to 900 - 150 + 300 + 500 = 1550. The second would add 600 + 1000 + 500,
  // but it is taken off, so neither its premium nor its extras may show up in a sum. With the 70
  // of the third, 1620 is due.
  Object.assign(first.data[0] as object, { fapAmount: 300, duplicateDocsAmount: 500 });
  Object.assign(first.data[1], { fapAmount: 1000, duplicateDocsAmount: 500, isSelected: false });
  // `groupsOf` builds scenario 1, so the second group gets another number to show that a line
  // carries that of its own group.
  const entry = derivePayment({ data: [first, { ...second, scenario: '4' }] });
  expect(entry).toMatchObject({ grandSum: 1620, fapGross: 300, duplicationGross: 500 });
  expect(entry.data?.map((group) => group.selectedPaymentsSum)).toEqual([1550, 70]);

  const lines = toPayOnlineItems({ ...entry, paymentType: 'easypay', currentUser: { name: 'Sana' } }, '192.0.2.7');
  const totals = { grossAmount: 1620, fapGross: 300, duplicationGross: 500 };
  // Each line has its own parts beside the totals of the whole payment. `breakAmount` is the
  // premium net of credit without the extras, so that 750 + 300 + 500 + 70 gives the gross 1620.
  expect(lines).toEqual([
    expect.objectContaining({
      proposalNo: '1',
      scenario: '1',
      breakAmount: 750,
      fap: 300,
      duplication: 500,
      ...totals,
    }),
    expect.objectContaining({ proposalNo: '3', scenario: '4', breakAmount: 70, fap: 0, duplication: 0, ...totals }),
  ]);
  // The user above has no email. Serialising drops properties that are undefined, so this looks at
  // what a JSON body would hold.
  expect(JSON.stringify(lines)).not.toContain('email');
});

test('groups follow the counts, which may be texts', () => {
  const list = [row(1, 0, { title: 'Due' })];
  // A count of 0 leaves out a group even though its list has a row, while the text "2" lets one
  // in.
  const answer = { Scenario1Count: 0, Scenario1: list, Scenario3Count: '2', Scenario3: list, scenario3Txt: 'Pay' };
  expect(toPaymentGroups(answer)).toMatchObject([{ scenario: '3', title: 'Due', description: 'Pay' }]);
  // Rows that were announced but are missing, and a refusal, have to throw; otherwise they would
  // pass for nothing due.
  expect(() => toPaymentGroups({ Scenario2Count: 1, Scenario2: [] })).toThrow();
  expect(() => toPaymentGroups({ status: 'N', message: 'Not now' })).toThrow();
  // A charge that is absent becomes 500, but a 0 that was sent stays 0, so the default must go by
  // absence and not by falsiness.
  const charges = groupsOf(row(1, 0), row(1, 0, { duplicateDocsCharges: 0 })).flatMap((group) => group.data);
  expect(charges.map((item) => item.duplicateDocsCharges)).toEqual([500, 0]);
});

test('a policy that the customer took off stays off when it falls due, in another group', () => {
  const key = 'islamic';
  const [first, second] = [row(900, 0), row(600, 0, { proposal_no: '2' })];
  // The second policy is taken off at place 1 of its group and comes back at place 0 of a new one.
  // The choice must therefore follow the policy number: kept by place it would be lost, and the
  // sum would be 900 + 600 = 1500.
  const steps = [
    actions.fetchSuccess({ key, data: toPaymentGroups({ Scenario2Count: 2, Scenario2: [first, second] }) }),
    actions.toggleItem({ key, groupIndex: 0, itemIndex: 1, value: false }),
    actions.fetchSuccess({
      key,
      data: toPaymentGroups({ Scenario1Count: 1, Scenario1: [second], Scenario2Count: 1, Scenario2: [first] }),
    }),
  ];
  const { reducer, initialState } = actions.payment;
  expect(derivePayment(steps.reduce(reducer, initialState)[key] ?? {}).grandSum).toBe(900);
});

describe('the payment of a customer', () => {
  const key = 'conventional';

  // Starts a session and waits until the amounts due are in the store, so that a test can change
  // them by index at once.
  async function load() {
    const session = await startSession();
    const { store, user } = session;
    actions.payment.register(store);
    const entry = () => actions.selectPaymentDomain(store.getState())[key];
    store.dispatch(actions.fetch({ key, type: 'conventional', nphCode: user.nphCode }));
    await until(() => entry()?.data);
    // Derives the sums at the moment of the call, so a second `submit` sends what was chosen or
    // loaded in between. It doesn't wait for the answer; that is up to the test.
    const submit = () => {
      const payment = derivePayment(entry() ?? {});
      store.dispatch(actions.submit({ key, ...payment, paymentType: 'jazzcash', currentUser: user }));
    };
    return { ...session, entry, submit };
  }

  test('a refusal keeps the choice and is forgotten by the next attempt', async () => {
    const { entry, submit, insurer, store, user } = await load();
    store.dispatch(actions.addDuplicateDocsAmount({ key, groupIndex: 0, itemIndex: 0, amount: 500 }));
    // Refuses one request only, so that the later attempt gets through.
    await insurer.switch({ path: '/public/client/store', mode: 'no', times: 1 });
    submit();
    // A refusal has the amounts loaded again, so the state is settled only when that request is
    // over too.
    await until(() => entry()?.submitError && !entry()?.fetching);
    expect(entry()?.isDueChanged).toBe(false);
    expect(entry()?.data?.[0]?.data[0]?.duplicateDocsAmount).toBe(500);

    // More credit changes the total, which then differs from the one that was refused. The refresh
    // has to notice this and still leave the error standing.
    const changed = insurer.world.policies.find((one) => one.number === '5200114');
    Object.assign(changed ?? {}, { credit: 500 });
    store.dispatch(actions.fetch({ key, type: 'conventional', nphCode: user.nphCode, isRefresh: true }));
    await until(() => !entry()?.fetching);
    expect(entry()).toMatchObject({ submitError: true, isDueChanged: true });
    submit();
    // Checked without waiting: the old error has to go with the dispatch itself, not with the
    // answer.
    expect(entry()).toMatchObject({ submitting: true, submitError: false });
    // The insurer refuses amounts that do not add up.
    const order = await until(() => entry()?.submitSuccess);
    expect(order).toMatchObject({ paymentType: 'jazzcash', orderId: expect.any(String) });
  });

  test('what is due is loaded anew with the choices for policies that are still there', async () => {
    const { entry, submit, insurer, store } = await load();
    const place = { key, groupIndex: 0, itemIndex: 0 };
    store.dispatch(actions.addFAPAmount({ ...place, amount: 12_000 }));
    store.dispatch(actions.toggleItem({ ...place, itemIndex: 1, value: false }));
    submit();
    await until(() => entry()?.submitSuccess);
    // Any new choice makes the stored order outdated. The next line takes the policy off again,
    // for the rest of the test relies on it.
    store.dispatch(actions.toggleItem({ ...place, itemIndex: 1, value: true }));
    expect(entry()?.submitSuccess).toBe(false);
    store.dispatch(actions.toggleItem({ ...place, itemIndex: 1, value: false }));

    // Paid on another device: a whole group goes, and an amount of another one changes.
    const paid = insurer.world.policies.find((one) => one.number === '5200777');
    const changed = insurer.world.policies.find((one) => one.number === '5200114');
    if (!paid || !changed) throw new Error('No such policies');
    Object.assign(paid, { status: 'Matured' });
    Object.assign(changed, { credit: 500 });
    // Sends the amounts loaded before the change, which the insurer refuses.
    submit();
    await until(() => entry()?.submitError && !entry()?.fetching);
    expect(entry()?.isDueChanged).toBe(true);
    expect(entry()?.data?.flatMap((group) => group.data.map((item) => item.policyNumber))).not.toContain('5200777');
    // The credit is the new one, while the FAP amount and the policy taken off are carried over
    // from before.
    expect(entry()?.data?.[0]?.data).toMatchObject([
      { creditBalance: 500, fapAmount: 12_000, isSelected: true },
      { isSelected: false },
    ]);
    // Goes through without another choice, because it is derived from the amounts just loaded.
    submit();
    await until(() => entry()?.submitSuccess);
  });

  // The last column tells what is left of the customer's choice. The end of a session keeps it,
  // while a sign-out or a hand-over to the next sign-in clears it.
  test.each([
    ['a sign-out', [SIGN_OUT], undefined],
    ['the end of the session', [SESSION_ENDED], false],
    ['the next sign-in', [SESSION_ENDED, HAND_OVER], undefined],
  ])('an order that arrives after %s is dropped', async (_, ends, isSelected) => {
    const { entry, submit, insurer, store } = await load();
    store.dispatch(actions.toggleItem({ key, groupIndex: 0, itemIndex: 0, value: false }));
    await insurer.switch({ path: '/public/client/store', mode: 'slow', ms: 30 });
    submit();
    // The session must end after the request has reached the insurer and before its slow answer.
    await until(() => insurer.requests('/public/client/store').length);
    for (const type of ends) store.dispatch({ type });
    // Without this wait the checks would pass simply because the order had not arrived yet.
    await insurer.settled();
    expect(entry()?.submitSuccess).toBeFalsy();
    expect(entry()?.data?.[0]?.data[0]?.isSelected).toBe(isSelected);
  });

  // The sign-out has already emptied the entry when this request fills it again, so its completion
  // has to clear it a second time.
  test('what is loaded during a sign-out goes with it', async () => {
    const { entry, store, user } = await load();
    store.dispatch({ type: SIGN_OUT });
    store.dispatch(actions.fetch({ key, type: 'conventional', nphCode: user.nphCode }));
    await until(() => entry()?.data);
    store.dispatch({ type: SIGN_OUT_SUCCESS });
    expect(entry()).toBeUndefined();
  });
});
