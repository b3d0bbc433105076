import { list, record, text } from '../../../platform/read';
import type { AppType } from '../../shell/preferences';
import { createProductLists } from '../productLists';

type ProductSummary = { id: string; name: string; icon?: string };
export type ProductCategoryRecord = { id: string; name: string; image?: string; products: ProductSummary[] };

function summary(value: unknown): ProductSummary | undefined {
  const { id, name, icon } = record(value);
  const read = { id: text(id), name: text(name), icon: text(icon) };
  return read.id && read.name ? (read as ProductSummary) : undefined;
}

function category(value: unknown): ProductCategoryRecord | undefined {
  const { image, products } = record(value);
  const read = summary(value);
  return read && { id: read.id, name: read.name, image: text(image), products: list(products, summary) };
}

const productCategories = createProductLists<ProductCategoryRecord>({
  name: 'ProductCategories',
  urlOf: (letter) => `/public/products/category/${letter}`,
  read: (data) => (Array.isArray(data) ? list(data, category) : undefined),
});

/** The insurer's products of one family, by category. */
export const useProductCategories = ({ type }: { type?: AppType }) => productCategories.useList(type);
