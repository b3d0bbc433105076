/** A colour as the catalogue names it and as a screen paints it. */
export type Colour = { name: string; value: string };

/**
 * Models refer to these colours by key. Because of satisfies the keys stay known to the compiler,
 * so a misspelt colour in a model is an error; a plain Record<string, Colour> annotation would
 * accept any text. The technical data uses the names as keys, so two colours of the same name on
 * one model would melt into one row.
 */
export const colours = {
  white: { name: 'Pearl White', value: '#e9ecee' },
  silver: { name: 'Moon Silver', value: '#a9b0b6' },
  graphite: { name: 'Graphite', value: '#3d4248' },
  black: { name: 'Midnight Black', value: '#0d0f12' },
  red: { name: 'Anar Red', value: '#a8101c' },
  blue: { name: 'Indus Blue', value: '#1b4a94' },
  sky: { name: 'Hunza Sky', value: '#5f9fc4' },
  green: { name: 'Deodar Green', value: '#1f4a3a' },
  sand: { name: 'Thar Sand', value: '#b99b6b' },
  orange: { name: 'Kinnow Orange', value: '#d2571b' },
} satisfies Record<string, Colour>;

/**
 * A variant has no id here: the catalogue derives it from the position in the model's list. Add
 * new ones at the end, since one put in front would shift the ids of all that follow.
 */
type Variant = {
  /**
   * The catalogue puts brand and model before it, as in "Orvane Lume 1.2 Comfort", and searches
   * that whole text.
   */
  name: string;
  /**
   * Besides the price filter this also decides the equipment in the technical data, such as a rear
   * camera above 2,800,000.
   */
  price: number;
  /** Cubic centimetres; 0 for an electric car. */
  engine: number;
  transmission: 'automatic' | 'manual';
  /**
   * Each model below marks exactly one variant, though the type does not demand it; the catalogue
   * sends 1 or 0.
   */
  isDefault?: boolean;
};

export type Model = {
  /**
   * Has to be unique across all brands, because cars are looked up by this id alone. It is also
   * part of the variants' ids and of the picture addresses.
   */
  id: number;
  name: string;
  /**
   * Selects the measurements in the catalogue, so a new kind needs a row there too.
   */
  body: 'Hatchback' | 'Sedan' | 'SUV' | 'Pickup' | 'Crossover';
  /**
   * Electric shortens the longest tenure from 7 to 5 and changes the rows on power, gears and
   * consumption. The variants then need an engine of 0, since the search and the displacement text
   * go by the engine and not by the fuel.
   */
  fuel: 'Petrol' | 'Diesel' | 'Hybrid' | 'Electric';
  seats: number;
  /**
   * The order is that of the picture files: for ['red', 'blue'] head-0 shows red and head-1 blue.
   * The first also serves as the picture of the whole model. An empty list means no pictures of
   * any kind, even if the fields below are set.
   */
  colours: (keyof typeof colours)[];
  /** Which pictures there are beside those of the colours. */
  hasFrames?: boolean;
  /**
   * A count, not a list: 12 stands for the files gallery-0 to gallery-11.
   */
  gallery?: number;
  /** 0 dark, 1 light. */
  interior?: number;
  /**
   * The first one supplies the technical data when a request names no known variant.
   */
  variants: Variant[];
};

/**
 * The id is what a request for models has to name, as a number, and it also forms the logo's
 * address: brand 1 has logo-1.svg.
 */
type Brand = { id: number; name: string; color: string; models: Model[] };

/**
 * As constants these two keep their exact text as type and so fit the transmission field; declared
 * with let they would be plain strings and be rejected.
 */
const manual = 'manual';
const automatic = 'automatic';

