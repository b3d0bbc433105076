/*
 * Draws one row of a radio group: a ring, with a dot in it while active, and a label. It keeps no
 * state, so a press changes nothing until the parent passes a new `active`.
 */
import type { RefObject } from 'react';
import { type ScrollView, StyleSheet, View } from 'react-native';
import { colors } from './colors';
import { metrics } from './metrics';
import { Text, type Words } from './Text';
import { Touchable } from './Touchable';

type Props = {
  active?: boolean;
  onPress?: () => void;
  label?: Words;
  /** The enclosing scroll view, which an active option brings itself into sight of. */
  scroll?: RefObject<ScrollView | null>;
};

export function RadioOption({ active = false, onPress, label, scroll }: Props) {
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={active}
      onPress={onPress}
      onLayout={({ nativeEvent }) => {
        // Runs on layout, so a later change of `active` alone doesn't scroll. The y counts from
        // the row's parent, which therefore has to start at the top of the scrolled content.
        // Taking off 48 leaves room above: a row at 200 scrolls to 152.
        if (active) scroll?.current?.scrollTo({ y: nativeEvent.layout.y - 48, animated: true });
      }}
      style={styles.row}
    >
      <View style={[styles.ring, active && styles.activeRing]}>{active && <View style={styles.dot} />}</View>
      <Text style={styles.label}>{label}</Text>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.space2x,
    minHeight: 48,
    paddingVertical: metrics.space1x,
    paddingHorizontal: metrics.space3x,
  },
  ring: {
    width: 20,
    height: 20,
    borderRadius: 10,
    borderWidth: 2,
    borderColor: colors.checkboxBackground,
    alignItems: 'center',
    justifyContent: 'center',
  },
  activeRing: { borderColor: colors.accentColor },
  dot: { width: 10, height: 10, borderRadius: 5, backgroundColor: colors.accentColor },
  label: { flex: 1, fontSize: metrics.fontInput, color: colors.textBlack },
});
