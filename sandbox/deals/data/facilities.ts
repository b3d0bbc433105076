import { roll } from './seeded';

// Strokes in a field of 24 by 24.
export const facilities: [name: string, sign: string, value?: string][] = [
  ['Free Wi-Fi', 'M3 9q9 -8 18 0M6 13q6 -5 12 0M9 17q3 -2 6 0M12 20v.1'],
  ['Parking', 'M5 3h14v18H5zM10 17V7h3a3 3 0 0 1 0 6h-3', 'Behind the building'],
  ['Card Payment', 'M3 6h18v12H3zM3 10h18M7 15h4'],
  ['Family Hall', 'M8 8a2.5 2.5 0 1 0 .1 0M16 8a2.5 2.5 0 1 0 .1 0M3 20q0 -6 5 -6t5 6M13 15q6 -3 8 5'],
  ['Prayer Room', 'M4 21V11q8 -2 8 -8q0 6 8 8v10M9 21v-5q3 -3 6 0v5'],
  ['Home Delivery', 'M2 7h12v10H2zM14 11h5l3 3v3h-8M6 17a2 2 0 1 0 .1 0M18 17a2 2 0 1 0 .1 0', 'Within 5 km'],
  ['Wheelchair Access', 'M10 4a1.5 1.5 0 1 0 .1 0M10 8v6h6l3 6M10 11h5M8 12a5 5 0 1 0 7 6'],
  ['Air Conditioning', 'M12 3v18M4 7.500l16 9M20 7.500l-16 9M9 4l3 3l3 -3M9 20l3 -3l3 3'],
  ['Outdoor Seating', 'M4 10q8 -10 16 0zM12 10v11M7 21h10M5 15h4M15 15h4'],
  ['Play Area', 'M4 20L9 4h6l5 16M8 8h8M12 8v7M9 15h6'],
  ['Valet', 'M4 15l2 -6h12l2 6v4H4zM7 15h.1M17 15h.1M12 3v3'],
  ['Live Music', 'M9 18V5l10 -2v13M9 18a3 3 0 1 1 -.1 -2M19 16a3 3 0 1 1 -.1 -2', 'Thursdays'],
];

export const facilityImage = (name: string) =>
  `/brisko/media/facility-${facilities.findIndex((one) => one[0] === name)}.svg`;

/** What a merchant offers, as the app lists it. */
export const facilitiesOf = (merchantId: number) =>
  facilities.flatMap(([name], index) =>
    roll(merchantId, name) < 0.55 ? { amenityId: index + 1, amenityName: name, image: facilityImage(name) } : [],
  );
