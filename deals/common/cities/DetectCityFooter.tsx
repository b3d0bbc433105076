import { View } from 'react-native';
import { Button } from '../../kit/Button';
import type { LabelText } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';
import { themed } from '../../kit/theme';

/** Offers to find the city by the device's position, below the cities to choose from. */
export function DetectCityFooter({ label, onPress }: { label: LabelText; onPress: () => void }) {
  const styles = useStyles();
  return (
    <View style={styles.footer}>
      <Button secondary label={label} onPress={onPress} />
    </View>
  );
}

const useStyles = themed((colors) => ({
  footer: {
    padding: Metrics.space2x,
    paddingBottom: Metrics.space2x + Metrics.bottomSpacing,
    borderTopWidth: 1,
    borderTopColor: colors.primary1Color,
    backgroundColor: colors.white,
  },
}));
