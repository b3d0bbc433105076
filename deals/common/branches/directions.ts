import { logEvent } from '../../shell/analytics';
import { showOnMap } from '../../shell/utils';
import type { BranchRecord } from './record';

/** What an event tells of a branch. */
export type BranchNames = {
  entityId?: number | string;
  entityName?: string;
  branchId?: number | string;
  branchName?: string;
};

/** Driving directions to a branch, in the map app or the browser. */
export function showWayToBranch(branch: BranchRecord, { entityId, entityName, branchId, branchName }: BranchNames) {
  void logEvent('BRANCH_DIRECTION', { entityId, entityName, branchId, branchName });
  void showOnMap(branch);
}
