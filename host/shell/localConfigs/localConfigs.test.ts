/*
 * Checks that saving tutorials from an outdated copy leaves the other fields of the shared record
 * alone, during a simultaneous change and after it.
 */
import { LocalStorage } from '../localStorage';
import { type LocalConfigs, updateLocalConfigs } from '.';

test("a dismissed callout leaves the deals' fields of the same record as they are by now", async () => {
  const tutorials = { preference: true, menu: false, getStarted: false };
  await LocalStorage.setItem('LOCAL_CONFIGS', { usageCount: 1, tutorials: { compare: true } });
  // This copy still says usageCount 1; if updateLocalConfigs wrote it whole, the 2 merged below
  // would be lost.
  const readAtStart = { ...(await LocalStorage.getItem<LocalConfigs>('LOCAL_CONFIGS')), tutorials };
  await Promise.all([updateLocalConfigs(readAtStart), LocalStorage.merge('LOCAL_CONFIGS', { usageCount: 2 })]);
  await updateLocalConfigs(readAtStart);
  expect(await LocalStorage.getItem('LOCAL_CONFIGS')).toEqual({
    usageCount: 2,
    tutorials: { ...tutorials, compare: true },
  });
});
