import { type ComponentProps, useState } from 'react';
import {
  Animated,
  type GestureResponderEvent,
  Platform,
  Pressable,
  type PressableStateCallbackType,
  type StyleProp,
  StyleSheet,
  View,
  type ViewStyle,
} from 'react-native';
import { usePalette } from './theme';

const AnimatedPressable = Animated.createAnimatedComponent(Pressable);

export type TouchableProps = Omit<ComponentProps<typeof Pressable>, 'style'> & {
  style?: StyleProp<ViewStyle> | Animated.WithAnimatedValue<StyleProp<ViewStyle>>;
  /** The ripple of an Android press spreads beyond the edges. */
  ripple?: boolean;
  /** The style may hold animated values. */
  animated?: boolean;
  activeOpacity?: number;
  /**
   * Whether a choice that the button switches is on. Browsers read this property; phones get it as the state
   * "selected".
   */
  'aria-pressed'?: boolean;
};

/** Whatever can be pressed: gives way to the finger and tells what it is. */
export function Touchable({
  style,
  ripple = false,
  animated = false,
  activeOpacity = 0.7,
  children,
  ...props
}: TouchableProps) {
  const { rippleColor } = usePalette();
  const [isPressed, setIsPressed] = useState(false);
  const shared = {
    accessibilityRole: 'button' as const,
    accessibilityState: { selected: props['aria-pressed'] },
    android_ripple: { color: rippleColor, borderless: ripple },
    ...props,
    children: Platform.OS === 'web' && props.hitSlop ? withRoom(children, props.hitSlop) : children,
  };
  const clip = Platform.OS === 'android' && !ripple && styles.clip;
  const pressed = { opacity: activeOpacity };
  if (!animated)
    return <Pressable {...shared} style={(state) => [clip, style as StyleProp<ViewStyle>, state.pressed && pressed]} />;
  return (
    <AnimatedPressable
      {...shared}
      onPressIn={(event: GestureResponderEvent) => {
        setIsPressed(true);
        props.onPressIn?.(event);
      }}
      onPressOut={(event: GestureResponderEvent) => {
        setIsPressed(false);
        props.onPressOut?.(event);
      }}
      style={[clip, style as never, isPressed && pressed]}
    />
  );
}

/** Browsers know no `hitSlop`: a child that nobody sees takes the presses around the edges. */
function withRoom(children: TouchableProps['children'], slop: NonNullable<TouchableProps['hitSlop']>) {
  const {
    top = 0,
    right = 0,
    bottom = 0,
    left = 0,
  } = typeof slop === 'number' ? { top: slop, right: slop, bottom: slop, left: slop } : slop;
  const room = <View style={{ position: 'absolute', top: -top, right: -right, bottom: -bottom, left: -left }} />;
  return (state: PressableStateCallbackType) => (
    <>
      {room}
      {typeof children === 'function' ? children(state) : children}
    </>
  );
}

// Without this the ripple fills the corners of a rounded view.
const styles = StyleSheet.create({ clip: { overflow: 'hidden' } });
