/*
 * Sends the requests chosen on the page before for one or more policies. The default export only
 * checks the params and redirects if there are no requests; the inner component holds the chosen
 * requests and policies and submits them. Submission runs through `useSending`, which gets the
 * outcome from the service request domain and the texts and the route to go on to. Chips taken
 * away here are also handed back to the request page, so both pages show the same choice.
 */
import { useState } from 'react';
import { messagesOf } from '../../../platform/messages';
import { useCurrentUser } from '../../account/authentication';
import { FailureLine } from '../../kit/FailureLine';
import { FooterButtons } from '../../kit/FooterButtons';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { Screen } from '../../kit/Screen';
import { useUserPolicies } from '../../policies/userPolicies';
import { Redirect } from '../../shell/navigation/Redirect';
import { goTo, handBack, type ScreenProps } from '../../shell/navigation/types';
import { useSending } from '../../shell/navigation/useSending';
import { useFamily } from '../../shell/preferences';
import { failureText } from '../failureText';
import { PolicyChoice } from '../PolicyChoice';
import type { ServiceRequestType } from '../RequestSelection/serviceRequestTypes';
import { SelectedChips } from '../SelectedChips';
import { selectServiceRequestDomain, useServiceRequest } from '../serviceRequest';
import { notConfirmed, unconfirmed } from '../serviceRequest/unconfirmed';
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

/**
 * A browser that leaves the page makes its requests fail too: the customer has read of a failure only if the app still
 * runs then.
 */
const READ_AFTER = 500;

export type PolicySelectionParams = { requests: ServiceRequestType[]; selectedPolicy: string | number };

export default function PolicySelection({ navigation, route }: ScreenProps<PolicySelectionParams>) {
  // Params can be absent altogether; the empty object lets the next line answer that with a
  // redirect instead of a crash.
  const { requests, selectedPolicy } = route.params ?? {};
  // The check sits in its own component because the state below starts from `requests`, and its
  // hooks can't follow an early return in the same function.
  if (!requests?.length) return <Redirect navigation={navigation} to="requestSelection" />;
  return <RequestSending navigation={navigation} requests={requests} selectedPolicy={selectedPolicy} />;
}

/**
 * `Partial` makes `selectedPolicy` optional, while the `Pick` before it keeps `requests` required.
 */
type Props = Pick<ScreenProps, 'navigation'> & Pick<PolicySelectionParams, 'requests'> & Partial<PolicySelectionParams>;

/** The policies that the chosen requests are for, and their sending. */
function RequestSending({ navigation, requests, selectedPolicy }: Props) {
  const user = useCurrentUser();
  const { subscriberId: customerId = '' } = user;
  const { type } = useFamily();
  const policies = useUserPolicies({ cnic: user.cnic, type });
  const [selected, select] = usePolicyNumbers(policies.data, selectedPolicy);
  // A copy that starts from the params. Params that arrive later don't change it.
  const [selectedRequests, setSelectedRequests] = useState(requests);
  const [failure, setFailure] = useState('');
  const domain = useServiceRequest();
  const failed = useFormattedMessage(notConfirmed);
  const send = useSending(navigation, {
    read: selectServiceRequestDomain,
    header: messages.header,
    sentHeader: messages.confirmationHeader,
    thanks: messages.confirmationScreenSubtitle,
    notSent: notConfirmed,
    targetRoute: 'home',
    onSuccess: () => domain.reset(),
    // The text is set at once, but the record of the unconfirmed request is settled half a second
    // later. If the page is torn down in between, the timer never runs, and the request page can
    // still tell the customer of the open outcome.
    onFailure: (error) => {
      setFailure(failureText(error, failed));
      setTimeout(() => unconfirmed.settle(customerId), READ_AFTER);
    },
  });

  // Takes along the requests as they stand now, but the policy that the page was opened with, not
  // the ones ticked here.
  const back = () => goTo(navigation, 'requestSelection', { requests: selectedRequests, policyId: selectedPolicy });
  const submit = () =>
    send(() => {
      // Removes the text of an earlier attempt, so that it doesn't stand beside a request under
      // way.
      setFailure('');
      domain.submit({
        customerId,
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
      headerTitle={messages.header}
      onBackPress={back}
      overlay={domain.submitting && <LoadingOverlay />}
    >
      <SelectedChips
        title={useFormattedMessage(messages.title)}
        items={selectedRequests}
        onRemove={(request) => {
          // Worked out once for both uses, because `selectedRequests` keeps its old value until
          // the next render. With the codes 101 and 103 chosen and 103 removed, the state and the
          // request page both get the list with 101 alone.
          const left = toggled(selectedRequests, request);
          setSelectedRequests(left);
          handBack(navigation, 'requestSelection', { requests: left });
        }}
      />
      <PolicyChoice policies={policies} selected={selected} onSelect={select} />
      <FailureLine error={failure} />
      <FooterButtons
        onBackPress={back}
        nextEnabled={selected.length > 0 && selectedRequests.length > 0}
        onNextLabel={messages.nextLabel}
        onNextPress={submit}
      />
    </Screen>
  );
}
