import {
  type ImageContentFit,
  type ImageProps,
  type ImageSource,
  Image as Picture,
  ImageBackground as PictureBackground,
} from 'expo-image';
import { type ReactNode, useEffect, useState } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { type ImageTitle, images } from '../images';

const AnimatedPicture = Animated.createAnimatedComponent(Picture);

const fits: Record<string, ImageContentFit> = {
  contain: 'contain',
  cover: 'cover',
  stretch: 'fill',
  center: 'scale-down',
  none: 'none',
};

type Props = Omit<ImageProps, 'source' | 'resizeMode' | 'style'> & {
  style?: ImageProps['style'] | Animated.WithAnimatedValue<ImageProps['style']>;
  /** A picture shipped with the app; beside `uri`, what shows until that has loaded. */
  title?: ImageTitle | (string & {});
  uri?: string;
  resizeMode?: keyof typeof fits;
  /** Behind the children. */
  background?: boolean;
  animated?: boolean;
  preloadImages?: ImageSource[];
  local?: boolean;
  children?: ReactNode;
};

export function Image({ title, uri = '', preloadImages, local: _, ...props }: Props) {
  const [loaded, setLoaded] = useState('');
  const shipped = title && Object.hasOwn(images, title) ? images[title as ImageTitle] : undefined;
  const isWaiting = Boolean(shipped && uri) && loaded !== `${title} ${uri}`;

  useEffect(() => {
    const addresses = preloadImages?.flatMap((source) => source.uri ?? []);
    if (addresses?.length) Picture.prefetch(addresses).catch(() => {});
  }, [preloadImages]);

  if (!uri && !shipped) return null;
  if (!isWaiting) return <Drawn {...props} source={uri ? { uri } : shipped} />;
  return (
    <>
      <Drawn {...props} source={shipped} />
      <Remote key={uri} uri={uri} priority={props.priority} onLoaded={() => setLoaded(`${title} ${uri}`)} />
    </>
  );
}

/** Loads a picture unseen and tells when it is there. One that fails leaves the shipped picture in its place. */
function Remote({ uri, priority, onLoaded }: { uri: string; priority: Props['priority']; onLoaded: () => void }) {
  const [hasLoaded, setHasLoaded] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: the delay runs once, whoever draws again meanwhile
  useEffect(() => {
    if (!hasLoaded) return;
    const delay = setTimeout(onLoaded, 100);
    return () => clearTimeout(delay);
  }, [hasLoaded]);
  return (
    <Picture source={{ uri }} priority={priority} style={styles.unseen} alt="" onLoad={() => setHasLoaded(true)} />
  );
}

type DrawnProps = Omit<Props, 'title' | 'uri'> & { source: ImageProps['source'] };

function Drawn({ background, animated, resizeMode = 'contain', style, ...props }: DrawnProps) {
  // Without a text of its own a picture is decoration.
  // A browser would drag the picture instead of what it stands in.
  const shared = { accessibilityLabel: '', draggable: false, contentFit: fits[resizeMode], ...props };
  if (background) return <PictureBackground {...shared} style={style as never} />;
  if (animated) return <AnimatedPicture {...shared} style={style as never} />;
  return <Picture {...shared} style={style as ImageProps['style']} />;
}

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, opacity: 0 },
});
