/*
 * Draws a pressable row of an optional icon and a label, whose look is put together from
 * independent boolean flags. Each flag that is on adds one style to a list in which later entries
 * win, and `buttonStyle` comes last, so a caller can override any of them. The remaining props
 * pass straight to `Touchable`.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import { useFittedText } from '../../platform/screen/fittedText';
import { elevation } from './elevation';
import { Glyph, type GlyphName, Label, type LabelText } from './Label';
import { Metrics } from './metrics';
import { textSize } from './Text';
import { Touchable, type TouchableProps } from './Touchable';
import { themed } from './theme';

/**
 * `style` is left out because callers style the button through `buttonStyle`, and `onPress` is
 * declared anew to make it required and free of arguments.
 */
type Props = Omit<TouchableProps, 'style' | 'onPress' | 'animated'> & {
  onPress: () => void;
  label: LabelText;
  icon?: GlyphName;
  /** Filled in grey. */
  primary?: boolean;
  /** Filled in the accent colour: the one thing to do on a screen. */
  secondary?: boolean;
  /** Outlined in the accent colour. */
  active?: boolean;
  disabled?: boolean;
  /**
   * On unless a caller turns it off, unlike the other flags.
   */
  elevated?: boolean;
  /** Takes the free width of its row. */
  flex?: boolean;
  buttonStyle?: StyleProp<ViewStyle>;
};

export function Button({
  label,
  icon,
  primary = false,
  secondary = false,
  active = false,
  disabled = false,
  elevated = true,
  flex = false,
  buttonStyle,
  ...props
}: Props) {
  const styles = useStyles();
  // Colours the icon and the label alike, and `active` wins over `secondary`. With neither flag
  // this is false, which a style list skips, so both keep their own base colours.
  const ink = active ? styles.activeInk : secondary && styles.secondaryInk;
  return (
    <Touchable
      {...props}
      disabled={disabled}
      style={[
        styles.button,
        flex && styles.flex,
        primary && styles.primary,
        secondary && styles.secondary,
        active && styles.active,
        disabled && styles.disabled,
        elevated && elevation(2),
        buttonStyle,
      ]}
    >
      <Glyph name={icon} style={[styles.icon, ink]} />
      <Label text={label} {...useFittedText()} style={[styles.label, ink]} />
    </Touchable>
  );
}

const useStyles = themed((colors) => ({
  button: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    minHeight: 44,
    paddingVertical: Metrics.space1x,
    paddingHorizontal: Metrics.space2x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
  },
  flex: { flex: 1 },
  primary: { backgroundColor: colors.primary1Color },
  secondary: { backgroundColor: colors.accentColor },
  active: { borderWidth: 1, borderColor: colors.accentColor },
  disabled: { opacity: 0.5 },
  icon: { marginRight: Metrics.space1x, fontSize: 14, color: colors.black },
  label: { flexShrink: 1, fontSize: textSize.text, fontWeight: '500', color: colors.primary3Color },
  secondaryInk: { color: colors.white },
  activeInk: { color: colors.accentColor },
}));
