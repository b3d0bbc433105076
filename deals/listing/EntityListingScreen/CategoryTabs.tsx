/*
 * Draws the categories as tabs in a strip that scrolls sideways, with the active tab in the middle
 * where there is room and its colours and size running in by animation. The owner holds the active
 * index: a press only reports the category, and the strip moves once the new index comes back as a
 * prop. Centring needs the widths of the strip and of the active tab, which arrive through layout
 * events in no fixed order.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useRef, useState } from 'react';
import { ScrollView, View } from 'react-native';
import { isHidden } from '../../../platform/screen/notShown';
import type { CategoryRecord } from '../../common/categories';
import { messages } from '../../common/entities/messages';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed, usePalette, withoutInk } from '../../kit/theme';
import { useActivePlace } from '../../kit/useActivePlace';

type Props = {
  categories: CategoryRecord[];
  activeIndex: number;
  onPress: (category: CategoryRecord, index: number) => void;
  isFlat?: boolean;
  /** The colours that the strip stands on at its ends. */
  ground: [left: string, right: string];
};

export function CategoryTabs({ categories, activeIndex, onPress, isFlat = false, ground }: Props) {
  const styles = useStyles();
  const colors = usePalette();
  const place = useActivePlace(activeIndex);
  const strip = useRef<ScrollView>(null);
  // The visible width of the strip, 0 until it is measured. Like the tabs' places it is a ref,
  // since a measurement alone needs no new drawing.
  const frame = useRef(0);
  const [isScrolled, setIsScrolled] = useState(false);
  const tabs = useRef<{ x: number; width: number }[]>([]);

  const reveal = (animated: boolean) => {
    // A tab at 300 that is 100 wide, in a frame of 360, gives 300 + (100 - 360) / 2 = 170, which
    // puts its middle at 180, half of the frame. For the first tabs the result is negative and
    // becomes 0. Until both measurements are there nothing happens; the layout handlers call this
    // again.
    const tab = tabs.current[activeIndex];
    if (tab && frame.current)
      strip.current?.scrollTo({ x: Math.max(0, tab.x + (tab.width - frame.current) / 2), y: 0, animated });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows the active tab
  useEffect(() => reveal(true), [activeIndex]);

  // Fades to the same colour without ink, so no other hue shows on the way. Touches pass through
  // to the tabs below.
  const edge = (color: string, isLeft: boolean) => (
    <LinearGradient
      pointerEvents="none"
      start={{ x: isLeft ? 0 : 1, y: 0 }}
      end={{ x: isLeft ? 1 : 0, y: 0 }}
      colors={[color, withoutInk(color)]}
      style={[styles.edge, isLeft ? { left: 0 } : { right: 0 }]}
    />
  );

  return (
    <View style={styles.strip}>
      <ScrollView
        ref={strip}
        horizontal
        showsHorizontalScrollIndicator={false}
        accessibilityRole="tablist"
        onLayout={({ nativeEvent }) => {
          frame.current = nativeEvent.layout.width;
          // The first placing jumps, as there is no earlier position to move from.
          reveal(false);
        }}
        scrollEventThrottle={32}
        onScroll={({ nativeEvent }) =>
          isHidden(nativeEvent.layoutMeasurement) || setIsScrolled(nativeEvent.contentOffset.x > 0)
        }
        contentContainerStyle={styles.tabs}
      >
        {categories.map((category, index) => {
          // Gives the second value at this tab's index and the first one away from it. On a change
          // the place starts 0.8 before the new index, which is already out of reach of the tab
          // left behind, so that one is at rest at once and only the new one runs in. The cast
          // serves the types only; numbers stay numbers.
          const near = <T extends string | number>(beside: T, here: T) =>
            place.interpolate({
              inputRange: [index - 1, index, index + 0.1],
              outputRange: [beside, here, beside] as string[],
              extrapolate: 'clamp',
            });
          const rest = isFlat ? 'rgba(0, 0, 0, 0)' : 'rgba(0, 0, 0, 0.2)';
          return (
            <Touchable
              key={category.id}
              animated
              accessibilityRole="tab"
              aria-selected={index === activeIndex}
              hitSlop={{ top: 4, bottom: 4 }}
              onPress={() => onPress(category, index)}
              onLayout={({ nativeEvent }) => {
                tabs.current[index] = nativeEvent.layout;
                // If the strip was measured before this tab, its own reveal had no tab to go by,
                // so it is made up for here.
                if (index === activeIndex) reveal(false);
              }}
              style={[
                styles.tab,
                isFlat && styles.flatTab,
                { backgroundColor: near(rest, colors.headerActiveBackground), transform: [{ scale: near(0.9, 1) }] },
              ]}
            >
              <FormattedMessage
                {...messages.categoryName}
                values={{ name: category.name }}
                animated
                numberOfLines={1}
                maxFontSizeMultiplier={1.2}
                style={[styles.label, { color: near(colors.headerForeground, colors.headerActiveForeground) }]}
              />
            </Touchable>
          );
        })}
      </ScrollView>
      {isScrolled && edge(ground[0], true)}
      {edge(ground[1], false)}
    </View>
  );
}

/**
 * The right padding equals the width of the fading edge, so the last tab stands clear of it when
 * the strip is scrolled to its end.
 */
const useStyles = themed(() => ({
  strip: { flex: 1 },
  edge: { position: 'absolute', top: 0, bottom: 0, width: Metrics.space2x },
  tabs: { alignItems: 'center', paddingLeft: Metrics.space1x, paddingRight: Metrics.space2x },
  tab: {
    minWidth: 64,
    maxWidth: Metrics.screenWidth - 120, // leaves room for the back and search buttons
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
    paddingHorizontal: Metrics.space3x,
    borderRadius: 22,
  },
  flatTab: { borderRadius: Metrics.radius3x },
  label: { fontSize: textSize.text, fontWeight: '600' },
}));
