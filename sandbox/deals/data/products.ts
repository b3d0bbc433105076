/*
 * Builds two catalogues, one of products to be had for card points and one of products paid in
 * instalments, and works out what each costs. Short rows of name, kind, hue and price go through
 * productsOf, which adds the texts of the kind, the maker found in the name and the category that
 * holds the kind. pointsOf and plansOf then derive the terms from a finished product and the
 * bank's cards. Both use remainders of the product's id to vary the outcome, so reordering rows
 * changes the terms as well as the ids.
 */
import { cards } from './cards';
import { type Maker, makers } from './makers';
import { roll } from './seeded';

/** What there is to tell of a kind of thing, whoever makes it. */
const kinds: Record<string, { about: string; highlights: string[]; specs: Record<string, string> }> = {
  phone: {
    about: 'A bright screen, a battery for two days and a camera that sees in the dark.',
    highlights: ['Two SIM cards at once', 'Splashes and dust stay outside', 'Half full after twenty minutes'],
    specs: { Screen: '6.5"', Memory: '256 GB', Camera: '50 MP', Battery: '5000 mAh' },
  },
  laptop: {
    about: 'Light enough to carry all day, quick enough for everything you open on it.',
    highlights: ['Backlit keyboard', 'Stays cool and silent', 'Charges from any USB-C plug'],
    specs: { Screen: '14"', Memory: '16 GB', Storage: '512 GB', Weight: '1.3 kg' },
  },
  tablet: {
    about: 'Books, films and lessons on a screen that is gentle to the eyes.',
    highlights: ['Pen in the box', 'Four speakers', 'A profile for each child'],
    specs: { Screen: '11"', Storage: '128 GB', Battery: '12 h' },
  },
  tv: {
    about: 'Match night the way it is meant to be: sharp, smooth and loud enough for the whole room.',
    highlights: ['All the usual apps inside', 'Three HDMI sockets', 'Wall mount included'],
    specs: { Picture: '4K', Refresh: '120 Hz', Sound: '40 W', Sockets: '3 HDMI' },
  },
  fridge: {
    about: 'Keeps greens crisp and ice frozen through a long afternoon without power.',
    highlights: ['No frost to scrape', 'Runs on low voltage', 'Ten years on the compressor'],
    specs: { Volume: '340 l', Doors: '2', Noise: '38 dB' },
  },
  washer: {
    about: 'Washes school uniforms and wedding shawls with the same care.',
    highlights: ['Quick wash in 15 minutes', 'Child lock', 'Heater for white cotton'],
    specs: { Load: '9 kg', Spin: '1400 rpm', Programmes: '14' },
  },
  aircon: {
    about: 'Cools the room in minutes and then hums along on very little power.',
    highlights: ['Heats in winter', 'Fitted free of charge in big cities', 'Cleans its own filter'],
    specs: { Cooling: '1.5 t', Saves: '60 %', Room: '18 m²' },
  },
  microwave: {
    about: 'Warms, grills and bakes, so the big oven can stay cold.',
    highlights: ['Eight recipes at one press', 'Grill for a brown crust', 'Easy to wipe clean'],
    specs: { Volume: '28 l', Power: '900 W', Grill: 'Yes' },
  },
  camera: {
    about: 'For everybody who wants to hold on to more than a phone can.',
    highlights: ['Steady films from the hand', 'Sends pictures to your phone', 'Lens 18–55 mm included'],
    specs: { Sensor: '24 MP', Film: '4K', Weight: '480 g' },
  },
  motorbike: {
    about: 'Starts at the first kick and goes a long way on a litre.',
    highlights: ['First three services free', 'Registration arranged for you', 'Helmet in the price'],
    specs: { Engine: '125 cc', Tank: '9 l', Range: '450 km' },
  },
  headphones: {
    about: 'The street falls silent, the music stays.',
    highlights: ['30 hours on one charge', 'Soft cushions', 'Folds into its case'],
    specs: { Battery: '30 h', Noise: 'Cancelled', Weight: '240 g' },
  },
  speaker: {
    about: 'Small enough for a picnic, loud enough for the roof.',
    highlights: ['Rain does it no harm', 'Pairs with a second one', 'Twelve hours of music'],
    specs: { Power: '30 W', Battery: '12 h', Water: 'IP67' },
  },
  watch: {
    about: 'Steps, calls and prayer times at a glance.',
    highlights: ['A week without the charger', 'Measures pulse and sleep', 'Two straps in the box'],
    specs: { Battery: '7 days', Glass: 'Sapphire', Water: '50 m' },
  },
  kettle: {
    about: 'Four cups of chai in three minutes.',
    highlights: ['Switches itself off', 'Steel inside', 'Turns on its base'],
    specs: { Volume: '1.7 l', Power: '2200 W' },
  },
  blender: {
    about: 'Lassi, chutney and soup from one jug.',
    highlights: ['Crushes ice', 'Small mill for spices', 'Blades come out for washing'],
    specs: { Jug: '1.5 l', Power: '700 W' },
  },
  toaster: {
    about: 'Golden on both sides, every morning.',
    highlights: ['Seven shades', 'Lifts small slices high', 'Crumb tray'],
    specs: { Slots: '2', Power: '850 W' },
  },
  iron: {
    about: 'Steam that takes creases out of cotton at the first stroke.',
    highlights: ['Never drips', 'Cord of three metres', 'Stands steady'],
    specs: { Power: '2600 W', Steam: '45 g/min' },
  },
  suitcase: {
    about: 'Four quiet wheels and a shell that shrugs off every belt.',
    highlights: ['Lock with a code', 'Fits over the seat', 'Five years of warranty'],
    specs: { Size: '55 cm', Volume: '38 l', Weight: '2.6 kg' },
  },
  backpack: {
    about: 'A place for the laptop, the lunch and everything else.',
    highlights: ['Sheds rain', 'Padded back', 'Hidden pocket for papers'],
    specs: { Volume: '24 l', Laptop: '15"' },
  },
  fan: {
    about: 'A breeze for the hottest weeks that hardly moves the meter.',
    highlights: ['Runs on a battery during outages', 'Remote control', 'Turns from side to side'],
    specs: { Speed: '5 steps', Power: '35 W' },
  },
  lamp: {
    about: 'Warm light for the corner where you read.',
    highlights: ['Dims at a touch', 'Bulb included', 'Linen shade'],
    specs: { Height: '52 cm', Light: '2700 K' },
  },
  bat: {
    about: 'English willow with a sweet spot you will find at once.',
    highlights: ['Knocked in and ready', 'Cover included', 'Fresh grip'],
    specs: { Size: 'Full', Weight: '1.2 kg' },
  },
  ball: {
    about: 'Stitched by hand in Sialkot, true in every weather.',
    highlights: ['Match size 5', 'Keeps its air for weeks', 'Pump included'],
    specs: { Size: '5', Weight: '430 g' },
  },
  perfume: {
    about: 'Rose, oud and a little orange peel, from morning to night.',
    highlights: ['Made in small batches', 'Comes in a gift box', 'No alcohol'],
    specs: { Volume: '75 ml', Lasts: '10 h' },
  },
  dinner: {
    about: 'A set for twelve that makes Tuesday look like Eid.',
    highlights: ['Safe in the dishwasher', 'Single pieces can be had later', 'Painted under the glaze'],
    specs: { Pieces: '72', Guests: '12' },
  },
};

