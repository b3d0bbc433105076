/*
 * Tells the customer that the request was received and which documents to have ready. The back
 * press and the Done button share one handler that leaves for the host, so neither leads back to
 * the review of an application already sent. The document cards are drawn from one table of labels
 * and pictures.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { elevation } from '../../kit/elevation';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { exitToHost } from '../../shell/exit';
import type { ScreenProps } from '../../shell/navigation/types';
import { Step } from '../kit/Step';

const messages = messagesOf('carFinance.screens.LeadGenerationScreen.dovrin.Success', {
  title: 'Success',
  heading: 'We have successfully received your request',
  nextLabel: 'Done',
  description:
    'Your dedicated Dovrin representative will be contacting you shortly. You will need to submit these documents for further processing of your application:',
  photo: '2 passport size photographs',
  cnic: 'Your CNIC',
  income: 'Proof of Income',
  statement: 'Bank Statement',
});

/**
 * The picture name serves both as the title given to Image and as the React key of the card, so
 * two entries must not share one. The cards appear in this order.
 */
const documents = [
  { label: messages.photo, picture: 'docsPhoto' },
  { label: messages.cnic, picture: 'docsCnic' },
  { label: messages.income, picture: 'docsIncome' },
  { label: messages.statement, picture: 'docsBankStatement' },
];

/** The application has arrived. From here there is only the way out. */
export function ApplicationSuccess({ navigation }: ScreenProps) {
  const styles = useStyles();
  // No payload is given here, unlike the exit in ApplicationReview: this step is reached after the
  // application was submitted, so nothing is left to hand over.
  const leave = () => exitToHost();
  return (
    <Step
      testID="applicationSuccess"
      navigation={navigation}
      onBackPress={leave}
      title={messages.title}
      heading={messages.heading}
      hasExits={false}
      next={{ label: messages.nextLabel, icon: 'check', onPress: leave }}
    >
      <FormattedMessage {...messages.description} style={styles.description} />
      <View style={styles.documents}>
        {documents.map(({ label, picture }) => (
          <View key={picture} style={styles.document}>
            <Image title={picture} resizeMode="contain" style={styles.picture} />
            <FormattedMessage {...label} style={styles.label} />
          </View>
        ))}
      </View>
    </Step>
  );
}

/**
 * The cards have a fixed width and wrap, so the number of columns follows the screen. At a width
 * of 375 at most two fit in a row, as three would need 480 before the gaps.
 */
const useStyles = themed((colors) => ({
  description: { fontSize: textSize.body, lineHeight: 20 },
  documents: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'center', gap: Metrics.space2x },
  document: {
    width: 160,
    minHeight: 120,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.space2x,
    padding: Metrics.space2x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
    ...elevation(),
  },
  picture: { width: 48, height: 48 },
  label: { fontSize: textSize.body, textAlign: 'center' },
}));
