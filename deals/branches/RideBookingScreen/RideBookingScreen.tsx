/*
 * Shows the branches of a place by distance from the device and lets the customer ask for ride
 * estimates. The outer screen settles the preconditions in turn: first a position, then the place.
 * Rides is mounted when both are there and requests the branches with them. Pressing a branch
 * makes it the active one, and both this and a booking are reported to analytics with the branch
 * and the route's parameters.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import type { BranchRecord } from '../../common/branches/record';
import type { RideProduct } from '../../common/branches/rides/useUberEstimates';
import { EntityLogoButton } from '../../common/entities/EntityLogoButton';
import { EntityRecommendationWidget } from '../../common/entities/EntityRecommendationWidget';
import type { EntityRecord } from '../../common/entities/record';
import { usePlace } from '../../common/entities/usePlace';
import { SORT_DISTANCE } from '../../common/filters/query';
import { Button } from '../../kit/Button';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { LoadingCard } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { LocationEnabler } from '../../kit/LocationEnabler';
import { Metrics } from '../../kit/metrics';
import { PagedList } from '../../kit/PagedList';
import { Screen } from '../../kit/Screen';
import type { ScreenBody } from '../../kit/screenFrame';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { logEvent } from '../../shell/analytics';
import { useDeviceLocation } from '../../shell/deviceLocation';
import { useCurrentLocation } from '../../shell/location';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { type BranchQuery, useBranches } from '../branchList';
import { RideBranchItem } from './RideBranchItem';

const messages = messagesOf('app.containers.RideBookingScreen', {
  header: 'Hire Ride',
  listHeader: 'Nearest {count, plural, one {Branch} other {Branches}}',
  loadMore: 'Go Far',
  empty: 'There is no branch in this city.',
  failed: 'The branches could not be loaded.',
});

/**
 * Defined once outside the component, so the branch request gets the same object in each render.
 */
const nearest: BranchQuery = { sortType: SORT_DISTANCE, sortOrder: 'asc', openNow: false, activeAmenityIds: [] };

export type RideParams = { entityId: number | string; entityName: string; launcher?: string; source?: string };

/** The branches of a place nearest to the customer, with what a ride there costs. */
export function RideBookingScreen({ navigation, route }: ScreenProps<RideParams>) {
  const { place, error, retry } = usePlace(route.params ?? {});
  const device = useDeviceLocation({ active: true });
  // Both conditions are needed: a position may be present although the location is not enabled, or
  // the reverse. Comparing with undefined lets a latitude of 0 pass.
  const isLocated = device.isEnabled && device.data.latitude !== undefined;
  // The location prompt comes before the error, so a failure to load the place shows once the
  // device is located. In the loaded case the child is a function: the screen hands its body props
  // to it, and they go on to the list.
  return (
    <Screen
      testID="rideScreen"
      navigation={navigation}
      title={messages.header}
      headerRight={place && <EntityLogoButton entity={place} navigation={navigation} />}
    >
      {!isLocated ? (
        <LocationEnabler {...device} />
      ) : error ? (
        <LoadFailure message={messages.failed} onRetry={retry} />
      ) : place ? (
        (body: ScreenBody) => (
          <Rides body={body} place={place} navigation={navigation} params={route.params} position={device.data} />
        )
      ) : (
        <LoadingCard />
      )}
    </Screen>
  );
}

type RidesProps = Pick<ScreenProps, 'navigation'> & {
  body: ScreenBody;
  place: EntityRecord;
  params?: Partial<RideParams>;
  position: { latitude?: number; longitude?: number };
};

function Rides({ body, place, navigation, params, position }: RidesProps) {
  const styles = useStyles();
  const [selected, setSelected] = useState<number>();
  // The device's coordinates are spread last and replace those of the current location, while its
  // other fields stay.
  const currentLocation = { ...useCurrentLocation(), ...position };
  // The default gives the plural heading a number to work with: 1 reads "Nearest Branch", while 0
  // or 5 reads "Nearest Branches".
  const { entityId, name: entityName, totalBranches = 0 } = place;
  // fetchMore and hasMore are taken out, so PagedList does not receive them and further branches
  // come by the button in the footer.
  const { fetchMore, hasMore, ...list } = useBranches({
    ...{ entityId, entityName, currentLocation },
    query: nearest,
    limit: 3,
  });
  // Later spreads win: the route's parameters override equal keys of the product, and the branch's
  // id and name override both. The result is not awaited, so logging holds up neither the
  // selection nor a booking.
  const tell = (event: string, { id, name }: BranchRecord, product?: RideProduct) =>
    void logEvent(event, { ...product, ...params, branchId: id, branchName: name });
  // The button for more branches is hidden during a request, which prevents a second one by a
  // double press, and also after an error or when nothing is left. The recommendations below it do
  // not depend on the state of the list.
  return (
    <PagedList
      {...body}
      list={list}
      keyExtractor={({ id }) => String(id)}
      renderItem={(branch) => (
        <RideBranchItem
          branch={branch}
          active={branch.id === selected}
          entity={place}
          deviceLocation={position}
          onPress={() => {
            // One id is kept, so selecting a branch deactivates the one before. Pressing the
            // active branch again leaves it active and logs another event.
            setSelected(branch.id);
            tell('UBER_ESTIMATES', branch);
          }}
          onBooking={(product) => tell('UBER_BOOKING', branch, product)}
        />
      )}
      empty={messages.empty}
      failed={messages.failed}
      header={<FormattedMessage {...messages.listHeader} values={{ count: totalBranches }} style={styles.heading} />}
      footer={
        <View style={styles.end}>
          {hasMore && !list.fetching && !list.error && (
            <Button icon="chevron-down" label={messages.loadMore} onPress={fetchMore} buttonStyle={styles.more} />
          )}
          <EntityRecommendationWidget
            recommenderId={entityId}
            recommenderName={entityName}
            onPress={(recommendation) =>
              goTo(navigation, 'entityDetail', { ...recommendation, source: 'RIDE_RECOMMENDATIONS' })
            }
          />
        </View>
      }
    />
  );
}

const useStyles = themed((colors) => ({
  heading: { margin: Metrics.space2x, fontSize: textSize.heading, fontWeight: '600', color: colors.textBlack },
  end: { gap: Metrics.space2x, marginTop: Metrics.space2x },
  more: { alignSelf: 'center', paddingHorizontal: Metrics.space4x },
}));
