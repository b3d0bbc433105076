/*
 * Lays out one pressable line with a mark on the left and a single line of text beside it. The
 * caller decides what the mark is.
 */
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { Label, type LabelText } from './Label';
import { Metrics } from './metrics';
import { textSize } from './Text';
import { Touchable } from './Touchable';
import { themed } from './theme';

/** A line of a search's results, or a way to more of them. */
export function SearchRow({ label, mark, onPress }: { label: LabelText; mark: ReactNode; onPress: () => void }) {
  const styles = useStyles();
  return (
    <Touchable onPress={onPress} style={styles.row}>
      <View style={styles.mark}>{mark}</View>
      <Label text={label} numberOfLines={1} style={styles.label} />
    </Touchable>
  );
}

/**
 * The mark's column is 40 wide whatever stands in it, so the labels of rows with glyphs and with
 * pictures begin at the same place.
 */
const useStyles = themed((colors) => ({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space2x,
    minHeight: 56,
    paddingHorizontal: Metrics.space2x,
  },
  mark: { width: 40, alignItems: 'center' },
  label: { flex: 1, fontSize: textSize.text, fontWeight: '500', color: colors.textBlack },
}));
