/*
 * Holds the wizard's state and the pure reducer that changes it. Choices depend on one another in
 * the order life stage, plan, input values, so changing an earlier one clears those after it.
 */
import type { InputValues } from '../needAnalysisCalculator';
import type { NeedPlanRecord } from '../needAnalysisConfigs';

/**
 * The values are positions: `stepNames` below is in the same order, so a step added or moved here
 * must be added or moved there too.
 */
export const steps = { LifeStage: 0, Calculator: 1, Register: 2, Success: 3 } as const;

/** The steps as analytics knows them. */
export const stepNames = [
  'needAnalysis',
  'needAnalysis_Calculations',
  'needAnalysis_UserInformation',
  'needAnalysis_Results',
];

export type WizardState = {
  activeStep: number;
  lifeStageId: string | null;
  planId: string | null;
  inputValues: InputValues;
};

export type WizardAction =
  | { type: 'CHANGE_STEP'; payload: number }
  | { type: 'CHANGE_LIFE_STAGE'; payload: string }
  | { type: 'SELECT_PLAN'; payload: NeedPlanRecord }
  | { type: 'SELECT_INPUT_VALUES'; payload: InputValues };

export const firstState: WizardState = { activeStep: 0, lifeStageId: null, planId: null, inputValues: {} };

export function reduce(state: WizardState, action: WizardAction): WizardState {
  switch (action.type) {
    case 'CHANGE_STEP':
      return { ...state, activeStep: action.payload };
    case 'CHANGE_LIFE_STAGE':
      return { ...state, lifeStageId: action.payload, planId: null, inputValues: {} };
    // Only the plan's id is kept. The inputs are emptied because they were entered for the plan
    // before, even if the same plan is picked again.
    case 'SELECT_PLAN':
      return { ...state, planId: action.payload.id, inputValues: {} };
    // Replaces the whole set without merging, so the payload must also carry the values that have
    // not changed.
    case 'SELECT_INPUT_VALUES':
      return { ...state, inputValues: action.payload };
  }
}
