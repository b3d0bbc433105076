/*
 * Pins how loosely typed input is read: what can't be read comes back undefined or is left out,
 * and nothing throws.
 */
import { list, number, record, rows, text, texts } from '.';

test.each([
  [12, 12],
  [' 12.50 ', 12.5],
  ['180,000', 180_000],
  ['-1,80,000.5', -180_000.5],
  ['12,5', undefined],
  ['12 days', undefined],
  ['', undefined],
  [null, undefined],
  [Number.NaN, undefined],
  [[7], undefined],
])('the number of %j is %j', (value, expected) => expect(number(value)).toBe(expected));

test('records, lists and texts are whole whatever is missing', () => {
  expect([record(null), record([1]), record({ a: null, b: 0 })]).toEqual([{}, {}, { b: 0 }]);
  expect(list(null, text)).toEqual([]);
  expect(list(['a', null, 5, {}], text)).toEqual(['a', '5']);
  // The null row and the row whose field is null both drop out; the number 1 arrives as the text
  // '1'.
  expect(rows([null, { a: null }, { a: 1 }], { one: 'a' })).toEqual([{ one: '1' }]);
  expect(texts({ a: null, b: 7, c: 'x' }, { one: 'a', two: 'b', three: 'd' })).toEqual({ two: '7' });
});
