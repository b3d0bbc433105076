import { StyleSheet, View } from 'react-native';
import type { DomainEntry } from '../../../platform/store';
import { colors } from '../../kit/colors';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { InfoModal } from '../../kit/InfoModal';
import { Loader } from '../../kit/Loader';
import { metrics } from '../../kit/metrics';
import { Text } from '../../kit/Text';
import { goTo, type Navigation } from '../../shell/navigation/types';
import { AmountText } from '../AmountText';
import { readAmount } from '../amounts';
import { useSelectPolicy } from '../payment';
import type { PremiumDetailRecord } from '../premiumDetail';
import { messages } from './messages';
import { NumberText } from './NumberText';
import { Unavailable } from './Unavailable';

/** Nothing more is paid into policies of these statuses; the server sends the last one with its blank. */
const closedStatuses: unknown[] = ['Surrender', 'Matured', 'Death Claim', 'Cancelled '];

const numbers = ['noOfInstalmentDue', 'grossPremium', 'lessCreditBalance', 'amountPayable'] as const;
const rows = ['noOfInstalmentDue', 'premiumDueDate', 'grossPremium', 'lessCreditBalance', 'amountPayable'] as const;
type RowId = (typeof rows)[number];

const isNumber = (id: RowId) => numbers.includes(id as (typeof numbers)[number]);
const hasValue = (id: RowId, value: unknown) => Boolean(value) && !(isNumber(id) && Number.isNaN(readAmount(value)));

type Props = {
  visible: boolean;
  premium: DomainEntry<PremiumDetailRecord | undefined> & { reload: () => void };
  policyId: string;
  policyStatus: unknown;
  onRequestClose: () => void;
  navigation: Navigation;
};

export function PremiumDetailModal({ visible, premium, policyId, policyStatus, onRequestClose, navigation }: Props) {
  const { fetching, data } = premium;
  const isClosed = closedStatuses.includes(policyStatus);
  const selectPolicy = useSelectPolicy();
  const pay = () => {
    selectPolicy(policyId);
    goTo(navigation, 'payment');
  };
  return (
    <InfoModal
      visible={visible}
      heading={messages.premiumModalHeading}
      label={messages.ok}
      actionLabel={!isClosed && messages.payPremiumActionLabel}
      onPressAction={pay}
      onRequestClose={onRequestClose}
    >
      {fetching && <Loader />}
      {!fetching && !data && <Unavailable {...premium} message={messages.noPremium} />}
      {data &&
        rows
          .filter((id) => hasValue(id, data[id]))
          .map((id) => (
            <View key={id} style={styles.row}>
              <FormattedMessage {...messages[id]} style={styles.label} />
              {id === 'amountPayable' ? (
                <AmountText
                  message={messages.amount}
                  value={readAmount(data[id])}
                  style={[styles.value, styles.strong]}
                />
              ) : isNumber(id) ? (
                <NumberText value={data[id]} style={styles.value} />
              ) : (
                <Text style={styles.value}>{data[id]}</Text>
              )}
            </View>
          ))}
    </InfoModal>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'space-between',
    gap: metrics.space2x,
    paddingVertical: metrics.space1x,
  },
  label: { flexShrink: 1, fontSize: metrics.fontDescription, color: colors.textGrey },
  value: { fontSize: metrics.fontDescription, color: colors.textBlack },
  strong: { fontWeight: '700', color: colors.accentColor },
});
