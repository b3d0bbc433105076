import { useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useCurrentUser } from '../../account/authentication';
import { colors } from '../../kit/colors';
import { Dropdown } from '../../kit/Dropdown';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { metrics } from '../../kit/metrics';
import { Notice } from '../../kit/Notice';
import { Screen } from '../../kit/Screen';
import { Toast, type ToastHandle } from '../../kit/Toast';
import type { ScreenProps } from '../../shell/navigation/types';
import { useFamily } from '../../shell/preferences';
import { hasFailed, NoPolicies } from '../NoPolicies';
import { useShipmentTracker } from '../shipmentTracker';
import { useUserPolicies } from '../userPolicies';
import { ConsignmentCard } from './ConsignmentCard';
import { messages } from './messages';

/** Where the documents of a policy are. */
export default function ShipmentTrackerScreen({ navigation }: ScreenProps) {
  const { cnic } = useCurrentUser();
  const { type } = useFamily();
  const { fetching, data: policies, error, reload } = useUserPolicies({ cnic, type });
  const [chosen, setChosen] = useState<string>();
  const isListed = policies.some((policy) => policy.policyNumber === chosen);
  const policyId = isListed ? chosen : policies[0]?.policyNumber;
  const shipments = useShipmentTracker({ policyId });
  const toast = useRef<ToastHandle>(null);

  return (
    <Screen
      testID="ShipmentTrackerScreen"
      navigation={navigation}
      headerTitle={messages.header}
      contentHeader={
        <View style={styles.band}>
          <Dropdown
            label={messages.policyNumber}
            title={messages.title}
            data={policies.map(({ policyNumber }) => ({ id: policyNumber, label: policyNumber, policyNumber }))}
            selectedValue={policyId}
            selectionProperty="policyNumber"
            limit={0}
            onSelect={(option) => setChosen(option.policyNumber)}
          />
        </View>
      }
      overlay={
        <>
          {fetching && <LoadingOverlay />}
          <Toast ref={toast} />
        </>
      }
    >
      {!fetching && !policies.length && <NoPolicies error={error} reload={reload} />}
      {shipments.fetching && <LoadingOverlay />}
      {typeof shipments.error === 'string' && (
        <Notice picture="shipmentTracker" message={messages.refusal} values={{ text: shipments.error }} />
      )}
      {hasFailed(shipments.error) && <Notice message={messages.failed} onPress={shipments.reload} />}
      {shipments.data.map((consignment, index) => (
        <ConsignmentCard key={consignment.consignmentNumber ?? index} data={consignment} toast={toast} />
      ))}
    </Screen>
  );
}

const styles = StyleSheet.create({
  band: { padding: metrics.space2x, backgroundColor: colors.primaryColor },
});
