import { useEffect, useRef } from 'react';
import { showAlert } from '../../../platform/dialog/alert';
import { heldBefore } from '../../../platform/history/overApp';
import { openUrl } from '../../../platform/links';
import { messagesOf } from '../../../platform/messages';
import { openRoot } from '../../../platform/roots';
import { useAuthentication, useCurrentUser } from '../../account/authentication';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { useBriskoTheme } from '../../kit/theme';
import { tierOf, useFamily } from '../../shell/preferences';
import { logEvent } from '../../shell/telemetry';
import {
  type BriskoConnectConfig,
  type BriskoConnectResult,
  customerFields,
  type DealsCustomer,
  defaults,
  gateOf,
} from './record';

const DEALS_ROOT = 'raradavad';

const messages = messagesOf('app.components.DealsLauncher', {
  failed: 'This could not be opened',
  failedText: 'Please check your connection and try again.',
  cancel: 'Cancel',
  retry: 'Try again',
});

/** Says that the area didn't open, with another try. */
function useFailureAlert() {
  const title = useFormattedMessage(messages.failed);
  const text = useFormattedMessage(messages.failedText);
  const cancel = useFormattedMessage(messages.cancel);
  const retry = useFormattedMessage(messages.retry);
  return (onRetry: () => void) =>
    showAlert(title, text, [
      { text: cancel, style: 'cancel' },
      { text: retry, onPress: onRetry },
    ]);
}

/** The way from the host into the deals area and its branch locator. */
export function useDealsLauncher() {
  const theme = useBriskoTheme();
  const { type: appType, isVantor, isActiveVantor } = useFamily();
  const user = useCurrentUser();
  const showFailure = useFailureAlert();

  async function launch(type: BriskoConnectConfig['type'], fields: Partial<BriskoConnectConfig>, nextRoute?: string) {
    let result: BriskoConnectResult;
    try {
      result = await openRoot(DEALS_ROOT, { ...defaults, type, ...fields }, type);
    } catch {
      showFailure(() => void launch(type, fields, nextRoute));
      return;
    }
    if (result.type === 'REDEMPTION' && nextRoute) await openUrl(nextRoute).catch(() => {});
  }
  const customer: DealsCustomer = { user, appType, isVantor, isActiveVantor };

  return {
    startDeals() {
      const { status, alertMessage, nextRoute } = gateOf(customer);
      const tier = status === 'ACTIVE_VANTOR' && { tier: tierOf(user, appType) };
      logEvent('DEALS', { user: status, appType, ...tier });
      const redemptionButton = { buttonLabel: 'Avail Now', alertMessage };
      void launch('deals', { theme, ...customerFields(customer), redemptionButton }, nextRoute);
    },
    startLocator() {
      void launch('locator', { theme });
    },
  };
}

/** Opens the area anew that a reload of the page has closed, for whoever is signed in by now. */
export function useReopenedArea(isReady: boolean) {
  const { startDeals, startLocator } = useDealsLauncher();
  const { userChecked, isLoggedIn } = useAuthentication();
  const { isVantor } = useFamily();
  const isDue = useRef(Boolean(heldBefore));
  // Waits until a former member's colours are gone, which the deals would otherwise start with.
  const isKnown = isReady && userChecked && (isLoggedIn || !isVantor);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once
  useEffect(() => {
    if (!isKnown || !isDue.current) return;
    isDue.current = false;
    if (heldBefore === 'locator') startLocator();
    else startDeals();
  }, [isKnown]);
}
