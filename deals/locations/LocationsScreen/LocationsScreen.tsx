/*
 * Lets the customer choose a city from the lists or by detecting the device's position, and then
 * leads home. A choice is marked as pending before the location changes, because that change can
 * build the app anew: the newly mounted screen then finds the mark, clears it and goes on by
 * itself. Where the app stays as it is, the end of the detection or the tap itself leads home.
 * `CityLists` loads the cities and derives every list from that one record, while the screen owns
 * the detection and its overlay.
 */
import { useEffect, useRef, useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Overlay } from '../../../platform/dialog/Overlay';
import { CitySearch } from '../../common/cities/CitySearch';
import { DetectCityFooter } from '../../common/cities/DetectCityFooter';
import { LocationErrorWidget } from '../../common/cities/LocationErrorWidget';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { LoadFailure } from '../../kit/LoadFailure';
import { LocationEnabler } from '../../kit/LocationEnabler';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { WidgetSection } from '../../kit/WidgetSection';
import { type City, cities } from '../../shell/cities';
import { type CountriesOrder, cityKey, getCountries, isSameCity, sortByCity } from '../../shell/cities/lists';
import { getConfigs } from '../../shell/configs';
import { useInitialProps } from '../../shell/initialProps';
import { useLocation } from '../../shell/location';
import { pendingChoice } from '../../shell/location/pendingChoice';
import { startAtHome } from '../../shell/navigation/firstRoute';
import type { ScreenProps } from '../../shell/navigation/types';
import { CitiesModal } from './CitiesModal';
import { CityListItem } from './CityListItem';
import { CountriesList } from './CountriesList';
import { type ChooseCity, messages, messagesFor } from './messages';
import { PopularList } from './PopularList';

/**
 * Chooses the city in which everything is shown: by its name, by its picture, by its country or by where the device is.
 */
export function LocationsScreen({ navigation }: ScreenProps) {
  const styles = useStyles();
  const { type = 'deals' } = useInitialProps();
  const texts = messagesFor(type);
  const location = useLocation(type);
  const { data: current, error, fetchingCity } = location;
  // Reported by the search within the lists; it hides the footer for detecting the city.
  const [isSearching, setIsSearching] = useState(false);
  // If the position was refused in an earlier visit, the screen only says so. It doesn't ask the customer again.
  const [isEnablerClosed, setIsEnablerClosed] = useState(Boolean(error));

  const goHome = () => {
    // A detection can end after the customer has moved on to another screen, which a reset of the
    // navigation would tear away.
    if (navigation.isFocused()) startAtHome(navigation, type);
  };
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a screen that opens goes on by itself
  useEffect(() => {
    // Without a city there is nothing to go on with, so the mark stays for a later opening.
    if (!pendingChoice.isOn() || !current.cityUrl) return;
    pendingChoice.end();
    // Opened from another screen, this one stays for a new choice. The pending one may be left from a failed search for
    // the city.
    if (!navigation.canGoBack()) goHome();
  }, []);

  // If the device is in the city already chosen, the app isn't built anew, and this screen itself has to lead home.
  const wasDetecting = useRef(fetchingCity);
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows the detection
  useEffect(() => {
    // Only the step from detecting to done without an error counts. On mount the ref equals
    // `fetchingCity`, so a screen that opens while nothing is being detected does nothing here.
    const hasFound = wasDetecting.current && !fetchingCity && !error;
    // Updated before the early return, so that a failed detection isn't taken for a running one
    // next time.
    wasDetecting.current = fetchingCity;
    if (!hasFound) return;
    pendingChoice.end();
    goHome();
  }, [fetchingCity]);

  const choose = (city: City) => {
    // The city already chosen sets neither the mark nor the location, and the tap merely leads
    // home.
    if (!isSameCity(city, current)) {
      // The mark has to stand before the city is set, or a screen built anew by that change
      // wouldn't know that it should go on.
      pendingChoice.begin();
      location.setCity(city);
    }
    goHome();
  };
  // Serves the footer as well as the retry in the overlay, and so reopens an overlay that was
  // closed before.
  const detect = () => {
    pendingChoice.begin();
    setIsEnablerClosed(false);
    location.setCityFromGeolocation();
  };
  // The overlay is for a running detection and for the two refusals. Any other error shows in the
  // error widget alone.
  const wantsPosition = fetchingCity || error === 'DENIED' || error === 'RESTRICTED';

  return (
    <View style={styles.screen}>
      <Screen
        testID="locationsScreen"
        navigation={navigation}
        headerThreshold={180}
        headerVisibilityThreshold={180}
        contentContainerStyle={styles.content}
      >
        <FormattedMessage {...texts.pitch} accessibilityRole="header" style={styles.pitch} />
        <CityLists type={type} choose={choose} onSearch={setIsSearching} />
      </Screen>
      {!isSearching && !fetchingCity && <DetectCityFooter label={texts.automatically} onPress={detect} />}
      {error ? <LocationErrorWidget error={error} /> : null}
      <Overlay
        visible={wantsPosition && !isEnablerClosed}
        onRequestClose={() => setIsEnablerClosed(true)}
        backdropStyle={styles.backdrop}
      >
        <LocationEnabler
          fetching={fetchingCity}
          error={error}
          data={current}
          isEnabled={false}
          fetch={detect}
          onBackPress={() => setIsEnablerClosed(true)}
        />
      </Overlay>
    </View>
  );
}

