import { useState } from 'react';
import { Animated, StyleSheet, View } from 'react-native';
import { useAnimated } from '../../platform/animate';
import { messagesOf } from '../../platform/messages';
import { useOwnOutcome } from '../../platform/store';
import { useWhenChanged } from '../../platform/useWhenChanged';
import { useCurrentUser } from '../account/authentication';
import type { ImageTitle } from '../images';
import { Button } from '../kit/Button';
import { colors } from '../kit/colors';
import { elevation } from '../kit/elevation';
import { FormattedMessage } from '../kit/FormattedMessage';
import { Image } from '../kit/Image';
import { InfoModal } from '../kit/InfoModal';
import { metrics } from '../kit/metrics';
import { Text } from '../kit/Text';
import { Touchable } from '../kit/Touchable';
import type { RouteName } from '../shell/navigation/routes';
import { goTo, type Navigation } from '../shell/navigation/types';
import { isPayable, type PaymentType, useCurrentPayment } from './payment';
import { UnconfirmedNote, unconfirmedMessages } from './UnconfirmedNote';

export const messages = messagesOf('app.components.PaymentMethodSelection', {
  title: 'Choose your payment method',
  description: 'Pay your policy premium by selecting payment method from the options below:',
  backButtonLabel: 'Back',
  payNowButtonLabel: 'Pay Now',
  cancelLabel: 'Cancel',
});

export const submitMessages = messagesOf('app.screens.PaymentSubTotalScreen', {
  submitError: 'Something went wrong while processing your payment request please try again',
  overtaken: 'This payment was stopped because you were also paying in another tab.',
  dueChanged: 'What is due has changed. Please check the amount.',
});

type Method = { id: string; name: string; image: ImageTitle; route: RouteName; paymentType: PaymentType };

export const paymentMethods: Method[] = [
  { id: 'easypay', name: 'Easypaisa', image: 'easyPay', route: 'easyPaisaWebView', paymentType: 'easypay' },
  { id: 'dovrin', name: 'Dovrin Etisalat', image: 'dovrin', route: 'etisalat', paymentType: 'etisalat' },
  { id: 'jazzcash', name: 'JazzCash', image: 'jazzCash', route: 'jazzCashWebView', paymentType: 'jazzcash' },
];

type Props = { navigation: Navigation; onBackPress?: () => void };

