import { plainText } from './plainText';

test.each([
  ['# Terms\n\nPay **once**, or __twice__.', 'Terms\n\nPay once, or twice.'],
  ['See [the shop](https://example.com/a_b) or ![a cup](cup.png)', 'See the shop or a cup'],
  ['2 * 3 ** 4, snake_case and #1', '2 * 3 ** 4, snake_case and #1'],
])('%j is read as %j', (formatted, plain) => {
  expect(plainText(formatted)).toBe(plain);
});
