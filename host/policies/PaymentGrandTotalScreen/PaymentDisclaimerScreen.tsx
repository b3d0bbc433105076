import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Button } from '../../kit/Button';
import { metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import type { Navigation } from '../../shell/navigation/types';

export const messages = messagesOf('app.screens.PaymentDisclaimerScreen', {
  header: 'Pay Premium',
  screenTitle: 'Disclaimer',
  screenSubtitle:
    'You pay on the page of the wallet or bank that you choose; its terms and charges apply. Your payment counts from the day on which we receive it, and is booked once the wallet or bank has confirmed it. Paying for a lapsed policy does not by itself restore its cover: we may first ask for proof of health. If an amount looks wrong to you, please contact us before you pay.',
  proceedLabel: 'Proceed',
});

export function PaymentDisclaimerScreen({ navigation, onAccept }: { navigation: Navigation; onAccept: () => void }) {
  return (
    <Screen
      testID="paymentDisclaimerScreen"
      navigation={navigation}
      headerTitle={messages.header}
      screenTitle={messages.screenTitle}
      screenSubtitle={messages.screenSubtitle}
    >
      <View style={styles.button}>
        <Button large label={messages.proceedLabel} onPress={onAccept} />
      </View>
    </Screen>
  );
}

const styles = StyleSheet.create({ button: { marginHorizontal: metrics.space1x } });
