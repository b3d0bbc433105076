/*
 * Checks the rules of a redemption that need no screen: which question comes next, how the code is
 * entered, what counts as a bill and when a scanned code may pass. The tables give inputs beside
 * the expected result. The scan gate is tested as one continuous story with explicit times in
 * milliseconds, so no real clock is involved and each step depends on those before it.
 */
import { advance, beginsBill, canChangeType, hasCommas, isBill, resolveRedemptionType, startFlow } from './flow';
import { createScanGate, readScan } from './scanGate';

const deal = { dealId: 1, entityId: 2 };

// The rows follow the order in which stages are tried: deal, branch, amount. The last one lacks an
// `entityId`, so it falls back to the code although a branch is known.
test.each([
  [{}, {}, 'deal'],
  [deal, { pin: 'a' }, 'branch'],
  [{ ...deal, branchId: '_all' }, { pin: 'a' }, 'branch'],
  [{ ...deal, branchId: 3 }, { pin: 'a' }, 'send'],
  [{ ...deal, branchId: 3, getBillAmount: 'true' }, { pin: 'a' }, 'amount'],
  [{ ...deal, branchId: 3, getBillAmount: 'Y' }, { pin: 'a' }, 'amount'],
  [{ ...deal, branchId: 3, getBillAmount: 'false' }, { pin: 'a' }, 'send'],
  [{ ...deal, branchId: 3, getBillAmount: '0' }, { pin: 'a' }, 'send'],
  [{ ...deal, branchId: 3, getBillAmount: true }, { amount: '5' }, 'send'],
  [{ dealId: 1, branchId: 3 }, { pin: 'a' }, 'code'],
])('a redemption that began with %j and is given %j comes to: %s', (params, answer, stage) => {
  expect(advance(startFlow(params), answer)).toMatchObject({ ...answer, stage });
});

// An explicit `type` wins even when the list doesn't contain it. The last row relies on the
// configured default being "code".
test.each([
  [{ type: 'qr', offlineRedemptionTypes: ['code'] }, 'qr', false],
  [{ offlineRedemptionTypes: 'qr, code' }, 'qr', true],
  [{ offlineRedemptionTypes: ['code', 'qr'] }, 'code', true],
  [{ offlineRedemptionTypes: ['code'] }, 'code', false],
  [{}, 'code', true],
])('%j begins with %s', (params, type, isFree) => {
  expect(resolveRedemptionType(params)).toBe(type);
  expect(canChangeType({ ...params, dealId: 1 })).toBe(isFree);
  // Without a `dealId` the way of entry can't be changed, whatever the list offers.
  expect(canChangeType(params)).toBe(false);
});

// The Urdu digits fail both patterns, since `\d` matches only 0 to 9 in JavaScript.
test.each([
  ['1500', 'a bill'],
  [' 0.5 ', 'a bill'],
  ['.5', 'a bill'],
  ['0', 'a beginning'],
  ['.', 'a beginning'],
  ['', 'a beginning'],
  ['2000/-', 'none'],
  ['1e3', 'none'],
  ['1,500', 'none, for its commas'],
  ['۱٬۵۰۰', 'none, for its commas'],
])('%j as a bill: %s', (typed, expected) => {
  const none = hasCommas(typed) ? 'none, for its commas' : 'none';
  expect(isBill(typed) ? 'a bill' : beginsBill(typed) ? 'a beginning' : none).toBe(expected);
});

// Only valid JSON gives a code: the leading zero makes 0468 invalid, while quotes keep a code as
// text.
test.each([
  ['"2468"', '2468'],
  ['2468', 2468],
  ['{"code":"A1","branchId":3}', 'A1'],
  ['{"branchId":3}', undefined],
  ['0468', undefined],
  ['null', undefined],
  ['https://menu.example', undefined],
])('the QR code %s gives %j', (scanned, code) => {
  expect(readScan(scanned)).toBe(code);
});

test('one code counts each time the scanner opens, and a refused one only after it was away', () => {
  const gate = createScanGate();
  expect(gate.take('"a"', 0)).toBeUndefined();
  gate.open(0);
  expect(gate.take('menu', 100)).toBeUndefined();
  expect(gate.take('"a"', 200)).toBe('a');
  expect(gate.take('"a"', 400)).toBeUndefined();
  expect(gate.take('"b"', 400)).toBeUndefined();

  gate.open(9000); // after the refusal, with the code still there
  // Each look renews the time of the code, so it never counts as gone. The last look is at 14800;
  // 16700 is 1900 later and still too soon, but 18800 is 2100 after that and passes.
  for (let at = 9200; at < 15_000; at += 200) expect(gate.take('"a"', at)).toBeUndefined();
  expect(gate.take('"a"', 16_700)).toBeUndefined();
  expect(gate.take('"a"', 18_800)).toBe('a');
  gate.open(20_000);
  expect(gate.take('"b"', 20_001)).toBe('b');
  gate.open(30_000);
  // Opening at 30000 dates the last sight to 29500, so 2100 have passed here, above the limit of
  // 2000.
  expect(gate.take('"b"', 31_600)).toBe('b'); // the phone was lowered and came back
  // Without this the next look would come only 600 after the assumed sight at 31500 and be
  // refused.
  gate.forget();
  gate.open(32_000);
  expect(gate.take('"b"', 32_100)).toBe('b');
});
