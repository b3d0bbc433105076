import { type City, cities, places } from './cities';
import { BRANCH, CASH_MACHINE, everyFacility, facilitiesOf } from './facilities';
import type { Hours, Merchant } from './merchants';
import { pick, roll } from './seeded';

const CLOSED = '12:00AM-12:00AM';

/** Opening hours as the service writes them; what never closes reads so. */
const hours: Record<Hours | 'closed', string> = {
  always: '12:00AM-11:59PM',
  day: '10:00AM-09:00PM',
  lunch: '12:00PM-11:30PM',
  meals: '12:30PM-04:00PM~07:00PM-11:45PM',
  morning: '06:00AM-11:30AM',
  night: '07:00PM-02:30AM',
  afternoon: '02:00PM-01:00AM',
  closed: CLOSED,
};

export interface Branch {
  /** Another place may have a branch of the same id. */
  id: number;
  name: string;
  address: string;
  latitude: number;
  longitude: number;
  contactNumber: string;
  everyDayTimngs: Record<string, string>;
  /** The ids of what the branch has. */
  facilities: number[];
}

const days = ['Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday', 'Sunday'];
const streets = ['Main Boulevard', 'Jasmine Lane', 'Lake Road', 'Station Road', 'Mill & Garden Street', 'Court Avenue'];

const areasOf = ({ city, latitude, longitude }: City) => {
  const known = places.filter((one) => one[1] === city && one[0] !== city);
  if (known.length) return known.map(([name, , , lat, long]) => ({ name, latitude: lat, longitude: long }));
  return ['Cantt', 'Satellite Town', 'University Road', 'City Centre'].map((name, index) => ({
    name,
    latitude: latitude + (index - 1.5) * 0.012,
    longitude: longitude + ((index * 7) % 4) * 0.011 - 0.016,
  }));
};

type Details = Pick<Branch, 'everyDayTimngs' | 'facilities'> & { name?: (area: string) => string };

/** Outlets all over a city, in order of their names. A district has a second one when each has its first. */
function spread(owner: string | number, city: City, count: number, tell: (index: number) => Details): Branch[] {
  const key = `${owner}|${city.city}|${city.country}`;
  const areas = areasOf(city);
  const first = Math.floor(roll(key) * areas.length);
  return Array.from({ length: count }, (_, index): Branch => {
    const area = areas[(first + index) % areas.length] ?? { name: city.city, ...city };
    const round = Math.floor(index / areas.length);
    const street = round ? (streets[(round - 1) % streets.length] as string) : pick(streets, key, index);
    const near = (side: string) => (roll(key, index, side) - 0.5) * 0.022;
    const phone = `+92 21 0000${String(1000 + Math.floor(roll(key, index, 'phone') * 9000))}`;
    const { name = (place: string) => place, ...details } = tell(index);
    return {
      id: cities.indexOf(city) * 100 + index + 1,
      name: name(round ? `${street}, ${area.name}` : area.name),
      address: `${10 + Math.floor(roll(key, index) * 180)} ${street}, ${area.name}, ${city.city}`,
      latitude: Number((area.latitude + near('latitude')).toFixed(5)),
      longitude: Number((area.longitude + near('longitude')).toFixed(5)),
      contactNumber: index % 8 === 5 ? '' : index % 2 ? phone : `${phone},+92 300 0000${String(100 + index)}`,
      ...details,
    };
  }).sort((a, b) => (a.name < b.name ? -1 : 1));
}

const kept = new Map<string, Branch[]>();
function once(key: string, make: () => Branch[]) {
  const list = kept.get(key) ?? make();
  kept.set(key, list);
  return list;
}

const week = (usual: string, others: Record<string, string> = {}) =>
  Object.fromEntries(days.map((day) => [day, others[day] ?? usual]));

/** The branches of a big chain take turns with these; the last are being rebuilt. */
const chainHours: Record<string, string>[] = [
  week(hours.day, { Friday: '03:00PM-10:00PM', Sunday: CLOSED }),
  week(hours.always),
  week(hours.meals, { Monday: CLOSED, Saturday: hours.always }),
  week(hours.closed),
];

