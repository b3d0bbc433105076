import { StyleSheet } from 'react-native';
import { type OverlayProps, Overlay as PlainOverlay } from '../../platform/Overlay';
import { colors } from './colors';
import { elevation } from './elevation';
import { metrics } from './metrics';

/** A white panel in the middle of the screen over a dark backdrop. */
export const Overlay = ({ style, ...props }: Omit<OverlayProps, 'backdropStyle'>) => (
  <PlainOverlay {...props} style={[styles.panel, style]} backdropStyle={styles.backdrop} />
);

const styles = StyleSheet.create({
  backdrop: { backgroundColor: colors.overlayBlack },
  panel: { borderRadius: metrics.radius3x, backgroundColor: colors.white, ...elevation(4) },
});
