import { type ImageSource, Image as Picture } from 'expo-image';
import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Picture as Drawn, type PictureProps } from '../../platform/Picture';
import { type ImageTitle, images } from '../images';

type Props = Omit<PictureProps, 'source'> & {
  /** A picture shipped with the app; beside `uri`, what shows until that has loaded. */
  title?: ImageTitle | (string & {});
  uri?: string;
  preloadImages?: ImageSource[];
  local?: boolean;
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

const styles = StyleSheet.create({
  unseen: { position: 'absolute', width: 1, height: 1, opacity: 0 },
});
