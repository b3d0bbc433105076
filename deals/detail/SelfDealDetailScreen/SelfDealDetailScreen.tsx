/*
 * Shows a single offer of a place, found through the place's own list of offers. The place is
 * loaded first and supplies the id, name and limit for `useSelfDeals`, which returns the offer as
 * `detailItem`. Until both are there, one padded view holds the failure, the notice of an expired
 * deal or the loading card.
 */
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { DealDetailDefault } from '../../common/deals/DealDetail';
import { ExpiredDeal } from '../../common/deals/ExpiredDeal';
import { useSelfDeals } from '../../common/deals/selfDeals';
import { EntityLogoButton } from '../../common/entities/EntityLogoButton';
import { HelpUsImproveLink } from '../../common/entities/HelpUsImproveLink';
import { usePlace } from '../../common/entities/usePlace';
import { LoadingCard } from '../../kit/Loader';
import { failures, LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import type { ScreenProps } from '../../shell/navigation/types';
import { openSite } from '../AssociatedDealDetailScreen/AssociatedDealDetailScreen';

const messages = messagesOf('app.containers.SelfDealDetailScreen', { header: '{name}' });

export type SelfDealDetailParams = {
  entityId: number | string;
  entityName: string;
  dealId: number | string;
  dealTitle?: string;
  branchId?: number | string;
  branchName?: string;
  launcher?: string;
  source?: string;
};

/** One offer that a place makes to everybody. */
export function SelfDealDetailScreen({ navigation, route }: ScreenProps<SelfDealDetailParams>) {
  // The default name covers only an undefined one and serves until the place brings its own.
  const { entityId, entityName = 'N/A', dealId, branchId, launcher } = route.params ?? {};
  const { place, error, retry } = usePlace({ entityId, entityName, launcher });
  // While the place loads, `entityId` and `limit` are undefined. `||` rather than `??` makes an
  // empty place name fall back as well.
  const offers = useSelfDeals({
    entityId: place?.entityId,
    entityName: place?.name || entityName,
    branchId,
    dealId,
    limit: place?.nonAssociatedDealCount,
    launcher,
  });
  const deal = offers.detailItem;
  // Says only that the search is over. It means expired because it is asked after the deal and the
  // errors: a place was found, nothing failed, and still no offer came.
  const isExpired = place && !offers.fetching;
  // Retry goes to the place if that failed, since the offers need its id, and otherwise to the
  // offers. The title is a function giving null until the deal is known, so no placeholder name
  // appears.
  return (
    <Screen
      testID="associatedDealDetailScreen"
      navigation={navigation}
      title={deal ? { ...messages.header, values: { name: deal.title } } : () => null}
      headerRight={place && <EntityLogoButton entity={place} navigation={navigation} source="DEAL_DETAIL" />}
      headerThreshold={180}
      headerVisibilityThreshold={180}
      contentContainerStyle={styles.content}
    >
      {place && deal ? (
        <>
          {!deal.image && <View style={styles.top} />}
          <DealDetailDefault deal={deal} navigation={navigation} onOnlinePress={() => openSite(place)} />
          <HelpUsImproveLink
            navigation={navigation}
            entityId={deal.targetEntityId}
            entityName={deal.targetEntityName}
            dealId={deal.dealId}
            dealTitle={deal.title}
          />
        </>
      ) : (
        <View style={styles.top}>
          {error || offers.error ? (
            <LoadFailure isPage message={failures.deal} onRetry={error ? retry : offers.retry} />
          ) : isExpired ? (
            <ExpiredDeal />
          ) : (
            <LoadingCard />
          )}
        </View>
      )}
    </Screen>
  );
}

/**
 * Without top padding the deal's image starts at the very top, under the header. Where there is no
 * image, `top` adds the header's height, so that the first lines aren't covered.
 */
const styles = StyleSheet.create({ content: { paddingTop: 0 }, top: { paddingTop: Metrics.headerHeight } });
