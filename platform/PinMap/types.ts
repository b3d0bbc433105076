import type { Ref } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';

export type Region = {
  latitude: number;
  longitude: number;
  latitudeDelta: number;
  longitudeDelta: number;
  /** Wins over the deltas: 0 is the whole world, every step doubles the scale. */
  zoom?: number;
};

export type MapPin = {
  id: string;
  latitude: number;
  longitude: number;
  /** Names the pin for screen readers. */
  title?: string;
  selected?: boolean;
  /** Shows the title above the pin while it is selected. */
  labelled?: boolean;
  /** Address of a picture that takes the place of the drop-shaped pin. */
  image?: string;
};

export type PinMapRef = { animateToRegion: (region: Region) => void };

export type PinMapProps = {
  /** Where the map starts; it moves along when the region's values change. */
  region: Region;
  /** Pins without a true position (0 or not a number) aren't drawn. */
  pins: MapPin[];
  /** On iOS a pressed pin leaves the map where it is. */
  staysPutOnIos?: boolean;
  onPinPress?: (id: string) => void;
  onRegionChange?: (region: Region) => void;
  /** Parts of the map that lie under something else; the region is centred in the rest. */
  padding?: { top?: number; right?: number; bottom?: number; left?: number };
  pinColor?: string;
  /** Address of a picture for pins that have none of their own. It lies on their colour. */
  pinImage?: string;
  /** Shows that picture alone. */
  isPinBare?: boolean;
  style?: StyleProp<ViewStyle>;
  ref?: Ref<PinMapRef>;
};

/** What shows where there is no map yet. */
export const GROUND = '#dde2e3';

export const hasPosition = ({ latitude, longitude }: { latitude: number; longitude: number }): boolean =>
  Boolean(latitude && longitude);
