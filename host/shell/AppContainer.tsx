import { useEffect, useMemo, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { RouteParams } from '../../platform/routeTable';
import { useAuthentication, useSessionEnd } from '../account/authentication';
import { useReopenedArea } from '../home/dealsLauncher';
import { useAppConfigs } from './appConfigs';
import { config } from './config';
import { LanguageProvider, translationMessages } from './language';
import { takafulMessages } from './language/takafulMessages';
import { NoNetworkThumb } from './NoNetworkThumb';
import { AppNavigator } from './navigation/AppNavigator';
import { deepLinkingHandler } from './navigation/deepLinks';
import { type RouteName, routes } from './navigation/routes';
import { useNetworkInformation } from './network';
import { useNotificationToken } from './notificationToken';
import { type AppType, useFamily, useUserPreferences } from './preferences';
import { belongsTo, useUserInformation } from './userInformation';

/** All other screens come in one piece, once the first one is settled. */
const PRELOAD_AFTER = 3000;

type FirstRoute = { name: RouteName; params: RouteParams };

async function firstRouteFor(appType?: AppType): Promise<FirstRoute> {
  if (!appType) return { name: 'preference', params: {} };
  const target = await deepLinkingHandler().catch(() => null);
  return target ? { name: target.routeName, params: target.params } : { name: config.initialRouteName, params: {} };
}

function Boot() {
  const { checked } = useUserPreferences();
  const { type: appType, setAppType } = useFamily();
  const { data: rememberedDetails, clear: clearUserInformation } = useUserInformation();
  useAppConfigs();
  const { currentUser, localChecked, userChecked, signedOut } = useAuthentication();
  useSessionEnd();
  const { submit: submitToken, removeToken } = useNotificationToken();

  const [firstRoute, setFirstRoute] = useState<FirstRoute | null>(null);
  const choosing = useRef(false);
  const preloading = useRef<ReturnType<typeof setTimeout>>(undefined);
  useEffect(() => () => clearTimeout(preloading.current), []);
  useEffect(() => {
    if (!checked || choosing.current) return;
    choosing.current = true;
    const choose = async () => {
      const route = await firstRouteFor(appType);
      // Loaded while the stored sign-in is read, so that the splash gives way to a page and not to another wait.
      await routes[route.name].screen.preload();
      setFirstRoute(route);
      await routes.home.screen.preload(); // whoever starts elsewhere comes there next
      preloading.current = setTimeout(routes.signIn.screen.preload, PRELOAD_AFTER);
    };
    void choose();
  }, [checked, appType]);

  const isStarted = Boolean(firstRoute && localChecked);
  useReopenedArea(isStarted);

  const userId = currentUser?.userId;
  const lastUserId = useRef<string>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows the signed-in customer alone
  useEffect(() => {
    if (userId) submitToken(userId);
    // Also when nothing was registered in this run: an earlier one may have done it.
    else if (lastUserId.current) removeToken();
    lastUserId.current = userId;
  }, [userId]);

  const isRead = checked && userChecked;
  const derivedFor = useRef<string>(undefined);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a family chosen by hand must not be derived again
  useEffect(() => {
    if (!isRead) return;
    // The record changes with each notification that is read; only other policies than the stored ones count here.
    const { conventionalCount, islamicCount, conventionalProposalCount, islamicProposalCount } =
      currentUser?.status ?? {};
    const counts = [conventionalCount, islamicCount, conventionalProposalCount, islamicProposalCount];
    const holder = JSON.stringify([userId, counts]);
    if (appType) setAppType(appType, currentUser, { isStart: derivedFor.current !== holder });
    derivedFor.current = holder;
  }, [isRead, currentUser]);

  // Somebody else may sign in without a sign-out before: a sign-in that is not kept ends with the app.
  const ofAnother = Boolean(userId && rememberedDetails?.userId && !belongsTo(rememberedDetails, userId));
  useEffect(() => {
    if (signedOut || ofAnother) clearUserInformation();
  }, [signedOut, ofAnother, clearUserInformation]);

  if (!firstRoute || !localChecked) return null;
  return <AppNavigator initialRouteName={firstRoute.name} initialRouteParams={firstRoute.params} />;
}

/** Starts what must run from the first moment, chooses the first route and the texts, and shows the navigator. */
export function AppContainer() {
  const { isConnected } = useNetworkInformation();
  const { isTakaful } = useFamily();
  const messages = useMemo(
    () => (isTakaful ? { en: { ...translationMessages.en, ...takafulMessages.en } } : translationMessages),
    [isTakaful],
  );
  return (
    <LanguageProvider messages={messages}>
      <View style={styles.app}>
        <Boot />
      </View>
      {isConnected !== true && <NoNetworkThumb />}
    </LanguageProvider>
  );
}

const styles = StyleSheet.create({ app: { flex: 1 } });
