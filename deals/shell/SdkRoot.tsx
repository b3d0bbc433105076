import { ScrollView, StyleSheet, Text, TouchableOpacity, View } from 'react-native';
import { exitRoot } from '../../platform/roots';

type Theme = { accentColor?: string };
type Props = { theme?: Theme; redemptionButton?: { buttonLabel: string; alertMessage: string } };

const results = ['REDEMPTION', 'LOGIN', 'ASSOCIATION_APPLY', 'LEAD_GENERATION'];

/** Stands in for the deals area: shows what it was started with and ends with any result. */
export default function SdkRoot(props: Props) {
  const accent = props.theme?.accentColor;
  return (
    <View style={styles.screen} testID="dealsRoot">
      <Text accessibilityRole="header" style={[styles.title, { color: accent }]}>
        Deals
      </Text>
      <Text style={styles.text}>The deals area is not part of this version yet. It was started with:</Text>
      <ScrollView style={styles.record}>
        <Text testID="dealsRecord" style={styles.json}>
          {JSON.stringify(props, null, 2)}
        </Text>
      </ScrollView>
      {results.map((type) => (
        <Exit key={type} label={`Close with ${type}`} accent={accent} payload={{ type }} />
      ))}
      <Exit label="Close" accent={accent} payload={{}} />
    </View>
  );
}

function Exit({ label, accent, payload }: { label: string; accent?: string; payload: object }) {
  return (
    <TouchableOpacity
      accessibilityRole="button"
      onPress={() => exitRoot(payload)}
      style={[styles.button, { borderColor: accent }]}
    >
      <Text style={[styles.label, { color: accent }]}>{label}</Text>
    </TouchableOpacity>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, gap: 8, padding: 16, paddingTop: 48, backgroundColor: 'white' },
  title: { fontSize: 24, fontWeight: '700' },
  text: { fontSize: 14, lineHeight: 20 },
  record: { flex: 1, marginVertical: 8, borderRadius: 8, backgroundColor: 'whitesmoke' },
  json: { padding: 12, fontSize: 12, lineHeight: 18, fontFamily: 'monospace' },
  button: { minHeight: 44, alignItems: 'center', justifyContent: 'center', borderWidth: 1, borderRadius: 8 },
  label: { fontSize: 14, fontWeight: '500' },
});
