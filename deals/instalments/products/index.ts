/*
 * Loads the instalment products of a query in pages and keeps them under a key made from that
 * query. The request body is built from the same query, with the limit and offset of the page
 * added.
 */
import { createPages } from '../../../platform/store';
import { type InstalmentProductRecord, readInstalmentProduct } from '../../common/products/record';
import { askInstalments, readPage } from '../../common/products/services';
import { getConfigs } from '../../shell/configs';
import { generateKey, type InstalmentQuery, instalmentBody } from './query';

const PAGE = 10;

type Params = { query: InstalmentQuery; limit: number };

const products = createPages<Params, InstalmentProductRecord>({
  name: 'InstalmentProducts',
  limit: PAGE,
  // The limit is not part of the key: queries with equal values share one list.
  keyOf: ({ query }) => generateKey(query),
  idOf: ({ id }) => id,
  load: async ({ query, limit, offset }) =>
    readPage(await askInstalments('product/_all', { ...instalmentBody(query), limit, offset }), readInstalmentProduct),
});

/** The products of a query, page by page. */
export const useInstalmentProducts = (query: InstalmentQuery) =>
  products.usePages({ query, limit: getConfigs<number>('INSTALLMENT_PRODUCT_LIMIT', PAGE) });
