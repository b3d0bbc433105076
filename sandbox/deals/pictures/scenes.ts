/*
 * Draws the pictures of merchants and categories as SVG strings: views of a house, single things,
 * logos, menus, banners and plain grounds. Colours, patterns and layouts are not stored but follow
 * from a seed or a number, through `pick`, `roll` or a remainder. `scene` chooses among three
 * views, and `still` reuses the poster view with another motif. Patterns and gradients are
 * referred to by id within the one document that defines them.
 */
import { pick, roll } from '../data/seeded';
import { escaped, fade, svg } from './canvas';
import { motifs, type Palette } from './motifs';

/**
 * The order within a palette is fixed: light, middle, dark, accent. The functions below unpack it
 * by position. `ground` and `tile` also count through the list itself, so a palette inserted in
 * the middle recolours them.
 */
const palettes: Palette[] = [
  ['#f8d3b0', '#dd7a45', '#7c2f1d', '#f2b33d'],
  ['#c4e6df', '#35a294', '#145a58', '#f2795b'],
  ['#dccdf2', '#8461bd', '#3f2a6b', '#f5b942'],
  ['#cbe0f7', '#4786ca', '#1d3f73', '#f2a03d'],
  ['#f7cfd6', '#d0607b', '#6e2139', '#f4b860'],
  ['#dbe8bf', '#86a644', '#3f5721', '#e8703a'],
  ['#fbe4a6', '#e0a22e', '#7a4a10', '#c8452f'],
  ['#d3d9de', '#6f8190', '#2b3a47', '#ef8b4a'],
  ['#c9ecd3', '#48a86d', '#1c5a3a', '#f5c04a'],
  ['#f5d7c4', '#b9694a', '#54281b', '#4fa3a0'],
  ['#d6ecf2', '#4aa3b8', '#1c5567', '#f07c6c'],
  ['#ead2e8', '#a8579c', '#52234d', '#f0b84c'],
];

/**
 * The label goes along with the seed, and the choices of a tile, a logo and a view pass labels of
 * their own.
 */
const paletteOf = (seed: unknown): Palette => pick(palettes, 'palette', seed);

// Tiles that are repeated over a ground.
const tiles: [size: number, drawing: string][] = [
  [40, '<circle cx="20" cy="20" r="5"/>'],
  [48, '<path d="M24 6l18 18l-18 18l-18 -18z" fill="none" stroke="#fff" stroke-width="3"/>'],
  [36, '<path d="M0 36L36 0M-9 9L9 -9M27 45L45 27" stroke="#fff" stroke-width="5"/>'],
  [56, '<path d="M28 4l7 17l17 7l-17 7l-7 17l-7 -17l-17 -7l17 -7z"/>'],
  [60, '<path d="M0 30q15 -20 30 0t30 0M0 60q15 -20 30 0t30 0" fill="none" stroke="#fff" stroke-width="4"/>'],
  [44, '<path d="M0 22h44M22 0v44" stroke="#fff" stroke-width="2"/>'],
  [
    52,
    '<path d="M26 0a26 26 0 0 1 -26 26a26 26 0 0 1 26 26a26 26 0 0 1 26 -26a26 26 0 0 1 -26 -26z" fill="none" stroke="#fff" stroke-width="3"/>',
  ],
];

/**
 * The size must be that of the field its drawing was made for, or the repeats would not meet at
 * their edges. `userSpaceOnUse` counts it in units of the picture, so tiles keep their size
 * whatever shape they fill. Callers refer to the pattern by `id`.
 */
function pattern(id: string, seed: string, opacity: number) {
  const [size, drawing] = pick(tiles, 'tile', seed);
  return `<pattern id="${id}" width="${size}" height="${size}" patternUnits="userSpaceOnUse"><g fill="#fff" opacity="${opacity}">${drawing}</g></pattern>`;
}

/**
 * Motifs are scaled as fields of 200 units: size 160 gives a scale of 0.8. An unknown motif leaves
 * an empty group, not an error.
 */
const draw = (motif: string, palette: Palette, x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size / 200})">${motifs[motif]?.(palette) ?? ''}</g>`;

