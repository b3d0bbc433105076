/*
 * Lays a body under a clear header whose backdrop and title fade in together once the scroll
 * offset passes a threshold. The body's offset is also kept in a ref, from which the keyboard
 * handler works out where to scroll. One background colour serves the screen, the header's
 * backdrop and the choice of status bar style, so the three agree. Later siblings lie over the
 * body: the header, the back button on the right, then the overlay and the footer.
 */
import { type ReactNode, useEffect, useRef } from 'react';
import { Animated, type ScrollViewProps, StatusBar, StyleSheet, useWindowDimensions, View } from 'react-native';
import { outOfReach } from '../../platform/screen/outOfReach';
import { onKeyboard } from '../../platform/typing/keyboard';
import { useInitialProps } from '../shell/initialProps';
import { Appear } from './Appear';
import { BackButton } from './BackButton';
import { Label, type LabelText } from './Label';
import { Metrics } from './metrics';
import { Body, Footer, HeaderLine, type ScreenFrameProps, useBody } from './screenFrame';
import { textSize } from './Text';
import { getInvertColor, themed, usePalette } from './theme';
import { useThreshold } from './useThreshold';

export type ScreenDovrinProps = ScreenFrameProps & {
  /**
   * `background` replaces the screen's colour, and `foreground` that of the header's lines and the
   * back button. The large heading and its description keep the theme's colours.
   */
  colors?: { background?: string; foreground?: string };
  /** A large heading at the top of the content, with a text below it. */
  screenHeading?: LabelText;
  screenDescription?: LabelText;
  scrollViewProps?: ScrollViewProps;
  /** Shows the children at once. */
  disableAnimatableView?: boolean;
  /**
   * Not read here: like `scrollViewProps`, it goes on to `Body` with the remaining props.
   */
  disableKeyboardAvoidingView?: boolean;
  /** Where the body scrolls to when the keyboard comes. */
  bottomInsetOnKeyboardVisible?: number;
  /** Leaves room for the car-finance exit buttons. */
  showExitButton?: boolean;
  overlay?: ReactNode;
};

