import { type City, readCity } from '../cities';
import { LocalStorage } from '../localStorage';

const LOCAL_USER_LOCATION = (type: string) => `brk/${type}/location`;

/** The chosen city of each type the SDK is started as. */
export const LocationStorage = {
  async getUserLocation(type: string): Promise<City | undefined> {
    // If the device's storage can't be read, the customer is asked for a city again.
    return readCity(await LocalStorage.getItem(LOCAL_USER_LOCATION(type)).catch(() => null));
  },
  setUserLocation: (type: string, city: City): Promise<void> => LocalStorage.setItem(LOCAL_USER_LOCATION(type), city),
};
