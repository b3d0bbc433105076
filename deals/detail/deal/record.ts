import { type Fields, list, number, record, text } from '../../../platform/read';
import { type AssociationRecord, readAssociation } from '../../home/associations';

/** An offer of a merchant: to the holders of some cards, or to everybody. */
export type DealRecord = {
  /** As it is listed. */
  dealId?: number;
  /** The deal behind it, which detail pages and redemptions go by. */
  originalDealId?: number;
  title?: string;
  /** The terms, in markdown. */
  description?: string;
  image?: string;
  startDate?: string;
  endDate?: string;
  /** In percent, of a card deal. */
  percentageValue?: number;
  /** In percent, of a brand's own offer. */
  maxDiscount?: number;
  /** The card network behind it. */
  poweredBy?: string;
  onlineAvailable?: boolean;
  /** Where it holds. */
  targetEntityId?: number;
  targetEntityName?: string;
  targetEntityLogo?: string;
  /** Names of the branches where it holds, by their ids. */
  targetBranches: Record<string, string>;
  /** Who grants it. */
  sourceEntityId?: number;
  sourceEntityName?: string;
  sourceEntityLogo?: string;
  /** The cards it is for. */
  associations: AssociationRecord[];
  /** How often the customer may use it; below 0 without limit. */
  redeemableCount?: number;
  redeemedCount?: number;
  redemptionDetails: Fields;
  metaData: Fields;
};

/** Nothing for a record without an id. */
export function readDeal(value: unknown): DealRecord | undefined {
  const row = record(value);
  const dealId = number(row.dealId);
  const originalDealId = number(row.originalDealId);
  if (dealId === undefined && originalDealId === undefined) return;
  return {
    dealId,
    originalDealId,
    title: text(row.title),
    description: text(row.description),
    image: text(row.image),
    startDate: text(row.startDate),
    endDate: text(row.endDate),
    percentageValue: number(row.percentageValue),
    maxDiscount: number(row.maxDiscount),
    poweredBy: text(row.poweredBy),
    onlineAvailable: text(row.onlineAvailable) === 'true',
    targetEntityId: number(row.targetEntityId),
    targetEntityName: text(row.targetEntityName),
    targetEntityLogo: text(row.targetEntityLogo),
    targetBranches: Object.fromEntries(
      Object.entries(record(row.targetBranches)).map(([id, name]) => [id, text(name) ?? '']),
    ),
    sourceEntityId: number(row.sourceEntityId),
    sourceEntityName: text(row.sourceEntityName),
    sourceEntityLogo: text(row.sourceEntityLogo),
    associations: list(row.associations, readAssociation),
    redeemableCount: number(row.redeemableCount),
    redeemedCount: number(row.redeemedCount),
    redemptionDetails: record(row.redemptionDetails),
    metaData: record(row.metaData),
  };
}

/** The branch that a deal leads to: its only one, else all. */
export const branchOf = ({ targetBranches }: DealRecord): string => {
  const [only, ...others] = Object.keys(targetBranches);
  return only && !others.length ? only : '_all';
};
