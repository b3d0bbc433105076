import { hasPosition } from '../../../platform/PinMap/types';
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

/** A ride to a branch from where the customer is; until that is known, a button that asks for it. */
export function BranchRide({ entity, branch }: Props) {
  const { isEnabled, data, fetch } = useDeviceLocation();
  if (!hasPosition(branch)) return null;
  if (!isEnabled) return <UberIcon entity={entity} showLabel onPress={() => fetch()} />;
  const { entityId, name: entityName } = entity;
  const { id: branchId, name: branchName } = branch;
  return (
    <UberWidgetLoader
      active
      {...rideTo(branch, entityName, data)}
      onBooking={(product) => void logEvent('UBER_BOOKING', { ...product, entityId, entityName, branchId, branchName })}
    />
  );
}
