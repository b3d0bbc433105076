import { StyleSheet, View } from 'react-native';
import { colors } from '../kit/colors';
import { FormattedMessage, type Message } from '../kit/FormattedMessage';
import { metrics } from '../kit/metrics';

/** Two lines with a word between them, where one way in ends and the other begins. */
export const Separator = ({ label }: { label: Message }) => (
  <View style={styles.row}>
    <View style={styles.line} />
    <FormattedMessage {...label} style={styles.text} />
    <View style={styles.line} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: metrics.space2x, margin: metrics.space2x },
  line: { flex: 1, height: 1, backgroundColor: colors.primary2Color },
  text: { fontSize: metrics.fontDescription, color: colors.textGrey },
});
