import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { colors } from '../kit/colors';
import { metrics } from '../kit/metrics';
import { Text, type Props as TextProps } from '../kit/Text';

/** Sets a plain text of paragraphs and lists: an item's further lines stand under its first, not under its mark. */
export function LongText({ children, style }: TextProps) {
  const text = [styles.text, style as StyleProp<TextStyle>];
  const lines = String(children).split('\n');
  return (
    <View>
      {lines.map((line, index) => {
        const [, mark, item] = /^\s*(•|\d+\.)\s+(.*)$/.exec(line) ?? [];
        const gap = index > 0 && !lines[index - 1]?.trim() && styles.newParagraph;
        if (!line.trim()) return null;
        return mark ? (
          // biome-ignore lint/suspicious/noArrayIndexKey: a line has no other identity
          <View key={index} style={[styles.item, gap]}>
            <Text style={[text, styles.mark]}>{mark}</Text>
            <Text style={[text, styles.itemText]}>{item}</Text>
          </View>
        ) : (
          // biome-ignore lint/suspicious/noArrayIndexKey: a line has no other identity
          <Text key={index} style={[text, gap]}>
            {line}
          </Text>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  text: { fontSize: 15, lineHeight: 23 },
  newParagraph: { marginTop: metrics.space2x },
  item: { flexDirection: 'row', marginTop: 4 },
  mark: { minWidth: 20, paddingRight: 4, fontWeight: '700', color: colors.accentColor },
  itemText: { flex: 1 },
});
