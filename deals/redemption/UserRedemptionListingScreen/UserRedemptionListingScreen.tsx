import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { LoadingCard } from '../../kit/Loader';
import { NoResult } from '../../kit/NoResult';
import { RecyclingList } from '../../kit/RecyclingList';
import { Screen } from '../../kit/Screen';
import { useCurrentLocation } from '../../shell/location';
import type { ScreenProps } from '../../shell/navigation/types';
import { type RedemptionHistoryRecord, useUserRedemptions } from '../userRedemptions';
import { RedemptionListItem } from './RedemptionListItem';

const messages = messagesOf('app.screens.UserRedemptionListingScreen', {
  header: 'Your Redemptions',
  noResult: "Alas, you haven't redeemed any deals yet.",
  failed: 'Your redemptions could not be loaded.',
  moreFailed: 'Older redemptions could not be loaded.',
  tryAgain: 'Try Again',
});

const renderItem = (_: number, item: RedemptionHistoryRecord) => <RedemptionListItem data={item} />;

/** What the customer has redeemed, and what it saved them. */
export function UserRedemptionListingScreen({ navigation }: ScreenProps) {
  const redemptions = useUserRedemptions({ currentLocation: useCurrentLocation() });
  const { data, fetching, error, reload, retry, fetchMore } = redemptions;
  return (
    <Screen
      testID="userRedemptionsListingScreen"
      navigation={navigation}
      title={messages.header}
      headerVisibilityThreshold={0}
    >
      {(body) =>
        data.length ? (
          <RecyclingList
            {...body}
            data={data}
            renderItem={renderItem}
            forceNonDeterministicRendering
            onEndReached={fetchMore}
            onRefresh={reload}
            refreshing={false}
            ListFooterComponent={
              fetching ? (
                <LoadingCard />
              ) : error ? (
                <NoResult message={messages.moreFailed} actionLabel={messages.tryAgain} actionPress={retry} />
              ) : null
            }
          />
        ) : (
          <View testID={body.testID} style={body.contentContainerStyle}>
            {fetching ? (
              <LoadingCard />
            ) : error ? (
              <NoResult message={messages.failed} actionLabel={messages.tryAgain} actionPress={reload} />
            ) : (
              <NoResult message={messages.noResult} />
            )}
          </View>
        )
      }
    </Screen>
  );
}
