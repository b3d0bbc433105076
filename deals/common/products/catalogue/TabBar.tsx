import { useEffect, useRef } from 'react';
import { ScrollView, StatusBar, View } from 'react-native';
import { messagesOf } from '../../../../platform/messages';
import { BackButtonDefault } from '../../../kit/BackButton';
import { FormattedMessage, useFormattedMessage } from '../../../kit/FormattedMessage';
import { Icon } from '../../../kit/Icon';
import { IconButton } from '../../../kit/IconButton';
import { Label, type LabelText } from '../../../kit/Label';
import { Metrics } from '../../../kit/metrics';
import { textSize } from '../../../kit/Text';
import { Touchable } from '../../../kit/Touchable';
import { themed } from '../../../kit/theme';
import { useActivePlace } from '../../../kit/useActivePlace';
import type { Navigation } from '../../../shell/navigation/types';
import { ALL_CATEGORIES, type CategoryRecord } from '../../categories';

const messages = messagesOf('app.components.TabBar', {
  allCategoryLabel: 'All',
  categoryName: '{name}',
  search: 'Search',
});

type Props = {
  navigation: Navigation;
  categories: CategoryRecord[];
  activeIndex: number;
  onPress: (category: CategoryRecord) => void;
  onSearchPress: () => void;
  /** The order of the list, which leads to its settings. */
  order: LabelText;
  onOrderPress: () => void;
};

/** The category as a heading, the others smaller beside it. It floats over the list. */
export function TabBar({ navigation, categories, activeIndex, onPress, onSearchPress, order, onOrderPress }: Props) {
  const styles = useStyles();
  const place = useActivePlace(activeIndex);
  const strip = useRef<ScrollView>(null);
  const starts = useRef<number[]>([]);
  const reveal = (animated: boolean) => {
    const x = starts.current[activeIndex];
    if (x !== undefined) strip.current?.scrollTo({ x, y: 0, animated });
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows the active name
  useEffect(() => reveal(true), [activeIndex]);

  return (
    <View style={styles.bar}>
      <StatusBar animated barStyle="dark-content" />
      <View style={styles.row}>
        <BackButtonDefault navigation={navigation} />
        <ScrollView
          ref={strip}
          horizontal
          showsHorizontalScrollIndicator={false}
          accessibilityRole="tablist"
          style={styles.strip}
          contentContainerStyle={styles.names}
        >
          {categories.map((category, index) => {
            const near = (beside: number) =>
              place.interpolate({
                inputRange: [index - 1, index, index + 0.1],
                outputRange: [beside, 1, beside],
                extrapolate: 'clamp',
              });
            const isAll = category.id === ALL_CATEGORIES;
            return (
              <Touchable
                key={category.id}
                animated
                accessibilityRole="tab"
                aria-selected={index === activeIndex}
                hitSlop={{ top: 6, bottom: 6 }}
                onPress={() => onPress(category)}
                onLayout={({ nativeEvent }) => {
                  starts.current[index] = nativeEvent.layout.x;
                  if (index === activeIndex) reveal(false);
                }}
                style={[styles.tab, { opacity: near(0.7), transform: [{ scale: near(0.8) }] }]}
              >
                <FormattedMessage
                  {...(isAll ? messages.allCategoryLabel : messages.categoryName)}
                  values={{ name: category.name }}
                  numberOfLines={1}
                  maxFontSizeMultiplier={1.2}
                  style={styles.name}
                />
              </Touchable>
            );
          })}
        </ScrollView>
        <IconButton icon="search" accessibilityLabel={useFormattedMessage(messages.search)} onPress={onSearchPress} />
      </View>
      <Touchable onPress={onOrderPress} hitSlop={10} style={styles.order}>
        <Label text={order} numberOfLines={1} maxFontSizeMultiplier={1.2} style={styles.orderText} />
        <Icon name="chevron-down" style={styles.glyph} />
      </Touchable>
    </View>
  );
}

/** What the list has to leave free at its beginning. */
export const TAB_BAR_HEIGHT = Metrics.statusBarHeight + 54 + 30;

const useStyles = themed((colors) => ({
  bar: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    zIndex: 2,
    height: TAB_BAR_HEIGHT,
    paddingTop: Metrics.statusBarHeight,
    borderBottomWidth: 1,
    borderBottomColor: colors.primary1Color,
    backgroundColor: colors.white,
  },
  row: { flexDirection: 'row', alignItems: 'center', height: 54, paddingRight: Metrics.space1x },
  strip: { flex: 1 },
  names: { alignItems: 'center', paddingRight: 56 },
  tab: {
    minWidth: 64,
    maxWidth: Metrics.screenWidth - 80,
    height: 44,
    justifyContent: 'center',
    paddingHorizontal: Metrics.space1x,
    transformOrigin: '0% 72%', // where the names' baseline is
  },
  name: { fontSize: textSize.display, lineHeight: 36, fontWeight: '500', color: colors.textBlack },
  order: {
    flexDirection: 'row',
    alignItems: 'center',
    alignSelf: 'flex-start',
    gap: 3,
    height: 24,
    marginTop: -3,
    marginLeft: 44 + Metrics.space1x,
  },
  orderText: { fontSize: textSize.text, fontWeight: '600', color: colors.accentColor },
  glyph: { fontSize: 18, color: colors.accentColor },
}));
