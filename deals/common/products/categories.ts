import { number, type Reader, record, text } from '../../../platform/read';
import { eachOnce, rowsOf } from '../../shell/answers';

/** Stands for the products of all categories. */
export const ALL_PRODUCTS = '_all';

export type ProductCategoryRecord = { id: number | string; name: string; logo?: string };

const all: ProductCategoryRecord = { id: ALL_PRODUCTS, name: 'All' };

const readCategory: Reader<ProductCategoryRecord> = (value) => {
  const row = record(value);
  const [id, name] = [number(row.id) ?? text(row.id), text(row.name)];
  return id === undefined || !name ? undefined : { id, name, logo: text(row.logo) };
};

/** The categories of an answer after the one that stands for all. */
export const readCategories = (rows: unknown): ProductCategoryRecord[] =>
  eachOnce([all, ...rowsOf(rows, readCategory)], ({ id }) => id);
