import { messagesOf } from '../../../platform/messages';
import { PagedList } from '../../kit/PagedList';
import { Screen } from '../../kit/Screen';
import type { ScreenProps } from '../../shell/navigation/types';
import { type RedemptionHistoryRecord, useUserRedemptions } from '../userRedemptions';
import { RedemptionListItem } from './RedemptionListItem';

const messages = messagesOf('app.screens.UserRedemptionListingScreen', {
  header: 'Your Redemptions',
  noResult: "Alas, you haven't redeemed any deals yet.",
  failed: 'Your redemptions could not be loaded.',
  moreFailed: 'Older redemptions could not be loaded.',
});

const byPlace = (_: unknown, index: number) => String(index);
const renderItem = (item: RedemptionHistoryRecord) => <RedemptionListItem data={item} />;

/** What the customer has redeemed, and what it saved them. */
export function UserRedemptionListingScreen({ navigation }: ScreenProps) {
  const redemptions = useUserRedemptions();
  return (
    <Screen
      testID="userRedemptionsListingScreen"
      navigation={navigation}
      title={messages.header}
      headerVisibilityThreshold={0}
    >
      {(body) => (
        <PagedList
          {...body}
          list={redemptions}
          keyExtractor={byPlace}
          renderItem={renderItem}
          onRefresh={redemptions.reload}
          refreshing={false}
          failed={redemptions.data.length ? messages.moreFailed : messages.failed}
          empty={messages.noResult}
        />
      )}
    </Screen>
  );
}
