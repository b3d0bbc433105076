/*
 * Draws a full cover with a way out to the host, unless some mounted component has asked for the
 * screen to stay readable. Those requests are counted in module state, so a component anywhere in
 * the tree can hold the cover back without a shared parent. The connection itself is not checked
 * here: whoever renders the cover decides when it applies.
 */
import { LinearGradient } from 'expo-linear-gradient';
import { useEffect, useSyncExternalStore } from 'react';
import { StyleSheet } from 'react-native';
import { messagesOf } from '../../platform/messages';
import { exitToHost } from '../shell/exit';
import { Animation } from './Animation';
import { Appear } from './Appear';
import { Button } from './Button';
import { FormattedMessage } from './FormattedMessage';
import { Image } from './Image';
import { Metrics } from './metrics';
import { textSize } from './Text';
import { themed, usePalette } from './theme';

const messages = messagesOf('app.components.NoNetworkThumb', {
  header: 'Oops, your connection seems off...',
  back: 'Go Back',
});

/**
 * A count and not a flag: with two holders, one unmounting takes it from 2 to 1 and the cover
 * still stays away.
 */
let needed = 0;
const listeners = new Set<() => void>();
/**
 * Changes the count first, since the listeners make React read it again at once.
 */
function need(change: number) {
  needed += change;
  for (const listener of listeners) listener();
}
/**
 * Stands outside the component to stay the same function; a new one on each render would make
 * React subscribe anew.
 */
function subscribe(listener: () => void) {
  listeners.add(listener);
  return () => void listeners.delete(listener);
}

/** Keeps the offline cover away while something must stay readable, such as a receipt that is shown at the till. */
export const useReadableOffline = () =>
  useEffect(() => {
    need(1);
    return () => need(-1);
  }, []);

/** Covers the screens while the device is offline. */
export function NoNetworkThumb() {
  const styles = useStyles();
  const isNeeded = useSyncExternalStore(subscribe, () => needed > 0);
  const { white, background1Color } = usePalette();
  if (isNeeded) return null;
  return (
    <Appear style={styles.screen}>
      <LinearGradient
        start={{ x: 0.5, y: 0.5 }}
        end={{ x: 1, y: 1 }}
        colors={[white, background1Color]}
        style={StyleSheet.absoluteFill}
      />
      <Image title="logoThumb" style={styles.logo} />
      <Animation source="noInternet" autoplay loop style={styles.animation} />
      <FormattedMessage {...messages.header} accessibilityRole="alert" style={styles.message} />
      {/* The cover hides every other way out, and not every phone has a back key. */}
      <Button label={messages.back} onPress={() => exitToHost()} />
    </Appear>
  );
}

const useStyles = themed((colors) => ({
  screen: {
    ...StyleSheet.absoluteFill,
    zIndex: 1000,
    elevation: 1000,
    alignItems: 'center',
    justifyContent: 'center',
    gap: Metrics.space4x,
    padding: Metrics.space4x,
  },
  logo: { width: '60%', maxWidth: 320, height: Metrics.screenWidth * 0.3 },
  animation: { width: 120, height: 120 },
  message: { fontSize: textSize.text, fontWeight: '500', textAlign: 'center', color: colors.textBlack },
}));
