import * as SplashScreen from 'expo-splash-screen';

// Neither call fails towards its caller: a splash screen already gone is no fault.

/** Keeps the splash screen until `hideSplash`; call it before anything is drawn. */
export async function holdSplash(): Promise<void> {
  await SplashScreen.preventAutoHideAsync().catch(() => {});
}

export async function hideSplash(): Promise<void> {
  await SplashScreen.hideAsync().catch(() => {});
}
