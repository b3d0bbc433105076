import type { NavigationAction } from '@react-navigation/native';
import { useEffect, useRef, useState } from 'react';
import { useIntl } from 'react-intl';
import { messagesOf } from '../../../platform/messages';
import type { Query } from '../../../platform/network/query';
import { useOwnOutcome } from '../../../platform/store';
import { useLatest } from '../../../platform/useLatest';
import { pagesClosed } from '../../../platform/WebPage';
import { useHeldSession } from '../../account/authentication';
import type { Message } from '../../kit/FormattedMessage';
import type { ConfirmationParams } from '../../shell/ConfirmationScreen/ConfirmationScreen';
import { type Navigation, startFrom } from '../../shell/navigation/types';
import { type PaymentType, useCurrentPayment } from '../payment';
import { unconfirmedMessages } from '../UnconfirmedNote';

const messages = messagesOf('app.components.HostedPayment', {
  success: 'Payment successful',
});

/** The message of an answer of the insurer's. What a failed request says is nothing for customers. */
function messageOf(answer: unknown): string | undefined {
  if (typeof answer !== 'object' || answer === null || answer instanceof Error) return;
  const { message } = answer as { message?: unknown };
  return typeof message === 'string' && message ? message : undefined;
}

export type HostedPayment = ReturnType<typeof useHostedPayment>;

/**
 * A payment on a gateway's page: its order, the report of its result, and its end. From the moment the page opens until
 * the insurer has answered nobody knows whether money has moved, so every way out says so.
 */
export function useHostedPayment(navigation: Navigation, paymentType: PaymentType, header: Message) {
  const payment = useCurrentPayment();
  const { submitSuccess, submitting = false, paymentResponse, paymentError, data } = payment;
  // The page stays with the order that it was opened for.
  const [order] = useState(() =>
    submitSuccess && submitSuccess.paymentType === paymentType ? submitSuccess : undefined,
  );
  // If the server ended the session meanwhile, the result could no longer be reported.
  useHeldSession(Boolean(order));
  const { formatMessage } = useIntl();

  const [isUnreachable, setIsUnreachable] = useState(false);
  const [hasReturned, setHasReturned] = useState(false);
  /** The navigation away from this page that waits until the customer has confirmed it. */
  const [leaving, setLeaving] = useState<NavigationAction>();
  const hasEnded = useRef(false);

  // biome-ignore lint/correctness/useExhaustiveDependencies: once for an order, and again for a new try
  useEffect(() => {
    if (!order) navigation.popTo('payment');
    else if (isUnreachable) payment.openOrders.close(order);
    else payment.openOrders.open(order, data);
  }, [order, isUnreachable]);

  /** Leaves once the page is closed. */
  const go = (step: () => void) => {
    hasEnded.current = true;
    setLeaving(undefined);
    setWay(() => step);
  };
  const [way, setWay] = useState<() => void>();
  useEffect(() => {
    if (way) void pagesClosed().then(way);
  }, [way]);

  const { reset } = payment;
  const isOver = useRef(false);
  useEffect(
    () => () => {
      if (isOver.current) reset();
    },
    [reset],
  );
  /** Shows the result. No screen of the payment stays in the stack: there is no way back into it. */
  const show = (params: ConfirmationParams) => {
    if (hasEnded.current) return;
    isOver.current = true;
    const confirmation = { name: 'confirmation' as const, params: { header, targetRoute: 'home', ...params } };
    go(() => startFrom(navigation, { name: 'home' }, confirmation));
  };
  /** The end of a payment that was made, or was not. */
  const end = (status: 'Y' | 'N', customMessage = formatMessage(messages.success)) => {
    if (order) payment.openOrders.close(order);
    show({ status, customMessage });
  };
  const endUnconfirmed = (text: Message = unconfirmedMessages.unconfirmed, status = 'N') => {
    const orderNumber = formatMessage(unconfirmedMessages.orderNumber, { orderId: order?.orderId });
    show({ status, customMessage: `${formatMessage(text)}\n\n${orderNumber}`, stays: true });
  };

  const send = useOwnOutcome(
    {
      submitting,
      success: paymentError ? null : (paymentResponse ?? null),
      error: paymentError ? (paymentResponse ?? null) : false,
    },
    {
      onSuccess: (answer) => end('Y', messageOf(answer)),
      onFailure: (failure) => {
        const refusal = messageOf(failure);
        if (refusal) end('N', refusal);
        else endUnconfirmed();
      },
    },
  );
  /** Tells the insurer what the gateway returned. */
  const report = (paymentReponse: Query) => {
    if (!order) return;
    const { epayId, orderId } = order;
    setHasReturned(true);
    send(() => payment.pay({ paymentType, epayId, orderId, paymentReponse }));
  };

  const onRemove = useLatest((event: { preventDefault: () => void; data: { action: NavigationAction } }) => {
    if (!order || hasEnded.current || isUnreachable) return;
    event.preventDefault();
    if (hasReturned) endUnconfirmed();
    else setLeaving(event.data.action);
  });
  useEffect(() => navigation.addListener('beforeRemove', (event) => onRemove.current(event)), [navigation]);

  return {
    order,
    report,
    end,
    endUnconfirmed,
    /** The gateway has returned, and the insurer is told. */
    isConfirming: submitting || hasReturned,
    isClosed: Boolean(way),
    isUnreachable,
    retry: () => setIsUnreachable(false),
    onUnreachable: (isFirst: boolean) => {
      if (isFirst) setIsUnreachable(true);
      else endUnconfirmed();
    },
    /** Once the gateway has returned the question is over: the answer follows. */
    isLeaving: Boolean(leaving) && !hasReturned,
    stay: () => setLeaving(undefined),
    leave: () => {
      if (!leaving) return;
      payment.leave();
      go(() => navigation.dispatch(leaving));
    },
  };
}