/**
 * In each row the first three colours go from light to dark and the fourth stands apart from them.
 * "satisfies" checks that there are four strings to a row, yet keeps the keys known by name, which
 * Hue depends on.
 */
export const hues = {
  graphite: ['#7d8793', '#474f59', '#22272e', '#ffb347'],
  silver: ['#e3e9ee', '#c9d2d9', '#8f9aa5', '#e2574c'],
  white: ['#eaeff2', '#dfe5e9', '#aab4bd', '#2fa7a0'],
  navy: ['#6f8fc4', '#2e4f8c', '#172c55', '#f5b942'],
  teal: ['#8ed6cc', '#2c9a92', '#125a58', '#f59d5b'],
  red: ['#f2948a', '#c93a35', '#7c1a1c', '#ffd25e'],
  copper: ['#f0c3a0', '#c27a4e', '#78401f', '#2f8f8a'],
  olive: ['#c3cf9a', '#7c8c4a', '#424d22', '#e8703a'],
  violet: ['#c9b3ea', '#7b57b8', '#3f2a6b', '#f5c04a'],
  rose: ['#f8d0d6', '#de8797', '#93404f', '#6a5acd'],
  sand: ['#f6e7cc', '#dcbf90', '#94743f', '#3f7ea6'],
} satisfies Record<string, [string, string, string, string]>;

