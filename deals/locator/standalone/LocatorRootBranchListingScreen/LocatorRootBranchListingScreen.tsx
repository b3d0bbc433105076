/*
 * Lists the places of the chosen city, divided into kinds that the customer can swipe or tap
 * between. Places derives the kinds from the amenities of the city and keeps the chosen kind, the
 * active facilities and the wished order as state. The tabs, the chips, the pager and the sort
 * sheet write to that state, and the query of each page is built from it, so they stay in step.
 * While the order is by distance and no position is known, a request for the location takes the
 * place of the pager.
 */
import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../../platform/messages';
import { number } from '../../../../platform/read';
import { FilterIcons } from '../../../common/filters/FilterIcons';
import { OptionButton } from '../../../common/filters/OptionButton';
import { SORT_ALPHABETICAL, SORT_DISTANCE } from '../../../common/filters/query';
import { BottomSheetModal } from '../../../kit/BottomSheetModal';
import { CityTitle } from '../../../kit/CityTitle';
import { HeadingTabs } from '../../../kit/HeadingTabs';
import { LoadState } from '../../../kit/LoadState';
import { LocationEnabler } from '../../../kit/LocationEnabler';
import { Metrics } from '../../../kit/metrics';
import { Pager } from '../../../kit/Pager';
import { Screen } from '../../../kit/Screen';
import { SearchButton } from '../../../kit/SearchButton';
import { textSize } from '../../../kit/Text';
import { templateLoader } from '../../../kit/templateLoader';
import { getConfigs } from '../../../shell/configs';
import { useSteadyPosition } from '../../../shell/deviceLocation/steadyPosition';
import type { Navigation } from '../../../shell/navigation/types';
import { Chips, type Order } from '../../common/Chips';
import { KindTabs, type KindTabsProps } from '../../common/KindTabs';
import { kindInFront, kindsOf, toggled } from '../../common/kinds';
import { useStandaloneAmenities } from '../amenities';
import { useGeolocation } from '../geolocation';
import { goTo } from '../goTo';
import type { LocatorCity } from '../location';
import { locationTexts } from '../locationTexts';
import { withCity } from '../withCity';
import { BranchList } from './BranchList';
import { messages } from './messages';

const sortMessages = messagesOf('locator.screens.BranchListingScreen.SortSelect', {
  headerTitle: 'Sort By',
  distance: 'Near By',
  alphabetical: 'Alphabetical',
});

/**
 * The options of the sort sheet, in the order shown. Each value is also the key of its text and
 * its icon, so another order needs both.
 */
const ORDERS: Order[] = [SORT_DISTANCE, SORT_ALPHABETICAL];

/** The kind of places as a heading, or in a band. */
const Tabs = templateLoader<KindTabsProps>(
  'screen',
  {
    // HeadingTabs works with an index and Places with an id, so the active id is turned into its
    // index here and a tap back into an id.
    dovrin: ({ kinds, activeId, onChange }) => (
      <View style={styles.headings}>
        <HeadingTabs
          data={kinds}
          labelOf={({ title }) => title}
          activeIndex={kinds.findIndex(({ id }) => id === activeId)}
          onChange={({ id }) => onChange(id)}
          rest={78}
        />
      </View>
    ),
  },
  KindTabs,
);

type Props = { navigation: Navigation; city: LocatorCity };

/** The branches and cash machines of the chosen city, the nearest first where it is known where the device is. */
export const LocatorRootBranchListingScreen = withCity(({ navigation, city }: Props) => (
  <Screen
    testID="locatorRootBranchListingScreen"
    navigation={navigation}
    headerThreshold={0}
    useScroll={false}
    contentContainerStyle={styles.screen}
    title={({ style }) => (
      <CityTitle text={city.city} style={[style, styles.city]} onPress={() => goTo(navigation, 'Home')} />
    )}
    headerRight={<SearchButton onPress={() => goTo(navigation, 'BranchSearch')} />}
  >
    <Places navigation={navigation} city={city} />
  </Screen>
));

