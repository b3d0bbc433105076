/*
 * Composes pictures of products by setting a drawing from `goods` on a background. The drawings
 * take their colours from gradients by id, so the SVG that holds one must also hold what `paints`
 * returns for its tone. `place` scales and moves the drawing, and `shadow` goes before it so that
 * the thing stands on top. Each exported function returns a whole SVG document.
 */
import { hues, type Product } from '../data/products';
import { escaped, fade, svg } from './canvas';
import { goods, type Tone } from './goods';

const screens: [string, string][] = [
  ['#7fc8e8', '#5a4fb0'],
  ['#ffb38a', '#b0447c'],
  ['#8ee0c0', '#2a6f97'],
  ['#f7d774', '#d1495b'],
];

/** The colours that a thing's drawing refers to. */
function paints([light, body, dark]: Tone, seed: number) {
  // The remainder keeps any whole seed from 0 up inside the list: 1006 % 4 is 2, the third pair.
  // The cast rests on that.
  const [from, to] = screens[seed % screens.length] as [string, string];
  return `<linearGradient id="b"><stop stop-color="${light}"/><stop offset=".35" stop-color="${body}"/><stop offset="1" stop-color="${dark}"/></linearGradient>${fade('g', from, to, 1)}`;
}

/**
 * Drawings are scaled as fields of 200 units, so size 400 doubles them. The move is written before
 * the scale, which keeps x and y in units of the outer picture. An unknown kind leaves an empty
 * group.
 */
const place = (kind: string, tone: Tone, x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${y}) scale(${size / 200})">${goods[kind]?.(tone) ?? ''}</g>`;

/**
 * Brings its own gradient under the fixed id `s`, so a picture should hold one shadow at most; a
 * second would repeat the id.
 */
const shadow = (x: number, y: number, width: number) =>
  `<radialGradient id="s"><stop stop-color="#10151c" stop-opacity=".38"/><stop offset="1" stop-color="#10151c" stop-opacity="0"/></radialGradient><ellipse cx="${x}" cy="${y}" rx="${width}" ry="${width * 0.12}" fill="url(#s)"/>`;

/** A thing alone on white, before its colour, or from close by; `turn` chooses. */
export function product({ id, kind, hue }: Product, turn: number) {
  const tone: Tone = hues[hue];
  const [light, body, dark] = tone;
  const defs = `<defs>${paints(tone, id)}${fade('w', light, body, 1)}</defs>`;
  // Turns repeat after four: 5 shows the same view as 1. A remainder of 0 has no case and falls
  // through to the plain white view at the end.
  switch (turn % 4) {
    case 1:
      return svg(
        600,
        600,
        `${defs}<rect width="600" height="600" fill="url(#w)"/><circle cx="300" cy="280" r="220" fill="#fff" opacity=".55"/><path d="M0 470q300 -50 600 0v130H0z" fill="${dark}" opacity=".22"/>${shadow(300, 484, 210)}${place(kind, tone, 100, 120, 400)}`,
      );
    case 2:
      // At size 900 from -190 and -110 the drawing is larger than the field of 600 and its edges
      // are cropped, which makes the close view.
      return svg(
        600,
        600,
        `${defs}<rect width="600" height="600" fill="#eef1f4"/><circle cx="470" cy="120" r="260" fill="${light}" opacity=".6"/>${place(kind, tone, -190, -110, 900)}`,
      );
    case 3: {
      // The product's own tone comes last because later copies are painted over earlier ones: it
      // stands larger and in front, from x = 135 to 465, with the other two at 20 and 340.
      const others: Tone[] = [hues.white, hues.graphite, tone];
      // Ids hold for the whole SVG, so the gradients of each copy get its index, and the drawing's
      // references are renamed to match: `url(#b)` becomes `url(#b1)` in the second copy. Both
      // sides of the renaming must change together.
      return svg(
        600,
        600,
        `${defs}<rect width="600" height="600" fill="#f6f3ee"/><path d="M0 430h600v170H0z" fill="#e3dccf"/>${shadow(300, 520, 280)}${others
          .map((other, index) => {
            const size = index === 2 ? 330 : 240;
            const x = index === 2 ? 135 : index * 320 + 20;
            // Each copy needs a body colour of its own.
            const paint = paints(other, id + index)
              .replace('id="b"', `id="b${index}"`)
              .replace('id="g"', `id="g${index}"`);
            return `<defs>${paint}</defs>${place(kind, other, x, index === 2 ? 230 : 210, size).replace(/url\(#([bg])\)/g, `url(#$1${index})`)}`;
          })
          .join('')}`,
      );
    }
  }
  return svg(
    600,
    600,
    `${defs}<rect width="600" height="600" fill="#fff"/>${shadow(300, 530, 250)}${place(kind, tone, 30, 44, 540)}`,
  );
}

const grounds = ['#f4c9b0', '#b9dfd8', '#cfc3ec', '#f6dd9c', '#bcd5f0', '#f3c0c9', '#cfdcae', '#d5dbe1'];
/**
 * Leaves out the first three hues by position, so the order in which `hues` lists its entries
 * matters here.
 */
const tones = Object.values(hues).filter((_, index) => index > 2);

/** What a category holds, on a ground of its own. */
export const aisle = (kind: string, number: number) => {
  // Number 10 gives 10 % 8 = 2, the third ground. The fallback catches a number that is NaN, as
  // from a name with a word in its place.
  const ground = grounds[number % grounds.length] ?? '#ddd';
  // Steps of three set neighbouring numbers apart in tone. All tones are reached only while their
  // count is not a multiple of three.
  const tone: Tone = tones[(number * 3) % tones.length] ?? hues.teal;
  return svg(
    400,
    400,
    `<defs>${paints(tone, number)}</defs><rect width="400" height="400" fill="${ground}"/><circle cx="200" cy="190" r="140" fill="#fff" opacity=".5"/><path d="M0 318q200 -34 400 0v82H0z" fill="${tone[2]}" opacity=".16"/>${shadow(200, 324, 120)}${place(kind, tone, 80, 92, 240)}`,
  );
};

/** A wide picture that invites to a product. */
export function invitation({ id, name, kind, hue }: Product, promise: string) {
  // Each "|" in the promise starts a new line, 76 units below the last: 190, 266, 342. A fourth
  // would land at 418, below the product's name at 390, so three lines are the limit. Lines are
  // escaped after the split.
  const tone: Tone = hues[hue];
  const [light, body, dark, accent] = tone;
  return svg(
    1000,
    500,
    `<defs>${paints(tone, id)}${fade('w', dark, body, 1)}</defs><rect width="1000" height="500" fill="url(#w)"/><circle cx="760" cy="250" r="230" fill="${light}" opacity=".85"/><circle cx="760" cy="250" r="290" fill="none" stroke="#fff" stroke-width="2" opacity=".35"/>${shadow(760, 420, 170)}${place(kind, tone, 580, 74, 360)}
<g font-family="system-ui, sans-serif" fill="#fff">${promise
      .split('|')
      .map(
        (line, index) =>
          `<text x="60" y="${190 + index * 76}" font-size="62" font-weight="800">${escaped(line)}</text>`,
      )
      .join(
        '',
      )}<text x="60" y="390" font-size="30" opacity=".85">${escaped(name)}</text></g><rect x="60" y="96" width="84" height="12" rx="6" fill="${accent}"/>`,
  );
}