/** The outlets of a merchant in a city. */
export const branchesOf = (merchant: Merchant, city: City): Branch[] =>
  once(`${merchant.id}|${cities.indexOf(city)}`, () => {
    const wanted = merchant.branches ?? 1 + Math.floor(roll(merchant.name, 'branches') * 3);
    const count = city.city === 'Karachi' ? wanted : Math.min(wanted, areasOf(city).length);
    const usual = week(hours[merchant.hours], merchant.hours === 'day' ? { Friday: '03:00PM-10:00PM' } : {});
    return spread(merchant.id, city, count, (index) => ({
      everyDayTimngs: (wanted > 20 && chainHours[index % 4]) || usual,
      facilities: facilitiesOf(merchant.id).filter((id) => roll(merchant.id, index, id) < 0.8),
    }));
  });

/** How many branches and how many cash machines the bank has. */
const ofBank: Record<string, [branches: number, machines: number]> = {
  Karachi: [38, 22],
  Lahore: [8, 4],
  Islamabad: [6, 3],
  Rawalpindi: [3, 1],
  Faisalabad: [4, 0],
  Multan: [2, 0],
  Hyderabad: [0, 3],
};

/** The places of the partner bank in a city. */
export const bankBranches = (city: City): Branch[] =>
  once(`bank|${cities.indexOf(city)}`, () => {
    const [branches, machines] = (city.country === 'Pakistan' && ofBank[city.city]) || [0, 0];
    const extras = everyFacility.filter((one) => [8, 15, 41, 42].includes(one.id));
    return spread('bank', city, branches + machines, (index) => {
      const chosen = extras.filter((one) => roll('bank', city.city, index, one.name) < 0.45).map((one) => one.id);
      const deposit = roll('deposit', index) < 0.4 ? [111] : [];
      if (index >= branches)
        return {
          name: (area) => `Cash Machine ${area}`,
          everyDayTimngs: week(hours.always),
          facilities: [CASH_MACHINE, ...deposit],
        };
      const hasMachine = machines > 0 && roll('machine', city.city, index) < 0.6;
      const saturday = chosen.includes(15) ? '09:00AM-01:00PM' : CLOSED;
      return {
        everyDayTimngs:
          index % 9 === 4
            ? week(hours.always)
            : week('09:00AM-05:00PM', {
                Friday: '09:00AM-12:30PM~02:30PM-05:30PM',
                Saturday: saturday,
                Sunday: CLOSED,
              }),
        facilities: [BRANCH, ...(hasMachine ? [CASH_MACHINE, ...deposit] : []), ...chosen],
      };
    });
  });

/** The kinds of places and the services that the bank has in a city. */
export const bankKinds = (city: City): number[] => [...new Set(bankBranches(city).flatMap((one) => one.facilities))];

/** Minutes after midnight of a time such as "07:00PM". */
function minutes(time: string) {
  const [, hour, minute, half] = /(\d+):(\d+)(AM|PM)/.exec(time) ?? [];
  return ((Number(hour) % 12) + (half === 'PM' ? 12 : 0)) * 60 + Number(minute);
}

/** By the clock of Karachi; what closes after midnight is open in the early hours of the next day. */
export function isOpen(branch: Pick<Branch, 'everyDayTimngs'>, at = new Date()) {
  const local = new Date(at.getTime() + 5 * 3_600_000);
  const now = local.getUTCHours() * 60 + local.getUTCMinutes();
  const weekday = (local.getUTCDay() + 6) % 7;
  const within = (day: number, moment: number) =>
    (branch.everyDayTimngs[days[(day + 7) % 7] ?? ''] ?? '').split('~').some((range) => {
      if (range === CLOSED) return false;
      const [from = 0, to = 0] = range.split('-').map(minutes);
      return moment >= from && moment <= (to > from ? to : to + 1440);
    });
  return within(weekday, now) || within(weekday - 1, now + 1440);
}
