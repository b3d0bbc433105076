import { useCallback, useMemo, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../../platform/messages';
import { BranchListItem } from '../../../common/branches/BranchListItem';
import type { BranchRecord } from '../../../common/branches/record';
import { Filters } from '../../../common/filters/Filters';
import { SORT_ALPHABETICAL, SORT_DISTANCE } from '../../../common/filters/query';
import { CardMap } from '../../../common/map/CardMap';
import { CityTitle } from '../../../kit/CityTitle';
import { valuesOf } from '../../../kit/FormattedMessage';
import { LoadingCard } from '../../../kit/Loader';
import { LocationEnabler } from '../../../kit/LocationEnabler';
import { Metrics } from '../../../kit/metrics';
import { NoResult } from '../../../kit/NoResult';
import { PagedList } from '../../../kit/PagedList';
import { Screen } from '../../../kit/Screen';
import { SearchButton } from '../../../kit/SearchButton';
import { type ViewType, ViewTypeToggle } from '../../../kit/ViewTypeToggle';
import { useCurrentLocation } from '../../../shell/location';
import { goToInLocator, type ScreenProps } from '../../../shell/navigation/types';
import { BANK, callBranch, hasBarePins, showWay } from '../../common/bank';
import { LocatorFilterBar } from './LocatorFilterBar';
import { type Locator, useLocator, useLocatorList } from './useLocator';

const messages = {
  ...messagesOf('app.screens.LocatorScreen', { city: '{city}' }),
  ...messagesOf('app.components.LocatorScreen', {
    noData: 'No Branches Found',
    resetFilters: 'Reset Filter',
    failed: 'The branches could not be loaded.',
  }),
};

const VIEWS: ViewType[] = ['list', 'map'];
const CARD_HEIGHT = 166;

/** The branches and cash machines of the bank in a city. */
export function LocatorScreen({ navigation }: ScreenProps) {
  const currentLocation = useCurrentLocation();
  const locator = useLocator();
  const { needsDevice, amenities, device, sortBy, setView } = locator;
  return (
    <Screen
      testID="locatorScreen"
      navigation={navigation}
      headerThreshold={0}
      elevatedHeader={false}
      useScroll={false}
      contentContainerStyle={styles.screen}
      title={({ style }) => (
        <CityTitle
          text={{ ...messages.city, values: valuesOf(currentLocation) }}
          style={style}
          onPress={() => goToInLocator(navigation, 'locations')}
        />
      )}
      headerRight={<SearchButton onPress={() => goToInLocator(navigation, 'search')} />}
    >
      {needsDevice ? (
        <ScrollView>
          <LocationEnabler
            {...device}
            onBackPress={() => {
              sortBy(SORT_ALPHABETICAL);
              setView('list');
            }}
          />
        </ScrollView>
      ) : amenities.fetching && !amenities.data.length ? (
        <LoadingCard />
      ) : (
        <Places locator={locator} navigation={navigation} />
      )}
    </Screen>
  );
}

function Places({ locator, navigation }: { locator: Locator } & Pick<ScreenProps, 'navigation'>) {
  const { order, sortBy, view, setView, kind } = locator;
  const mapMarker = kind?.mapMarker;
  const [isOrdering, setIsOrdering] = useState(false);
  const open = useCallback(
    (branch: BranchRecord) =>
      goToInLocator(navigation, 'branchDetail', {
        ...BANK,
        branchId: branch.id,
        branchName: branch.name,
        initialData: branch,
        mapMarker,
        source: 'LOCATOR',
      }),
    [navigation, mapMarker],
  );
  return (
    <View style={styles.fill}>
      <LocatorFilterBar locator={locator} onOrderPress={() => setIsOrdering(true)} />
      <Branches locator={locator} open={open} />
      <ViewTypeToggle
        value={view}
        validValues={VIEWS}
        onPress={setView}
        bottom={view === 'map' ? 190 + Metrics.bottomSpacing : undefined}
      />
      <Filters
        value={{ sortType: order }}
        active={isOrdering}
        closeFilter={() => setIsOrdering(false)}
        applyFilter={({ sortType }) => sortBy(sortType)}
        sortValues={[SORT_DISTANCE, SORT_ALPHABETICAL]}
      />
    </View>
  );
}

const pinOf = ({ id, name, address, latitude, longitude }: BranchRecord) => ({
  id: String(id),
  title: name || address,
  latitude,
  longitude,
});

type Open = (branch: BranchRecord) => void;

function Branches({ locator, open }: { locator: Locator; open: Open }) {
  const { kind, view, reset, isNarrowed, order } = locator;
  const currentLocation = useCurrentLocation();
  const list = useLocatorList(locator);
  const { showTiming = true, mapMarker } = kind ?? {};
  const card = useMemo(
    () => ({
      ...{ showTiming, showDistance: order === SORT_DISTANCE, flat: true },
      ...{ navigate: open, onCallPress: callBranch, onDirectionsPress: showWay },
    }),
    [showTiming, order, open],
  );
  const renderItem = useCallback(
    (branch: BranchRecord) => <BranchListItem {...card} data={branch} showActions wrapperStyle={styles.item} />,
    [card],
  );
  const isEmpty = !list.data.length && !list.fetching && !list.error;
  const begin = () => {
    if (isNarrowed) reset();
    else list.reload();
  };
  const empty = <NoResult isPage message={messages.noData} actionLabel={messages.resetFilters} actionPress={begin} />;
  if (view === 'map' && isEmpty) return empty;
  if (view === 'map')
    return (
      <CardMap
        list={list}
        listKey={list.key}
        pinOf={pinOf}
        pinImage={mapMarker}
        isPinBare={hasBarePins()}
        renderCard={(branch) => (
          <BranchListItem key={branch.id} {...card} data={branch} showDescriptiveActions wrapperStyle={styles.card} />
        )}
        cardHeight={CARD_HEIGHT}
        failed={messages.failed}
        currentLocation={currentLocation}
        foot={Metrics.bottomSpacing}
      />
    );
  return (
    <PagedList
      key={list.key} // another list begins at its top
      list={list}
      keyExtractor={({ id }) => String(id)}
      renderItem={renderItem}
      empty={empty}
      failed={messages.failed}
      contentContainerStyle={styles.list}
    />
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: Metrics.headerHeight, paddingBottom: 0 },
  fill: { flex: 1 },
  item: { marginHorizontal: Metrics.space2x, marginBottom: Metrics.space1x },
  card: { margin: Metrics.space2x, marginTop: 'auto' },
  list: { paddingTop: Metrics.space1x, paddingBottom: 120 + Metrics.bottomSpacing },
});
