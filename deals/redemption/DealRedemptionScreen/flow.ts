import { list, text } from '../../../platform/read';
import { ALL } from '../../common/deals/record';
import { isWanted } from '../../shell/answers';
import { getConfigs } from '../../shell/configs';

type Id = number | string;

export type DealRedemptionParams = {
  /** The deal's `originalDealId`, which names it in redemptions. */
  dealId: Id;
  /** Where the deal is redeemed. */
  entityId: Id;
  entityName: string;
  /** The place or brand that grants the deal. */
  sourceEntityId: Id;
  branchId: Id;
  associationTypeId: Id;
  /** How the branch's code is given at first: "qr" begins with the scanner. */
  type: string;
  /** All ways to give the branch's code; a text separates them by commas. */
  offlineRedemptionTypes: unknown;
  getBillAmount: unknown;
};

/** What is still asked for, and "send" when nothing is. */
export type Stage = 'code' | 'deal' | 'branch' | 'amount' | 'send';

export type RedemptionFlowState = {
  stage: Stage;
  /** "qr", or anything else for typing the code. */
  type: string;
  pin?: unknown;
  amount?: string;
  dealId?: Id;
  entityId?: Id;
  branchId?: Id;
  getBillAmount: boolean;
};

const typesOf = (value: unknown): string[] =>
  (typeof value === 'string' ? value.split(',') : list(value, text)).map((type) => type.trim()).filter(Boolean);

export const resolveRedemptionType = ({ type, offlineRedemptionTypes }: Partial<DealRedemptionParams>): string =>
  type || typesOf(offlineRedemptionTypes)[0] || getConfigs('defaultDealRedemptionType');

/** Whether the customer may change between scanning and typing. */
export const canChangeType = ({ dealId, offlineRedemptionTypes: types }: Partial<DealRedemptionParams>): boolean =>
  Boolean(dealId) && (!types || typesOf(types).length > 1);

export const startFlow = (params: Partial<DealRedemptionParams>): RedemptionFlowState => ({
  stage: 'code',
  type: resolveRedemptionType(params),
  dealId: params.dealId,
  entityId: params.entityId,
  branchId: params.branchId,
  getBillAmount: isWanted(params.getBillAmount),
});

const nextStage = ({ dealId, branchId, entityId, getBillAmount, amount }: RedemptionFlowState): Stage => {
  if (!dealId) return 'deal';
  if (!branchId || branchId === ALL) return 'branch';
  if (getBillAmount && !amount) return 'amount';
  return entityId ? 'send' : 'code';
};

/** The flow with one more answer. */
export function advance(flow: RedemptionFlowState, answer: Partial<RedemptionFlowState>): RedemptionFlowState {
  const next = { ...flow, ...answer };
  return { ...next, stage: nextStage(next) };
}

/** Whether the whole text is an amount above 0; a part of one, such as the 1 of 1,500, is none. */
export const isBill = (typed: string): boolean =>
  /^\s*(\d+\.?\d*|\.\d+)\s*$/.test(typed) && Number.parseFloat(typed) > 0;

/** Whether a typed bill has commas, also those of an Urdu keyboard: it doesn't count as an amount then. */
export const hasCommas = (typed: string): boolean => /[,،٬]/.test(typed);

/** Whether a typed text is a bill, or may become one with more digits, such as "0" or ".". */
export const beginsBill = (typed: string): boolean => /^\s*\d*\.?\d*\s*$/.test(typed);
