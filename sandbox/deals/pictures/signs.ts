/*
 * Draws sandbox pictures as SVG text from fixed data and a number. Cards, issuers, makers and
 * facilities are looked up first, and a number that finds nothing gives undefined instead of a
 * picture. Faces need no record, so any whole number from 0 up draws one. Shapes and colours come
 * from the record, from arithmetic on the id or from roll, and no state is kept between calls.
 */
import { cards, issuerNames } from '../data/cards';
import { everyFacility } from '../data/facilities';
import { makers } from '../data/makers';
import { roll } from '../data/seeded';
import { escaped, fade, svg } from './canvas';

export function card(typeId: number) {
  const found = cards.find((one) => one.typeId === typeId);
  if (!found) return;
  const [from, to] = found.colours;
  // The wave hangs on this height: a roll of 0.5 gives 200, so it starts at 200, bends towards 60
  // and ends at 240.
  const swing = 120 + roll(found.typeName) * 160;
  // The last digits are 1000 + typeId * 137, which stays at four figures up to typeId 65 (9905).
  // The first word of the issuer's name is cut from the card's name, as the issuer already stands
  // above.
  return svg(
    480,
    320,
    `<defs>${fade('g', from, to, 1)}</defs><rect width="480" height="320" rx="26" fill="url(#g)"/><path d="M0 ${swing}Q240 ${swing - 140} 480 ${swing + 40}V320H0z" fill="#fff" opacity=".1"/><path d="M180 320Q320 120 480 150V320z" fill="#fff" opacity=".1"/>
<rect x="36" y="120" width="62" height="46" rx="8" fill="#f0d48a"/><path d="M36 143h62M67 120v46" stroke="#b08a35" stroke-width="3"/><g fill="#fff" font-family="system-ui, sans-serif"><text x="36" y="66" font-size="30" font-weight="700">${escaped(found.entityName)}</text><text x="36" y="226" font-size="27" font-family="ui-monospace, monospace" opacity=".9">•••• •••• •••• ${1000 + typeId * 137}</text><text x="36" y="280" font-size="25" font-weight="600">${escaped(found.typeName.replace(`${found.entityName.split(' ')[0]} `, ''))}</text></g>`,
  );
}

export function issuer(number: number) {
  const name = issuerNames[number - 1];
  // Colours are borrowed from the issuer's first card; the empty list lets an issuer without cards
  // reach the check below.
  const [from, to] = cards.find((one) => one.entityName === name)?.colours ?? [];
  if (!name || !from || !to) return;
  return svg(
    240,
    240,
    `<defs>${fade('g', from, to, 1)}</defs><rect width="240" height="240" fill="url(#g)"/><path d="M120 34l74 42v88l-74 42l-74 -42V76z" fill="#fff" opacity=".18"/><text x="120" y="158" text-anchor="middle" font-family="Georgia, serif" font-weight="700" font-size="104" fill="#fff">${name[0]}</text>`,
  );
}

export function maker(id: number) {
  const name = makers.find((one) => one.id === id)?.name;
  if (!name) return;
  // Hues wrap round the colour circle, so id 8 gives 376, the same as 16.
  const colour = `hsl(${id * 47} 45% 32%)`;
  // Names of up to seven letters are set at 40; longer ones shrink to fit, twelve letters to 25.
  return svg(
    240,
    240,
    `<rect width="240" height="240" fill="#fff"/><circle cx="120" cy="92" r="${30 + id * 3}" fill="none" stroke="${colour}" stroke-width="${8 + id}"/><text x="120" y="196" text-anchor="middle" font-family="system-ui, sans-serif" font-weight="800" font-size="${Math.min(40, 300 / name.length)}" fill="${colour}">${name}</text>`,
  );
}

export function facility(id: number) {
  const found = everyFacility.find((one) => one.id === id);
  return (
    found &&
    svg(
      24,
      24,
      `<path d="${found.sign}" fill="none" stroke="#3d4a54" stroke-width="1.700" stroke-linecap="round" stroke-linejoin="round"/>`,
    )
  );
}

/**
 * A pick depends on a list's length, so adding a colour changes faces already in use.
 */
const skins = ['#e6b48c', '#c98d62', '#a86d45', '#f0c8a4'];
const hairs = ['#231c1a', '#3b2a22', '#5a3d2a', '#8a8580'];
const cloths = ['#2f7f86', '#b2563c', '#5b4a8a', '#3f7a4c', '#c28a2c', '#a1446a'];

/** Somebody who wrote a review. Women and men take turns, as their names do. */
export function face(number: number) {
  // The second argument gives each feature its own roll. With four skins, 0.6 lands on index 2.
  const of = (list: string[], what: string) => list[Math.floor(roll(number, what) * list.length)];
  const [skin, hair, cloth] = [of(skins, 'skin'), of(hairs, 'hair'), of(cloths, 'cloth')];
  const isWoman = number % 2 === 0;
  const scarf = number % 4 === 0;
  const long = `<path d="M64 112q-2 -76 56 -76t56 76q2 46 12 70H52q10 -24 12 -70z" fill="${hair}"/>`;
  const beard = `<path d="M76 122q6 54 44 54t44 -54q-10 26 -44 24t-44 -24z" fill="${hair}"/>`;
  // Paint order matters: long hair goes down before the face, the beard after it. Numbers repeat
  // in fours: scarf, beard, long hair, plain.
  const head = scarf
    ? `<path d="M56 120q0 -84 64 -84t64 84q6 50 26 76H30q20 -26 26 -76z" fill="${of(cloths, 'scarf')}"/><ellipse cx="120" cy="116" rx="40" ry="48" fill="${skin}"/>`
    : `${isWoman ? long : ''}<ellipse cx="120" cy="112" rx="46" ry="54" fill="${skin}"/><path d="M70 108q-4 -70 52 -68t48 68q-12 -34 -36 -36q-34 20 -64 36z" fill="${hair}"/>${number % 4 === 1 ? beard : ''}`;
  return svg(
    240,
    240,
    `<rect width="240" height="240" fill="hsl(${Math.round(roll(number) * 360)} 45% 84%)"/><path d="M30 240q4 -62 90 -62t90 62z" fill="${cloth}"/>${head}<circle cx="104" cy="112" r="4.500" fill="#231c1a"/><circle cx="136" cy="112" r="4.500" fill="#231c1a"/><path d="M106 ${scarf ? 136 : 140}q14 12 28 0" fill="none" stroke="#7a3b2a" stroke-width="4" stroke-linecap="round"/>`,
  );
}
