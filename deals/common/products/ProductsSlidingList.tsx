/*
 * Shows products in a horizontal strip and turns a press on a card into the parameters for opening
 * the product's page. The scroll step is computed from the configured card variant, so it has to
 * agree with the width and margin that the cards really get.
 */
import { messagesOf } from '../../../platform/messages';
import { Appear } from '../../kit/Appear';
import type { LabelText } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';
import { StripSection, stripFailure } from '../../kit/StripSection';
import { getTemplate } from '../../shell/configs';
import type { RewardCardRecord } from '../cards/rewardAssociationList';
import { HALF_WIDTH } from './HalfWidthProductCard';
import { ProductCard } from './ProductCard';
import type { ProductRecord } from './record';

const messages = messagesOf('app.components.ProductsSlidingList', stripFailure);

/** What the page of a product may be opened with. */
export type ProductParams = { productId: number | string; source: string; initialPage: number };

type Props = {
  heading: LabelText;
  /**
   * `reload` may be left out, unlike in the other lists of products here.
   */
  list: { data: ProductRecord[]; fetching: boolean; error: unknown; reload?: () => void };
  /** The cards that collect points. */
  associations?: RewardCardRecord[];
  onPress: (params: ProductParams) => void;
};

/** Products in a strip. */
export function ProductsSlidingList({ heading, list, associations, onPress }: Props) {
  // From one card's beginning to the next.
  const pitch = (getTemplate('productCard') === 'halfWidth' ? HALF_WIDTH : Metrics.screenWidth) + Metrics.space2x;
  // The step covers as many whole cards as fit on the screen, and at least one. With a pitch of
  // 174 on a screen 360 wide, two fit and the step is 348. A full-width card's pitch exceeds the
  // screen, which gives 0 and is raised to 1. `initialPage` counts from 1, so the first card
  // passes 1.
  return (
    <StripSection
      heading={heading}
      texts={messages}
      list={list}
      width={HALF_WIDTH}
      height={HALF_WIDTH}
      step={Math.max(1, Math.floor(Metrics.screenWidth / pitch)) * pitch}
      keyOf={({ id }) => id}
      renderItem={(product, index) => (
        <Appear duration={300} style={{ marginRight: Metrics.space2x, marginVertical: Metrics.space2x }}>
          <ProductCard
            product={product}
            associations={associations}
            compact
            onPress={({ id }) => onPress({ productId: id, source: 'FEATURED_LIST', initialPage: index + 1 })}
          />
        </Appear>
      )}
    />
  );
}
