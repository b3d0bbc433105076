import { Image, ImageBackground, type ImageContentFit, type ImageProps, type ImageStyle } from 'expo-image';
import type { ReactNode } from 'react';
import { Animated, type StyleProp } from 'react-native';

const AnimatedImage = Animated.createAnimatedComponent(Image);

const fits = {
  contain: 'contain',
  cover: 'cover',
  stretch: 'fill',
  center: 'scale-down',
  none: 'none',
} satisfies Record<string, ImageContentFit>;

export type PictureProps = Omit<ImageProps, 'resizeMode' | 'style'> & {
  style?: StyleProp<ImageStyle> | Animated.WithAnimatedValue<StyleProp<ImageStyle>>;
  resizeMode?: keyof typeof fits;
  /** Behind the children. */
  background?: boolean;
  /** The style may hold animated values. */
  animated?: boolean;
  children?: ReactNode;
};

/** A picture in any of the forms that both apps' kits draw one in. */
export function Picture({ background, animated, resizeMode = 'contain', style, ...props }: PictureProps) {
  // Without a text of its own a picture is decoration.
  // A browser would drag the picture instead of what it stands in.
  const shared = { accessibilityLabel: '', draggable: false, contentFit: fits[resizeMode], ...props };
  if (background) return <ImageBackground {...shared} style={style as never} />;
  if (animated) return <AnimatedImage {...shared} style={style as never} />;
  return <Image {...shared} style={style as ImageProps['style']} />;
}
