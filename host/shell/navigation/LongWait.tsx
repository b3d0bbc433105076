import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { colors } from '../../kit/colors';

/** Nothing at first: most waits are too short to be told. */
export function LongWait() {
  const [isLong, setIsLong] = useState(false);
  useEffect(() => {
    const timer = setTimeout(setIsLong, 400, true);
    return () => clearTimeout(timer);
  }, []);
  return isLong && <ActivityIndicator size="large" color={colors.accentColor} style={styles.page} />;
}

const styles = StyleSheet.create({ page: { flex: 1 } });
