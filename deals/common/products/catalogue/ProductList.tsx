import { type ReactElement, useCallback } from 'react';
import { View } from 'react-native';
import { useLatest } from '../../../../platform/useLatest';
import type { LabelText } from '../../../kit/Label';
import { Metrics } from '../../../kit/metrics';
import { NoResult } from '../../../kit/NoResult';
import { type Paged, PagedList } from '../../../kit/PagedList';
import { SkeletonLoader } from '../../../kit/SkeletonLoader';
import { themed } from '../../../kit/theme';
import { getTemplate } from '../../../shell/configs';
import type { RewardCardRecord } from '../../cards/rewardAssociationList';
import { HALF_WIDTH } from '../HalfWidthProductCard';
import { ProductCard } from '../ProductCard';
import { ProductCardFull } from '../ProductCardFull';
import type { ProductRecord } from '../record';
import { TAB_BAR_HEIGHT } from './TabBar';

export type EmptyProps = { message: LabelText; actionLabel: LabelText; actionPress: () => void };

type Props = {
  list: Paged<ProductRecord>;
  /** Two cards side by side, where the cards of the configuration are half as wide as the screen. */
  isGrid: boolean;
  associations?: RewardCardRecord[];
  onPress: (product: ProductRecord) => void;
  /** What an empty list says, with a button that leads on. */
  empty: EmptyProps;
  texts: ListingFailure;
};

const hasPairs = () => getTemplate('productCard') === 'halfWidth';

/** What a listing says that could not be loaded. Each has it under ids of its own. */
export const listingFailure = {
  error: 'Seems like something went wrong, please try again',
  tryAgain: 'Try Again',
};
export type ListingFailure = Record<keyof typeof listingFailure, LabelText>;

/** The products of a category under its heading. */
export function ProductList({ list, isGrid, associations, onPress, empty, texts }: Props) {
  const styles = useStyles();
  const press = useLatest(onPress);
  const renderItem = useCallback(
    (product: ProductRecord): ReactElement => {
      const card = { product, associations, onPress: (one: ProductRecord) => press.current(one) };
      return isGrid ? <ProductCard {...card} /> : <ProductCardFull {...card} />;
    },
    [isGrid, associations],
  );
  const isPaired = isGrid && hasPairs();
  return (
    <PagedList
      list={list}
      keyExtractor={({ id }) => String(id)}
      renderItem={renderItem}
      // Drawing the list down brings more of it, like its end.
      onRefresh={list.fetchMore}
      refreshing={false}
      {...(isPaired && { numColumns: 2, columnWrapperStyle: styles.pair })}
      contentContainerStyle={styles.content}
      loading={<Blocks isPaired={isPaired} />}
      empty={<NoResult {...empty} />}
      failed={texts.error}
      tryAgain={texts.tryAgain}
    />
  );
}

/** Stands in for a grid that is still to come. */
export const Placeholders = () => (
  <View style={useStyles().content}>
    <Blocks isPaired={hasPairs()} />
  </View>
);

/** Stands where the cards will be. */
function Blocks({ isPaired }: { isPaired: boolean }) {
  const styles = useStyles();
  if (!isPaired) return <SkeletonLoader direction="column" numberOfItems={3} loaderStyle={styles.wideBlock} />;
  return (
    <View>
      {['first', 'second', 'third'].map((row) => (
        <SkeletonLoader key={row} numberOfItems={2} loaderStyle={styles.block} />
      ))}
    </View>
  );
}

const useStyles = themed((colors) => ({
  content: { paddingTop: TAB_BAR_HEIGHT + Metrics.space2x, paddingBottom: 100 + Metrics.bottomSpacing },
  pair: { gap: Metrics.space2x, paddingHorizontal: Metrics.space2x, paddingBottom: Metrics.space2x },
  block: {
    width: HALF_WIDTH,
    height: HALF_WIDTH + 110,
    marginLeft: Metrics.space2x,
    marginBottom: Metrics.space2x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.primary1Color,
  },
  wideBlock: {
    height: 300,
    marginHorizontal: Metrics.space2x,
    marginBottom: Metrics.space2x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.primary1Color,
  },
}));
