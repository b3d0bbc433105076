import { StyleSheet, View } from 'react-native';
import { colors } from '../kit/colors';
import { FormattedMessage, type Message, useFormattedMessage } from '../kit/FormattedMessage';
import { metrics } from '../kit/metrics';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';

/** The way to a person, at the foot of a screen where one may get stuck. */
export function Assistance({ text, link, onPress }: { text: Message; link: Message; onPress: () => void }) {
  return (
    <View style={styles.row}>
      <FormattedMessage {...text} style={styles.text} />
      <Touchable accessibilityRole="link" onPress={onPress} style={styles.press}>
        <Text style={[styles.text, styles.link]}>{useFormattedMessage(link).trim()}</Text>
      </Touchable>
    </View>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', justifyContent: 'center' },
  press: { minHeight: 44, justifyContent: 'center', paddingHorizontal: metrics.space1x },
  text: { fontSize: metrics.fontDescription, color: colors.textGrey },
  link: { color: colors.accentColor, textDecorationLine: 'underline' },
});
