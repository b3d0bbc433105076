import { createPages, generateKey, renderProp } from '../../../../platform/store';
import { pageRows } from '../../../shell/answers';
import { DEALS_OUTDATED, VERIFY_SUCCESS } from '../../../shell/dealRedemptionActions';
import { getDefaultParams, locationParams } from '../../../shell/defaultParams';
import { type CurrentLocation, RESET } from '../../../shell/location';
import { request } from '../../../shell/request';
import { type Filters, refineQuery, SORT_TRENDING } from '../../filters/query';
import { type EntityRecord, readEntity } from '../record';

/** The current city with the point that distances count from: the device, a chosen area, else the city itself. */
export type ListingLocation = Pick<CurrentLocation, 'city' | 'country' | 'cityUrl' | 'latitude' | 'longitude'>;

type Params = {
  categoryId: number | string;
  category?: string;
  currentLocation: ListingLocation;
  /** The applied filters alone. */
  query: Filters;
  /** The size of the pages asked for; lists of all sizes share what is loaded. */
  limit?: number;
};

const keyOf = ({ categoryId, currentLocation: { cityUrl, latitude, longitude }, query }: Params) =>
  generateKey({ categoryId, cityUrl, latitude, longitude, sortType: SORT_TRENDING, ...query });

/** What a listing or a link may have among its filters, though no request takes it from there. */
const UNSENT = ['ai', 'ei', 'latitude', 'longitude'];

/** Yes and no travel as text, but for one filter. */
const asSent = ([key, value]: [string, unknown]) =>
  [key, typeof value === 'boolean' && key !== 'redeemableEntities' ? String(value) : value] as const;

function bodyOf({ categoryId, category, currentLocation, query, offset, limit }: Params & { offset: number }) {
  const { associationTypeId, df, dv, ...filters } = refineQuery(query);
  const { city, country, latitude, longitude } = currentLocation;
  return {
    ...getDefaultParams(),
    ...locationParams({ city, country, latitude, longitude }),
    categoryId,
    category,
    offset,
    limit,
    ...Object.fromEntries(
      Object.entries(filters)
        .filter(([key]) => !UNSENT.includes(key))
        .map(asSent),
    ),
    atlId: associationTypeId || '_all',
    ...(df && { discountFlag: df }),
    ...(dv && { discountFlagValue: dv }),
  };
}

/** A place to choose from a list: without a name it tells nobody anything. */
export function readListed(row: unknown): EntityRecord | undefined {
  const entity = readEntity(row);
  return entity?.name ? entity : undefined;
}

/** The places of a category, page by page, for every way in which they were ordered and narrowed. */
export const entityListing = createPages<Params, EntityRecord>({
  name: 'EntityListing',
  renews: true,
  limit: 10,
  keyOf,
  // The order may change between two pages. By its id a place that comes again is still listed once.
  idOf: ({ entityId }) => entityId,
  endsOn: [RESET, VERIFY_SUCCESS, DEALS_OUTDATED],
  load: async (params) =>
    pageRows(
      await request<unknown>({ url: 'uljin2s3nitoi89njkhklgkj5', method: 'POST', body: bodyOf(params) }),
      readListed,
    ),
});

export const useEntityListing = (params: Params) => entityListing.usePages(params);
export type EntityListingResult = ReturnType<typeof useEntityListing>;
export const EntityListing = renderProp(useEntityListing);
