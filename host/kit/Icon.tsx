import Feather from '@expo/vector-icons/Feather';
import type { ComponentProps } from 'react';
import { Animated, type StyleProp, type TextStyle } from 'react-native';

const AnimatedFeather = Animated.createAnimatedComponent(Feather);

export type IconName = ComponentProps<typeof Feather>['name'];

type Props = Omit<ComponentProps<typeof Feather>, 'name' | 'style'> & {
  /** A name from the server may be unknown: nothing is drawn then. */
  name: IconName | (string & {});
  style?: StyleProp<TextStyle> | Animated.WithAnimatedValue<StyleProp<TextStyle>>;
  animated?: boolean;
  font?: 'feather';
};

/** A glyph. It only goes with a text or a label, so screen readers pass over it. */
export function Icon({ name, animated = false, font: _, style, ...props }: Props) {
  if (!Object.hasOwn(Feather.glyphMap, name)) return null;
  const shared = { ...props, name: name as IconName, 'aria-hidden': true };
  return animated ? (
    <AnimatedFeather {...shared} style={style} />
  ) : (
    <Feather {...shared} style={style as StyleProp<TextStyle>} />
  );
}
