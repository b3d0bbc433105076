/*
 * Keeps one `filters` state and derives the whole screen from it: the request, the count on the
 * filter bar, the sheet's value and the view for an empty list. The bar in the footer, the filter
 * sheet and the empty view's button write that state. Each render reduces it with `appliedFilters`
 * and hands three of its keys to `useRecentDeals`, whose result goes to the paged list. A row
 * leads on to the deal or to its place.
 */
import { useCallback, useState } from 'react';
import { messagesOf } from '../../../platform/messages';
import { record } from '../../../platform/read';
import { DealListItem } from '../../common/deals/DealListItem';
import { useRecentDeals } from '../../common/deals/recentDeals';
import { branchOf, type DealRecord } from '../../common/deals/record';
import { messages as listing } from '../../common/entities/messages';
import { Filters } from '../../common/filters/Filters';
import { FilterBar } from '../../common/filters/filterBar/FilterBar';
import { appliedFilters, defaultFilters, type Filters as Query, readFilters } from '../../common/filters/query';
import { failures } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { NoResult } from '../../kit/NoResult';
import { PagedList } from '../../kit/PagedList';
import { Screen } from '../../kit/Screen';
import { goTo, type ScreenProps } from '../../shell/navigation/types';

const messages = messagesOf('app.containers.RecentDealsScreen', {
  heading: 'New Card Offers',
  error: 'Seems like there are no card offers in town. Please check back later.',
  errorAction: 'Check Other Stuff',
});

export type RecentDealsParams = {
  /** Filters to begin with. */
  query?: Query;
  type?: string;
};

/**
 * Spread into the params of both navigations out of a row, so the deal and the place are opened
 * with the same origin.
 */
const CAME_FROM = { source: 'RECENT_DEALS_LISTING_SCREEN', launcher: 'recentDeals' };

/** Filters that come off together. */
const partners: Record<string, Query> = {
  ai: { ai: undefined, associationTypeId: undefined, card: undefined },
  df: { df: undefined, dv: undefined },
};

/** The newest card deals of all places in the city. */
export function RecentDealsScreen({ navigation, route }: ScreenProps<RecentDealsParams>) {
  // The initializer runs on the first render only, so route params that change later leave the
  // user's filters alone. Without params, `record` and `readFilters` are given undefined.
  const [filters, setFilters] = useState<Query>(() => readFilters(record(route.params?.query)));
  const [showFilter, setShowFilter] = useState(false);
  const applied = appliedFilters(filters);
  const filtersCount = Object.keys(applied).length;
  // The request gets just these three keys, while the count above takes in every key of `applied`:
  // with `df` and `dv` both applied it is 2.
  const { df, dv, associationTypeId } = applied;
  const query = { df, dv, associationTypeId };
  const deals = useRecentDeals({ type: 'associated', query });

  // Depends on `navigation` alone, so opening the sheet or changing a filter doesn't hand the list
  // a new row renderer.
  const renderItem = useCallback(
    (deal: DealRecord) => {
      const { targetEntityId: entityId, targetEntityName: entityName, dealId } = deal;
      const openDeal = () =>
        goTo(navigation, 'associatedDealDetail', {
          entityId,
          entityName,
          sourceEntityId: deal.sourceEntityId,
          sourceEntity: deal.sourceEntityName,
          dealId,
          dealTitle: deal.title,
          branchId: branchOf(deal),
          ...CAME_FROM,
        });
      const openEntity = () => goTo(navigation, 'entityDetail', { entityId, entityName, ...CAME_FROM });
      return <DealListItem deal={deal} showEntity onPress={openDeal} onEntityPress={openEntity} />;
    },
    [navigation],
  );
  const clear = () => setFilters({});
  // A count of 0 is falsy. So an empty list under filters offers to drop them, and an empty list
  // without filters leads home, where clearing would change nothing.
  const none = filtersCount
    ? { message: listing.noData, actionLabel: listing.resetFilters, actionPress: clear }
    : { message: messages.error, actionLabel: messages.errorAction, actionPress: () => goTo(navigation, 'home') };

  // Cancelling a single filter looks its key up in `partners`: `df` takes `dv` along, while a key
  // that isn't listed there goes alone. The cancelled keys stay in the state with the value
  // undefined, and in the sheet's `value` such a key still overrides its default. After `clear`
  // the keys are absent, so there the defaults show.
  return (
    <Screen
      testID="recentDealsScreen"
      navigation={navigation}
      title={messages.heading}
      headerThreshold={0}
      contentContainerStyle={{ paddingBottom: Metrics.bottomSpacing + 100 }}
      footer={
        <FilterBar
          query={filters}
          filtersCount={filtersCount}
          defaultFilters={defaultFilters}
          onPress={() => setShowFilter(true)}
          onCancel={clear}
          onSingleCancel={(key) => setFilters({ ...filters, ...(partners[key] ?? { [key]: undefined }) })}
        />
      }
    >
      {(body) => (
        <>
          <PagedList
            {...body}
            list={deals}
            keyExtractor={({ dealId }) => String(dealId)}
            renderItem={renderItem}
            failed={failures.deals}
            empty={<NoResult isPage {...none} />}
          />
          <Filters
            value={{ ...defaultFilters, ...filters }}
            active={showFilter}
            closeFilter={() => setShowFilter(false)}
            applyFilter={setFilters}
            dealType
            associations
          />
        </>
      )}
    </Screen>
  );
}
