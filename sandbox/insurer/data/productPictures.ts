/** The pictures of the plans: one hand, one object for each subject, set in a landscape or on a plain ground. */

const svg = (width: number, height: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}" preserveAspectRatio="xMidYMid slice">${body}</svg>`;

/**
 * What scene and icon need to draw a subject. The object is bare markup without a frame: outline
 * colour and line width come from the group that place puts around it, so a shape states a stroke
 * only where it departs from that.
 */
type Subject = {
  /** Sky above, sky below, hills. */
  colours: [high: string, low: string, far: string, near: string];
  /** Drawn in a field of 200 by 200 that it stands on. */
  object: string;
};

/**
 * The outline of the objects, set once in place and inherited by their shapes.
 */
const ink = '#123f55';
const gold = '#eab04a';
const paper = '#fffaf0';

/**
 * Stacks coins from the bottom up: the first lies at y 180 and each further one 17 higher, exactly
 * its own height, so they touch without a gap. Six coins reach up to 180 - 5 * 17 = 95, and the
 * stem of the plant in the savings picture starts just above, at 92. That stem stands at x 159,
 * the middle of a coin 46 wide that begins at 136.
 */
const coins = (x: number, count: number) =>
  Array.from(
    { length: count },
    (_, at) => `<rect x="${x}" y="${180 - at * 17}" width="46" height="17" rx="8.5" fill="${gold}"/>`,
  ).join('');

/**
 * The keys are the subjects of the catalogue in products.ts, which builds picture paths from them;
 * a new category there needs an entry here. Within an object later shapes cover earlier ones, and
 * fill="none" is needed on open lines, which would otherwise be filled with black.
 */
const subjects: Record<string, Subject> = {
  savings: {
    colours: ['#0f7c8c', '#8fd3cf', '#3fa39c', '#1d7f7c'],
    object: `${coins(18, 2)}${coins(77, 4)}${coins(136, 6)}
<path d="M159 92V52" fill="none"/><path d="M159 66c-2-20-16-30-36-30 0 20 14 32 36 30z" fill="#bfe3c0"/><path d="M159 56c0-20 12-34 34-36 2 22-12 36-34 36z" fill="#e2f3d8"/>`,
  },
  education: {
    colours: ['#3b5fa8', '#b9cdf0', '#6f8fcb', '#3f60a0'],
    object: `<rect x="30" y="168" width="140" height="28" rx="5" fill="${gold}"/><rect x="44" y="140" width="122" height="28" rx="5" fill="${paper}"/><path d="M58 154h56M46 182h70" fill="none"/>
<path d="M56 88v32c18 18 70 18 88 0V88z" fill="#dfe8fa"/><path d="M100 40 16 80l84 38 84-38z" fill="${paper}"/><path d="M100 80l62 16v32" fill="none"/><circle cx="162" cy="134" r="8" fill="${gold}"/>`,
  },
  protection: {
    colours: ['#2b7a5b', '#bfe5cc', '#63b08b', '#2f8060'],
    object: `<path d="M62 196v-50l38-30 38 30v50z" fill="${paper}"/><path d="M88 196v-32h24v32z" fill="${gold}"/>
<path d="M100 14v100" fill="none"/><path d="M8 104C10 52 50 20 100 20s90 32 92 84c-12-14-34-14-46 0-12-14-34-14-46 0-12-14-34-14-46 0-12-14-34-14-46 0z" fill="#e8f5ea"/><path d="M54 104c2-40 20-72 46-84 26 12 44 44 46 84-12-14-34-14-46 0-12-14-34-14-46 0z" fill="${gold}"/>`,
  },
  retirement: {
    colours: ['#d9803a', '#fde2b0', '#e2a05c', '#b8672e'],
    object: `<path d="M62 196v-80" fill="none" stroke-width="12"/><circle cx="62" cy="72" r="54" fill="#f7e3b4"/><path d="M62 116l22-24M62 132 42 108" fill="none"/>
<path d="M104 150h82M104 166h82" fill="none" stroke="#8a4a1e" stroke-width="10"/><path d="M112 142v54M178 142v54M104 176h82" fill="none"/>`,
  },
  marriage: {
    colours: ['#a8446b', '#f6cbd6', '#cf7d98', '#a04a6b'],
    object: `<circle cx="72" cy="138" r="48" fill="none" stroke="${gold}" stroke-width="15"/><circle cx="128" cy="138" r="48" fill="none" stroke="${paper}" stroke-width="15"/><path d="M92 99a48 48 0 0 1 23 18" fill="none" stroke="${gold}" stroke-width="15"/>
<path d="M128 82 106 58l10-18h24l10 18z" fill="${paper}"/><path d="M106 58h44M128 82l-8-24 8-18 8 18z" fill="none" stroke-width="3"/>`,
  },
  women: {
    colours: ['#7a4b9a', '#e3cdf0', '#a57fc2', '#71468f'],
    object: `<path d="M38 196c-8-60 0-150 62-150s70 90 62 150z" fill="${gold}"/><path d="M78 118h44v40H78z" fill="#d79f78" stroke="none"/><ellipse cx="100" cy="98" rx="32" ry="38" fill="#e4b08a"/><path d="M68 96c0-34 14-46 32-46s32 12 32 46c-18-4-30-14-36-28-4 14-14 24-28 28z" fill="#3b2430"/>
<path d="M38 196c4-30 24-44 42-46 6 14 34 14 40 0 18 2 38 16 42 46z" fill="${paper}"/>`,
  },
};

