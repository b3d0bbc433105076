import { type EntityRecord, positionOf } from '../../../common/entities/record';

/** The size of a place in the picture. */
export const itemWidth = 46;
export const itemHeight = 56;
export const radarRadius = 40;

/** Degrees that the picture shows, half of them to each side. */
const VIEW = 36;
/** The circle in which the angles of places are counted. */
const CIRCLE = 359;
/** A turn by more than this is no movement of the hand. */
const JUMP = 45;
/** Degrees that a swipe over the whole width turns the picture. */
const SWIPE = 45;
const METRES_PER_DEGREE = 111_320;

export type Point = { latitude: number; longitude: number };
/** The area in which the places are laid out. It is wider than the screen by one place. */
export type Frame = { width: number; height: number };

/** A place in the picture, or several that would cover one another. */
export type Spot = Point & {
  places: EntityRecord[];
  /** The direction of the place from the device, in degrees as on a compass. */
  angle: number;
  metres: number;
  /** The distance in the server's words. */
  distance?: string;
  /** The height of the place over the foot of the picture. */
  bottom: number;
  /** Headings, and where the left edge of the place is with each of them. */
  inputRange: number[];
  outputRange: number[];
};

/** "1.2 km" and "1,200 m" are 1200. */
export function metresOf(distance = ''): number | undefined {
  const value = Number.parseFloat(distance.replace(/[,km\s]/g, ''));
  return Number.isNaN(value) ? undefined : value * (distance.includes('km') ? 1000 : 1);
}

export function angleOf(device: Point, place: Point): number {
  const slope = Math.atan2(device.latitude - place.latitude, device.longitude - place.longitude);
  return Math.round(((270 - (slope * 180) / Math.PI) % CIRCLE) * 100) / 100;
}

/** Turning to the right moves a place to the left, from one edge of the frame to beyond the other. */
export function rangesOf(angle: number, width: number): Pick<Spot, 'inputRange' | 'outputRange'> {
  const enters = (angle - VIEW / 2 + CIRCLE) % CIRCLE;
  const leaves = (angle + VIEW / 2 + CIRCLE) % CIRCLE;
  if (leaves >= enters) return { inputRange: [enters, leaves], outputRange: [width, -itemWidth] };
  const atNorth = (leaves * width) / VIEW;
  return {
    inputRange: [0, leaves, enters - 0.01, enters, CIRCLE],
    outputRange: [atNorth, -itemWidth, -itemWidth, width, atNorth],
  };
}

function spotOf(entity: EntityRecord, device: Point, width: number): Spot | undefined {
  const position = positionOf(entity);
  if (!position) return;
  const angle = angleOf(device, position);
  const away = [position.latitude - device.latitude, position.longitude - device.longitude];
  return {
    ...position,
    ...rangesOf(angle, width),
    places: [entity],
    angle,
    metres: metresOf(entity.nearestBranchDistance) ?? Math.hypot(...away) * METRES_PER_DEGREE,
    distance: entity.nearestBranchDistance,
    bottom: 0,
  };
}

/** The heading that has the nearest place in the middle. */
export function headingOfNearest(entities: EntityRecord[], device: Point): number | undefined {
  const around = entities.flatMap((entity) => spotOf(entity, device, 0) ?? []);
  return around.sort((a, b) => a.metres - b.metres)[0]?.angle;
}

/** Gives each place its height: the farther away, the higher. */
function raise(spots: Spot[], height: number): Spot[] {
  const nearest = spots[0]?.metres ?? 0;
  const span = (spots.at(-1)?.metres ?? 0) - nearest;
  const bottomOf = ({ metres }: Spot) =>
    span > 0 ? Math.trunc(((height - 2 * itemHeight) * (metres - nearest)) / span) : height - itemHeight;
  return spots.map((spot) => ({ ...spot, bottom: bottomOf(spot) }));
}

/**
 * Joins neighbours that would cover one another. The group stands where its second place does, whichever join later.
 */
function cluster(spots: Spot[], width: number): Spot[] {
  const wide = itemWidth / (width / VIEW);
  const result: Spot[] = [];
  for (const spot of [...spots].sort((a, b) => a.angle - b.angle || a.metres - b.metres)) {
    const last = result.at(-1);
    const isCovered =
      last && Math.abs(last.angle - spot.angle) < wide && Math.abs(last.bottom - spot.bottom) < itemHeight;
    if (!isCovered) result.push(spot);
    else {
      const places = [...last.places, ...spot.places];
      result[result.length - 1] = last.places.length > 1 ? { ...last, places, angle: spot.angle } : { ...spot, places };
    }
  }
  return result;
}

/** Everything around a device, and how many points a degree is on the radar. */
export function layOut(entities: EntityRecord[], device: Point, { width, height }: Frame) {
  const around = entities.flatMap((entity) => spotOf(entity, device, width) ?? []).sort((a, b) => a.metres - b.metres);
  const farthest = around.at(-1);
  const reach = farthest ? Math.hypot(farthest.latitude - device.latitude, farthest.longitude - device.longitude) : 0;
  return { spots: cluster(raise(around, height), width), scale: reach ? radarRadius / (1.5 * reach) : 0 };
}

/** Where a place is on the radar, counted from its middle to the right and down. */
export const dotOf = ({ latitude, longitude }: Point, device: Point, scale: number) => ({
  x: (longitude - device.longitude) * scale,
  y: -(latitude - device.latitude) * scale,
});

/** The heading after a swipe, which draws the picture along. */
export const swiped = (heading: number, dx: number, width: number): number =>
  (heading - (dx * SWIPE) / width + 360) % 360;

export const isJump = (from: number, to: number): boolean => Math.abs(to - from) > JUMP;
