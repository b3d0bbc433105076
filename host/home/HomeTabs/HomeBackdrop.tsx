import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { Image } from '../../kit/Image';

/** What shows until the picture has loaded: the app's own picture at first, then the last one that did. */
let placeholder: { title: string } | { uri: string } = { title: 'defaultBackground' };

export function HomeBackdrop({ uri }: { uri?: string }) {
  const [loaded, setLoaded] = useState<string>();
  const show = () => {
    if (!uri) return;
    placeholder = { uri };
    setLoaded(uri);
  };
  return (
    <>
      {uri ? <Image uri={uri} priority="high" resizeMode="cover" style={styles.fill} onLoad={show} /> : null}
      {!uri || loaded !== uri ? <Image {...placeholder} resizeMode="cover" style={styles.fill} /> : null}
    </>
  );
}

const styles = StyleSheet.create({ fill: { ...StyleSheet.absoluteFill } });
