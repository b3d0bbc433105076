import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet } from 'react-native';
import { usePalette } from '../../kit/theme';

/** What a car stands on. */
export function Floor() {
  const { screenBackground, primary1Color } = usePalette();
  return (
    <LinearGradient
      pointerEvents="none"
      colors={[screenBackground, primary1Color, screenBackground]}
      locations={[0, 0.55, 1]}
      style={styles.floor}
    />
  );
}

const styles = StyleSheet.create({ floor: { position: 'absolute', top: '30%', right: 0, bottom: 0, left: 0 } });
