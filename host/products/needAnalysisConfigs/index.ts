import { createRecord } from '../../../platform/store';
import { type LifeStageRecord, type NeedPlanRecord, needAnalysisCatalogue } from './catalogue';

export type { NeedPlanRecord, PlanInputRecord, SliderType } from './catalogue';

const configs = createRecord<LifeStageRecord[] | null>({
  name: 'NeedAnalysisConfigs',
  empty: null,
  load: async () => needAnalysisCatalogue,
});

const useNeedAnalysisConfigs = () => configs.useRecord();
export const useNeedAnalysisLifeStage = () =>
  (useNeedAnalysisConfigs().data ?? []).map(({ id, title, image }) => ({ id, title, image }));

/** What somebody at a stage of life may plan for. */
export const useNeedAnalysisPlans = (stageId: string | null): NeedPlanRecord[] =>
  useNeedAnalysisConfigs().data?.find(({ id }) => id === stageId)?.plans ?? [];

type Choice = { stageId: string | null; planId: string | null };

export const useNeedAnalysisPlanDetails = ({ stageId, planId }: Choice): Partial<NeedPlanRecord> =>
  useNeedAnalysisPlans(stageId).find(({ id }) => id === planId) ?? {};
