/*
 * Lists the customer's redemptions page by page. The useUserRedemptions hook supplies the records
 * and the loading state, PagedList shows them inside the body that Screen hands down, and
 * RedemptionListItem draws each one. The screen itself only chooses the words for an empty, failed
 * or incomplete list.
 */
import { messagesOf } from '../../../platform/messages';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { PagedList } from '../../kit/PagedList';
import { Screen } from '../../kit/Screen';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import type { ScreenProps } from '../../shell/navigation/types';
import { type RedemptionHistoryRecord, useUserRedemptions } from '../userRedemptions';
import { RedemptionListItem } from './RedemptionListItem';

const messages = messagesOf('app.screens.UserRedemptionListingScreen', {
  header: 'Your Redemptions',
  noResult: "Alas, you haven't redeemed any deals yet.",
  incomplete: 'If your last redemption counted, it appears here within two minutes.',
  failed: 'Your redemptions could not be loaded.',
  moreFailed: 'Older redemptions could not be loaded.',
});

/**
 * Keys are positions, so they are unique whatever the records hold. A new record at the top shifts
 * them all, so rows should keep no state of their own.
 */
const byPlace = (_: unknown, index: number) => String(index);
const renderItem = (item: RedemptionHistoryRecord) => <RedemptionListItem data={item} />;

/** What the customer has redeemed, and what it saved them. */
export function UserRedemptionListingScreen({ navigation }: ScreenProps) {
  const styles = useStyles();
  // The flag is kept apart because it only changes the wording; the rest is passed to the list
  // whole.
  const { isIncomplete, ...redemptions } = useUserRedemptions();
  // An incomplete list is explained in one of two places: instead of the empty text when there are
  // no rows, or as a header above them. Likewise, a failure speaks of older redemptions only if
  // some are already shown.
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
          empty={isIncomplete ? messages.incomplete : messages.noResult}
          header={
            isIncomplete && redemptions.data.length ? (
              <FormattedMessage {...messages.incomplete} style={styles.incomplete} />
            ) : null
          }
        />
      )}
    </Screen>
  );
}

const useStyles = themed((colors) => ({
  incomplete: {
    margin: Metrics.space2x,
    fontSize: textSize.text,
    lineHeight: 22,
    textAlign: 'center',
    color: colors.textBlack,
  },
}));
