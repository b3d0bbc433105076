import { useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { PinMap } from '../../../../platform/PinMap';
import type { Region } from '../../../../platform/PinMap/types';
import { type EntityRecord, positionOf } from '../../../common/entities/record';
import { usePalette } from '../../../kit/theme';
import type { CurrentLocation } from '../../../shell/location';
import { useListPlace } from '../useListPlace';
import type { ListingViewProps } from '../views';
import { CARDS_HEIGHT, EntityMapCardPager } from './EntityMapCardPager';

const around = (latitude: number, longitude: number, delta: number): Region => ({
  latitude,
  longitude,
  latitudeDelta: delta,
  longitudeDelta: delta,
});

/** The place in front; one without a position leaves the map where it was, at first with the whole city. */
function useRegion(entity: EntityRecord | undefined, { latitude, longitude, latLng }: CurrentLocation) {
  const last = useRef<Region>(undefined);
  const position = entity && positionOf(entity);
  if (position) last.current = around(position.latitude, position.longitude, 0.05);
  if (last.current) return last.current;
  const [lat, long] = latitude && longitude ? [latitude, longitude] : latLng;
  return lat && long ? around(lat, long, 0.5) : undefined;
}

/** The places on a map, and the one in front on a card. */
export function EntityMapView({ listing, result, foot }: ListingViewProps) {
  const { currentLocation, navigate } = listing;
  const { data, fetchMore } = result;
  const { mapMarkerBackground } = usePalette();
  const [index, setIndex] = useListPlace(data);
  const region = useRegion(data[index], currentLocation);
  const pins = useMemo(
    () =>
      data.flatMap((entity, at) => {
        const position = positionOf(entity);
        const { entityId, name, logo } = entity;
        return position
          ? { ...position, id: String(entityId), title: name, image: logo, selected: at === index, labelled: true }
          : [];
      }),
    [data, index],
  );
  const show = (next: number) => {
    setIndex(next);
    if (next >= data.length - 2) fetchMore();
  };
  return (
    <View style={styles.fill}>
      {region && (
        <PinMap
          region={region}
          pins={pins}
          staysPutOnIos
          onPinPress={(id) => show(data.findIndex(({ entityId }) => String(entityId) === id))}
          padding={{ top: 40, bottom: foot + CARDS_HEIGHT }}
          pinColor={mapMarkerBackground}
        />
      )}
      <View style={[styles.cards, { bottom: foot }]}>
        <EntityMapCardPager listing={result} index={index} onScroll={show} navigate={navigate} />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cards: { position: 'absolute', left: 0, right: 0, height: CARDS_HEIGHT },
});
