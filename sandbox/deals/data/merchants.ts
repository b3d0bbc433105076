/*
 * Builds the list of merchants and decides which cities each of them is found in. Rows written by
 * hand, grouped by category id, are joined with five hundred small shops made by pairing family
 * names with trades. One pass then turns all rows into records whose ids come from category and
 * position, so the order of the rows matters. isIn works on the finished records, and relies on
 * both their names and their ids.
 */
import type { City } from './cities';
import { pick, roll } from './seeded';

/**
 * The ids are the keys of rows below and the thousands in a merchant's id, so renumbering a
 * category renumbers its merchants. Category 9 has no rows there because its shops are generated,
 * and category 10 has no merchants at all.
 */
export const categories = [
  { id: 1, name: 'Restaurants', motif: 'karahi' },
  { id: 2, name: 'Cafés & Desserts', motif: 'coffee' },
  { id: 3, name: 'Shopping', motif: 'dress' },
  { id: 4, name: 'Beauty & Spa', motif: 'spa' },
  { id: 5, name: 'Entertainment', motif: 'cinema' },
  { id: 6, name: 'Travel & Hotels', motif: 'plane' },
  { id: 7, name: 'Sports & Fitness', motif: 'dumbbell' },
  { id: 8, name: 'Health', motif: 'heart' },
  { id: 9, name: 'Neighbourhood Shops', motif: 'basket' },
  { id: 10, name: 'Car Care', motif: 'kart' },
];

/** When the doors are open; a few big chains differ from branch to branch. */
export type Hours = 'always' | 'day' | 'lunch' | 'meals' | 'morning' | 'night' | 'afternoon';

/**
 * Records are made from rows further down. The optional fields are there only if a row's last
 * element sets them, so a reader must allow for undefined.
 */
export interface Merchant {
  /**
   * Category times 1000 plus the place in its list, counted from one: 'Tandoor Gali', second in
   * category 1, is 1002.
   */
  id: number;
  /**
   * Goes into the roll that isIn makes, so a new name can move a merchant into other cities or out
   * of them.
   */
  name: string;
  /**
   * The id of an entry in categories, not its name. isIn treats 9 differently from the rest.
   */
  category: number;
  /**
   * The merchant's own, which may differ from its category's: 'Saffron Angan' has 'biryani' where
   * Restaurants has 'karahi'. The patterns in dishes() look for words like these, so a new word
   * for food gets the sweet menu until it is added there.
   */
  motif: string;
  about: string;
  hours: Hours;
  /** Sells on the web; without a branch it sells only there. */
  online?: boolean;
  /** How many branches it has in Karachi; by itself one to three. */
  branches?: number;
  /** The service doesn't know where it lies. */
  lost?: boolean;
}

/**
 * The short form in which merchants are written down. The last element can set any field of a
 * merchant, and it wins over what the other elements and the position give.
 */
type Row = [name: string, motif: string, hours: Hours, about: string, more?: Partial<Merchant>];

/**
 * Add new merchants at the end of a category. A row put in between shifts the ids of all that
 * follow it, and a new first row changes which merchant Lahore is sure to have.
 */
