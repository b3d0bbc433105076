/*
 * Lays tabs out as large headings in a `SnapTabList` and fades those that aren't active. The
 * caller owns `activeIndex`: a press and an index change told by the list both pass through
 * `choose`, which calls `onChange`, and the new index has to come back as a prop.
 */
import { Animated } from 'react-native';
import { Label, type LabelText } from './Label';
import { Metrics } from './metrics';
import { SnapTabList } from './SnapTabList';
import { textSize } from './Text';
import { Touchable } from './Touchable';
import { themed } from './theme';
import { useActivePlace } from './useActivePlace';

/**
 * The id becomes the list key as a string, so 1 and '1' in the same data would collide.
 */
type Tab = { id: number | string };

type Props<T> = {
  data: readonly T[];
  labelOf: (item: T) => LabelText;
  activeIndex: number;
  /** Called when the customer chooses another tab than the active one. */
  onChange: (item: T, index: number) => void;
  /** How much of the next tab shows, in pixels. */
  rest?: number;
};

/** Tabs that look like headings: the active one stands at the left, the others follow to its right. */
export function HeadingTabs<T extends Tab>({ data, labelOf, activeIndex, onChange, rest = 100 }: Props<T>) {
  const styles = useStyles();
  const place = useActivePlace(activeIndex);
  // Both sources may name the tab that is already active; the check keeps such a report from
  // reaching the caller as a change.
  const choose = (item: T, index: number) => {
    if (index !== activeIndex) onChange(item, index);
  };
  // With a screen 400 wide and the default `rest` of 100, a tab takes 300 and leaves 100 for the
  // next one.
  return (
    <SnapTabList
      tabWidth={Metrics.screenWidth - rest}
      data={data}
      activeIndex={activeIndex}
      keyExtractor={({ id }) => String(id)}
      onIndexChange={choose}
      renderItem={(item, index) => {
        // `place` counts in tab indices. For index 2 the opacity is 0.6 at place 1, 0.8 at 1.5, 1
        // at 2 and again 0.6 from 2.1 on, so a heading dims almost at once when the row moves past
        // it. Without the clamp, tabs farther away would go on fading below 0.6.
        const opacity = place.interpolate({
          inputRange: [index - 1, index, index + 0.1],
          outputRange: [0.6, 1, 0.6],
          extrapolate: 'clamp',
        });
        return (
          <Touchable
            accessibilityRole="tab"
            aria-selected={index === activeIndex}
            activeOpacity={1}
            onPress={() => choose(item, index)}
            style={styles.tab}
          >
            <Animated.View style={{ opacity }}>
              <Label text={labelOf(item)} numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.name} />
            </Animated.View>
          </Touchable>
        );
      }}
    />
  );
}

const useStyles = themed((colors) => ({
  tab: { height: 50, justifyContent: 'center', paddingLeft: Metrics.space2x },
  name: { fontSize: textSize.display, lineHeight: 36, fontWeight: '900', color: colors.textBlack },
}));
