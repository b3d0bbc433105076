import type { Region } from '../../../platform/PinMap';
import { cleanPath } from '../../../platform/routeTable';
import type { OfficeBranch } from '../branches';

export type Point = { latitude: number; longitude: number };

export const pointOf = ({ branchLat, branchLong }: OfficeBranch): Point => ({
  latitude: branchLat,
  longitude: branchLong,
});

/** A city as links write it: it has lost blanks and some signs on its way. The insurer's list may have a blank too many. */
const linked = (city = '') => cleanPath(city).replace(/^-+|-+$/g, '');

export const isInCity = ({ locationCity }: OfficeBranch, city: string): boolean =>
  linked(locationCity) === linked(city);

/** The smallest region that holds all points. */
export function boundingRegion(points: Point[]): Region {
  const latitudes = points.map(({ latitude }) => latitude);
  const longitudes = points.map(({ longitude }) => longitude);
  const [south, north] = [Math.min(...latitudes), Math.max(...latitudes)];
  const [west, east] = [Math.min(...longitudes), Math.max(...longitudes)];
  return {
    latitude: (south + north) / 2,
    longitude: (west + east) / 2,
    latitudeDelta: north - south,
    longitudeDelta: east - west,
  };
}

const BUILDING = { latitudeDelta: 0.0001, longitudeDelta: 0.0001, zoom: 20 };

/** Where the map looks first: at all these branches, or closely at a single one. */
export function overviewOf(branches: OfficeBranch[]): Region | null {
  const points = branches.map(pointOf).filter(({ latitude, longitude }) => latitude && longitude);
  const [first] = points;
  if (!first) return null;
  if (points.length === 1) return { ...first, ...BUILDING };
  const region = boundingRegion(points);
  const roomy = 1.3; // no pin at the very edge
  return {
    ...region,
    latitudeDelta: region.latitudeDelta * roomy,
    longitudeDelta: region.longitudeDelta * roomy,
  };
}
