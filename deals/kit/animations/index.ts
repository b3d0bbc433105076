/*
 * Builds the drawings of the SDK's animations from shapes and keyed values. Each entry is a
 * function of the palette that returns a finished animation object, so new colours need a new
 * call. An entry gives its canvas size, its length in seconds and its layers; a layer is placed on
 * the canvas and its shapes are drawn around that point. Earlier layers and shapes cover later
 * ones, so order matters. Where a value ends as it began, a loop shows no jump.
 */
import type { Palette } from '../theme';
import { animation, box, circle, layer, path } from './draw';

/**
 * These three stay the same whatever the palette says.
 */
const INK = '#465064';
const PALE = '#dfe5ee';
const AMBER = '#f0a030';

/**
 * Counts from zero: `range(3)` gives 0, 1, 2.
 */
const range = (count: number) => Array.from({ length: count }, (_, index) => index);
/** Changes a value from `low` to `high` and back, beginning at the time `start`. */
const pulse = (start: number, length: number, low: number, high: number) => ({
  0: low,
  [start + 0.001]: low,
  [start + length / 2]: high,
  [start + length]: low,
});

/**
 * Gives a list to be spread into a layer, centred on its origin. The dot comes first because the
 * filled box would cover it.
 */
const phone = (looks: { screen: string }) => [
  circle(3, { at: [0, 42], fill: INK }),
  box([58, 104], 10, { fill: looks.screen, stroke: INK, width: 6 }),
];

/**
 * A closed outline from -34 to 34 across and from -36 to 26 down, with the bump on top, so that a
 * lens at the origin sits in the body.
 */
const camera =
  'M-34 -18C-34 -24 -30 -26 -26 -26L-16 -26L-10 -36L10 -36L16 -26L26 -26C31 -26 34 -23 34 -18L34 18C34 23 31 26 26 26L-26 26C-31 26 -34 23 -34 18Z';

/**
 * Draws the top left bracket and turns it about the origin by 0, 90, 180 and 270 degrees. With a
 * size of 100 it runs from (-100, -70) up to a rounded corner and on to (-70, -100).
 */
const corners = (size: number, stroke: string) =>
  range(4).map((quarter) =>
    path(
      `M${-size} ${30 - size}L${-size} ${12 - size}C${-size} ${5 - size} ${5 - size} ${-size} ${12 - size} ${-size}L${30 - size} ${-size}`,
      {
        turn: quarter * 90,
        stroke,
        width: 6,
      },
    ),
  );

