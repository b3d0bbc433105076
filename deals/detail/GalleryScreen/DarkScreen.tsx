/*
 * Provides a full screen ground for pictures, with content that scrolls or stands still, an
 * optional footer and a header laid over both. Scroll events go from the content to the header
 * through a ref handle, and the header alone works out whether to show itself. The content
 * therefore isn't rendered again by this screen as it moves. With a threshold the header fades in
 * over the content; without one it is there from the start and the scrolling content is padded to
 * begin below it.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import {
  Animated,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
  StatusBar,
  StyleSheet,
  View,
} from 'react-native';
import { outOfReach } from '../../../platform/screen/outOfReach';
import { BackButtonDefault, type Navigation } from '../../kit/BackButton';
import { elevation } from '../../kit/elevation';
import { Label, type LabelText } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { themed, usePalette } from '../../kit/theme';
import { useThreshold } from '../../kit/useThreshold';

type ScrollEvent = NativeSyntheticEvent<NativeScrollEvent>;
/**
 * The one thing the screen may ask of the header, which keeps its animation to itself.
 */
type HeaderHandle = { checkScroll: (event: ScrollEvent) => void };

type HeaderProps = {
  title: LabelText;
  subTitle?: LabelText;
  dark?: boolean;
  onBackPress?: () => void;
  navigation?: Navigation;
  actions?: ReactNode;
  /** How far the content scrolls before the header shows. Without a threshold the header always shows. */
  headerThreshold?: number;
  ref?: Ref<HeaderHandle>;
};

/**
 * Used for the header and for the padding below it, so the two can't drift apart. With a header
 * height of 80 and a space of 16, a subtitle makes it 96.
 */
const heightOf = (subTitle?: LabelText) => Metrics.headerHeight + (subTitle ? Metrics.space2x : 0);
const diagonal = { start: { x: 0, y: 0 }, end: { x: 1, y: 1 } };

/** A header that may come in once the content has scrolled. */
function AnimatedHeader({
  title,
  subTitle,
  dark = false,
  onBackPress,
  navigation,
  actions,
  headerThreshold = 0,
  ref,
}: HeaderProps) {
  const styles = useStyles();
  const colors = usePalette();
  // The animated value runs from 0, hidden, to 1, shown, and drives every effect below.
  const { value, isShown, follow } = useThreshold(headerThreshold);
  // Publishes the handle to the parent; only the vertical offset of the event matters.
  useImperativeHandle(ref, () => ({ checkScroll: ({ nativeEvent }) => follow(nativeEvent.contentOffset.y) }));
  // Maps the progress to a range. Halfway, at 0.5, the header stands 10 above its place and is 1.1
  // times its size.
  const between = (outputRange: number[]) => value.interpolate({ inputRange: [0, 1], outputRange });
  const shift = { translateY: between([-20, 0]) };
  // When shown, box-none lets touches through the header's own area while its buttons still take
  // them; when hidden nothing in it can be pressed. The titles fade and shift once more inside the
  // header, so they lag behind it: at 0.5 their opacity comes to 0.25.
  return (
    <Animated.View
      pointerEvents={isShown ? 'box-none' : 'none'}
      style={[
        styles.header,
        !isShown && outOfReach,
        !dark && elevation(2),
        { height: heightOf(subTitle), opacity: value, transform: [shift, { scale: between([1.2, 1]) }] },
      ]}
    >
      <LinearGradient
        {...diagonal}
        colors={dark ? [colors.black, colors.transparentBlack] : [colors.accentColor, colors.accentColorDark]}
        pointerEvents="none"
        style={StyleSheet.absoluteFill}
      />
      <BackButtonDefault dark navigation={navigation} onPress={onBackPress} />
      <Animated.View style={[styles.titles, { opacity: value, transform: [shift] }]}>
        <Label text={title} numberOfLines={1} accessibilityRole="header" style={styles.title} />
        <Label text={subTitle} numberOfLines={1} style={styles.subTitle} />
      </Animated.View>
      {actions}
    </Animated.View>
  );
}

type Props = Omit<ScrollViewProps, 'children' | 'ref'> &
  Omit<HeaderProps, 'title' | 'onBackPress' | 'ref'> & {
    testID: string;
    /** Without a title there is no header. */
    title?: LabelText;
    children?: ReactNode;
    /** Stands over the content. */
    footer?: ReactNode;
    /**
     * If false, the content is a plain view that fills the screen. It sends no scroll events and
     * gets no padding for the header, which then lies over it.
     */
    useScroll?: boolean;
    /**
     * Receives the scroll view or the plain view, depending on which is drawn.
     */
    scrollViewRef?: (content: ScrollView | View | null) => void;
  };

/** A screen for what is to be looked at. */
export function DarkScreen({
  testID,
  title,
  subTitle,
  children,
  footer,
  contentContainerStyle,
  navigation,
  scrollViewRef,
  useScroll = true,
  dark = false,
  actions,
  headerThreshold,
  ...props
}: Props) {
  const styles = useStyles();
  const colors = usePalette();
  const header = useRef<HeaderHandle>(null);
  // Laid on the content as well as on the screen, since in the dark form it has to cover the light
  // gradient that lies between them.
  const ground = dark && styles.dark;
  // The caller's props are spread before ref, scroll handler and style, so they may change the
  // bouncing or the event rate but not what the screen depends on. Content, footer and header
  // follow in this order because later siblings are painted over earlier ones. A missing threshold
  // reaches the header as undefined, and its default of 0 applies.
  return (
    <View testID={testID} style={[styles.screen, ground]}>
      {!dark && <StatusBar animated barStyle="dark-content" />}
      <LinearGradient
        start={{ x: 0.5, y: 0.5 }}
        end={{ x: 1, y: 1 }}
        colors={[colors.white, colors.primary1Color]}
        style={StyleSheet.absoluteFill}
      />
      {useScroll ? (
        <ScrollView
          bounces={false}
          scrollEventThrottle={32}
          {...props}
          ref={scrollViewRef}
          onScroll={(event) => {
            // Without a threshold there is nothing to follow. The handle is also empty when there
            // is no title, hence the optional call.
            if (headerThreshold) header.current?.checkScroll(event);
            // This handler replaces the caller's in the spread props, so the caller's has to be
            // called by hand.
            props.onScroll?.(event);
          }}
          style={[StyleSheet.absoluteFill, ground]}
          contentContainerStyle={[!headerThreshold && { paddingTop: heightOf(subTitle) }, contentContainerStyle]}
        >
          {children}
        </ScrollView>
      ) : (
        <View {...props} ref={scrollViewRef} style={[StyleSheet.absoluteFill, ground, contentContainerStyle]}>
          {children}
        </View>
      )}
      {footer}
      {title !== undefined && (
        <AnimatedHeader ref={header} {...{ title, subTitle, dark, navigation, actions, headerThreshold }} />
      )}
    </View>
  );
}

const useStyles = themed((colors) => ({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  dark: { backgroundColor: colors.primary3Color },
  header: {
    position: 'absolute',
    top: 0,
    right: 0,
    left: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space1x,
    paddingTop: Metrics.statusBarHeight,
    paddingHorizontal: Metrics.space1x,
  },
  titles: { flex: 1 },
  title: { fontSize: textSize.display, lineHeight: 32, fontWeight: '600', color: colors.white },
  subTitle: { fontSize: textSize.body, lineHeight: 18, color: colors.white },
}));
