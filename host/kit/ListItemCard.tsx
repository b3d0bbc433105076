/*
 * Draws one card of a list: a framed number at the left, labelled rows beside it and an icon at
 * the end. Pressing is optional at two levels, for the main part as a whole and for single rows.
 * Children go below that part and outside its touch area, so pressing them doesn't trigger the
 * card's own handler.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from './colors';
import { elevation } from './elevation';
import { FittedText } from './FittedText';
import { Icon, type IconName } from './Icon';
import { metrics } from './metrics';
import { Text, type Words } from './Text';
import { Touchable } from './Touchable';

/**
 * `key` just identifies the row for React and is taken off before the rest is passed on to be
 * drawn.
 */
type Row = { key: string; heading?: Words; label?: Words; onPress?: () => void };

type Props = {
  /** Names the highlighted value. */
  heading: Words;
  headingLabel: string;
  items: Row[];
  onPress?: () => void;
  /** Whether the highlighted value is drawn small, as by itself only one of 8 or more characters is. */
  isLong?: boolean;
  /**
   * The font size used in place of the usual 20 when the value counts as long.
   */
  longLabelSize?: number;
  /**
   * Leaving it out gives the three dots; null draws no icon, since a default replaces undefined
   * alone.
   */
  icon?: IconName | null;
  /** Below the rows, inside the card. */
  children?: ReactNode;
};

/**
 * Counts every character, separators too: "1234567" has 7 and stays large, "1234-567" has 8 and is
 * drawn small.
 */
export const isLongNumber = (number: string): boolean => number.length >= 8;

/** A card of a list: a highlighted number with labelled rows beside it. */
export function ListItemCard({
  heading,
  headingLabel,
  items,
  onPress,
  isLong = isLongNumber(headingLabel),
  longLabelSize = 12,
  icon = 'more-vertical',
  children,
}: Props) {
  // Built once and then put in either a touchable or a plain view, so the card looks the same
  // whether or not it can be pressed.
  const main = (
    <>
      <View style={styles.frame}>
        <Text style={styles.caption}>{heading}</Text>
        <FittedText style={[styles.number, isLong && { fontSize: longLabelSize }]}>{headingLabel}</FittedText>
      </View>
      <View style={styles.rows}>
        {items.map(({ key, ...row }) => (
          <LabelledRow key={key} {...row} />
        ))}
      </View>
      {icon && <Icon name={icon} style={styles.icon} />}
    </>
  );
  return (
    <View style={[styles.card, elevation(2)]}>
      {onPress ? (
        <Touchable onPress={onPress} style={styles.main}>
          {main}
        </Touchable>
      ) : (
        <View style={styles.main}>{main}</View>
      )}
      {children}
    </View>
  );
}

function LabelledRow({ heading, label, onPress }: Omit<Row, 'key'>) {
  // A row without a label is left out along with its heading, so callers may pass rows whose value
  // is missing.
  if (!label) return null;
  const texts = (
    <>
      {heading ? <Text style={styles.caption}>{heading}</Text> : null}
      <Text style={styles.label}>{label}</Text>
    </>
  );
  return onPress ? <Touchable onPress={onPress}>{texts}</Touchable> : <View>{texts}</View>;
}

/**
 * The frame keeps 30% of the width and the rows take what the icon and the gaps leave.
 */
const styles = StyleSheet.create({
  card: {
    marginHorizontal: metrics.space2x,
    marginVertical: metrics.space1x,
    borderRadius: metrics.radius3x,
    backgroundColor: colors.white,
  },
  main: { flexDirection: 'row', alignItems: 'center', gap: metrics.space2x, padding: metrics.space2x },
  frame: {
    width: '30%',
    minHeight: 72,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
    padding: metrics.space1x,
    borderRadius: metrics.radius3x,
    borderWidth: 1,
    borderColor: colors.primary2Color,
    backgroundColor: colors.primaryColorDark,
  },
  rows: { flex: 1, gap: metrics.space1x },
  caption: { fontSize: 12, color: colors.textGrey },
  number: { fontSize: 20, fontWeight: '600', color: colors.buttonPrimary },
  label: { marginTop: 2, fontSize: metrics.fontDescription, fontWeight: '500', color: colors.textBlack },
  icon: { fontSize: 20, color: colors.textGreyLight },
});
