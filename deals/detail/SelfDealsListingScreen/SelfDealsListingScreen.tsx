import { useCallback } from 'react';
import { messagesOf } from '../../../platform/messages';
import { DealListItem } from '../../common/deals/DealListItem';
import type { DealRecord } from '../../common/deals/record';
import { EntityLogoButton } from '../../common/entities/EntityLogoButton';
import { useEntity } from '../../common/entities/entity';
import { LoadingCard } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { NoResult } from '../../kit/NoResult';
import { RecyclingList } from '../../kit/RecyclingList';
import { Screen } from '../../kit/Screen';
import { useCurrentLocation } from '../../shell/location';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { useSelfDeals } from '../selfDeals';

const messages = messagesOf('app.containers.SelfDealsListingScreen', {
  header: 'Brand Offers',
  noDeals: 'No deals available currently',
});

export type SelfDealsListingParams = {
  entityId: number | string;
  entityName: string;
  branchId?: number | string;
  branchName?: string;
  launcher?: string;
  source?: string;
};

/** Everything that a place offers to everybody. */
export function SelfDealsListingScreen({ navigation, route }: ScreenProps<SelfDealsListingParams>) {
  const { entityId, entityName, branchId, branchName, launcher } = route.params ?? {};
  const currentLocation = useCurrentLocation();
  const entity = useEntity({ currentLocation, entityId, entityName, launcher });
  const place = entity.data;
  const offers = useSelfDeals({
    currentLocation,
    entityId: place?.entityId,
    entityName: place?.name,
    branchId,
    launcher,
  });
  const { data, fetching, error } = offers;
  const isLoading = fetching || (!place && !entity.error && Boolean(entityId));
  const failed = entity.error || !entityId || error;
  const name = place?.name;
  const renderItem = useCallback(
    (_: number, deal: DealRecord) => {
      const branch = branchId === undefined ? {} : { branchId, branchName };
      const { dealId, title: dealTitle } = deal;
      const params = { entityId, entityName: name, dealId, dealTitle, source: 'DEALS_LISTING_SCREEN', ...branch };
      return <DealListItem deal={deal} onPress={() => goTo(navigation, 'selfDealDetail', params)} />;
    },
    [navigation, entityId, name, branchId, branchName],
  );
  return (
    <Screen
      testID="selfDealsListingScreen"
      navigation={navigation}
      title={messages.header}
      headerThreshold={0}
      headerRight={place && <EntityLogoButton entity={place} navigation={navigation} />}
    >
      {(body) => (
        <RecyclingList
          {...body}
          data={data}
          forceNonDeterministicRendering
          keyExtractor={({ dealId }) => String(dealId)}
          renderItem={renderItem}
          onEndReached={() => {
            if (data.length < (place?.nonAssociatedDealCount ?? 0)) offers.fetchMore();
          }}
          ListFooterComponent={
            isLoading ? (
              <LoadingCard />
            ) : failed ? (
              <LoadFailure what="deals" onRetry={entity.error ? entity.reload : entityId ? offers.retry : undefined} />
            ) : null
          }
          ListEmptyComponent={isLoading || failed ? null : <NoResult message={messages.noDeals} />}
        />
      )}
    </Screen>
  );
}
