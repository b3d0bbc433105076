import { useState } from 'react';
import { messagesOf } from '../../../../platform/messages';
import { hasPosition } from '../../../../platform/PinMap/types';
import { number } from '../../../../platform/read';
import { BranchFacilities } from '../../../common/branches/BranchFacilities';
import { BranchMapWidget } from '../../../common/branches/BranchMapWidget';
import { BranchRide } from '../../../common/branches/BranchRide';
import { useBranchDetail } from '../../../common/branches/branchDetail';
import { showWayToBranch } from '../../../common/branches/directions';
import type { BranchRecord } from '../../../common/branches/record';
import { TimingWidget } from '../../../common/branches/TimingWidget';
import { EntityCall } from '../../../common/entities/EntityCall';
import { listed } from '../../../common/entities/record';
import { LoadingCard } from '../../../kit/Loader';
import { LoadFailure } from '../../../kit/LoadFailure';
import { Metrics } from '../../../kit/metrics';
import { NoResult } from '../../../kit/NoResult';
import { Screen } from '../../../kit/Screen';
import { WidgetSectionDefault } from '../../../kit/WidgetSection';
import { Communications } from '../../../shell/communications';
import { goToInLocator, type ScreenProps } from '../../../shell/navigation/types';
import { allClosed } from '../../../shell/utils';
import { BranchFooter, FOOTER_HEIGHT } from '../../common/BranchFooter';
import { BANK, hasBarePins } from '../../common/bank';

const messages = {
  ...messagesOf('app.screens.LocatorBranchDetailScreen', {
    header: '{branchName}',
    loadingHeader: 'Loading ...',
    timingTitle: 'Opening Hours',
    call: 'Call',
    failed: 'This branch could not be loaded.',
    noData: 'No Branch Found',
  }),
  ...messagesOf('app.components.LocatorBranchDetailScreen', { direction: 'Directions' }),
};

const facilities = messagesOf('app.screens.BranchFacilities', { header: 'Facilities' });

export type LocatorBranchDetailParams = {
  entityId: number | string;
  entityName: string;
  branchId: number | string;
  branchName: string;
  source: string;
  /** The record, where a list has it already. */
  initialData: BranchRecord;
  /** Address of the picture that marks this kind of place on a map. */
  mapMarker: string;
};

/** A branch or cash machine of the bank: where it is, when it is open, what it offers and the ways to it. */
export function LocatorBranchDetailScreen({ navigation, route }: ScreenProps<LocatorBranchDetailParams>) {
  const { branchId, initialData, mapMarker } = route.params ?? {};
  const { data: branch, fetching, error, reload } = useBranchDetail({ ...BANK, branchId, initialData });
  const [isCalling, setIsCalling] = useState(false);
  const numbers = listed(branch?.contactNumber);
  const names = { ...BANK, branchId: branch?.id, branchName: branch?.name };
  const title = branch?.name ? { ...messages.header, values: { branchName: branch.name } } : undefined;
  const showWay = () => branch && showWayToBranch(branch, names);
  const call = () => {
    const [first, ...others] = numbers;
    if (first && !others.length) void Communications.call(first);
    else setIsCalling(true);
  };
  return (
    <Screen
      testID="locatorBranchDetailScreen"
      navigation={navigation}
      headerThreshold={60}
      screenHeading={branch?.name}
      title={title ?? (fetching ? messages.loadingHeader : undefined)}
      contentContainerStyle={content}
      footer={
        branch && (
          <BranchFooter
            call={numbers.length > 0 && { label: messages.call, onPress: call }}
            directions={hasPosition(branch) && { label: messages.direction, onPress: showWay }}
          />
        )
      }
    >
      {branch ? (
        <>
          <BranchMapWidget branch={branch} pinImage={mapMarker} isPinBare={hasBarePins()} onAddressPress={showWay} />
          <BranchRide entity={{ entityId: BANK.entityId, name: BANK.entityName }} branch={branch} />
          <BranchFacilities
            {...BANK}
            branch={branch}
            heading={facilities.header}
            onPress={() => goToInLocator(navigation, 'branchAmenityListing', names)}
          />
          {branch.everyDayTimngs && !allClosed(branch.everyDayTimngs) && (
            <WidgetSectionDefault heading={messages.timingTitle}>
              <TimingWidget branch={branch} />
            </WidgetSectionDefault>
          )}
          <EntityCall
            {...names}
            visible={isCalling}
            onRequestClose={() => setIsCalling(false)}
            heading={branch.name}
            numbers={numbers}
          />
        </>
      ) : error ? (
        <LoadFailure isPage message={messages.failed} onRetry={reload} />
      ) : fetching && number(branchId) ? (
        <LoadingCard />
      ) : (
        <NoResult isPage message={messages.noData} />
      )}
    </Screen>
  );
}

const content = { paddingTop: Metrics.headerHeight, paddingBottom: FOOTER_HEIGHT + Metrics.space4x };
