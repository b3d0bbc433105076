import { useState } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { BottomSheetModal } from '../../kit/BottomSheetModal';
import { FormattedMessage } from '../../kit/FormattedMessage';
import type { LabelText } from '../../kit/Label';
import { Loader } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { NoResult } from '../../kit/NoResult';
import { Screen } from '../../kit/Screen';
import { Touchable } from '../../kit/Touchable';
import { themed } from '../../kit/theme';
import { useInitialPropsUser } from '../../shell/initialProps';
import type { ScreenProps } from '../../shell/navigation/types';
import { type ApplicationRecord, applicationTracking } from '../applications/tracking';
import { goTo } from '../goTo';
import { CarFinanceFooterButton } from '../kit/CarFinanceFooterButton';
import { SummaryBox } from '../kit/SummaryBox';

const messages = messagesOf('app.screens.ApplicationTrackingScreen', {
  header: 'Application Tracking',
  newApplicationLabel: 'New Request',
  detailHeader: 'Application Details',
  idLabel: 'Application number:',
  carLabel: 'Car price:',
  dateLabel: 'Submitted on:',
  detailLabel: 'View Details',
  priceLabel: 'Car price:',
  tenureLabel: 'Loan period:',
  downPaymentLabel: 'Payment on approval:',
  instalmentLabel: 'Monthly payments (Year 1):',
  branchLabel: 'Selected branch:',
  currency: 'PKR {value, number}',
  tenure: '{value, number} Year(s)',
  noDataPitch: 'No applications right now, please start new application now.',
  failed: 'Your applications could not be loaded.',
});

const NONE = 'N/A';
const rupees = (value?: number): LabelText =>
  value === undefined ? NONE : { ...messages.currency, values: { value } };
/** Such as "Fri Dec 25 2026". */
const dayOf = (instant?: string) =>
  instant && !Number.isNaN(Date.parse(instant)) ? new Date(instant).toDateString() : NONE;

/** What the customer has applied for. */
export function ApplicationTrackingScreen({ navigation }: ScreenProps) {
  const styles = useStyles();
  const user = useInitialPropsUser();
  const { data, fetching, error, reload } = applicationTracking.useRecord({ userIdentifier: user?.id ?? NONE });
  const [selectedId, setSelectedId] = useState<string>();
  const selected = data?.find(({ id }) => id === selectedId);
  return (
    <>
      <Screen
        testID="applicationTrackingScreen"
        navigation={navigation}
        title={messages.header}
        footer={
          <CarFinanceFooterButton
            label={messages.newApplicationLabel}
            icon="chevron-right"
            onPress={() => goTo(navigation, 'Home')}
          />
        }
      >
        <View style={styles.list}>
          {data?.map(({ id, carPrice, createdAt }) => (
            <Touchable key={id} onPress={() => setSelectedId(id)}>
              <SummaryBox
                items={[
                  { label: messages.idLabel, value: id },
                  { label: messages.carLabel, value: rupees(carPrice) },
                  { label: messages.dateLabel, value: dayOf(createdAt) },
                ]}
                footer={({ style }) => <FormattedMessage {...messages.detailLabel} style={[style, styles.detail]} />}
              />
            </Touchable>
          ))}
          {fetching && <Loader />}
          {data?.length === 0 && !fetching && <NoResult isPage message={messages.noDataPitch} />}
          {!data && !fetching && Boolean(error) && <LoadFailure isPage message={messages.failed} onRetry={reload} />}
        </View>
      </Screen>
      {selected && <ApplicationDetail selectedApplication={selected} onRequestClose={() => setSelectedId(undefined)} />}
    </>
  );
}

type DetailProps = { selectedApplication: ApplicationRecord; onRequestClose: () => void };

function ApplicationDetail({ selectedApplication: one, onRequestClose }: DetailProps) {
  const tenure: LabelText = one.tenure ? { ...messages.tenure, values: { value: one.tenure } } : NONE;
  return (
    <BottomSheetModal visible heading={messages.detailHeader} onRequestClose={onRequestClose}>
      <SummaryBox
        items={[
          { label: messages.idLabel, value: one.id },
          { label: messages.dateLabel, value: dayOf(one.createdAt) },
          { label: messages.priceLabel, value: rupees(one.carPrice) },
          { label: messages.tenureLabel, value: tenure },
          { label: messages.downPaymentLabel, value: rupees(one.customerDeposit) },
          { label: messages.instalmentLabel, value: rupees(one.monthlyInstallment) },
          { label: messages.branchLabel, value: one.branch || NONE },
        ]}
      />
    </BottomSheetModal>
  );
}

const useStyles = themed((colors) => ({
  detail: { textAlign: 'right', color: colors.accentColor },
  list: { gap: Metrics.space3x, padding: Metrics.space2x },
}));
