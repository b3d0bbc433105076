import { View } from 'react-native';
import { Button } from '../../kit/Button';
import { elevation } from '../../kit/elevation';
import type { LabelText } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';
import { themed } from '../../kit/theme';

type Way = { label: LabelText; onPress: () => void };

/** The ways to a branch, always at hand. */
export function BranchFooter({ call, directions }: { call?: Way | false; directions?: Way | false }) {
  const styles = useStyles();
  if (!call && !directions) return null;
  return (
    <View style={styles.bar}>
      {call && <Button flex icon="phone" {...call} />}
      {directions && <Button flex secondary icon="navigation" {...directions} />}
    </View>
  );
}

/** What the content above has to leave free. */
export const FOOTER_HEIGHT = 44 + 2 * Metrics.space2x + Metrics.bottomSpacing;

const useStyles = themed((colors) => ({
  bar: {
    flexDirection: 'row',
    gap: Metrics.space2x,
    padding: Metrics.space2x,
    paddingBottom: Metrics.space2x + Metrics.bottomSpacing,
    backgroundColor: colors.white,
    ...elevation(3),
  },
}));
