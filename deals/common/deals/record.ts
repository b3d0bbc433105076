import { type Fields, fieldsOf, list, number, record, text } from '../../../platform/read';
import { eachOnce, isOn } from '../../shell/answers';
import { type AssociationRecord, readAssociation } from '../cards/associations';

/** A card or membership whose holders get a deal. */
export type DealCard = AssociationRecord & { atlId?: number; atlName?: string };

/** What a place grants: to holders of certain cards (a card deal), or to everybody (a brand offer). */
export type DealRecord = {
  /** The deal's id in lists. */
  dealId: number;
  /** The deal's id for redemptions. */
  originalDealId: number;
  title: string;
  /** The terms, in markdown. */
  description?: string;
  image?: string;
  code?: string;
  startDate?: string;
  endDate?: string;
  /** In percent: what a card deal shows. */
  percentageValue?: number;
  /** In percent: what a brand offer shows. */
  maxDiscount?: number;
  /** The card network behind it. */
  poweredBy?: string;
  onlineAvailable: boolean;
  /** Where it applies. */
  targetEntityId?: number | string;
  targetEntityName: string;
  targetEntityLogo?: string;
  /** Branch names by branch id. */
  targetBranches: Record<string, string>;
  /** Who grants it. */
  sourceEntityId?: number | string;
  sourceEntityName?: string;
  sourceEntityLogo?: string;
  associations: DealCard[];
  /** How often the customer may use it; below 0 always. */
  redeemableCount?: number;
  /** How often they have; missing where the server doesn't count. */
  redeemedCount?: number;
  /** How the deal is redeemed, nulls included: a null replaces the value that the place has for all its deals. */
  redemptionDetails: Fields;
  metaData: Fields;
};

const TEXTS = [
  ...['description', 'image', 'code', 'startDate', 'endDate', 'poweredBy'],
  ...['targetEntityLogo', 'sourceEntityName', 'sourceEntityLogo'],
];
const NUMBERS = ['percentageValue', 'maxDiscount', 'redeemableCount', 'redeemedCount'];

const idOf = (value: unknown) => number(value) ?? text(value);
const settings = (value: unknown): Fields => (value && typeof value === 'object' ? { ...value } : {});

function readCard(value: unknown): DealCard | undefined {
  const row = record(value);
  const card = readAssociation({ ...row, typeId: row.typeId ?? row.atlId });
  return card && { ...card, atlId: number(row.atlId), atlName: text(row.atlName) };
}

/** Nothing for a record without an id. */
export function readDeal(value: unknown): DealRecord | undefined {
  const row = record(value);
  const dealId = number(row.dealId) ?? number(row.originalDealId);
  if (dealId === undefined) return;
  const branches = Object.entries(record(row.targetBranches)).map(([id, name]) => [id, text(name) ?? '']);
  return {
    ...fieldsOf(row, TEXTS, text),
    ...fieldsOf(row, NUMBERS, number),
    dealId,
    originalDealId: number(row.originalDealId) ?? dealId,
    title: text(row.title) ?? '',
    onlineAvailable: isOn(row.onlineAvailable),
    targetEntityId: idOf(row.targetEntityId),
    targetEntityName: text(row.targetEntityName) ?? '',
    targetBranches: Object.fromEntries(branches),
    sourceEntityId: idOf(row.sourceEntityId),
    associations: eachOnce(list(row.associations, readCard), ({ typeId, associationId }) => typeId ?? associationId),
    redemptionDetails: settings(row.redemptionDetails),
    metaData: settings(row.metaData),
  };
}

export const ALL = '_all';

/** The branch that a deal is opened for: its only one, else all of them. */
export function branchOf({ targetBranches }: Pick<DealRecord, 'targetBranches'>): string {
  const [only, ...others] = Object.keys(targetBranches);
  return only !== undefined && !others.length ? only : ALL;
}
