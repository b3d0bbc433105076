import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, ScrollView } from 'react-native';
import { animate } from '../../../platform/animate';
import { Metrics } from '../../kit/metrics';
import { Touchable } from '../../kit/Touchable';

type Props<Item> = {
  data: readonly Item[];
  keyOf: (item: Item) => string | number;
  /** The place of the chosen item; -1 for none. */
  selectedIndex: number;
  onPress: (item: Item) => void;
  renderItem: (item: Item, isSelected: boolean) => ReactNode;
};

/** Things to choose from, of which the chosen one stands out and comes to the middle. */
export function AnimatedSelectionList<Item>({ data, keyOf, selectedIndex, onPress, renderItem }: Props<Item>) {
  const [place] = useState(() => new Animated.Value(selectedIndex));
  const strip = useRef<ScrollView>(null);
  const frame = useRef(0);
  const items = useRef<{ x: number; width: number }[]>([]);

  useEffect(() => {
    place.setValue(selectedIndex - 0.5);
    const movement = animate(place, selectedIndex, 500, { useNativeDriver: false }); // margins have no native driver
    movement.start(({ finished }) => {
      const item = items.current[selectedIndex];
      if (finished && item)
        strip.current?.scrollTo({ x: Math.max(0, item.x + (item.width - frame.current) / 2), y: 0, animated: true });
    });
    return () => movement.stop();
  }, [selectedIndex, place]);

  return (
    <ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      accessibilityRole="radiogroup"
      onLayout={({ nativeEvent }) => {
        frame.current = nativeEvent.layout.width;
      }}
      contentContainerStyle={{ alignItems: 'center', paddingHorizontal: Metrics.space1x }}
    >
      {data.map((item, index) => {
        const near = (beside: number, here: number) =>
          place.interpolate({
            inputRange: [index - 0.5, index, index + 0.5],
            outputRange: [beside, here, beside],
            extrapolate: 'clamp',
          });
        const isSelected = index === selectedIndex;
        return (
          <Touchable
            key={keyOf(item)}
            animated
            accessibilityRole="radio"
            aria-checked={isSelected}
            onPress={() => onPress(item)}
            onLayout={({ nativeEvent }) => {
              items.current[index] = nativeEvent.layout;
            }}
            style={{
              marginHorizontal: near(0, 6),
              borderRadius: near(4, 8),
              opacity: near(0.8, 1),
              transform: [{ scale: near(0.85, 1) }],
            }}
          >
            {renderItem(item, isSelected)}
          </Touchable>
        );
      })}
    </ScrollView>
  );
}
