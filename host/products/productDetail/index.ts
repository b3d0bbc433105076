import { list, record, text, texts } from '../../../platform/read';
import type { AppType } from '../../shell/preferences';
import { createProductLists } from '../productLists';

const names = {
  prod_id: 'prod_id',
  prod_name: 'prod_name',
  prod_image: 'prod_image',
  prod_header: 'prod_header',
  prod_description: 'prod_description',
  /** Addresses of pictures, separated by commas. */
  prod_features: 'prod_features',
  prod_file_url: 'prod_file_url',
};

/** A product under the server's names. */
export type ProductDetailRecord = { prod_id: string } & Partial<Record<keyof typeof names, string>>;

function product(value: unknown): ProductDetailRecord | undefined {
  const read = texts(record(value), names);
  return read.prod_id ? (read as ProductDetailRecord) : undefined;
}

const productDetail = createProductLists<ProductDetailRecord>({
  name: 'ProductDetail',
  urlOf: (letter) => `/public/products/${letter}/type`,
  read: (data) => (Array.isArray(data) ? list(data, product) : undefined),
});

/** The products of a family and, as `data`, the one with this id, which a link gives as a number. */
export function useProductDetail({ id, type }: { id?: string | number; type?: AppType }) {
  const { data: products, ...entry } = productDetail.useList(type);
  return { ...entry, list: products, data: products?.find(({ prod_id }) => prod_id === text(id)) };
}
