/*
 * Shows the offers of a place as a section with a link to the full list. The feature check stands
 * outside the component that loads, so nothing is asked for when the feature is off. Offers
 * already held win over both the loader and the failure notice, so a renewal that fails doesn't
 * empty the section.
 */
import { messagesOf } from '../../../platform/messages';
import { ItemScroller } from '../../kit/ItemScroller';
import type { LabelText } from '../../kit/Label';
import { failures, LoadFailure } from '../../kit/LoadFailure';
import { SectionLink } from '../../kit/SectionLink';
import { WidgetSectionDefault } from '../../kit/WidgetSection';
import type { WidgetProps } from '../../kit/widget';
import { showSelfDeals } from '../../shell/features';
import { goTo } from '../../shell/navigation/types';
import { DiscountValue } from '../tags/DiscountValue';
import { ALL } from './record';
import { useSelfDeals } from './selfDeals';

const messages = messagesOf('app.components.SelfDealsWidget', {
  brandOffersHeading: 'Brand Offers',
  seeAll: 'See All',
});

type Props = WidgetProps & {
  entityId: number | string;
  entityName: string;
  /** How many brand offers there are. */
  nonAssociatedDealCount: number;
  /**
   * Left out, it becomes `ALL`, and the offers aren't narrowed to one branch.
   */
  branchId?: number | string;
  branchName?: string;
  heading?: LabelText;
};

/** What a place offers to everybody. */
export const SelfDealsWidget = (props: Props) => (showSelfDeals() ? <Offers {...props} /> : null);

function Offers({
  navigation,
  entityId,
  entityName,
  nonAssociatedDealCount: limit,
  branchId = ALL,
  branchName = 'All',
  heading = messages.brandOffersHeading,
}: Props) {
  // The limit goes into the request and is applied again by the `slice` below, so the section
  // stays within it even if more offers are held.
  const offers = useSelfDeals({ entityId, entityName, branchId, limit });
  const { data, fetching, error, retry } = offers;
  // The listing gets a branch only if one was named. For `ALL` both fields are left out, so its
  // route carries the place alone.
  const branch = branchId === ALL ? {} : { branchId, branchName };
  return (
    <WidgetSectionDefault
      heading={heading}
      headerRight={
        <SectionLink
          label={messages.seeAll}
          onPress={() => goTo(navigation, 'selfDealsListing', { entityId, entityName, ...branch })}
        />
      }
    >
      {error && !data.length ? (
        <LoadFailure message={failures.deals} onRetry={retry} />
      ) : (
        <ItemScroller
          showLoader={fetching && !data.length}
          data={data.slice(0, limit).map((deal) => ({
            key: deal.dealId,
            image: deal.image || deal.targetEntityLogo,
            title: deal.title,
            badge: <DiscountValue value={deal.maxDiscount} showIcon />,
            // The place is read from the deal, while the branch is that of the section and may be
            // `ALL`.
            onPress: () =>
              goTo(navigation, 'selfDealDetail', {
                entityId: deal.targetEntityId,
                entityName: deal.targetEntityName,
                dealId: deal.dealId,
                dealTitle: deal.title,
                branchId,
                branchName,
              }),
          }))}
        />
      )}
    </WidgetSectionDefault>
  );
}
