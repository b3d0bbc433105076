import { StyleSheet, View } from 'react-native';
import { colors } from '../../kit/colors';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import type { ScreenProps } from '../../shell/navigation/types';
import { LongText } from '../LongText';
import { AccordionSection } from './AccordionSection';
import { messages, sections } from './messages';

export default function PrivacyPolicyScreen({ navigation }: ScreenProps) {
  return (
    <Screen
      testID="privacyPolicyScreen"
      navigation={navigation}
      headerTitle={messages.header}
      contentContainerStyle={styles.content}
    >
      <View style={styles.intro}>
        <FormattedMessage {...messages.screenedSubtitle} Component={LongText} style={styles.text} />
      </View>
      {sections.map(({ key, title, content }) => (
        <AccordionSection
          key={key}
          title={<FormattedMessage {...title} style={styles.title} />}
          data={
            <View style={styles.data}>
              <FormattedMessage {...content} Component={LongText} style={styles.text} />
            </View>
          }
        />
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  content: { paddingHorizontal: metrics.space2x },
  text: { color: colors.textBlack },
  intro: { marginBottom: metrics.space3x },
  title: { fontSize: 16, color: colors.textGrey },
  data: { marginVertical: metrics.space2x, marginHorizontal: metrics.space1x },
});
