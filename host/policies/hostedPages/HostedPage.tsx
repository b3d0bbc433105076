/*
 * Puts a gateway's page into the app's screen and shows the state of its payment around it. The
 * calling screen supplies the form and the watchers, while the flags in payment choose between the
 * web page, the load failure, the overlay and the question before leaving. No state is held here:
 * retry, leave, stay and an unreachable page are all passed back to payment.
 */
import { useMemo } from 'react';
import { StyleSheet } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { WebPage, type WebPageProps } from '../../../platform/WebPage';
import { colors } from '../../kit/colors';
import { FormattedMessage, type Message } from '../../kit/FormattedMessage';
import { InfoModal } from '../../kit/InfoModal';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { LoadFailed } from '../../shell/navigation/LoadFailed';
import type { Navigation } from '../../shell/navigation/types';
import type { AutoPost } from './pages';
import type { HostedPayment } from './useHostedPayment';

const messages = messagesOf('app.components.HostedPayment', {
  confirming: 'Confirming your payment',
  leaveHeading: 'Leave this page?',
  leaveText: 'If you have paid, wait for the confirmation.',
  stay: 'Wait',
  leave: 'Leave',
});

/**
 * The watchers are optional and go through to WebPage untouched: a screen either follows addresses
 * with onNavigate or decides on them with shouldOpen.
 */
type Props = Pick<WebPageProps, 'onNavigate' | 'shouldOpen'> & {
  testID: string;
  navigation: Navigation;
  header: Message;
  payment: HostedPayment;
  /** The page to start from. */
  page?: AutoPost;
};

/** The screen around a gateway's page. */
export function HostedPage({ testID, navigation, header, payment, page, ...watchers }: Props) {
  const { isConfirming, isClosed, isUnreachable, isLeaving } = payment;
  // The screens build page anew at each render, so its two fields are taken out and compared one
  // by one in the memo below. Without a page the html is empty, and no WebPage is mounted until
  // the order is there.
  const { html = '', leadsTo } = page ?? {};
  // A new source would load the page again, and post the payment again.
  const source = useMemo(() => ({ html, leadsTo }), [html, leadsTo]);
  // Confirming hides the web page under an overlay with a text; closing removes it and leaves an
  // overlay without one. Dismissing the question counts as staying, so only the Leave button gives
  // up the page.
  return (
    <Screen
      testID={testID}
      navigation={navigation}
      headerTitle={header}
      useScrollView={false}
      isFlush
      showFooter={false}
      overlay={
        (isConfirming || isClosed) && <LoadingOverlay message={isConfirming ? messages.confirming : undefined} />
      }
    >
      {isUnreachable && <LoadFailed onRetry={payment.retry} navigation={navigation} />}
      {/* Out of sight while the payment is confirmed, but there: in a browser it keeps Back from the app's own pages. */}
      {html && !isClosed && !isUnreachable && (
        <WebPage
          source={source}
          onUnreachable={payment.onUnreachable}
          {...watchers}
          style={isConfirming && styles.hidden}
        />
      )}
      <InfoModal
        visible={isLeaving}
        heading={messages.leaveHeading}
        label={messages.stay}
        actionLabel={messages.leave}
        onPressAction={payment.leave}
        onRequestClose={payment.stay}
      >
        <FormattedMessage {...messages.leaveText} style={styles.text} />
      </InfoModal>
    </Screen>
  );
}

const styles = StyleSheet.create({
  hidden: { display: 'none' },
  text: { fontSize: metrics.fontInput, lineHeight: 24, color: colors.textBlack },
});
