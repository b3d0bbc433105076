import { record, text } from '../../../platform/read';

/** The facilities of a place or the features of a card, by name. */
export type AmenityMap = Record<string, { value?: string; image?: string }>;

export const readAmenities = (value: unknown): AmenityMap =>
  Object.fromEntries(
    Object.entries(record(value)).map(([name, amenity]) => {
      const fields = record(amenity);
      return [name, { value: text(fields.value), image: text(fields.image) }];
    }),
  );

/** One facility or feature, as lists show it. */
export type Amenity = { key: string; value?: string; image?: string };

export const amenityList = (amenities: AmenityMap = {}): Amenity[] =>
  Object.entries(amenities).map(([key, amenity]) => ({ key, ...amenity }));
