import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../platform/messages';
import { colors } from '../kit/colors';
import { FormattedMessage } from '../kit/FormattedMessage';
import { metrics } from '../kit/metrics';
import { Text } from '../kit/Text';
import { AmountText } from './AmountText';

const messages = messagesOf('app.components.PaymentSummaryFooter', {
  totalAmountLabel: 'Total Amount Due:',
  currencyLabel: 'Rs.',
  credit: 'Credit ',
  totalAmount: '{totalAmount, number}',
});

export function PaymentSummaryFooter({ totalAmount }: { totalAmount: number }) {
  return (
    <View style={styles.row}>
      <FormattedMessage {...messages.totalAmountLabel} style={styles.label} />
      <Text testID="totalAmount" style={styles.amount}>
        {Number.isFinite(totalAmount) && (
          <Text style={styles.currency}>
            {totalAmount < 0 && <FormattedMessage {...messages.credit} isFragment />}
            <FormattedMessage {...messages.currencyLabel} isFragment />
            {'\u00a0'}
          </Text>
        )}
        <AmountText message={messages.totalAmount} value={Math.abs(totalAmount)} isFragment />
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'baseline',
    justifyContent: 'space-between',
    columnGap: metrics.space2x,
    margin: metrics.space2x,
    paddingTop: metrics.space2x,
    borderTopWidth: 1,
    borderTopColor: colors.primary2Color,
  },
  label: { fontSize: metrics.fontInput, color: colors.textGrey },
  amount: { marginLeft: 'auto', fontSize: 28, fontWeight: '600', color: colors.accentColor },
  currency: { fontSize: metrics.fontInput, fontWeight: '400' },
});