const rows: Record<number, Row[]> = {
  1: [
    [
      'Saffron Angan',
      'biryani',
      'lunch',
      'Slow-cooked rice and courtyard dinners under old neem trees.',
      { branches: 4 },
    ],
    ['Tandoor Gali', 'grill', 'lunch', 'Bread from the clay oven and kebabs turned over charcoal.'],
    ['The Brass Handi', 'karahi', 'meals', 'Karahis served in the pan they were cooked in.', { branches: 1 }],
    ['Coastal Catch', 'fish', 'night', 'The morning’s catch, grilled by the sea wall in the evening.', { branches: 1 }],
    [
      'Nihari Mehfil',
      'karahi',
      'morning',
      'Nihari that has simmered since midnight, gone before noon.',
      { branches: 1 },
    ],
    [
      'Burger Yard',
      'burger',
      'always',
      'Smashed patties, home-made pickles and fries cut by hand.',
      { branches: 5, online: true },
    ],
    ['Pizza Quarter', 'pizza', 'lunch', 'Thin crusts, wood fire and twenty toppings.', { branches: 3, online: true }],
    ['Lotus Wok', 'noodles', 'meals', 'Hand-pulled noodles and dumplings steamed to order.'],
    ['Umber Sushi', 'sushi', 'meals', 'A long counter, a short menu and very fresh fish.', { branches: 1 }],
    ['Peshawari Dera', 'grill', 'night', 'Lamb on long skewers, green tea and floor cushions.'],
    ['Chandni Rooftop', 'grill', 'night', 'Barbecue with a view over the whole city.', { branches: 1 }],
    ['Biryani Bagh', 'biryani', 'lunch', 'Three kinds of biryani, and nothing else since 1988.'],
    ['Olive & Thyme', 'pizza', 'lunch', 'Mezze, flatbreads and salads for long lunches.'],
    ['Daal Chawal Club', 'biryani', 'lunch', 'The lunch of every childhood, cooked with care.'],
    ['Old Harbour Grill', 'fish', 'meals', 'Steaks, prawns and a jazz trio on Thursdays.', { branches: 1 }],
    ['Rolls Republic', 'grill', 'always', 'Paratha rolls for people who can’t sit down.', { branches: 4 }],
    ['Mirchi Junction', 'karahi', 'lunch', 'For those who like it hot, and for their careful friends.'],
    ['Casa Limone', 'pizza', 'meals', 'Pasta made every morning, lemon in almost everything.', { branches: 1 }],
    ['Ginger & Smoke', 'noodles', 'meals', 'Korean barbecue that you grill at your own table.'],
    ['The Breakfast Tawa', 'croissant', 'morning', 'Halwa puri, omelettes and the first paper of the day.'],
  ],
  2: [
    ['Third Chai', 'chai', 'always', 'Tea brewed three times, for talks that take three cups.', { branches: 5 }],
    ['Paper Lantern Coffee', 'coffee', 'day', 'Beans roasted upstairs, quiet corners downstairs.'],
    ['Kulfi Kahani', 'icecream', 'afternoon', 'Kulfi on a stick in flavours your grandmother knew.'],
    [
      'Butter & Bloom Bakery',
      'croissant',
      'day',
      'Croissants at eight, cakes by noon, flowers all day.',
      { online: true },
    ],
    ['The Waffle Veranda', 'waffle', 'afternoon', 'Crisp waffles under slow ceiling fans.'],
    ['Cocoa Courtyard', 'cake', 'afternoon', 'Dark chocolate, in every shape a spoon can take.'],
    ['Meetha Ghar', 'sweets', 'day', 'Gulab jamun, barfi and boxes for every good news.', { branches: 23 }],
    ['Cardamom Café', 'coffee', 'day', 'Breakfast until four, and a cat who owns the window seat.'],
    ['Gola Corner', 'icecream', 'night', 'Shaved ice in eleven colours.', { branches: 1 }],
    ['Slice of Sunday', 'cake', 'day', 'Birthday cakes that taste as good as they look.', { online: true }],
  ],
  3: [
    [
      'Rang Boutique',
      'dress',
      'day',
      'Lawn, silk and hand embroidery, cut for real people.',
      { branches: 3, online: true },
    ],
    ['Khaddar House', 'dress', 'day', 'Woven on wooden looms, worn everywhere.'],
    ['Kicks Avenue', 'shoe', 'day', 'Sneakers for running, and for not running at all.', { online: true }],
    ['Little Stars Toys', 'kite', 'day', 'Toys that survive younger brothers.'],
    [
      'Page & Pen Books',
      'books',
      'day',
      'New and second-hand books, sent to your door.',
      { online: true, branches: 0 },
    ],
    [
      'Gadget Gully',
      'gadget',
      'always',
      'Phones, laptops and honest advice about both.',
      { online: true, branches: 0 },
    ],
    ['Bazm Home', 'sofa', 'day', 'Furniture that leaves room for guests.'],
    ['Mehr Jewellers', 'ring', 'day', 'Three generations of gold, one very patient bench.', { branches: 1 }],
    ['Lens & Frame', 'glasses', 'day', 'An eye test, a good frame and your glasses in an hour.'],
    ['Sutlej Linen', 'sofa', 'day', 'Sheets and towels that get softer with the years.'],
  ],
  4: [
    ['Neem Day Spa', 'spa', 'day', 'Massages, steam and an hour without a telephone.'],
    ['Gul Salon', 'scissors', 'day', 'Cuts and colour for weddings and for Wednesdays.', { branches: 3 }],
    ['The Gentlemen’s Chair', 'scissors', 'afternoon', 'Hot towels, sharp blades, good company.'],
    ['Sandal Spa', 'spa', 'day', 'Sandalwood oil and hands that know their work.', { branches: 1 }],
    ['Polish Nail Bar', 'polish', 'day', 'Two hundred colours, ten fingers, half an hour.'],
    ['Henna House', 'polish', 'afternoon', 'Patterns for brides, cousins and curious tourists.'],
    ['Ziba Studio', 'scissors', 'day', 'Make-up that still looks like you.'],
    ['Aloe Skin Clinic', 'spa', 'day', 'Skin care by doctors, without the waiting room.', { branches: 1 }],
  ],
  5: [
    [
      'Roshni Cinemas',
      'cinema',
      'afternoon',
      'Six screens, deep seats and proper popcorn.',
      { branches: 2, online: true },
    ],
    [
      'Strike Lane Bowling',
      'bowling',
      'afternoon',
      'Twelve lanes and shoes that are nearly comfortable.',
      { branches: 1 },
    ],
    ['Pixel Arcade', 'game', 'afternoon', 'Old machines, new headsets and no closing bell.'],
    ['Kite Go-Karts', 'kart', 'afternoon', 'Eight hundred metres, eleven bends, one champion.', { branches: 1 }],
    ['Escape Haveli', 'lock', 'night', 'Sixty minutes, five rooms and one very old secret.', { branches: 1 }],
    ['Sky Jump Arena', 'kite', 'day', 'Trampolines from wall to wall, socks included.', { branches: 1 }],
  ],
  6: [
    [
      'Hotel Sahil Grand',
      'hotel',
      'always',
      'Rooms with a view of the water and a long breakfast.',
      { branches: 1, online: true },
    ],
    ['Safar Travels', 'plane', 'day', 'Tickets, visas and someone who answers at night.', { online: true }],
    ['Mountain Post Lodges', 'camp', 'always', 'Wooden lodges at the end of the road.', { online: true, branches: 0 }],
    [
      'Dune Desert Camps',
      'camp',
      'always',
      'Two nights of stars, camels and warm blankets.',
      { branches: 1, lost: true },
    ],
    ['The Airport Nest', 'hotel', 'always', 'Sleep by the hour, five minutes from the gate.', { branches: 1 }],
  ],
  7: [
    ['Iron Courtyard Gym', 'dumbbell', 'always', 'Weights, trainers and no mirrors on the ceiling.', { branches: 3 }],
    ['Padel Point', 'racket', 'always', 'Four glass courts, lit until the last set.', { branches: 2 }],
    ['Blue Lane Swim Club', 'swim', 'morning', 'Lanes for the fast and lessons for the brave.', { branches: 1 }],
    ['Asana Yoga Room', 'spa', 'morning', 'Small classes before the city wakes.'],
  ],
  8: [
    ['Bright Smile Dental', 'tooth', 'day', 'Gentle dentists who explain before they drill.'],
    ['Vital Lab', 'flask', 'always', 'Tests at home, results on your phone by evening.', { branches: 7, online: true }],
    ['Sehat Physio', 'heart', 'day', 'Backs, knees and shoulders put right.'],
    ['Clear Sight Eye Care', 'glasses', 'day', 'Examinations and surgery in one quiet house.', { branches: 1 }],
  ],
};