/**
 * Scaling applies before the shift, so x and y are in units of the finished picture. The outline
 * shrinks along with the object: at size 94 the factor is 0.47 and a line of 5 becomes 2.35 wide.
 */
const place = (object: string, x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size / 200})" stroke="${ink}" stroke-width="5" stroke-linecap="round" stroke-linejoin="round">${object}</g>`;

/** The object in its landscape, `ground` being the height at which it stands. */
function scene(name: string, width: number, height: number, ground: number, size: number, x: number) {
  const subject = subjects[name];
  if (!subject) return;
  const [high, low, far, near] = subject.colours;
  // An outline from left to right, closed along the bottom edge. As y grows downwards, a positive
  // rise lifts the left part above top and a negative one makes it dip. In a category picture the
  // far hill has top 346.8 and rise 63, the near one top 376.2 and rise -33.6, so the two slopes
  // cross instead of running side by side.
  const hill = (top: number, rise: number) =>
    `M0 ${top}C${width * 0.25} ${top - rise} ${width * 0.45} ${top - rise} ${width * 0.65} ${top}S${width * 0.9} ${top + rise * 0.4} ${width} ${top - rise * 0.3}V${height}H0z`;
  // Painted from back to front: sky, two pale discs behind the object, far hill, near hill,
  // object. Changing the order would hide something. The object's upper edge is at ground - size,
  // so the bottom of its field of 200 rests on the ground; with 372 and 210 it starts at 162.
  return svg(
    width,
    height,
    `<defs><linearGradient id="s" x2="0" y2="1"><stop stop-color="${high}"/><stop offset="1" stop-color="${low}"/></linearGradient></defs>
<rect width="${width}" height="${height}" fill="url(#s)"/><circle cx="${x + size / 2}" cy="${ground - size * 0.55}" r="${size * 0.72}" fill="#fff" opacity=".16"/><circle cx="${x + size / 2}" cy="${ground - size * 0.55}" r="${size * 0.54}" fill="#fff" opacity=".2"/>
<path d="${hill(ground - size * 0.12, size * 0.3)}" fill="${far}"/><path d="${hill(ground + size * 0.02, -size * 0.16)}" fill="${near}"/>
${place(subject.object, x, ground - size, size)}`,
  );
}

function icon(name: string) {
  const subject = subjects[name];
  if (!subject) return;
  // Skips the first colour and takes the second, the lower sky, as a plain ground.
  const [, low] = subject.colours;
  // A size of 94 at x 13 leaves 13 free on both sides of 120; below, 16 remain against 10 above.
  return svg(120, 120, `<rect width="120" height="120" fill="${low}"/>${place(subject.object, 13, 10, 94)}`);
}

