/*
 * Shows the first card deals on the home, with a link to the full list and a press that opens one
 * deal. The exported component checks the feature switch and only then mounts the inner one, so a
 * switched-off widget never runs the hook that loads the deals. Cards, loader and failure all
 * follow from what that hook returns.
 */
import { messagesOf } from '../../../platform/messages';
import { useRecentDeals } from '../../common/deals/recentDeals';
import { branchOf } from '../../common/deals/record';
import { failures, LoadFailure } from '../../kit/LoadFailure';
import { SectionLink } from '../../kit/SectionLink';
import { WidgetSection } from '../../kit/WidgetSection';
import type { WidgetProps } from '../../kit/widget';
import { isDisabledFeature } from '../../shell/configs';
import { WidgetIds } from '../../shell/features';
import { goTo } from '../../shell/navigation/types';
import { DealScroller } from './DealScroller';

const messages = messagesOf('app.components.RecentAssociatedDealsWidget', {
  heading: 'New Offers',
  seeAll: 'See All',
});

/**
 * The list of the hook can grow past this as further pages are fetched, so the cards are cut to
 * ten.
 */
const SHOWN = 10;

/** The newest card deals of the city. */
export function RecentAssociatedDealsWidget(props: WidgetProps) {
  return isDisabledFeature(WidgetIds.RECENT_DEALS) ? null : <Deals {...props} />;
}

function Deals({ navigation }: WidgetProps) {
  const { data, fetching, error, retry } = useRecentDeals({ type: 'associated' });
  // Only a load that ended well and empty hides the section; a running or failed one keeps it in
  // place.
  if (!data.length && !fetching && !error) return null;
  const cards = data.slice(0, SHOWN).map((deal) => ({
    key: String(deal.dealId ?? deal.originalDealId),
    deal,
    backgroundImage: deal.image || deal.targetEntityLogo,
    primaryImage: deal.targetEntityLogo,
    title: deal.title,
    subtitle: deal.targetEntityName,
  }));
  // Once there are deals, neither the loader nor a failure is shown: the cards stay as they are.
  return (
    <WidgetSection
      heading={messages.heading}
      headerRight={
        <SectionLink label={messages.seeAll} onPress={() => goTo(navigation, 'recentDeals', { type: 'associated' })} />
      }
    >
      {error && !data.length ? <LoadFailure message={failures.deals} onRetry={retry} /> : null}
      <DealScroller
        data={cards}
        showLoader={fetching && !data.length}
        onPress={({ deal }) =>
          goTo(navigation, 'associatedDealDetail', {
            entityId: deal.targetEntityId,
            entityName: deal.targetEntityName,
            dealId: deal.dealId,
            associationTypeId: '_all',
            branchId: branchOf(deal),
            source: 'RECENT_DEALS',
            launcher: 'recentDeals',
          })
        }
      />
    </WidgetSection>
  );
}