/** What else stands about in the same kind of house. */
const relatives: string[][] = [
  ['karahi', 'biryani', 'grill', 'chai', 'sweets'],
  ['burger', 'pizza', 'icecream', 'noodles'],
  ['sushi', 'fish', 'noodles', 'biryani'],
  ['coffee', 'croissant', 'cake', 'waffle', 'icecream', 'chai'],
  ['dress', 'shoe', 'ring', 'glasses'],
  ['spa', 'polish', 'scissors'],
  ['cinema', 'game', 'bowling', 'kart', 'lock', 'kite'],
  ['hotel', 'plane', 'camp', 'swim'],
  ['dumbbell', 'racket', 'swim', 'heart'],
  ['tooth', 'flask', 'heart', 'pills', 'glasses'],
  ['sofa', 'books', 'gadget', 'glasses'],
  ['basket', 'pills', 'sweets', 'croissant'],
];
/**
 * Only the first group with the motif counts, so the order of the groups matters for one that
 * stands in several: "swim" gets hotel, plane and camp, not dumbbell. A motif in no group has no
 * relatives.
 */
const othersOf = (motif: string) =>
  relatives.find((group) => group.includes(motif))?.filter((one) => one !== motif) ?? [];

/**
 * The seed is kept apart from the name so that `still` can vary the colours of a picture without
 * touching the name.
 */
interface Subject {
  seed: string;
  name: string;
  motif: string;
}

/** On a bare ground, as a poster would show it. */
function poster({ seed, motif }: Subject, width: number, height: number) {
  const palette = paletteOf(seed);
  const [light, mid, dark] = palette;
  // A wide picture moves the motif to the right, a square or high one centres it. At 800 by 450
  // the size is 369 around x = 496; at 600 by 600 it is 420 around x = 300. The drawing is then
  // set so that 98% of its height ends on the line of its shadow, at 0.9 of the height.
  const size = height * (width > height ? 0.82 : 0.7);
  const x = width * (width > height ? 0.62 : 0.5) - size / 2;
  return svg(
    width,
    height,
    `<defs>${fade('g', light, mid, 1)}${pattern('p', seed, 0.28)}</defs><rect width="${width}" height="${height}" fill="url(#g)"/><rect width="${width}" height="${height}" fill="url(#p)"/>
<circle cx="${x + size / 2}" cy="${height / 2}" r="${size * 0.56}" fill="#fff" opacity=".3"/><ellipse cx="${x + size / 2}" cy="${height * 0.9}" rx="${size * 0.44}" ry="${height * 0.035}" fill="${dark}" opacity=".25"/>${draw(motif, palette, x, height * 0.9 - size * 0.98, size)}`,
  );
}

/** Inside: lamps, a wall, and a counter with what is sold. */
function room({ seed, motif }: Subject, width: number, height: number) {
  const palette = paletteOf(seed);
  const [light, mid, dark, accent] = palette;
  // The y of the counter's top edge, not a height: 333 in a picture 450 high. Lamp light ends
  // there and the goods stand on it.
  const floor = height * 0.74;
  const size = height * 0.42;
  const others = othersOf(motif);
  // Picks where to start among the relatives; the one after it follows, wrapping round at the end.
  // With four relatives and a start of 3, the second is number 0.
  const first = Math.floor(roll(seed, 'shelf') * others.length);
  // The merchant's own motif takes the middle. Without relatives both neighbours are undefined, as
  // a remainder by 0 is NaN, and the drawing below puts the own motif there too.
  const shown = [others[first], motif, others[(first + 1) % others.length]];
  // The position of a lamp also goes into its roll, so the three can hang at different lengths. In
  // a picture 450 high the cord is 63 long and at most 45 more.
  const lamps = [0.18, 0.5, 0.82].map((at) => {
    const x = width * at;
    const drop = height * (0.14 + roll(seed, at) * 0.1);
    return `<path d="M${x} 0v${drop}" stroke="${dark}" stroke-width="4"/><path d="M${x - 34} ${drop + 30}q0 -32 34 -32t34 32z" fill="${accent}"/><path d="M${x - 34} ${drop + 30}L${x - 100} ${floor}h200L${x + 34} ${drop + 30}z" fill="#fff" opacity=".16"/>`;
  });
  // The counter is painted after the lamps, and the goods after the counter, so that they stand in
  // front. Their centres lie at 0.2, 0.5 and 0.8 of the width.
  return svg(
    width,
    height,
    `<defs>${pattern('p', seed, 0.22)}</defs><rect width="${width}" height="${height}" fill="${mid}"/><rect width="${width}" height="${floor}" fill="url(#p)"/>${lamps.join('')}
<rect y="${floor}" width="${width}" height="${height}" fill="${dark}"/><rect y="${floor}" width="${width}" height="14" fill="${light}"/>
${shown.map((one, index) => draw(one ?? motif, palette, width * (0.2 + index * 0.3) - size / 2, floor - size * 0.94, size)).join('')}`,
  );
}

