import { useEffect, useState } from 'react';
import { type StyleProp, StyleSheet, type TextStyle, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { useWhenChanged } from '../../../platform/useWhenChanged';
import { CheckBox } from '../../kit/CheckBox';
import { colors } from '../../kit/colors';
import { FittedText } from '../../kit/FittedText';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { metrics } from '../../kit/metrics';
import { TaggedText } from '../../kit/TaggedText';
import { Text, type Words } from '../../kit/Text';
import { useBackStep } from '../../kit/useBackStep';
import type { ScreenProps } from '../../shell/navigation/types';
import { AmountText } from '../AmountText';
import { PaymentFrame } from '../PaymentFrame';
import { PaymentMethodSelection } from '../PaymentMethodSelection';
import { PaymentSummaryFooter } from '../PaymentSummaryFooter';
import { isPayable, type PayableItem, useCurrentPayment } from '../payment';
import { DuplicateDocsFooterButton, PaymentItemFooterButton } from './AdditionButtons';

const messages = messagesOf('app.screens.PaymentGroupTotalScreen', {
  header: 'Payment',
  policyTitle: 'Policy#',
  dateTitle: 'Due date',
  amountTitle: 'Amount',
  amount: 'Rs. {amount, number}',
  notInAll: 'Another group has a credit, or an amount that we could not read. “Pay Now” works without that group.',
  inAll: 'With your selected policies of the other groups you pay Rs.\u00a0{amount, number} in all.',
});

/** The policies of one group: which to pay, and what to add. */
export default function PaymentGroupTotalScreen({ navigation, route }: ScreenProps<{ groupIndex: number | string }>) {
  // A link brings the index as text.
  const openedIndex = Number(route.params?.groupIndex);
  const { data, grandSum, submitting, toggleGroup, toggleItem, addFAPAmount, addDuplicateDocsAmount } =
    useCurrentPayment();
  const goBack = useBackStep(navigation);
  // The groups may be loaded anew while the page is open, and this one may then stand in another place.
  const [scenario, setScenario] = useState<string>();
  useWhenChanged(route.params?.groupIndex, () => setScenario(undefined));
  const groupIndex = scenario ? (data ?? []).findIndex((one) => one.scenario === scenario) : openedIndex;
  const group = data?.[groupIndex];
  if (group && !scenario) setScenario(group.scenario);
  const isMissing = Boolean(data) && !group;
  useEffect(() => {
    if (isMissing && navigation.isFocused()) navigation.popTo('payment');
  }, [isMissing, navigation]);
  return (
    <PaymentFrame
      testID="paymentGroupTotalScreen"
      navigation={navigation}
      headerTitle={group?.title || messages.header}
    >
      {!submitting && group?.description ? <TaggedText text={group.description} style={styles.description} /> : null}
      <View style={styles.head}>
        <CheckBox
          shape="square"
          active={Boolean(group?.isSelected)}
          onPress={() => group && toggleGroup(groupIndex, !group.isSelected)}
          label={() => (
            <Columns
              style={styles.headText}
              policy={messages.policyTitle}
              date={messages.dateTitle}
              amount={messages.amountTitle}
            />
          )}
        />
      </View>
      {group?.data.map((item, itemIndex) => (
        <Item
          key={item.policyNumber}
          item={item}
          onToggle={() => toggleItem(groupIndex, itemIndex, !item.isSelected)}
          onAddFAP={(amount) => addFAPAmount(groupIndex, itemIndex, amount)}
          onAddDocs={(amount) => addDuplicateDocsAmount(groupIndex, itemIndex, amount)}
        />
      ))}
      <PaymentSummaryFooter totalAmount={group?.selectedPaymentsSum ?? 0} />
      {isPayable(grandSum) && grandSum !== group?.selectedPaymentsSum && (
        <AmountText message={messages.inAll} value={grandSum} style={[styles.total, styles.inAll]} />
      )}
      {!isPayable(grandSum) && isPayable(group?.selectedPaymentsSum) && (
        <FormattedMessage {...messages.notInAll} style={styles.total} />
      )}
      <PaymentMethodSelection navigation={navigation} onBackPress={goBack} />
    </PaymentFrame>
  );
}

type ItemProps = {
  item: PayableItem;
  onToggle: () => void;
  onAddFAP: (amount: number) => void;
  onAddDocs: (amount: number) => void;
};

function Item({ item, onToggle, onAddFAP, onAddDocs }: ItemProps) {
  const { isSelected, minimumFAP, duplicateDocsCharges } = item;
  return (
    <View style={styles.item}>
      <CheckBox
        shape="square"
        active={isSelected}
        onPress={onToggle}
        label={() => (
          <Columns
            style={styles.text}
            policy={item.policyNumber}
            date={item.dueDate}
            amount={<AmountText message={messages.amount} value={item.totalPremium} isFragment />}
          />
        )}
      />
      <View style={[styles.additions, !isSelected && styles.inactive]}>
        {minimumFAP ? (
          <PaymentItemFooterButton
            amount={item.fapAmount}
            minimumAmount={minimumFAP}
            isActive={isSelected}
            onSubmit={onAddFAP}
          />
        ) : (
          <View />
        )}
        {duplicateDocsCharges > 0 && (
          <DuplicateDocsFooterButton
            amount={item.duplicateDocsAmount}
            charges={duplicateDocsCharges}
            isActive={isSelected}
            onSubmit={onAddDocs}
          />
        )}
      </View>
    </View>
  );
}

type ColumnsProps = { policy: Words; date: Words; amount: Words; style: StyleProp<TextStyle> };

function Columns({ policy, date, amount, style }: ColumnsProps) {
  return (
    <View style={styles.columns}>
      <FittedText style={[style, styles.column]}>{policy}</FittedText>
      <FittedText style={[style, styles.column]}>{date}</FittedText>
      {/* Never cut: part of an amount would read as another one. */}
      <Text style={[style, styles.column, styles.amount]}>{amount}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  description: {
    margin: metrics.space2x,
    fontSize: metrics.fontDescription,
    lineHeight: 22,
    color: colors.textGrey,
  },
  head: { paddingHorizontal: metrics.space2x, backgroundColor: colors.primaryColorDark },
  headText: { fontSize: 13, fontWeight: '600', color: colors.textGrey },
  item: { paddingHorizontal: metrics.space2x, borderBottomWidth: 1, borderBottomColor: colors.primary1Color },
  columns: { flexDirection: 'row', alignItems: 'center', gap: metrics.space1x },
  column: { flex: 1 },
  text: { fontSize: metrics.fontDescription, color: colors.textBlack },
  amount: { textAlign: 'right' },
  additions: { flexDirection: 'row', justifyContent: 'space-between', gap: metrics.space2x, marginLeft: 32 },
  inactive: { opacity: 0.3 },
  total: {
    marginHorizontal: metrics.space2x,
    fontSize: metrics.fontDescription,
    lineHeight: 20,
    color: colors.textBlack,
  },
  inAll: { textAlign: 'right' },
});
