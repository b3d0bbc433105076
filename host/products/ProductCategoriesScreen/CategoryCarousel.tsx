/*
 * Lays the category tiles out in a horizontal strip with a row of dots beneath. Scroll events feed
 * two things: `place`, React state that decides whether the arrows appear and when they are off,
 * and `position`, an animated tile index that colours the dots without a render of its own. The
 * arrows scroll the strip, and the scroll events that follow update both in turn. Pressing a tile
 * reports its category's id to the caller.
 */
import { useRef, useState } from 'react';
import { Animated, ScrollView, StyleSheet, View } from 'react-native';
import { animate } from '../../../platform/animate';
import { messagesOf } from '../../../platform/messages';
import { isHidden } from '../../../platform/screen/notShown';
import { hasMouse } from '../../../platform/screen/pointer';
import { colors } from '../../kit/colors';
import { elevation } from '../../kit/elevation';
import { Image } from '../../kit/Image';
import { metrics } from '../../kit/metrics';
import { useOwnSwipe } from '../../kit/ownSwipe';
import { Arrow } from '../../kit/Pager';
import { Text } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import type { ProductCategoryRecord } from '../productCategories';
import { carouselIndex } from './carouselIndex';

const messages = messagesOf('app.screens.ProductCategoriesScreen', {
  previous: 'Previous categories',
  next: 'More categories',
});

/**
 * Colours for a dot at distances -2 to 2 from the current tile. The doubled grey at each end makes
 * the outer stretches flat, so dots further away stay grey; with three stops the interpolation
 * would run on past grey.
 */
const dotColorRange = [
  colors.textGreyLight,
  colors.textGreyLight,
  colors.buttonPrimary,
  colors.textGreyLight,
  colors.textGreyLight,
];

type Props = { categories: ProductCategoryRecord[]; onSelect: (id: string) => void };

/** The categories side by side, with a dot for each that tells how far one has come. */
export function CategoryCarousel({ categories, onSelect }: Props) {
  // Counted in tiles, not points: 1.5 lies midway between the second and third dots. The ref keeps
  // one value for the life of the carousel.
  const position = useRef(new Animated.Value(0)).current;
  const count = categories.length;
  const ownSwipe = useOwnSwipe();
  const strip = useRef<ScrollView>(null);
  // All in points, and 0 until the strip has been laid out. Layout and content size arrive in
  // separate events, so each handler changes only its own part of the latest state.
  const [place, setPlace] = useState({ offset: 0, visible: 0, content: 0 });
  // Moves by four fifths of what is visible, so some of the former view stays in sight: with 400
  // points visible, a press at offset 0 scrolls to 320.
  const turn = (direction: number) => strip.current?.scrollTo({ x: place.offset + direction * place.visible * 0.8 });
  // The furthest offset the strip can reach. Sizes and offsets may be fractions, so here and in
  // the arrows' `isOff` a point of slack counts as having arrived.
  const rest = place.content - place.visible;
  const canTurn = hasMouse() && rest > 1;
  return (
    <View {...ownSwipe}>
      <ScrollView
        ref={strip}
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={100}
        onLayout={({ nativeEvent: { layout } }) => setPlace((now) => ({ ...now, visible: layout.width }))}
        onContentSizeChange={(content) => setPlace((now) => ({ ...now, content }))}
        onScroll={({ nativeEvent: { contentOffset, contentSize, layoutMeasurement } }) => {
          // Leaves before anything is stored, so measurements taken while hidden replace neither
          // the last good place nor the current dot.
          if (isHidden(layoutMeasurement)) return;
          setPlace({ offset: contentOffset.x, visible: layoutMeasurement.width, content: contentSize.width });
          position.stopAnimation();
          // With 4 tiles, 1000 points of content and 400 visible, one step is 600 / 3 = 200.
          // Offset 250 gives index 1, and the last dot is reached at the strip's end, although the
          // last tile never gets to the left edge.
          const index = carouselIndex(contentOffset.x, contentSize.width, layoutMeasurement.width, count);
          // The 100 ms match the scroll throttle, so the dots have about settled when the next
          // event may come.
          animate(position, index, 100, { useNativeDriver: false }).start(); // it drives colours
        }}
        contentContainerStyle={[styles.row, count < 3 && styles.centred]}
      >
        {categories.map((category) => (
          <CategoryTile key={category.id} {...category} onPress={() => onSelect(category.id)} />
        ))}
      </ScrollView>
      <View style={styles.dots}>
        {canTurn && (
          <Arrow icon="chevron-left" message={messages.previous} isOff={place.offset <= 1} onPress={() => turn(-1)} />
        )}
        {categories.map(({ id }, index) => {
          // For the dot at index 2 the range is 0 to 4. It has the full accent at position 2, is
          // halfway to grey at 1.5, and is grey from 1 downwards and from 3 upwards.
          const inputRange = [-2, -1, 0, 1, 2].map((distance) => index + distance);
          const backgroundColor = position.interpolate({ inputRange, outputRange: dotColorRange });
          return <Animated.View key={id} style={[styles.dot, { backgroundColor }]} />;
        })}
        {canTurn && (
          <Arrow
            icon="chevron-right"
            message={messages.next}
            isOff={place.offset >= rest - 1}
            onPress={() => turn(1)}
          />
        )}
      </View>
    </View>
  );
}

type TileProps = Pick<ProductCategoryRecord, 'name' | 'image'> & { onPress: () => void };

/**
 * The label is pulled up by 30, half its minimum height, so that it overlaps the picture's lower
 * edge.
 */
const CategoryTile = ({ name, image, onPress }: TileProps) => (
  <Touchable onPress={onPress} style={styles.tile}>
    <View style={styles.frame}>
      <Image uri={image} resizeMode="cover" style={styles.picture} />
    </View>
    <View style={styles.label}>
      <Text numberOfLines={2} style={styles.name}>
        {name}
      </Text>
    </View>
  </Touchable>
);

/**
 * `centred` lets the content grow to the strip's width, without which one or two tiles would have
 * no spare room to be centred in. The frame's hidden overflow cuts the picture to the rounded
 * corners.
 */
const styles = StyleSheet.create({
  row: { gap: metrics.space2x, padding: metrics.space2x },
  centred: { flexGrow: 1, justifyContent: 'center' },
  tile: { alignItems: 'center', width: 156 },
  frame: {
    width: 156,
    height: 260,
    borderRadius: metrics.radius4x,
    backgroundColor: colors.primary2Color,
    overflow: 'hidden',
  },
  picture: { flex: 1 },
  label: {
    justifyContent: 'center',
    width: 140,
    minHeight: 60,
    marginTop: -30,
    padding: metrics.space1x,
    borderRadius: metrics.radius3x,
    backgroundColor: colors.white,
    ...elevation(2),
  },
  name: { fontSize: 15, fontWeight: '500', textAlign: 'center', color: colors.textBlack },
  dots: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: metrics.space1x,
    marginVertical: metrics.space2x,
  },
  dot: { width: 12, height: 12, borderRadius: 6 },
});
