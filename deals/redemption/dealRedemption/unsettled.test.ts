/*
 * Checks that a mark for an unanswered redemption outlives the app and goes once a list was seen.
 * Three starts share one AsyncStorage, and each has to read the kept marks before it knows of
 * them.
 */
import AsyncStorage from '@react-native-async-storage/async-storage';
import { waitFor } from '@testing-library/react-native';
import { setInitialProps } from '../../shell/initialProps';

const KEY = 'brk/unsettledRedemptions';

/** The app as it starts anew on the same device. */
function startApp() {
  let unsettled!: typeof import('./unsettled').unsettled;
  jest.isolateModules(() => {
    require('../../shell/initialProps').setInitialProps({ userId: 'ayesha' });
    ({ unsettled } = require('./unsettled'));
  });
  return unsettled;
}

test('a redemption in doubt stays so after the app was ended, until the redemptions were seen', async () => {
  setInitialProps({ userId: 'ayesha' });
  const first = startApp();
  first.subscribe(() => {});
  first.add('1|2');
  await waitFor(async () => expect(await AsyncStorage.getItem(KEY)).toBe('["ayesha|1|2"]'));

  const second = startApp();
  const changed = jest.fn();
  second.subscribe(changed);
  await waitFor(() => expect(second.has('1|2')).toBe(true));
  expect(changed).toHaveBeenCalled();

  const third = startApp();
  // Nothing subscribes here, so look() itself has to wait for the kept marks. Otherwise its
  // snapshot would be empty and the returned function would leave the mark standing.
  (await third.look())();
  expect(third.has('1|2')).toBe(false);
  await waitFor(async () => expect(await AsyncStorage.getItem(KEY)).toBe('[]'));
});