/**
 * Follows the keys above, so a misspelt hue in a product row is a type error.
 */
type Hue = keyof typeof hues;

interface Category {
  /**
   * Counts from one within its own list: 1 is Kitchen among the rewards but Phones among the
   * instalments. It means nothing without knowing which list it belongs to.
   */
  id: number;
  name: string;
  /** The things of its kinds; the first one stands for it in pictures. */
  kinds: string[];
}

/**
 * The first element of a row is the name and all the others are kinds. The second reward row
 * becomes id 2, 'Travel', with suitcase and backpack. Ids follow the position, so new categories
 * belong at the end.
 */
const categoriesOf = (rows: [name: string, ...kinds: string[]][]): Category[] =>
  rows.map(([name, ...held], index) => ({ id: index + 1, name, kinds: held }));

/**
 * Every kind used in rewardProducts has to appear here, and in one category only, since productsOf
 * takes the first that holds it.
 */
export const rewardCategories = categoriesOf([
  ['Kitchen', 'kettle', 'blender', 'toaster', 'microwave', 'dinner'],
  ['Travel', 'suitcase', 'backpack'],
  ['Music & Sound', 'headphones', 'speaker'],
  ['Home', 'lamp', 'iron', 'fan'],
  ['Watches & Scents', 'watch', 'perfume'],
  ['Sports', 'bat', 'ball'],
  ['Phones & Tablets', 'tablet', 'phone', 'camera'],
]);

/**
 * Grouped differently from the rewards: an iron is under Laundry here and under Home there. The
 * same rule holds, that each kind used in instalmentProducts must be listed.
 */
export const instalmentCategories = categoriesOf([
  ['Phones', 'phone'],
  ['Televisions', 'tv'],
  ['Kitchen', 'fridge', 'microwave'],
  ['Laptops & Tablets', 'laptop', 'tablet'],
  ['Cooling', 'aircon', 'fan'],
  ['Laundry', 'washer', 'iron'],
  ['Motorbikes', 'motorbike'],
  ['Cameras & Sound', 'camera', 'headphones', 'speaker'],
]);

export interface Product {
  /**
   * More than a label: pointsOf and plansOf take remainders of it to choose cards and plans.
   */
  id: number;
  name: string;
  kind: string;
  hue: Hue;
  /**
   * The whole category, not its id, taken from the list that was given to productsOf.
   */
  category: Category;
  maker: Maker;
  /** Rupees. */
  price: number;
  about: string;
  /**
   * Markdown: an opening sentence, the highlights as list items and a link about delivery, with
   * blank lines between them.
   */
  description: string;
  specs: Record<string, string>;
}

type Row = [name: string, kind: string, hue: Hue, price: number];

/**
 * Ids run on from firstId in the order of the rows. The rewards take 7001 to 7032 and the
 * instalments 8001 to 8025, so the first catalogue can grow to 1000 rows before the two meet.
 */
const productsOf = (rows: Row[], categories: Category[], firstId: number): Product[] =>
  rows.map(([name, kind, hue, price], index) => {
    // A kind without an entry gets empty texts instead of an error, and its description then has
    // no highlights.
    const { about = '', highlights = [], specs = {} } = kinds[kind] ?? {};
    // The maker is read from the start of the name, so 'Oriel Home Indigo Dinner Set' belongs to
    // Oriel Home and not to Indigo Works. A name that starts with no known maker goes to the first
    // in the list.
    const maker = makers.find((one) => name.startsWith(one.name)) ?? (makers[0] as Maker);
    // The cast on category tells the compiler that a match exists but doesn't check it: a kind
    // missing from the categories would leave the field undefined.
    return {
      ...{ id: firstId + index, name, kind, hue, price, about, specs, maker },
      category: categories.find((one) => one.kinds.includes(kind)) as Category,
      description: [
        `The **${name}** comes with everything it needs.`,
        ...highlights.map((line) => `- ${line}`),
        `Delivered to your door. [How delivery works](https://www.varnellife.example/delivery)`,
      ].join('\n\n'),
    };
  });

