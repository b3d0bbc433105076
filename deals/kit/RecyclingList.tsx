/*
 * Draws rows through `FlatList` when they set their own height, and through `FixedRows` when the
 * height is known beforehand. Both paths draw a row with the same memoised `Row`, so the choice
 * affects layout and not when a row is redrawn.
 */
import isEqual from 'fast-deep-equal';
import { memo, type ReactElement, type ReactNode } from 'react';
import { FlatList, type FlatListProps, View } from 'react-native';
import { FixedRows } from './FixedRows';

/**
 * Narrowed to ready elements, because `FixedRows` is handed them as they are; `FlatList` alone
 * would take component types too.
 */
type Elements = 'ListHeaderComponent' | 'ListFooterComponent' | 'ListEmptyComponent';
type RenderItem<T> = (type: number, item: T, index: number) => ReactElement | null;

type Props<T> = Omit<FlatListProps<T>, 'data' | 'renderItem' | 'windowSize' | Elements> & {
  data?: readonly T[] | null;
  renderItem: RenderItem<T>;
  itemWidth?: number;
  /** The height of every row. */
  itemHeight?: number;
  /** Leaves the height to the rows themselves. */
  forceNonDeterministicRendering?: boolean;
  ListHeaderComponent?: ReactElement | null;
  ListFooterComponent?: ReactElement | null;
  ListEmptyComponent?: ReactElement | null;
};

/**
 * An item changed in place equals itself and is not redrawn, so changes must come as new objects.
 * A `renderItem` made anew on each render defeats the memo.
 */
type RowProps = { item: unknown; index: number; renderItem: RenderItem<never>; children?: ReactNode };

/** A row, drawn again only when its content changes, not for each new copy of it that an answer brings. */
const Row = memo(
  ({ item, index, renderItem }: RowProps) => renderItem(index, item as never, index),
  (before, after) =>
    before.renderItem === after.renderItem && before.index === after.index && isEqual(before.item, after.item),
);

/**
 * With this key a row's state stays with its place, not its item; lists whose rows move need their
 * own `keyExtractor`.
 */
const byPlace = (_item: unknown, index: number) => String(index);

/** A long list of like rows, with paging at its end. */
export function RecyclingList<T>({
  data,
  renderItem,
  itemWidth,
  itemHeight = 260,
  forceNonDeterministicRendering = false,
  keyExtractor = byPlace,
  onEndReachedThreshold = 1,
  ...props
}: Props<T>) {
  const row = (item: T, index: number) => <Row item={item} index={index} renderItem={renderItem as never} />;
  // `itemHeight` plays no part here.
  if (forceNonDeterministicRendering)
    return (
      <FlatList
        initialNumToRender={8}
        bounces={Boolean(props.onRefresh)}
        keyboardDismissMode="on-drag"
        {...props}
        data={data ?? []}
        keyExtractor={keyExtractor}
        onEndReachedThreshold={onEndReachedThreshold}
        renderItem={({ item, index }) => <View style={{ width: itemWidth }}>{row(item, index)}</View>}
      />
    );
  // `FixedRows` reports no distance, so the handler is told 0.
  const { ListHeaderComponent, ListFooterComponent, ListEmptyComponent, onEndReached, ...scroll } = props;
  return (
    <FixedRows
      {...scroll}
      data={data ?? []}
      drawRow={row}
      keyExtractor={keyExtractor}
      itemWidth={itemWidth}
      itemHeight={itemHeight}
      onEndReached={onEndReached && (() => onEndReached({ distanceFromEnd: 0 }))}
      onEndReachedThreshold={onEndReachedThreshold}
      header={ListHeaderComponent}
      footer={ListFooterComponent}
      empty={ListEmptyComponent}
    />
  );
}