/** A plain screen whose title comes in as the body scrolls. The buttons beside the title are always there. */
export function ScreenDovrin({
  navigation,
  onBackPress,
  title,
  titlePrefix,
  subTitle,
  headerRight,
  headerThreshold,
  colors,
  screenHeading,
  screenDescription,
  disableAnimatableView = false,
  bottomInsetOnKeyboardVisible,
  showExitButton = false,
  overlay,
  footer,
  ref,
  children,
  ...body
}: ScreenDovrinProps) {
  const styles = useStyles();
  const palette = usePalette();
  const { width } = useWindowDimensions();
  // Either this module or `showExitButton` is enough to move the header's content to the right.
  const isCarFinance = useInitialProps().module === 'carFinance';
  const scroll = useBody(ref);
  // A ref, since scrolling must not redraw the screen and the delayed keyboard handler needs the
  // newest offset.
  const offset = useRef(0);
  const header = useThreshold(headerThreshold ?? 0);

  const onScroll = (next: number) => {
    offset.current = next;
    header.follow(next);
  };

  useEffect(() => {
    // Only undefined turns this off; 0 is a valid place to scroll to.
    if (bottomInsetOnKeyboardVisible === undefined) return;
    let delay: ReturnType<typeof setTimeout>;
    const stop = onKeyboard({
      shown: () => {
        const inset = bottomInsetOnKeyboardVisible;
        delay = setTimeout(() => {
          // The offset is read when the delay is over, not when the keyboard came. With an inset
          // of 200, a body at 300 goes back to 200, while one at 150 moves on by 120 to 270.
          const y = offset.current > inset ? inset : offset.current + 120;
          scroll.current?.scrollTo({ y, animated: true });
        }, 500);
      },
    });
    // The timer has to go as well as the listener, or a screen closed within the half second would
    // still be told to scroll. Before any keyboard has come there is no timer, and clearing
    // nothing does no harm.
    return () => {
      clearTimeout(delay);
      stop();
    };
  }, [bottomInsetOnKeyboardVisible, scroll]);

  const background = colors?.background ?? palette.screenBackground;
  // Without a foreground the second entry is false, which React Native skips, so the theme's
  // colour in `styles.line` remains.
  const line = [styles.line, colors?.foreground !== undefined && { color: colors.foreground }];
  // One of the two texts is enough for the block. In a window 400 wide it is held to 360; at 360
  // or less it needs no limit.
  const heading = (screenHeading || screenDescription) && (
    <View style={[styles.heading, width > 360 && styles.narrow]}>
      <Appear from="right" duration={500}>
        <Label text={screenHeading} accessibilityRole="header" style={styles.headingText} />
      </Appear>
      <Appear from="right" duration={500} delay={150}>
        <Label text={screenDescription} style={styles.description} />
      </Appear>
    </View>
  );

  // Children given as a function go to `Body` untouched, since `Appear` is only wrapped around
  // ready content. Where the body doesn't scroll, that wrapper has to fill it, or children that
  // stretch would have no height to take.
  return (
    <View style={[styles.screen, { backgroundColor: background }]}>
      <StatusBar animated barStyle={getInvertColor(background) === '#000' ? 'dark-content' : 'light-content'} />
      <Body {...body} handle={scroll} insets={styles.content} onScroll={onScroll} heading={heading}>
        {typeof children === 'function' || disableAnimatableView ? (
          children
        ) : (
          <Appear duration={500} delay={500} style={body.useScroll === false && styles.fill}>
            {children}
          </Appear>
        )}
      </Body>
      <View pointerEvents="box-none" style={[styles.header, (showExitButton || isCarFinance) && styles.withExit]}>
        <Animated.View
          pointerEvents="none"
          style={[StyleSheet.absoluteFill, { opacity: header.value, backgroundColor: background }]}
        />
        {title || headerRight ? (
          <View pointerEvents="box-none" style={styles.row}>
            {headerRight}
            <Animated.View
              pointerEvents={header.isShown ? 'box-none' : 'none'}
              style={[!header.isShown && outOfReach, styles.titles, { opacity: header.value }]}
            >
              <HeaderLine text={titlePrefix} style={[line, styles.small]} />
              <HeaderLine text={title} accessibilityRole="header" style={[line, styles.title]} />
              <HeaderLine text={subTitle} style={[line, styles.small]} />
            </Animated.View>
          </View>
        ) : null}
      </View>
      <BackButton navigation={navigation} onPress={onBackPress} color={colors?.foreground} style={styles.back} />
      <Footer isOverHeader>{overlay}</Footer>
      <Footer>{footer}</Footer>
    </View>
  );
}

/**
 * The right margin of 46 keeps the title clear of the back button, which lies above the header by
 * its `zIndex`. With 56 left below the status bar, that button is 44 wide and 56 high.
 */
const useStyles = themed((colors) => ({
  screen: { flex: 1, overflow: 'hidden' },
  fill: { flex: 1 },
  content: { paddingTop: Metrics.headerHeight, paddingBottom: Metrics.bottomSpacing + 100 },
  heading: { marginHorizontal: Metrics.space2x, marginBottom: Metrics.space4x },
  narrow: { maxWidth: 360 },
  headingText: { fontSize: textSize.display, fontWeight: '500', color: colors.textBlack },
  description: { marginTop: Metrics.space1x, fontSize: textSize.body, lineHeight: 18, color: colors.textBlack },
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1, height: Metrics.headerHeight },
  withExit: { paddingLeft: 72 },
  row: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space1x,
    marginTop: Metrics.statusBarHeight,
    marginLeft: Metrics.space2x,
    marginRight: 46,
  },
  titles: { flex: 1 },
  line: { color: colors.textBlack },
  title: { fontSize: textSize.heading, fontWeight: '500' },
  small: { fontSize: textSize.caption },
  back: {
    position: 'absolute',
    top: Metrics.statusBarHeight,
    right: 0,
    zIndex: 2,
    width: Metrics.headerHeight - Metrics.statusBarHeight - 12,
    height: Metrics.headerHeight - Metrics.statusBarHeight,
  },
}));