export const rewardProducts = productsOf(
  [
    ['Kelvi Swift Kettle', 'kettle', 'copper', 6_500],
    ['Noorsa Cabin Case', 'suitcase', 'teal', 18_900],
    ['Luma Hush Headphones', 'headphones', 'sand', 24_500],
    ['Zephra Meridian Watch', 'watch', 'navy', 32_000],
    ['Oriel Home Garden Dinner Set', 'dinner', 'teal', 27_500],
    ['Pamir Captain’s Bat', 'bat', 'navy', 14_800],
    ['Luma Roof Speaker', 'speaker', 'red', 11_900],
    ['Oriel Home Reading Lamp', 'lamp', 'copper', 7_200],
    ['Indigo Works Slate Tablet', 'tablet', 'silver', 58_000],
    ['Tabaan Rose & Oud', 'perfume', 'rose', 9_400],
    ['Kelvi Mango Blender', 'blender', 'white', 8_900],
    ['Noorsa Day Backpack', 'backpack', 'olive', 7_900],
    ['Kelvi Two-Slice Toaster', 'toaster', 'red', 5_600],
    ['Pamir League Football', 'ball', 'red', 3_900],
    ['Zephra Steam Iron', 'iron', 'violet', 6_900],
    ['Luma Studio Headphones for Long Evenings and Early Flights', 'headphones', 'graphite', 31_000],
    ['Indigo Works Field Camera', 'camera', 'copper', 96_000],
    ['Zephra Stand Fan', 'fan', 'teal', 8_200],
    ['Noorsa Long Haul Case', 'suitcase', 'violet', 26_500],
    ['Oriel Home Evening Lamp', 'lamp', 'violet', 6_800],
    ['Tabaan Amber Night', 'perfume', 'sand', 11_200],
    ['Luma Pocket Speaker', 'speaker', 'teal', 5_900],
    ['Kelvi Grill Microwave', 'microwave', 'graphite', 28_400],
    ['Pamir Junior Bat', 'bat', 'red', 6_200],
    ['Zephra Pulse Watch', 'watch', 'rose', 21_500],
    ['Noorsa Weekend Backpack', 'backpack', 'navy', 9_800],
    ['Oriel Home Indigo Dinner Set', 'dinner', 'navy', 33_900],
    ['Indigo Works Mira Phone', 'phone', 'violet', 74_000],
    ['Kelvi Family Kettle', 'kettle', 'white', 7_400],
    ['Pamir Street Football', 'ball', 'navy', 2_800],
    ['Kelvi Smoothie Blender', 'blender', 'rose', 10_600],
    ['Luma Junior Headphones', 'headphones', 'rose', 8_300],
  ],
  rewardCategories,
  7001,
);

export const instalmentProducts = productsOf(
  [
    ['Indigo Works Mira 5', 'phone', 'violet', 89_999],
    ['Kelvi Polar 340 Fridge', 'fridge', 'silver', 124_500],
    ['Luma Vista 55', 'tv', 'navy', 139_900],
    ['Pamir Courier 125', 'motorbike', 'red', 234_900],
    ['Zephra Breeze 1.5', 'aircon', 'white', 148_000],
    ['Indigo Works Folio 14', 'laptop', 'silver', 189_500],
    ['Noorsa Pearl 9', 'washer', 'white', 96_800],
    ['Tabaan One', 'phone', 'teal', 42_500],
    ['Luma Hush Pro', 'headphones', 'graphite', 36_900],
    ['Kelvi Grill 28', 'microwave', 'red', 31_400],
    ['Indigo Works Mira 5 Max with Night Camera and Leather Case', 'phone', 'graphite', 149_999],
    ['Luma Vista 43', 'tv', 'teal', 84_900],
    ['Zephra Arctic 2.0', 'aircon', 'silver', 182_000],
    ['Kelvi Polar Mini', 'fridge', 'red', 62_000],
    ['Tabaan Slate 11', 'tablet', 'rose', 71_500],
    ['Indigo Works Field 24', 'camera', 'graphite', 164_000],
    ['Pamir Ranger 150', 'motorbike', 'graphite', 318_000],
    ['Noorsa Quick 7', 'washer', 'graphite', 78_400],
    ['Tabaan Two', 'phone', 'rose', 56_900],
    ['Luma Roof XL', 'speaker', 'copper', 28_900],
    ['Indigo Works Folio 16', 'laptop', 'graphite', 274_000],
    ['Kelvi Polar 500 Fridge', 'fridge', 'graphite', 219_000],
    ['Zephra Drift Fan', 'fan', 'violet', 17_800],
    ['Tabaan Lite', 'phone', 'sand', 28_400],
    ['Noorsa Glide Iron', 'iron', 'teal', 14_600],
  ],
  instalmentCategories,
  8001,
);

