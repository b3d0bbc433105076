import { Animated, StatusBar, View } from 'react-native';
import type { CategoryRecord } from '../../common/categories';
import { messages } from '../../common/entities/messages';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { SnapTabList } from '../../kit/SnapTabList';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { useActivePlace } from '../../kit/useActivePlace';

type Props = {
  categories: { data: CategoryRecord[] };
  activeCategoryIndex: number;
  handleIndexChange: (category: CategoryRecord, index: number) => void;
};

/** The category as a heading; the others follow to its right. */
export function CategoryHeader({ categories, activeCategoryIndex, handleIndexChange }: Props) {
  const styles = useStyles();
  const place = useActivePlace(activeCategoryIndex);
  const choose = (category: CategoryRecord, index: number) => {
    if (index !== activeCategoryIndex) handleIndexChange(category, index);
  };
  return (
    <View style={styles.bar}>
      <StatusBar animated barStyle="light-content" />
      {categories.data.length > 0 && (
        <SnapTabList
          tabWidth={Metrics.screenWidth - 100}
          data={categories.data}
          activeIndex={activeCategoryIndex}
          keyExtractor={({ id }) => String(id)}
          onIndexChange={choose}
          renderItem={(category, index) => {
            const opacity = place.interpolate({
              inputRange: [index - 1, index, index + 0.1],
              outputRange: [0.2, 1, 0.2],
              extrapolate: 'clamp',
            });
            return (
              <Touchable
                accessibilityRole="tab"
                aria-selected={index === activeCategoryIndex}
                activeOpacity={1}
                onPress={() => choose(category, index)}
                style={styles.tab}
              >
                <Animated.View style={{ opacity }}>
                  <FormattedMessage
                    {...messages.categoryName}
                    values={{ name: category.name }}
                    numberOfLines={1}
                    maxFontSizeMultiplier={1.2}
                    style={styles.name}
                  />
                </Animated.View>
              </Touchable>
            );
          }}
        />
      )}
    </View>
  );
}

const useStyles = themed((colors) => ({
  bar: { height: 50 },
  tab: { height: 50, justifyContent: 'center', paddingLeft: Metrics.space2x },
  name: { fontSize: 28, lineHeight: 36, fontWeight: '900', color: colors.textBlack },
}));
