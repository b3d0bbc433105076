import { useEffect, useRef } from 'react';
import { Animated, StyleSheet } from 'react-native';
import { animate } from '../../kit/animate';
import { Image } from '../../kit/Image';

/** What shows until the picture has loaded: the app's own picture at first, then the last one that did. */
let placeholder: { title: string } | { uri: string } = { title: 'defaultBackground' };

export function HomeBackdrop({ uri }: { uri?: string }) {
  const cover = useRef(new Animated.Value(1)).current;
  const over = useRef(placeholder);
  // biome-ignore lint/correctness/useExhaustiveDependencies: another picture is covered until it has loaded
  useEffect(() => cover.setValue(1), [uri]);
  const uncover = () => {
    if (uri) placeholder = { uri };
    animate(cover, 0, 300).start(({ finished }) => {
      if (finished) over.current = placeholder;
    });
  };
  return (
    <>
      {uri ? <Image uri={uri} priority="high" resizeMode="cover" style={styles.fill} onLoad={uncover} /> : null}
      <Animated.View style={[styles.fill, { opacity: cover }]} pointerEvents="none">
        <Image {...over.current} resizeMode="cover" style={styles.fill} />
      </Animated.View>
    </>
  );
}

const styles = StyleSheet.create({ fill: { ...StyleSheet.absoluteFill } });
