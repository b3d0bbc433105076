import type { ReactNode } from 'react';
import type { useAssociatedDeals } from '../../common/deals/associatedDeals';
import { ExpiredDeal } from '../../common/deals/ExpiredDeal';
import type { DealRecord } from '../../common/deals/record';
import { LoadingCard } from '../../kit/Loader';
import { failures, LoadFailure } from '../../kit/LoadFailure';

type Props = {
  /** The place where the deal applies. Without it no deal could be asked for. */
  entityId: number | string | undefined;
  /** The card deals of the place, with the one that is redeemed. */
  deals: ReturnType<typeof useAssociatedDeals>;
  children: (deal: DealRecord) => ReactNode;
};

/** Shows the deal once it is there, else why it isn't. */
export function DealBody({ entityId, deals: { detailItem, fetching, error, reload }, children }: Props) {
  if (detailItem) return children(detailItem);
  if (fetching) return <LoadingCard />;
  return error || !entityId ? (
    <LoadFailure isPage message={failures.deal} onRetry={entityId ? reload : undefined} />
  ) : (
    <ExpiredDeal />
  );
}
