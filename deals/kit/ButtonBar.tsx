import type { ReactNode } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { elevation } from './elevation';
import { Metrics } from './metrics';
import { themed } from './theme';

type Props = {
  /** Stands out from what scrolls under it. */
  isRaised?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** What to do on a screen, side by side at its foot. */
export function ButtonBar({ isRaised = false, style, children }: Props) {
  const styles = useStyles();
  return <View style={[styles.bar, isRaised && elevation(3), style]}>{children}</View>;
}

const useStyles = themed((colors) => ({
  bar: {
    flexDirection: 'row',
    gap: Metrics.space2x,
    padding: Metrics.space2x,
    paddingBottom: Metrics.space2x + Metrics.bottomSpacing,
    backgroundColor: colors.white,
  },
}));
