import { useCallback } from 'react';
import { useDispatch } from 'react-redux';
import { createRecord } from '../../../../platform/store';
import { type City, readCity } from '../../../shell/cities';
import { LocalStorage } from '../../../shell/localStorage';

/** A city whose places can be listed. */
export type LocatorCity = City & { country: string };

const STORAGE_NAME = 'locator/location';

function readStored(value: unknown): LocatorCity | undefined {
  const city = readCity(value);
  return city?.country && city.id !== undefined ? (city as LocatorCity) : undefined;
}

type Chosen = { isRead: boolean; city?: LocatorCity };

const location = createRecord<Chosen>({
  name: 'LocatorLocation',
  empty: { isRead: false },
  isNeeded: ({ data }) => !data.isRead,
  // If the stored city can't be read, the customer is asked for one again.
  load: async () => ({ isRead: true, city: readStored(await LocalStorage.getItem(STORAGE_NAME).catch(() => null)) }),
});

/** The city that was chosen last, once the device was asked for it. */
export const useChosenCity = (): Chosen => location.useRecord().data;

/** Chooses a city. The choice counts at once, and until the app ends even if the device can't store it. */
export function useSetLocation() {
  const dispatch = useDispatch();
  return useCallback(
    (city: City) => {
      dispatch(location.fetchSuccess({ isRead: true, city: city as LocatorCity }));
      void LocalStorage.setItem(STORAGE_NAME, city);
    },
    [dispatch],
  );
}
