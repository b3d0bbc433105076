import { createGoTo } from '../../../platform/routeTable';
import type { Applicant } from './loanApplication';

type Steps = {
  BranchSelection: { user: Applicant };
  Review: { user: Applicant; city: string; branchName: string };
  Success: object;
};

export const goToStep = createGoTo<keyof Steps, Steps>();
