import isEqual from 'fast-deep-equal';
import { memo, type ReactElement, type ReactNode, type Ref } from 'react';
import { FlatList, type FlatListProps, View } from 'react-native';

type RenderItem<T> = (type: number, item: T, index: number) => ReactElement | null;

type Props<T> = Omit<FlatListProps<T>, 'data' | 'renderItem' | 'windowSize'> & {
  data?: readonly T[] | null;
  renderItem: RenderItem<T>;
  itemWidth?: number;
  /** The height that every row has at least. */
  itemHeight?: number;
  /** Leaves the height to the rows themselves. */
  forceNonDeterministicRendering?: boolean;
  /** How far beyond the screen rows stand ready, in pixels. */
  windowSize?: number;
  ref?: Ref<FlatList<T>>;
};

type RowProps = { item: unknown; index: number; renderItem: RenderItem<never>; children?: ReactNode };

/** Draws again only for another content, not for each new copy that an answer brings. */
const Row = memo(
  ({ item, index, renderItem }: RowProps) => renderItem(index, item as never, index),
  (before, after) =>
    before.renderItem === after.renderItem && before.index === after.index && isEqual(before.item, after.item),
);

/** A long list of like rows, with paging at its end. */
export function RecyclingList<T>({
  data,
  renderItem,
  itemWidth,
  itemHeight = 260,
  forceNonDeterministicRendering = false,
  windowSize: _,
  onEndReachedThreshold = 1,
  ...props
}: Props<T>) {
  const size = { width: itemWidth, minHeight: forceNonDeterministicRendering ? undefined : itemHeight };
  return (
    <FlatList
      keyExtractor={(_item, index) => String(index)}
      initialNumToRender={8}
      {...props}
      data={data ?? []}
      onEndReachedThreshold={onEndReachedThreshold}
      renderItem={({ item, index }) => (
        <View style={size}>
          <Row item={item} index={index} renderItem={renderItem as never} />
        </View>
      )}
    />
  );
}
