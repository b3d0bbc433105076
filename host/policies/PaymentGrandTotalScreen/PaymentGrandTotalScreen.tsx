import { useState } from 'react';
import { messagesOf } from '../../../platform/messages';
import { Button } from '../../kit/Button';
import { Card } from '../../kit/Card';
import { useBackStep } from '../../kit/useBackStep';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { PaymentFrame } from '../PaymentFrame';
import { PaymentMethodSelection } from '../PaymentMethodSelection';
import { PaymentSummaryFooter } from '../PaymentSummaryFooter';
import { useOpenedPayment } from '../payment';
import { PaymentDisclaimerScreen } from './PaymentDisclaimerScreen';

export const messages = messagesOf('app.screens.PaymentGrandTotalScreen', {
  header: 'Pay Premium',
  summaryCardTitle: 'Summary',
  summaryCardDescription:
    'The total covers everything that is due on your selected policies, less their credit, with the additions you chose. View the details to change what you pay.',
  summaryDetailButtonLabel: 'View Details',
});

/** The total alone, for those who come by a link. */
export default function PaymentGrandTotalScreen({ navigation }: ScreenProps) {
  const [isAccepted, setIsAccepted] = useState(false);
  const { grandSum } = useOpenedPayment();
  const goBack = useBackStep(navigation);
  if (!isAccepted) return <PaymentDisclaimerScreen navigation={navigation} onAccept={() => setIsAccepted(true)} />;
  return (
    <PaymentFrame testID="paymentGrandTotalScreen" navigation={navigation} headerTitle={messages.header}>
      <Card heading={messages.summaryCardTitle} description={messages.summaryCardDescription}>
        <Button type="tertiary" label={messages.summaryDetailButtonLabel} onPress={() => goTo(navigation, 'payment')} />
      </Card>
      {grandSum !== undefined && <PaymentSummaryFooter totalAmount={grandSum} />}
      <PaymentMethodSelection navigation={navigation} onBackPress={goBack} />
    </PaymentFrame>
  );
}
