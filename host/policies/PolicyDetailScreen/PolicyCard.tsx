import { memo, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { DomainEntry } from '../../../platform/store';
import { Card } from '../../kit/Card';
import { colors } from '../../kit/colors';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Loader } from '../../kit/Loader';
import { metrics } from '../../kit/metrics';
import { OutlineButton } from '../../kit/OutlineButton';
import { Text, type Words } from '../../kit/Text';
import { goTo, type Navigation } from '../../shell/navigation/types';
import { type AppType, familyLetter } from '../../shell/preferences';
import { readAmount } from '../amounts';
import type { PolicyDetailRecord } from '../policyDetail';
import { useUserPremiumDetail } from '../premiumDetail';
import type { UserPolicy } from '../userPolicies';
import { AgentModal } from './AgentModal';
import { messages } from './messages';
import { NumberText } from './NumberText';
import { PremiumDetailModal } from './PremiumDetailModal';
import { Unavailable } from './Unavailable';

type PolicyPage = UserPolicy & { appType?: AppType; nphCode?: string };

type Props = {
  data: PolicyPage;
  /** The detail of the policy in view, whichever that is. */
  policy: DomainEntry<PolicyDetailRecord | undefined> & { reload?: () => void };
  active?: boolean;
  navigation: Navigation;
};

export const PolicyCard = memo(({ data, policy, active = false, navigation }: Props) => {
  const { policyNumber, nphCode, appType } = data;
  const premium = useUserPremiumDetail({ nphCode, policyId: policyNumber, appType: familyLetter(appType) });
  return (
    <Card>
      <View style={styles.card}>
        {active && policy.fetching && <Loader />}
        {active && !policy.fetching && (
          <>
            <View style={styles.head}>
              <FormattedMessage {...messages.policyNo} style={styles.caption} />
              <Text style={[styles.number, policyNumber.length >= 8 && styles.longNumber]}>{policyNumber}</Text>
            </View>
            {policy.data ? (
              <Details detail={policy.data} policyId={policyNumber} premium={premium} navigation={navigation} />
            ) : (
              policy.error && <Unavailable {...policy} message={messages.unavailable} />
            )}
          </>
        )}
      </View>
    </Card>
  );
});

type DetailsProps = {
  detail: PolicyDetailRecord;
  policyId: string;
  premium: ReturnType<typeof useUserPremiumDetail>;
  navigation: Navigation;
};

function Details({ detail, policyId, premium, navigation }: DetailsProps) {
  const [shown, setShown] = useState<'agent' | 'premium'>();
  const close = () => setShown(undefined);
  const { status, product, indexation, mode, grossPremium } = detail.policyDetails;
  const rows: { id: keyof typeof messages; value: Words }[] = [
    { id: 'status', value: status },
    { id: 'product', value: product },
    { id: 'indexation', value: indexation === 'Y' ? 'Yes' : 'No' },
    { id: 'mode', value: mode },
    { id: 'grossPremium', value: <NumberText value={Math.trunc(readAmount(grossPremium))} style={styles.value} /> },
  ];
  return (
    <>
      {rows.map(({ id, value }) => (
        <View key={id} style={styles.row}>
          <FormattedMessage {...messages[id]} style={styles.label} />
          <Text style={styles.value}>{value || ' '}</Text>
        </View>
      ))}
      <View style={styles.actions}>
        {Boolean(detail.agentDetails.name) && (
          <OutlineButton label={messages.agentDetail} onPress={() => setShown('agent')} wrapperStyle={styles.action} />
        )}
        <OutlineButton
          label={messages.serviceRequest}
          onPress={() => goTo(navigation, 'requestSelection', { policyId, requests: [] })}
          wrapperStyle={styles.action}
        />
        {Boolean(detail.premiumDetail.code) && (
          <OutlineButton
            label={messages.premiumDetail}
            onPress={() => setShown('premium')}
            wrapperStyle={styles.action}
          />
        )}
      </View>
      <AgentModal visible={shown === 'agent'} agent={detail.agentDetails} onRequestClose={close} />
      <PremiumDetailModal
        visible={shown === 'premium'}
        premium={premium}
        policyId={policyId}
        policyStatus={status}
        onRequestClose={close}
        navigation={navigation}
      />
    </>
  );
}

const styles = StyleSheet.create({
  card: { minHeight: 140, gap: metrics.space1x },
  head: {
    alignSelf: 'flex-start',
    marginBottom: metrics.space1x,
    paddingVertical: metrics.space1x,
    paddingHorizontal: metrics.space2x,
    borderRadius: metrics.radius3x,
    backgroundColor: colors.primaryColorDark,
  },
  caption: { fontSize: 12, color: colors.textGrey },
  number: { fontSize: 20, fontWeight: '600', color: colors.buttonPrimary },
  longNumber: { fontSize: 12 },
  row: { flexDirection: 'row', gap: metrics.space1x },
  label: { width: '36%', fontSize: metrics.fontDescription, color: colors.textGrey },
  value: { flexShrink: 1, fontSize: metrics.fontDescription, color: colors.textBlack },
  action: { flexGrow: 1 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: metrics.space1x, marginTop: metrics.space2x },
});
