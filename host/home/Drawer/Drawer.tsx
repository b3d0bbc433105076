/*
 * Shows the side menu on the left and moves the wrapped page aside while it is open. One animated
 * value, `position`, runs from 0 (closed) to 1 (open) and drives the menu's opacity and the page's
 * scale, shift and corners. The parent owns `show`, and the drawer asks to be closed through
 * `onExit`. A local `isDrawn` keeps the menu mounted until the closing movement has ended. An
 * ordinary row closes the drawer before it navigates, whereas signing out closes it on success.
 */
import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Animated, ScrollView, StatusBar, StyleSheet, View } from 'react-native';
import { animate } from '../../../platform/animate';
import { showAlert } from '../../../platform/dialog/alert';
import { clipped, offLimits } from '../../../platform/screen/outOfReach';
import { useInnerFocus } from '../../../platform/screen/pageFocus';
import { useAuthentication } from '../../account/authentication';
import { useFingerPrint } from '../../account/fingerPrint';
import { colors } from '../../kit/colors';
import { elevation } from '../../kit/elevation';
import { metrics } from '../../kit/metrics';
import { useAppConfigs } from '../../shell/appConfigs';
import { config } from '../../shell/config';
import { goTo, type Navigation } from '../../shell/navigation/types';
import { familySection, useFamily } from '../../shell/preferences';
import { logEvent } from '../../shell/telemetry';
import { useDealsLauncher } from '../dealsLauncher';
import { DrawerCloser } from './DrawerCloser';
import { DrawerMenuItem } from './DrawerMenuItem';
import * as menu from './menuItems';
import { useSignOut } from './useSignOut';

const SHRUNK = 0.65;
/**
 * Measured before scaling: `scale` precedes `translateX` in the transform, so the page really
 * moves by `SHIFT * SHRUNK`. On a screen 400 wide that is 320 * 0.65 = 208. Shrinking about the
 * centre frees another 400 * 0.175 = 70, so the page's left edge stands at 278.
 */
const SHIFT = 0.8 * metrics.screenWidth;

type Props = { navigation: Navigation; show: boolean; onExit: () => void; children: ReactNode };

/** The side menu; what it wraps shrinks and moves aside while the menu shows. */
export function Drawer({ navigation, show, onExit, children }: Props) {
  const { isLoggedIn } = useAuthentication();
  // Kept here and not in `Menu`, which unmounts when the drawer has closed.
  const signOut = useSignOut(onExit);
  // Starts at its end value, so a drawer that is mounted open does not slide in.
  const position = useRef(new Animated.Value(show ? 1 : 0)).current;
  const [isDrawn, setIsDrawn] = useState(show);
  const menuFrame = useRef<View>(null);
  useInnerFocus(menuFrame, show);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a sign-in or sign-out settles the drawer anew
  useEffect(() => {
    // `show` alone already mounts the menu; the flag is set now so that the menu stays once `show`
    // turns false.
    if (show) setIsDrawn(true);
    const move = animate(position, show ? 1 : 0, 300);
    move.start(({ finished }) => {
      // A movement that was stopped reports `finished` as false. Going on would set the status
      // bar, and perhaps unmount the menu, for a state that has already been left.
      if (!finished) return;
      StatusBar.setBarStyle(show ? 'dark-content' : 'light-content', true);
      if (!show) setIsDrawn(false);
    });
    // Runs when `show` or the sign-in state changes and on unmount, so two movements never drive
    // `position` at once.
    return () => move.stop();
  }, [show, isLoggedIn]);

  const between = (closed: number, open: number) =>
    position.interpolate({ inputRange: [0, 1], outputRange: [closed, open], extrapolate: 'clamp' });
  const content = {
    transform: [{ scale: between(1, SHRUNK) }, { translateX: between(0, SHIFT) }],
    borderRadius: between(0, metrics.radius3x),
  };
  return (
    <View style={[styles.frame, clipped]}>
      {(show || isDrawn) && (
        <Animated.View ref={menuFrame} style={[styles.menu, { opacity: position }]}>
          <Menu navigation={navigation} onExit={onExit} {...signOut} />
        </Animated.View>
      )}
      <Animated.View style={[styles.content, isDrawn && clipped, show && styles.lifted, content]}>
        <View style={styles.content} {...offLimits(show)}>
          {children}
        </View>
        {show && <DrawerCloser onClose={onExit} />}
      </Animated.View>
    </View>
  );
}

