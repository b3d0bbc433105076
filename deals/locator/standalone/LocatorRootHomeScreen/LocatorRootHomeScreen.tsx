/*
 * Lets the customer settle on a city by search, by tile, by list or by the position of the device,
 * then moves on to its branches. Each of these ways ends in the same choose function, which stores
 * the city and resets the navigation. Cities loads the list and reports when a search is under
 * way, while useDetection runs the search by position behind an overlay. The detail screen renders
 * this screen too, so it takes nothing but navigation.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Overlay } from '../../../../platform/dialog/Overlay';
import { messagesOf } from '../../../../platform/messages';
import { CitySearch } from '../../../common/cities/CitySearch';
import { CityTile } from '../../../common/cities/CityTile';
import { DetectCityFooter } from '../../../common/cities/DetectCityFooter';
import { LocationErrorWidget } from '../../../common/cities/LocationErrorWidget';
import { Label } from '../../../kit/Label';
import { LoadState } from '../../../kit/LoadState';
import { LocationEnabler } from '../../../kit/LocationEnabler';
import { Metrics } from '../../../kit/metrics';
import { Screen } from '../../../kit/Screen';
import { textSize } from '../../../kit/Text';
import { themed } from '../../../kit/theme';
import { WidgetSection } from '../../../kit/WidgetSection';
import type { City } from '../../../shell/cities';
import { cityKey, getCountries } from '../../../shell/cities/lists';
import { getConfigs } from '../../../shell/configs';
import type { ScreenProps } from '../../../shell/navigation/types';
import { useCities } from '../cities';
import { useSetLocation } from '../location';
import { locationTexts } from '../locationTexts';
import { CityListing } from './CityListing';
import { useDetection } from './useDetection';

const messages = messagesOf('locator.screens.HomeScreen', {
  header: 'Find Nearest Branches & ATMs',
  title: 'Select City',
  popularCities: 'Popular Cities',
  searchPlaceholder: 'Search city here',
  detectAutoLabel: 'Detect Automatically',
  failed: 'The list of cities could not be loaded.',
  none: 'There are no cities to choose from yet.',
});

/**
 * Stands in where the configuration gives no usable number. A missing value becomes NaN and an
 * empty one 0, and both fall through to six, as does a configured 0.
 */
const POPULAR = 6;

/** Chooses the city whose branches are listed: by its name, by its picture or by where the device is. */
export function LocatorRootHomeScreen({ navigation }: Pick<ScreenProps, 'navigation'>) {
  const styles = useStyles();
  const setLocation = useSetLocation();
  const [isSearching, setIsSearching] = useState(false);
  // The city is stored before the navigation is reset, so that the listing finds the new one when
  // it mounts.
  const choose = (city: City) => {
    setLocation(city);
    // A reset leaves the listing as the only route, so going back does not lead here again.
    // Detection ends in its own time: if the customer has moved to another screen by then, the
    // city is still stored, but they are not pulled away.
    if (navigation.isFocused()) navigation.reset({ index: 0, routes: [{ name: 'BranchListing' }] });
  };
  // The hook calls choose itself when it finds a city, so a detected city takes the same path as a
  // tapped one.
  const { isOn, failure, begin, end, device } = useDetection(choose);
  // The footer, the error and the overlay are siblings of Screen, so they do not scroll away with
  // its content.
  return (
    <View style={styles.screen}>
      <Screen
        testID="locatorRootHomeScreen"
        navigation={navigation}
        title={messages.title}
        headerThreshold={180}
        headerVisibilityThreshold={180}
        contentContainerStyle={styles.content}
      >
        <Label text={messages.header} accessibilityRole="header" style={styles.heading} />
        <Cities choose={choose} onSearch={setIsSearching} />
      </Screen>
      {!isSearching && !isOn && <DetectCityFooter label={messages.detectAutoLabel} onPress={begin} />}
      {failure ? <LocationErrorWidget error={failure} /> : null}
      <Overlay visible={isOn} onRequestClose={end} backdropStyle={styles.backdrop}>
        <LocationEnabler {...device} texts={locationTexts} onBackPress={end} />
      </Overlay>
    </View>
  );
}

/**
 * The parent needs onSearch to hide its footer while the customer searches.
 */
type CitiesProps = { choose: (city: City) => void; onSearch: (isSearching: boolean) => void };

function Cities({ choose, onSearch }: CitiesProps) {
  const styles = useStyles();
  const { data, ...entry } = useCities(getConfigs('DEFAULT_COUNTRY'));
  if (!data.length) return <LoadState isPage entry={entry} failed={messages.failed} empty={messages.none} />;
  // The popular cities are simply the first ones in data, so the order of that list decides on
  // them. They appear again below, because each CityListing filters the full list by its country.
  return (
    <>
      <CitySearch
        cities={data}
        placeholder={messages.searchPlaceholder}
        showCancel={false}
        onPress={choose}
        onSearch={onSearch}
      />
      <WidgetSection heading={messages.popularCities}>
        <View style={styles.tiles}>
          {data.slice(0, Number(getConfigs('FEATURED_CITY_LENGTH')) || POPULAR).map((city) => (
            <CityTile key={cityKey(city)} city={city} onPress={choose} style={styles.tile} />
          ))}
        </View>
      </WidgetSection>
      {getCountries(data).map(({ country }) => (
        <CityListing
          key={country}
          country={country}
          cities={data.filter((city) => city.country === country)}
          onPress={choose}
        />
      ))}
    </>
  );
}

/**
 * The tiles are as wide as those of CityListing, so that both grids line up: the screen less three
 * gaps, halved.
 */
const useStyles = themed(() => ({
  screen: { flex: 1 },
  content: { paddingTop: Metrics.headerHeight, paddingBottom: Metrics.space3x }, // clear of the back button
  heading: { margin: Metrics.space2x, fontSize: textSize.display, lineHeight: 34, fontWeight: '600' },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: Metrics.space2x, paddingHorizontal: Metrics.space2x },
  tile: { width: (Metrics.screenWidth - 3 * Metrics.space2x) / 2, height: 140 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: 'white' },
}));
