/*
 * Turns a short name into the text of an SVG drawing. The part before the hyphen selects a drawing
 * function and the part after it the subject, which is mostly looked up in a small table; kinds
 * unknown here are handed on to the pictures of the plans. A name that nobody can draw gives
 * undefined, which the caller has to handle. Landscapes are read from disk at each request and may
 * be recoloured, while the other drawings are composed from strings.
 */
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { productPicture } from './productPictures';

/** Simple drawings in place of the pictures an editor would upload. */

const svg = (width: number, height: number, body: string) =>
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 ${width} ${height}" width="${width}" height="${height}" preserveAspectRatio="xMidYMid slice">${body}</svg>`;

/**
 * Three steps up lead from data through insurer and sandbox to the root, so moving this module
 * breaks the path.
 */
const art = join(__dirname, '../../../host/images/art');

/** A colour with its blues turned towards another hue; the warm ones stay. */
function tinted(colour: string, hue: number) {
  // Expects # and six digits: '#0f5e8c' gives 15, 94 and 140.
  const [r = 0, g = 0, b = 0] = [1, 3, 5].map((at) => Number.parseInt(colour.slice(at, at + 2), 16));
  const [low, high] = [Math.min(r, g, b), Math.max(r, g, b)];
  // Where red is the strongest part or equal to it, the colour stays. That covers greys, black and
  // white too, since their three parts are equal.
  if (r === high) return colour;
  const light = (low + high) / 510;
  // Lightness and saturation as HSL defines them. For 15, 94, 140 the lightness is 155 / 510 =
  // 0.30 and the strength 125 / 155 = 0.81.
  const strength = (high - low) / (255 - Math.abs(low + high - 255) || 1);
  // The strength is scaled to 70 and not 100, which mutes the new hue: the example becomes hsl(276
  // 56% 30%) for dusk.
  return `hsl(${hue} ${Math.round(strength * 70)}% ${Math.round(light * 100)}%)`;
}

const homes: Record<string, [drawing: string, hue?: number]> = {
  dawn: ['defaultBackground'],
  day: ['homeBackground'],
  dusk: ['defaultBackground', 276],
  grove: ['homeBackground', 158],
};

/** The app's own landscapes in other colours. */
function home(name: string) {
  const found = homes[name];
  if (!found) return;
  const [drawing, hue] = found;
  const source = readFileSync(join(art, `${drawing}.svg`), 'utf8').replace(/<\?xml-stylesheet.*?\?>\s*/, '');
  // Compares with undefined because 0 is a valid hue. The word boundary leaves short colours such
  // as #fff and those with eight digits as they are.
  return hue === undefined ? source : source.replace(/#[\da-f]{6}\b/gi, (colour) => tinted(colour, hue));
}

/**
 * The texts go into the markup unescaped, so they must not contain & or <.
 */
const banners: Record<string, [title: string, line: string, from: string, to: string]> = {
  members: ['Your card, your savings', 'See the deals for members', '#4a2a78', '#c9507a'],
  deals: ['Deals near you', 'Dining, travel and more', '#0f5e8c', '#1fa39a'],
};

function banner(name: string) {
  const found = banners[name];
  if (!found) return;
  const [title, line, from, to] = found;
  return svg(
    1000,
    124,
    `<defs><linearGradient id="g"><stop stop-color="${from}"/><stop offset="1" stop-color="${to}"/></linearGradient></defs>
<rect width="1000" height="124" fill="url(#g)"/><circle cx="905" cy="62" r="92" fill="#fff" opacity=".12"/><circle cx="905" cy="62" r="56" fill="#fff" opacity=".18"/>
<path d="M880 66l18 18 36-42" fill="none" stroke="#fff" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>
<g fill="#fff" font-family="sans-serif"><text x="44" y="58" font-size="40" font-weight="700">${title}</text><text x="44" y="98" font-size="28" opacity=".9">${line}</text></g>`,
  );
}

// Drawn in a field of 24 by 24, as strokes.
const signs: Record<string, [colour: string, path: string]> = {
  premium: ['#b5652b', 'M3 6h18v12H3zM3 10h18M7 15h4'],
  health: ['#b23a48', 'M12 20C5 15 3 11 4 8c1-4 6-4 8 0 2-4 7-4 8 0 1 3-1 7-8 12z'],
  document: ['#3a5ba0', 'M6 3h8l4 4v14H6zM14 3v4h4M9 12h6M9 16h6'],
  deals: ['#a8446b', 'M4 4h8l8 8-8 8-8-8zM8 8h.1'],
  news: ['#1f7a8c', 'M5 9v6h3l8 5V4L8 9zM19 9v6'],
};

function sign(name: string, width: number, height: number) {
  const found = signs[name];
  if (!found) return;
  // The sign fills 56% of the shorter side and is centred. In a header of 800 by 320 that is
  // 179.2, moved by 310.4 and 70.4 and enlarged about 7.47 times; in an icon of 120 it is 67.2.
  const size = Math.min(width, height) * 0.56;
  const place = `translate(${(width - size) / 2} ${(height - size) / 2}) scale(${size / 24})`;
  return svg(
    width,
    height,
    `<rect width="${width}" height="${height}" fill="${found[0]}"/><circle cx="${width * 0.85}" cy="${height * 0.12}" r="${width * 0.4}" fill="#fff" opacity=".1"/>
<path transform="${place}" d="${found[1]}" fill="none" stroke="#fff" stroke-width="1.6" stroke-linecap="round" stroke-linejoin="round"/>`,
  );
}

/**
 * Unlike the other drawings this one has no unknown names: whoever is not sana gets the second
 * pair of colours.
 */
const portrait = (name: string) => {
  const [ground, hair] = name === 'sana' ? ['#d9c7e8', '#3b2430'] : ['#c5dfe6', '#2b2622'];
  return svg(
    240,
    240,
    `<rect width="240" height="240" fill="${ground}"/><circle cx="120" cy="98" r="52" fill="${hair}"/><circle cx="120" cy="108" r="40" fill="#d7a37d"/><path d="M30 240c0-60 40-84 90-84s90 24 90 84z" fill="#315a7d"/>`,
  );
};

/** The drawing of a name such as "home-dawn", if there is one. */
export function picture(name: string) {
  // Without a hyphen the subject is empty; parts after a second hyphen are ignored.
  const [kind = '', subject = ''] = name.split('-');
  switch (kind) {
    case 'home':
      return home(subject);
    case 'banner':
      return banner(subject);
    case 'icon':
      // Message signs come first, so icon-health is a sign while icon-savings falls through to the
      // plans. A plan subject named like a sign would be hidden.
      return sign(subject, 120, 120) ?? productPicture(kind, subject);
    case 'header':
      return sign(subject, 800, 320);
    case 'portrait':
      return portrait(subject);
    default:
      return productPicture(kind, subject);
  }
}
