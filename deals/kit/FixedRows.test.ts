/*
 * Plays `nextSpan` forward from a drawn span to the wanted one, for short and long scrolls both
 * ways, and checks every step on the way.
 */
import { nextSpan } from './FixedRows';

test.each([
  ['a little down', [0, 7], [3, 6]],
  ['a little up', [20, 30], [18, 21]],
  ['far down', [0, 7], [200, 203]],
  ['far up', [200, 207], [0, 3]],
])('scrolled %s, rows come one by one, those in view first', (_, drawn, view) => {
  const [first = 0, last = 0] = view;
  const wanted = { first: Math.max(0, first - 4), last: last + 4 };
  let span = { first: drawn[0] ?? 0, last: drawn[1] ?? 0 };
  const rowsOf = ({ first: from, last: to }: typeof span) =>
    Array.from({ length: to - from + 1 }, (__, at) => from + at);
  // More steps than needed: the widest case adds 12 rows, and the rest show that a finished span
  // stays as it is.
  for (let step = 0; step < 20; step++) {
    const next = nextSpan(span, { first, last }, wanted);
    const added = rowsOf(next).filter((row) => !rowsOf(span).includes(row));
    expect(added.length).toBeLessThanOrEqual(1);
    const wasReady = span.first <= first && span.last >= last;
    if (!wasReady) for (const row of added) expect(row >= first - 1 && row <= last + 1).toBe(true);
    span = next;
  }
  expect(span).toEqual(wanted);
});
