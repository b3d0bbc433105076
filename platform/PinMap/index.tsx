import { requestForegroundPermissionsAsync } from 'expo-location';
import { useEffect, useImperativeHandle, useRef, useState } from 'react';
import { Image, Platform, StyleSheet, useWindowDimensions, View } from 'react-native';
import MapView, { type MapMarker, Marker } from 'react-native-maps';
import { mapStyle } from './mapStyle';
import { hasPosition, type MapPin, type PinMapProps, type Region } from './types';

export type { PinMapProps, Region } from './types';

const MOVE_TIME = 1000;
const DRAWN_AFTER = 100;

/** Asks for the device's position when a map is first shown. */
function useMayLocate(): boolean {
  const [mayLocate, setMayLocate] = useState(false);
  useEffect(() => {
    requestForegroundPermissionsAsync().then(
      ({ granted }) => setMayLocate(granted),
      () => {},
    );
  }, []);
  return mayLocate;
}

/** The providers count zoom differently, spans mean the same to all: at zoom 0 the world is 256 points wide. */
function withSpans({ zoom, ...region }: Region, width: number): Region {
  if (zoom === undefined) return region;
  const delta = (360 * width) / (256 * 2 ** zoom);
  return { ...region, latitudeDelta: delta, longitudeDelta: delta };
}

export function PinMap(props: PinMapProps) {
  const {
    region,
    pins,
    onPinPress,
    staysPutOnIos,
    onRegionChange,
    padding,
    pinColor,
    pinImage,
    isPinBare,
    style,
    ref,
  } = props;
  const { width } = useWindowDimensions();
  const map = useRef<MapView>(null);
  const target = withSpans(region, width);
  const { latitude, longitude, latitudeDelta, longitudeDelta } = target;
  const isFirst = useRef(true);
  const pressed = useRef<string>(undefined);
  const mayLocate = useMayLocate();

  useImperativeHandle(ref, () => ({
    animateToRegion: (next) => map.current?.animateToRegion(withSpans(next, width), MOVE_TIME),
  }));
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows the region
  useEffect(() => {
    const isPressed =
      pressed.current !== undefined && pins.some(({ id, selected }) => selected && id === pressed.current);
    pressed.current = undefined;
    if (isFirst.current) isFirst.current = false;
    else if (!(isPressed && staysPutOnIos && Platform.OS === 'ios'))
      map.current?.animateToRegion({ latitude, longitude, latitudeDelta, longitudeDelta }, MOVE_TIME);
  }, [latitude, longitude, latitudeDelta, longitudeDelta]);

  return (
    <MapView
      ref={map}
      style={[styles.fill, style]}
      initialRegion={target}
      customMapStyle={mapStyle}
      mapPadding={{ top: 0, right: 0, bottom: 0, left: 0, ...padding }}
      paddingAdjustmentBehavior="always"
      loadingEnabled
      showsUserLocation={mayLocate}
      showsMyLocationButton={mayLocate}
      showsCompass
      showsScale
      toolbarEnabled
      moveOnMarkerPress={false}
      onRegionChangeComplete={onRegionChange}
    >
      {pins.filter(hasPosition).map((pin) => (
        <Pin
          key={pin.id}
          pin={pin}
          color={pinColor}
          pinImage={pinImage}
          isPinBare={isPinBare}
          onPress={() => {
            pressed.current = pin.id;
            onPinPress?.(pin.id);
          }}
        />
      ))}
    </MapView>
  );
}

type PinProps = Pick<PinMapProps, 'pinImage' | 'isPinBare'> & { pin: MapPin; color?: string; onPress: () => void };

function Pin({ pin, color, pinImage, isPinBare, onPress }: PinProps) {
  const { latitude, longitude, title, selected, labelled, image } = pin;
  const picture = image || pinImage;
  const isBare = isPinBare && !image;
  const marker = useRef<MapMarker>(null);
  const [loads, setLoads] = useState(0);
  const isLabelled = Boolean(labelled && selected && title);
  useEffect(() => {
    if (isLabelled) marker.current?.showCallout();
    else marker.current?.hideCallout();
  }, [isLabelled]);
  // Android draws a copy of the pin's picture and renews it for a moment only: one that loads later needs a new copy.
  // biome-ignore lint/correctness/useExhaustiveDependencies: whatever changes the picture
  useEffect(() => {
    if (!picture) return;
    const timer = setTimeout(() => marker.current?.redraw(), DRAWN_AFTER);
    return () => clearTimeout(timer);
  }, [loads, selected]);

  return (
    <Marker
      ref={marker}
      coordinate={{ latitude, longitude }}
      title={labelled ? title : undefined}
      accessibilityLabel={title}
      pinColor={color}
      zIndex={selected ? 1 : 0}
      onPress={onPress}
      tracksViewChanges={Boolean(picture) && !loads}
    >
      {picture && (
        <View style={!isBare && [styles.box, selected && [styles.selectedBox, { backgroundColor: color }]]}>
          <Image
            source={{ uri: picture }}
            fadeDuration={0}
            resizeMode={isBare ? 'contain' : 'cover'}
            style={isBare ? styles.bare : [styles.picture, !image && { backgroundColor: color }]}
            onLoad={() => setLoads((before) => before + 1)}
          />
        </View>
      )}
    </Marker>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  box: { padding: 2, borderRadius: 12, backgroundColor: 'white' },
  selectedBox: { elevation: 2, shadowOpacity: 0.3, shadowRadius: 3, shadowOffset: { width: 0, height: 1 } },
  bare: { width: 36, height: 36 },
  picture: { width: 32, height: 32, borderRadius: 10 },
});
