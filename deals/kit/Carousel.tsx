/*
 * Shows slides in a horizontal strip that snaps to one of them, and can loop and turn by itself.
 * Scrolling writes the offset to an animated value, which sizes and fades the slides, and to the
 * plain ref `current`, from which the logic reads. When scroll events cease, `settle` reports the
 * slide, moves a loop from a copy to its original and starts the wait for the next turn. A touch
 * stops both timers, and its end starts the turn timer again.
 */
import { NavigationContext } from '@react-navigation/native';
import {
  type ReactNode,
  type Ref,
  useContext,
  useEffect,
  useImperativeHandle,
  useLayoutEffect,
  useRef,
  useState,
} from 'react';
import { Animated, type NativeScrollEvent, type NativeSyntheticEvent, type ScrollView, View } from 'react-native';
import { nativeDriver } from '../../platform/animate';
import { clamp } from '../../platform/clamp';
import { isHidden } from '../../platform/screen/notShown';
import { offLimits } from '../../platform/screen/outOfReach';
import { isMotionReduced } from '../../platform/screen/reducedMotion';
import { snapPiece, snapTo } from '../../platform/screen/scrollSnap';
import { Metrics } from './metrics';

const TURN_MS = 4000;
/**
 * No scroll event for this many milliseconds counts as having come to rest.
 */
const REST_MS = 120;
/** A loop goes on beyond each end with copies of the slides from the other end: so many at each. */
const COPIES = 2;

/** The slide in the middle at an offset, and its place in the strip; for a copy the place of the original. */
export function slideAt(offset: number, width: number, count: number, isLoop: boolean) {
  // With a width of 300 and 5 looping slides, the originals stand at places 2 to 6. Offset 2100 is
  // place 7, which gives index 0 and place 2; offset 300 is place 1, which gives index 4 and place
  // 6. The remainder is taken twice because in JavaScript it is negative for a negative number,
  // here -1 for place 1.
  const place = Math.round(offset / width);
  if (!isLoop) return { index: clamp(place, 0, count - 1), place };
  const index = (((place - COPIES) % count) + count) % count;
  return { index, place: index + COPIES };
}

/**
 * `index` counts in `data`; the copies in front of a loop are added inside.
 */
export type CarouselHandle = { show: (index: number) => void };

type Props<T> = {
  data: T[];
  keyExtractor: (item: T) => string;
  renderItem: (item: T, index: number) => ReactNode;
  /** The width of a slide; by default that of the strip. */
  itemWidth?: number;
  initialIndex?: number;
  loop?: boolean;
  autoplay?: boolean;
  scrollEnabled?: boolean;
  /** Size and opacity of the slides beside the middle one. */
  inactive?: { scale: number; opacity: number };
  /** Told which slide has come to rest in the middle. */
  onSnap?: (index: number) => void;
  ref?: Ref<CarouselHandle>;
};

