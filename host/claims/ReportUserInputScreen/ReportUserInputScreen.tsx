/*
 * Asks which policy a report is for and what else the server wants to know, then submits that and
 * opens the document that comes back. The outer component turns the code from the params into a
 * report and holds on to it; the inner one is drawn only once there is a report. The policy lives
 * in the inner component and the field values in the form, and they meet in the footer, whose Next
 * button needs both a policy and a valid form.
 */
import { useState } from 'react';
import { messagesOf } from '../../../platform/messages';
import { useCurrentUser } from '../../account/authentication';
import { FailureLine } from '../../kit/FailureLine';
import { FooterButtons } from '../../kit/FooterButtons';
import { Loader } from '../../kit/Loader';
import { LoadingOverlay } from '../../kit/LoadingOverlay';
import { Screen } from '../../kit/Screen';
import { useUserPolicies } from '../../policies/userPolicies';
import { Redirect } from '../../shell/navigation/Redirect';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { usePageOutcome } from '../../shell/navigation/usePageOutcome';
import { useFamily } from '../../shell/preferences';
import { openDocuments } from '../DocumentViewerScreen/params';
import { PolicyChoice } from '../PolicyChoice';
import { usePolicyNumbers } from '../usePolicyNumbers';
import { type ReportDescriptor, useUserReports } from '../userReports';
import { ReportForm } from './ReportForm';
import { type ReportValues, valuesToSend } from './reportErrors';

const messages = messagesOf('app.screens.ReportUserInputScreen', {
  customheader: '{msg}',
  backButtonLabel: 'Back',
  nextButtonLabel: 'Next',
});

/** The report's `code`, and a policy to start with. */
export type ReportInputParams = { requests: string; selectedPolicy: string | number };

export default function ReportUserInputScreen({ navigation, route }: ScreenProps<ReportInputParams>) {
  const { requests, selectedPolicy } = route.params ?? {};
  const { type } = useFamily();
  const { fetching, data } = useUserReports(type);
  // As it was when the page opened: a change of the family must not take the form away.
  const [report, setReport] = useState<ReportDescriptor>();
  // Before the reports have loaded, nothing is found and the last line below decides between
  // waiting and leaving.
  const found = data.find(({ code }) => code === requests);
  // Setting state while rendering makes React render this component again at once, without an
  // effect. The check for `!report` is what ends this after one round; it also keeps the first
  // report when another family's list arrives.
  if (!report && found) setReport(found);
  if (report) return <ReportInput navigation={navigation} report={report} selectedPolicy={selectedPolicy} />;
  // Waiting makes sense only if a report was asked for and the list is still on its way. A missing
  // code, or a code that the loaded list lacks, leads back to the selection.
  return requests && fetching ? <Loader /> : <Redirect navigation={navigation} to="reportSelectionScreen" />;
}

type Props = Pick<ScreenProps, 'navigation'> &
  Partial<Pick<ReportInputParams, 'selectedPolicy'>> & { report: ReportDescriptor };

/** What a report is to be about. Its PDF opens when it is ready. */
function ReportInput({ navigation, report, selectedPolicy }: Props) {
  const user = useCurrentUser();
  const { type } = useFamily();
  const policies = useUserPolicies({ cnic: user.cnic, type });
  // The hook deals in lists; with `single` the first entry is the whole choice. It is undefined as
  // long as no policy is chosen.
  const [[policyNumber], select] = usePolicyNumbers(policies.data, selectedPolicy, { single: true });
  const domain = useUserReports(type);
  const [failure, setFailure] = useState('');
  const { submitting, submitResponse, submitError, reset } = domain;
  // The outcome is read from the domain's state, not from a returned promise: a response counts as
  // success, and a missing error is passed as false.
  const send = usePageOutcome(
    { submitting, success: submitResponse, error: submitError || false, reset },
    {
      onSuccess: ({ path }) => {
        openDocuments(navigation, {
          documents: [path],
          headerTitle: report.title,
          onGoBack: () => {},
          shareButton: true,
        });
        reset();
      },
      onFailure: (error) => setFailure(String(error)),
    },
  );
  // The report goes back as a list of one, the form in which the selection page takes its choice.
  const back = () => goTo(navigation, 'reportSelectionScreen', { requests: [report], policyId: selectedPolicy });
  const submit = (values: ReportValues) => {
    // Next is already disabled without a policy. The check also narrows the type, so that
    // `policyNumber` below is a string.
    if (!policyNumber) return;
    send(() => {
      setFailure('');
      // Only one code is sent here, and the values go under the server's keys, with typed texts
      // trimmed by `valuesToSend`.
      domain.submit({
        policyNumber,
        userName: user.name,
        requestName: report.code,
        nphCode: user.nphCode,
        values: valuesToSend(report.fields, values),
      });
    });
  };
  return (
    <Screen
      testID="policySelection"
      navigation={navigation}
      headerTitle={{ ...messages.customheader, values: { msg: report.title } }}
      onBackPress={back}
      overlay={submitting && <LoadingOverlay />}
    >
      <FailureLine error={failure} />
      <PolicyChoice policies={policies} selected={policyNumber ? [policyNumber] : []} onSelect={select} />
      <ReportForm
        fields={report.fields}
        renderFooter={({ values, isValid }) => (
          <FooterButtons
            backLabel={messages.backButtonLabel}
            onBackPress={back}
            onNextLabel={messages.nextButtonLabel}
            nextEnabled={isValid && Boolean(policyNumber)}
            onNextPress={() => submit(values)}
          />
        )}
      />
    </Screen>
  );
}
