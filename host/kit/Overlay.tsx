/*
 * Gives the platform's overlay the app's panel and backdrop, and ties it to the navigation's back
 * handling.
 */
import { NavigationContext } from '@react-navigation/native';
import { useContext } from 'react';
import { StyleSheet } from 'react-native';
import { type OverlayProps, Overlay as PlainOverlay } from '../../platform/dialog/Overlay';
import type { Navigation } from '../shell/navigation/types';
import { useInnerBack } from '../shell/navigation/useInnerBack';
import { colors } from './colors';
import { elevation } from './elevation';
import { metrics } from './metrics';

/** A white panel in the middle of the screen over a dark backdrop. */
export function Overlay({ style, ...props }: Omit<OverlayProps, 'backdropStyle'>) {
  // Read from the context directly, because `useNavigation` throws outside a navigator while this
  // yields undefined.
  const navigation = useContext(NavigationContext);
  // The close handler is passed on just while the overlay is visible, so a hidden one doesn't
  // claim the back action.
  useInnerBack(navigation as unknown as Navigation | undefined, props.visible ? props.onRequestClose : undefined);
  return <PlainOverlay {...props} style={[styles.panel, style]} backdropStyle={styles.backdrop} />;
}

const styles = StyleSheet.create({
  backdrop: { backgroundColor: colors.overlayBlack },
  panel: { borderRadius: metrics.radius3x, backgroundColor: colors.white, ...elevation(4) },
});
