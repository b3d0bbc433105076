/*
 * Runs the Easypaisa payment inside a HostedPage. The stored authentication decides which form is
 * posted, and onNavigate watches for the post-back address: the first query found there swaps the
 * form, a later one goes to payment.report.
 */
import { useRef, useState } from 'react';
import { messagesOf } from '../../../platform/messages';
import type { Query } from '../../../platform/network/query';
import type { ScreenProps } from '../../shell/navigation/types';
import { HostedPage } from './HostedPage';
import { autoPostPage, isPage, readQuery } from './pages';
import { useHostedPayment } from './useHostedPayment';

const messages = messagesOf('app.components.EasyPaisaWebView', {
  header: 'Easy Pay',
});

/**
 * The first form carries these fields and leaves out the rest of the gateway's data.
 */
const authenticationFields = [
  'storeId',
  'amount',
  'postBackURL',
  'orderRefNum',
  'expiryDate',
  'merchantHashedReq',
  'autoRedirect',
  'paymentMethod',
  'emailAddr',
  'mobileNum',
];

/** Two pages one after the other: the first return brings a token for the second, whose return brings the result. */
export default function EasyPaisaWebView({ navigation }: ScreenProps) {
  const payment = useHostedPayment(navigation, 'easypay', messages.header);
  const [authentication, setAuthentication] = useState<Query>();
  // A ref and not state, because a repeated address can arrive before the next render or through
  // an older handler, and must be recognised there too.
  const firstReturn = useRef('');

  const data = payment.order?.paymentGatewayData;
  const pageOf = (gateway: Record<string, unknown>) =>
    authentication
      ? autoPostPage(gateway.easyPayConfirmationUrl, {
          auth_token: authentication.auth_token,
          postBackURL: gateway.postBackURL,
        })
      : autoPostPage(
          gateway.easyPayAuthRedirectUrl,
          Object.fromEntries(authenticationFields.map((name) => [name, gateway[name]])),
        );

  const onNavigate = (url: string) => {
    // Other pages, and a post-back address without a query, give nothing to read and are passed
    // over.
    const query = isPage(url, data?.postBackURL) && readQuery(url);
    // One address may be reported several times.
    if (!query || url === firstReturn.current) return;
    if (firstReturn.current) payment.report(query);
    else {
      // Remembered before the state changes, so a repeat is already stopped above.
      firstReturn.current = url;
      setAuthentication(query);
    }
  };

  return (
    <HostedPage
      testID="easyPaisaScreen"
      navigation={navigation}
      header={messages.header}
      payment={payment}
      page={data && pageOf(data)}
      onNavigate={onNavigate}
    />
  );
}
