/*
 * Draws city skylines as SVG from strings of path data. Small helpers return closed shapes, which
 * the table of drawings joins into a far layer, a landmark and its gaps. `city` looks up one entry
 * and paints the layers from back to front. Shapes joined into one string share a single path
 * element, and so a single fill.
 */
import { fade, svg } from './canvas';

// Every city stands on a ground at y = 240 in a field of 400 by 300.

const box = (x: number, width: number, height: number) => `M${x} 240v${-height}h${width}v${height}z`;
/**
 * Here `base` is a y coordinate, not a height, so a dome can sit on a roof. The top lies 0.62 of
 * the width above it, and a thin spike rises 11 units more. With x 154, width 92 and base 164 the
 * top is at y = 107, over x = 200.
 */
const dome = (x: number, width: number, base: number) => {
  const half = width / 2;
  const top = base - width * 0.62;
  return `M${x} ${base}c${-width * 0.12} ${-width * 0.36} ${half * 0.7} ${-width * 0.46} ${half} ${top - base}c${half * 0.3} ${width * 0.16} ${width * 0.62} ${width * 0.26} ${half} ${base - top}z M${x + half - 1.5} ${top + 3}v-14h3v14z`;
};
/**
 * A shaft with two wider bands, one at 72% of the height and one at its top. The pointed roof adds
 * twice the width above `height`: 138 high and 12 wide, the shaft ends at y = 102 and the tip at
 * 78.
 */
const minaret = (x: number, height: number, width = 9) =>
  `${box(x, width, height)}M${x - 3} ${240 - height * 0.72}h${width + 6}v5h${-width - 6}z M${x - 3} ${240 - height}h${width + 6}v4h${-width - 6}z M${x} ${240 - height}l${width / 2} ${-width * 2}l${width / 2} ${width * 2}z`;
/**
 * The sides go straight up to half a width below `height`, then two curves meet in a point. The
 * point lies a tenth of the width above `height`: for width 32 and height 60 the curves begin at y
 * = 196 and meet near 177.
 */
const arch = (x: number, width: number, height: number) =>
  `M${x} 240v${-height + width / 2}c0 ${-width * 0.3} ${width * 0.3} ${-width * 0.4} ${width / 2} ${-width * 0.6}c${width * 0.2} ${width * 0.2} ${width / 2} ${width * 0.3} ${width / 2} ${width * 0.6}V240z`;
const palm = (x: number, height: number) =>
  `M${x} 240q6 ${-height / 2} 2 ${-height}h5q4 ${height / 2} -1 ${height}z M${x + 4} ${240 - height}q-26 -16 -34 8q18 -10 34 -8q-16 8 -16 26q8 -18 16 -26q8 8 16 26q0 -18 -16 -26q16 -2 34 8q-8 -24 -34 -8z`;
/**
 * Peaks must come from left to right. The drawings begin at x = 0 and end at x = 400, so that the
 * hills reach both edges at full height instead of sloping down to the ground there.
 */
const range = (...peaks: [x: number, height: number][]) =>
  `M0 240${peaks.map(([x, height]) => `L${x} ${240 - height}`).join('')}L400 240z`;

/**
 * Apart from the two colours, the fields hold SVG path data in the coordinates of the whole field,
 * so shapes can be joined by plain concatenation.
 */
interface City {
  /**
   * The high colour also paints the far layer, the gaps and the street, so it has to stand out
   * against the pale landmark.
   */
  sky: [high: string, low: string];
  /** Behind, the landmark, and what is cut out of it. */
  far: string;
  /**
   * Gaps are painted over the landmark in the high colour, not cut out of it, so they belong
   * inside its outline.
   */
  mark: string;
  gaps?: string;
}

/**
 * Shared by two drawings. The towers leave the stretch from x = 82 to 300 free for the landmark.
 */
const towers = box(18, 34, 66) + box(58, 24, 96) + box(300, 30, 84) + box(336, 42, 58);

/**
 * Keys are lower-case names with hyphens, in the form in which `picture` passes them on; a key in
 * any other form would not be found by such a name.
 */
