import type { CarColor, CarPicture } from '../catalogue';

/** A colour to choose, with the place of its picture among the car's. */
export type Swatch = CarColor & { imageIndex: number };

/** The colours to choose from. Pictures without a colour are left out. */
export const swatchesOf = (pictures: CarPicture[] = []): Swatch[] =>
  pictures.flatMap(({ color }, imageIndex) => (color ? [{ ...color, imageIndex }] : []));

/** The given place if the car has a picture there, else the first. */
export const placeOf = (imageIndex: number | undefined, pictures: CarPicture[] = []): number =>
  imageIndex !== undefined && imageIndex in pictures ? imageIndex : 0;
