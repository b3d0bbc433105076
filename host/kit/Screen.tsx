/*
 * Lays out a header, a body and a footer, with the body in a scroll view or in a plain one. A hook
 * supplies the scroll view's ref and handlers, gathers its measures, and turns them into a button
 * that the footer shows while enough content lies below. The same ref goes to the body through a
 * context, so that its descendants can reach the scroll view.
 */
import { type ReactNode, useRef, useState } from 'react';
import {
  KeyboardAvoidingView,
  type LayoutChangeEvent,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { messagesOf } from '../../platform/messages';
import { isHidden } from '../../platform/screen/notShown';
import { belowHeader } from '../../platform/screen/scrollPadding';
import { colors } from './colors';
import { Footer } from './Footer';
import { useFormattedMessage } from './FormattedMessage';
import { Header, type HeaderProps } from './Header';
import { Icon } from './Icon';
import { metrics } from './metrics';
import { Text, type Words } from './Text';
import { Touchable } from './Touchable';
import { ScrollContext } from './useInSight';

const messages = messagesOf('app.components.Screen', {
  scrollDown: 'Scroll down',
});

/**
 * The three omitted header props come back under longer names, and `Screen` maps them by hand.
 * Whatever else a header takes is collected by the rest parameter and passed on unchanged.
 */
type Props = Omit<HeaderProps, 'title' | 'showBackground' | 'showActions'> & {
  testID: string;
  headerTitle?: Words;
  screenTitle?: Words;
  screenSubtitle?: Words;
  showHeaderBackground?: boolean;
  showHeaderActions?: boolean;
  showFooter?: boolean;
  useScrollView?: boolean;
  /** A body that doesn't scroll begins right under the header. */
  isFlush?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Lies right under the header; the body begins below it. */
  contentHeader?: ReactNode;
  /** Covers what is in view of the body, however far it scrolls; the header stays in reach. */
  overlay?: ReactNode;
  children?: ReactNode;
};

/** The frame of every screen. */
export function Screen({
  testID,
  headerTitle,
  screenTitle,
  screenSubtitle,
  showHeaderBackground = true,
  showHeaderActions = true,
  showFooter = true,
  useScrollView = true,
  isFlush = false,
  contentContainerStyle,
  contentHeader,
  overlay,
  children,
  ...header
}: Props) {
  // Called even when the body doesn't scroll, since hooks must run in the same order on each
  // render. The handlers are then attached to nothing, the measures stay 0 and no hint appears.
  const { scroll, hint } = useScrollHint();
  // A content header already clears the header's height with its own margin, so the body pads for
  // that height just where there is none.
  const bodyTop = !contentHeader && styles.underHeader;
  const content = (
    <>
      {screenTitle ? (
        <Text accessibilityRole="header" style={styles.title}>
          {screenTitle}
        </Text>
      ) : null}
      {screenSubtitle ? (
        <Text style={[styles.subtitle, !screenTitle && styles.loneSubtitle]}>{screenSubtitle}</Text>
      ) : null}
      {children}
    </>
  );
  // Later styles win in these arrays. In the plain view `isFlush` thus replaces a top padding of
  // headerHeight + space2x with headerHeight alone, and in the scroll view the caller's container
  // style can override both paddings.
  return (
    <View style={styles.screen}>
      <Header {...header} title={headerTitle} showBackground={showHeaderBackground} showActions={showHeaderActions} />
      {contentHeader ? <View style={styles.contentHeader}>{contentHeader}</View> : null}
      <KeyboardAvoidingView behavior="padding" style={styles.fill}>
        {useScrollView ? (
          <ScrollView
            {...scroll}
            testID={testID}
            style={[styles.fill, !contentHeader && styles.scroller]}
            bounces={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={[styles.content, bodyTop, contentContainerStyle]}
          >
            <ScrollContext value={scroll.ref}>{content}</ScrollContext>
          </ScrollView>
        ) : (
          <View testID={testID} style={[styles.fill, styles.body, bodyTop, isFlush && styles.flush]}>
            {content}
          </View>
        )}
        {overlay}
      </KeyboardAvoidingView>
      {showFooter && <Footer>{useScrollView && hint}</Footer>}
    </View>
  );
}

/** Less than this much below needs no hint. */
const HINTED = 50;

/** A button for the footer, where it covers nothing: shows while more content waits below, and leads to its end. */
function useScrollHint() {
  const ref = useRef<ScrollView>(null);
  // The measures arrive through separate events, so the last value of each is kept here. A ref
  // holds them without a render for every scroll event.
  const measures = useRef({ offset: 0, visible: 0, content: 0 });
  const [isShown, setIsShown] = useState(false);
  const label = useFormattedMessage(messages.scrollDown);
  // Merges the changed measure into the others and judges them together. With 1000 of content, 600
  // visible and an offset of 340, 60 remain and the hint shows; at 350 exactly 50 remain and it
  // goes. Until a layout has given a visible height, the content's size alone can't bring it up.
  const measure = (changed: Partial<typeof measures.current>) => {
    const { offset, visible, content } = Object.assign(measures.current, changed);
    setIsShown(visible > 0 && content - visible - offset > HINTED);
  };

  const scroll = {
    ref,
    scrollEventThrottle: 64,
    onLayout: ({ nativeEvent }: LayoutChangeEvent) => measure({ visible: nativeEvent.layout.height }),
    onContentSizeChange: (_: number, content: number) => measure({ content }),
    // Scroll events that `isHidden` picks out by their layout size are dropped, which keeps the
    // last offset for when the screen is back in view.
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
      isHidden(nativeEvent.layoutMeasurement) || measure({ offset: nativeEvent.contentOffset.y }),
  };
  // This is `false` when there is nothing to show, which React draws as nothing. A press doesn't
  // hide the button itself; the scroll events that follow do, once the remainder is small enough.
  const hint = isShown && (
    <Touchable onPress={() => ref.current?.scrollToEnd()} accessibilityLabel={label} style={styles.hint}>
      <View style={styles.hintCircle}>
        <Icon name="chevron-down" style={styles.hintIcon} />
      </View>
    </Touchable>
  );
  return { scroll, hint };
}

/**
 * `flexGrow` lets a short body fill the scroll view while a long one still grows past it. A
 * subtitle without a title needs `loneSubtitle` for the space above, which the title's margin
 * gives otherwise.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  fill: { flex: 1 },
  scroller: belowHeader(metrics.headerHeight),
  contentHeader: { marginTop: metrics.headerHeight, zIndex: 1 },
  content: { flexGrow: 1, paddingTop: metrics.space2x, paddingBottom: metrics.bottomSpacing + metrics.space4x },
  body: { paddingTop: metrics.space2x },
  flush: { paddingTop: metrics.headerHeight },
  underHeader: { paddingTop: metrics.headerHeight + metrics.space2x },
  title: { margin: metrics.space2x, fontSize: 24, color: colors.textBlack },
  subtitle: {
    marginHorizontal: metrics.space2x,
    marginBottom: metrics.space2x,
    fontSize: 14,
    lineHeight: 24,
    color: colors.textBlack,
  },
  loneSubtitle: { marginTop: metrics.space2x, fontSize: 16 },
  // Larger than the circle, for the finger.
  hint: { width: 56, height: '100%', alignItems: 'center', justifyContent: 'center' },
  hintCircle: {
    width: 26,
    height: 26,
    borderRadius: 13,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
  },
  hintIcon: { fontSize: 20, color: colors.textGrey },
});
