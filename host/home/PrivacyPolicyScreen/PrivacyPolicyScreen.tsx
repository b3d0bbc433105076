import { StyleSheet } from 'react-native';
import { colors } from '../../kit/colors';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import type { ScreenProps } from '../../shell/navigation/types';
import { AccordionSection } from './AccordionSection';
import { messages, sections } from './messages';

export default function PrivacyPolicyScreen({ navigation }: ScreenProps) {
  return (
    <Screen
      testID="privacyPolicyScreen"
      navigation={navigation}
      headerTitle={<FormattedMessage {...messages.header} isFragment />}
      contentContainerStyle={styles.content}
    >
      <FormattedMessage {...messages.screenedSubtitle} style={[styles.text, styles.intro]} />
      {sections.map(({ key, title, content }) => (
        <AccordionSection
          key={key}
          title={<FormattedMessage {...title} style={styles.title} />}
          data={<FormattedMessage {...content} style={[styles.text, styles.data]} />}
        />
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: metrics.space2x },
  text: { fontSize: metrics.fontDescription, lineHeight: 22, textAlign: 'justify', color: colors.textBlack },
  intro: { marginBottom: metrics.space3x },
  title: { fontSize: 16, textAlign: 'justify', color: colors.textGrey },
  data: { marginVertical: metrics.space2x, marginHorizontal: metrics.space1x },
});
