/*
 * Lists the offers that a place makes without a card, optionally for one branch. The place is
 * loaded first; its id and name feed `useSelfDeals`, and its count of such deals goes with the
 * result through `after` to the paged list. Pressing a row opens the offer, with the branch passed
 * along.
 */
import { useCallback } from 'react';
import { messagesOf } from '../../../platform/messages';
import { DealListItem } from '../../common/deals/DealListItem';
import type { DealRecord } from '../../common/deals/record';
import { useSelfDeals } from '../../common/deals/selfDeals';
import { EntityLogoButton } from '../../common/entities/EntityLogoButton';
import { usePlace } from '../../common/entities/usePlace';
import { failures } from '../../kit/LoadFailure';
import { PagedList } from '../../kit/PagedList';
import { Screen } from '../../kit/Screen';
import { goTo, type ScreenProps } from '../../shell/navigation/types';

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
  const { place, after } = usePlace({ entityId, entityName, launcher });
  const name = place?.name;
  // Id, name and count are undefined until the place is loaded, then the same call runs again with
  // the real values.
  const offers = after(
    useSelfDeals({ entityId: place?.entityId, entityName: name, branchId, launcher }),
    place?.nonAssociatedDealCount,
  );
  // Everything the row params are built from is a dependency; a missing one would let rows open
  // the offer with an old name or branch.
  const renderItem = useCallback(
    (deal: DealRecord) => {
      // Without a branch both keys are left out of the params altogether, instead of being passed
      // as undefined. The test is for undefined alone, so a branch id of 0 still counts as a
      // branch.
      const branch = branchId === undefined ? {} : { branchId, branchName };
      const { dealId, title: dealTitle } = deal;
      const params = { entityId, entityName: name, dealId, dealTitle, source: 'DEALS_LISTING_SCREEN', ...branch };
      return <DealListItem deal={deal} onPress={() => goTo(navigation, 'selfDealDetail', params)} />;
    },
    [navigation, entityId, name, branchId, branchName],
  );
  // The logo button needs the loaded place, so the header stays without it until then, while the
  // title is fixed and shows at once.
  return (
    <Screen
      testID="selfDealsListingScreen"
      navigation={navigation}
      title={messages.header}
      headerThreshold={0}
      headerRight={place && <EntityLogoButton entity={place} navigation={navigation} />}
    >
      {(body) => (
        <PagedList
          {...body}
          list={offers}
          keyExtractor={({ dealId }) => String(dealId)}
          renderItem={renderItem}
          failed={failures.deals}
          empty={messages.noDeals}
        />
      )}
    </Screen>
  );
}