type MenuProps = Pick<Props, 'navigation' | 'onExit'> & ReturnType<typeof useSignOut>;

function Menu({ navigation, onExit, signOut, isSigningOut }: MenuProps) {
  const { isLoggedIn } = useAuthentication();
  const { startDeals } = useDealsLauncher();
  const { data } = useAppConfigs();
  const { fingerPrintSupport } = useFingerPrint();
  const { type: appType, isVantor, isActiveVantor } = useFamily();
  // Until the settings arrive, or when they hold no list, 'report' is hidden. An empty list is
  // kept by `??` and hides nothing. The list reaches just the sorted rows, so sign-in, register
  // and the card cannot be hidden through it.
  const hidden = data?.[familySection(appType)]?.drawerBlackList ?? ['report'];

  // 'rewards' has no route and starts the deals area by its id. Any other row without a route
  // would merely close the drawer and log the click.
  const press = ({ id, route }: menu.MenuItem) => {
    onExit();
    logEvent('MENU_CLICK', { item: id });
    if (id === 'rewards') startDeals();
    else if (route) goTo(navigation, route.name, route.params);
  };
  // Stands in for `press` when the card is inactive, so the drawer stays open and no 'MENU_CLICK'
  // is logged.
  const explainInactiveCard = () =>
    showAlert(
      'Alert!',
      `Your VANTOR status is inactive. \nTo avail the discounts, please activate your Policy(s).\nCall: ${config.VANTOR_HOTLINE} for details.`,
      [{ text: 'Ok' }],
      { cancelable: true },
    );

  return (
    <>
      <View style={styles.statusBar} />
      <ScrollView contentContainerStyle={styles.rows} showsVerticalScrollIndicator={false}>
        {isLoggedIn ? (
          <DrawerMenuItem item={menu.signOut} onPress={signOut} isBusy={isSigningOut} />
        ) : (
          <DrawerMenuItem item={menu.signIn} onPress={press} />
        )}
        <View style={styles.separator} />
        {isVantor && <DrawerMenuItem item={menu.vantorCard} onPress={isActiveVantor ? press : explainInactiveCard} />}
        {menu.sortedMenuItems(isLoggedIn).map((item) => (
          <DrawerMenuItem key={item.id} item={item} onPress={press} isLoggedIn={isLoggedIn} blackListItem={hidden} />
        ))}
        <View style={styles.separator} />
        {isLoggedIn && <DrawerMenuItem item={menu.changePassword} onPress={press} />}
        {isLoggedIn && fingerPrintSupport && <DrawerMenuItem item={menu.enableFingerPrint} onPress={press} />}
        {!isLoggedIn && <DrawerMenuItem item={menu.register} onPress={press} />}
      </ScrollView>
    </>
  );
}

const styles = StyleSheet.create({
  frame: { flex: 1, backgroundColor: colors.white },
  menu: {
    position: 'absolute',
    top: 0,
    bottom: 0,
    left: 0,
    // The width that the shrunken page beside the menu leaves free.
    width: metrics.screenWidth * (0.5 - SHRUNK / 2) + SHIFT * SHRUNK - metrics.space1x,
  },
  statusBar: { height: metrics.statusBarHeight, backgroundColor: colors.white },
  rows: { paddingHorizontal: metrics.space2x, paddingVertical: metrics.space2x },
  separator: { height: 1, marginVertical: metrics.space1x, backgroundColor: colors.primary2Color },
  content: { flex: 1 },
  lifted: { backgroundColor: colors.white, ...elevation(5) },
});
