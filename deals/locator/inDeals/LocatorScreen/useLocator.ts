import { useState } from 'react';
import { list, number, record } from '../../../../platform/read';
import { SORT_ALPHABETICAL, SORT_DISTANCE } from '../../../common/filters/query';
import type { ViewType } from '../../../kit/ViewTypeToggle';
import { getConfigs, getThemeConfigs } from '../../../shell/configs';
import { useDeviceLocation } from '../../../shell/deviceLocation';
import { useSteadyPosition } from '../../../shell/deviceLocation/steadyPosition';
import type { Order } from '../../common/Chips';
import { kindInFront, kindsOf } from '../../common/kinds';
import { useLocatorAmenities } from '../locatorAmenities';
import { useLocatorBranches } from '../locatorBranches';

const readOrder = (value: unknown): Order => (value === SORT_ALPHABETICAL ? SORT_ALPHABETICAL : SORT_DISTANCE);

/** What the configuration lets the list begin with. */
function readDefaults() {
  const { sortType, activeAmenityIds } = record(getConfigs('locatorDefaultFilters'));
  return { order: readOrder(sortType), facilities: list(activeAmenityIds, number) };
}

/** What a locator shows: the kind of places, narrowed by what they offer, in an order, as a list or on a map. */
export function useLocator() {
  const [defaults] = useState(readDefaults);
  const selectionOf = (kind: number) => [kind, ...defaults.facilities];
  const [kindId, setKindId] = useState(() => number(getConfigs('locatorDefaultActiveAmenityId')) ?? 0);
  const [selected, setSelected] = useState(() => selectionOf(kindId));
  const [order, setOrder] = useState(defaults.order);
  const [view, setView] = useState<ViewType>(() => (getThemeConfigs('locatorDefaultView') === 'map' ? 'map' : 'list'));

  const amenities = useLocatorAmenities();
  const kinds = kindsOf(amenities.data);
  const kind = kindInFront(kinds, kindId);
  const show = (id: number) => {
    setKindId(id);
    setSelected(selectionOf(id));
  };
  if (kind && kind.id !== kindId) show(kind.id);

  const device = useDeviceLocation({ renews: true });
  const { latitude, longitude } = device.data;
  const isLocated = latitude !== undefined && longitude !== undefined;
  const position = useSteadyPosition(isLocated ? { latitude, longitude } : null);
  const needsDevice = order === SORT_DISTANCE && !position;
  return {
    amenities,
    kinds,
    kind,
    kindId,
    show,
    selected,
    select: setSelected,
    isNarrowed: String(selected) !== String(selectionOf(kindId)),
    reset: () => setSelected(selectionOf(kindId)),
    order,
    sortBy: (value: unknown) => setOrder(readOrder(value)),
    view,
    setView,
    device,
    position,
    needsDevice,
  };
}

export type Locator = ReturnType<typeof useLocator>;

/** The places that a locator shows. */
export const useLocatorList = ({ selected, order, position }: Locator) =>
  useLocatorBranches({
    activeAmenities: selected,
    sortType: order,
    position,
    limit: number(getConfigs('locatorBranchesLimit')),
  });