type ListsProps = { type: string; choose: ChooseCity; onSearch: (isSearching: boolean) => void };

/**
 * Derives the popular cities, the countries, the remaining cities and the search from a single
 * load, and sends every choice through `choose`.
 */
function CityLists({ type, choose, onSearch }: ListsProps) {
  const styles = useStyles();
  const texts = messagesFor(type);
  const { data, fetching, error, reload } = cities.useRecord({ type, limit: 1000, offset: 0 });
  // Read once, so the split between popular and other cities stays put while this component is
  // mounted.
  const [popularLimit] = useState(() => getConfigs('popularCitiesLimit'));
  // Holds the country whose cities are open in the sheet; undefined closes it.
  const [country, setCountry] = useState<string>();

  // A failed reload leaves cities that are already there in place; only an empty list gives way to
  // the failure.
  if (error && !data.length) return <LoadFailure message={messages.failed} onRetry={reload} />;

  const countries = getCountries(
    data,
    getConfigs<string[]>('featuredCountries'),
    getConfigs<CountriesOrder>('countriesSortBy'),
  );
  // With two or more countries, the cities beyond the popular ones are reached through their
  // country. With a limit of 6 and 10 cities in one country, the first 6 become pictures and the
  // last 4 stand here.
  const others = countries.length < 2 ? sortByCity(data.slice(popularLimit)) : [];
  return (
    <>
      <CitySearch cities={data} placeholder={messages.searchPlaceholder} onPress={choose} onSearch={onSearch} />
      <WidgetSection heading={texts.popularHeading}>
        <PopularList data={data.slice(0, popularLimit)} fetching={fetching} setCity={choose} limit={popularLimit} />
      </WidgetSection>
      {!fetching && countries.length > 1 && (
        <WidgetSection heading={texts.countriesHeading}>
          <CountriesList data={countries} onPress={(one) => setCountry(one.country)} />
        </WidgetSection>
      )}
      {!fetching && others.length > 0 && (
        <WidgetSection heading={texts.otherCitiesHeading}>
          <FlatList
            data={others}
            keyExtractor={cityKey}
            scrollEnabled={false}
            renderItem={({ item }) => <CityListItem data={item} onPress={choose} />}
            style={styles.others}
          />
        </WidgetSection>
      )}
      <CitiesModal
        country={country}
        cities={sortByCity(data.filter((city) => city.country === country))}
        onRequestClose={() => setCountry(undefined)}
        setCity={(city) => {
          // The sheet doesn't close on a tap, and `choose` knows nothing of it.
          setCountry(undefined);
          choose(city);
        }}
      />
    </>
  );
}

const useStyles = themed((colors) => ({
  screen: { flex: 1 },
  // Clear of the back button above and of what floats below.
  content: { paddingTop: Metrics.headerHeight, paddingBottom: Metrics.space3x },
  pitch: { margin: Metrics.space2x, fontSize: textSize.display, lineHeight: 36 },
  others: { marginHorizontal: Metrics.space2x },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.translucentWhite },
}));
