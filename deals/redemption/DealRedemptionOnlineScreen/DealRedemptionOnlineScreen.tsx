import { useEffect } from 'react';
import { View } from 'react-native';
import { useDispatch } from 'react-redux';
import { copyText } from '../../../platform/device/clipboard';
import { messagesOf } from '../../../platform/messages';
import { record } from '../../../platform/read';
import { Undisturbed } from '../../../platform/screen/onReturn';
import { useAssociatedDeals } from '../../common/deals/associatedDeals';
import type { DealRecord } from '../../common/deals/record';
import { type RedemptionDetails, redemptionDetailsOf } from '../../common/deals/redemption';
import { stepBack } from '../../kit/BackButton';
import { Button } from '../../kit/Button';
import { FormattedMessage, useFormattedMessage } from '../../kit/FormattedMessage';
import { Icon } from '../../kit/Icon';
import { Image } from '../../kit/Image';
import { Loader, LoadingCard } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { LocationEnabler } from '../../kit/LocationEnabler';
import { Metrics } from '../../kit/metrics';
import { useReadableOffline } from '../../kit/NoNetworkThumb';
import { Screen } from '../../kit/Screen';
import { textSize } from '../../kit/Text';
import { useToastContext } from '../../kit/Toast';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { isOn, isWanted } from '../../shell/answers';
import { openBrowser } from '../../shell/communications';
import { dealsOutdated } from '../../shell/dealRedemptionActions';
import { useDeviceLocation } from '../../shell/deviceLocation';
import { useCurrentLocation } from '../../shell/location';
import type { ScreenProps } from '../../shell/navigation/types';
import { Coupon } from '../DealRedemptionScreen/Coupon';
import { CustomerSupportLinkLoader } from '../DealRedemptionScreen/CustomerSupportLinkLoader';
import { DealBody } from '../DealRedemptionScreen/DealBody';
import { RefusalMessage } from '../DealRedemptionScreen/RefusalMessage';
import { dealRedemptionPromo } from './promo';
import { websiteAddress } from './website';

const messages = messagesOf('app.screens.DealRedemptionOnlineScreen', {
  header: "Let's Avail Deal",
  couponLabel: '{title}',
  web: 'Visit {entityName} Website',
  termAndConditionDescription: "Visit {entityName}'s website and enter promo code at checkout to avail this offer.",
  voucherNumberHeading: 'Promo Code',
  voucherNumberLabel: '{voucherNumber}',
  copied: 'Promo code copied',
  cityError: 'This deal is only available for users in {city}.',
  codeFailed: 'Your promo code could not be loaded.',
  tryAgain: 'Try Again',
});

export type DealRedemptionOnlineParams = {
  /** The deal's `originalDealId`, which names it in redemptions. */
  dealId: number | string;
  entityId: number | string;
  entityName?: string;
  branchId?: number | string;
  associationTypeId?: number | string;
  sourceEntityId?: number | string;
  /** How the deal is redeemed. A link brings no such details; they are then read from the deal. */
  redemptionDetails?: RedemptionDetails;
};

/** A deal that is used on the merchant's site, with the code to enter there. */
export const DealRedemptionOnlineScreen = (props: ScreenProps<DealRedemptionOnlineParams>) => (
  <Undisturbed value>
    <OnlineRedemption {...props} />
  </Undisturbed>
);

function OnlineRedemption({ navigation, route }: ScreenProps<DealRedemptionOnlineParams>) {
  const { dealId, redemptionDetails, ...place } = route.params ?? {};
  const deals = useAssociatedDeals({ ...place, detailId: dealId });
  return (
    <Screen testID="dealRedemptionOnlineScreen" navigation={navigation} title={messages.header}>
      <DealBody entityId={place.entityId} deals={deals}>
        {(deal) => (
          <OnlineDeal
            deal={deal}
            details={redemptionDetails ?? redemptionDetailsOf(undefined, deal)}
            onBack={() => stepBack(navigation)}
          />
        )}
      </DealBody>
    </Screen>
  );
}

const isSame = (one = '', other = '') => one.trim().toLowerCase() === other.trim().toLowerCase();

type Props = { deal: DealRecord; details: RedemptionDetails; onBack: () => void };

function OnlineDeal({ deal, details, onBack }: Props) {
  const styles = useStyles();
  const currentLocation = useCurrentLocation();
  const isRestricted = isOn(deal.metaData.isCityRestricted);
  const device = useDeviceLocation({ active: isRestricted, getCity: true });
  const isHere = !isRestricted || (device.isEnabled && isSame(device.city?.city, currentLocation.city));

  if (isHere) return <PromoCode deal={deal} details={details} position={device.data} />;
  const locate = () => device.fetch({ getCity: true });
  if (!device.isEnabled) return <LocationEnabler {...device} fetch={locate} onBackPress={onBack} />;
  if (device.fetching) return <LoadingCard />;
  return (
    <View style={styles.elsewhere}>
      <Image title="noData" style={styles.picture} />
      <FormattedMessage {...messages.cityError} values={{ city: currentLocation.city }} style={styles.text} />
      <Button label={messages.tryAgain} onPress={locate} />
    </View>
  );
}

