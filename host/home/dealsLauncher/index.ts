import { openUrl } from '../../../platform/links';
import { openRoot } from '../../../platform/roots';
import { useCurrentUser } from '../../account/authentication';
import { useBriskoTheme } from '../../kit/theme';
import { tierOf, useAppType } from '../../shell/preferences';
import { logEvent } from '../../shell/telemetry';
import {
  type BriskoConnectConfig,
  type BriskoConnectResult,
  type DealsCustomer,
  defaults,
  gateOf,
  memberFields,
} from './record';

const DEALS_ROOT = 'raradavad';

async function launch(type: BriskoConnectConfig['type'], fields: Partial<BriskoConnectConfig>, nextRoute?: string) {
  try {
    const result: BriskoConnectResult = await openRoot(DEALS_ROOT, { ...defaults, type, ...fields });
    if (result.type === 'REDEMPTION' && nextRoute) await openUrl(nextRoute);
  } catch {
    // The customer stays where they were.
  }
}

/** The way from the host into the deals area and its branch locator. */
export function useDealsLauncher() {
  const theme = useBriskoTheme();
  const [appType, , isVantor, , isActiveVantor] = useAppType();
  const user = useCurrentUser();
  const customer: DealsCustomer = { user, appType, isVantor, isActiveVantor };

  return {
    startDeals() {
      const { status, alertMessage, nextRoute } = gateOf(customer);
      const tier = status === 'ACTIVE_VANTOR' && { tier: tierOf(user, appType) };
      logEvent('DEALS', { user: status, appType, ...tier });
      const redemptionButton = { buttonLabel: 'Avail Now', alertMessage };
      void launch('deals', { theme, ...memberFields(customer), redemptionButton }, nextRoute);
    },
    startLocator() {
      void launch('locator', { theme });
    },
  };
}
