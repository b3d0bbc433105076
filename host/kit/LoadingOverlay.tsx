import { StyleSheet, View } from 'react-native';
import { colors } from './colors';
import { Loader } from './Loader';

/** Covers its parent, and takes its touches, while something is sent or fetched. */
export function LoadingOverlay() {
  return (
    <View style={styles.cover}>
      <Loader />
    </View>
  );
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    zIndex: 100,
    elevation: 100,
    justifyContent: 'center',
    backgroundColor: colors.translucentWhite,
  },
});
