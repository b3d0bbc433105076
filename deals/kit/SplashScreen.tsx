import { useEffect } from 'react';
import { StatusBar, View } from 'react-native';
import { hideSplash } from '../../platform/splash';
import { Image } from './Image';
import { themed } from './theme';

/** Stands in while a root can't show its screens yet. */
export function SplashScreen() {
  const styles = useStyles();
  useEffect(() => {
    void hideSplash(); // the splash screen of the app that started the SDK
  }, []);
  return (
    <View testID="splash" style={styles.screen}>
      <StatusBar barStyle="dark-content" />
      <Image title="logoThumb" style={styles.logo} />
    </View>
  );
}

const useStyles = themed((colors) => ({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.splashBackground },
  logo: { width: 160, height: 160 },
}));
