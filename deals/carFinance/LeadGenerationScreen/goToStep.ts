/*
 * Builds the typed move between the application's steps, tying each target to the params it needs.
 */
import { createGoTo } from '../../../platform/routeTable';
import type { Applicant } from '../applications/loanApplication';

/**
 * UserDetails is no target here, as it only ever begins the flow.
 */
type Steps = {
  BranchSelection: { user: Applicant };
  Review: { user: Applicant; city: string; branchName: string };
  Success: object;
};

export const goToStep = createGoTo<keyof Steps, Steps>();
