import { LinearGradient } from 'expo-linear-gradient';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Appear } from './Appear';
import { elevation } from './elevation';
import { headerGradientProps } from './gradients';
import { Glyph, type GlyphName, Label, type LabelText } from './Label';
import { Metrics } from './metrics';
import { Touchable } from './Touchable';
import { themed } from './theme';

type Props =
  | { label: LabelText; icon?: GlyphName; onPress: () => void; children?: undefined }
  /** Something else than a button. */
  | { label?: undefined; icon?: undefined; onPress?: undefined; children: ReactNode };

/** A box that comes in from the right and stays above the bottom edge of a screen. */
export function GradientFooter({ label, icon, onPress, children }: Props) {
  const styles = useStyles();
  return (
    <View pointerEvents="box-none" style={styles.bar}>
      <Appear from="right" duration={200} style={styles.box}>
        <LinearGradient {...headerGradientProps()} style={StyleSheet.absoluteFill} />
        {children ? (
          <View style={styles.content}>{children}</View>
        ) : (
          <Touchable onPress={onPress} style={styles.content}>
            <Label text={label} numberOfLines={1} style={styles.label} />
            <Glyph name={icon} style={styles.icon} />
          </Touchable>
        )}
      </Appear>
    </View>
  );
}

const useStyles = themed((colors) => ({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: Metrics.bottomSpacing + Metrics.space1x,
    alignItems: 'flex-end',
  },
  box: {
    maxWidth: '100%',
    borderTopLeftRadius: Metrics.radius4x,
    borderBottomLeftRadius: Metrics.radius4x,
    backgroundColor: colors.headerBackground,
    ...elevation(2),
    overflow: 'hidden',
  },
  content: { flexDirection: 'row', alignItems: 'center', minHeight: 44, padding: Metrics.space2x },
  label: { flexShrink: 1, fontSize: 16, fontWeight: '500', color: colors.headerForeground },
  icon: { marginLeft: Metrics.space1x, fontSize: 18, color: colors.headerForeground },
}));