/** Five makers that exist nowhere else. */
export const brands: Brand[] = [
  {
    id: 1,
    name: 'Orvane',
    color: '#a8101c',
    models: [
      {
        id: 101,
        name: 'Lume',
        body: 'Hatchback',
        fuel: 'Petrol',
        seats: 5,
        colours: ['red', 'blue', 'white', 'graphite'],
        hasFrames: true,
        gallery: 12,
        interior: 0,
        variants: [
          { name: '1.2 Start', price: 2_790_000, engine: 1197, transmission: manual },
          { name: '1.2 Comfort', price: 3_000_000, engine: 1197, transmission: automatic, isDefault: true },
          { name: '1.5 Signature', price: 3_640_000, engine: 1498, transmission: automatic },
        ],
      },
      {
        id: 102,
        name: 'Sella',
        body: 'Sedan',
        fuel: 'Petrol',
        seats: 5,
        colours: ['silver', 'black', 'blue'],
        gallery: 5,
        interior: 1,
        variants: [
          { name: '1.5 Comfort', price: 4_350_000, engine: 1498, transmission: manual },
          { name: '1.8 Signature', price: 5_290_000, engine: 1798, transmission: automatic, isDefault: true },
        ],
      },
      {
        id: 103,
        name: 'Tarn',
        body: 'SUV',
        fuel: 'Hybrid',
        seats: 7,
        colours: ['green', 'white', 'graphite', 'sand'],
        hasFrames: true,
        gallery: 5,
        interior: 0,
        variants: [
          { name: '2.0 Hybrid', price: 7_450_000, engine: 1987, transmission: automatic, isDefault: true },
          {
            name: '2.0 Hybrid Panorama with Second-Row Captain Seats',
            price: 8_990_000,
            engine: 1987,
            transmission: automatic,
          },
        ],
      },
    ],
  },
  {
    id: 2,
    name: 'Kestova',
    color: '#1b4a94',
    models: [
      {
        id: 201,
        name: 'Nimo',
        body: 'Hatchback',
        fuel: 'Petrol',
        seats: 4,
        colours: ['sky', 'orange', 'white'],
        gallery: 4,
        variants: [
          { name: '660 City', price: 1_490_000, engine: 658, transmission: manual },
          { name: '660 City Plus', price: 1_780_000, engine: 658, transmission: automatic, isDefault: true },
        ],
      },
      {
        id: 202,
        name: 'Corda',
        body: 'Sedan',
        fuel: 'Hybrid',
        seats: 5,
        colours: ['graphite', 'white', 'red'],
        gallery: 5,
        interior: 0,
        variants: [{ name: '1.8 Hybrid', price: 6_150_000, engine: 1798, transmission: automatic, isDefault: true }],
      },
    ],
  },
  {
    id: 3,
    name: 'Talwind',
    color: '#1f4a3a',
    models: [
      {
        id: 301,
        name: 'Ridge',
        body: 'SUV',
        fuel: 'Diesel',
        seats: 5,
        colours: ['sand', 'black', 'green'],
        gallery: 5,
        interior: 1,
        variants: [
          { name: '2.4 Trail', price: 8_200_000, engine: 2393, transmission: manual },
          { name: '2.8 Trail Auto', price: 9_850_000, engine: 2755, transmission: automatic, isDefault: true },
        ],
      },
      {
        id: 302,
        name: 'Drover',
        body: 'Pickup',
        fuel: 'Diesel',
        seats: 5,
        colours: ['orange', 'silver', 'black'],
        hasFrames: true,
        gallery: 5,
        variants: [
          { name: '2.8 Double Cabin', price: 9_400_000, engine: 2755, transmission: automatic, isDefault: true },
        ],
      },
    ],
  },
  {
    id: 4,
    name: 'Nuriq',
    color: '#1f7f8c',
    models: [
      {
        id: 401,
        name: 'Halo',
        body: 'Crossover',
        fuel: 'Electric',
        seats: 5,
        colours: ['sky', 'white', 'graphite', 'green'],
        hasFrames: true,
        gallery: 5,
        interior: 1,
        variants: [
          { name: '50 kWh', price: 5_900_000, engine: 0, transmission: automatic, isDefault: true },
          { name: '70 kWh Long Range', price: 7_100_000, engine: 0, transmission: automatic },
        ],
      },
      {
        id: 402,
        name: 'Orbit',
        body: 'SUV',
        fuel: 'Electric',
        seats: 5,
        colours: ['white', 'blue', 'black'],
        gallery: 4,
        interior: 0,
        variants: [{ name: '80 kWh', price: 9_990_000, engine: 0, transmission: automatic, isDefault: true }],
      },
    ],
  },
  {
    id: 5,
    name: 'Sarwan',
    color: '#b4771f',
    models: [
      {
        id: 501,
        name: 'Mela', // so new that nobody has taken a picture
        body: 'Hatchback',
        fuel: 'Petrol',
        seats: 4,
        colours: [],
        variants: [
          { name: '800 Base', price: 1_000_000, engine: 796, transmission: manual, isDefault: true },
          { name: '800 Plus', price: 1_180_000, engine: 796, transmission: manual },
        ],
      },
    ],
  },
];

/** The variant whose first picture comes without the name of its colour. */
export const UNNAMED_FIRST = 202;

/**
 * Every model with hasFrames needs this many files, numbered 360-0 to 360-35, because the
 * catalogue names them all without looking whether they exist.
 */
export const FRAMES = 36;

/** Cars that are no longer new, as people call them. */
export const usedCars = [
  'Orvane Lume 1.0',
  'Orvane Sella Classic',
  'Orvane Sella GT',
  'Kestova Nimo 550',
  'Kestova Corda 1.3',
  'Kestova Corda 1.6 Wagon',
  'Talwind Ridge Mark I',
  'Talwind Drover Single Cabin',
  'Sarwan Mela 2019',
  'Sarwan Safar Van',
].map((completeName, index) => ({ id: index + 1, completeName }));
