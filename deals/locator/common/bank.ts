import { showWayToBranch } from '../../common/branches/directions';
import type { BranchRecord } from '../../common/branches/record';
import { listed } from '../../common/entities/record';
import { logEvent } from '../../shell/analytics';
import { Communications } from '../../shell/communications';
import { getThemeConfigs } from '../../shell/configs';

/** The bank, whose branches and cash machines the locators show. */
export const BANK = { entityId: 'me', entityName: 'Me' };

/** Whether the maps show the picture of a marker alone. */
export const hasBarePins = (): boolean => Boolean(getThemeConfigs('unwrapLocatorMarker'));

/** The reports know the bank by a name that begins with a blank. */
const inReports = ({ id, name }: BranchRecord) => ({ ...BANK, entityName: ' Me', branchId: id, branchName: name });

/** Dials the first number of a branch. */
export function callBranch(branch: BranchRecord): void {
  const [number = ''] = listed(branch.contactNumber);
  void logEvent('BRANCH_CALL', inReports(branch));
  void Communications.call(number);
}

export const showWay = (branch: BranchRecord): void => showWayToBranch(branch, inReports(branch));
