/** A point of a car's side view in metres: along the car, the nose in front, and above the road. */
type Point = [x: number, y: number];

/** What the drawing of a car is made from; each list is one uniform of the same name. */
export type Shape = {
  outline: Point[];
  /** Length, width, height, clearance. */
  body: number[];
  /** Front and rear axle, radius, spokes. */
  wheels: number[];
  /** The windows' lower edge, its rise to the rear, and where the side windows begin and end. */
  belt: number[];
  /** Seams: before the front door, between the doors, behind the rear one. */
  doors: number[];
  /** Height and depth; 0 light below, 1 light above, 2 a line across; the grille: 0 bars, 1 mesh, 2 none. */
  lamps: number[];
  /** Height and depth; 0 wide, 1 upright, 2 a line across; where a pickup's bed begins. */
  rear: number[];
  /** Height of the black sill and width of the black edge of the arches. */
  clad: number[];
  rails?: boolean;
};

const city: Shape = {
  outline: [
    [1.72, 0.22],
    [1.8, 0.42],
    [1.79, 0.64],
    [1.68, 0.81],
    [1.3, 0.95],
    [1.02, 1.04],
    [0.62, 1.33],
    [0.28, 1.49],
    [-0.4, 1.55],
    [-1.05, 1.52],
    [-1.5, 1.43],
    [-1.68, 1.12],
    [-1.78, 0.85],
    [-1.79, 0.5],
    [-1.7, 0.24],
  ],
  body: [3.6, 1.64, 1.55, 0.17],
  wheels: [1.16, -1.2, 0.29, 5],
  belt: [0.98, 0.03, 0.78, -1.36],
  doors: [0.82, -0.12, -0.92, 0],
  lamps: [0.73, 0.17, 0, 1],
  rear: [0.98, 0.17, 1, 0],
  clad: [0.2, 0],
};

const hatch: Shape = {
  outline: [
    [1.95, 0.2],
    [2.03, 0.4],
    [2.01, 0.6],
    [1.9, 0.74],
    [1.45, 0.88],
    [1.02, 0.97],
    [0.55, 1.25],
    [0.12, 1.42],
    [-0.5, 1.47],
    [-1.2, 1.42],
    [-1.72, 1.3],
    [-1.9, 1.02],
    [-2.0, 0.82],
    [-2.02, 0.5],
    [-1.92, 0.24],
  ],
  body: [4.06, 1.76, 1.47, 0.15],
  wheels: [1.28, -1.3, 0.325, 5],
  belt: [0.92, 0.045, 0.72, -1.42],
  doors: [0.84, -0.16, -1.02, 0],
  lamps: [0.67, 0.13, 1, 0],
  rear: [0.9, 0.13, 0, 0],
  clad: [0.19, 0],
};

const sedan: Shape = {
  outline: [
    [2.24, 0.2],
    [2.33, 0.4],
    [2.31, 0.58],
    [2.18, 0.72],
    [1.65, 0.86],
    [1.12, 0.94],
    [0.58, 1.24],
    [0.12, 1.4],
    [-0.45, 1.44],
    [-1.0, 1.37],
    [-1.6, 1.13],
    [-1.95, 1.02],
    [-2.24, 1.0],
    [-2.31, 0.86],
    [-2.33, 0.5],
    [-2.22, 0.24],
  ],
  body: [4.68, 1.82, 1.44, 0.15],
  wheels: [1.42, -1.36, 0.335, 5],
  belt: [0.9, 0.03, 0.78, -1.42],
  doors: [0.92, -0.13, -1.02, 0],
  lamps: [0.66, 0.12, 0, 0],
  rear: [0.84, 0.13, 0, 0],
  clad: [0.19, 0],
};

const suv: Shape = {
  outline: [
    [2.1, 0.28],
    [2.21, 0.5],
    [2.2, 0.78],
    [2.08, 0.95],
    [1.6, 1.06],
    [1.1, 1.13],
    [0.7, 1.44],
    [0.34, 1.62],
    [-0.3, 1.68],
    [-1.2, 1.65],
    [-1.84, 1.56],
    [-2.04, 1.2],
    [-2.17, 0.95],
    [-2.19, 0.6],
    [-2.08, 0.32],
  ],
  body: [4.42, 1.88, 1.68, 0.22],
  wheels: [1.36, -1.32, 0.37, 5],
  belt: [1.07, 0.03, 0.86, -1.66],
  doors: [0.94, -0.1, -1.02, 0],
  lamps: [0.83, 0.13, 1, 0],
  rear: [1.03, 0.14, 0, 0],
  clad: [0.36, 0.06],
  rails: true,
};

const pickup: Shape = {
  outline: [
    [2.5, 0.34],
    [2.63, 0.56],
    [2.62, 0.9],
    [2.48, 1.08],
    [1.95, 1.15],
    [1.42, 1.2],
    [1.05, 1.52],
    [0.72, 1.72],
    [0.2, 1.78],
    [-0.42, 1.76],
    [-0.72, 1.66],
    [-0.86, 1.3],
    [-0.96, 1.21],
    [-1.4, 1.2],
    [-2.55, 1.2],
    [-2.62, 1.1],
    [-2.63, 0.66],
    [-2.52, 0.48],
  ],
  body: [5.28, 1.9, 1.78, 0.28],
  wheels: [1.62, -1.5, 0.4, 6],
  belt: [1.17, 0.0, 1.2, -0.72],
  doors: [1.22, 0.26, -0.7, 0],
  lamps: [0.94, 0.17, 0, 1],
  rear: [0.98, 0.17, 1, -0.92],
  clad: [0.44, 0.06],
};

const changed = (shape: Shape, changes: Partial<Shape>): Shape => ({ ...shape, ...changes });

/** The drawing of each model of the catalogue, by the model's number. */
export const shapes: Record<number, Shape> = {
  101: hatch,
  102: sedan,
  103: suv,
  201: city,
  202: changed(sedan, { wheels: [1.42, -1.36, 0.34, 9], lamps: [0.68, 0.1, 1, 1], rear: [0.86, 0.1, 2, 0] }),
  301: changed(suv, {
    wheels: [1.36, -1.32, 0.38, 7],
    lamps: [0.86, 0.16, 0, 1],
    rear: [1.0, 0.2, 1, 0],
    clad: [0.4, 0.07],
  }),
  302: pickup,
  401: changed(hatch, {
    wheels: [1.28, -1.3, 0.34, 4],
    lamps: [0.69, 0.09, 2, 2],
    rear: [0.92, 0.08, 2, 0],
    clad: [0.3, 0.045],
  }),
  402: changed(suv, {
    wheels: [1.36, -1.32, 0.375, 10],
    lamps: [0.85, 0.09, 2, 2],
    rear: [1.04, 0.08, 2, 0],
    clad: [0.3, 0],
    rails: false,
  }),
};