/**
 * Twenty-five names, which with twenty trades make the five hundred shops. The text is split at
 * bare commas, so a space after a comma would become part of a name.
 */
const families =
  'Abbasi,Ahmed,Ansari,Baig,Bukhari,Chaudhry,Farooqi,Haider,Hashmi,Iqbal,Jamil,Kazmi,Khalid,Lodhi,Malik,Mirza,Naqvi,Qureshi,Rafiq,Rizvi,Saeed,Sheikh,Siddiqui,Tariq,Zaidi'.split(
    ',',
  );
/**
 * The outer loop runs over the trades, so shops come in blocks of twenty-five: 9001 to 9025 are
 * the pharmacies, and 9026 is 'Abbasi Mart'. Motifs may repeat, but a repeated trade would give
 * two shops the same name.
 */
const trades: [name: string, motif: string][] = [
  ['Pharmacy', 'pills'],
  ['Mart', 'basket'],
  ['Bakers', 'croissant'],
  ['Book Corner', 'books'],
  ['Sweets', 'sweets'],
  ['Tea Stall', 'chai'],
  ['Tailors', 'dress'],
  ['Shoes', 'shoe'],
  ['Opticians', 'glasses'],
  ['Electronics', 'gadget'],
  ['Fruit & Vegetables', 'basket'],
  ['Barbers', 'scissors'],
  ['Chemist', 'pills'],
  ['Ice Cream', 'icecream'],
  ['Furnishers', 'sofa'],
  ['Toys', 'kite'],
  ['Laundry', 'dress'],
  ['Naan Shop', 'grill'],
  ['Milk Shop', 'chai'],
  ['Stationers', 'books'],
];

