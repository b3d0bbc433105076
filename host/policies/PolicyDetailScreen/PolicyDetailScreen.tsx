import { useMemo, useState } from 'react';
import { text } from '../../../platform/read';
import { useCurrentUser } from '../../account/authentication';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { Pager } from '../../kit/Pager';
import { Screen } from '../../kit/Screen';
import { Redirect } from '../../shell/navigation/Redirect';
import type { ScreenProps } from '../../shell/navigation/types';
import { useFamily } from '../../shell/preferences';
import { NoPolicies } from '../NoPolicies';
import { useUserPolicyDetail } from '../policyDetail';
import { type UserPolicy, useUserPolicies } from '../userPolicies';
import { BenefitsTable, NomineesTable } from './DetailTables';
import { messages } from './messages';
import { PolicyCard } from './PolicyCard';

/** The page in view: at first that of the named policy. A newer list doesn't turn it. */
function usePage(policies: UserPolicy[], policyId: unknown) {
  const [turned, setTurned] = useState({ policyId, to: policyId });
  const pageOf = (number: unknown) => policies.findIndex((policy) => policy.policyNumber === number);
  const index = turned.policyId === policyId ? pageOf(turned.to) : -1;
  const setIndex = (next: number) => setTurned({ policyId, to: policies[next]?.policyNumber });
  return [index < 0 ? Math.max(pageOf(policyId), 0) : index, setIndex] as const;
}

/** The customer's policies one at a time. */
export default function PolicyDetailScreen({ navigation, route }: ScreenProps<{ policyId: string; index: number }>) {
  const { cnic, nphCode } = useCurrentUser();
  const { type: appType } = useFamily();
  const { fetching, data: policies, error, reload } = useUserPolicies({ cnic, type: appType });
  const pages = useMemo(
    () => policies.map((policy) => ({ ...policy, appType, nphCode })),
    [policies, appType, nphCode],
  );
  const policyId = text(route.params?.policyId); // a notification may bring a number
  const [index, setIndex] = usePage(policies, policyId);
  const detail = useUserPolicyDetail({ policyId: policies[index]?.policyNumber, nphCode });
  const { benefits, nominees } = detail.data ?? {};

  const content = () => {
    if (!policies.length) return fetching ? null : <NoPolicies error={error} reload={reload} />;
    // It may be one of the other family, to which that page leads.
    if (policyId && !policies.some((policy) => policy.policyNumber === policyId))
      return <Redirect navigation={navigation} to="userPolicies" />;
    return (
      <>
        <Pager messages={messages} key={policyId} index={index} onIndexChange={setIndex}>
          {pages.map((page, at) => (
            <PolicyCard
              key={page.policyNumber}
              data={page}
              policy={detail}
              active={at === index}
              navigation={navigation}
            />
          ))}
        </Pager>
        {benefits && benefits.length > 0 && (
          <BenefitsTable
            heading={messages.benefits}
            attributes={[
              { id: 'sumAssured', isNumber: true },
              { id: 'term', isNumber: true },
              { id: 'premium', isNumber: true },
            ]}
            data={benefits}
          />
        )}
        {nominees && nominees.length > 0 && (
          <NomineesTable
            heading={messages.nominees}
            attributes={[{ id: 'number' }, { id: 'name' }, { id: 'relationship' }]}
            data={nominees}
          />
        )}
      </>
    );
  };
  return (
    <Screen
      testID="PolicyDetailScreen"
      navigation={navigation}
      headerTitle={messages.header}
      overlay={fetching && <LoadingOverlay />}
    >
      {content()}
    </Screen>
  );
}
