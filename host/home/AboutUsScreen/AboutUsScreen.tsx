import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { colors } from '../../kit/colors';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import type { ScreenProps } from '../../shell/navigation/types';
import { LongText } from '../LongText';

const messages = messagesOf('app.screens.AboutUsScreen', {
  header: 'About Us',
  intro: `Varnel Life opened its first office in Karachi in 1994, with eleven people and one promise: that a family which trusts us today can still rely on us in thirty years. By 2003 we served customers in all four provinces, and in 2015 our takaful family Sorvani was founded for those who wish to share risk according to Islamic principles. Since 2019 the Quillo app has brought both families to our customers’ phones.

Some of the steps on our way: `,
  introParaC: ` • 1994: the first policy is issued in Karachi
 • 1998: branches open in Lahore and Islamabad
 • 2001: the first bonus for participating policies
 • 2003: customers in all four provinces
 • 2007: a call centre that answers day and night
 • 2010: one hundred thousand families insured
 • 2013: claims are settled within a week
 • 2015: Sorvani, our takaful family, is founded
 • 2017: VANTOR, our card programme, begins
 • 2019: the Quillo app for policies and payments
 • 2023: every policy document without paper
 `,
  introParaD:
    'Our products are designed to protect a family’s income, to pay for education and marriage when the time comes, and to keep retirement free of worry.',
  introParaE: `We like to go first where it helps our customers. In our market we were the first to introduce:
 • Plans that go on when a parent dies
 • Cover that grows with the cost of living
 • Riders that change with every year
 • A monthly income of your choice at retirement
 • Claims by a photograph from the phone`,
});

export default function AboutUsScreen({ navigation }: ScreenProps) {
  return (
    <Screen testID="AboutUsScreen" navigation={navigation} headerTitle={messages.header}>
      <AboutParagraph content={<FormattedMessage {...messages.intro} Component={LongText} style={styles.intro} />} />
      <AboutParagraph
        content={<FormattedMessage {...messages.introParaC} Component={LongText} style={styles.text} />}
      />
      <AboutParagraph
        content={<FormattedMessage {...messages.introParaD} Component={LongText} style={styles.text} />}
      />
      <AboutParagraph
        content={<FormattedMessage {...messages.introParaE} Component={LongText} style={styles.text} />}
      />
    </Screen>
  );
}

const AboutParagraph = ({ content }: { content: ReactNode }) => <View style={styles.paragraph}>{content}</View>;

const styles = StyleSheet.create({
  paragraph: { marginHorizontal: metrics.space3x, marginVertical: metrics.space1x },
  text: { color: colors.textGrey },
  intro: { fontWeight: '700', color: colors.textGrey },
});
