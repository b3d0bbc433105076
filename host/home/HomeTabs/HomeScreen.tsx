/*
 * Renders the home tab: a backdrop with shades, the tagline, the main button between two arrows,
 * and a promotion banner. Background, tagline and banner come from the settings for the current
 * product family and audience, or from built-in content. The tab index and the drawer state belong
 * to the parent, so the arrows and the menu icon just call back. It also hides the splash screen
 * once the settings are there.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { hideSplash } from '../../../platform/splash';
import { useAuthentication } from '../../account/authentication';
import { colors } from '../../kit/colors';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { TaggedText } from '../../kit/TaggedText';
import { Touchable } from '../../kit/Touchable';
import { type AppSettings, useAppConfigs } from '../../shell/appConfigs';
import type { Navigation } from '../../shell/navigation/types';
import { type AppType, familySection, useFamily } from '../../shell/preferences';
import { GetStartedButton } from './GetStartedButton';
import { HomeBackdrop } from './HomeBackdrop';
import { PromoBanner } from './PromoBanner';

export const messages = messagesOf('app.screens.HomeScreen', {
  header: 'Varnel Life',
  contact: 'Contact Us',
  products: 'Products',
});

/**
 * Stands in as a whole when an entry is missing. An entry from the server is not completed from it
 * field by field.
 */
const defaultContent = {
  background: '',
  tagline: 'We care for <b>Life</b>, <br/>We care for <b>You</b>',
  promoBanner: '',
};

/**
 * These names are also the keys under which a family's section of the settings holds its content,
 * so they must match what the server sends.
 */
type Audience = 'vantor' | 'nonVantor' | 'public';

/** What the server wants this audience to see, or the app's own content. */
const contentFor = (settings: AppSettings | null, appType: AppType | undefined, audience: Audience) =>
  (appType && settings?.[familySection(appType)]?.[audience]) || defaultContent;

/**
 * `changeTab` takes the index used by `HomeTabs`; the arrows below pass 0 for contact and 2 for
 * products.
 */
type Props = {
  navigation: Navigation;
  isActive: boolean;
  showDrawer: boolean;
  setShowDrawer: (show: boolean) => void;
  changeTab: (index: number) => void;
};

export function HomeScreen({ navigation, isActive, showDrawer, setShowDrawer, changeTab }: Props) {
  const { data } = useAppConfigs();
  const { type: appType, isVantor } = useFamily();
  const auth = useAuthentication();
  // The sign-in state is tested first, so a signed-out user gets 'public' whatever `isVantor`
  // says.
  const audience = !auth.isLoggedIn ? 'public' : isVantor ? 'vantor' : 'nonVantor';
  const { background, tagline, promoBanner } = contentFor(data, appType, audience);

  // While `data` is empty this effect leaves the splash screen up. Once there is data it waits
  // another 200 ms. New data within that time cancels the timer and starts the wait afresh, and
  // leaving the screen cancels it.
  useEffect(() => {
    if (!data) return;
    const splash = setTimeout(hideSplash, 200);
    return () => clearTimeout(splash);
  }, [data]);

  // On a narrow phone, or with the large letters of a phone's settings, its lines would break and run into the picture.
  const { width, fontScale } = useWindowDimensions();
  // The size is capped at 32, which a width of 400 just reaches at font scale 1 (400 / 12.5). A
  // width of 320 gives 25.6, and so does 400 at scale 1.25, where the division offsets the
  // enlargement of text by the system. The line height follows at 1.3 times the size.
  const taglineSize = Math.min(32, width / 12.5 / fontScale);
  // The arrows are bare pictures, so these translated texts are what a screen reader has to
  // announce.
  const contact = useFormattedMessage(messages.contact);
  const products = useFormattedMessage(messages.products);
  return (
    <Screen
      testID="homeScreen"
      navigation={navigation}
      headerTitle={messages.header}
      iconType="menu"
      onMenuIconPress={() => setShowDrawer(!showDrawer)}
      isActive={isActive}
      showDrawer={showDrawer}
      showFooter={false}
      showHeaderBackground={false}
      useScrollView={false}
    >
      <HomeBackdrop uri={background} />
      <LinearGradient
        colors={[colors.overlayBlack, colors.transparentBlack]}
        style={[styles.shade, styles.topShade]}
        pointerEvents="none"
      />
      <LinearGradient
        colors={[colors.transparentBlack, colors.overlayBlack]}
        style={[styles.shade, styles.bottomShade]}
        pointerEvents="none"
      />
      {tagline ? (
        <TaggedText text={tagline} style={[styles.tagline, { fontSize: taglineSize, lineHeight: taglineSize * 1.3 }]} />
      ) : null}
      <View style={styles.space} />
      <View style={styles.controls}>
        <Touchable accessibilityLabel={contact} onPress={() => changeTab(0)} style={styles.arrow}>
          <Image title="arrowLeft" style={styles.arrowPicture} />
        </Touchable>
        <GetStartedButton navigation={navigation} auth={auth} />
        <Touchable accessibilityLabel={products} onPress={() => changeTab(2)} style={styles.arrow}>
          <Image title="arrowRight" style={styles.arrowPicture} />
        </Touchable>
      </View>
      <PromoBanner image={promoBanner} />
    </Screen>
  );
}

/**
 * `space` takes up the free height and so pushes the controls to the bottom. Both shades are
 * positioned absolutely and take no part in that layout.
 */
const styles = StyleSheet.create({
  shade: { position: 'absolute', left: 0, right: 0 },
  topShade: { top: 0, height: metrics.headerHeight * 2 },
  bottomShade: { bottom: 0, height: 240 },
  tagline: {
    marginHorizontal: metrics.space4x,
    marginTop: metrics.space4x,
    fontWeight: '300',
    color: colors.white,
  },
  space: { flex: 1 },
  controls: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: metrics.space1x,
    marginBottom: metrics.space4x + metrics.bottomSpacing,
  },
  arrow: { width: 56, height: 56, alignItems: 'center', justifyContent: 'center' },
  arrowPicture: { width: 32, height: 32 },
});
