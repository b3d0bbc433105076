import { branchStatus, type StatusOf } from './branchStatus';
import { getRatingColor } from './ratingColors';

const day = (Monday: string) => ({ everyDayTimngs: { Monday, Sunday: 'Closed' } });
const three = { totalBranches: 3, totalOpenBranches: 0, nearestBranchOpenNow: 'true' };

test.each<[StatusOf, string | undefined]>([
  [{ entity: { totalBranches: 0, totalOpenBranches: 2 } }, undefined],
  [{ entity: three }, 'closed'],
  [{ entity: three, nearest: true }, 'open'],
  [{ entity: { ...three, totalOpenBranches: 1, nearestBranchOpenNow: 'false' }, nearest: true }, 'open'],
  [{ branch: { ...day('12:00AM-12:00AM'), branchOpenNow: 'true' } }, undefined],
  [{ branch: { ...day('10:00AM-09:00PM'), branchOpenNow: 'false' } }, 'closed'],
  [{ branch: { ...day('10:00AM-09:00PM'), branchOpenNow: '' } }, undefined],
  [{ branch: { ...day('CLOSED'), branchOpenNow: 'true' }, entity: three, nearest: true }, undefined],
  [{ branch: { ...day('10:00AM-09:00PM'), branchOpenNow: 'true' }, entity: three }, 'closed'],
])('%j is %s', (places, status) => {
  expect(branchStatus(places)).toBe(status);
});

test.each([
  [0.5, '#c82331'],
  [1, '#c82331'],
  ['3.7', '#719f32'],
  [4.5, '#537715'],
  [4.51, '#3d570d'],
  [5.2, '#363a3d'],
  [0, '#363a3d'],
  [undefined, '#363a3d'],
])('a rating of %s is %s', (rating, color) => {
  expect(getRatingColor(rating)).toBe(color);
});
