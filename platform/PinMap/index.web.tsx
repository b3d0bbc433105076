import { lazy, Suspense } from 'react';
import { View } from 'react-native';
import type { PinMapProps } from './types';

export type { MapPin, PinMapProps, PinMapRef, Region } from './types';

// The library is large: this is the one place that asks for it.
const Leaflet = lazy(async () => ({ default: (await import('./LeafletMap.web')).LeafletMap }));

export const PinMap = (props: PinMapProps) => (
  <Suspense fallback={<View style={props.style} />}>
    <Leaflet {...props} />
  </Suspense>
);
