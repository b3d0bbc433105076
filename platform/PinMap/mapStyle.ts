/**
 * Builds the look of the map as plain data. Each rule names a kind of feature, a part of its
 * drawing and a look, and the helper turns these into the nested shape of the format. Within a
 * group, broad features stand before narrower ones, and that order carries meaning:
 * `transit.station` is first switched off as a whole and then gets its label text back, so
 * swapping those two would hide the station names.
 */
type Look = { color?: string; lightness?: number; saturation?: number; visibility?: 'on' | 'off' };

/**
 * Gives each property of a look an object of its own, in the order written, because the format
 * applies stylers one after another. The look `{ saturation: -45, lightness: 10, visibility: 'on'
 * }` thus becomes three stylers: saturation, then lightness, then visibility.
 */
const rule = (featureType: string, elementType: string, look: Look) => ({
  featureType,
  elementType,
  stylers: Object.entries(look).map(([name, value]) => ({ [name]: value })),
});

/** A pale blue-grey map, in the map provider's styling format. A later rule wins over an earlier one. */
export const mapStyle = [
  rule('administrative', 'geometry.fill', { color: '#d6e2e6' }),
  rule('administrative', 'geometry.stroke', { color: '#cfd4d5' }),
  rule('administrative', 'labels.text.fill', { color: '#7492a8' }),
  rule('administrative.neighborhood', 'labels.text.fill', { lightness: 25 }),
  rule('landscape.man_made', 'geometry.fill', { color: '#dde2e3' }),
  rule('landscape.man_made', 'geometry.stroke', { color: '#cfd4d5' }),
  rule('landscape.natural', 'geometry.fill', { color: '#dde2e3' }),
  rule('landscape.natural', 'labels.text.fill', { color: '#7492a8' }),
  rule('landscape.natural.terrain', 'all', { visibility: 'off' }),
  rule('poi', 'geometry.fill', { color: '#dde2e3' }),
  rule('poi', 'labels.text.fill', { color: '#588ca4' }),
  rule('poi', 'labels.icon', { saturation: -100 }),
  rule('poi.park', 'geometry.fill', { color: '#a9de83' }),
  rule('poi.park', 'geometry.stroke', { color: '#bae6a1' }),
  rule('poi.sports_complex', 'geometry.fill', { color: '#c6e8b3' }),
  rule('poi.sports_complex', 'geometry.stroke', { color: '#bae6a1' }),
  rule('road', 'labels.text.fill', { color: '#41626b' }),
  rule('road', 'labels.icon', { saturation: -45, lightness: 10, visibility: 'on' }),
  rule('road.highway', 'geometry.fill', { color: '#c1d1d6' }),
  rule('road.highway', 'geometry.stroke', { color: '#a6b5bb' }),
  rule('road.highway', 'labels.icon', { visibility: 'on' }),
  rule('road.highway.controlled_access', 'geometry.fill', { color: '#9fb6bd' }),
  rule('road.arterial', 'geometry.fill', { color: '#ffffff' }),
  rule('road.local', 'geometry.fill', { color: '#ffffff' }),
  rule('transit', 'labels.icon', { saturation: -70 }),
  rule('transit.line', 'geometry.fill', { color: '#b4cbd4' }),
  rule('transit.line', 'labels.text.fill', { color: '#588ca4' }),
  rule('transit.station', 'all', { visibility: 'off' }),
  rule('transit.station', 'labels.text.fill', { color: '#008cb5', visibility: 'on' }),
  rule('transit.station.airport', 'geometry.fill', { saturation: -100, lightness: -5 }),
  rule('water', 'geometry.fill', { color: '#a6cbe3' }),
];
