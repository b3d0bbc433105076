import { LinearGradient } from 'expo-linear-gradient';
import { Metrics } from './metrics';
import { useTemplate } from './templateLoader';
import { themed, usePalette } from './theme';

/** Carries the header's colours on behind the first things of a screen. */
export function HeaderTail({ height }: { height: number }) {
  const styles = useStyles();
  const { headerBackground, headerBackgroundDark } = usePalette();
  if (useTemplate('screen') === 'dovrin') return null; // the header of this variant has no colours
  return (
    <LinearGradient
      pointerEvents="none"
      start={{ x: 0, y: 0 }}
      end={{ x: 1, y: 0 }} // the header's lower edge has the same colours
      colors={[headerBackground, headerBackgroundDark]}
      style={[styles.tail, { height }]}
    />
  );
}

const useStyles = themed(() => ({
  tail: {
    position: 'absolute',
    top: Metrics.headerHeight - 1,
    left: 0,
    right: 0,
    borderBottomLeftRadius: 28,
    borderBottomRightRadius: 28,
  },
}));