// Strokes in a field of 48 by 48; the second path is the golden detail.
const features: Record<string, [label: string, body: string, detail: string]> = {
  cover: ['Life cover', 'M24 5l16 6v12c0 10-7 17-16 20C15 40 8 33 8 23V11z', 'M17 24l5 5 10-11'],
  growth: ['Growth', 'M6 42h36M11 42V30h7v12M22 42V22h7v20M33 42V14h7v28', 'M8 20 20 9l7 5L38 5'],
  withdraw: ['Part payout', 'M6 14h36v26H6zM6 14l26-8v8', 'M30 27h12M34 27h.1'],
  tax: ['Tax credit', 'M11 5h26v38l-6-4-7 4-7-4-6 4z', 'M18 28l12-12M19 17h.1M29 27h.1'],
  bonus: ['Loyalty bonus', 'M24 6l5.5 11.5L42 19l-9 9 2 13-11-6-11 6 2-13-9-9 12.500-1.500z', 'M24 20v8M20 24h8'],
  topup: ['Top-ups', 'M7 26h34l-4 16H11z', 'M24 6v14M17 13h14'],
  short: ['Pay 5 years', 'M7 10h34v32H7zM7 19h34M16 5v9M32 5v9', 'M28 25h-7l-1 6c6-2 9 0 8 3s-5 4-8 2'],
  education: ['Education fund', 'M24 9 4 19l20 10 20-10zM12 24v10c6 6 18 6 24 0V24', 'M44 19v13'],
  waiver: [
    'We pay for you',
    'M5 32l10-6 12 3c4 1 4 6 0 6h-7M27 34l12-6c4-1 6 3 3 5L26 43l-14-3H5',
    'M24 19c-6-4-8-7-7-10s6-3 7 0c1-3 6-3 7 0s-1 6-7 10z',
  ],
  income: ['Monthly income', 'M7 10h34v32H7zM7 19h34M16 5v9M32 5v9', 'M24 24v13M19 32l5 5 5-5'],
  accident: ['Accidents', 'M16 14V7h16v7M6 14h36v27H6z', 'M24 20v15M16.500 27.500h15'],
  health: [
    'Illness',
    'M24 42C10 32 5 25 6 17c2-10 15-11 18-1 3-10 16-9 18 1 1 8-4 15-18 25z',
    'M12 25h7l3-6 5 11 3-5h6',
  ],
  shariah: ['Shariah', 'M8 43V25c0-8 9-10 16-19 7 9 16 11 16 19v18zM4 43h40', 'M19 43V33c0-3 3-4 5-7 2 3 5 4 5 7v10'],
  surplus: ['Surplus share', 'M24 24V6a18 18 0 1 0 18 18z', 'M30 5a15 15 0 0 1 13 13H30z'],
};

/**
 * The table's keys are the feature names that products.ts passes to its plans.
 */
function feature(name: string) {
  const found = features[name];
  if (!found) return;
  const [label, body, detail] = found;
  // Shared by both paths. The first one still gets a pale filling, because its style attribute
  // takes precedence over fill="none".
  const lines = `fill="none" stroke-width="3" stroke-linecap="round" stroke-linejoin="round"`;
  // Enlarged 1.5 times, the field of 48 becomes 72 wide, and 44 on either side centres it in 160.
  // The drawing ends at y 90, which leaves room for the label at 132.
  return svg(
    160,
    160,
    `<g transform="translate(44 18) scale(1.5)"><path d="${body}" ${lines} stroke="#005776" style="fill:#007d8a;fill-opacity:.2"/><path d="${detail}" ${lines} stroke="#c88713"/></g>
<text x="80" y="132" text-anchor="middle" font-family="Roboto,sans-serif" font-size="20" fill="#123f55">${label}</text>`,
  );
}

/**
 * Handles the kinds that picture() in pictures.ts does not draw itself. An unknown kind or subject
 * gives undefined, as do the functions called here.
 */
export function productPicture(kind: string, subject: string) {
  switch (kind) {
    case 'category':
      // With x 51 and size 210 the object is centred in the width of 312.
      return scene(subject, 312, 520, 372, 210, 51);
    case 'cover':
      // In the wide format the object stands between 640 and 870 of 960, so the left side shows
      // open landscape.
      return scene(subject, 960, 320, 288, 230, 640);
    case 'icon':
      return icon(subject);
    case 'feature':
      return feature(subject);
  }
}

/**
 * Gives the label printed in the feature's picture, for example "Life cover" for cover. A name
 * missing from the table comes back unchanged, so the result is always a text.
 */
export const featureName = (name: string) => features[name]?.[0] ?? name;
