/*
 * Draws a pressable tile with an icon and a label, both in the accent colour while it is active.
 * It keeps no state: the caller passes active and changes it in answer to onPress. With isRadio,
 * assistive technology is told of a radio that is checked or not instead of a button that is
 * pressed or not, and the label is cut to one line instead of three.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { Icon } from '../../kit/Icon';
import { Label, type LabelText } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import type { FilterIcon } from './FilterIcons';

type Props = {
  label: LabelText;
  icon: FilterIcon;
  active: boolean;
  onPress: () => void;
  /**
   * Handed to Touchable; the tile fades to half opacity only if it isn't active, so the current
   * choice stays easy to read in a disabled group.
   */
  disabled?: boolean;
  /** One of several that exclude one another. */
  isRadio?: boolean;
  /**
   * Comes last in the style array, so it can override the tile's own values, such as a minWidth of
   * 100 over the 92 below.
   */
  style?: StyleProp<ViewStyle>;
};

/** A choice with its glyph. */
export function OptionButton({ label, icon, active, onPress, disabled, isRadio = false, style }: Props) {
  const styles = useStyles();
  return (
    <Touchable
      {...(isRadio ? { accessibilityRole: 'radio', 'aria-checked': active } : { 'aria-pressed': active })}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, active && styles.active, disabled && !active && styles.disabled, style]}
    >
      <Icon name={icon.icon} font={icon.font} size={20} style={active ? styles.activeInk : styles.ink} />
      <Label
        text={label}
        numberOfLines={isRadio ? 1 : 3}
        maxFontSizeMultiplier={1.4}
        style={[styles.label, active ? styles.activeInk : styles.ink]}
      />
    </Touchable>
  );
}

const useStyles = themed((colors) => ({
  button: {
    minWidth: 92,
    minHeight: 72,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.space1x,
    paddingHorizontal: Metrics.space1x,
    paddingVertical: Metrics.space2x,
    borderWidth: 1,
    borderColor: colors.primary2Color,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
  },
  active: { borderColor: colors.accentColor },
  disabled: { opacity: 0.5 },
  label: { textAlign: 'center', fontSize: textSize.body, lineHeight: 18, fontWeight: '500' },
  ink: { color: colors.textBlack },
  activeInk: { color: colors.accentColor },
}));
