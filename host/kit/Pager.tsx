import { type ReactNode, useEffect, useRef, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { isHidden } from '../../platform/screen/notShown';
import { colors } from './colors';
import { FormattedMessage, type Message, useFormattedMessage } from './FormattedMessage';
import { Icon, type IconName } from './Icon';
import { Touchable } from './Touchable';

type Props = {
  index: number;
  onIndexChange: (index: number) => void;
  /** `position` tells the place in the row by `position` and `count`. */
  messages: Record<'previous' | 'next' | 'position', Message>;
  /** Takes the height its parent leaves, and tells the place of a single page too; else it is as high as its pages. */
  fills?: boolean;
  children: ReactNode[];
};

/** Pages side by side, turned by swiping or by the arrows. */
export function Pager({ index, onIndexChange, messages, fills = false, children }: Props) {
  const scroll = useRef<ScrollView>(null);
  const [width, setWidth] = useState(0);
  const seen = useRef(index);
  const isTurning = useRef(false);

  const count = children.length;
  // biome-ignore lint/correctness/useExhaustiveDependencies: a page that was swiped to is in place already
  useEffect(() => {
    if (!width) return;
    seen.current = index;
    scroll.current?.scrollTo({ x: index * width, animated: false });
  }, [width, count]);

  const turnTo = (next: number) => {
    seen.current = next;
    isTurning.current = true;
    scroll.current?.scrollTo({ x: next * width, animated: true });
    onIndexChange(next);
  };
  return (
    <View
      style={fills && styles.fill}
      onLayout={({ nativeEvent: { layout } }) => isHidden(layout) || setWidth(layout.width)}
    >
      {(fills || count > 1) && (
        <View style={styles.bar}>
          <Arrow
            icon="chevron-left"
            message={messages.previous}
            isOff={index === 0}
            onPress={() => turnTo(index - 1)}
          />
          <FormattedMessage {...messages.position} values={{ position: index + 1, count }} style={styles.position} />
          <Arrow
            icon="chevron-right"
            message={messages.next}
            isOff={index === count - 1}
            onPress={() => turnTo(index + 1)}
          />
        </View>
      )}
      <ScrollView
        ref={scroll}
        horizontal
        pagingEnabled
        bounces={false}
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={16}
        style={fills && styles.fill}
        contentContainerStyle={fills && styles.high}
        onScrollBeginDrag={() => {
          isTurning.current = false;
        }}
        onScroll={({ nativeEvent }) => {
          if (isHidden(nativeEvent.layoutMeasurement)) return;
          const position = nativeEvent.contentOffset.x / width;
          const page = Math.round(position);
          // Only a page that has come to rest becomes the current one, not those passed on the way.
          if (!width || Math.abs(position - page) > 0.02) return;
          if (page === seen.current) isTurning.current = false;
          else if (!isTurning.current) {
            seen.current = page;
            onIndexChange(page);
          }
        }}
      >
        {width > 0 &&
          children.map((page, at) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a place in the pager
            <View key={at} style={[{ width }, fills && styles.high]}>
              {page}
            </View>
          ))}
      </ScrollView>
    </View>
  );
}

type ArrowProps = { icon: IconName; message: Message; isOff: boolean; onPress: () => void };

/** Turns one page on or back. */
export function Arrow({ icon, message, isOff, onPress }: ArrowProps) {
  return (
    <Touchable
      accessibilityLabel={useFormattedMessage(message)}
      disabled={isOff}
      onPress={onPress}
      style={[styles.arrow, isOff && styles.off]}
    >
      <Icon name={icon} style={styles.icon} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  high: { height: '100%' },
  bar: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center' },
  position: { minWidth: 72, fontSize: 13, textAlign: 'center', color: colors.textGrey },
  arrow: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  off: { opacity: 0.3 },
  icon: { fontSize: 22, color: colors.accentColor },
});
