import { useEffect, useRef, useState } from 'react';
import { messagesOf } from '../../../platform/messages';
import type { Query } from '../../../platform/query';
import { useOwnOutcome } from '../../../platform/store';
import { type Message, useFormattedMessage } from '../../kit/FormattedMessage';
import type { ConfirmationParams } from '../../shell/confirmation/ConfirmationScreen';
import type { Navigation } from '../../shell/navigation/types';
import { type PaymentType, useCurrentPayment } from '../payment';

const messages = messagesOf('app.components.HostedPayment', {
  success: 'Payment successful',
  unconfirmed: 'We could not confirm your payment. Please check its status before paying again.',
});

/** The message of an answer of the insurer's. What a failed request says is nothing for customers. */
function messageOf(answer: unknown): string | undefined {
  if (typeof answer !== 'object' || answer === null || answer instanceof Error) return;
  const { message } = answer as { message?: unknown };
  return typeof message === 'string' && message ? message : undefined;
}

/** A payment on a gateway's page: its order, the report of its result, and its end. */
export function useHostedPayment(navigation: Navigation, paymentType: PaymentType, header: Message) {
  const { submitSuccess, submitting = false, paymentResponse, paymentError, pay, reset } = useCurrentPayment();
  const order = submitSuccess && submitSuccess.paymentType === paymentType ? submitSuccess : undefined;
  const successText = useFormattedMessage(messages.success);
  const unconfirmedText = useFormattedMessage(messages.unconfirmed);

  // Once the gateway has returned, its page must not come back: it would post the payment again.
  const [hasReturned, setHasReturned] = useState(false);
  const hasEnded = useRef(false);
  useEffect(
    () => () => {
      if (hasEnded.current) reset();
    },
    [reset],
  );

  /** Shows the result. No screen of the payment stays in the stack: there is no way back into it. */
  const end = (status: string | undefined, customMessage: string) => {
    if (hasEnded.current) return;
    hasEnded.current = true;
    setHasReturned(true);
    const params: ConfirmationParams = { header, customMessage, status, targetRoute: 'home' };
    navigation.reset({ index: 1, routes: [{ name: 'home' }, { name: 'confirmation', params }] });
  };
  const endUnconfirmed = () => end('N', unconfirmedText);

  const send = useOwnOutcome(
    {
      submitting,
      success: paymentError ? null : (paymentResponse ?? null),
      error: paymentError ? (paymentResponse ?? null) : false,
    },
    {
      onSuccess: (answer) => end('Y', messageOf(answer) ?? successText),
      onFailure: (failure) => end('N', messageOf(failure) ?? unconfirmedText),
    },
  );
  /** Tells the insurer what the gateway returned. */
  const report = (paymentReponse: Query) => {
    if (!order) return;
    const { epayId, orderId } = order;
    setHasReturned(true);
    send(() => pay({ paymentType, epayId, orderId, paymentReponse }));
  };

  // Who leaves before the insurer has answered may have paid: the way back would offer the same amount again.
  const leave = useRef(endUnconfirmed);
  leave.current = endUnconfirmed;
  useEffect(() => {
    if (!hasReturned) return;
    return navigation.addListener('beforeRemove', (event) => {
      if (hasEnded.current) return;
      event.preventDefault();
      leave.current();
    });
  }, [hasReturned, navigation]);

  return { order, submitting: submitting || hasReturned, report, end, endUnconfirmed };
}
