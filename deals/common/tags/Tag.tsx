import { type StyleProp, View, type ViewStyle } from 'react-native';
import { Glyph, type GlyphName, Label, type LabelText } from '../../kit/Label';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { type Palette, themed, usePalette } from '../../kit/theme';

type TagType = 'normal' | 'danger' | 'open' | 'active' | 'accent';

const looks: Record<TagType, [ground: keyof Palette, ink: keyof Palette]> = {
  normal: ['primaryColorDark', 'textBlack'],
  danger: ['errorBackground', 'white'],
  open: ['successBackground', 'white'],
  active: ['primaryColor', 'textBlack'],
  accent: ['accentColor', 'accentColorReverse'],
};

type Props = { label?: LabelText; icon?: GlyphName; type?: TagType; style?: StyleProp<ViewStyle> };

/** A word or two about what it stands beside. */
export function Tag({ label, icon, type = 'normal', style }: Props) {
  const styles = useStyles();
  const colors = usePalette();
  const [ground, ink] = looks[type];
  const color = colors[ink];
  return (
    <View style={[styles.tag, { backgroundColor: colors[ground] }, style]}>
      <Glyph name={icon} style={[styles.icon, { color }]} />
      <Label text={label} numberOfLines={1} maxFontSizeMultiplier={1.3} style={[styles.label, { color }]} />
    </View>
  );
}

const useStyles = themed(() => ({
  tag: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 3,
    paddingVertical: 2,
    paddingHorizontal: Metrics.space1x,
    borderRadius: Metrics.radius2x,
  },
  icon: { fontSize: 12 },
  label: { flexShrink: 1, fontSize: textSize.caption, lineHeight: 16, fontWeight: '600' },
}));
