import { productFor } from './useFinancing';

const islamic = { id: 1, name: 'Islamic', isIslamic: 1 };
const conventional = { id: 2, name: 'Conventional', isIslamic: 0 };
const usual = { id: 3, name: 'Usual', isIslamic: 1, isDefault: 1 };

test.each([
  ['the chosen one', { calculatorId: 1 }, [usual, islamic], islamic],
  ['the usual one', {}, [conventional, usual], usual],
  ['the first of the journey’s kind', { loanType: 'islamic' }, [conventional, islamic], islamic],
  ['a conventional one before there is a kind', {}, [islamic, conventional], conventional],
  ['any, where none fits', {}, [islamic], islamic],
  ['none where there is none', {}, [], undefined],
] as const)('a loan is calculated with %s', (_, journey, products, expected) =>
  expect(productFor(journey, [...products])).toBe(expected),
);
