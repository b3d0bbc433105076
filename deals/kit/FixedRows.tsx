/*
 * Draws a long list by placing only the rows near the screen, each at a position computed from its
 * index, so rows must really have the height `itemHeight`. Scroll and layout events write to the
 * ref `view`; `spanOf` turns that into row ranges, and `nextSpan` moves the drawn range one step
 * towards the wanted one. Each change of `drawn` schedules the next step in a new frame, until
 * nothing changes. The same events let `reach` ask for more data near the end.
 */
import { type ReactElement, type ReactNode, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import {
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  RefreshControl,
  ScrollView,
  type ScrollViewProps,
  StyleSheet,
  View,
} from 'react-native';
import { isHidden } from '../../platform/screen/notShown';
import { selfContained } from '../../platform/screen/outOfReach';
import { useLatest } from '../../platform/useLatest';
import { Metrics } from './metrics';

export type FixedRowsProps<T> = Omit<ScrollViewProps, 'children'> & {
  data: readonly T[];
  keyExtractor: (item: T, index: number) => string;
  itemWidth?: number;
  itemHeight: number;
  drawRow: (item: T, index: number) => ReactNode;
  onEndReached?: (() => void) | null;
  onEndReachedThreshold?: number | null;
  onRefresh?: (() => void) | null;
  refreshing?: boolean | null;
  header?: ReactElement | null;
  footer?: ReactElement | null;
  empty?: ReactElement | null;
  ref?: Ref<ScrollView>;
};

/**
 * Both ends are included.
 */
type Span = { first: number; last: number };

/** How many screens beyond the one in view have their rows ready. */
const AHEAD = 1;

/**
 * The rows to draw next: one row more than now, beginning with those in view. Drawing several at once would make a slow
 * phone stutter.
 */
export function nextSpan(now: Span, inView: Span, wanted: Span): Span {
  // After a far jump nothing drawn is of use, so the span starts over with a single row: from 0–7
  // with 200–203 in view it becomes 200–200. Growing from the old span would draw every row in
  // between.
  if (now.last + 1 < inView.first || now.first - 1 > inView.last) return { first: inView.first, last: inView.first };
  // Rows outside the wanted span are dropped at once; only adding goes one by one.
  const first = Math.max(now.first, wanted.first);
  const last = Math.min(now.last, wanted.last);
  // The span grows downwards first, unless the view is covered below and still lacks rows above:
  // with 20–25 drawn and 18–21 in view, row 19 comes next.
  const isMissingAbove = first > inView.first && last >= inView.last;
  if (last < wanted.last && !isMissingAbove) return { first, last: last + 1 };
  return { first: Math.max(wanted.first, first - 1), last };
}

const isSame = (one: Span, other: Span) => one.first === other.first && one.last === other.last;

/** A list of rows of one height, of which only those near the screen are drawn. */
export function FixedRows<T>({
  data,
  keyExtractor,
  itemWidth,
  itemHeight,
  drawRow,
  onEndReached,
  onEndReachedThreshold,
  onRefresh,
  refreshing,
  header,
  footer,
  empty,
  onScroll,
  onLayout,
  ref,
  ...props
}: FixedRowsProps<T>) {
  const body = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => body.current as ScrollView);
  // A ref rather than state, so that scrolling alone causes no render. `top` is where the rows
  // begin, below the header.
  const view = useRef({ offset: 0, height: Metrics.screenHeight, top: 0 });
  const count = data.length;

  // With rows of 100, an offset of 1000, a top of 200 and a height of 600, `start` is 800: 0
  // screens give rows 8–13, and 1 screen gives 2–19. An empty list gives 0–0, and the drawing loop
  // then stops at `count`.
  const spanOf = (screens: number): Span => {
    const { offset, height, top } = view.current;
    const start = offset - top;
    const within = (index: number) => Math.min(Math.max(0, index), Math.max(0, count - 1));
    return {
      first: within(Math.floor((start - screens * height) / itemHeight)),
      last: within(Math.ceil((start + height * (1 + screens)) / itemHeight) - 1),
    };
  };
  const [drawn, setDrawn] = useState(() => spanOf(0));

  const follow = useLatest(() => {
    const next = nextSpan(drawn, spanOf(0), spanOf(AHEAD));
    // Leaving an equal span alone is what ends the chain, since a new object would trigger the
    // effect again.
    if (!isSame(next, drawn)) setDrawn(next);
  });
  const frame = useRef(0);
  const schedule = () => {
    // Several events within one frame lead to one step.
    cancelAnimationFrame(frame.current);
    frame.current = requestAnimationFrame(() => follow.current());
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: goes on, row by row, until all that are wanted stand there
  useEffect(schedule, [drawn, count]);
  useEffect(() => () => cancelAnimationFrame(frame.current), []);

  // The array for which more was last asked. It is compared by identity, so each array asks at
  // most once, and the caller must pass a new one before the end can be reported again.
  const askedAt = useRef<readonly T[]>(undefined);
  const reach = () => {
    const { offset, height, top } = view.current;
    // What lies below the view, in points. For 50 rows of 100, a top of 0, a height of 600 and an
    // offset of 3800 it is 600, which just meets the default threshold of one screen.
    const left = top + count * itemHeight - offset - height;
    if (!count || askedAt.current === data || left > height * (onEndReachedThreshold ?? 1)) return;
    askedAt.current = data;
    onEndReached?.();
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: a short page may leave the end in sight
  useEffect(reach, [data]);

  const moved = () => {
    schedule();
    reach();
  };
  const rows = [];
  // `drawn` may still point past the end after the list has become shorter, hence the check
  // against `count`.
  for (let index = drawn.first; index <= drawn.last && index < count; index++) {
    const item = data[index] as T;
    rows.push(
      <View
        key={keyExtractor(item, index)}
        style={[styles.row, { top: index * itemHeight, width: itemWidth ?? '100%', height: itemHeight }]}
      >
        {drawRow(item, index)}
      </View>,
    );
  }
  return (
    <ScrollView
      scrollEventThrottle={16}
      {...props}
      ref={body}
      refreshControl={
        props.refreshControl ??
        (onRefresh ? <RefreshControl refreshing={Boolean(refreshing)} onRefresh={onRefresh} /> : undefined)
      }
      onLayout={(event) => {
        // A hidden list reports sizes that would spoil `view`, so the event is dropped, for the
        // caller's handler too.
        if (isHidden(event.nativeEvent.layout)) return;
        view.current.height = event.nativeEvent.layout.height;
        moved();
        onLayout?.(event);
      }}
      onScroll={(event: NativeSyntheticEvent<NativeScrollEvent>) => {
        if (isHidden(event.nativeEvent.layoutMeasurement)) return;
        view.current.offset = event.nativeEvent.contentOffset.y;
        moved();
        onScroll?.(event);
      }}
    >
      {header}
      <View
        onLayout={({ nativeEvent: { layout } }) => {
          if (isHidden(layout)) return;
          view.current.top = layout.y;
          moved();
        }}
        style={{ height: count * itemHeight }}
      >
        {rows}
      </View>
      {!count && empty}
      {footer}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ row: { position: 'absolute', ...selfContained } });
