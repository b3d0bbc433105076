/*
 * Shows the two insurance families side by side and hands the chosen one to useFamilyChange, with
 * a callback that starts afresh from home. The same screen serves the first start, where it has no
 * way back, and a later change, where the sustain parameter adds one. It also takes the splash
 * away, since it can be the first page of the app. The signed-in customer only affects the look:
 * the backdrop and whether a welcome is shown.
 */
import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';
import { useIntl } from 'react-intl';
import { ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { hideSplash } from '../../../platform/splash';
import { useCurrentUser } from '../../account/authentication';
import { Button } from '../../kit/Button';
import { CloseButton } from '../../kit/CloseButton';
import { colors } from '../../kit/colors';
import { FadeIn } from '../../kit/FadeIn';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Image } from '../../kit/Image';
import { metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { type ScreenProps, startFrom } from '../navigation/types';
import type { AppType } from '../preferences';
import { useFamilyChange } from '../preferences/useFamilyChange';

const messages = messagesOf('app.screens.AppPreferenceScreen', {
  header: 'Welcome,',
  headerPitch: 'Please select your preference',
  selectLabel: 'Enter',
  enterVarnelLife: 'Enter Varnel Life',
  enterSorvani: 'Enter Sorvani Takaful',
});

/**
 * Both buttons show the same "Enter", so the name is what tells them apart for a screen reader.
 * The order here is the order on the screen, with a separator before every entry but the first.
 */
const families = [
  { appType: 'conventional', logo: 'varnelLifeLogo', name: messages.enterVarnelLife },
  { appType: 'islamic', logo: 'sorvaniLogo', name: messages.enterSorvani },
] as const;

/** Asks which insurance family the app shall serve. */
export default function AppPreferenceScreen({ navigation, route }: ScreenProps<{ sustain: boolean }>) {
  const changeFamily = useFamilyChange(navigation);
  const user = useCurrentUser();
  // Without a status both cards are undefined, and the plain splash backdrop is used.
  const { islamic, conventional } = user.status?.vantor ?? {};
  const holdsBothCards = Boolean(islamic && conventional);
  // Missing parameters count as false. When true, the screen gets its navigation and a close
  // button that goes back.
  const sustain = Boolean(route.params?.sustain);
  // React Native merges the status bars of all mounted screens, and this one may stay mounted
  // below another. Drawing its bar only while focused keeps the dark icons from lasting there.
  const isFocused = useIsFocused();
  const intl = useIntl();

  useEffect(() => {
    // The splash stays 200 ms longer, so the page is drawn beneath it first. Leaving earlier
    // cancels the timer.
    const splash = setTimeout(hideSplash, 200);
    return () => clearTimeout(splash);
  }, []);

  // Back doesn't ask again.
  const choose = (appType: AppType) => changeFamily(appType, () => startFrom(navigation, { name: 'home' }));

  // The backdrop lies outside the scroll view, so it stays in place while the choice scrolls over
  // it on a small display.
  return (
    <Screen
      testID="appPreferenceScreen"
      navigation={sustain ? navigation : undefined}
      showHeaderActions={false}
      showHeaderBackground={false}
      showFooter={false}
      useScrollView={false}
    >
      {isFocused && <StatusBar animated barStyle="dark-content" />}
      <Image
        title={holdsBothCards ? 'vantorBackground' : 'splashBackground'}
        contentFit="cover"
        style={styles.backdrop}
      />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.sky} />
        <FadeIn duration={400} style={styles.centre}>
          <View>
            {!user.name && <FormattedMessage {...messages.header} style={styles.welcome} />}
            <FormattedMessage {...messages.headerPitch} accessibilityRole="header" style={styles.pitch} />
          </View>
          <View style={styles.families}>
            {families.map(({ appType, logo, name }, index) => [
              index > 0 && <Image key="separator" title="separator" style={styles.separator} />,
              <View key={appType} style={styles.family}>
                <Image title={logo} style={styles.logo} />
                <Button
                  label={messages.selectLabel}
                  icon="arrow-right"
                  trailingIcon
                  themeOverride={false}
                  accessibilityLabel={intl.formatMessage(name)}
                  onPress={() => choose(appType)}
                />
              </View>,
            ])}
          </View>
        </FadeIn>
        <View style={styles.hills}>
          {sustain && (
            <View style={styles.close}>
              <CloseButton onPress={() => navigation.goBack()} />
            </View>
          )}
        </View>
      </ScrollView>
    </Screen>
  );
}

/**
 * The sky and the hills share the height left over as 1 to 2: without a close button, 300 spare
 * points become 100 above the choice and 200 below. With none to spare, the page scrolls.
 */
const styles = StyleSheet.create({
  backdrop: { position: 'absolute', top: 0, left: 0, width: '100%', height: '100%' },
  page: { flexGrow: 1 },
  // The choice stands clear of the backdrop's hills, as far as there is room.
  sky: { flexGrow: 1 },
  hills: { flexGrow: 2, justifyContent: 'flex-end' },
  close: { marginBottom: metrics.space6x },
  centre: { gap: metrics.space6x, padding: metrics.space3x },
  welcome: { fontSize: 32, fontWeight: '300', textAlign: 'center', color: colors.textBlack },
  pitch: { fontSize: metrics.fontHeading, textAlign: 'center', color: colors.textGrey, marginTop: metrics.space1x },
  families: { flexDirection: 'row', alignItems: 'center', justifyContent: 'center', gap: metrics.space1x },
  family: { flex: 1, maxWidth: 200, gap: metrics.space2x },
  logo: { height: 120, width: '100%' },
  separator: { width: 12, height: 160 },
});
