import { Animated, StyleSheet, View } from 'react-native';
import { useLoopingProgress } from '../../kit/SkeletonLoader';
import { usePalette } from '../../kit/theme';

/** Stands in for a text that is still loading. Only a theme that names their colour makes the bars visible. */
export function Bars() {
  const progress = useLoopingProgress();
  const { primaryDark } = usePalette() as Record<string, string>;
  const opacity = progress.interpolate({ inputRange: [0, 1], outputRange: [0.5, 1], extrapolate: 'clamp' });
  return (
    <View aria-hidden style={styles.bars}>
      {[0, 1, 2, 3].map((bar) => (
        <Animated.View key={bar} style={[styles.bar, { opacity, backgroundColor: primaryDark }]} />
      ))}
    </View>
  );
}

const styles = StyleSheet.create({ bars: { gap: 10 }, bar: { height: 10, width: '100%', borderRadius: 5 } });
