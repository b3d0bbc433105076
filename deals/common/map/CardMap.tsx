import { type ReactElement, useMemo, useRef } from 'react';
import { View } from 'react-native';
import { PinMap } from '../../../platform/PinMap';
import { hasPosition, type MapPin, type PinMapProps, type Region } from '../../../platform/PinMap/types';
import type { LabelText } from '../../kit/Label';
import { Loader } from '../../kit/Loader';
import { LoadFailure } from '../../kit/LoadFailure';
import { Metrics } from '../../kit/metrics';
import type { Paged } from '../../kit/PagedList';
import { Pager } from '../../kit/Pager';
import { themed, usePalette, useRemoteImage } from '../../kit/theme';
import type { CurrentLocation } from '../../shell/location';
import { useListPlace } from './useListPlace';

const around = (latitude: number, longitude: number, delta: number): Region => ({
  latitude,
  longitude,
  latitudeDelta: delta,
  longitudeDelta: delta,
});

/**
 * The part of the map around the item in front. For an item without a position the map stays where it was, at first
 * over the whole city.
 */
function useRegion(pin: MapPin | undefined, { latitude, longitude, latLng }: CurrentLocation) {
  const last = useRef<Region>(undefined);
  if (pin && hasPosition(pin)) last.current = around(pin.latitude, pin.longitude, 0.05);
  if (last.current) return last.current;
  const [lat, long] = latitude && longitude ? [latitude, longitude] : latLng;
  return lat && long ? around(lat, long, 0.5) : undefined;
}

type Props<Item> = Pick<PinMapProps, 'pinImage' | 'isPinBare'> & {
  list: Paged<Item>;
  /** Tells this list from the next one, which begins with its first item again. */
  listKey: unknown;
  /** Must be the same function at each drawing, or all pins would be made anew. */
  pinOf: (item: Item) => MapPin;
  renderCard: (item: Item) => ReactElement;
  cardHeight: number;
  failed: LabelText;
  currentLocation: CurrentLocation;
  /** How much of the foot lies under something else. */
  foot: number;
};

/** A list on a map, with a card for each item side by side. Map and cards show the same one in front. */
export function CardMap<Item>({
  list,
  listKey,
  pinOf,
  renderCard,
  failed,
  currentLocation,
  foot,
  pinImage,
  isPinBare,
  ...props
}: Props<Item>) {
  const styles = useStyles();
  const { data, fetching, error, fetchMore, retry } = list;
  const cardsHeight = props.cardHeight + 2 * Metrics.space2x;
  const { mapMarkerBackground } = usePalette();
  const marker = useRemoteImage('mapMarker');
  const [index, setIndex] = useListPlace(listKey);
  const all = useMemo(() => data.map(pinOf), [data, pinOf]);
  const pins = useMemo(() => all.map((pin, at) => ({ ...pin, selected: at === index, labelled: true })), [all, index]);
  const region = useRegion(all[index], currentLocation);
  const show = (next: number) => {
    setIndex(next);
    if (next >= data.length - 2) fetchMore?.();
  };
  // Stands after the last card while the next page is loaded, or when that has failed.
  const end = (
    <View style={[styles.end, { height: props.cardHeight }]}>
      {error ? <LoadFailure message={failed} onRetry={retry} /> : <Loader />}
    </View>
  );
  return (
    <View style={styles.fill}>
      {region && (
        <PinMap
          region={region}
          pins={pins}
          staysPutOnIos
          onPinPress={(id) => show(all.findIndex((pin) => pin.id === id))}
          padding={{ top: 40, bottom: foot + cardsHeight }}
          pinColor={mapMarkerBackground}
          pinImage={pinImage || marker}
          isPinBare={isPinBare}
        />
      )}
      <View style={[styles.cards, { bottom: foot, height: cardsHeight }]}>
        {data.length ? (
          <Pager
            page={index}
            count={data.length + (fetching || error ? 1 : 0)}
            onPage={show}
            renderPage={(at) => {
              const item = data[at];
              return item === undefined ? end : renderCard(item);
            }}
          />
        ) : (
          end
        )}
      </View>
    </View>
  );
}

const useStyles = themed((colors) => ({
  fill: { flex: 1 },
  cards: { position: 'absolute', left: 0, right: 0 },
  end: {
    justifyContent: 'center',
    margin: Metrics.space2x,
    borderRadius: Metrics.radius4x,
    backgroundColor: colors.white,
  },
}));