/** Five hundred small shops: what a long list is tried with. */
const shops: Row[] = trades.flatMap(([trade, motif]) =>
  families.map((family): Row => {
    // Family and trade are handed over along with the choices, so the pick is made for this one
    // shop. The "as const" keeps the four words as literals instead of plain strings, so that the
    // result fits Hours.
    const open = pick(['day', 'lunch', 'always', 'morning'] as const, family, trade);
    return [`${family} ${trade}`, motif, open, 'Round the corner, and always glad to see you.', { branches: 1 }];
  }),
);

/**
 * Object.entries lists whole-number keys in rising order and as strings, hence the Number calls.
 * The fifth row of category 1 gets 1 * 1000 + 4 + 1 = 1005, and the last small shop 9500. Ids stay
 * unique as long as a category has fewer than 1000 rows. The extras are spread last so that they
 * override, and spreading a missing one adds nothing.
 */
export const merchants: Merchant[] = Object.entries({ ...rows, 9: shops }).flatMap(([category, list]) =>
  list.map(([name, motif, open, about, more], index) => ({
    id: Number(category) * 1000 + index + 1,
    name,
    category: Number(category),
    motif,
    about,
    hours: open,
    ...more,
  })),
);

/** How much of the whole list a city has. */
const reach: Record<string, number> = {
  Karachi: 1,
  Lahore: 0.8,
  Islamabad: 0.6,
  Rawalpindi: 0.4,
  Faisalabad: 0.35,
  Multan: 0.3,
  Hyderabad: 0.2,
  'Rahim Yar Khan': 0.12,
  Mumbai: 0.15,
};

/**
 * Small shops are in Karachi alone. Any other merchant is in a city if its roll lies below the
 * city's reach, so 0.3 passes in Lahore (0.8) but not in Hyderabad (0.2). City and country are
 * part of the roll, so each city is decided separately. A city without an entry has a reach of 0,
 * which no roll from zero upwards can pass. Lahore also has the first merchant of each category
 * from 1 to 8, whatever the roll: their ids leave 1 when divided by 1000.
 */
export const isIn = (merchant: Merchant, { city, country }: City) =>
  merchant.category === 9
    ? city === 'Karachi'
    : roll(merchant.name, city, country) < (reach[city] ?? 0) || (city === 'Lahore' && merchant.id % 1000 === 1);
