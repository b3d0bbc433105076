/*
 * Fetches the places of the bank and keeps them in two stores, one for lists and one for single
 * places. Both load through getLocatorBranches, which adds the fixed parameters and reads the
 * answer into records. The hooks build the query of a store from what the screens pass.
 */
import { record } from '../../../../platform/read';
import { createEntries } from '../../../../platform/store';
import { type BranchRecord, readBranch, readListedBranch } from '../../../common/branches/record';
import { eachOnce, rowsOf } from '../../../shell/answers';
import { getConfigs } from '../../../shell/configs';
import type { Position } from '../../../shell/deviceLocation/steadyPosition';
import { post } from '../../../shell/domain';
import { BANK } from '../../common/bank';
import type { Order } from '../../common/Chips';
import type { LocatorCity } from '../location';

type Place = Pick<LocatorCity, 'city' | 'country'>;
type Query = Place & { limit: number; amenityIds?: number[]; sortType?: Order; branchId?: number } & Partial<Position>;

async function getLocatorBranches(
  { latitude = 0, longitude = 0, ...query }: Query,
  read = readBranch,
): Promise<BranchRecord[]> {
  // The query is spread after the defaults so that it wins: a given sortType replaces
  // 'alphabetical'.
  const answer = await post('taxxaafkrtfjsypawcbikicjkjp_pgohpmjfrrkgnohmmg3', {
    ...{ sortType: 'alphabetical', sortOrder: 'asc', availability: false, offset: 0 },
    ...query,
    lat: latitude,
    long: longitude,
    entityId: BANK.entityId,
    entity: getConfigs('sdkId'),
  });
  // A place that comes twice is kept once, since the lists use its id as their key.
  return eachOnce(rowsOf(record(answer).branches, read), ({ id }) => id);
}

const branches = createEntries<Query, BranchRecord[]>({
  name: 'LocatorRootBranches',
  renews: true,
  empty: [],
  load: (query) => getLocatorBranches(query, readListedBranch),
});

type List = { city: LocatorCity; amenityIds: number[]; sortType: Order; position: Position | null };

/** All places of a city that have all the given facilities; null asks for nothing. */
export function useStandaloneBranches(list: List | null) {
  const { city: { city = '', country = '' } = {}, position, ...query } = list ?? {};
  // Only the city's name and country enter the query. A null position spreads to nothing, which
  // leaves the zeros set above.
  return branches.useEntry(list && { city, country, limit: 10_000, ...query, ...position });
}

const branchDetail = createEntries<Place & { branchId: number }, BranchRecord | undefined>({
  name: 'LocatorRootBranchDetail',
  renews: true,
  empty: undefined,
  // An empty answer makes the first element undefined, the same as the store's empty value.
  load: async (query) => (await getLocatorBranches({ ...query, limit: 1 }))[0],
});

/** One place; nothing where the bank has none of this id. */
export const useStandaloneBranch = ({ city, country }: Place, branchId: number) =>
  branchDetail.useEntry({ city, country, branchId });
