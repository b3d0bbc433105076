import { pageRows } from '../../../shell/answers';
import { DEALS_OUTDATED, VERIFY_SUCCESS } from '../../../shell/dealRedemptionActions';
import { createCityPages, post } from '../../../shell/domain';
import { type DealRecord, readDeal } from '../record';

type Params = {
  type: 'self' | 'associated';
  limit?: number;
  /** The filters that differ from the usual ones. */
  query?: { df?: string | number | false; dv?: string; associationTypeId?: number };
};

/** The newest deals of the current city, page by page, for each way in which they were narrowed. */
export const recentDeals = createCityPages<Params, DealRecord>({
  name: 'RecentDeals',
  renews: true,
  limit: 10,
  endsOn: [VERIFY_SUCCESS, DEALS_OUTDATED],
  idOf: ({ dealId }) => dealId,
  keyOf: ({ type, query: { df, dv, associationTypeId } = {} }) =>
    [type, df, dv, associationTypeId].filter((value) => value !== undefined).join('|'),
  load: async ({ place, limit, offset, query: { df, dv, associationTypeId } = {} }) =>
    pageRows(
      await post('NqJ1xWKjyWlqdZZt5J9PS3DCasZydV9kesH6', {
        ...place,
        limit,
        offset,
        ...(associationTypeId && { atlIds: [associationTypeId] }),
        ...(df && { discountFlag: df }),
        ...(dv && { discountFlagValue: dv }),
      }),
      readDeal,
    ),
});

export const useRecentDeals = recentDeals.usePages;
