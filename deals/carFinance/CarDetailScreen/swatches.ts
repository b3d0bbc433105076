import type { CarColor, CarPicture } from '../catalogue';

/** A colour to choose, with the place of its picture among the car's. */
export type Swatch = CarColor & { imageIndex: number };

/** Pictures without a colour have none. */
export const swatchesOf = (pictures: CarPicture[] = []): Swatch[] =>
  pictures.flatMap(({ color }, imageIndex) => (color ? [{ ...color, imageIndex }] : []));

/** The place of a picture that the car has. */
export const placeOf = (imageIndex: number | undefined, pictures: CarPicture[] = []): number =>
  imageIndex !== undefined && imageIndex in pictures ? imageIndex : 0;
