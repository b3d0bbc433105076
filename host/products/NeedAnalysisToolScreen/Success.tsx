/*
 * Shows the calculator's result: a greeting, a description with highlighted parts, and a card with
 * the yearly and half-yearly payments. The result is read from the calculator's hook, not from
 * props; the caller supplies only what the two footer buttons do. Each part is drawn only if its
 * value is there. The description is split at its braces with a capturing group, which keeps the
 * marked pieces: 'Save {5,000} now' becomes 'Save ', '{5,000}' and ' now', and the middle one is
 * shown bold without its braces.
 */
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Card } from '../../kit/Card';
import { colors } from '../../kit/colors';
import { FooterButtons } from '../../kit/FooterButtons';
import { FormattedMessage, type Message } from '../../kit/FormattedMessage';
import { metrics } from '../../kit/metrics';
import { Text } from '../../kit/Text';
import { useNeedAnalysisCalculator } from '../needAnalysisCalculator';

/**
 * The payment labels begin with a space because they follow the amount directly within one line of
 * text.
 */
const messages = messagesOf('app.screens.NeedAnalysisToolScreen.Success', {
  successScreenTitle: 'Dear {name},',
  investmentHeading: 'You need to Pay',
  annualLabel: ' / Annually',
  investmentSeparator: 'OR',
  halfYearLabel: ' / Half Yearly',
  advisorLabel: 'Send an Advisor',
});

type Props = { onBackPress: () => void; onSendAdvisor: () => void };

export function Success({ onBackPress, onSendAdvisor }: Props) {
  const { success } = useNeedAnalysisCalculator();
  // Without a result all four values are undefined, so the greeting, description and card drop out
  // and only the footer buttons remain.
  const { name, description, annualValue, halfyearValue } = success || {};
  return (
    <>
      {name && <FormattedMessage {...messages.successScreenTitle} values={{ name }} style={styles.greeting} />}
      {description && <MarkedText text={description} />}
      {(annualValue || halfyearValue) && (
        <Card withElevation={false} heading={messages.investmentHeading}>
          <View style={styles.payments}>
            {annualValue && <Payment value={annualValue} message={messages.annualLabel} />}
            {halfyearValue && (
              <>
                <FormattedMessage {...messages.investmentSeparator} style={styles.separator} />
                <Payment value={halfyearValue} message={messages.halfYearLabel} />
              </>
            )}
          </View>
        </Card>
      )}
      <FooterButtons
        onBackPress={onBackPress}
        onNextLabel={messages.advisorLabel}
        nextEnabled
        onNextPress={onSendAdvisor}
      />
    </>
  );
}

/** A text in which {braces} mark what stands out. */
const MarkedText = ({ text }: { text: string }) => (
  <Text style={styles.description}>
    {text.split(/(\{[^>}]*\})/).map((piece, index) =>
      piece.startsWith('{') && piece.endsWith('}') ? (
        // biome-ignore lint/suspicious/noArrayIndexKey: the pieces have no other identity
        <Text key={index} style={styles.marked}>
          {piece.slice(1, -1)}
        </Text>
      ) : (
        piece
      ),
    )}
  </Text>
);

/**
 * Amount and label are nested in one Text, so they wrap and centre together as a single line:
 * '12,000' with the annual label reads '12,000 / Annually'. The amount is a string and is shown as
 * it came, without number formatting.
 */
const Payment = ({ value, message }: { value: string; message: Message }) => (
  <Text style={styles.payment}>
    <Text style={styles.amount}>{value}</Text>
    <FormattedMessage {...message} isFragment />
  </Text>
);

/**
 * `marked` and `amount` sit inside another Text and inherit what they leave out: a marked piece
 * keeps the description's size and line height, and an amount keeps the payment's centring.
 */
const styles = StyleSheet.create({
  greeting: { margin: metrics.space2x, fontSize: 20, fontWeight: '500', color: colors.textBlack },
  description: {
    marginHorizontal: metrics.space2x,
    fontSize: metrics.fontInput,
    lineHeight: 26,
    color: colors.textGrey,
  },
  marked: { fontWeight: '700', color: colors.accentColor },
  payments: {
    alignItems: 'center',
    gap: metrics.space1x,
    marginTop: metrics.space2x,
    padding: metrics.space3x,
    borderRadius: metrics.radius3x,
    backgroundColor: colors.inputBackground,
  },
  payment: { fontSize: metrics.fontInput, textAlign: 'center', color: colors.textGrey },
  amount: { fontSize: 24, fontWeight: '700', color: colors.buttonPrimary },
  separator: { fontSize: metrics.fontDescription, color: colors.textGrey },
});
