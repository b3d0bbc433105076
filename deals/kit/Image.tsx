import {
  type ImageContentFit,
  type ImageSource,
  Image as Picture,
  ImageBackground as PictureBackground,
  type ImageProps as PictureProps,
} from 'expo-image';
import { type ReactNode, useState } from 'react';
import { Animated } from 'react-native';
import { BundledImages, type ImageTitle } from '../images';
import { useRemoteImage } from './theme';

const AnimatedPicture = Animated.createAnimatedComponent(Picture);

const fits: Record<string, ImageContentFit> = {
  contain: 'contain',
  cover: 'cover',
  stretch: 'fill',
  center: 'scale-down',
  none: 'none',
};

export type ImageProps = Omit<PictureProps, 'source' | 'resizeMode' | 'style'> & {
  style?: PictureProps['style'] | Animated.WithAnimatedValue<PictureProps['style']>;
  uri?: string | null;
  /** A picture of the configuration, else one that comes with the SDK; also what stands in for a `uri` that fails. */
  title?: ImageTitle | (string & {});
  resizeMode?: keyof typeof fits;
  /** Behind the children. */
  background?: boolean;
  /** The style may hold animated values. */
  animated?: boolean;
  children?: ReactNode;
};

export function Image({
  uri,
  title,
  resizeMode = 'contain',
  background = false,
  animated = false,
  style,
  onError,
  ...props
}: ImageProps) {
  const name = title ?? 'logoThumb';
  const [failed, setFailed] = useState<string[]>([]);
  const remote = useRemoteImage(name);
  const bundled = Object.hasOwn(BundledImages, name) ? BundledImages[name as ImageTitle] : undefined;

  // A broken address leaves its place empty, unless the caller named what to show there.
  const addresses = [uri, (!uri || title) && remote].filter((address) => typeof address === 'string' && address !== '');
  const address = (addresses as string[]).find((one) => !failed.includes(one));
  const source = address ? { uri: address } : uri && !title ? { uri } : bundled;
  if (!source) return null;

  const shared = {
    accessibilityLabel: '', // without a text of its own a picture is decoration
    contentFit: fits[resizeMode],
    ...props,
    source,
    style: style as never,
    onError: (event: Parameters<NonNullable<typeof onError>>[0]) => {
      if (address) setFailed((before) => [...before, address]);
      onError?.(event);
    },
  };
  if (background) return <PictureBackground {...shared} />;
  return animated ? <AnimatedPicture {...shared} /> : <Picture {...shared} />;
}

/** Fetches pictures ahead of their display, the more urgent ones first. */
export function preloadImages(sources: (ImageSource & { priority?: 'low' | 'normal' | 'high' })[]): void {
  const rank = { high: 0, normal: 1, low: 2 };
  const ordered = [...sources].sort((a, b) => rank[a.priority ?? 'normal'] - rank[b.priority ?? 'normal']);
  const addresses = ordered.flatMap(({ uri }) => uri ?? []);
  if (addresses.length) Picture.prefetch(addresses).catch(() => {});
}
