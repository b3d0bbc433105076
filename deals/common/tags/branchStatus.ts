import { allClosed } from '../../shell/utils';
import type { EntityRecord } from '../entities/record';

export type BranchStatus = 'open' | 'closed';

type Hours = { everyDayTimngs?: Record<string, string> | null; branchOpenNow?: string | null };
type Places = Pick<EntityRecord, 'totalBranches' | 'totalOpenBranches' | 'nearestBranchOpenNow'>;

export type StatusOf = {
  entity?: Places;
  branch?: Hours;
  /** An entity also counts as open when its nearest branch is. */
  nearest?: boolean;
};

/** Whether something is open now; nothing for what isn't known or never opens. An entity counts before a branch. */
export function branchStatus({ entity, branch, nearest = false }: StatusOf): BranchStatus | undefined {
  if (branch && allClosed(branch.everyDayTimngs)) return;
  if (entity) {
    if (!entity.totalBranches) return;
    const isOpen = (nearest && entity.nearestBranchOpenNow === 'true') || (entity.totalOpenBranches ?? 0) > 0;
    return isOpen ? 'open' : 'closed';
  }
  if (branch?.branchOpenNow === 'true') return 'open';
  if (branch?.branchOpenNow === 'false') return 'closed';
}
