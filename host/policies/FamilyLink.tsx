import { StyleSheet } from 'react-native';
import { colors } from '../kit/colors';
import { FormattedMessage, type Message } from '../kit/FormattedMessage';
import { metrics } from '../kit/metrics';
import { Touchable } from '../kit/Touchable';

/** Leads to what the customer holds in the other insurance family. */
export function FamilyLink({ message, onPress }: { message: Message; onPress: () => void }) {
  return (
    <Touchable accessibilityRole="link" onPress={onPress} style={styles.link}>
      <FormattedMessage {...message} style={styles.text} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  link: { minHeight: 44, justifyContent: 'center', margin: metrics.space2x },
  text: {
    fontSize: metrics.fontDescription,
    textAlign: 'center',
    textDecorationLine: 'underline',
    color: colors.accentColor,
  },
});
