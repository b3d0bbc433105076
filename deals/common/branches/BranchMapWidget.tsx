/*
 * Shows where a branch is: a map with one pin, and the address below it. Each part depends on the
 * record, so a branch without a position keeps only its address, which then cannot be pressed. A
 * timer started on mount lets the map in, while a holder of fixed height keeps its place.
 */
import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { PinMap } from '../../../platform/PinMap';
import { hasPosition, type PinMapProps } from '../../../platform/PinMap/types';
import { Metrics } from '../../kit/metrics';
import { Text, textSize } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { themed, usePalette, useRemoteImage } from '../../kit/theme';
import type { BranchRecord } from './record';

const PAUSE_MS = 1000;
const DELTA = 0.05;

type Props = Pick<PinMapProps, 'pinImage' | 'isPinBare'> & {
  branch: BranchRecord;
  /** Address of the logo that the branch's pin shows. */
  image?: string;
  /**
   * Called without arguments, and only for a branch with a position.
   */
  onAddressPress: () => void;
};

/** A branch on a small map over its address. The map comes a moment later, so that the screen shows at once. */
export function BranchMapWidget({ branch, image, pinImage, isPinBare, onAddressPress }: Props) {
  const styles = useStyles();
  const { mapMarkerBackground } = usePalette();
  const marker = useRemoteImage('mapMarker');
  const [isReady, setIsReady] = useState(false);
  // Runs once for each mount, so a later change of branch updates the map without another pause.
  // The cleanup keeps the timer from firing after the widget has gone.
  useEffect(() => {
    const timer = setTimeout(() => setIsReady(true), PAUSE_MS);
    return () => clearTimeout(timer);
  }, []);
  const { id, name, address, latitude, longitude } = branch;
  const isKnown = hasPosition(branch);
  // The holder takes its height of 204 before the map is there, so the address does not jump when
  // it appears.
  return (
    <View>
      {isKnown && (
        <View style={styles.holder}>
          {isReady && (
            <PinMap
              region={{ latitude, longitude, latitudeDelta: DELTA, longitudeDelta: DELTA, zoom: 13.5 }}
              pins={[{ id: String(id), latitude, longitude, title: name, image, selected: true }]}
              pinColor={mapMarkerBackground}
              pinImage={pinImage || marker}
              isPinBare={isPinBare}
              style={styles.map}
            />
          )}
        </View>
      )}
      {address ? (
        <Touchable disabled={!isKnown} onPress={onAddressPress} style={styles.address}>
          <Text style={styles.text}>{address}</Text>
        </Touchable>
      ) : null}
    </View>
  );
}

const useStyles = themed((colors) => ({
  holder: { height: 204, backgroundColor: colors.primary1Color },
  map: { height: 200 },
  address: { minHeight: 44, justifyContent: 'center', padding: Metrics.space2x },
  text: { textAlign: 'center', fontSize: textSize.text, lineHeight: 22, fontWeight: '700', color: colors.textBlack },
}));
