/*
 * Keeps the pages of the rewards listing, a separate list for each query. The key and the request
 * body are both made from the same RewardsQuery, so a new filter has to be added to both.
 */
import { createPages } from '../../../platform/store';
import { type RewardProductRecord, readRewardProduct } from '../../common/products/record';
import { askRewards, readPage } from '../../common/products/services';
import { getConfigs } from '../../shell/configs';
import { generateKey, type RewardsQuery, rewardsBody } from './query';

type Params = RewardsQuery & { limit: number };

const products = createPages<Params, RewardProductRecord>({
  name: 'RewardsProducts',
  limit: 12,
  keyOf: generateKey,
  idOf: ({ id }) => id,
  // The limit and offset are split off, and what remains is the query that rewardsBody translates.
  load: async ({ limit, offset, ...query }) =>
    readPage(await askRewards('api/v1/products/_all', { ...rewardsBody(query), limit, offset }), readRewardProduct),
});

/** The products of a query, page by page. */
export const useRewardsProducts = (query: RewardsQuery) =>
  products.usePages({ ...query, limit: getConfigs('REWARDS_PRODUCT_LIMIT') });
