import { memo, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { ListItemCard } from '../../kit/ListItemCard';
import { metrics } from '../../kit/metrics';
import type { ToastHandle } from '../../kit/Toast';
import { CopyField } from '../CopyField';
import type { UserPolicy } from '../userPolicies';
import { messages } from './messages';

type Props = { policy: UserPolicy; isLong: boolean; toast: RefObject<ToastHandle | null>; onPress?: () => void };

/** A policy with its voucher number of each bill-payment network. */
export const BankVoucherCard = memo(({ policy, isLong, toast, onPress }: Props) => {
  const vouchers = [
    { label: messages.kuickPayReference, number: policy.kp_reference },
    { label: messages.Refrence, number: policy.onelink_reference },
  ];
  return (
    <ListItemCard
      heading={messages.policy}
      headingLabel={policy.policyNumber}
      isLong={isLong}
      longLabelSize={14}
      icon={null}
      onPress={onPress}
      items={[
        { key: 'status', heading: messages.status, label: policy.policyStatus },
        { key: 'product', heading: messages.product, label: policy.productName },
      ]}
    >
      <View style={styles.vouchers}>
        {vouchers.map(
          ({ label, number }) =>
            number && (
              <CopyField key={label.id} label={label} number={number} copied={messages.toastMessage} toast={toast} />
            ),
        )}
      </View>
    </ListItemCard>
  );
});

const styles = StyleSheet.create({
  vouchers: {
    gap: 1,
    borderBottomLeftRadius: metrics.radius3x,
    borderBottomRightRadius: metrics.radius3x,
    overflow: 'hidden',
  },
});
