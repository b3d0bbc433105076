/*
 * Shows one branch or cash machine as a page of its own. The exported screen takes the chosen city
 * from withCity and the id from the route, and falls back to the home screen where the id is
 * missing. Detail then loads the record by city and id, with a LoadState in its place until there
 * is one. The record feeds the heading, the footer with its two buttons, and the Body with the
 * map, the ride, the timings and the facilities.
 */
import { messagesOf } from '../../../../platform/messages';
import { hasPosition } from '../../../../platform/PinMap/types';
import { number } from '../../../../platform/read';
import { AmenityItem } from '../../../common/amenities/AmenityItem';
import { amenityList } from '../../../common/amenities/record';
import { BranchMapWidget } from '../../../common/branches/BranchMapWidget';
import { BranchRide } from '../../../common/branches/BranchRide';
import type { BranchRecord } from '../../../common/branches/record';
import { TimingWidget } from '../../../common/branches/TimingWidget';
import { LoadState } from '../../../kit/LoadState';
import { Metrics } from '../../../kit/metrics';
import { Screen } from '../../../kit/Screen';
import { WidgetSection } from '../../../kit/WidgetSection';
import type { ScreenProps } from '../../../shell/navigation/types';
import { BranchFooter, FOOTER_HEIGHT } from '../../common/BranchFooter';
import { BANK, callBranch, hasBarePins, showWay } from '../../common/bank';
import { useStandaloneBranch } from '../branches';
import { LocatorRootHomeScreen } from '../LocatorRootHomeScreen/LocatorRootHomeScreen';
import type { LocatorCity } from '../location';
import { withCity } from '../withCity';

const scope = 'locator.screens.BranchDetailScreen';
/**
 * The two button labels are looked up under the scope of the search screen. The keys of both sets
 * differ, so the spread overwrites none.
 */
const messages = {
  ...messagesOf(scope, { failed: 'This branch could not be loaded.', noData: 'No Branch Found' }),
  ...messagesOf('locator.screens.BranchSearchScreen', { call: 'Call', direction: 'Navigate' }),
};
const timings = messagesOf(`${scope}.BranchTimings`, { header: 'Timings', close: 'Close' });
const facilities = messagesOf(`${scope}.BranchFacilities`, { header: 'Facilities' });

type Params = {
  branchId: number;
  /** `mapMarker` is the address of the picture that marks the place on the map. */
  typeConfigs: { mapMarker?: string };
};
type Props = ScreenProps<Params> & { city: LocatorCity };

/** One branch or cash machine: where it is, when it is open, what it offers and the ways to it. */
export const LocatorRootBranchDetailScreen = withCity<Params>((props: Props) => {
  // The check below tests for undefined and not for a falsy value, so an id of 0 still opens the
  // detail page.
  const branchId = number(props.route.params?.branchId);
  // Only a link may come without the id of a branch. The customer then begins with the choice of a city.
  if (branchId === undefined) return <LocatorRootHomeScreen navigation={props.navigation} />;
  // Detail is a component of its own so that its hook runs without a condition; called here, after
  // the early return, it would break React's rule that hooks run in the same order on each render.
  return <Detail {...props} branchId={branchId} />;
});

function Detail({ navigation, route, city, branchId }: Props & { branchId: number }) {
  // The rest of the entry is kept beside the record because LoadState needs it: an undefined
  // branch alone does not tell loading, failure and an unknown id apart.
  const { data: branch, ...entry } = useStandaloneBranch(city, branchId);
  // Each footer button is passed as a falsy value when its data is lacking. A branch with an
  // address but no position, for example, gets no directions.
  return (
    <Screen
      testID="locatorRootBranchDetailScreen"
      navigation={navigation}
      headerThreshold={60}
      screenHeading={branch?.name}
      title={branch?.name}
      contentContainerStyle={content}
      footer={
        branch && (
          <BranchFooter
            call={Boolean(branch.contactNumber) && { label: messages.call, onPress: () => callBranch(branch) }}
            directions={
              Boolean(branch.address) &&
              hasPosition(branch) && { label: messages.direction, onPress: () => showWay(branch) }
            }
          />
        )
      }
    >
      {branch ? (
        <Body branch={branch} mapMarker={route.params?.typeConfigs?.mapMarker} />
      ) : (
        <LoadState isPage entry={entry} failed={messages.failed} empty={messages.noData} />
      )}
    </Screen>
  );
}

function Body({ branch, mapMarker }: { branch: BranchRecord; mapMarker?: string }) {
  // Read once for both uses below: an empty list leaves out the whole section, so no heading
  // stands over nothing.
  const offered = amenityList(branch.amenities);
  // The spelling of everyDayTimngs is that of the field in BranchRecord, so it has to change in
  // both places or in neither.
  return (
    <>
      <BranchMapWidget
        branch={branch}
        pinImage={mapMarker}
        isPinBare={hasBarePins()}
        onAddressPress={() => showWay(branch)}
      />
      <BranchRide entity={{ entityId: BANK.entityId, name: BANK.entityName }} branch={branch} />
      {branch.everyDayTimngs && (
        <WidgetSection heading={timings.header}>
          <TimingWidget branch={branch} closed={timings.close} />
        </WidgetSection>
      )}
      {offered.length > 0 && (
        <WidgetSection heading={facilities.header}>
          {offered.map(({ value, ...amenity }) => (
            // The value "Yes" only says that the branch has this facility, which its name tells already.
            <AmenityItem key={amenity.key} amenity={{ ...amenity, value: value === 'Yes' ? undefined : value }} />
          ))}
        </WidgetSection>
      )}
    </>
  );
}

/**
 * The bottom padding adds a gap to the height of the footer, so that the last section can be
 * scrolled clear of the buttons.
 */
const content = { paddingTop: Metrics.headerHeight, paddingBottom: FOOTER_HEIGHT + Metrics.space4x };
