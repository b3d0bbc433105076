/*
 * Opens a partner's web pages inside the app after two requests have succeeded: the report of the
 * deal and the login that yields the partner's id for the customer. Both results are needed to
 * build the page's address. Until then a loader is shown, and an error panel takes over if either
 * result is missing or the page can't be reached. Retrying repeats only what failed.
 */
import { useMemo, useRef, useState } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { WebPage, type WebPageHandle } from '../../../platform/WebPage';
import { stepBack } from '../../kit/BackButton';
import { Button } from '../../kit/Button';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { FullScreenLoader } from '../../kit/Loader';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { getConfigs } from '../../shell/configs';
import { getInitialProps, getUserId } from '../../shell/initialProps';
import { useCurrentLocation } from '../../shell/location';
import type { ScreenProps } from '../../shell/navigation/types';
import { externalLogger, vendorListAddress, vouchRedemption } from './api';

const messages = messagesOf('app.screens.DealRedemptionOnlineScreen', {
  header: 'Vouch365',
  errorPitch: 'There is some trouble reaching out to Vouch365',
  errorRetryLabel: 'Retry',
  errorBackLabel: 'Go Back',
});

export type DealRedemptionVouchParams = {
  /** The deal's `originalDealId`, which names it in redemptions. */
  dealId: number | string;
  /**
   * Goes only into the report; the screen's title is fixed.
   */
  dealTitle: string;
  /** Where the deal applies. */
  entityId: number | string;
  entityName: string;
};

/** The pages of the partner that redeems the deal. They open once the deal was noted and the partner let the customer in. */
export function DealRedemptionVouchScreen({ navigation, route }: ScreenProps<DealRedemptionVouchParams>) {
  const { dealId, dealTitle, entityId, entityName } = route.params ?? {};
  const { city, country } = useCurrentLocation();
  // `||` rather than `??` lets an empty id fall through to the app's own user id. The token below
  // works alike, but looks in the configuration first.
  const partnerUserId = getInitialProps('partnerUserId') || getUserId();
  const token = getConfigs<string>('vouch365Token') || getInitialProps('vouch365Token');

  // Entries are keyed by `dealId` alone. Null stands in when it is missing, as the key would
  // otherwise become the text "undefined".
  const log = externalLogger.useEntry(
    dealId === undefined ? null : { city, country, dealId, dealTitle, entityId, entityName, partnerUserId },
  );
  const account = vouchRedemption.useRecord({ userId: partnerUserId, token });
  // Back first goes to the page's own history. The screen is left when `goBack` returns a falsy
  // value or when no page is mounted, as during loading.
  const page = useRef<WebPageHandle>(null);
  const [isUnreachable, setIsUnreachable] = useState(false);

  const isBusy = log.fetching || account.fetching;
  // The address is withheld during a reload as well, so it is never built from half-renewed data.
  // For id 42 and city Lahore it ends in `/vendorlist/1/42/lahore`.
  const uri = log.data && account.data && !isBusy ? vendorListAddress(account.data, city) : undefined;
  // Redraws hand `WebPage` the same object for as long as the address stays the same.
  const source = useMemo(() => (uri ? { uri } : undefined), [uri]);

  const leave = () => stepBack(navigation);
  // If both requests had succeeded and only the page failed, clearing the flag is enough: it
  // mounts `WebPage` anew without reporting the deal a second time.
  const retry = () => {
    setIsUnreachable(false);
    if (!log.data) log.reload();
    if (!account.data) account.reload();
  };
  return (
    <Screen
      testID="dealRedemptionVouchScreen"
      navigation={navigation}
      title={messages.header}
      useScroll={false}
      contentContainerStyle={styles.body}
      onBackPress={() => page.current?.goBack() || leave()}
    >
      {isBusy ? (
        <FullScreenLoader />
      ) : source && !isUnreachable ? (
        <WebPage ref={page} source={source} canRefresh onUnreachable={(isFirst) => setIsUnreachable(isFirst)} />
      ) : (
        <PartnerErrorPanel onReload={retry} onBack={leave} />
      )}
    </Screen>
  );
}

/**
 * Serves failed requests and an unreachable page alike, so its text names no cause.
 */
function PartnerErrorPanel({ onReload, onBack }: { onReload: () => void; onBack: () => void }) {
  const styles = useStyles();
  return (
    <View accessibilityRole="alert" style={styles.panel}>
      <FormattedMessage {...messages.errorPitch} style={styles.pitch} />
      <Button secondary label={messages.errorRetryLabel} onPress={onReload} buttonStyle={styles.retry} />
      <Touchable onPress={onBack} style={styles.back}>
        <FormattedMessage {...messages.errorBackLabel} style={styles.backText} />
      </Touchable>
    </View>
  );
}

/**
 * Used by the screen itself; inside `PartnerErrorPanel` the local `styles` hides it. The top
 * padding keeps the content clear of the header.
 */
const styles = { body: { paddingTop: Metrics.headerHeight, paddingBottom: 0 } };

const useStyles = themed((colors) => ({
  panel: { flex: 1, alignItems: 'center', justifyContent: 'center', gap: Metrics.space3x, padding: Metrics.space4x },
  pitch: { fontSize: textSize.text, lineHeight: 24, fontWeight: '500', textAlign: 'center', color: colors.textBlack },
  retry: { minWidth: 160 },
  back: { justifyContent: 'center', minHeight: 44, paddingHorizontal: Metrics.space2x },
  backText: { fontSize: textSize.body, color: colors.textGrey },
}));
