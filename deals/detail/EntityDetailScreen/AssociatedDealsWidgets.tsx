import { useState } from 'react';
import { messagesOf } from '../../../platform/messages';
import { AssociatedDealsWidget } from '../../common/deals/AssociatedDealsWidget';
import { type AssociatedDealsOptions, useAssociatedDeals } from '../../common/deals/associatedDeals';
import { WidgetSection, WidgetSectionDefault } from '../../kit/WidgetSection';
import type { WidgetProps } from '../../kit/widget';
import { getInitialProps } from '../../shell/initialProps';

const messages = messagesOf('app.screens.EntityDetailScreen.AssociatedDealsWidgets', {
  heading: 'Our Offers',
  userDealsHeading: 'Your Offers',
  otherDealsHeading: 'Other Offers',
});

type Props = Pick<WidgetProps, 'navigation'> &
  Pick<AssociatedDealsOptions, 'entityId' | 'entityName' | 'branchId' | 'myAssociatedOnly'>;

/** The card deals of a place. Where the host wants the deals of all cards, the customer's own have a section apart. */
export function AssociatedDealsWidgets(props: Props) {
  const [isSplit] = useState(() => Boolean(getInitialProps('showAllAssociatedDeals')));
  return isSplit ? <AssociatedDealsWidgetsUnauthenticated {...props} /> : <AssociatedDealsWidgetsDefault {...props} />;
}

function AssociatedDealsWidgetsDefault({ navigation, ...place }: Props) {
  return (
    <WidgetSection heading={messages.heading}>
      <AssociatedDealsWidget {...useAssociatedDeals(place)} navigation={navigation} />
    </WidgetSection>
  );
}

/** The customer's own card deals, then those of other cards. A customer without an own deal sees neither section. */
function AssociatedDealsWidgetsUnauthenticated({ navigation, ...place }: Props) {
  const own = useAssociatedDeals(place);
  const all = useAssociatedDeals({ ...place, dataType: 'unauthenticated' });
  if (!own.error && (!own.data.length || (!all.data.length && !all.error))) return null;
  const others = all.data.filter((deal) => !own.data.some(({ dealId }) => dealId === deal.dealId));
  return (
    <>
      <WidgetSectionDefault heading={messages.userDealsHeading}>
        <AssociatedDealsWidget {...own} navigation={navigation} />
      </WidgetSectionDefault>
      {!own.error && (others.length > 0 || all.error) ? (
        <WidgetSectionDefault heading={messages.otherDealsHeading}>
          <AssociatedDealsWidget {...all} data={others} dataType="unauthenticated" navigation={navigation} />
        </WidgetSectionDefault>
      ) : null}
    </>
  );
}
