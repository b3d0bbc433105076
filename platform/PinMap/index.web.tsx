/*
 * Draws a plain ground in the caller's style until the map component is there, then hands it the
 * same props.
 */
import { StyleSheet, View } from 'react-native';
import { loadStyles } from '../lateCode/index.web';
import { latePiece, useLatePiece } from '../lateCode/latePiece';
import { GROUND, type PinMapProps } from './types';

export type { PinMapProps, Region } from './types';

// The library is large: this is the one place that asks for it.
const map = latePiece(async () => {
  // Waiting for both keeps the map from being drawn before its stylesheet; if either fails,
  // neither is handed over.
  const [{ LeafletMap }] = await Promise.all([import('./LeafletMap.web'), loadStyles('leaflet')]);
  return LeafletMap;
});

export function PinMap(props: PinMapProps) {
  const { value: Leaflet } = useLatePiece(map);
  return Leaflet ? <Leaflet {...props} /> : <View style={[styles.ground, props.style]} />;
}

const styles = StyleSheet.create({ ground: { flex: 1, backgroundColor: GROUND } });
