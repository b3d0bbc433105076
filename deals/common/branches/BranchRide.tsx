import { useState } from 'react';
import { hasPosition } from '../../../platform/PinMap/types';
import { LocationEnabler } from '../../kit/LocationEnabler';
import { logEvent } from '../../shell/analytics';
import { useDeviceLocation } from '../../shell/deviceLocation';
import type { EntityRecord } from '../entities/record';
import { UberIcon } from '../tags/UberIcon';
import type { BranchRecord } from './record';
import { rideTo } from './rides/links';
import { UberWidgetLoader } from './rides/UberWidget';

type Props = {
  entity: Pick<EntityRecord, 'entityId' | 'name' | 'onlineServiceAvailable' | 'totalBranches'>;
  branch: BranchRecord;
};

/**
 * A ride to a branch from the device's position. Until that is known, a button asks for the position, and then tells
 * why it is missing.
 */
export function BranchRide({ entity, branch }: Props) {
  const device = useDeviceLocation();
  const [isWanted, setIsWanted] = useState(false);
  if (!hasPosition(branch)) return null;
  if (!device.isEnabled) {
    const ask = () => {
      setIsWanted(true);
      device.fetch();
    };
    return isWanted ? <LocationEnabler {...device} /> : <UberIcon entity={entity} showLabel onPress={ask} />;
  }
  const { entityId, name: entityName } = entity;
  const { id: branchId, name: branchName } = branch;
  return (
    <UberWidgetLoader
      key={branchId} // the prices and links are those of one branch
      active
      {...rideTo(branch, entityName, device.data)}
      onBooking={(product) => void logEvent('UBER_BOOKING', { ...product, entityId, entityName, branchId, branchName })}
    />
  );
}
