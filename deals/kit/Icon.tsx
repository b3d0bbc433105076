import Feather from '@expo/vector-icons/Feather';
import SimpleLineIcons from '@expo/vector-icons/SimpleLineIcons';
import type { ComponentProps } from 'react';
import { Animated, type StyleProp, type TextStyle } from 'react-native';

const AnimatedFeather = Animated.createAnimatedComponent(Feather);
const AnimatedSimpleLine = Animated.createAnimatedComponent(SimpleLineIcons);

export type IconName = ComponentProps<typeof Feather>['name'];

type Props = Omit<ComponentProps<typeof Feather>, 'name' | 'style'> & {
  /** A name from the server may be unknown: nothing is drawn then. */
  name: IconName | (string & {});
  font?: 'feather' | 'simpleLine';
  /** The style may hold animated values. */
  animated?: boolean;
  style?: StyleProp<TextStyle> | Animated.WithAnimatedValue<StyleProp<TextStyle>>;
};

/** A glyph. It only goes with a text or a label, so screen readers pass over it. */
export function Icon({ name, font = 'feather', animated = false, ...props }: Props) {
  const isFeather = font === 'feather';
  if (!Object.hasOwn((isFeather ? Feather : SimpleLineIcons).glyphMap, name)) return null;
  const plain = isFeather ? Feather : SimpleLineIcons;
  const Glyph = (animated ? (isFeather ? AnimatedFeather : AnimatedSimpleLine) : plain) as typeof Feather;
  return <Glyph {...(props as object)} name={name as IconName} aria-hidden />;
}
