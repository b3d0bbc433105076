/*
 * Lists the pictures wanted for the car catalogue, as plain data; nothing is drawn here. Builders
 * turn a catalogue model into Picture records, taking colours from the catalogue and, for some
 * zooms, the body length from shapes. The exported list puts the greeting and cabins first, then
 * the models' pictures kind by kind.
 */
import { brands, colours, FRAMES, type Model } from '../../sandbox/deals/carFinance/data';
import { shapes } from './shapes';

export type Picture = {
  /** Where it belongs, if not among the catalogue's pictures. */
  folder?: string;
  /** Begins with the model's number. */
  name: string;
  width: number;
  height: number;
  quality?: number;
  model?: number;
  /** Degrees around the car, degrees above it, metres away. */
  view?: [turn: number, rise: number, distance: number];
  target?: number[];
  zoom?: number;
  shift?: number[];
  color?: string;
  metallic?: number;
  /** The colour of the room around the car; without it the car is cut out. */
  room?: string;
  /** Instead of a model: a cabin all around. */
  interior?: Record<'hide' | 'cloth' | 'glow', number[]>;
};

/**
 * Wraps around: with three colours, index 4 takes colour 1. An empty list makes the index NaN,
 * which falls back to white.
 */
const colorOf = (model: Model, index: number) => colours[model.colours[index % model.colours.length] ?? 'white'].value;
const rooms = ['#c6cbd1', '#d8c9b4', '#8fa5b3', '#55606b'];

/** Long and short cars fill the same part of a picture. */
const closeTo = ({ id }: Model) => 6.3 * (4.06 / (shapes[id]?.body[0] ?? 4.06)) ** 0.9;

/**
 * One picture per colour, the index in the name being the colour's place in the catalogue. A body
 * of 4.06 m gets zoom 6.3; model 102, at 4.68 m, gets about 5.5, and model 201, at 3.6 m, about
 * 7.0.
 */
const head = (model: Model): Picture[] =>
  model.colours.map((_, index) => ({
    name: `${model.id}-head-${index}`,
    width: 720,
    height: 480,
    quality: 0.78,
    model: model.id,
    view: [36, 9, 9],
    zoom: closeTo(model),
    color: colorOf(model, index),
  }));

/** Upright, for a tile. */
const portrait = (model: Model): Picture => ({
  name: `${model.id}-portrait`,
  width: 300,
  height: 450,
  model: model.id,
  view: [14, 7, 9],
  zoom: 6.6,
  shift: [0.02, 0.12],
  color: colorOf(model, 0),
  room: rooms[model.id % rooms.length],
});

/**
 * One full turn in equal steps, from the same angle as the head pictures. The last frame stops a
 * step short of the first: 24 frames would mean 15 degrees each, ending at 381, not 396.
 */
const frames = (model: Model): Picture[] =>
  Array.from({ length: FRAMES }, (_, index) => ({
    name: `${model.id}-360-${index}`,
    width: 480,
    height: 320,
    quality: 0.6,
    model: model.id,
    view: [36 + (index * 360) / FRAMES, 9, 9],
    zoom: closeTo(model) * 0.84,
    color: colorOf(model, 0),
  }));

type Shot = Pick<Picture, 'view' | 'zoom' | 'target'>;
/**
 * Order matters: a model takes its shots from the top, so one inserted in the middle changes what
 * the later gallery numbers show.
 */
const shots: Shot[] = [
  { view: [48, 5, 9], zoom: 4.6 },
  { view: [206, 11, 9], zoom: 4.6 },
  { view: [90, 3, 9], zoom: 4.7 },
  { view: [22, 14, 7], zoom: 7.4, target: [1.4, 0.72, 0.5] },
  { view: [128, 6, 7], zoom: 7.4, target: [-1.2, 0.7, 0.6] },
  { view: [0, 6, 9], zoom: 6.2 },
  { view: [180, 6, 9], zoom: 6.2 },
  { view: [60, 32, 9], zoom: 4.8 },
  { view: [318, 7, 9], zoom: 4.8 },
  { view: [76, 3, 6], zoom: 9, target: [1.28, 0.4, 0.8] },
  { view: [148, 22, 9], zoom: 4.8 },
  { view: [270, 5, 9], zoom: 4.7 },
];
/**
 * A count beyond the list's length yields just the shots there are. Rooms rotate from the model's
 * number: 103 starts at 103 % 4 = 3, as its portrait does, then goes on to 0, 1 and 2.
 */
const gallery = (model: Model): Picture[] =>
  shots.slice(0, model.gallery).map((shot, index) => ({
    name: `${model.id}-gallery-${index}`,
    width: 780,
    height: 520,
    quality: 0.74,
    model: model.id,
    color: colorOf(model, index),
    room: rooms[(model.id + index) % rooms.length],
    ...shot,
  }));

/**
 * The position here becomes the number in the name, `cabin-0` and so on, so reordering swaps the
 * pictures behind the names.
 */
const cabins = [
  { hide: [0.05, 0.045, 0.045], cloth: [0.19, 0.075, 0.035], glow: [0.1, 0.55, 0.65] },
  { hide: [0.36, 0.34, 0.31], cloth: [0.1, 0.13, 0.17], glow: [0.75, 0.38, 0.12] },
];

/**
 * Without this filter, a model with no colours would still get a portrait, in the fallback white.
 */
const models = brands.flatMap((brand) => brand.models).filter((model) => model.colours.length);

/** Greets whoever opens car finance. */
const greeting: Picture = {
  name: 'carFinanceHeader',
  folder: 'deals/images',
  width: 1080,
  height: 617,
  model: 103,
  view: [33, 8, 9],
  zoom: 5.6,
  color: colours.green.value,
};

export const pictures: Picture[] = [
  greeting,
  ...cabins.map((interior, index) => ({ name: `cabin-${index}`, width: 2400, height: 1200, quality: 0.72, interior })),
  ...models.map(portrait),
  ...models.flatMap(head),
  ...models.flatMap(gallery),
  ...models.filter((model) => model.hasFrames).flatMap(frames),
];
