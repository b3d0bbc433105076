import { useMemo } from 'react';
import { messagesOf } from '../../../platform/messages';
import { WebPage, type WebPageProps } from '../../../platform/WebPage';
import { FormattedMessage, type Message } from '../../kit/FormattedMessage';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { Notice } from '../../kit/Notice';
import { Screen } from '../../kit/Screen';
import { goTo, type Navigation } from '../../shell/navigation/types';

const messages = messagesOf('app.components.HostedPayment', {
  noPayment: 'This payment is no longer open here. Please check its status before paying again.',
  payments: 'View payments',
});

type Props = Pick<WebPageProps, 'onNavigate' | 'shouldOpen'> & {
  testID: string;
  navigation: Navigation;
  header: Message;
  /** The page to start from; without one there is no payment. */
  html?: string;
  submitting: boolean;
};

/** The screen around a gateway's page. */
export function HostedPage({ testID, navigation, header, html, submitting, ...page }: Props) {
  // A new source would load the page again, and post the payment again.
  const source = useMemo(() => ({ html: html ?? '' }), [html]);
  return (
    <Screen
      testID={testID}
      navigation={navigation}
      headerTitle={<FormattedMessage {...header} isFragment />}
      useScrollView={false}
      isFlush
      showFooter={false}
      overlay={submitting && <LoadingOverlay />}
    >
      {html && !submitting && <WebPage key={html} source={source} {...page} />}
      {!html && !submitting && (
        <Notice
          picture="payPremium"
          message={messages.noPayment}
          label={messages.payments}
          onPress={() => goTo(navigation, 'payment')}
        />
      )}
    </Screen>
  );
}
