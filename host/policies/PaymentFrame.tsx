import { useFocusEffect } from '@react-navigation/native';
import { type ReactNode, useCallback, useEffect, useRef } from 'react';
import { messagesOf } from '../../platform/messages';
import { useAskedOnReconnect } from '../../platform/network/onReconnect';
import { useLatest } from '../../platform/useLatest';
import { useCurrentUser } from '../account/authentication';
import { LoadingOverlay } from '../kit/LoadingOverlay';
import { Notice } from '../kit/Notice';
import { Screen } from '../kit/Screen';
import type { Words } from '../kit/Text';
import { goTo, type Navigation } from '../shell/navigation/types';
import { paymentMethods, submitMessages } from './PaymentMethodSelection';
import { useCurrentPayment, usePaidElsewhere } from './payment';

const messages = messagesOf('app.components.PaymentFrame', {
  nothingDue: 'There is nothing to pay at the moment.',
  paidElsewhere: 'You were also paying in another tab. There is nothing left to pay.',
  error: 'We could not load your payments.',
});

type Props = { testID: string; navigation: Navigation; headerTitle: Words; children: ReactNode };

/**
 * A link may open a payment over a wallet's page. That one comes first: it takes the sum that it was opened for. An order
 * whose page isn't open any more, such as one that couldn't be loaded, goes: what is due isn't refreshed beside it.
 */
function useOpenWallet(navigation: Navigation, { submitSuccess, leave }: ReturnType<typeof useCurrentPayment>) {
  const dropOrder = useLatest(() => void (submitSuccess && leave()));
  useFocusEffect(
    useCallback(() => {
      const { routes } = navigation.getState();
      const open = paymentMethods.find(({ route }) => routes.some(({ name }) => name === route));
      if (open) goTo(navigation, open.route, { methodId: open.id });
      else dropOrder.current();
    }, [navigation]),
  );
}

/** Only a page opened anew forgets: one that was out of sight until its customer signed in again runs its effects, too. */
function useForgottenRefusal(forget: () => void) {
  const isOpened = useRef(false);
  useEffect(() => {
    if (!isOpened.current) forget();
    isOpened.current = true;
  }, [forget]);
}

/** A screen about what can be paid: loading, failed, with nothing to pay, or with its content. */
export function PaymentFrame({ children, ...screen }: Props) {
  const payment = useCurrentPayment();
  const { data, error, isRefresh, fetching, submitting, submitError, isOvertaken, load, refresh } = payment;
  const { nphCode } = useCurrentUser();
  useOpenWallet(screen.navigation, payment);
  useForgottenRefusal(payment.forgetRefusal);
  usePaidElsewhere(payment);
  useAskedOnReconnect(Boolean(error), load);
  useAskedOnReconnect(Boolean(isRefresh), refresh);
  return (
    <Screen {...screen} overlay={(fetching || submitting) && <LoadingOverlay />}>
      {/* Amounts that could not be loaded anew may be wrong by now. */}
      {error && !fetching && (
        <Notice message={submitError ? submitMessages.submitError : messages.error} onPress={load} />
      )}
      {!error && data?.length ? children : null}
      {/* The insurer's record of the customer lacks the code by which payments are asked for. */}
      {!nphCode && <Notice message={messages.error} />}
      {nphCode && !error && !fetching && !data?.length && (
        <Notice picture="payPremium" message={isOvertaken ? messages.paidElsewhere : messages.nothingDue} />
      )}
    </Screen>
  );
}
