import 'leaflet/dist/leaflet.css';
import L from 'leaflet';
import { useEffect, useImperativeHandle, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { useLatest } from '../useLatest';
import { GROUND, hasPosition, type MapPin, type PinMapProps, type Region } from './types';

/** Address of map pictures with {z}, {x} and {y}; a tile server of one's own comes with a credit of its own. */
const OWN_TILES = process.env.EXPO_PUBLIC_MAP_TILES;
const TILES = OWN_TILES || 'https://tile.openstreetmap.org/{z}/{x}/{y}.png';
const TILES_CREDIT = OWN_TILES
  ? process.env.EXPO_PUBLIC_MAP_CREDIT
  : '© <a href="https://www.openstreetmap.org/copyright" target="_blank" rel="noopener">OpenStreetMap</a> contributors';
const MOST_ZOOM = 20;
/** Closer than this there are no pictures: the last ones are enlarged. */
const TILES_ZOOM = 19;
const PIN_COLOR = '#d2453c';

type Padding = PinMapProps['padding'];

function moveTo(map: L.Map, region: Region, padding: Padding, animate: boolean): void {
  const { latitude, longitude, latitudeDelta, longitudeDelta } = region;
  const { top = 0, right = 0, bottom = 0, left = 0 } = padding ?? {};
  const bounds = L.latLngBounds(
    [latitude - latitudeDelta / 2, longitude - longitudeDelta / 2],
    [latitude + latitudeDelta / 2, longitude + longitudeDelta / 2],
  );
  const fitting = region.zoom ?? map.getBoundsZoom(bounds, false, L.point(left + right, top + bottom));
  const zoom = Math.min(fitting, MOST_ZOOM);
  const centre = map.project([latitude, longitude], zoom).add([(right - left) / 2, (bottom - top) / 2]);
  map.setView(map.unproject(centre, zoom), zoom, { animate });
}

function regionOf(map: L.Map): Region {
  const bounds = map.getBounds();
  const { lat, lng } = map.getCenter();
  return {
    latitude: lat,
    longitude: lng,
    latitudeDelta: bounds.getNorth() - bounds.getSouth(),
    longitudeDelta: bounds.getEast() - bounds.getWest(),
    zoom: map.getZoom(),
  };
}

/** Streets, and their credit once there are any. */
function addTiles(map: L.Map): void {
  L.tileLayer(TILES, { maxZoom: MOST_ZOOM, maxNativeZoom: TILES_ZOOM, attribution: TILES_CREDIT })
    .once('tileload', () => TILES_CREDIT && L.control.attribution({ prefix: false, position: 'topleft' }).addTo(map))
    .addTo(map);
}

/** A soft grid that moves and scales with the map: the ground where no streets can be reached. */
function addGrid(map: L.Map): void {
  const lines = (width: number, step: number, strength: number) =>
    [90, 180].map(
      (turn) => `repeating-linear-gradient(${turn}deg,rgba(255,255,255,${strength}) 0 ${width}px,#0000 0 ${step}px)`,
    );
  const background = [...lines(3, 256, 0.9), ...lines(1, 64, 0.6)].join();
  const createTile = () => {
    const tile = document.createElement('div');
    tile.style.background = background;
    return tile;
  };
  Object.assign(L.gridLayer({ maxZoom: MOST_ZOOM }), { createTile }).addTo(map);
}

/** The browser asks for leave only once the button is pressed. */
function addLocationButton(map: L.Map): void {
  const button = Object.assign(document.createElement('button'), { type: 'button', textContent: '◎' });
  button.setAttribute('aria-label', 'My location');
  button.style.cssText = `width:44px;height:44px;border:0;border-radius:22px;background:#fff;color:#00626d;
    font-size:22px;line-height:1;cursor:pointer;box-shadow:0 1px 4px rgba(0,0,0,.3)`;
  L.DomEvent.disableClickPropagation(button);
  const dot = L.circleMarker([0, 0], { radius: 8, color: '#fff', weight: 2, fillColor: '#1a73e8', fillOpacity: 1 });
  button.onclick = () => map.locate({ setView: true, maxZoom: 15 });
  map.on('locationfound', ({ latlng }) => dot.setLatLng(latlng).addTo(map));
  const Control = L.Control.extend({ onAdd: () => button });
  new Control({ position: 'topright' }).addTo(map);
}

type Look = Pick<PinMapProps, 'pinImage' | 'isPinBare'> & { color: string };

function styleOf({ image, selected }: MapPin, { color, pinImage, isPinBare }: Look): string {
  const size = selected ? 34 : 26;
  if (!image && !pinImage)
    return `display:block;width:${size}px;height:${size}px;border-radius:50% 50% 50% 0;background:${color};
       border:2px solid #fff;box-sizing:border-box;transform:translateY(-20%) rotate(-45deg);
       box-shadow:-1px 1px 3px rgba(0,0,0,.4)`;
  if (!image && isPinBare) return 'display:block;width:36px;height:36px;background:center/contain no-repeat';
  return `display:block;width:32px;height:32px;border:2px solid ${selected ? color : '#fff'};border-radius:12px;
       background:${image ? '#fff' : color} center/cover;box-shadow:0 1px ${selected ? 8 : 2}px rgba(0,0,0,.4)`;
}

/** A pin is a real button, so that it takes the focus, the Enter key and a name. */
function drawPin(button: HTMLButtonElement, pin: MapPin, look: Look): void {
  button.setAttribute('aria-label', pin.title ?? 'Map pin');
  button.setAttribute('aria-pressed', String(!!pin.selected));
  button.style.cssText = `display:block;padding:0;border:0;cursor:pointer;background:none;position:absolute;
    transform:translate(-50%,-100%)`;
  const shape = document.createElement('span');
  shape.style.cssText = styleOf(pin, look);
  const picture = pin.image || look.pinImage;
  if (picture) shape.style.backgroundImage = `url(${JSON.stringify(picture)})`;
  button.replaceChildren(shape);
}

export function LeafletMap(props: PinMapProps) {
  const { region, pins, padding, pinColor = PIN_COLOR, pinImage, isPinBare, style, ref } = props;
  const container = useRef<View>(null);
  const map = useRef<L.Map>(null);
  const drawn = useRef(new Map<string, { marker: L.Marker; button: HTMLButtonElement }>());
  const latest = useLatest(props);

  useImperativeHandle(ref, () => ({
    animateToRegion: (next) => map.current && moveTo(map.current, next, latest.current.padding, true),
  }));

  useEffect(() => {
    const element = container.current as unknown as HTMLElement;
    const made = L.map(element, { zoomSnap: 0, zoomDelta: 1, maxZoom: MOST_ZOOM, attributionControl: false });
    // Leaflet's own grey and font would win over the style.
    Object.assign(element.style, { background: GROUND, font: '14px Roboto, system-ui, sans-serif' });
    for (const button of made.zoomControl.getContainer()?.children ?? [])
      Object.assign((button as HTMLElement).style, { width: '44px', height: '44px', lineHeight: '44px' });
    map.current = made;
    moveTo(made, latest.current.region, latest.current.padding, false);
    addGrid(made);
    addTiles(made);
    addLocationButton(made);
    L.control.scale({ imperial: false, position: 'topleft' }).addTo(made);
    made.on('moveend', () => latest.current.onRegionChange?.(regionOf(made)));
    const observer = new ResizeObserver(() => made.invalidateSize());
    observer.observe(element);
    const pinsOfMap = drawn.current;
    return () => {
      observer.disconnect();
      pinsOfMap.clear();
      made.remove();
      // Its timer outlives the map, and would end a zoom that is under way.
      Object.assign(made, { _animatingZoom: false });
      map.current = null;
    };
  }, []);

  const target = JSON.stringify([region, padding]);
  const moved = useRef(target);
  useEffect(() => {
    if (moved.current === target || !map.current) return;
    moved.current = target;
    moveTo(map.current, latest.current.region, latest.current.padding, true);
  }, [target]);

  // Pins are changed in place: one that has the focus keeps it when its press selects it.
  useEffect(() => {
    if (!map.current) return;
    const shown = new Map(pins.filter(hasPosition).map((pin) => [pin.id, pin]));
    for (const [id, { marker }] of drawn.current) {
      if (shown.has(id)) continue;
      marker.remove();
      drawn.current.delete(id);
    }
    for (const [id, pin] of shown) {
      let entry = drawn.current.get(id);
      if (!entry) {
        const button = Object.assign(document.createElement('button'), { type: 'button' });
        const icon = L.divIcon({ html: button, className: '', iconSize: [0, 0] });
        const marker = L.marker([pin.latitude, pin.longitude], { icon, keyboard: false }).addTo(map.current);
        marker.on('click', () => latest.current.onPinPress?.(id));
        entry = { marker, button };
        drawn.current.set(id, entry);
      }
      drawPin(entry.button, pin, { color: pinColor, pinImage, isPinBare });
      entry.marker.setLatLng([pin.latitude, pin.longitude]).setZIndexOffset(pin.selected ? 1000 : 0);
      entry.marker.unbindTooltip();
      if (pin.labelled && pin.selected && pin.title) {
        const label = Object.assign(document.createElement('div'), { textContent: pin.title });
        Object.assign(label.style, { maxWidth: '220px', overflow: 'hidden', textOverflow: 'ellipsis' });
        entry.marker.bindTooltip(label, { permanent: true, direction: 'top', offset: [0, -38] });
      }
    }
  }, [pins, pinColor, pinImage, isPinBare]);

  return <View ref={container} style={[styles.map, style]} role="region" aria-label="Map" />;
}

const styles = StyleSheet.create({ map: { flex: 1 } });