/** Outside: an awning, a sign, a window and a door. */
function shopfront({ seed, name, motif }: Subject, width: number, height: number) {
  const palette = paletteOf(seed);
  const [light, mid, dark, accent] = palette;
  // The house is measured in shares of the picture, so it fits any format: at 800 by 450 the
  // pavement begins at y = 405, and the front runs from x = 80 to 720.
  const street = height * 0.9;
  const top = height * 0.34;
  const left = width * 0.1;
  const wide = width * 0.8;
  // Ten stripes side by side, each ending in a half ellipse as wide as itself. Even ones take the
  // accent, odd ones cream. At a width of 800 a stripe is 64 wide and its rounded end hangs about
  // 27 deep.
  const stripes = Array.from(
    { length: 10 },
    (_, index) =>
      `<path d="M${left + (index * wide) / 10} ${top}h${wide / 10}v${height * 0.1}a${wide / 20} ${wide / 24} 0 0 1 ${-wide / 10} 0z" fill="${index % 2 ? '#fffaf0' : accent}"/>`,
  );
  // The stripes come after window and door because they hang over them: at 800 by 450 they reach y
  // = 225, while the window starts at 207. The name on the sign shrinks with its length to stay on
  // the board: up to 22 characters it is written at 38.25, one of 36 characters at 24.
  return svg(
    width,
    height,
    `<defs>${fade('s', '#bcd9ea', '#f6ead6')}</defs><rect width="${width}" height="${height}" fill="url(#s)"/><path d="M0 ${height * 0.3}h${left + 6}v${height}H0zM${left + wide - 6} ${height * 0.22}H${width}v${height}H${left + wide - 6}z" fill="${dark}" opacity=".18"/>
<rect x="${left}" y="${height * 0.1}" width="${wide}" height="${street - height * 0.1}" fill="${mid}"/><rect x="${left - 8}" y="${height * 0.08}" width="${wide + 16}" height="12" fill="${dark}"/>
<rect x="${width * 0.18}" y="${height * 0.15}" width="${width * 0.64}" height="${height * 0.15}" rx="8" fill="${dark}"/><text x="${width / 2}" y="${height * 0.25}" text-anchor="middle" font-family="Georgia, serif" font-weight="700" font-size="${Math.min(height * 0.085, (width * 1.08) / name.length)}" fill="${light}">${escaped(name)}</text>
<rect x="${width * 0.16}" y="${height * 0.46}" width="${width * 0.42}" height="${height * 0.36}" rx="6" fill="#fdf3dc"/>${draw(motif, palette, width * 0.37 - height * 0.16, height * 0.49, height * 0.32)}<rect x="${width * 0.16}" y="${height * 0.46}" width="${width * 0.42}" height="${height * 0.36}" rx="6" fill="none" stroke="${dark}" stroke-width="8"/>
<rect x="${width * 0.65}" y="${height * 0.46}" width="${width * 0.17}" height="${street - height * 0.46}" rx="6" fill="${dark}"/><rect x="${width * 0.67}" y="${height * 0.5}" width="${width * 0.13}" height="${height * 0.2}" rx="4" fill="${light}"/><circle cx="${width * 0.675}" cy="${height * 0.77}" r="5" fill="${accent}"/>${stripes.join('')}
<rect y="${street}" width="${width}" height="${height}" fill="#8d8f96"/><path d="M${left - 26} ${street}l6 -26h36l6 26z" fill="${accent}"/><circle cx="${left - 2}" cy="${street - 48}" r="30" fill="#5f9e54"/>`,
  );
}

