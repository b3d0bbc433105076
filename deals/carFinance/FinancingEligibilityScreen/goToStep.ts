/*
 * Builds the typed function that moves to InsuranceSelection or IncomeSelection.
 */
import { createGoTo } from '../../../platform/routeTable';

export const goToStep = createGoTo<'InsuranceSelection' | 'IncomeSelection', object>();
