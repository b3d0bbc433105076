/*
 * Draws up to two arrow buttons in a column at the right edge and reports a press as a step of 1
 * or -1. Which buttons show, and what a step leads to, is left to the caller.
 */
import { View } from 'react-native';
import { useFormattedMessage } from '../../../kit/FormattedMessage';
import { Icon, type IconName } from '../../../kit/Icon';
import { Metrics } from '../../../kit/metrics';
import { Touchable } from '../../../kit/Touchable';
import { themed } from '../../../kit/theme';
import { messages } from './messages';

type Props = {
  showUp: boolean;
  showDown: boolean;
  /** Given the number of pages to move. */
  onPress: (step: 1 | -1) => void;
};

/** The way to places farther away, and back. */
export function MoreButtons({ showUp, showDown, onPress }: Props) {
  const styles = useStyles();
  const farther = useFormattedMessage(messages.farther);
  const nearer = useFormattedMessage(messages.nearer);
  // Stands below the two label hooks, since React needs the same hooks in each render.
  if (!showUp && !showDown) return null;
  // The button shows nothing but an icon, so the label is what a screen reader has to go by.
  const button = (icon: IconName, label: string, step: 1 | -1) => (
    <Touchable accessibilityLabel={label} onPress={() => onPress(step)} style={styles.button}>
      <Icon name={icon} style={styles.icon} />
    </Touchable>
  );
  return (
    <View style={styles.column}>
      {showUp && button('chevron-up', farther, 1)}
      {showDown && button('chevron-down', nearer, -1)}
    </View>
  );
}

const useStyles = themed((colors) => ({
  column: {
    position: 'absolute',
    top: '45%',
    right: Metrics.space1x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.overlayBlack,
  },
  button: { width: 44, height: 48, alignItems: 'center', justifyContent: 'center' },
  icon: { fontSize: 26, color: colors.white },
}));
