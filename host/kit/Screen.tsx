import { type ReactNode, useRef, useState } from 'react';
import {
  KeyboardAvoidingView,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type StyleProp,
  StyleSheet,
  useWindowDimensions,
  View,
  type ViewStyle,
} from 'react-native';
import { messagesOf } from '../../platform/messages';
import { colors } from './colors';
import { elevation } from './elevation';
import { Footer } from './Footer';
import { useFormattedMessage } from './FormattedMessage';
import { Header, type HeaderProps } from './Header';
import { Icon } from './Icon';
import { metrics } from './metrics';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { ScrollContext } from './useInSight';

const messages = messagesOf('app.components.Screen', {
  scrollDown: 'Scroll down',
});

type Props = Omit<HeaderProps, 'title' | 'showBackground' | 'showActions'> & {
  testID: string;
  headerTitle?: ReactNode;
  screenTitle?: ReactNode;
  screenSubtitle?: ReactNode;
  showHeaderBackground?: boolean;
  showHeaderActions?: boolean;
  showFooter?: boolean;
  useScrollView?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Lies right under the header; the body begins below it. */
  contentHeader?: ReactNode;
  contentHeaderHeight?: number;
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
  contentContainerStyle,
  contentHeader,
  contentHeaderHeight = 0,
  overlay,
  children,
  ...header
}: Props) {
  const { scroll, hint } = useScrollHint(contentHeaderHeight);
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
  return (
    <View style={styles.screen}>
      <Header {...header} title={headerTitle} showBackground={showHeaderBackground} showActions={showHeaderActions} />
      {contentHeader ? <View style={styles.contentHeader}>{contentHeader}</View> : null}
      <KeyboardAvoidingView behavior="padding" style={styles.fill}>
        {useScrollView ? (
          <ScrollView
            {...scroll}
            testID={testID}
            style={styles.fill}
            bounces={false}
            keyboardShouldPersistTaps="handled"
            contentContainerStyle={[styles.content, bodyTop, contentContainerStyle]}
          >
            <ScrollContext value={scroll.ref}>{content}</ScrollContext>
          </ScrollView>
        ) : (
          <View testID={testID} style={[styles.fill, styles.body, bodyTop]}>
            {content}
          </View>
        )}
        {overlay}
      </KeyboardAvoidingView>
      {useScrollView && hint}
      {showFooter && <Footer />}
    </View>
  );
}

/** A button that shows while more content waits below and leads to its end. */
function useScrollHint(contentHeaderHeight: number) {
  const ref = useRef<ScrollView>(null);
  const [isShown, setIsShown] = useState(false);
  const label = useFormattedMessage(messages.scrollDown);
  const freeHeight = useWindowDimensions().height - metrics.headerHeight - metrics.bottomSpacing;

  const scroll = {
    ref,
    scrollEventThrottle: 64,
    onContentSizeChange: (_: number, height: number) => setIsShown(height - contentHeaderHeight > freeHeight + 50),
    onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) => {
      const { contentOffset, layoutMeasurement, contentSize } = nativeEvent;
      // Offsets are fractions on most screens, so the very end may be missed by less than a point.
      setIsShown(contentOffset.y + layoutMeasurement.height < contentSize.height - 1);
    },
  };
  const press = () => {
    setIsShown(false);
    ref.current?.scrollToEnd();
  };
  const hint = isShown && (
    <Touchable onPress={press} accessibilityLabel={label} style={styles.hint}>
      <View style={styles.hintCircle}>
        <Icon name="chevron-down" style={styles.hintIcon} />
      </View>
    </Touchable>
  );
  return { scroll, hint };
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: colors.white },
  fill: { flex: 1 },
  contentHeader: { marginTop: metrics.headerHeight, zIndex: 1 },
  content: { flexGrow: 1, paddingTop: metrics.space2x, paddingBottom: metrics.bottomSpacing + metrics.space4x },
  body: { paddingTop: metrics.space2x },
  underHeader: { paddingTop: metrics.headerHeight + metrics.space2x },
  title: { margin: metrics.space2x, fontSize: 24, color: colors.textBlack },
  subtitle: {
    marginHorizontal: metrics.space2x,
    marginBottom: metrics.space2x,
    fontSize: 14,
    lineHeight: 24,
    textAlign: 'justify',
    color: colors.textBlack,
  },
  loneSubtitle: { marginTop: metrics.space2x, fontSize: 16 },
  // Larger than the circle, for the finger.
  hint: {
    position: 'absolute',
    right: metrics.space2x - 7,
    bottom: 60 - 7,
    zIndex: 1,
    width: 44,
    height: 44,
    alignItems: 'center',
    justifyContent: 'center',
  },
  hintCircle: {
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.white,
    ...elevation(2),
  },
  hintIcon: { fontSize: 20, color: colors.textGrey },
});
