/*
 * Follows a doubtful redemption through app restarts, with the device's storage as the link
 * between them. Each start loads the module anew, so a later app knows only what an earlier one
 * wrote to AsyncStorage. The clock is mocked, because a doubt ends only when a list is asked for
 * after both booking spans have run out.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';

const KEY = 'brk/sentRedemptions';
const MINUTE = 60_000;
const neverAnswered = () => new Promise<never>(() => {});

/** The app as it starts anew on the same device. */
function startApp(userId = 'ayesha') {
  let sent!: typeof import('./sent').sentRedemptions;
  // An isolated registry gives the module an empty list and no running requests, as after a real
  // restart. The user id must be set inside it, since the module reads it from that registry's own
  // copy.
  jest.isolateModules(() => {
    require('../../shell/initialProps').setInitialProps({ userId });
    ({ sentRedemptions: sent } = require('./sent'));
  });
  return sent;
}

/** The customer opens the list of their redemptions. */
const seeList = async (sent: ReturnType<typeof startApp>) => (await sent.look())();

test('after the app was ended a redemption is in doubt, until nothing can book it any more and a list was seen', async () => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(1);
  const first = startApp();
  void first.follow({ deal: '1|2' }, neverAnswered());
  await seeList(first);
  expect(first.find('1|2')).toBeTruthy();
  await waitFor(async () => expect(await AsyncStorage.getItem(KEY)).toContain('1|2'));

  const second = startApp();
  const changed = jest.fn();
  second.subscribe(changed);
  await waitFor(() => expect(second.find('1|2')).toBeTruthy());
  expect(changed).toHaveBeenCalled();
  await seeList(second);
  expect(second.find('1|2')).toBeTruthy();

  clock.mockReturnValue(1 + MINUTE);
  await seeList(second);
  expect(second.find('1|2')).toBeTruthy();

  // Sent at 1, the redemption may be booked until 70,001. At 60,001 that leaves 10,000 ms, so the
  // clock lands exactly on the end, which already counts as over.
  clock.mockReturnValue(1 + MINUTE + second.unsettledFor());
  await seeList(startApp('bilal'));
  const third = startApp();
  await seeList(third);
  expect(third.find('1|2')).toBe(undefined);
  await waitFor(async () => expect(await AsyncStorage.getItem(KEY)).toBe('[]'));
  clock.mockRestore();
});

// The later of two ends decides: 70,000 ms after sending or 10,000 ms after the request ended.
// Lasting 2,000 leaves 68,000; lasting three minutes leaves just the 10,000.
test.each([
  ['whose connection broke at once', 2000, MINUTE + 8000],
  ['given up after its whole minute', MINUTE, 10_000],
  ['given up late by a phone that slept', 3 * MINUTE, 10_000],
])('a redemption %s may still be booked: only a list of a while later ends the doubt', async (_, lasted, wait) => {
  const clock = jest.spyOn(Date, 'now').mockReturnValue(1);
  const sent = startApp('sana');
  const work = sent.follow({ deal: '1|2' }, Promise.resolve({ action: { type: 'outdated' } }));
  clock.mockReturnValue(1 + lasted);
  await work;
  expect(sent.unsettledFor()).toBe(wait);
  await seeList(sent);
  expect(sent.find('1|2')).toBeTruthy();

  clock.mockReturnValue(1 + lasted + wait);
  expect(sent.unsettledFor()).toBe(0);
  await seeList(sent);
  expect(sent.find('1|2')).toBe(undefined);
  clock.mockRestore();
});
