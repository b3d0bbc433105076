/*
 * Renders one page of the listing, the places that match one query, as a paged list of cards. The
 * query goes to the store only while the page is in front; otherwise null goes there and nothing
 * is requested. A card opens the detail screen by id, or calls the branch or shows the way to it.
 */
import { useCallback } from 'react';
import { StyleSheet } from 'react-native';
import { messagesOf } from '../../../../platform/messages';
import { BranchListItem } from '../../../common/branches/BranchListItem';
import type { BranchRecord } from '../../../common/branches/record';
import { Tag } from '../../../common/tags/Tag';
import { Metrics } from '../../../kit/metrics';
import { PagedList } from '../../../kit/PagedList';
import type { Navigation } from '../../../shell/navigation/types';
import { callBranch, showWay } from '../../common/bank';
import { useStandaloneBranches } from '../branches';
import { goTo } from '../goTo';
import { messages } from './messages';

const { open, close, ...labels } = messagesOf('locator.components.BranchListItem', {
  open: 'Open Now',
  close: 'Closed Now',
  call: 'Call',
  direction: 'Directions',
});

const OPEN = <Tag type="open" label={open} />;
const CLOSED = <Tag label={close} />;

type Props = {
  navigation: Navigation;
  query: NonNullable<Parameters<typeof useStandaloneBranches>[0]>;
  /** Whether this page is in front. A page beside it asks for nothing. */
  isInFront: boolean;
};

/** The places of one kind. */
export function BranchList({ navigation, query, isInFront }: Props) {
  const { reload: retry, ...list } = useStandaloneBranches(isInFront ? query : null);
  // The status is compared with the text 'true', so any other value, a missing one included, shows
  // as closed.
  const renderItem = useCallback(
    (branch: BranchRecord) => (
      <BranchListItem
        data={branch}
        navigate={({ id: branchId }) => goTo(navigation, 'BranchDetail', { branchId })}
        status={branch.branchOpenNow === 'true' ? OPEN : CLOSED}
        labels={labels}
        showDistance
        showDescriptiveActions
        onCallPress={callBranch}
        onDirectionsPress={showWay}
        wrapperStyle={styles.item}
      />
    ),
    [navigation],
  );
  // A page that is not in front counts as fetching, or its empty data would read as "No Branch
  // Found". The key leaves out the position: a new position updates the list in place, while going
  // from the ids [7] to [3, 7] mounts another list.
  return (
    <PagedList
      key={JSON.stringify([query.amenityIds, query.sortType])} // another list begins at its top
      list={{ ...list, retry, fetching: list.fetching || !isInFront }}
      keyExtractor={({ id }) => String(id)}
      renderItem={renderItem}
      empty={messages.noData}
      failed={messages.failed}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  item: { marginHorizontal: Metrics.space2x, marginBottom: Metrics.space2x },
  list: { paddingTop: Metrics.space1x, paddingBottom: Metrics.space4x + Metrics.bottomSpacing },
});
