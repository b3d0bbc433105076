/*
 * Posts the order's gateway data to the portal's redirect page and watches for the response page.
 * The query of that return goes to payment.report.
 */
import { messagesOf } from '../../../platform/messages';
import { config } from '../../shell/config';
import type { ScreenProps } from '../../shell/navigation/types';
import { HostedPage } from './HostedPage';
import { autoPostPage, isPage, readQuery } from './pages';
import { useHostedPayment } from './useHostedPayment';

const messages = messagesOf('app.screens.JazzCashWebviewScreen', {
  header: 'JazzCash',
});

/**
 * The form is posted to this address, while the one below is where shouldOpen stops; both also
 * travel in the form.
 */
const redirectUrl = `${config.CLIENT_PORTAL}/redirect-quillo-app.php`;
const responseUrl = `${config.CLIENT_PORTAL}/response-quillo-app.php`;

export default function JazzCashWebviewScreen({ navigation }: ScreenProps) {
  const payment = useHostedPayment(navigation, 'jazzcash', messages.header);
  const data = payment.order?.paymentGatewayData;

  const shouldOpen = (url: string) => {
    if (!isPage(url, responseUrl)) return true;
    // A return without a query holds nothing to report, so it ends as unconfirmed and not as a
    // refusal.
    const query = readQuery(url);
    if (query) payment.report(query);
    else payment.endUnconfirmed();
    return false;
  };

  return (
    <HostedPage
      testID="jazzCashWebviewScreen"
      navigation={navigation}
      header={messages.header}
      payment={payment}
      page={data && autoPostPage(redirectUrl, { ...data, redirectUrl, responseUrl })}
      shouldOpen={shouldOpen}
    />
  );
}
