import { list, number, text } from '../../../platform/read';
import type { AmenityRecord } from '../../common/amenities/entityAmenities';
import { getConfigs, LOCATOR_AMENITIES, type LocatorAmenityConfig } from '../../shell/configs';

/** A kind of places, such as branches or cash machines, with the facilities to narrow them by. */
export type Kind = LocatorAmenityConfig & { title: string; chips: AmenityRecord[] };

/** The kinds among what a city has, in the order of the configuration. */
export const kindsOf = (amenities: AmenityRecord[]): Kind[] =>
  list(getConfigs(LOCATOR_AMENITIES), (config: unknown) => {
    const { filters, configsTitle, ...rest } = config as LocatorAmenityConfig;
    const id = number(rest.id);
    const found = amenities.find(({ amenityId }) => amenityId === id);
    if (!id || !found) return;
    const offered = list(filters, number);
    return {
      ...rest,
      id,
      title: text(configsTitle) || found.amenityName,
      chips: amenities.filter(({ amenityId }) => offered.includes(amenityId)),
    };
  });

/** The kind that was chosen; a city that lacks it shows its first one. */
export const kindInFront = (kinds: Kind[], chosen: number): Kind | undefined =>
  kinds.find(({ id }) => id === chosen) ?? kinds[0];

/** The list without the element, or with it at the end. */
export const toggled = <T>(list: T[], one: T): T[] =>
  list.includes(one) ? list.filter((other) => other !== one) : [...list, one];
