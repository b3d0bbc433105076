import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Card } from '../../kit/Card';
import { CheckBox } from '../../kit/CheckBox';
import { colors } from '../../kit/colors';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { metrics } from '../../kit/metrics';
import { OutlineButton } from '../../kit/OutlineButton';
import { Text } from '../../kit/Text';
import { AmountText } from '../AmountText';
import type { PayableGroup, PayableItem } from '../payment';

export const messages = messagesOf('app.screens.PaymentSubTotalScreen.PaymentGroupSelect', {
  amount: 'Rs. {totalAmount, number}',
  detailButtonLabel: 'View Details',
  fapLabel: 'FAP Amount:',
  duplicateDocsLabel: 'Docs:',
});

type Props = { group: PayableGroup; onSelect: () => void; onPress: () => void };

/** A group of policies that are paid for together. */
export function PaymentGroupSelect({ group, onSelect, onPress }: Props) {
  return (
    <Card>
      <View style={styles.head}>
        <View style={styles.title}>
          <CheckBox
            shape="square"
            active={group.isSelected}
            onPress={onSelect}
            label={({ style }) => <Text style={[style, styles.titleText]}>{group.title}</Text>}
          />
        </View>
        {group.selectedPaymentsSum !== 0 && (
          <AmountText message={messages.amount} value={group.selectedPaymentsSum} style={styles.sum} />
        )}
      </View>
      {group.data.map((item) => (
        <Item key={item.policyNumber} item={item} />
      ))}
      <OutlineButton label={messages.detailButtonLabel} onPress={onPress} wrapperStyle={styles.button} />
    </Card>
  );
}

function Item({ item }: { item: PayableItem }) {
  const additions = [
    { label: messages.fapLabel, amount: item.fapAmount },
    { label: messages.duplicateDocsLabel, amount: item.duplicateDocsAmount },
  ].filter(({ amount }) => amount !== 0);
  return (
    <View style={styles.item}>
      <View style={[styles.dot, item.isSelected && styles.selectedDot]} />
      <View style={styles.lines}>
        <View style={styles.line}>
          <Text style={styles.policy}>{item.policyNumber} : </Text>
          <AmountText message={messages.amount} value={item.totalPremium} style={styles.amount} />
        </View>
        {additions.map(({ label, amount }) => (
          <View key={label.id} style={styles.line}>
            <FormattedMessage {...label} style={styles.addition} />
            <AmountText message={messages.amount} value={amount} style={styles.addition} />
          </View>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  head: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    alignItems: 'center',
    columnGap: metrics.space2x,
    marginBottom: metrics.space1x,
  },
  title: { flexGrow: 1, flexShrink: 1, flexBasis: 150 },
  titleText: { fontWeight: '500', color: colors.textBlack },
  sum: { marginLeft: 'auto', fontSize: metrics.fontHeading, fontWeight: '600', color: colors.accentColor },
  item: { flexDirection: 'row', gap: metrics.space2x, paddingVertical: metrics.space1x, paddingLeft: metrics.space1x },
  dot: { width: 8, height: 8, marginTop: 6, borderRadius: 4, backgroundColor: colors.primary2Color },
  selectedDot: { backgroundColor: colors.accentColor },
  lines: { flex: 1, gap: 4 },
  line: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'space-between', columnGap: metrics.space2x },
  policy: { fontSize: metrics.fontDescription, color: colors.textBlack },
  amount: { marginLeft: 'auto', fontSize: metrics.fontDescription, color: colors.textBlack },
  addition: { fontSize: 12, color: colors.textGrey },
  button: { alignSelf: 'flex-end', marginTop: metrics.space1x },
});
