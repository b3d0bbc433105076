import { messagesOf } from '../../../platform/messages';
import { number } from '../../../platform/read';
import { Loader } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { NoResult } from '../../kit/NoResult';
import { Screen } from '../../kit/Screen';
import type { ScreenBody } from '../../kit/screenFrame';
import type { ScreenProps } from '../../shell/navigation/types';
import { AmenityList } from '../amenities/AmenityList';
import { useBranchAmenities } from './branchAmenities';
import { useBranchDetail } from './branchDetail';
import type { BranchRecord } from './record';

const messages = messagesOf('app.containers.BranchAmenityListingScreen', {
  header: 'Facilities',
  noData: "There aren't any significant facilities currently available at {name}",
  failed: 'The facilities could not be loaded.',
});

export type BranchAmenityListingParams = {
  entityId?: number | string;
  entityName?: string;
  branchId?: number | string;
  branchName?: string;
};

/** Everything that a branch has for its guests. */
export function BranchAmenityListingScreen({
  navigation,
  route,
  testID = 'branchAmenityListingScreen',
}: ScreenProps<BranchAmenityListingParams> & { testID?: string }) {
  const { entityId = 'me', entityName = 'Me', branchId } = route.params ?? {};
  const { data: branch, fetching, error, reload } = useBranchDetail({ entityId, entityName, branchId });
  return (
    <Screen testID={testID} navigation={navigation} title={messages.header} subTitle={branch?.name}>
      {branch ? (
        (body: ScreenBody) => <Facilities branch={branch} entityId={entityId} entityName={entityName} body={body} />
      ) : error ? (
        <LoadFailure message={messages.failed} onRetry={reload} />
      ) : fetching && number(branchId) ? (
        <Loader />
      ) : (
        <NoResult />
      )}
    </Screen>
  );
}

type Props = { branch: BranchRecord; entityId: number | string; entityName: string; body: ScreenBody };

function Facilities({ branch, entityId, entityName, body }: Props) {
  const { id, name, amenities, amenityCount: totalCount = 0 } = branch;
  const { data } = useBranchAmenities({
    ...{ id, entityId, entityName, totalCount },
    initialData: amenities,
  });
  return (
    <AmenityList
      {...body}
      data={data}
      keyboardDismissMode="on-drag"
      ListEmptyComponent={<NoResult message={{ ...messages.noData, values: { name } }} />}
    />
  );
}