function Places({ navigation, city }: Props) {
  const amenities = useStandaloneAmenities(city);
  const kinds = kindsOf(amenities.data);
  // The configured kind is read once, on mount, with 0 where there is no readable number. It is
  // only a wish: kindInFront settles which of the present kinds is shown.
  const [chosen, setChosen] = useState(() => number(getConfigs('BRANCH_AMENITY_ID')) ?? 0);
  const [facilities, setFacilities] = useState<number[]>([]);
  const kind = kindInFront(kinds, chosen);
  // The facilities are cleared with the kind because the chips belong to it; an id left over could
  // filter a list that has no chip to switch it off.
  const show = (id: number) => {
    setChosen(id);
    setFacilities([]);
  };

  // Stays undefined until the customer picks an order in the sheet.
  const [wish, setWish] = useState<Order>();
  // The permission is asked for only once the customer has picked the order by distance, not
  // merely because the screen opened.
  const device = useGeolocation({ askPermission: wish === SORT_DISTANCE });
  // Settled on mount and without a setter, so that a position which arrives later does not reorder
  // the list while the customer reads it.
  const [usual] = useState<Order>(() => (device.data ? SORT_DISTANCE : SORT_ALPHABETICAL));
  const order = wish ?? usual;
  const [isOrdering, setIsOrdering] = useState(false);
  // The query goes by the steadied position, not by the raw readings, since a changed position is
  // a changed query.
  const position = useSteadyPosition(device.data);

  // This return has to stay below all the hooks, so that they run in the same order whether there
  // is a kind or not.
  if (!kind) return <LoadState isPage entry={amenities} failed={messages.failed} empty={messages.noData} />;
  // The order by distance needs a position: without one, the request would carry 0 for latitude
  // and longitude. The alphabetical order does not depend on it.
  return (
    <View style={styles.fill}>
      <Tabs kinds={kinds} activeId={kind.id} onChange={show} />
      <Chips
        order={order}
        orderLabel={sortMessages[order]}
        onOrderPress={() => setIsOrdering(true)}
        chips={kind.chips}
        active={facilities}
        onToggle={(id) => setFacilities(toggled(facilities, id))}
      />
      {order === SORT_DISTANCE && !position ? (
        <ScrollView>
          <LocationEnabler {...device} fetch={device.reload} isEnabled={false} texts={locationTexts} />
        </ScrollView>
      ) : (
        <Pager
          page={kinds.indexOf(kind)}
          count={kinds.length}
          onPage={(index) => show(kinds[index]?.id ?? kind.id)}
          renderPage={(index) => {
            const id = kinds[index]?.id;
            const isInFront = id === kind.id;
            // The facilities apply to the page in front alone, followed by the id of the kind.
            // With kind 7 in front and facilities 3 and 5 active this gives [3, 5, 7], while the
            // page of kind 8 gets just [8].
            const amenityIds = id === undefined ? [] : [...(isInFront ? facilities : []), id];
            return (
              <BranchList
                key={id}
                navigation={navigation}
                query={{ city, amenityIds, sortType: order, position }}
                isInFront={isInFront}
              />
            );
          }}
        />
      )}
      <BottomSheetModal
        visible={isOrdering}
        onRequestClose={() => setIsOrdering(false)}
        heading={sortMessages.headerTitle}
        useScroll={false}
      >
        <View accessibilityRole="radiogroup" style={styles.orders}>
          {ORDERS.map((one) => (
            <OptionButton
              key={one}
              isRadio
              label={sortMessages[one]}
              icon={FilterIcons.sort[one]}
              active={one === order}
              onPress={() => {
                // A tap on the order that is already active counts too: where distance was the
                // usual order, it becomes a wish and turns askPermission on.
                setWish(one);
                setIsOrdering(false);
              }}
              style={styles.fill}
            />
          ))}
        </View>
      </BottomSheetModal>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: Metrics.headerHeight, paddingBottom: 0 },
  fill: { flex: 1 },
  city: { fontSize: textSize.text, fontWeight: '600' },
  headings: { height: 50 },
  orders: { flexDirection: 'row', gap: Metrics.space2x, padding: Metrics.space2x },
});
