/*
 * Shows one branch of a place, with its opening times, offers, facilities and the ways to call or
 * reach it. The screen loads the place first and hands the id and name from that record to the
 * branch lookup, so the branch request follows the place. From the two results it chooses between
 * details, a failure with a retry, a loading card and an empty result. Details is mounted once
 * both records exist, so it reads them without further checks, builds the props its widgets share
 * and lets the counts in the place record decide which offer sections appear.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { hasPosition } from '../../../platform/PinMap/types';
import { number } from '../../../platform/read';
import { ReferralsWidget } from '../../common/banners/ReferralsWidget';
import { BranchFacilities } from '../../common/branches/BranchFacilities';
import { BranchMapWidget } from '../../common/branches/BranchMapWidget';
import { BranchRide } from '../../common/branches/BranchRide';
import { useBranchDetail } from '../../common/branches/branchDetail';
import { showWayToBranch } from '../../common/branches/directions';
import type { BranchRecord } from '../../common/branches/record';
import { TimingWidget } from '../../common/branches/TimingWidget';
import { AssociatedDealsWidget } from '../../common/deals/AssociatedDealsWidget';
import { useAssociatedDeals } from '../../common/deals/associatedDeals';
import { SelfDealsWidget } from '../../common/deals/SelfDealsWidget';
import { EntityCall } from '../../common/entities/EntityCall';
import { EntityLogoButton } from '../../common/entities/EntityLogoButton';
import { useEntity } from '../../common/entities/entity';
import { HelpUsImproveLink } from '../../common/entities/HelpUsImproveLink';
import { type EntityRecord, listed } from '../../common/entities/record';
import { Button } from '../../kit/Button';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { IconButton } from '../../kit/IconButton';
import { LoadingCard } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import { NoResult } from '../../kit/NoResult';
import { Screen } from '../../kit/Screen';
import { themed } from '../../kit/theme';
import { WidgetSectionDefault } from '../../kit/WidgetSection';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { allClosed } from '../../shell/utils';

/**
 * The two groups are merged into one object, so their keys must stay distinct: a key repeated in
 * the second group would replace the text of the first.
 */
const messages = {
  ...messagesOf('app.screens.EntityDetailScreen', { timingHeading: 'Timings', direction: 'Directions' }),
  ...messagesOf('app.screens.BranchDetailScreen', {
    associatedDealsHeading: 'Our Offers',
    call: 'Call',
    failed: 'This branch could not be loaded.',
  }),
};

export type BranchDetailParams = {
  entityId: number | string;
  entityName: string;
  branchId?: number | string;
  branchName?: string;
  launcher?: string;
  /** The record, where a list has it already. */
  initialData?: BranchRecord;
  source?: string;
};

/** A branch: when it is open, what it offers and every way to it. */
export function BranchDetailScreen({ navigation, route }: ScreenProps<BranchDetailParams>) {
  // A missing params object becomes an empty one, because destructuring undefined would throw. The
  // default for entityName covers undefined only, not null.
  const { entityId, entityName = '', branchId, launcher, initialData } = route.params ?? {};
  // Both hooks run in every render, as React demands. Until the place is loaded, the branch hook
  // therefore gets empty texts for the id and name, and a later render passes the values of the
  // place record instead of those in the route.
  const place = useEntity({ entityId, entityName, launcher });
  const branch = useBranchDetail({
    ...{ branchId, initialData },
    entityId: place.data?.entityId ?? '',
    entityName: place.data?.name ?? '',
  });
  // The place stands first, so when both have failed, the retry reloads the place, on which the
  // branch depends.
  const failed = [place, branch].find(({ error }) => error);
  // An id that does not read as a number, or reads as 0, counts as unknown. Such a screen shows
  // the empty result instead of a loading card.
  const isKnown = entityId !== undefined && number(branchId);
  // The order of these cases matters. Records at hand win over an error, so a failed reload does
  // not take the details away, and an error wins over the loading card. What remains, such as a
  // finished lookup without a record, ends in the empty result.
  return (
    <Screen
      testID="branchDetailScreen"
      navigation={navigation}
      title={branch.data?.name || place.data?.name}
      contentContainerStyle={underHeader}
      headerRight={place.data && <EntityLogoButton entity={place.data} navigation={navigation} />}
    >
      {place.data && branch.data ? (
        <Details place={place.data} branch={branch.data} navigation={navigation} params={route.params ?? {}} />
      ) : failed ? (
        <LoadFailure message={messages.failed} onRetry={failed.reload} />
      ) : isKnown && (place.fetching || branch.fetching) ? (
        <LoadingCard />
      ) : (
        <NoResult />
      )}
    </Screen>
  );
}

