import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { isHidden } from '../../platform/screen/notShown';
import { offLimits } from '../../platform/screen/outOfReach';
import { StillContext } from './SkeletonLoader';

const NEXT_MS = 400;
/** A page this close to its place, in widths, has come to rest. */
const REST = 0.02;

type PagerProps = {
  page: number;
  count: number;
  onPage: (index: number) => void;
  renderPage: (index: number) => ReactNode;
  /**
   * How many pages on each side of the one in front are drawn too. They are drawn one after the other, the nearest
   * first.
   */
  reach?: number;
};

/** Pages side by side, of which those near the one in front are drawn. */
export function Pager({ page, count, onPage, renderPage, reach: farthest = 2 }: PagerProps) {
  const strip = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const [reach, setReach] = useState(0);
  /** The page that the strip shows, or is on its way to. */
  const shown = useRef(page);
  /**
   * The page that the strip was sent away from, until it has moved: its first step would seem to be a swipe back there.
   */
  const left = useRef<number>(undefined);
  /** True while another screen covers the pager. A browser then moves the strip by itself, which is no swipe. */
  const isCovered = useRef(false);

  useEffect(() => {
    if (reach >= Math.min(farthest, count)) return;
    const timer = setTimeout(() => setReach(reach + 1), NEXT_MS);
    return () => clearTimeout(timer);
  }, [reach, farthest, count]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: pages that come later change the room for scrolling
  useEffect(() => {
    if (!width) return;
    const isNear = Math.abs(page - shown.current) === 1;
    if (page !== shown.current) left.current = shown.current;
    shown.current = page;
    strip.current?.scrollTo({ x: page * width, y: 0, animated: isNear });
  }, [page, width, count]);

  return (
    <View
      style={fill}
      onLayout={({ nativeEvent: { layout } }) => {
        const wasCovered = isCovered.current;
        isCovered.current = isHidden(layout);
        if (isCovered.current) return;
        if (wasCovered) strip.current?.scrollTo({ x: shown.current * layout.width, y: 0, animated: false });
        setWidth(layout.width);
      }}
    >
      <ScrollView
        ref={strip}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        style={fill}
        contentContainerStyle={high}
        onScroll={({ nativeEvent }) => {
          if (isCovered.current || isHidden(nativeEvent.layoutMeasurement)) return;
          const place = nativeEvent.contentOffset.x / width;
          if (left.current !== undefined && Math.abs(place - left.current) <= REST) return;
          left.current = undefined;
          const next = Math.round(place);
          // Only a page that has come to rest becomes the current one, not those passed on the way.
          if (!width || next === shown.current || Math.abs(place - next) > REST) return;
          shown.current = next;
          onPage(next);
        }}
      >
        {width > 0 &&
          Array.from({ length: count }, (_, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a place in the strip
            <View key={index} {...offLimits(index !== page)} aria-hidden={index !== page} style={[{ width }, high]}>
              <StillContext value={index !== page}>{Math.abs(index - page) <= reach && renderPage(index)}</StillContext>
            </View>
          ))}
      </ScrollView>
    </View>
  );
}

const fill = { flex: 1 } as const;
const high = { height: '100%' } as const;
