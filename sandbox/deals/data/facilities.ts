import { roll } from './seeded';

export interface Facility {
  id: number;
  name: string;
  /** Strokes in a field of 24 by 24. */
  sign: string;
  /** What there is of it, where "Yes" doesn't say enough. */
  value?: string;
}

const rows: [name: string, sign: string, value?: string][] = [
  ['Free Wi-Fi', 'M3 9q9 -8 18 0M6 13q6 -5 12 0M9 17q3 -2 6 0M12 20v.1'],
  ['Parking', 'M5 3h14v18H5zM10 17V7h3a3 3 0 0 1 0 6h-3', 'Behind the building'],
  ['Card Payment', 'M3 6h18v12H3zM3 10h18M7 15h4'],
  ['Family Hall', 'M8 8a2.5 2.5 0 1 0 .1 0M16 8a2.5 2.5 0 1 0 .1 0M3 20q0 -6 5 -6t5 6M13 15q6 -3 8 5'],
  ['Prayer Room', 'M4 21V11q8 -2 8 -8q0 6 8 8v10M9 21v-5q3 -3 6 0v5'],
  ['Home Delivery', 'M2 7h12v10H2zM14 11h5l3 3v3h-8M6 17a2 2 0 1 0 .1 0M18 17a2 2 0 1 0 .1 0', 'Within 5 km'],
  ['Air Conditioning', 'M12 3v18M4 7.500l16 9M20 7.500l-16 9M9 4l3 3l3 -3M9 20l3 -3l3 3'],
  ['Wheelchair Access', 'M10 4a1.5 1.5 0 1 0 .1 0M10 8v6h6l3 6M10 11h5M8 12a5 5 0 1 0 7 6'],
  ['Outdoor Seating', 'M4 10q8 -10 16 0zM12 10v11M7 21h10M5 15h4M15 15h4'],
  ['Play Area', 'M4 20L9 4h6l5 16M8 8h8M12 8v7M9 15h6'],
  ['Valet', 'M4 15l2 -6h12l2 6v4H4zM7 15h.1M17 15h.1M12 3v3'],
  ['Live Music', 'M9 18V5l10 -2v13M9 18a3 3 0 1 1 -.1 -2M19 16a3 3 0 1 1 -.1 -2', 'Thursdays'],
];

/** What merchants have for their guests. */
export const facilities: Facility[] = rows.map(([name, sign, value], index) => ({ id: index + 1, name, sign, value }));

/** The two kinds of a bank's places. */
export const BRANCH = 98;
export const CASH_MACHINE = 39;

const ofBanks: Facility[] = [
  { id: BRANCH, name: 'Branches', sign: 'M3 10l9 -6l9 6zM5 10v8M10 10v8M14 10v8M19 10v8M3 20h18' },
  { id: CASH_MACHINE, name: 'Cash Machines', sign: 'M3 5h18v7H3zM7 12v8h10v-8M10 16h4M6 8h12' },
  { id: 42, name: 'Lockers', sign: 'M4 4h16v16H4zM12 12m-3 0a3 3 0 1 0 6 0a3 3 0 1 0 -6 0M12 9V7M17 8v2M17 14v2' },
  { id: 41, name: 'Foreign Exchange', sign: 'M4 8h14l-4 -4M20 16H6l4 4' },
  {
    id: 15,
    name: 'Open on Saturdays',
    sign: 'M4 5h16v15H4zM4 10h16M8 3v4M16 3v4M9 15l2 2l4 -4',
    value: '9 am to 1 pm',
  },
  { id: 111, name: 'Cash Deposit', sign: 'M12 3v10M8 9l4 4l4 -4M4 15v5h16v-5' },
];

export const everyFacility = [...facilities, ...ofBanks];

const facilityImage = (id: number) => `/brisko/media/facility-${id}.svg`;

/** Facilities as lists to choose from tell of them. */
export const amenityRecords = (ids: number[]) =>
  everyFacility
    .filter((one) => ids.includes(one.id))
    .map(({ id, name }) => ({ amenityId: id, amenityName: name, image: facilityImage(id) }));

/** Facilities as a record carries them: by name. */
export const amenityMap = (list: Omit<Facility, 'sign'>[]) =>
  Object.fromEntries(list.map(({ id, name, value = 'Yes' }) => [name, { value, image: facilityImage(id) }]));

/** What a merchant offers at one branch or another. */
export const facilitiesOf = (merchantId: number): number[] =>
  facilities.flatMap(({ id, name }) => (roll(merchantId, name) < 0.55 ? id : []));