/**
 * Motifs that make no sense on a counter inside. The test finds these words anywhere in the motif,
 * so a new motif that contains one of them is treated the same.
 */
const outdoors = /hotel|plane|camp|kart|swim/;
const kinds = [poster, room, shopfront];

/** One of the views of a merchant; `turn` chooses another. */
export function scene(subject: Subject, turn: number, width: number, height: number) {
  // The seed sets the first view and the turn steps on from there, so three turns in a row reach
  // three different entries: a start of 1 gives room, shopfront, poster. A turn that is NaN finds
  // no entry and falls back to the poster.
  const kind = kinds[(Math.floor(roll(subject.seed, 'kind') * 3) + turn) % 3] ?? poster;
  // An outdoor motif gets the poster in place of the room, and so shows the same poster for two
  // turns out of three.
  return (kind === room && outdoors.test(subject.motif) ? poster : kind)(subject, width, height);
}

/** Things alone, in the merchant's colours: a photo, a deal. */
export function still(subject: Subject, turn: number, size = 600) {
  // The own motif comes first, so turn 0 shows it. For "karahi" the list has five entries, and
  // turn 7 gives 7 % 5 = 2, which is "grill".
  const all = [subject.motif, ...othersOf(subject.motif)];
  const motif = all[turn % all.length] ?? subject.motif;
  // Turn 0 keeps the merchant's seed and with it the palette of the other pictures. Any other turn
  // is appended to the seed, so palette and pattern are picked anew, even when the motif comes
  // round again.
  return poster({ ...subject, motif, seed: turn ? `${subject.seed}${turn}` : subject.seed }, size, size);
}

/**
 * Takes the first letters of at most two words, after dropping a leading "The" and words of one
 * letter. Whatever is not a letter separates words, in any script: "The Tea & Cake House" gives
 * "TC". A name without a longer word gives an empty string.
 */
const initials = (name: string) =>
  name
    .replace(/^The /, '')
    .split(/[^\p{L}]+/u)
    .filter((word) => word.length > 1)
    .slice(0, 2)
    .map((word) => word[0])
    .join('');

/** A sign, in one of four manners. */
export function logo({ seed, name, motif }: Subject) {
  const palette = paletteOf(seed);
  const [light, mid, dark, accent] = palette;
  const letters = escaped(initials(name));
  // Text is placed by its baseline, so `y` lies below the middle of the sign at 120 and grows with
  // the size of the letters: 152 for 92, 160 for 116.
  const written = (size: number, y: number, fill: string, font = 'Georgia, serif') =>
    `<text x="120" y="${y}" text-anchor="middle" font-family="${font}" font-weight="700" font-size="${size}" fill="${fill}">${letters}</text>`;
  // All four signs are built and one is then picked by the seed, so adding a manner or changing
  // their order can give merchants another logo. The last one writes the full name, smaller from
  // 13 characters on: 25 characters get size 10.
  const manners = [
    `<rect width="240" height="240" fill="${dark}"/><circle cx="120" cy="120" r="88" fill="none" stroke="${accent}" stroke-width="6"/>${written(92, 152, light)}`,
    `<rect width="240" height="240" fill="${light}"/>${draw(motif, palette, 40, 34, 160)}`,
    `<rect width="240" height="240" fill="${mid}"/><path d="M0 240L240 0v240z" fill="${dark}" opacity=".35"/>${written(116, 160, '#fff', 'system-ui, sans-serif')}`,
    `<rect width="240" height="240" fill="#fffaf0"/><circle cx="120" cy="104" r="78" fill="${light}"/>${draw(motif, palette, 62, 40, 116)}<path d="M30 190h180v30H30z" fill="${dark}"/><text x="120" y="212" text-anchor="middle" font-family="system-ui, sans-serif" font-weight="700" font-size="${Math.min(20, 250 / name.length)}" fill="#fff">${escaped(name)}</text>`,
  ];
  return svg(240, 240, pick(manners, 'logo', seed));
}

