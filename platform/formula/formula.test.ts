/*
 * Compares what formulas give with exact numbers, or with undefined where no finite number comes
 * out.
 */
import { evaluateFormula } from '.';

// In the first row 1 + 10/100 is 1.1, 1200 times that is 1320, and a twelfth is 110.
test.each<[string | undefined, object, number | undefined]>([
  ['LOAN*(1+RATE/100)/12', { LOAN: 1200, RATE: 10 }, 110],
  ['min(2000000, A*2)', { A: 5 }, 10],
  ['A^2-3', { A: 4 }, 13],
  ['A+B', { A: 1 }, undefined],
  ['A+B', { A: 1, B: undefined }, undefined],
  ['A/0', { A: 1 }, undefined],
  ['A+', { A: 1 }, undefined],
  ['', {}, undefined],
  [undefined, {}, undefined],
  ['constructor', {}, undefined],
  ['min.constructor("return 1")()', {}, undefined],
  ['toString()', {}, undefined],
  ['A = 5', { A: 1 }, undefined],
  ['"5"', {}, undefined],
])('%s of %j is %s', (formula, values, expected) => expect(evaluateFormula(formula, values as never)).toBe(expected));
