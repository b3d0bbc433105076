import { channelsOf } from '../theme';

// A small language for the vector animations of the SDK; it writes the JSON that the players take. Times are in seconds.

type Numbers = number | number[];
/** One value, or a value at each of several times. */
type Changing<V extends Numbers> = V | { [time: number]: V };

const FRAMES = 60;
const EASE = { i: { x: 0.6, y: 1 }, o: { x: 0.4, y: 0 } };

function changing(value: Changing<Numbers>) {
  if (typeof value === 'number' || Array.isArray(value)) return { a: 0, k: value };
  const keys = Object.entries(value).sort(([a], [b]) => Number(a) - Number(b));
  return { a: 1, k: keys.map(([time, at]) => ({ t: Number(time) * FRAMES, s: [at].flat(), ...EASE })) };
}

type Place = {
  at?: Changing<number[]>;
  /** The point that turning and scaling leave in place. */
  around?: number[];
  /** In percent. */
  scale?: Changing<number>;
  turn?: Changing<number>;
  /** In percent. */
  opacity?: Changing<number>;
};

const both = (scale: Changing<number>): Changing<number[]> =>
  typeof scale === 'number'
    ? [scale, scale]
    : Object.fromEntries(Object.entries(scale).map(([time, value]) => [time, [value, value]]));

const transform = ({ at = [0, 0], around = [0, 0], scale = 100, turn = 0, opacity = 100 }: Place) => ({
  p: changing(at),
  a: changing(around),
  s: changing(both(scale)),
  r: changing(turn),
  o: changing(opacity),
});

type Looks = Place & {
  fill?: string;
  stroke?: string;
  width?: number;
  /** The part of the line that is drawn, in percent of its length. */
  from?: Changing<number>;
  to?: Changing<number>;
};

const colorOf = (color: string) => changing([...channelsOf(color).map((value) => value / 255), 1]);

function group(geometry: object, { fill, stroke, width = 6, from, to, ...place }: Looks): object {
  const drawn = [
    geometry,
    (from !== undefined || to !== undefined) && {
      ty: 'tm',
      s: changing(from ?? 0),
      e: changing(to ?? 100),
      o: changing(0),
      m: 1,
    },
    fill && { ty: 'fl', c: colorOf(fill), o: changing(100), r: 1 },
    stroke && { ty: 'st', c: colorOf(stroke), o: changing(100), w: changing(width), lc: 2, lj: 2 },
    { ty: 'tr', ...transform(place) },
  ];
  return { ty: 'gr', it: drawn.filter(Boolean) };
}

export const circle = (radius: Changing<number>, looks: Looks) => {
  const size = typeof radius === 'number' ? radius * 2 : scaled(radius, 2);
  return group({ ty: 'el', p: changing([0, 0]), s: changing(both(size)) }, looks);
};

const scaled = (values: { [time: number]: number }, by: number) =>
  Object.fromEntries(Object.entries(values).map(([time, value]) => [time, value * by]));

export const box = (size: Changing<number[]>, radius: number, looks: Looks) =>
  group({ ty: 'rc', p: changing([0, 0]), s: changing(size), r: changing(radius) }, looks);

/** A line as SVG writes it, of the absolute commands M, L, C and Z. */
export function path(line: string, looks: Looks) {
  const v: number[][] = [];
  const i: number[][] = [];
  const o: number[][] = [];
  for (const [, command, numbers = ''] of line.matchAll(/([MLC])([^MLCZ]*)/g)) {
    const n = (numbers.match(/-?[\d.]+/g) ?? []).map(Number);
    const step = command === 'C' ? 6 : 2;
    for (let at = 0; at < n.length; at += step) {
      const [x = 0, y = 0] = n.slice(at + step - 2, at + step);
      const [px = 0, py = 0] = v.at(-1) ?? [];
      const [c1x = px, c1y = py, c2x = x, c2y = y] = command === 'C' ? n.slice(at, at + 4) : [];
      if (o.length) o[o.length - 1] = [c1x - px, c1y - py];
      v.push([x, y]);
      i.push([c2x - x, c2y - y]);
      o.push([0, 0]);
    }
  }
  return group({ ty: 'sh', ks: { a: 0, k: { v, i, o, c: line.includes('Z') } } }, looks);
}

/** Shapes that move as one; the first lies on top. */
export const layer = (place: Place, ...shapes: object[]) => ({ place, shapes });

/** An animation of layers, the first of them on top. */
export function animation(size: [number, number], seconds: number, ...layers: ReturnType<typeof layer>[]): object {
  const [w, h] = size;
  const time = { ip: 0, op: seconds * FRAMES, st: 0 };
  const drawn = layers.map(({ place, shapes }, index) => {
    const { p, a, s, r, o } = transform(place);
    return { ddd: 0, ind: index + 1, ty: 4, nm: '', sr: 1, ao: 0, bm: 0, ks: { p, a, s, r, o }, shapes, ...time };
  });
  return { v: '5.7.0', fr: FRAMES, ip: 0, op: time.op, w, h, nm: '', ddd: 0, assets: [], layers: drawn };
}
