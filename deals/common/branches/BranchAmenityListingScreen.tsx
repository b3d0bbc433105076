/*
 * Shows the facilities of one branch on a screen of its own, in two stages. The route's ids go to
 * useBranchDetail, and once a branch record is there, Facilities starts from the amenities in it
 * and asks useBranchAmenities for the list. Until then the body is a failure note with a retry, a
 * loader or an empty result.
 */
import { messagesOf } from '../../../platform/messages';
import { number } from '../../../platform/read';
import type { Message } from '../../kit/FormattedMessage';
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

/** What the listing says. Each root has these under ids of its own. */
export const facilityTexts = {
  header: 'Facilities',
  noData: "There aren't any significant facilities currently available at {name}",
};
const messages = messagesOf('app.containers.BranchAmenityListingScreen', {
  ...facilityTexts,
  failed: 'The facilities could not be loaded.',
});

type Texts = Record<keyof typeof facilityTexts, Message> & {
  /** Instead of the header until the branch is known. */
  loadingHeader?: Message;
};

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
  texts = messages,
}: ScreenProps<BranchAmenityListingParams> & { testID?: string; texts?: Texts }) {
  // The place falls back to 'me', but branchId has no fallback. Without one, useBranchDetail
  // builds no request.
  const { entityId = 'me', entityName = 'Me', branchId } = route.params ?? {};
  const { data: branch, fetching, error, reload } = useBranchDetail({ entityId, entityName, branchId });
  const header = { ...texts.header, values: { name: branch?.name ?? '' } };
  // A branch that is there wins over an error. The number check keeps an unreadable or zero
  // branchId from showing a loader for a request that is never made. The title is loadingHeader
  // only during a load without a branch, and only if the texts have one.
  return (
    <Screen
      testID={testID}
      navigation={navigation}
      title={(!branch && fetching && texts.loadingHeader) || header}
      subTitle={branch?.name}
    >
      {branch ? (
        (body: ScreenBody) => (
          <Facilities branch={branch} entityId={entityId} entityName={entityName} texts={texts} body={body} />
        )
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

type Props = { branch: BranchRecord; entityId: number | string; entityName: string; texts: Texts; body: ScreenBody };

function Facilities({ branch, entityId, entityName, texts, body }: Props) {
  const { id, name, amenities, amenityCount: totalCount = 0 } = branch;
  const { data } = useBranchAmenities({
    ...{ id, entityId, entityName, totalCount },
    initialData: amenities,
  });
  // The frame's props are spread first, so that those given here win where both set the same one.
  return (
    <AmenityList
      {...body}
      data={data}
      keyboardDismissMode="on-drag"
      ListEmptyComponent={<NoResult message={{ ...texts.noData, values: { name } }} />}
    />
  );
}