type DetailsProps = Pick<ScreenProps, 'navigation'> & {
  place: EntityRecord;
  branch: BranchRecord;
  params: Partial<BranchDetailParams>;
};

/**
 * The call sheet stays mounted and is steered by isCalling, while the sections above it come and
 * go with the data.
 */
function Details({ place, branch, navigation, params }: DetailsProps) {
  const styles = useStyles();
  const callLabel = useFormattedMessage(messages.call);
  const [isCalling, setIsCalling] = useState(false);
  const { name: branchName, everyDayTimngs } = branch;
  // These counts are tested with a ternary that ends in null. With && a count of 0 would itself be
  // rendered, and React Native does not accept a bare number outside a Text.
  const { associatedDealCount, nonAssociatedDealCount, widgetCount } = place;
  const entity = { entityId: place.entityId, entityName: place.name };
  // The widgets take the branch id as a string, while the call sheet, the facilities and the link
  // at the end get it as the record holds it.
  const widget = { navigation, ...entity, branchId: String(branch.id), branchName };
  const numbers = listed(place.contactNumber, branch.contactNumber);
  // The address on the map and the directions button share this handler. The button needs a branch
  // with a position; the map gets the handler either way.
  const showWay = () => showWayToBranch(branch, params);
  return (
    <>
      <BranchMapWidget branch={branch} image={place.logo} onAddressPress={showWay} />
      <View style={styles.actions}>
        {numbers.length > 0 && (
          <IconButton icon="phone" accessibilityLabel={callLabel} onPress={() => setIsCalling(true)} />
        )}
        {hasPosition(branch) && <Button icon="navigation" label={messages.direction} onPress={showWay} />}
      </View>
      <BranchRide entity={place} branch={branch} />
      {everyDayTimngs && !allClosed(everyDayTimngs) && (
        <WidgetSectionDefault heading={messages.timingHeading}>
          <TimingWidget branch={branch} />
        </WidgetSectionDefault>
      )}
      {widgetCount ? <ReferralsWidget {...widget} screen="branchDetail" name="branchShop" /> : null}
      <BranchFacilities
        {...entity}
        branch={branch}
        onPress={() => goTo(navigation, 'branchAmenityListing', { ...entity, branchId: branch.id, branchName })}
      />
      {associatedDealCount ? <CardOffers {...widget} /> : null}
      {nonAssociatedDealCount ? <SelfDealsWidget {...widget} nonAssociatedDealCount={nonAssociatedDealCount} /> : null}
      {widgetCount ? <ReferralsWidget {...widget} screen="branchDetail" name="branchBottom" /> : null}
      <EntityCall
        {...entity}
        branchId={branch.id}
        branchName={branchName}
        visible={isCalling}
        onRequestClose={() => setIsCalling(false)}
        heading={place.name}
        numbers={numbers}
      />
      {branchName ? (
        <HelpUsImproveLink navigation={navigation} {...entity} branchId={branch.id} branchName={branchName} />
      ) : null}
    </>
  );
}

/**
 * This is a component of its own so that its hook runs only where the place has associated deals;
 * inside Details the hook could not stand behind that condition. Navigation is split off first,
 * and what is left is the hook's argument.
 */
const CardOffers = ({
  navigation,
  ...place
}: Parameters<typeof useAssociatedDeals>[0] & Pick<ScreenProps, 'navigation'>) => (
  <WidgetSectionDefault heading={messages.associatedDealsHeading}>
    <AssociatedDealsWidget {...useAssociatedDeals(place)} navigation={navigation} />
  </WidgetSectionDefault>
);

/**
 * Kept outside the component, so each render passes the same object. The padding lets the content
 * start one header height further down.
 */
const underHeader = { paddingTop: Metrics.headerHeight };

const useStyles = themed(() => ({
  actions: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.space2x,
    margin: Metrics.space2x,
  },
}));