/** The promo code to show: the one that all customers share, or one of the customer's own, asked for once per visit. */
function useCode({ deal, details, position }: Omit<Props, 'onBack'> & { position: object }) {
  const isOwn = isWanted(deal.metaData.hasDynamicPromo);
  const currentLocation = useCurrentLocation();
  const { originalDealId: dealId, targetEntityId, sourceEntityId } = deal;
  const location = { ...currentLocation, ...position };
  const promo = dealRedemptionPromo.useRecord(isOwn ? { dealId, targetEntityId, sourceEntityId, location } : null);
  const dispatch = useDispatch();
  useEffect(() => () => void dispatch(dealRedemptionPromo.reset()), [dispatch]);
  const { msg, mayPass } = record(promo.error);
  const isRefused = Boolean(msg && !mayPass);
  useEffect(() => {
    // The loaded deal may not show yet why the code was refused. The deals are loaded anew only when the customer
    // leaves: before, this page would begin again and ask for another code.
    if (isRefused) return () => void dispatch(dealsOutdated());
  }, [isRefused, dispatch]);
  return isOwn ? { ...promo, msg, isRefused, code: promo.data } : { code: details.onlinePromoCode, fetching: false };
}

/** The code to enter at the merchant's. A press copies it. */
function Code({ code }: { code: string }) {
  const styles = useStyles();
  const { show } = useToastContext();
  const copied = useFormattedMessage(messages.copied);
  useReadableOffline();
  const copy = () =>
    copyText(code).then(
      () => show?.({ message: copied, delay: 3000 }),
      () => {}, // the customer can still select the code by hand
    );
  return (
    <Touchable testID="promoCode" onPress={() => void copy()} style={styles.code}>
      <FormattedMessage
        {...messages.voucherNumberLabel}
        values={{ voucherNumber: code }}
        selectable
        style={styles.codeText}
      />
      <Icon name="copy" style={styles.glyph} />
    </Touchable>
  );
}

function PromoCode({ deal, details, position }: Omit<Props, 'onBack'> & { position: object }) {
  const styles = useStyles();
  const { code, fetching, ...promo } = useCode({ deal, details, position });
  const values = { entityName: deal.targetEntityName };
  const address = websiteAddress(details.onlineRedemptionURL, details.onlinePromoCode);
  return (
    <>
      <Coupon deal={deal} label={messages.couponLabel}>
        {(code || fetching) && (
          <>
            <FormattedMessage {...messages.termAndConditionDescription} values={values} style={styles.text} />
            <FormattedMessage {...messages.voucherNumberHeading} accessibilityRole="header" style={styles.heading} />
          </>
        )}
        {fetching ? (
          <Loader />
        ) : code ? (
          <Code code={code} />
        ) : 'error' in promo && promo.error ? (
          <>
            {promo.msg ? <RefusalMessage error={promo.error} /> : null}
            {!promo.isRefused && <LoadFailure message={messages.codeFailed} onRetry={promo.reload} />}
          </>
        ) : null}
        {address && (
          <Button
            secondary
            label={{ ...messages.web, values }}
            onPress={() => void openBrowser(address, { value: 'website', entityId: deal.targetEntityId, ...values })}
          />
        )}
      </Coupon>
      <CustomerSupportLinkLoader />
    </>
  );
}

const useStyles = themed((colors) => ({
  elsewhere: { alignItems: 'center', gap: Metrics.space4x, padding: Metrics.space4x },
  picture: { width: 180, height: 180 },
  text: { fontSize: textSize.text, lineHeight: 24, textAlign: 'center', color: colors.textBlack },
  heading: { fontSize: textSize.body, lineHeight: 18, textAlign: 'center', color: colors.textGrey },
  code: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.space2x,
    minHeight: 56,
    padding: Metrics.space2x,
    borderWidth: 1.5,
    borderStyle: 'dashed',
    borderColor: colors.accentColor,
    borderRadius: Metrics.radius3x,
  },
  codeText: {
    flexShrink: 1,
    fontSize: textSize.title,
    lineHeight: 30,
    fontWeight: '700',
    letterSpacing: 2,
    color: colors.textBlack,
  },
  glyph: { fontSize: 18, color: colors.accentColor },
}));
