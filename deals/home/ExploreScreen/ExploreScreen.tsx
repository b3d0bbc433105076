/*
 * Lays out the home of the chosen city as one scrolling page: search, shortcuts, banners,
 * categories, recent deals, cards and links. The screen itself loads just the location and the
 * categories; the other widgets get the navigation and find their own content. Presses on the page
 * mostly lead to other screens through goTo, with the camera button floating over the content in
 * the footer.
 */
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { useHoldPresses } from '../../../platform/screen/PressGuard';
import { ReferralsWidget } from '../../common/banners/ReferralsWidget';
import { AssociationsWidget } from '../../common/cards/AssociationsWidget';
import { useCategories } from '../../common/categories';
import { CategoryWidget } from '../../common/categories/CategoryWidget';
import { CustomerSupportLink } from '../../common/deals/CustomerSupportLink';
import { CityTitle } from '../../kit/CityTitle';
import { HeaderTail } from '../../kit/HeaderTail';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { SearchBar } from '../../kit/SearchBar';
import { useTemplate } from '../../kit/templateLoader';
import { themed } from '../../kit/theme';
import { useCurrentLocation } from '../../shell/location';
import { goTo, type ScreenProps } from '../../shell/navigation/types';
import { CampaignWidget } from './CampaignWidget';
import { ExploreShortcuts } from './ExploreShortcuts';
import { PoweredByFooter, PreferencesLink, RedemptionListLink } from './links';
import { RecentAssociatedDealsWidget } from './RecentAssociatedDealsWidget';
import { SliderWidget } from './SliderWidget';
import { getShortcuts } from './shortcuts';
import { ZelmoEyesButton } from './ZelmoEyesButton';

const messages = messagesOf('app.screens.ExploreScreen', {
  searchPlaceholder: 'Search best discounts here',
  associationHeading: 'Our Cards',
});

/** The home of a city: ways to its places, and what is new there. Each part knows whether it has something to show. */
export function ExploreScreen({ navigation }: ScreenProps) {
  const styles = useStyles();
  const { city } = useCurrentLocation();
  // Loaded here and spread into CategoryWidget as its props, so the names that this hook returns
  // have to fit that widget.
  const categories = useCategories();
  // Called whenever the banner block is laid out, which happens when one of the banners appears or
  // changes height. A tap meant for what stood there before is then held back and doesn't open
  // what has moved under the finger.
  const holdPresses = useHoldPresses();
  // This template has a white header, on which a white pill wouldn't show, so the city's name goes
  // without one.
  const isDovrin = useTemplate('screen') === 'dovrin';
  // Before a city is known its title is empty but can still be pressed to choose one. HeaderTail
  // is 116 high if there are shortcuts, and 40 if not. A category at index 2 opens page 3 of the
  // listing, as page 0 is taken. The footer's view has box-none, so touches beside the camera
  // button reach the page beneath.
  return (
    <Screen
      testID="exploreScreen"
      navigation={navigation}
      headerThreshold={0}
      contentContainerStyle={styles.content}
      title={({ style }) => (
        <CityTitle
          isPill={!isDovrin} // whose header is as white as the pill
          text={city ?? ''}
          style={style}
          onPress={() => goTo(navigation, 'locations', {})}
        />
      )}
      footer={
        <View pointerEvents="box-none" style={styles.camera}>
          <ZelmoEyesButton navigation={navigation} isWrapped />
        </View>
      }
    >
      <HeaderTail height={getShortcuts().length ? 116 : 40} />
      <View style={styles.search}>
        <SearchBar placeholder={messages.searchPlaceholder} onPress={() => goTo(navigation, 'search')} />
      </View>
      <ExploreShortcuts navigation={navigation} />
      {/* Banners come late and push the rest down, perhaps just under a finger. */}
      <View onLayout={holdPresses}>
        <SliderWidget navigation={navigation} />
        <ReferralsWidget navigation={navigation} screen="home" name="exploreBanners" />
        <CampaignWidget navigation={navigation} />
      </View>
      <CategoryWidget
        {...categories}
        onPress={({ id, name }, index) =>
          goTo(navigation, 'entityListing', {
            categoryId: id,
            categoryName: name,
            source: 'CATEGORY_LIST',
            initialPage: index + 1, // "All" comes first in the listing
          })
        }
      />
      <RecentAssociatedDealsWidget navigation={navigation} />
      <AssociationsWidget navigation={navigation} heading={messages.associationHeading} />
      <RedemptionListLink onPress={() => goTo(navigation, 'userRedemptions', {})} />
      <PreferencesLink onPress={() => goTo(navigation, 'userPreferences', {})} />
      <CustomerSupportLink />
      <PoweredByFooter />
    </Screen>
  );
}

/**
 * The bottom padding leaves room below the last link, so that it can be scrolled clear of the
 * camera button floating over the page. Both that padding and the button's margin add
 * bottomSpacing, so they move together. With flexGrow the white background fills the screen even
 * when few widgets have something to show.
 */
const useStyles = themed((colors) => ({
  content: {
    flexGrow: 1,
    paddingTop: Metrics.headerHeight,
    paddingBottom: 75 + Metrics.bottomSpacing,
    backgroundColor: colors.white,
  },
  search: { paddingHorizontal: Metrics.space2x, paddingTop: Metrics.space1x, paddingBottom: Metrics.space3x },
  camera: {
    alignSelf: 'flex-end',
    marginRight: Metrics.space4x,
    marginBottom: 36 + Metrics.bottomSpacing,
  },
}));
