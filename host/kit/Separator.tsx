/*
 * Draws a horizontal divider with a formatted message in its middle.
 */
import { StyleSheet, View } from 'react-native';
import { colors } from './colors';
import { FormattedMessage, type Message } from './FormattedMessage';
import { metrics } from './metrics';

/** Two lines with a few words between them. */
export const Separator = ({ label }: { label: Message }) => (
  <View style={styles.row}>
    <View style={styles.line} />
    <FormattedMessage {...label} style={styles.text} />
    <View style={styles.line} />
  </View>
);

/**
 * Both lines have the same flex, so they share what the text leaves and keep it centred. Shrinking
 * lets a long message wrap instead of running out of the row.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: metrics.space2x, margin: metrics.space2x },
  line: { flex: 1, height: 1, backgroundColor: colors.primary2Color },
  text: { flexShrink: 1, fontSize: metrics.fontDescription, color: colors.textGrey },
});