/** Chooses how to pay, and pays for everything that is selected in all groups. */
export function PaymentMethodSelection({ navigation, onBackPress }: Props) {
  const [chosen, setChosen] = useState<Method>();
  const currentUser = useCurrentUser();
  const payment = useCurrentPayment();
  const { data, grandSum, fapGross, duplicationGross, submitting = false, submitSuccess, submitError } = payment;

  const send = useOwnOutcome(
    { submitting, success: submitSuccess ?? null, error: submitError ?? false },
    {
      onSuccess: (order) => {
        // The sum is gone when the customer has changed the choice meanwhile, as "Pay Premium" on a policy does: the
        // wallet would take the old total.
        if (payment.sentSum === undefined) return payment.leave();
        const method = paymentMethods.find((one) => one.paymentType === order.paymentType);
        if (method && navigation.isFocused()) goTo(navigation, method.route, { methodId: method.id });
      },
    },
  );
  const pay = () => {
    const paymentType = chosen?.paymentType;
    if (paymentType)
      send(() => payment.submit({ paymentType, data, grandSum, fapGross, duplicationGross, currentUser }));
  };
  const [isAsking, setIsAsking] = useState(false);
  const due = data?.flatMap((group) => group.data) ?? [];
  const openOrders = payment.openOrders.unconfirmedOf(due);
  // The question goes when another tab has learnt what became of the earlier payments.
  useWhenChanged(openOrders.length > 0, () => openOrders.length || setIsAsking(false));
  // It covers the total, which may be another one after a return to the app. The customer has to see that one first.
  useWhenChanged(grandSum, () => setIsAsking(false));
  const payNow = async () => {
    const unconfirmed = await payment.openOrders.readUnconfirmedOf(due.filter((item) => item.isSelected));
    if (unconfirmed.length) setIsAsking(true);
    else pay();
  };

  return (
    <View style={styles.frame}>
      <UnconfirmedNote orderIds={openOrders} />
      <FormattedMessage {...messages.title} accessibilityRole="header" style={styles.title} />
      <FormattedMessage {...messages.description} style={styles.description} />
      <View accessibilityRole="radiogroup" style={styles.methods}>
        {paymentMethods.map((method) => (
          <PaymentMethodOption
            key={method.id}
            name={method.name}
            image={method.image}
            isActive={method === chosen}
            onPress={() => setChosen(method)}
          />
        ))}
      </View>
      {submitError && (
        <FormattedMessage
          {...(payment.isOvertaken ? submitMessages.overtaken : submitMessages.submitError)}
          accessibilityLiveRegion="assertive"
          style={styles.error}
        />
      )}
      {submitError && payment.isDueChanged && (
        <FormattedMessage {...submitMessages.dueChanged} accessibilityLiveRegion="assertive" style={styles.error} />
      )}
      <View style={styles.footer}>
        {onBackPress && <Button flex type="tertiary" label={messages.backButtonLabel} onPress={onBackPress} />}
        {chosen ? (
          <Button
            flex
            label={messages.payNowButtonLabel}
            disabled={submitting || !isPayable(grandSum)}
            onPress={payNow}
          />
        ) : (
          <View style={styles.noButton} />
        )}
      </View>
      <InfoModal
        visible={isAsking}
        label={messages.cancelLabel}
        actionLabel={messages.payNowButtonLabel}
        onPressAction={pay}
        onRequestClose={() => setIsAsking(false)}
      >
        <FormattedMessage {...unconfirmedMessages.unconfirmed} style={styles.question} />
      </InfoModal>
    </View>
  );
}

type OptionProps = { name: string; image: ImageTitle; isActive: boolean; onPress: () => void };

function PaymentMethodOption({ name, image, isActive, onPress }: OptionProps) {
  const ring = useAnimated(isActive ? 1 : 0, 300);
  return (
    <Touchable
      accessibilityRole="radio"
      aria-checked={isActive}
      onPress={onPress}
      style={[styles.method, elevation(isActive ? 4 : 1)]}
    >
      <Image title={image} style={styles.logo} />
      <Text style={styles.methodName}>{name}</Text>
      <Animated.View pointerEvents="none" style={[styles.ring, { opacity: ring }]} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  frame: { margin: metrics.space2x, gap: metrics.space2x },
  title: { fontSize: metrics.fontHeading, fontWeight: '500', color: colors.textBlack },
  description: { fontSize: metrics.fontDescription, lineHeight: 20, color: colors.textGrey },
  methods: { flexDirection: 'row', gap: metrics.space2x },
  method: {
    flex: 1,
    alignItems: 'center',
    gap: metrics.space1x,
    paddingVertical: metrics.space2x,
    paddingHorizontal: 4,
    borderRadius: metrics.radius3x,
    backgroundColor: colors.white,
  },
  logo: { width: '100%', height: 52 },
  methodName: { fontSize: 12, textAlign: 'center', color: colors.textBlack },
  ring: {
    ...StyleSheet.absoluteFill,
    borderWidth: 2,
    borderRadius: metrics.radius3x,
    borderColor: colors.accentColor,
  },
  error: { fontSize: metrics.fontDescription, textAlign: 'center', color: colors.errorBackground },
  question: { fontSize: metrics.fontInput, lineHeight: 24, color: colors.textBlack },
  footer: { flexDirection: 'row', marginHorizontal: -metrics.space1x },
  noButton: { flex: 1, margin: metrics.space1x },
});
