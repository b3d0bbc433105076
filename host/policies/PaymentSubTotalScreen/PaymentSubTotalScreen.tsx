import { messagesOf } from '../../../platform/messages';
import { useBackStep } from '../../kit/useBackStep';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { PaymentFrame } from '../PaymentFrame';
import { PaymentMethodSelection } from '../PaymentMethodSelection';
import { PaymentSummaryFooter } from '../PaymentSummaryFooter';
import { useOpenedPayment } from '../payment';
import { PaymentGroupSelect } from './PaymentGroupSelect';

export const messages = messagesOf('app.screens.PaymentSubTotalScreen', {
  header: 'Pay Premium',
});

/** What is due, in groups, and the way to pay it. */
export default function PaymentSubTotalScreen({ navigation }: ScreenProps) {
  const { data, grandSum, submitting, toggleGroup } = useOpenedPayment();
  const goBack = useBackStep(navigation);
  return (
    <PaymentFrame testID="paymentSubTotalScreen" navigation={navigation} headerTitle={messages.header}>
      {data?.map((group, groupIndex) => (
        <PaymentGroupSelect
          key={group.scenario}
          group={group}
          onSelect={() => toggleGroup(groupIndex, !group.isSelected)}
          onPress={() => goTo(navigation, 'paymentGroupDetail', { groupIndex })}
        />
      ))}
      {!submitting && grandSum !== undefined && <PaymentSummaryFooter totalAmount={grandSum} />}
      <PaymentMethodSelection navigation={navigation} onBackPress={goBack} />
    </PaymentFrame>
  );
}
