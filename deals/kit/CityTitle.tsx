/*
 * Draws a header title with a chevron that can be pressed as one, optionally on a translucent
 * pill.
 */
import { View } from 'react-native';
import { Icon } from './Icon';
import { Label, type LabelProps, type LabelText } from './Label';
import { Metrics } from './metrics';
import { Touchable } from './Touchable';
import { themed } from './theme';

type Props = Pick<LabelProps, 'style'> & { text: LabelText; onPress: () => void; isPill?: boolean };

/** The city in a header, which leads to the choice of another one. */
export function CityTitle({ text, style, onPress, isPill }: Props) {
  const styles = useStyles();
  return (
    <View accessibilityRole="header" style={styles.heading}>
      <Touchable hitSlop={4} onPress={onPress} style={[styles.city, isPill && styles.pill]}>
        <Label text={text} numberOfLines={1} maxFontSizeMultiplier={1.2} style={[style, styles.name]} />
        <Icon name="chevron-down" style={style} />
      </Touchable>
    </View>
  );
}

/**
 * `maxWidth` on both boxes and `flexShrink` on the name make a long name get cut short instead of
 * pushing the chevron out. The pill is only 36 high, but the `hitSlop` of 4 above and below brings
 * its touch area to 44.
 */
const useStyles = themed(() => ({
  heading: { maxWidth: '100%' },
  city: { flexDirection: 'row', alignItems: 'center', gap: Metrics.space1x, maxWidth: '100%', minHeight: 44 },
  pill: {
    minHeight: 36,
    paddingHorizontal: Metrics.space2x,
    borderRadius: 18,
    backgroundColor: 'rgba(255, 255, 255, 0.16)',
  },
  name: { flexShrink: 1 },
}));