/**
 * The first four cards are left out, so the order of cards matters to both functions below.
 */
const bankCards = cards.slice(4);
/**
 * Goes by how the card's name begins, so renaming a card can take it out of the instalment plans.
 */
export const isInstalmentCard = ({ typeName }: { typeName: string }) => typeName.startsWith('Dovrin');

/** How many points of which card a product costs: of one, of two or of five cards. */
export function pointsOf({ id, price }: Product) {
  // The remainders 0, 1, 2 and 3 give two, one, five and two cards: 7001 leaves 1 and has one
  // price, 7002 leaves 2 and has five.
  const count = [2, 1, 5, 2][id % 4] ?? 2;
  return Array.from({ length: count }, (_, index) => {
    // Starts at a place set by the id and moves on by two, wrapping round at the end. Five steps
    // reach five different cards only if the list has an odd length of at least five or an even
    // one of at least ten; otherwise a card comes up twice.
    const card = bankCards[(id * 3 + index * 2) % bankCards.length];
    // The roll gets the card's name and nothing of the product, so the rate belongs to the card. A
    // roll of 0.5 gives 0.6 + 0.45 = 1.05 points to the rupee.
    const rate = 0.6 + roll(card?.typeName) * 0.9;
    // Rounded to the nearest hundred: a price of 6,500 at 1.05 makes 6,825, shown as 6,800.
    return { cardId: card?.typeId ?? 0, points: Math.round((price * rate) / 100) * 100 };
  });
}

/** Monthly plans by card; -1 stands for every card that has none of its own. */
export function plansOf({ id, price }: Product) {
  // Turns a list of interests into plans, where the place in the list decides the number of
  // months.
  const plans = (interests: number[]) =>
    interests.map((interest, index) => {
      const months = [3, 6, 12, 18, 24][index] ?? 24;
      // The interest is charged once on the whole price, not per year. At 89,999 and 4 percent
      // over 3 months, 93,598.96 / 3 is rounded up to 31,200, so the payments never add up to less
      // than what is due.
      const monthlyPayment = Math.ceil((price * (1 + interest / 100)) / months);
      // The number of interests keeps the two sets of plans apart: product 8001 has 800140 to
      // 800143 for all cards and 800150 to 800154 for its own.
      return { id: id * 100 + interests.length * 10 + index, months, interest, monthlyPayment };
    });
  // Undefined if there are fewer instalment cards than the remainder asks for; the check below
  // then leaves only the shared plans.
  const own = bankCards.filter(isInstalmentCard)[id % 3];
  const forAll = { cardId: -1, plans: plans([4, 7.5, 12, 18]) };
  if (id % 4 === 0 || !own) return [forAll];
  // Cheaper than the shared plans at each length, and the fifth interest adds a plan over 24
  // months that the others don't have.
  const forOwn = { cardId: own.typeId, plans: plans([0, 2.5, 6, 9, 14]) };
  // Ids that leave 2 when divided by 5, such as 8002, are offered on their own card alone, with no
  // -1 entry. Callers can't count on finding one.
  return id % 5 === 2 ? [forOwn] : [forOwn, forAll];
}
