import { useAnimated } from '../../platform/animate';
import { Glyph, type GlyphName, Label, type LabelText } from './Label';
import { Metrics } from './metrics';
import { textSize } from './Text';
import { Touchable, type TouchableProps } from './Touchable';
import { themed, usePalette } from './theme';

type Props = Omit<TouchableProps, 'style' | 'children' | 'onPress' | 'animated'> & {
  onPress: () => void;
  label: LabelText;
  icon?: GlyphName;
  /** "reverse" stands on a dark ground. */
  type?: 'default' | 'reverse';
  filled?: boolean;
  disabled?: boolean;
  /** Grows a little when it is filled. */
  animated?: boolean;
  miniButton?: boolean;
  flex?: boolean;
};

/** An outlined pill, for the lesser things to do and for choices that are on or off. */
export function OutlinePillButton({
  label,
  icon,
  type = 'default',
  filled = false,
  disabled = false,
  animated = false,
  miniButton = false,
  flex = false,
  ...props
}: Props) {
  const styles = useStyles();
  const { white, accentColor, transparent } = usePalette();
  // An empty pill is filled with white, since the accent colour is hard to read on a grey page.
  const [line, fill, rest] = type === 'reverse' ? [white, white, transparent] : [accentColor, accentColor, white];
  const ink = { color: !filled ? line : type === 'reverse' ? accentColor : white };
  const scale = useAnimated(animated && filled ? 1.1 : 1, 400);
  return (
    <Touchable
      {...props}
      animated
      disabled={disabled}
      hitSlop={miniButton ? { top: 8, bottom: 8 } : undefined}
      style={[
        styles.pill,
        miniButton && styles.mini,
        flex && styles.flex,
        disabled && styles.disabled,
        { borderColor: line, backgroundColor: filled ? fill : rest, transform: [{ scale }] },
      ]}
    >
      <Glyph name={icon} style={[styles.icon, miniButton && styles.miniIcon, ink]} />
      <Label text={label} numberOfLines={1} style={[styles.label, miniButton && styles.miniLabel, ink]} />
    </Touchable>
  );
}

const useStyles = themed(() => ({
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.space1x,
    minHeight: 44,
    paddingHorizontal: Metrics.space3x,
    borderWidth: 1,
    borderRadius: 22,
  },
  mini: { minHeight: 0, paddingVertical: Metrics.space1x, paddingHorizontal: Metrics.space2x },
  flex: { flex: 1 },
  disabled: { opacity: 0.5 },
  icon: { fontSize: 16 },
  miniIcon: { fontSize: 12 },
  label: { flexShrink: 1, fontSize: textSize.text, fontWeight: '500' },
  miniLabel: { fontSize: textSize.body },
}));
