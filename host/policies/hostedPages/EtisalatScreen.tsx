/*
 * Posts the order's gateway data and the user's nphCode to the bank's page, then waits for the
 * return address. shouldOpen catches that address and ends the payment from the status and message
 * in its query, without a call of payment.report.
 */
import { messagesOf } from '../../../platform/messages';
import { useCurrentUser } from '../../account/authentication';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { config } from '../../shell/config';
import type { ScreenProps } from '../../shell/navigation/types';
import { HostedPage } from './HostedPage';
import { autoPostPage, isPage, readQuery } from './pages';
import { useHostedPayment } from './useHostedPayment';

const messages = messagesOf('app.screens.EtisalatScreen', {
  header: 'Dovrin Etisalat',
  failure: 'Your payment was not successful.',
  submitted: 'Your payment has been submitted. Please check its status before paying again.',
});

/** The bank tells the insurer itself; its return to us says only what to show. */
export default function EtisalatScreen({ navigation }: ScreenProps) {
  const payment = useHostedPayment(navigation, 'etisalat', messages.header);
  const { nphCode } = useCurrentUser();
  const failure = useFormattedMessage(messages.failure);
  const { order } = payment;
  const { responseUrl: ownResponseUrl, ...data } = order?.paymentGatewayData ?? {};
  // An empty address falls back as well. The same value is posted and compared in shouldOpen, so
  // the two must not drift apart.
  const responseUrl = ownResponseUrl || `${config.CLIENT_PORTAL}/policies.php`;

  const shouldOpen = (url: string) => {
    if (!isPage(url, responseUrl)) return true;
    const { status, message } = readQuery(url) ?? {};
    // A message that is missing or not a string becomes empty; a status of N then shows the
    // standard failure text.
    const text = typeof message === 'string' ? message : '';
    if (status === 'Y') payment.end('Y', text || undefined);
    else if (status === 'N') payment.end('N', text || failure);
    else payment.endUnconfirmed(messages.submitted, '');
    // Keeps the return page from loading in the web view, as the payment has just been ended here.
    return false;
  };

  return (
    <HostedPage
      testID="etisalatScreen"
      navigation={navigation}
      header={messages.header}
      payment={payment}
      page={order?.paymentGatewayData && autoPostPage(data.redirectUrl, { responseUrl, ...data, NPHCODE: nphCode })}
      shouldOpen={shouldOpen}
    />
  );
}
