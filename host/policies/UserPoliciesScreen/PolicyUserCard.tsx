import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCurrentUser } from '../../account/authentication';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { metrics } from '../../kit/metrics';
import { OutlineButton } from '../../kit/OutlineButton';
import { goTo, type Navigation } from '../../shell/navigation/types';
import { tierOf, useFamily } from '../../shell/preferences';
import { CustomerCard } from '../CustomerCard';
import type { UserPolicy } from '../userPolicies';
import { messages } from './messages';

/** The tier of the card programme in the current family, such as "2 Active". */
function useTier(): string {
  const { type: appType, isActiveVantor: isActive } = useFamily();
  return `${tierOf(useCurrentUser(), appType) ?? 0} ${isActive ? 'Active' : 'Inactive'}`;
}

export const PolicyUserCard = memo(({ data, navigation }: { data: UserPolicy; navigation: Navigation }) => {
  const { isVantor } = useFamily();
  const tier = useTier();
  const clientId = data.clientId && (
    <>
      {data.clientId}
      {isVantor && <FormattedMessage {...messages.clientStatus} values={{ tier }} isFragment />}
    </>
  );
  return (
    <CustomerCard
      name={data.fullName}
      image={data.image}
      rows={[
        { key: 'clientId', title: messages.clientId, value: clientId, isStrong: true },
        { key: 'email', title: messages.email, value: data.email },
        { key: 'mobile', title: messages.mobile, value: data.mobile },
        { key: 'taxStatus', title: messages.taxStatus, value: data.taxStatus },
      ]}
    >
      <View style={styles.actions}>
        <OutlineButton
          label={messages.payPremium}
          onPress={() => goTo(navigation, 'payment')}
          wrapperStyle={styles.action}
        />
        <OutlineButton
          label={messages.serviceRequest}
          onPress={() => goTo(navigation, 'requestSelection')}
          wrapperStyle={styles.action}
        />
      </View>
    </CustomerCard>
  );
});

const styles = StyleSheet.create({
  actions: { flexDirection: 'row', gap: metrics.space2x, marginTop: metrics.space2x },
  action: { flex: 1 },
});