/** Slides side by side, of which one rests in the middle. */
export function Carousel<T>({
  data,
  keyExtractor,
  renderItem,
  itemWidth: givenWidth,
  initialIndex = 0,
  loop = false,
  autoplay = false,
  scrollEnabled = true,
  inactive = { scale: 1, opacity: 1 },
  onSnap,
  ref,
}: Props<T>) {
  const isLoop = loop && data.length > 1;
  const before = isLoop ? COPIES : 0;
  // The screen width is a first guess, until the strip has been laid out and reports its own.
  const [frame, setFrame] = useState(Metrics.screenWidth);
  const itemWidth = givenWidth ?? frame;
  const [offset] = useState(() => new Animated.Value((initialIndex + before) * itemWidth));
  const strip = useRef<ScrollView>(null);
  const current = useRef((initialIndex + before) * itemWidth);
  // The width for which `current` was last worked out, needed to turn that offset back into a
  // place once the width changes.
  const drawnWidth = useRef(itemWidth);
  const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
  const turn = useRef<ReturnType<typeof setTimeout>>(undefined);
  const navigation = useContext(NavigationContext);

  const scrollTo = (x: number, animated: boolean) => strip.current?.scrollTo({ x, y: 0, animated });
  useImperativeHandle(ref, () => ({ show: (index) => scrollTo((index + before) * itemWidth, true) }));
  const stop = () => {
    clearTimeout(turn.current);
    clearTimeout(rest.current);
  };
  // Starts the wait afresh, so at most one turn is pending. Under another screen the timer just
  // renews itself, and the turning resumes after the return without a further trigger.
  const waitForTurn = () => {
    clearTimeout(turn.current);
    if (!autoplay || data.length < 2 || isMotionReduced()) return;
    turn.current = setTimeout(() => {
      // A loop may step onto a copy: from place 6 of 5 slides it goes to 7, and `settle` then
      // jumps back to 2. Without a loop the last place, 4, leads to 5 % 5 = 0, so the strip runs
      // back to its start.
      const next = Math.round(current.current / itemWidth) + 1;
      // The slides don't turn while another screen covers them.
      if (navigation && !navigation.isFocused()) waitForTurn();
      else scrollTo((isLoop ? next : next % data.length) * itemWidth, true);
    }, TURN_MS);
  };
  const settle = () => {
    const { index, place } = slideAt(current.current, itemWidth, data.length, isLoop);
    // The jump is not animated: the copy and its original look the same, so the customer sees no
    // movement, and there are slides on both sides again.
    if (isLoop && place !== Math.round(current.current / itemWidth)) scrollTo(place * itemWidth, false);
    onSnap?.(index);
    waitForTurn();
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: when the slides get another width, the same one stays
  useLayoutEffect(() => {
    if (drawnWidth.current === itemWidth) return;
    // An offset of 600 at width 300 is place 2, which at width 360 becomes 720. Keeping 600 would
    // leave the strip between two slides.
    current.current = Math.round(current.current / drawnWidth.current) * itemWidth;
    drawnWidth.current = itemWidth;
    offset.setValue(current.current);
    scrollTo(current.current, false);
  }, [itemWidth]);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new list begins anew
  useEffect(() => {
    waitForTurn();
    return stop;
  }, [data.length, autoplay, itemWidth]);

  // Wraps an index from just outside the list: with 5 slides, -2 gives slide 3 and -1 gives slide
  // 4. Adding the length once is enough, as a loop has at least two slides.
  const copy = (at: number) => data[(at + data.length) % data.length] as T;
  const slides = isLoop
    ? [copy(-2), copy(-1), ...data, copy(0), copy(1)].map((item, place) => ({ item, place }))
    : data.map((item, place) => ({ item, place }));
  return (
    <Animated.ScrollView
      ref={strip}
      horizontal
      showsHorizontalScrollIndicator={false}
      scrollEventThrottle={16}
      scrollEnabled={scrollEnabled}
      {...snapTo(itemWidth)}
      onLayout={({ nativeEvent: { layout } }) => isHidden(layout) || setFrame(layout.width)}
      onContentSizeChange={() => scrollTo(current.current, false)}
      onTouchStart={stop}
      onTouchEnd={waitForTurn}
      onScroll={Animated.event([{ nativeEvent: { contentOffset: { x: offset } } }], {
        useNativeDriver: nativeDriver,
        listener: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
          // A hidden strip reports offsets that mean nothing. The animated value has its own path
          // from the event, so it is set back to the last real offset.
          if (isHidden(nativeEvent.layoutMeasurement)) return offset.setValue(current.current);
          current.current = nativeEvent.contentOffset.x;
          // Each event postpones `settle` and also cancels a pending turn, which could otherwise
          // start in the middle of a swipe.
          stop();
          rest.current = setTimeout(settle, REST_MS);
        },
      })}
      contentContainerStyle={{ paddingHorizontal: (frame - itemWidth) / 2 }}
    >
      {slides.map(({ item, place }) => {
        const index = place - before;
        // Copies get a key by place, since the key of their item is already taken by the original.
        const isCopy = index < 0 || index >= data.length;
        // Full size and opacity in the middle, `beside` from one slide away onwards. With a
        // `beside` of 0.9, a slide half a width off stands at 0.95.
        const near = (beside: number) =>
          offset.interpolate({
            inputRange: [place - 1, place, place + 1].map((one) => one * itemWidth),
            outputRange: [beside, 1, beside],
            extrapolate: 'clamp',
          });
        return (
          <Animated.View
            key={isCopy ? `copy ${place}` : keyExtractor(item)}
            style={[
              snapPiece,
              { width: itemWidth, opacity: near(inactive.opacity), transform: [{ scale: near(inactive.scale) }] },
            ]}
          >
            <View {...offLimits(isCopy)}>{renderItem(item, (index + data.length) % data.length)}</View>
          </Animated.View>
        );
      })}
    </Animated.ScrollView>
  );
}
