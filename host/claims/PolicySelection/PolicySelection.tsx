import { useState } from 'react';
import { messagesOf } from '../../../platform/messages';
import { useOwnOutcome } from '../../../platform/store';
import { useCurrentUser } from '../../account/authentication';
import { FailureLine } from '../../kit/FailureLine';
import { FooterButtons } from '../../kit/FooterButtons';
import { FormattedMessage, useFormattedMessage } from '../../kit/FormattedMessage';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { Screen } from '../../kit/Screen';
import { useUserPolicies } from '../../policies/userPolicies';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { useConfirmation } from '../../shell/navigation/useWhenShown';
import { useAppType } from '../../shell/preferences';
import { failureText } from '../failureText';
import { PolicyChoice } from '../PolicyChoice';
import type { ServiceRequestType } from '../RequestSelection/serviceRequestTypes';
import { SelectedChips } from '../SelectedChips';
import { useServiceRequest } from '../serviceRequest';
import { toggled } from '../toggled';
import { usePolicyNumbers } from '../usePolicyNumbers';

const messages = messagesOf('app.screens.PolicySelection', {
  header: 'Service Requests',
  title: 'Selected Requests',
  confirmationHeader: 'Service Request Submitted',
  confirmationScreenSubtitle:
    'Your service request has been successfully submitted. Our service team will contact you shortly.',
  nextLabel: 'Next',
});

export type PolicySelectionParams = { requests: ServiceRequestType[]; selectedPolicy: string | number };

/** The policies that the chosen requests are for, and their sending. */
export default function PolicySelection({ navigation, route }: ScreenProps<PolicySelectionParams>) {
  const { requests = [], selectedPolicy } = route.params ?? {};
  const user = useCurrentUser();
  const [type] = useAppType();
  const policies = useUserPolicies({ cnic: user.cnic, type });
  const [selected, select] = usePolicyNumbers(policies.data, selectedPolicy);
  const [selectedRequests, setSelectedRequests] = useState(requests);
  const [failure, setFailure] = useState('');
  const domain = useServiceRequest();
  const confirm = useConfirmation(navigation);
  const send = useOwnOutcome(domain, {
    onSuccess: () => {
      confirm({
        header: messages.confirmationHeader,
        screenSubtitle: messages.confirmationScreenSubtitle,
        targetRoute: 'home',
      });
      domain.reset();
    },
    onFailure: (error) => setFailure(failureText(error)),
  });

  const back = () => goTo(navigation, 'requestSelection', { requests: selectedRequests });
  const submit = () =>
    send(() => {
      setFailure('');
      domain.submit({
        policyNumber: selected,
        userName: user.name,
        requestName: selectedRequests.map(({ code }) => code),
        gender: user.gender,
        nphCode: user.nphCode,
      });
    });
  return (
    <Screen
      testID="policySelection"
      navigation={navigation}
      headerTitle={<FormattedMessage {...messages.header} isFragment />}
      onBackPress={back}
      overlay={domain.submitting && <LoadingOverlay />}
    >
      <SelectedChips
        title={useFormattedMessage(messages.title)}
        items={selectedRequests}
        onRemove={(request) => setSelectedRequests(toggled(selectedRequests, request))}
      />
      <PolicyChoice policies={policies} selected={selected} onSelect={select} />
      <FailureLine error={failure} />
      <FooterButtons
        onBackPress={back}
        nextEnabled={selected.length > 0 && selectedRequests.length > 0}
        onNextLabel={<FormattedMessage {...messages.nextLabel} isFragment />}
        onNextPress={submit}
      />
    </Screen>
  );
}
