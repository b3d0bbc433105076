/*
 * Draws the bar above the listing: the category tabs, joined in the full headers by a way back and
 * a search button, whose order and ground differ by template. `Tabs` takes the categories, the
 * active index and the handler from the `listing` it is given, so a press on a tab goes straight
 * to `showCategory` and no header keeps state of its own. The compact bar holds the tabs alone.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { StatusBar, View } from 'react-native';
import { BackButton } from '../../kit/BackButton';
import { headerGradientProps } from '../../kit/gradients';
import { Metrics } from '../../kit/metrics';
import { SearchButton } from '../../kit/SearchButton';
import { templateLoader } from '../../kit/templateLoader';
import { themed, usePalette } from '../../kit/theme';
import { CategoryTabs } from './CategoryTabs';
import type { Listing } from './useListing';

type Props = { listing: Listing };
/**
 * Keys into the palette. `Tabs` looks the colours up, so the headers need only name them.
 */
type Ground = 'headerBackground' | 'headerBackgroundDark';

/**
 * `ground` names the colours behind the left and the right end of the tabs. The header with the
 * gradient passes two different names. The flat ones pass one name twice, the same that colours
 * their own background.
 */
function Tabs({ listing, isFlat, ground }: Props & { isFlat?: boolean; ground: [left: Ground, right: Ground] }) {
  const { categories, activeIndex, showCategory } = listing;
  const colors = usePalette();
  return (
    <CategoryTabs
      categories={categories.data}
      activeIndex={activeIndex}
      onPress={showCategory}
      isFlat={isFlat}
      ground={[colors[ground[0]], colors[ground[1]]]}
    />
  );
}

/** The categories between the way back and the search. */
function HeaderDefault({ listing }: Props) {
  const styles = useStyles();
  return (
    <LinearGradient {...headerGradientProps()} style={styles.header}>
      <StatusBar animated barStyle="light-content" />
      <BackButton dark navigation={listing.navigation} />
      <Tabs listing={listing} ground={['headerBackground', 'headerBackgroundDark']} />
      <SearchButton onPress={listing.search} />
    </LinearGradient>
  );
}

function HeaderDovrin({ listing }: Props) {
  const styles = useStyles();
  return (
    <View style={[styles.header, styles.flat]}>
      <StatusBar animated barStyle="light-content" />
      <SearchButton isRound={false} onPress={listing.search} />
      <Tabs listing={listing} isFlat ground={['headerBackground', 'headerBackground']} />
      <BackButton navigation={listing.navigation} color={usePalette().headerForeground} />
    </View>
  );
}

export const EntityListingHeader = templateLoader<Props>('screen', { dovrin: HeaderDovrin }, HeaderDefault);

/** The categories in a bar of their own, below the header that names the city. */
export const CompactHeader = ({ listing }: Props) => (
  <View style={useStyles().compact}>
    <Tabs listing={listing} ground={['headerBackgroundDark', 'headerBackgroundDark']} />
  </View>
);

/**
 * The height of `header` includes its top padding, so the row itself gets what is left below the
 * status bar.
 */
const useStyles = themed((colors) => ({
  header: {
    flexDirection: 'row',
    alignItems: 'center',
    height: Metrics.headerHeight + Metrics.space1x,
    paddingTop: Metrics.statusBarHeight,
    paddingHorizontal: Metrics.space1x / 2,
  },
  flat: { backgroundColor: colors.headerBackground },
  compact: { flexDirection: 'row', height: 60, backgroundColor: colors.headerBackgroundDark },
}));
