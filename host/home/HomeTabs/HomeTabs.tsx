/*
 * Holds the contact, home and products tabs side by side, with the drawer around them. One reducer
 * owns the tab index and the drawer state; swipes and arrow presses both end in `changeTab`, and
 * the home tab and the drawer report back through `setShowDrawer`. `useMovement` tells when the
 * tabs have settled, and from then on the pages beside the current one are put out of reach. The
 * neighbours and some pictures are loaded ahead after a short wait.
 */
import { type ComponentType, useEffect, useReducer, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { TabView } from 'react-native-tab-view';
import { preloadPictures } from '../../../platform/preloadPictures';
import { ScreenBoundary } from '../../../platform/ScreenBoundary';
import { clipped, outOfReach } from '../../../platform/screen/outOfReach';
import { focusHeading } from '../../../platform/screen/pageFocus';
import { isMotionReduced } from '../../../platform/screen/reducedMotion';
import { images } from '../../images';
import { metrics } from '../../kit/metrics';
import { useTurningPages } from '../../kit/ownSwipe';
import { LoadFailed } from '../../shell/navigation/LoadFailed';
import { routes } from '../../shell/navigation/routes';
import type { ScreenProps } from '../../shell/navigation/types';
import { Drawer } from '../Drawer/Drawer';
import { menuPictures } from '../Drawer/menuItems';
import { HomeScreen } from './HomeScreen';

/**
 * These must match the order of `tabs`. `HomeScreen` passes 0 and 2 as plain numbers, so a new
 * order has to be carried over there as well.
 */
const CONTACT = 0;
const HOME = 1;
const PRODUCTS = 2;

const tabs = [{ key: 'contact' }, { key: 'home' }, { key: 'products' }];

export type TabState = { showDrawer: boolean; index: number };
type Action = { type: 'CHANGE_TAB'; payload: number } | { type: 'TOGGLE_DRAWER'; payload: boolean };

const reduce = (state: TabState, { type, payload }: Action): TabState =>
  type === 'CHANGE_TAB' ? { ...state, index: payload } : { ...state, showDrawer: payload };

/**
 * An index without a tab falls back to home: 5 finds nothing in `tabs` and becomes 1.
 */
const firstState = ({ index = HOME, showDrawer = false }: Partial<TabState> = {}): TabState => ({
  index: tabs[index] ? index : HOME,
  showDrawer: Boolean(showDrawer),
});

// The neighbours are routes of their own as well: as a tab, back leads to the home tab.
type TabProps = ScreenProps & { isActive: boolean; onBackPress: () => void };
/**
 * The cast merely tells the compiler that the screen takes the extra tab props; nothing checks it
 * at run time.
 */
const ContactTab = routes.contactUs.screen as ComponentType<TabProps>;
const ProductsTab = routes.products.screen as ComponentType<TabProps>;

/** The app's main screen: contact, home and products side by side, with the side menu around them. */
export default function HomeTabs({ navigation, route }: ScreenProps<TabState>) {
  // The route's params count for the first state alone. Params that change later do not move the
  // tabs or the drawer.
  const [{ showDrawer, index }, dispatch] = useReducer(reduce, route.params, firstState);
  const { isMoving, hold, release } = useMovement();
  const turning = useTurningPages();
  // Waits two seconds after mounting before it loads anything ahead, and drops the plan if the
  // screen goes away sooner.
  useEffect(() => {
    const quiet = setTimeout(() => {
      void routes.contactUs.screen.preload();
      void routes.products.screen.preload();
      preloadPictures([...menuPictures, 'error' as const].map((title) => images[title]));
    }, 2000);
    return () => clearTimeout(quiet);
  }, []);
  // `release` comes first, so that the neighbours count as in sight while the pager slides to the
  // new index.
  const changeTab = (payload: number) => {
    release();
    dispatch({ type: 'CHANGE_TAB', payload });
    focusHeading();
  };
  const setShowDrawer = (payload: boolean) => dispatch({ type: 'TOGGLE_DRAWER', payload });
  const neighbour = { navigation, onBackPress: () => changeTab(HOME) };

  // Looked up by tab key. The values are functions, so a page's element is created just when the
  // pager renders that scene.
  const scenes: Record<string, () => React.ReactNode> = {
    contact: () => <ContactTab {...neighbour} route={{ name: 'contactUs' }} isActive={index === CONTACT} />,
    home: () => (
      <HomeScreen
        navigation={navigation}
        isActive={index === HOME}
        showDrawer={showDrawer}
        setShowDrawer={setShowDrawer}
        changeTab={changeTab}
      />
    ),
    products: () => <ProductsTab {...neighbour} route={{ name: 'products' }} isActive={index === PRODUCTS} />,
  };
  // If a neighbour fails to load, its failure page gets the handler that leads back to home; the
  // home tab has no such way back. Swiping between tabs is off while the drawer shows.
  return (
    <Drawer navigation={navigation} show={showDrawer} onExit={() => setShowDrawer(false)}>
      <turning.Strips value={turning.hold}>
        <TabView
          navigationState={{ index, routes: tabs }}
          renderScene={({ route: tab }) => (
            <View style={[styles.page, !isMoving && tab !== tabs[index] && outOfReach]} {...turning.page}>
              <ScreenBoundary
                fallback={(retry) => <LoadFailed onRetry={retry} {...(tab.key !== 'home' && neighbour)} />}
              >
                {scenes[tab.key]?.()}
              </ScreenBoundary>
            </View>
          )}
          renderTabBar={() => null}
          renderLazyPlaceholder={() => <View />}
          onIndexChange={changeTab}
          onSwipeStart={hold}
          onSwipeEnd={release}
          initialLayout={{ width: metrics.screenWidth }}
          animationEnabled={!isMotionReduced()}
          swipeEnabled={!showDrawer && turning.canTurn}
          // By default the pager also takes the focus from a page that has just been opened over the tabs.
          keyboardDismissMode="on-drag"
          lazy
          style={clipped}
        />
      </turning.Strips>
    </Drawer>
  );
}

/**
 * In milliseconds, counted from the latest release.
 */
const SETTLED_AFTER = 1200;

/** While the tabs move, or soon may, their neighbours are in sight. */
function useMovement() {
  const [isMoving, setIsMoving] = useState(false);
  const settling = useRef<ReturnType<typeof setTimeout>>(undefined);
  // Drops a pending timer, or a new swipe begun soon after the last would lose its neighbours
  // halfway.
  const hold = () => {
    clearTimeout(settling.current);
    setIsMoving(true);
  };
  // Calling `hold` first leaves at most one timer running. With releases at 0 and 500 ms, the tabs
  // count as settled at 1700 ms, not at 1200.
  const release = () => {
    hold();
    settling.current = setTimeout(setIsMoving, SETTLED_AFTER, false);
  };
  // Keeps the timer from setting state after the tabs have gone.
  useEffect(() => () => clearTimeout(settling.current), []);
  return { isMoving, hold, release };
}

const styles = StyleSheet.create({ page: { flex: 1 } });