const drawings: Record<string, City> = {
  karachi: {
    sky: ['#1f6f8b', '#f6d9a8'],
    far: towers + box(90, 28, 52) + box(272, 22, 62),
    mark: `M140 240l14 -78h92l14 78z${dome(154, 92, 164)}`,
    gaps: arch(184, 32, 60),
  },
  lahore: {
    sky: ['#a8443c', '#fbd59a'],
    far: box(0, 400, 34),
    mark: `${box(112, 176, 62)}${dome(122, 46, 180)}${dome(168, 64, 178)}${dome(232, 46, 180)}${minaret(84, 138, 12)}${minaret(304, 138, 12)}`,
    gaps: arch(182, 36, 52) + arch(132, 24, 38) + arch(244, 24, 38),
  },
  islamabad: {
    sky: ['#2d6a6a', '#d8ead0'],
    far: range([0, 60], [60, 104], [120, 76], [200, 128], [280, 84], [340, 110], [400, 70]),
    mark: `M120 240L200 122L280 240z${minaret(106, 130, 6)}${minaret(288, 130, 6)}${minaret(140, 104, 5)}${minaret(255, 104, 5)}`,
    gaps: 'M170 240L200 176L230 240z',
  },
  rawalpindi: {
    sky: ['#4a5a8c', '#f3cfc0'],
    far: range([0, 40], [80, 78], [190, 46], [300, 84], [400, 40]),
    mark: `${box(60, 90, 60)}${box(150, 96, 84)}${box(246, 90, 52)}${minaret(190, 128, 16)}${dome(66, 30, 182)}`,
    gaps: arch(76, 20, 40) + arch(112, 20, 40) + arch(166, 20, 52) + arch(210, 20, 52) + arch(262, 20, 34),
  },
  faisalabad: {
    sky: ['#8a5a2c', '#fbe3b0'],
    far: box(20, 70, 44) + box(100, 50, 58) + box(250, 60, 56) + box(316, 66, 42),
    mark: `${box(164, 72, 46)}${box(176, 48, 120)}${dome(180, 40, 122)}M168 118h64v6h-64z`,
    gaps: `${arch(188, 24, 36)}M200 134a14 14 0 1 0 .1 0z`,
  },
  multan: {
    sky: ['#2f6db0', '#f2e2c0'],
    far: box(0, 400, 26) + box(30, 60, 46) + box(310, 60, 42),
    mark: `M128 240v-58l18 -16h108l18 16v58z M152 166v-26l12 -10h72l12 10v26z${dome(162, 76, 132)}${minaret(120, 76, 8)}${minaret(272, 76, 8)}`,
    gaps: arch(184, 32, 52) + arch(146, 20, 36) + arch(234, 20, 36),
  },
  hyderabad: {
    sky: ['#6a4a86', '#f8cfa4'],
    far: box(0, 400, 30) + box(30, 50, 52) + box(320, 50, 56),
    mark: `${box(130, 140, 84)}${minaret(122, 148, 14)}${minaret(264, 148, 14)}${minaret(160, 120, 9)}${minaret(231, 120, 9)}${dome(184, 32, 156)}`,
    gaps: arch(168, 64, 68),
  },
  'rahim-yar-khan': {
    sky: ['#3f7d4e', '#f7e6ac'],
    far: range([0, 24], [120, 40], [260, 28], [400, 44]),
    mark: `${box(150, 110, 44)}${dome(176, 58, 198)}${palm(70, 92)}${palm(110, 66)}${palm(300, 100)}${palm(340, 70)}`,
    gaps: arch(192, 26, 34) + arch(158, 18, 28) + arch(234, 18, 28),
  },
  mumbai: {
    sky: ['#27607e', '#f9c9a0'],
    far: `${towers}${box(110, 18, 110)}${box(262, 20, 120)}`,
    mark: `${box(132, 136, 92)}${minaret(130, 112, 12)}${minaret(258, 112, 12)}${dome(182, 36, 150)}`,
    gaps: arch(178, 44, 74) + arch(146, 20, 44) + arch(234, 20, 44),
  },
};

/** A city's best known building before its sky. */
export function city(name: string) {
  const found = drawings[name];
  // An unknown city gives undefined, which `picture` passes on as "no such drawing".
  if (!found) return;
  const [high, low] = found.sky;
  // Order is depth here: sky, sun, far layer, landmark, gaps, then the street, which covers
  // everything from y = 240 down.
  return svg(
    400,
    300,
    `<defs>${fade('s', high, low)}</defs><rect width="400" height="300" fill="url(#s)"/><circle cx="292" cy="92" r="34" fill="#fff" opacity=".55"/>
<path d="${found.far}" fill="${high}" opacity=".35"/><path d="${found.mark}" fill="#fffaf0"/>${found.gaps ? `<path d="${found.gaps}" fill="${high}" opacity=".75"/>` : ''}
<path d="M0 240h400v60H0z" fill="${high}"/><path d="M0 258h400M0 276h400" stroke="#fff" stroke-width="3" stroke-dasharray="46 26" opacity=".18"/>`,
  );
}
