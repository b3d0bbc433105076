/*
 * Lets its children scroll sideways and lays an arrow over the right end while enough content is
 * still out of sight. Layout, content size and scroll events each hand their part to `measure`,
 * which keeps the figures in a ref and derives `hasMore` from them. That state drives the arrow's
 * opacity, whether it can be pressed and whether screen readers see it. A press scrolls the strip,
 * and the scroll events this causes update the same figures.
 */
import { type ReactNode, useRef, useState } from 'react';
import { Animated, ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import { useAnimated } from '../../platform/animate';
import { messagesOf } from '../../platform/messages';
import { isHidden } from '../../platform/screen/notShown';
import { elevation } from './elevation';
import { useFormattedMessage } from './FormattedMessage';
import { Icon } from './Icon';
import { Metrics } from './metrics';
import { Touchable } from './Touchable';
import { themed } from './theme';

const messages = messagesOf('app.components.HorizontalScroller', { more: 'Show more' });

/**
 * Serves both as the padding at the end of the content and as the threshold in `measure`, so the
 * two move together. A `scrollerContentStyle` with another right padding changes only the former.
 */
const END = Metrics.space6x;

type Props = {
  children: ReactNode;
  scrollerContentStyle?: StyleProp<ViewStyle>;
  showArrow?: boolean;
  /** How far a press of the arrow leads. */
  step?: number;
};

/** A strip that scrolls sideways. An arrow stands at its end while there is more to see. */
export function HorizontalScroller({ children, scrollerContentStyle, showArrow = true, step = 110 }: Props) {
  const styles = useStyles();
  const strip = useRef<ScrollView>(null);
  // A ref, so that a scroll event doesn't render the strip again by itself; only a flip of
  // `hasMore` does. Until the first layout the strip counts as wide as the screen, and a content
  // of 0 keeps the arrow hidden.
  const measures = useRef({ strip: Metrics.screenWidth, content: 0, offset: 0 });
  const [hasMore, setHasMore] = useState(false);
  const label = useFormattedMessage(messages.more);
  const opacity = useAnimated(hasMore ? 1 : 0, 500);

  // Merges the change into the ref in place, then compares what is left on the right with the end
  // padding. If `END` were 48, a content of 600 in a strip of 360 would leave 240 at offset 0, so
  // the arrow shows; at offset 200 only 40 is left, all of it padding, and the arrow goes.
  const measure = (change: Partial<typeof measures.current>) => {
    const next = Object.assign(measures.current, change);
    setHasMore(next.content - next.strip - next.offset > END); // the content ends in room for the arrow
  };
  // Starts from the last offset reported, so a second press during the animation counts from where
  // the strip is then. Before the content is measured, or at the very end, a press does nothing.
  const scrollOn = () => {
    const { content, offset, strip: width } = measures.current;
    if (content && offset + width < content) strip.current?.scrollTo({ x: offset + step, y: 0, animated: true });
  };

  // A scroll event whose measurements `isHidden` picks out is passed over, which keeps the offset
  // from before.
  return (
    <View onLayout={({ nativeEvent }) => measure({ strip: nativeEvent.layout.width })}>
      <ScrollView
        ref={strip}
        horizontal
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        onContentSizeChange={(content) => measure({ content })}
        onScroll={({ nativeEvent }) =>
          isHidden(nativeEvent.layoutMeasurement) || measure({ offset: nativeEvent.contentOffset.x })
        }
        contentContainerStyle={[styles.content, scrollerContentStyle]}
      >
        {children}
      </ScrollView>
      {showArrow && (
        <Animated.View pointerEvents={hasMore ? 'box-none' : 'none'} style={[styles.end, { opacity }]}>
          <Touchable
            onPress={scrollOn}
            disabled={!hasMore}
            accessibilityLabel={label}
            aria-hidden={!hasMore}
            tabIndex={-1}
            style={styles.arrow}
          >
            <View style={styles.disc}>
              <Icon name="chevron-right" style={styles.glyph} />
            </View>
          </Touchable>
        </Animated.View>
      )}
    </View>
  );
}

/**
 * `arrow` fills the whole height of `end`, so the area to press is 40 wide and as high as the
 * strip, though the disc measures only 28.
 */
const useStyles = themed((colors) => ({
  content: { paddingLeft: Metrics.space2x, paddingRight: END, paddingVertical: 3 },
  end: { position: 'absolute', top: 0, bottom: 0, right: 0, width: 40 },
  arrow: { flex: 1, alignItems: 'flex-end', justifyContent: 'center' },
  // The arrow has a white disc behind it, since strips stand on grounds of several colours.
  disc: {
    width: 28,
    height: 28,
    alignItems: 'center',
    justifyContent: 'center',
    marginRight: 4,
    borderRadius: 14,
    backgroundColor: colors.white,
    ...elevation(1),
  },
  glyph: { fontSize: 18, color: colors.textBlack },
}));