/** The animations that come with the SDK, by name; they take the colours of the moment. */
export const BundledAnimations = {
  // The dots stand at x 20, 40 and 60 and start 0.16 s apart. The last one swells from 0.32 to
  // 1.04 s, inside the 1.2 s, so the loop closes with the dots at rest.
  loader: ({ accentColor }: Palette) =>
    animation(
      [80, 32],
      1.2,
      ...range(3).map((dot) =>
        layer(
          {
            scale: pulse(dot * 0.16, 0.72, 62, 100),
            opacity: pulse(dot * 0.16, 0.72, 35, 100),
            at: [20 + dot * 20, 16],
          },
          circle(7, { fill: accentColor }),
        ),
      ),
    ),

  // The line runs 10 past both edges to keep its ends out of sight. The coloured part reaches the
  // right at 1.1 s, while its tail leaves the left at 0.5 s and catches up at 1.6 s. It is empty
  // at both ends of the loop, over a track that stays.
  linearLoader: ({ accentColor, primary2Color }: Palette) =>
    animation(
      [450, 200],
      1.6,
      layer(
        { at: [0, 100] },
        path('M-10 0L460 0', {
          stroke: accentColor,
          width: 4,
          from: { 0: 0, 0.5: 0, 1.6: 100 },
          to: { 0: 0, 1.1: 100 },
        }),
        path('M-10 0L460 0', { stroke: primary2Color, width: 4 }),
      ),
    ),

  // The pin's tip is its origin: it rises by 22 until 0.5 s, lands at 1 s and bounces by 3. The
  // shadow is smallest when the pin is highest. Rings spread from the landing, the first from 1 to
  // 2.1 s, the second from 1.35 to 2.4 s, the very end, so a third would need more time.
  location: ({ accentColor, white }: Palette) =>
    animation(
      [250, 250],
      2.4,
      layer(
        { at: { 0: [125, 160], 0.5: [125, 138], 1: [125, 160], 1.15: [125, 157], 1.3: [125, 160] } },
        circle(15, { at: [0, -58], fill: white }),
        path('M0 0C-10 -16 -38 -34 -38 -60C-38 -81 -21 -98 0 -98C21 -98 38 -81 38 -60C38 -34 10 -16 0 0Z', {
          fill: accentColor,
        }),
      ),
      ...range(2).map((ring) =>
        layer(
          {
            at: [125, 164],
            scale: { 0: 10, [1 + ring * 0.35]: 10, [2.1 + ring * 0.3]: 100 },
            opacity: { 0: 0, [1 + ring * 0.35]: 0, [1.1 + ring * 0.35]: 60, [2.1 + ring * 0.3]: 0 },
          },
          path('M-90 0C-90 -19 -50 -34 0 -34C50 -34 90 -19 90 0C90 19 50 34 0 34C-50 34 -90 19 -90 0Z', {
            stroke: accentColor,
            width: 5,
          }),
        ),
      ),
      layer(
        { at: [125, 164], scale: { 0: 100, 0.5: 70, 1: 100 } },
        path('M-26 0C-26 -6 -14 -9 0 -9C14 -9 26 -6 26 0C26 6 14 9 0 9C-14 9 -26 6 -26 0Z', { fill: PALE }),
      ),
    ),

  // The arcs share the dot's origin and light up from the inside out, starting at 0.3, 0.6 and 0.9
  // s. Each takes 1.2 s, so the last is done at 2.1 s. The slash is the last layer and passes
  // under them.
  noInternet: ({ accentColor }: Palette) =>
    animation(
      [120, 120],
      2.4,
      layer({ at: [60, 92], opacity: pulse(0, 2.4, 60, 100) }, circle(6, { fill: accentColor })),
      ...['M-17 -17C-7 -26 7 -26 17 -17', 'M-32 -33C-14 -49 14 -49 32 -33', 'M-47 -49C-21 -72 21 -72 47 -49'].map(
        (arc, index) =>
          layer(
            { at: [60, 92], opacity: pulse(0.3 + index * 0.3, 1.2, 22, 100) },
            path(arc, { stroke: INK, width: 7 }),
          ),
      ),
      layer({ at: [60, 60] }, path('M-38 -36L38 36', { stroke: accentColor, width: 7, to: { 0: 0, 0.6: 100 } })),
    ),

  // The two side lines work against each other in time with the turning: one is full at 1.5 s,
  // when the other is gone. Phone and lines are back at their first values at 3 s.
  tiltPhone: ({ accentColor, white }: Palette) =>
    animation(
      [200, 200],
      3,
      layer({ at: [100, 100], turn: { 0: -16, 1.5: 16, 3: -16 } }, ...phone({ screen: white })),
      layer(
        { at: [100, 100] },
        path('M-68 -28C-82 -10 -82 10 -68 28', { stroke: accentColor, to: { 0: 0, 1.5: 100, 3: 0 } }),
        path('M68 28C82 10 82 -10 68 -28', { stroke: accentColor, to: { 0: 100, 1.5: 0, 3: 100 } }),
      ),
    ),

  // The fingertip moves from x 122 to 78 by 1.2 s and has faded by 1.6 s. It jumps back to the
  // right when the loop restarts, while it can't be seen. The phone comes last so that the finger
  // and the arrows lie on its screen.
  swipeOnScreen: ({ accentColor, white }: Palette) =>
    animation(
      [200, 200],
      2.2,
      layer(
        { at: { 0: [122, 112], 1.2: [78, 112], 2.2: [78, 112] }, opacity: { 0: 0, 0.25: 100, 1.2: 100, 1.6: 0 } },
        circle(9, { fill: accentColor }),
        circle(17, { fill: accentColor, opacity: 25 }),
      ),
      layer(
        { at: [100, 74] },
        path('M-6 -8L-16 0L-6 8', { stroke: accentColor, width: 5 }),
        path('M6 -8L16 0L6 8', { stroke: accentColor, width: 5 }),
      ),
      layer({ at: [100, 100], scale: 130 }, ...phone({ screen: white })),
    ),

  // A paper plane comes in until 15 % of the time, flies on the spot until 35 %, then leaves, and a tick appears.
  contactSend: ({ accentColor, accentColorDark, successBackground, white }: Palette) =>
    animation(
      [240, 240],
      10,
      layer(
        { at: [120, 120], scale: { 0: 0, 6: 0, 7: 112, 7.4: 100 } },
        path('M-24 2L-7 19L26 -16', { stroke: white, width: 10, to: { 0: 0, 7: 0, 8: 100 } }),
        circle(54, { fill: successBackground }),
      ),
      layer(
        {
          at: {
            0: [-40, 250],
            1.5: [120, 120],
            2: [124, 112],
            2.5: [120, 120],
            3: [116, 127],
            3.5: [120, 120],
            4: [108, 130],
            5.6: [300, -60],
          },
          turn: { 0: -12, 1.5: 0, 2.5: 4, 3.5: 0, 5: -8 },
        },
        path('M-14 14L-14 40L-1 24Z', { fill: accentColorDark }),
        path('M56 -52L-14 14L30 38Z', { fill: accentColor }),
        path('M56 -52L-54 0L-14 14Z', { fill: accentColor, opacity: 75 }),
      ),
      ...range(3).map((trail) =>
        layer(
          { at: [66 + trail * 6, 150 + trail * 16], opacity: { 0: 0, 1.3: 0, 1.6: 60, 3.6: 60, 4: 0 } },
          path('M0 0L-34 20', {
            stroke: PALE,
            width: 6,
            from: { 0: 0, 1.5: 0, 2.5: 60, 3.5: 0 },
            to: { 0: 100, 1.5: 100 },
          }),
        ),
      ),
    ),

  // The scatter is worked out from the index of a piece and not from chance, so each call with the
  // same palette gives the same picture.
  ribbon: ({ accentColor, tertiaryColor, successBackground }: Palette) =>
    animation(
      [360, 240],
      4,
      ...range(26).map((piece) => {
        // The reach is 60 to 172 to either side, which keeps the peak between 8 and 352 on a
        // canvas 360 wide. Piece 1 gets 180 + 0.675 * 88, about 239.
        const x = 180 + Math.sin(piece * 2.4) * (60 + (piece % 5) * 28);
        // Six starting times from 0 to 0.4 s keep the pieces from leaving at once.
        const start = (piece % 6) * 0.08;
        const color = [accentColor, AMBER, tertiaryColor, successBackground][piece % 4];
        // A piece leaves the middle, peaks one second after its start at a height of 24 to 108,
        // and falls to 262, below the canvas of 240. It has faded by 3.9 s. Odd pieces turn
        // clockwise and even ones the other way. Multiples of three are curls, the others boxes 7
        // or 9 high.
        return layer(
          {
            at: {
              0: [180, 130],
              [start + 0.01]: [180, 130],
              [start + 1]: [x, 24 + (piece % 7) * 14],
              4: [x + Math.cos(piece) * 24, 262],
            },
            turn: { 0: 0, 4: (piece % 2 ? 1 : -1) * (360 + piece * 20) },
            opacity: { 0: 0, [start + 0.01]: 0, [start + 0.2]: 100, 3: 100, 3.9: 0 },
          },
          piece % 3
            ? box([10, 5 + (piece % 3) * 2], 1.5, { fill: color })
            : path('M-10 0C-5 -8 0 -8 0 0C0 8 5 8 10 0', { stroke: color, width: 3.5 }),
        );
      }),
    ),

  // The envelope floats up by 8 until 1.2 s while the shadow shrinks to 84 percent, then both
  // return. The flap is drawn anew within the first 0.9 s of each round.
  email: ({ accentColor, white }: Palette) =>
    animation(
      [160, 160],
      2.4,
      layer(
        { at: { 0: [80, 84], 1.2: [80, 76], 2.4: [80, 84] } },
        path('M-46 -26L0 8L46 -26', { stroke: accentColor, width: 6, to: { 0: 0, 0.9: 100 } }),
        box([100, 68], 9, { fill: white, stroke: INK, width: 6 }),
      ),
      layer({ at: [80, 136], scale: { 0: 100, 1.2: 84, 2.4: 100 } }, box([70, 7], 3.5, { fill: PALE })),
    ),

  // Boxes grow from their centre, so the bars stretch up and down alike, to 44 or 32 in turn. The
  // last bar is back at 14 after 1.08 s, before the loop ends at 1.2 s.
  equalizer: ({ accentColor }: Palette) =>
    animation(
      [60, 60],
      1.2,
      ...range(4).map((bar) =>
        layer(
          { at: [12 + bar * 12, 30] },
          box(
            {
              0: [7, 14],
              [0.15 + bar * 0.1]: [7, 14],
              [0.45 + bar * 0.1]: [7, 44 - (bar % 2) * 12],
              [0.78 + bar * 0.1]: [7, 14],
            },
            3.5,
            {
              fill: accentColor,
            },
          ),
        ),
      ),
    ),

  // The dip of the body, the narrowing of the lens and the ring that spreads from 1.2 s make up
  // one shot, so their times have to move together.
  camera: ({ accentColor, white }: Palette) =>
    animation(
      [120, 120],
      2.4,
      layer(
        { at: [60, 64], scale: { 0: 100, 1.1: 100, 1.25: 92, 1.5: 100 } },
        circle({ 0: 12, 1.1: 12, 1.25: 7, 1.6: 12 }, { stroke: accentColor, width: 6 }),
        path(camera, { fill: white, stroke: INK, width: 6 }),
      ),
      layer(
        { at: [60, 64], scale: { 0: 70, 1.2: 70, 2: 125 }, opacity: { 0: 0, 1.2: 0, 1.25: 50, 2: 0 } },
        circle(44, { stroke: accentColor, width: 4 }),
      ),
    ),

  // The bar sweeps between y 40 and 200, inside the brackets, which reach from 20 to 220.
  cameraOverlayPrimary: ({ accentColor, white }: Palette) =>
    animation(
      [240, 240],
      2.4,
      layer({ at: { 0: [120, 40], 1.2: [120, 200], 2.4: [120, 40] } }, box([176, 4], 2, { fill: accentColor })),
      layer({ at: [120, 120] }, ...corners(100, white)),
    ),

  // Two opposite quarter circles make one full turn per round, easing at its start and end, while
  // the brackets breathe.
  cameraOverlaySecondary: ({ white }: Palette) =>
    animation(
      [240, 240],
      2.4,
      layer(
        { at: [120, 120], turn: { 0: 0, 2.4: 360 } },
        path('M0 -62C34 -62 62 -34 62 0', { stroke: white, width: 6 }),
        path('M0 62C-34 62 -62 34 -62 0', { stroke: white, width: 6 }),
      ),
      layer({ at: [120, 120], scale: { 0: 100, 1.2: 92, 2.4: 100 } }, ...corners(100, white)),
    ),
} satisfies Record<string, (colors: Palette) => object>;

/**
 * Follows the keys above, so a new entry is a valid name at once. `satisfies` checks the entries
 * without widening the keys to any string.
 */
export type AnimationName = keyof typeof BundledAnimations;
