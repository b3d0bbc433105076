import { memo, type Ref, useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { animate } from '../../platform/animate';
import { colors } from './colors';
import { metrics } from './metrics';
import { Text, type Words } from './Text';

export type ToastHandle = {
  /** Shows a message, or the last one again. */
  show: (message?: Words) => void;
};

type Props = {
  message?: Words;
  /** How long it stays, in milliseconds. */
  delay?: number;
  ref?: Ref<ToastHandle>;
};

/** A short notice at the bottom of a screen. */
export const Toast = memo(function Toast({ message = 'Toast', delay = 3000, ref }: Props) {
  const [shown, setShown] = useState(message);
  const [isVisible, setIsVisible] = useState(false);
  const opacity = useRef(new Animated.Value(0)).current;

  useImperativeHandle(ref, () => ({
    show: (next) => {
      if (next !== undefined) setShown(next);
      setIsVisible(true);
    },
  }));

  // A message that comes while another is shown takes its place and its remaining time.
  // biome-ignore lint/correctness/useExhaustiveDependencies: a sequence runs to its end
  useEffect(() => {
    if (!isVisible) return;
    const sequence = Animated.sequence([animate(opacity, 1, 300), Animated.delay(delay), animate(opacity, 0, 300)]);
    sequence.start(({ finished }) => finished && setIsVisible(false));
    return () => sequence.stop();
  }, [isVisible]);

  return (
    <Animated.View accessibilityLiveRegion="polite" pointerEvents="none" style={[styles.row, { opacity }]}>
      {isVisible && (
        <View style={styles.bubble}>
          <Text style={styles.text}>{shown}</Text>
        </View>
      )}
    </Animated.View>
  );
});

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 56 + metrics.bottomSpacing,
    zIndex: 100,
    elevation: 100,
    alignItems: 'center',
    paddingHorizontal: metrics.space4x,
  },
  bubble: { padding: metrics.space2x, borderRadius: metrics.radius5x, backgroundColor: colors.translucentBlack },
  text: { fontSize: metrics.fontDescription, textAlign: 'center', color: colors.white },
});
