/*
 * Tries useTurn with a fake modal that holds onScreen while it is shown and for 300 ms after it
 * closes. A sheet that becomes visible in that time is ignored. Each case renders its steps in
 * turn and expects b on the screen at the end, so useTurn has to hold b back until there is room.
 */
import { act, render } from '@testing-library/react-native';
import { useEffect, useRef } from 'react';
import { useTurn } from './useTurn';

jest.unmock('./useTurn');

const CLOSING_MS = 300;
let onScreen: string | undefined;

/** A modal as iOS shows it: refused for good while another one is there or closing, and silent once it is taken away. */
function Sheet({ name, isOpen }: { name: string; isOpen: boolean }) {
  const { visible, onDismiss } = useTurn(isOpen);
  const told = useRef<(() => void) | undefined>(onDismiss);
  told.current = onDismiss;
  // A sheet taken out of the tree tells nobody of its dismissal, though its closing still frees
  // the screen after the delay.
  useEffect(
    () => () => {
      told.current = undefined;
    },
    [],
  );
  useEffect(() => {
    // A refused sheet tries again only when visible changes, so one let in too early stays unseen.
    if (!visible || onScreen) return;
    onScreen = name;
    return () =>
      void setTimeout(() => {
        // Freed before the dismissal is told, so that a sheet let in by it finds room.
        onScreen = undefined;
        told.current?.();
      }, CLOSING_MS);
  }, [visible, name]);
  return null;
}

type Step = Record<string, boolean>;
const sheets = (step: Step) => (
  <>
    {Object.entries(step).map(([name, isOpen]) => (
      <Sheet key={name} name={name} isOpen={isOpen} />
    ))}
  </>
);

const wait = (ms: number) => act(() => jest.advanceTimersByTime(ms));
beforeEach(() => jest.useFakeTimers());
afterEach(() => {
  // The cases share onScreen, so the closing begun by unmount has to run out before the next one
  // starts.
  wait(1000);
  jest.useRealTimers();
});

// The number is how long to wait for b: 300 ms where a dismissal is told, 1000 where the sheet
// before it was taken away in silence.
test.each<[string, Step[], number]>([
  [
    'after another one',
    [
      { a: true, b: false },
      { a: false, b: true },
    ],
    CLOSING_MS,
  ],
  ['again at once', [{ b: true }, { b: false }, { b: true }], CLOSING_MS],
  ['that had to wait for an open one', [{ a: true }, { a: true, b: true }, { a: false, b: true }], CLOSING_MS],
  ['after one that was taken away', [{ a: true }, { b: true }], 1000],
  [
    'behind one that gave up',
    [
      { a: true },
      { a: true, c: true },
      { a: true, c: true, b: true },
      { a: true, c: false, b: true },
      { a: false, b: true },
    ],
    CLOSING_MS,
  ],
])('a sheet %s is seen once there is room', (_, [first = {}, ...steps], ms) => {
  const { rerender, unmount } = render(sheets(first));
  expect(onScreen).toBe(Object.keys(first)[0]);
  for (const step of steps) rerender(sheets(step));
  wait(ms);
  expect(onScreen).toBe('b');
  unmount();
});
