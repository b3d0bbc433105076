import type { RefineKey } from '../../common/filters/FilterIcons';
import {
  getDiscountFlags,
  REFINE_OPEN_NOW,
  REFINE_REDEEMABLE_ENTITIES,
  REFINE_SELF_DEAL,
  SORT_ALPHABETICAL,
  SORT_DISCOUNT,
  SORT_DISTANCE,
  SORT_RATING,
  SORT_TRENDING,
  type SortKey,
} from '../../common/filters/query';
import { showRedeemableEntities, showReviews, showSelfDeals } from '../../shell/features';
import type { ListingSheet } from './listingState';

/** What the sheet of the listing offers: orders, or filters. */
export function sheetOptions(sheet: ListingSheet, isCompact = false) {
  if (sheet === 'sort') {
    const sortValues: SortKey[] = [SORT_TRENDING, SORT_DISCOUNT, SORT_DISTANCE];
    return { sortValues: [...sortValues, ...(showReviews() ? [SORT_RATING] : []), SORT_ALPHABETICAL] as SortKey[] };
  }
  const refineValues: RefineKey[] = [
    ...(showSelfDeals() ? [REFINE_SELF_DEAL] : []),
    REFINE_OPEN_NOW,
    ...(showRedeemableEntities() && !isCompact ? [REFINE_REDEEMABLE_ENTITIES] : []),
  ] as RefineKey[];
  return { associations: true, refineValues, searchByArea: true, dealType: true, discountFlags: getDiscountFlags() };
}
