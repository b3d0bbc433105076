import { type ReactNode, type Ref, useImperativeHandle, useRef } from 'react';
import {
  KeyboardAvoidingView,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  type ScrollViewProps,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { isHidden } from '../../platform/screen/notShown';
import { belowHeader } from '../../platform/screen/scrollPadding';
import type { Navigation } from './BackButton';
import { Label, type LabelProps, type LabelText } from './Label';
import { Metrics } from './metrics';

/** What a list needs to stand in a screen as its body. */
export type ScreenBody = Pick<
  ScrollViewProps,
  'testID' | 'onScroll' | 'scrollEventThrottle' | 'style' | 'contentContainerStyle'
>;

export type ScreenHandle = { scrollToTop: () => void };

/** What the variants of a screen share. */
export type ScreenFrameProps = {
  testID: string;
  navigation?: Navigation;
  onBackPress?: () => void;
  title?: LabelText;
  titlePrefix?: LabelText;
  subTitle?: LabelText;
  headerRight?: ReactNode;
  /** How far the body scrolls before the header changes. */
  headerThreshold?: number;
  /** Elements, or a function that draws a scrolling list with the properties it is given. */
  children?: ReactNode | ((body: ScreenBody) => ReactNode);
  /** Lets the body scroll. Off where nothing scrolls, or where a part of the content does. */
  useScroll?: boolean;
  contentContainerStyle?: StyleProp<ViewStyle>;
  /** Stands at the bottom, over everything. */
  footer?: ReactNode;
  scrollRef?: (body: ScrollView | null) => void;
  ref?: Ref<ScreenHandle>;
};

type BodyProps = Pick<ScreenFrameProps, 'testID' | 'children' | 'useScroll' | 'contentContainerStyle' | 'scrollRef'> & {
  /** Keeps the content clear of header and system bars. */
  insets: StyleProp<ViewStyle>;
  onScroll?: (offset: number) => void;
  /** Stands above the children. */
  heading?: ReactNode;
  scrollViewProps?: ScrollViewProps;
  handle: Ref<ScrollView>;
  disableKeyboardAvoidingView?: boolean;
};

/** The part of a screen that scrolls under its header, and ends where the keyboard begins. */
export function Body({ disableKeyboardAvoidingView = false, ...content }: BodyProps) {
  return (
    <KeyboardAvoidingView behavior="padding" enabled={!disableKeyboardAvoidingView} style={StyleSheet.absoluteFill}>
      {/* The view above makes room for the keyboard by padding, which absolutely placed content ignores: this one
          keeps it clear. */}
      <View style={styles.fill}>
        <Content {...content} />
      </View>
    </KeyboardAvoidingView>
  );
}

function Content({
  testID,
  children,
  useScroll = true,
  contentContainerStyle,
  scrollRef,
  insets,
  onScroll,
  heading,
  scrollViewProps,
  handle,
}: BodyProps) {
  const contentStyle = [insets, contentContainerStyle];
  const scrolling = {
    testID,
    scrollEventThrottle: 32,
    onScroll:
      onScroll &&
      (({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        isHidden(nativeEvent.layoutMeasurement) || onScroll(nativeEvent.contentOffset.y)),
  };
  if (typeof children === 'function')
    return children({ ...scrolling, style: styles.scroller, contentContainerStyle: contentStyle });
  if (!useScroll)
    return (
      <View testID={testID} style={[styles.fill, contentStyle]}>
        {heading}
        {children}
      </View>
    );
  return (
    <ScrollView
      bounces={false}
      keyboardShouldPersistTaps="handled"
      keyboardDismissMode="interactive"
      {...scrollViewProps}
      {...scrolling}
      ref={(body) => {
        if (typeof handle === 'function') handle(body);
        else if (handle) handle.current = body;
        scrollRef?.(body);
      }}
      style={styles.scroller}
      contentContainerStyle={contentStyle}
    >
      {heading}
      {children}
    </ScrollView>
  );
}

/** The ref of the scrolling body. Through `ref` the screen's owner can scroll the body to its top. */
export function useBody(ref?: Ref<ScreenHandle>) {
  const body = useRef<ScrollView>(null);
  useImperativeHandle(ref, () => ({ scrollToTop: () => body.current?.scrollTo({ x: 0, y: 0, animated: true }) }));
  return body;
}

/** A line of the header. Its text grows only a little with the system's font size, since the header doesn't grow. */
export const HeaderLine = (props: LabelProps & { text?: LabelText }) => (
  <Label {...props} numberOfLines={1} maxFontSizeMultiplier={1.2} />
);

export const Footer = ({ children, isOverHeader = false }: { children: ReactNode; isOverHeader?: boolean }) =>
  children ? (
    <View pointerEvents="box-none" style={[styles.footer, isOverHeader && styles.over]}>
      {children}
    </View>
  ) : null;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  scroller: { ...StyleSheet.absoluteFill, ...belowHeader(Metrics.headerHeight) },
  footer: { ...StyleSheet.absoluteFill, justifyContent: 'flex-end' },
  over: { zIndex: 1 },
});
