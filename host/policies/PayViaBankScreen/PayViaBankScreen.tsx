import { useRef } from 'react';
import { useCurrentUser } from '../../account/authentication';
import { isLongNumber } from '../../kit/ListItemCard';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { Screen } from '../../kit/Screen';
import { Toast, type ToastHandle } from '../../kit/Toast';
import type { ScreenProps } from '../../shell/navigation/types';
import { useFamily } from '../../shell/preferences';
import { hasFailed, NoPolicies } from '../NoPolicies';
import { useUserPolicies } from '../userPolicies';
import { BankVoucherCard } from './BankVoucherCard';
import { messages } from './messages';

/** How to pay at any bank, with the numbers that it takes. */
export default function PayViaBankScreen({ navigation }: ScreenProps) {
  const { cnic } = useCurrentUser();
  const { type } = useFamily();
  const { fetching, data, error, reload } = useUserPolicies({ cnic, type });
  const toast = useRef<ToastHandle>(null);
  return (
    <Screen
      testID="PayViaBankScreen"
      navigation={navigation}
      headerTitle={messages.header}
      screenSubtitle={messages.subTitle}
      overlay={
        <>
          {fetching && <LoadingOverlay />}
          <Toast ref={toast} />
        </>
      }
    >
      {hasFailed(error) && <NoPolicies error={error} reload={reload} />}
      {data.map((policy) => (
        <BankVoucherCard
          key={policy.policyNumber}
          policy={policy}
          isLong={data.some(({ policyNumber }) => isLongNumber(policyNumber))}
          toast={toast}
        />
      ))}
    </Screen>
  );
}
