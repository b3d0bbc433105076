import { useEffect, useRef } from 'react';
import { StyleSheet } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { useAssociatedDeals } from '../../common/deals/associatedDeals';
import { DealDetail } from '../../common/deals/DealDetail';
import { ExpiredDeal } from '../../common/deals/ExpiredDeal';
import { RedemptionLink } from '../../common/deals/RedemptionLink';
import { redemptionDetailsOf, redemptionRoute } from '../../common/deals/redemption';
import { EntityLogoButton } from '../../common/entities/EntityLogoButton';
import { type EntityRecord, useEntity } from '../../common/entities/entity';
import { HelpUsImproveLink } from '../../common/entities/HelpUsImproveLink';
import { LoadingCard } from '../../kit/Loader';
import { failures, LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { Screen, type ScreenHandle } from '../../kit/Screen';
import { openBrowser } from '../../shell/communications';
import { goTo, type ScreenProps } from '../../shell/navigation/types';

const messages = messagesOf('app.containers.AssociatedDealDetailScreen', { header: '{name}' });

export type AssociatedDealDetailParams = {
  /** Where the deal applies. */
  entityId: number | string;
  entityName: string;
  /** Either of the deal's ids. */
  dealId: number | string;
  dealTitle?: string;
  branchId?: number | string;
  associationTypeId?: number | string;
  dataType?: string;
  launcher?: string;
  source?: string;
  startRedemption?: boolean;
  sourceEntityId?: number | string;
  sourceEntity?: string;
};

export const openSite = ({ website, name, entityId }: EntityRecord) =>
  void openBrowser(website, {
    value: 'website',
    entityName: name,
    entityId,
    source: 'DEAL_DETAIL',
    launcher: 'dealDetail',
  });

/** One card deal, with the way to use it. */
export function AssociatedDealDetailScreen({ navigation, route }: ScreenProps<AssociatedDealDetailParams>) {
  const { entityId, entityName, dealId, branchId, associationTypeId, dataType, launcher } = route.params ?? {};
  const entity = useEntity({ entityId, entityName, launcher });
  const query = { entityId, entityName, branchId, associationTypeId, dataType };
  const own = useAssociatedDeals({ ...query, detailId: dealId });
  // Lists of new deals also lead to deals of cards that the customer doesn't have. Looked for among the customer's own
  // alone, such a deal would seem to have expired.
  const isOfOthers = !own.fetching && !own.error && !own.detailItem && dataType !== 'unauthenticated';
  const others = useAssociatedDeals({
    ...query,
    entityId: isOfOthers ? entityId : undefined,
    dataType: 'unauthenticated',
    detailId: dealId,
  });
  const deals = isOfOthers ? others : own;
  const screen = useRef<ScreenHandle>(null);
  useEffect(() => navigation.addListener('focus', () => screen.current?.scrollToTop()), [navigation]);

  const place = entity.data;
  const deal = place && deals.detailItem;
  const failed = [entity, deals].filter(({ error }) => error);
  const details = redemptionDetailsOf(place, deal);
  const redeem = () => {
    if (!deal) return;
    const { routeName, params } = redemptionRoute(deal, details);
    goTo(navigation, routeName, params);
  };
  const shown = deal
    ? { entityId: deal.targetEntityId ?? place.entityId, name: deal.targetEntityName, logo: place.logo }
    : place;
  return (
    <Screen
      ref={screen}
      testID="associatedDealDetailScreen"
      navigation={navigation}
      title={deal ? { ...messages.header, values: { name: deal.targetEntityName } } : () => null}
      screenHeading={deal?.title}
      headerRight={shown && <EntityLogoButton entity={shown} navigation={navigation} source="DEAL_DETAIL" />}
      headerThreshold={0}
      contentContainerStyle={deal?.image ? styles.picture : undefined}
      footer={deal && <RedemptionLink redemptionDetails={details} onPress={redeem} />}
    >
      {deal ? (
        <>
          <DealDetail deal={deal} navigation={navigation} onOnlinePress={() => openSite(place)} />
          <HelpUsImproveLink
            navigation={navigation}
            entityId={deal.targetEntityId}
            entityName={deal.targetEntityName}
            dealId={deal.dealId}
            dealTitle={`${deal.title} by ${deal.sourceEntityName ?? ''}`}
          />
        </>
      ) : failed.length || !entityId ? (
        <LoadFailure
          isPage
          message={failures.deal}
          onRetry={failed.length ? () => failed.forEach(({ reload }) => void reload()) : undefined}
        />
      ) : place && !deals.fetching ? (
        <ExpiredDeal />
      ) : (
        <LoadingCard />
      )}
    </Screen>
  );
}

const styles = StyleSheet.create({ picture: { paddingTop: Metrics.headerHeight } });
