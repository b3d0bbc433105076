import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Appear } from '../../kit/Appear';
import { failures, LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { NoResult } from '../../kit/NoResult';
import { SkeletonLoader } from '../../kit/SkeletonLoader';
import { themed } from '../../kit/theme';
import type { WidgetProps } from '../../kit/widget';
import { goTo } from '../../shell/navigation/types';
import type { useAssociatedDeals } from './associatedDeals';
import { DealListItem } from './DealListItem';
import { ALL, branchOf, type DealRecord } from './record';

const messages = messagesOf('app.components.AssociatedDealsWidget', { noResult: 'No Result' });

type Props = Pick<WidgetProps, 'navigation'> &
  Pick<ReturnType<typeof useAssociatedDeals>, 'data' | 'fetching' | 'error' | 'reload'> & {
    /** The parameters that the list was loaded with. By them the page of a deal finds the deal in the same list. */
    associationTypeId?: number | string;
    dataType?: string;
  };

/** Card deals, one below the other. */
export function AssociatedDealsWidget({
  data,
  fetching,
  error,
  reload,
  navigation,
  associationTypeId = ALL,
  dataType = 'authenticated',
}: Props) {
  const styles = useStyles();
  const open = (deal: DealRecord, startRedemption: boolean) =>
    goTo(navigation, 'associatedDealDetail', {
      entityId: deal.targetEntityId,
      entityName: deal.targetEntityName,
      dealId: deal.originalDealId,
      associationTypeId,
      branchId: branchOf(deal),
      startRedemption,
      dataType,
    });
  if (fetching) return <SkeletonLoader numberOfItems={2} direction="column" loaderStyle={styles.placeholder} />;
  if (error) return <LoadFailure message={failures.deals} onRetry={reload} />;
  if (!data.length) return <NoResult message={messages.noResult} />;
  return (
    <View>
      {data.map((deal, index) => (
        <Appear key={`${deal.originalDealId} ${deal.dealId}`} from="below" delay={250 * Math.min(index + 1, 4)}>
          <DealListItem deal={deal} onPress={() => open(deal, false)} onRedeemPress={() => open(deal, true)} />
        </Appear>
      ))}
    </View>
  );
}

const useStyles = themed((colors) => ({
  placeholder: {
    height: 130,
    marginHorizontal: Metrics.space2x,
    marginVertical: Metrics.space1x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.primary1Color,
  },
}));
