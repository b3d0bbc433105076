import type { ReactNode } from 'react';
import { Animated, StyleSheet, type TextStyle, View } from 'react-native';
import { useAnimated } from '../../platform/animate';
import { colors } from './colors';
import { Icon } from './Icon';
import { metrics } from './metrics';
import { Touchable } from './Touchable';

type Props = {
  active: boolean;
  /** Without it the box only marks what stands around it. */
  onPress?: () => void;
  label?: (props: { style: TextStyle }) => ReactNode;
  shape?: 'circle' | 'square';
  /** Names a box without a label of its own. */
  accessibilityLabel?: string;
  testID?: string;
};

export function CheckBox({ active, onPress, label, shape = 'circle', ...props }: Props) {
  const mark = useAnimated(active ? 1 : 0, 400);
  return (
    <Touchable
      {...props}
      accessibilityRole="checkbox"
      aria-checked={active}
      tabIndex={onPress ? 0 : -1}
      onPress={onPress}
      style={styles.row}
    >
      <View style={[styles.box, shape === 'square' && styles.square, active && styles.active]}>
        <Animated.View style={{ opacity: mark, transform: [{ scale: mark }] }}>
          <Icon name="check" style={styles.mark} />
        </Animated.View>
      </View>
      {label && <View style={styles.label}>{label({ style: active ? styles.activeText : styles.text })}</View>}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: metrics.space2x, minWidth: 44, minHeight: 44 },
  box: {
    width: 20,
    height: 20,
    borderRadius: 10,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1.5,
    borderColor: colors.checkboxBackground,
    backgroundColor: colors.white,
  },
  square: { borderRadius: metrics.radius2x },
  active: { borderColor: colors.accentColor, backgroundColor: colors.accentColor },
  mark: { fontSize: 16, color: colors.white },
  label: { flexShrink: 1, flexGrow: 1 },
  text: { fontSize: metrics.fontInput, color: colors.textBlack },
  activeText: { fontSize: metrics.fontInput },
});
