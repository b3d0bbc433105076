/*
 * Paints a band of the palette's primary colour over the lower 70% of its parent, fullest at 55%
 * of its own height, and lets touches pass through.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { usePalette, withoutInk } from '../../kit/theme';

/** What a car stands on. */
export function Floor() {
  const { primary1Color } = usePalette();
  const edge = withoutInk(primary1Color);
  return (
    <LinearGradient
      pointerEvents="none"
      colors={[edge, primary1Color, edge]}
      locations={[0, 0.55, 1]}
      style={styles.floor}
    />
  );
}

const styles = StyleSheet.create({ floor: { position: 'absolute', top: '30%', right: 0, bottom: 0, left: 0 } });