/** A page of a menu. */
export function menu({ seed, name, motif }: Subject, page: number, dishes: readonly string[]) {
  const palette = paletteOf(seed);
  const [light, mid, dark] = palette;
  const lines = dishes.map((dish, index) => {
    // Eight dishes fit: the last then stands at 300 + 7 * 58 = 706. A ninth would be at 764, below
    // the page number at 752.
    const y = 300 + index * 58;
    // The price hangs on the seed and the dish, not on the line, so reordering the dishes leaves
    // it alone. It moves in steps of 50 from 250: a roll of 0.5 gives 250 + 50 * 20 = 1250.
    const price = 250 + 50 * Math.floor(roll(seed, dish) * 40);
    return `<text x="60" y="${y}" font-size="25" fill="#2b2b2b">${escaped(dish)}</text><path d="M60 ${y + 16}h480" stroke="${mid}" stroke-width="1.500" stroke-dasharray="3 6"/><text x="540" y="${y}" text-anchor="end" font-size="25" font-weight="700" fill="${dark}">${price}</text>`;
  });
  return svg(
    600,
    800,
    `<rect width="600" height="800" fill="#fffaf0"/><rect x="22" y="22" width="556" height="756" fill="none" stroke="${mid}" stroke-width="4"/><circle cx="300" cy="118" r="72" fill="${light}"/>${draw(motif, palette, 244, 60, 112)}
<g font-family="Georgia, serif"><text x="300" y="236" text-anchor="middle" font-size="36" font-weight="700" fill="${dark}">${escaped(name)}</text>${lines.join('')}<text x="300" y="752" text-anchor="middle" font-size="20" fill="${mid}">${page}</text></g>`,
  );
}

/** A wide strip that promises something. */
export function banner({ seed, name, motif }: Subject, promise: string) {
  const palette = paletteOf(seed);
  const [light, mid, dark, accent] = palette;
  // Lines of the promise are split at "|" and stand 70 apart from 212. The bar below follows their
  // number: y = 244 after one line, 314 after two. After three it ends at 394, just inside the
  // height of 400, so more lines do not fit.
  return svg(
    1000,
    400,
    `<defs>${fade('g', dark, mid, 1)}${pattern('p', seed, 0.12)}</defs><rect width="1000" height="400" fill="url(#g)"/><rect width="1000" height="400" fill="url(#p)"/><circle cx="790" cy="200" r="210" fill="${light}"/>${draw(motif, palette, 640, 48, 300)}
<g font-family="system-ui, sans-serif" fill="#fff"><text x="56" y="132" font-size="38" font-weight="600" fill="${light}">${escaped(name)}</text>${promise
      .split('|')
      .map(
        (line, index) =>
          `<text x="56" y="${212 + index * 70}" font-size="64" font-weight="800">${escaped(line)}</text>`,
      )
      .join(
        '',
      )}</g><rect x="56" y="${212 + promise.split('|').length * 70 - 38}" width="90" height="10" rx="5" fill="${accent}"/>`,
  );
}

/** Colour and pattern alone, to write on. */
export function ground(number: number) {
  // Counts through the twelve palettes directly, without `pick`, so neighbouring numbers get
  // different ones: 13 gives the second. The cast needs a whole number from 0 up; only the pattern
  // is picked by seed.
  const [, mid, dark] = palettes[number % palettes.length] as Palette;
  return svg(
    800,
    450,
    `<defs>${fade('g', mid, dark, 1)}${pattern('p', String(number), 0.16)}</defs><rect width="800" height="450" fill="url(#g)"/><rect width="800" height="450" fill="url(#p)"/>`,
  );
}

/** The tile of a category: high and narrow. */
export const tile = (motif: string, number: number) => {
  // Used for the pattern only; the palette comes from the number itself, as in `ground`, so a
  // category shares its colours with the ground of the same number.
  const seed = String(number);
  const palette = palettes[number % palettes.length] as Palette;
  const [light, mid, dark] = palette;
  // The dark hill is painted before the motif, which reaches down to y = 324 and so stands in
  // front of the crest at 300.
  return svg(
    300,
    420,
    `<defs>${fade('g', light, mid)}${pattern('p', seed, 0.22)}</defs><rect width="300" height="420" fill="url(#g)"/><rect width="300" height="420" fill="url(#p)"/><path d="M0 330q150 -60 300 0v90H0z" fill="${dark}" opacity=".85"/>${draw(motif, palette, 40, 104, 220)}`,
  );
};
