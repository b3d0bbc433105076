import { createPages, renderProp } from '../../../../platform/store';
import { pageRows } from '../../../shell/answers';
import { DEALS_OUTDATED, VERIFY_SUCCESS } from '../../../shell/dealRedemptionActions';
import { getDefaultParams, locationParams } from '../../../shell/defaultParams';
import { type CurrentLocation, RESET } from '../../../shell/location';
import { request } from '../../../shell/request';
import { type DealRecord, readDeal } from '../record';

type Params = {
  currentLocation: CurrentLocation;
  type: 'self' | 'associated';
  limit?: number;
  /** The filters that differ from the usual ones. */
  query?: { df?: string | number | false; dv?: string; associationTypeId?: number };
};

/** The newest deals of the current city, page by page, for each way in which they were narrowed. */
export const recentDeals = createPages<Params, DealRecord>({
  name: 'RecentDeals',
  limit: 10,
  endsOn: [RESET, VERIFY_SUCCESS, DEALS_OUTDATED],
  idOf: ({ dealId }) => dealId,
  keyOf: ({ currentLocation: { city }, type, query: { df, dv, associationTypeId } = {} }) =>
    [city, type, df, dv, associationTypeId].filter((value) => value !== undefined).join('|'),
  load: async ({ currentLocation, limit, offset, query: { df, dv, associationTypeId } = {} }) =>
    pageRows(
      await request<unknown>({
        url: 'NqJ1xWKjyWlqdZZt5J9PS3DCasZydV9kesH6',
        method: 'POST',
        body: {
          ...getDefaultParams(),
          ...locationParams(currentLocation),
          limit,
          offset,
          ...(associationTypeId && { atlIds: [associationTypeId] }),
          ...(df && { discountFlag: df }),
          ...(dv && { discountFlagValue: dv }),
        },
      }),
      readDeal,
    ),
});

export const useRecentDeals = (params: Params) => recentDeals.usePages(params);
export const RecentDeals = renderProp(useRecentDeals);
