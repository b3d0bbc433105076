/*
 * Tests the slider's arithmetic by tables and the native slider by a simulated drag and a screen
 * reader's action. The tables call the step functions directly, while the component runs inside a
 * small parent that holds its value.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { type PanGesture, State } from 'react-native-gesture-handler';
import { fireGestureHandler, getByGestureTestId } from 'react-native-gesture-handler/jest-utils';
import { Slider } from '.';
import { endAt, moveEnd, toStep } from './sliderSteps';

// Steps count from `min`: 54,999 is 0.4999 steps above 50,000 and falls back, 55,001 is 0.5001 and
// goes up. In the last row 9.9 / 4 rounds to 2 steps, hence 8.
test.each([
  [{ min: 50_000, max: 10_000_000, step: 10_000 }, 54_999, 50_000],
  [{ min: 50_000, max: 10_000_000, step: 10_000 }, 55_001, 60_000],
  [{ min: 50_000, max: 10_000_000, step: 10_000 }, 99_999_999, 10_000_000],
  [{ min: 5, max: 25, step: 5 }, 12.4, 10],
  [{ min: 5, max: 25, step: 5 }, -3, 5],
  [{ min: 0, max: 10, step: 4 }, 9.9, 8],
])('in %j the value %d becomes %d', (range, value, expected) => expect(toStep(value, range)).toBe(expected));

/**
 * The slider shows what it is given, so without this state the marker would stay at 10.
 */
function Years({ onComplete }: { onComplete: (value: number) => void }) {
  const [value, setValue] = useState(10);
  return (
    <Slider
      min={10}
      max={50}
      step={1}
      value={value}
      onValueChange={setValue}
      onSlidingComplete={onComplete}
      label="After how many years?"
      valueText={`${value} Years`}
      color="teal"
      trackColor="grey"
    />
  );
}

test('the marker follows the finger, tells its value and answers a screen reader', () => {
  const onComplete = jest.fn();
  render(<Years onComplete={onComplete} />);
  const slider = () => screen.getByRole('adjustable', { name: 'After how many years?' });
  // 418 less the marker's 18 leaves 400 for 40 years, or 10 for each: x = 209 is (209 - 9) / 10 =
  // 20 years above 10.
  fireEvent(slider(), 'layout', { nativeEvent: { layout: { width: 418 } } });
  const at = (x: number) => ({ x, y: 20 });
  act(() =>
    fireGestureHandler<PanGesture>(getByGestureTestId('slider'), [
      { state: State.BEGAN, ...at(9) },
      { state: State.ACTIVE, ...at(60) },
      { state: State.ACTIVE, ...at(209) },
      { state: State.END, ...at(209) },
    ]),
  );
  expect(slider()).toHaveAccessibilityValue({ min: 10, max: 50, now: 30, text: '30 Years' });
  // The movements on the way don't count as completed; only the end does, and once.
  expect(onComplete.mock.calls).toEqual([[30]]);

  fireEvent(slider(), 'accessibilityAction', { nativeEvent: { actionName: 'increment' } });
  expect(slider()).toHaveAccessibilityValue({ text: '32 Years' });
  expect(onComplete).toHaveBeenLastCalledWith(32);
});

// Where both ends stand at 40, the side of the finger decides. In the last row the ends come in
// crossed: 60 is nearer to 90, and end 0 is then held at 40.
test.each([
  [[10, 40], 20, 0, [20, 40]],
  [[10, 40], 30, 1, [10, 30]],
  [[10, 40], 90, 1, [10, 90]],
  [[40, 40], 30, 0, [30, 40]],
  [[40, 40], 50, 1, [40, 50]],
  [[60, 40], 90, 0, [40, 40]],
] as const)('of %j a finger at %d moves end %d, which gives %j', (ends, value, end, expected) => {
  expect(endAt(ends, value)).toBe(end);
  expect(moveEnd(ends, end, value)).toEqual(expected);
});
