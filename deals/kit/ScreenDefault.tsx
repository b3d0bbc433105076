/*
 * Lays a scrolling body under a header that lies over it, and drives that header from the body's
 * scroll offset. Each offset goes to two thresholds: one fades the whole header in, the other
 * changes its height, stretches its gradient and slides in the element on the right. Props not
 * used for the frame itself travel on to `Body`. The back button is a sibling of the header, so it
 * stays within reach while the header is hidden.
 */
import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { Animated, StatusBar, StyleSheet, View } from 'react-native';
import { outOfReach } from '../../platform/screen/outOfReach';
import { BackButtonDefault } from './BackButton';
import { elevation } from './elevation';
import { backgroundGradientProps, headerGradientProps } from './gradients';
import { Label } from './Label';
import { Metrics } from './metrics';
import { Body, Footer, HeaderLine, type ScreenFrameProps, useBody } from './screenFrame';
import { textSize } from './Text';
import { themed } from './theme';
import { useThreshold } from './useThreshold';

/**
 * `Screen` joins this type with `ScreenDovrinProps`, so a caller may pass the props of either
 * variant. A name that both use has to fit both.
 */
export type ScreenDefaultProps = ScreenFrameProps & {
  /** How far the body scrolls before the header shows at all. */
  headerVisibilityThreshold?: number;
  /**
   * Tied to `headerThreshold`, as is `onHeaderExtend`; `headerVisibilityThreshold` calls neither.
   */
  onHeaderCollapse?: () => void;
  onHeaderExtend?: () => void;
  /** Follows the header. */
  headerBottom?: ReactNode;
  /** Repeats the title in large at the top of the content. */
  showMajorTitle?: boolean;
  elevatedHeader?: boolean;
  /** The header's height before and after it collapses. */
  headerHeightRange?: [number, number];
};

/** A screen under a header in the accent's colours, which may grow smaller or come in as the body scrolls. */
export function ScreenDefault({
  navigation,
  onBackPress,
  title,
  titlePrefix,
  subTitle,
  headerRight,
  headerThreshold = 0,
  headerVisibilityThreshold = 0,
  onHeaderCollapse,
  onHeaderExtend,
  headerBottom,
  showMajorTitle = false,
  elevatedHeader = false,
  headerHeightRange = [Metrics.headerHeight, Metrics.headerHeight],
  footer,
  ref,
  ...body
}: ScreenDefaultProps) {
  const styles = useStyles();
  const collapse = useThreshold(headerThreshold, onHeaderCollapse, onHeaderExtend);
  // Kept apart from `collapse` so that a header can come in at one offset and change its size at
  // another. While this one is not shown, the header takes no touches.
  const visibility = useThreshold(headerVisibilityThreshold);
  // Maps the progress of the collapse, 0 to 1, onto a range: halfway, [44, 0] gives 22 and [1.7,
  // 1] gives 1.35. The gradient is scaled about its middle, so at 1.7 a header 100 high has a
  // gradient 170 high, 35 beyond each edge, which `clip` cuts off.
  const between = (outputRange: number[]) => collapse.value.interpolate({ inputRange: [0, 1], outputRange });
  // The default range has the same height twice, so a header changes its height only where the
  // caller gives a range.
  const height = between(headerHeightRange);
  const line = [styles.line, styles.ink];

  return (
    <View style={styles.screen}>
      <StatusBar barStyle="light-content" animated />
      <LinearGradient {...backgroundGradientProps()} style={StyleSheet.absoluteFill} />
      <Body
        {...body}
        handle={useBody(ref)}
        insets={[
          styles.content,
          headerVisibilityThreshold !== 0 && styles.contentAtTop,
          footer ? styles.contentAboveFooter : null,
        ]}
        onScroll={(offset) => {
          // Both need every offset, whether or not the header is shown at that moment.
          visibility.follow(offset);
          collapse.follow(offset);
        }}
        heading={showMajorTitle && <Label text={title} numberOfLines={1} style={styles.majorTitle} />}
      />
      <Animated.View
        pointerEvents={visibility.isShown ? 'box-none' : 'none'}
        style={[
          !visibility.isShown && outOfReach,
          styles.header,
          elevatedHeader && elevation(2),
          { height, opacity: visibility.value },
        ]}
      >
        <View pointerEvents="none" style={styles.clip}>
          <Animated.View style={{ height, transform: [{ scaleY: between([1.7, 1]) }] }}>
            <LinearGradient {...headerGradientProps()} style={styles.fill} />
          </Animated.View>
        </View>
        {title || headerRight ? (
          <View pointerEvents="box-none" style={styles.row}>
            <View style={styles.titles}>
              <HeaderLine text={titlePrefix} style={[line, styles.prefix]} />
              <HeaderLine text={title} accessibilityRole="header" style={[line, styles.title]} />
              <HeaderLine text={subTitle} style={[line, styles.subTitle]} />
            </View>
            <Animated.View
              style={[
                !collapse.isShown && outOfReach,
                styles.right,
                { opacity: collapse.value, transform: [{ translateX: between([44, 0]) }] },
              ]}
            >
              {headerRight}
            </Animated.View>
          </View>
        ) : null}
      </Animated.View>
      {headerBottom}
      <BackButtonDefault navigation={navigation} onPress={onBackPress} style={styles.back} />
      <Footer>{footer}</Footer>
    </View>
  );
}

/**
 * The later insets win: `contentAtTop` drops the room for a header that is not there at first, and
 * `contentAboveFooter` adds 100 below. The title row keeps its height however the header changes,
 * and its left margin of 46 makes room for the back button.
 */
const useStyles = themed((colors) => ({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: colors.white },
  fill: { flex: 1 },
  content: { paddingTop: Metrics.headerHeight + Metrics.space2x, paddingBottom: Metrics.bottomSpacing },
  contentAtTop: { paddingTop: 0 },
  contentAboveFooter: { paddingBottom: Metrics.bottomSpacing + 100 },
  majorTitle: {
    marginHorizontal: Metrics.space2x,
    marginBottom: Metrics.space2x,
    fontSize: textSize.display,
    fontWeight: '500',
    color: colors.textBlack,
  },
  header: { position: 'absolute', top: 0, left: 0, right: 0, zIndex: 1 },
  clip: { ...StyleSheet.absoluteFill, overflow: 'hidden' },
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    height: Metrics.headerHeight - Metrics.statusBarHeight,
    marginTop: Metrics.statusBarHeight,
    marginLeft: 46,
  },
  titles: { flex: 1, alignItems: 'center', paddingHorizontal: Metrics.space1x },
  ink: { color: colors.headerForeground },
  line: { textAlign: 'center' },
  prefix: { fontSize: textSize.caption },
  title: { fontSize: textSize.heading, fontWeight: '500' },
  subTitle: { fontSize: textSize.body, fontWeight: '600' },
  right: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  back: {
    position: 'absolute',
    top: Metrics.statusBarHeight + Metrics.space1x,
    left: Metrics.space1x / 2,
    zIndex: 1,
  },
}));
