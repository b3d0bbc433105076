/*
 * Checks the deals endpoints through a client: listing, distances, card deals, campaign codes and
 * pictures. Every test starts its own client, calls endpoints by their paths and looks at the
 * answers; where a user matters, the result of signIn goes along as the third argument. The steps
 * of the campaign test build on each other and must keep their order.
 */
import { startClient } from './testing';

const karachi = { city: 'Karachi', country: 'Pakistan', lat: 24.8607, long: 67.0011 };
const LISTING = 'uljin2s3nitoi89njkhklgkj5';

type Row = { name: string; totalOpenBranches: number; maxDiscount: number };

// Each row gives the title, the fields laid over the Karachi place, a function that boils the rows
// down to one value, and the value expected. A limit of 1000 puts the whole listing on one page
// where a row has to judge all places.
test.each<[string, object, (rows: Row[]) => unknown, unknown]>([
  ['a page of ten', {}, (rows) => rows.length, 10],
  ['500 small shops', { categoryId: 9, limit: 1000 }, (rows) => rows.length, 500],
  ['a kind that nobody offers', { categoryId: 10 }, (rows) => rows.length, 0],
  ['more than 60 places', { limit: 1000 }, (rows) => rows.length > 560, true],
  ['the open ones', { openNow: 'true', limit: 1000 }, (rows) => rows.every((one) => one.totalOpenBranches > 0), true],
  ['by name', { query: 'burger yard' }, (rows) => rows.map((one) => one.name), ['Burger Yard']],
  [
    'the best discounts first',
    { sortType: 'discountPercentage', categoryId: 1 },
    (rows) => rows.every((one, at) => at === 0 || (rows[at - 1]?.maxDiscount ?? 0) >= one.maxDiscount),
    true,
  ],
  [
    'a discount range',
    { discountFlag: 'UPTO', discountFlagValue: '90-100', limit: 1000 },
    (rows) => rows.map((one) => one.name),
    ['Third Chai'],
  ],
])('the listing gives %s', async (_, body, read, expected) => {
  const { main } = startClient();
  expect(read((await main(LISTING, { ...karachi, ...body })).answer)).toEqual(expected);
});

test('distances are written in metres and kilometres, and one place has none', async () => {
  const { main } = startClient();
  const { answer } = await main(LISTING, { ...karachi, sortType: 'distance', limit: 1000 });
  const written: string[] = answer.map((one: { nearestBranchDistance?: string }) => one.nearestBranchDistance);
  // Each form must occur at least once, such as 80 m, 1,250 m and 3.4 km. A place without a
  // distance is tested as the word undefined, which fits none of them.
  for (const form of [/^\d{2,3} m$/, /^1,\d50 m$/, /^\d+\.\d km$/])
    expect(written.some((one) => form.test(one))).toBe(true);
  expect(answer.find((one: { name: string }) => one.name === 'Dune Desert Camps')).not.toHaveProperty(
    'nearestBranchLatLong',
  );
});

test('card deals are those of the cards somebody holds; guests see them all, without counts', async () => {
  const { main, signIn } = startClient();
  // Both _all values mean that nothing was chosen, so neither a card nor a branch narrows the
  // list.
  const body = { ...karachi, targetEntityId: 1002, atlId: '_all', targetBranchId: '_all' };
  const deals = (as?: string) => main('ksbolruuahrndcjchshjhejgjhasdo787kjieo767kjsgeskoyfgwwhkl6', body, as);
  const all = (await deals()).answer;
  const own = (await deals(await signIn('u1', '4'))).answer;
  expect(all[0]).toMatchObject({ redeemableCount: 2, redeemedCount: null });
  // The test redeems nothing itself, so these two uses must be there from the start.
  expect(own[0]).toMatchObject({ redeemedCount: 2, redemptionDetails: { redeemableCount: 2, redeemedCount: 2 } });
  // A signed-in user whose card fits no deal gets an empty list, not the full one of a guest.
  expect((await deals(await signIn('u1', '99'))).answer).toEqual([]);
});

test('a campaign is redeemed with a valid code, once', async () => {
  const { main, signIn } = startClient();
  const mine = await signIn('u1');
  const redeem = async (voucherCode: string, as = mine) =>
    (await main('q3lYoIXQ5q3e9KAGrpmeWSCEzMbEmz7', { ...karachi, campaignId: 41, voucherCode }, as)).answer;
  expect(await redeem('LOST-0000')).toMatchObject({ success: false, status: 'INVALID_CODE' });
  expect(await redeem('KITE-1999')).toMatchObject({ success: false, status: 'ALREADY_CREATED' });
  // Small letters are accepted and come back as capitals. From here on u1 holds the code, which
  // the next two checks need.
  expect(await redeem('kite-2040')).toMatchObject({ success: true, voucherCode: 'KITE-2040' });
  expect(await redeem('KITE-2040', await signIn('u2'))).toMatchObject({ status: 'ALREADY_CREATED' });
  const { answer } = await main('2u5JA3CYyroFG4d3MpjvFHFY9CKcbq7', karachi, mine);
  expect(answer.campaigns[0]).toMatchObject({ campaignId: 41, voucherCode: 'KITE-2040' });
});

test('every picture that records name is there', async () => {
  const { main, post, fetch } = startClient();
  const catalogue = (path: string, body = {}) => post(path, { limit: 100, ...body });
  const answers = await Promise.all([
    main(LISTING, { ...karachi, limit: 70 }),
    main('mklasjnkjsandnkajsdujasnd5', { ...karachi, entityId: 1001 }),
    main('NqJ1xWKjyWlqdZZt5J9PS3DCasZydV9kesH6', karachi),
    main('kcjaastndoeauisgjod78oqnkkasrd7asAsky5', karachi),
    main('0E4t4XNRfhpiDemTxRQpwQZquNuoo5', karachi),
    main('saovrumensjlqdsaiocassasdasociasdasdtns7', { ...karachi, limit: 100 }),
    main('ogloaesnncsiugyididhipiuasdasd', { ...karachi, entityId: 1001, limit: 30 }),
    main('installment-api/v1/manufacturer/_all', {}),
    catalogue('main/installment-api/v1/category/_all'),
    catalogue('main/installment-api/v1/product/_all'),
    catalogue('rewards/api/v1/categories/_all'),
    catalogue('rewards/api/v1/banners/_all'),
    catalogue('rewards/api/v1/products/_all'),
  ]);
  const named = new Set(JSON.stringify(answers).match(/http:\/\/localhost\/brisko\/media\/[\w-]+\.svg/g));
  // Keeps the loop below from passing just because it had nothing to fetch.
  expect(named.size).toBeGreaterThan(200);
  // The address is compared along with the status so that a failure names the picture.
  for (const address of named) expect([address, (await fetch(address)).status]).toEqual([address, 200]);
});
