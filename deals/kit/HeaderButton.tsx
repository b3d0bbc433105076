/*
 * Draws a pressable glyph for a header in one of two looks: bare in the header's foreground
 * colour, or dark on a disc. The message becomes the accessibility label of the touchable, because
 * `Icon` hides the glyph itself from screen readers.
 */
import type { Message } from '../../platform/formattedMessage';
import { useFormattedMessage } from './FormattedMessage';
import { Icon, type IconName } from './Icon';
import { Touchable } from './Touchable';
import { themed } from './theme';

type Props = {
  icon: IconName;
  /** Its name for screen readers. */
  label: Message;
  onPress: () => void;
  /** Draws a disc behind the glyph, for a header without colours. */
  isRound?: boolean;
};

/** A glyph in a header that leads elsewhere. */
export function HeaderButton({ icon, label, onPress, isRound = false }: Props) {
  const styles = useStyles();
  return (
    <Touchable
      ripple
      onPress={onPress}
      accessibilityLabel={useFormattedMessage(label)}
      hitSlop={isRound ? 4 : 0}
      style={isRound ? styles.round : styles.button}
    >
      <Icon name={icon} style={isRound ? styles.darkGlyph : styles.glyph} />
    </Touchable>
  );
}

/**
 * Both looks answer to touches over 44 by 44: the disc is 36 wide and its `hitSlop` adds 4 on
 * either side, 36 + 4 + 4 = 44. A change of the disc's size needs a new `hitSlop` and a radius of
 * half the side.
 */
const useStyles = themed((colors) => ({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center', borderRadius: 22 },
  round: {
    width: 36,
    height: 36,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: 18,
    backgroundColor: colors.primary2Color,
  },
  darkGlyph: { fontSize: 18, color: colors.textBlack },
  glyph: { fontSize: 20, color: colors.headerForeground },
}));
