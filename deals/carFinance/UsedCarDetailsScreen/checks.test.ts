import { type UsedCarValues, wrongFields } from './checks';

const limits = { minYear: 2021, maxYear: 2026, minPrice: 100_000, maxPrice: 500_000_000 };
const good: UsedCarValues = {
  selectedUsedCar: { id: 4, completeName: 'Orvane Lume' },
  carName: '',
  yearOfManufacture: '2021',
  price: 100_000,
};
const other = { selectedUsedCar: { id: 0, completeName: 'Other' } };

test.each<[string, Partial<UsedCarValues>, (keyof UsedCarValues)[]]>([
  ['a listed car', {}, []],
  ['nothing chosen', { selectedUsedCar: { id: -1, completeName: '' } }, ['selectedUsedCar']],
  ['another car without its name', other, ['carName']],
  ['another car', { ...other, carName: 'Velmora 2' }, []],
  ['a name of two letters', { ...other, carName: 'Ve' }, ['carName']],
  ['a name of digits', { ...other, carName: '1234' }, ['carName']],
  ['a name that is too long', { ...other, carName: 'V'.repeat(36) }, ['carName']],
  ['the year before the first one', { yearOfManufacture: '2020' }, ['yearOfManufacture']],
  ['this year', { yearOfManufacture: '2026' }, []],
  ['no year', { yearOfManufacture: '' }, ['yearOfManufacture']],
  ['too low a price', { price: 99_999 }, ['price']],
  ['an emptied price', { price: Number.NaN }, ['price']],
  ['the highest price', { price: 500_000_000 }, []],
  ['too high a price', { price: 500_000_001 }, ['price']],
])('%s', (_, changes, wrong) => expect(wrongFields({ ...good, ...changes }, limits)).toEqual(wrong));
