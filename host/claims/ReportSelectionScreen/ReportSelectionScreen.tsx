/*
 * Lets the customer pick one report from those loaded for the current family and takes its code to
 * the page that asks for the details. A given selection is matched against the loaded list, and
 * both the active row and the Next button depend on that match. An empty list after loading shows
 * one of two notices: a failure, which can be loaded again, or the plain news that there are no
 * reports.
 */
import { messagesOf } from '../../../platform/messages';
import { FooterButtons } from '../../kit/FooterButtons';
import { Loader } from '../../kit/Loader';
import { Notice } from '../../kit/Notice';
import { Screen } from '../../kit/Screen';
import { SwitchRow } from '../../kit/SwitchRow';
import { hasFailed } from '../../policies/NoPolicies';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { useFamily } from '../../shell/preferences';
import { isIn } from '../toggled';
import { useGivenSelection } from '../useGivenSelection';
import { type ReportDescriptor, useUserReports } from '../userReports';

const messages = messagesOf('app.screens.ReportSelectionScreen', {
  header: 'Reports',
  screenSubtitle:
    "You can easily download report for your policy by selecting the appropriate  'Policy Number' & 'Report' from the menu shown below.",
  nextLabel: 'Next',
  noData: 'No Report(s) found',
  failed: 'Your reports could not be loaded.',
});

/** `policyId` is selected on the next page. */
export type ReportSelectionParams = { requests: ReportDescriptor[]; policyId: string | number };

/** The reports and certificates that the customer can have. */
export default function ReportSelectionScreen({ navigation, route }: ScreenProps<ReportSelectionParams>) {
  const { requests, policyId } = route.params ?? {};
  const { type } = useFamily();
  const { fetching, data, error, reload } = useUserReports(type);
  const [selection, setSelection] = useGivenSelection(requests);
  // Goes to the rows without an image of their own. It is null if some other report has an image
  // and undefined if none has, so a row can tell a gap among pictures from a list without
  // pictures.
  const noPicture = data.some(({ image }) => image) ? null : undefined;
  // Looked up in the loaded data, so a given report that the list lacks counts as not selected and
  // Next stays disabled. `find` stops at the first match, which keeps a single row active, and the
  // rows can compare by identity because this is an object out of `data`.
  const selected = data.find((report) => isIn(selection, report));
  return (
    <Screen
      testID="requestSelection"
      navigation={navigation}
      headerTitle={messages.header}
      screenSubtitle={messages.screenSubtitle}
    >
      {fetching && <Loader />}
      {!fetching &&
        data.length === 0 &&
        (hasFailed(error) ? (
          <Notice message={messages.failed} onPress={reload} />
        ) : (
          <Notice picture="report" message={messages.noData} />
        ))}
      {data.map((report) => (
        <SwitchRow
          key={report.id}
          title={report.title}
          picture={report.image ? { title: report.image } : noPicture}
          active={report === selected}
          onPress={() => setSelection(report === selected ? [] : [report])}
        />
      ))}
      <FooterButtons
        nextEnabled={Boolean(selected)}
        onNextLabel={messages.nextLabel}
        onNextPress={() =>
          goTo(navigation, 'reportUserInputScreen', { requests: selected?.code, selectedPolicy: policyId ?? '' })
        }
      />
    </Screen>
  );
}
