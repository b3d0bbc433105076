import { templateLoader } from '../../kit/templateLoader';
import type { RewardCardRecord } from '../cards/rewardAssociationList';
import { HalfWidthProductCard } from './HalfWidthProductCard';
import { ProductCardFull } from './ProductCardFull';
import type { ProductRecord } from './record';

export type ProductCardProps = {
  product: ProductRecord;
  onPress: (product: ProductRecord) => void;
  /** The cards that collect points. */
  associations?: RewardCardRecord[];
  /** Keeps the name to one line. */
  compact?: boolean;
};

/** A product in a strip or a grid, in the variant that the configuration names. */
export const ProductCard = templateLoader<ProductCardProps>(
  'productCard',
  { halfWidth: HalfWidthProductCard },
  ProductCardFull,
);
