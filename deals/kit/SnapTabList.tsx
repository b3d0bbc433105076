import { type ReactNode, useEffect, useRef } from 'react';
import { ScrollView, View } from 'react-native';
import { isHidden } from '../../platform/screen/notShown';
import { snapPieceToStart, snapTo } from '../../platform/screen/scrollSnap';
import { useLatest } from '../../platform/useLatest';

/** How long a tab has to stay in front before it counts as chosen. */
const REST_MS = 1000;
/** Free room after the last tab, so that it too can stand at the left edge. */
const END = 100;

type Props<T> = {
  tabWidth: number;
  data: readonly T[];
  activeIndex: number;
  keyExtractor: (item: T) => string;
  renderItem: (item: T, index: number) => ReactNode;
  /** Told when the strip was moved to another tab. */
  onIndexChange: (item: T, index: number) => void;
};

/** Tabs of one width, of which the active one rests at the left edge. */
export function SnapTabList<T>({ tabWidth, data, activeIndex, keyExtractor, renderItem, onIndexChange }: Props<T>) {
  const strip = useRef<ScrollView>(null);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const shown = useRef(activeIndex);
  const latest = useLatest({ data, onIndexChange });

  useEffect(() => () => clearTimeout(timer.current), []);
  useEffect(() => {
    if (shown.current === activeIndex) return;
    shown.current = activeIndex;
    strip.current?.scrollTo({ x: activeIndex * tabWidth, y: 0, animated: true });
  }, [activeIndex, tabWidth]);

  const follow = (x: number) => {
    clearTimeout(timer.current);
    const index = Math.round(x / tabWidth);
    if (index === shown.current) return;
    timer.current = setTimeout(() => {
      const item = latest.current.data[index];
      if (item === undefined) return;
      shown.current = index;
      latest.current.onIndexChange(item, index);
    }, REST_MS);
  };

  return (
    <ScrollView
      ref={strip}
      horizontal
      accessibilityRole="tablist"
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={32}
      {...snapTo(tabWidth)}
      disableIntervalMomentum
      onContentSizeChange={() => strip.current?.scrollTo({ x: shown.current * tabWidth, y: 0, animated: false })}
      onScroll={({ nativeEvent }) => isHidden(nativeEvent.layoutMeasurement) || follow(nativeEvent.contentOffset.x)}
      contentContainerStyle={{ paddingRight: END }}
    >
      {data.map((item, index) => (
        <View key={keyExtractor(item)} style={[snapPieceToStart, { width: tabWidth }]}>
          {renderItem(item, index)}
        </View>
      ))}
    </ScrollView>
  );
}
