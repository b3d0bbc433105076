import { isValidElement, type ReactElement, useCallback } from 'react';
import { type FlatListProps, View } from 'react-native';
import type { LabelText } from './Label';
import { LoadingCard } from './Loader';
import { LoadFailure } from './LoadFailure';
import { Metrics } from './metrics';
import { NoResult } from './NoResult';
import { RecyclingList } from './RecyclingList';

/** A list as `usePages` gives it, or one that is loaded at once. */
export type Paged<Item> = {
  data: readonly Item[];
  fetching: boolean;
  error: unknown;
  fetchMore?: () => void;
  /** Asks again for what failed; missing where nothing can be asked for. */
  retry?: () => void;
};

type Props<Item> = Omit<
  FlatListProps<Item>,
  'data' | 'renderItem' | 'windowSize' | 'onEndReached' | 'onEndReachedThreshold' | 'keyExtractor'
> & {
  list: Paged<Item>;
  /** A row is drawn again when this function is another one: keep it with `useCallback`. */
  renderItem: (item: Item, index: number) => ReactElement | null;
  keyExtractor: (item: Item, index: number) => string;
  /** The height of every row, where they all have one. */
  itemHeight?: number;
  /** How far from the end the next page is asked for, in pixels; a screen's height by default. */
  endDistance?: number;
  /** Stands where the first rows will be. */
  loading?: ReactElement;
  /** Shown when the server answers that there are no rows: a message, or an element. */
  empty: LabelText;
  failed?: LabelText;
  tryAgain?: LabelText;
  header?: ReactElement | null;
  /** Stands at the end, below the last row and below the sign of loading or failure. */
  footer?: ReactElement | null;
};

/**
 * Rows one below the other, with more of them as the end comes near. After a page has failed, scrolling doesn't ask for
 * it again: the end of the list tells of the failure, with "Try Again".
 */
export function PagedList<Item>(props: Props<Item>) {
  const { list, renderItem, itemHeight, endDistance, loading, empty, header, footer, ...rest } = props;
  const { failed, tryAgain, ...scroll } = rest;
  const { data, fetching, error, fetchMore, retry } = list;
  const hasNothing = !data.length && !fetching && !error;
  const drawRow = useCallback((_: number, item: Item, index: number) => renderItem(item, index), [renderItem]);
  return (
    <RecyclingList
      {...scroll}
      data={data}
      renderItem={drawRow}
      itemHeight={itemHeight}
      forceNonDeterministicRendering={!itemHeight}
      onEndReached={fetchMore}
      onEndReachedThreshold={endDistance === undefined ? 1 : endDistance / Metrics.screenHeight}
      ListHeaderComponent={header}
      ListEmptyComponent={hasNothing ? isValidElement(empty) ? empty : <NoResult isPage message={empty} /> : null}
      ListFooterComponent={
        <View>
          {fetching && (data.length ? <LoadingCard /> : (loading ?? <LoadingCard />))}
          {!fetching && Boolean(error) && (
            <LoadFailure isPage={!data.length} message={failed} tryAgain={tryAgain} onRetry={retry} />
          )}
          {footer}
        </View>
      }
    />
  );
}
