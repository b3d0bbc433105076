/*
 * Checks how typed text becomes an amount, first through `typedNumber` alone and then through the
 * fields of `SliderInput`. `Plan` holds the values as a screen would, and hands them to `onNext`
 * by way of `useAfterTyping`. Typing leaves a draft in the field; the passing of the pause, or a
 * press on Next, brings it within the bounds and into the state of `Plan`.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { IntlProvider } from 'react-intl';
import { Text } from 'react-native';
import { typedNumber } from '../../kit/typedNumber';
import { SliderInput, useAfterTyping } from './SliderInput';

// The pause before a draft counts is a `setTimeout` of 1000, so the tests move the clock by hand
// instead of waiting.
jest.useFakeTimers();

// Without a second argument only the text itself counts: signs and currency words go, and a
// fraction is dropped, but in '1.500.000' the points group digits. Thirteen digits come out as
// 999,999,999,999. The last row works because `toBe` holds NaN equal to NaN.
test.each([
  ['1,500,000.00', 1_500_000],
  ['90,000.00', 90_000],
  ['Rs. 90,000.5', 90_000],
  ['Rs 90,000', 90_000],
  [' PKR 15,00,000.00 ', 1_500_000],
  ['90,000.00/-', 90_000],
  ['90,000.00 PKR', 90_000],
  ['PKR: 90,000', 90_000],
  ['1.500.000', 1_500_000],
  ['1 500 000', 1_500_000],
  ['1.', 1],
  ['-5', 5],
  ['999,999,999,9991', 999_999_999_999],
  ['', Number.NaN],
])('%j is the amount %d', (text, amount) => expect(typedNumber(text)).toBe(amount));

// The second argument is what the field showed before the change. '150,0.00' has the same digits
// as the '150,000' that stood there, so it stays 150,000, whereas '15,000.00' in place of
// '15,000,000' is a new amount with a fraction.
test.each([
  ['150,000', '150,0.00', 150_000],
  ['1,500', '1,50.0', 1500],
  ['1,500', '1,5000', 15_000],
  ['1,500', '1,50', 150],
  ['15,000,000', '15,000.00', 15_000],
  ['', '5', 5],
  ['1,500', '1,500.00', 1500],
  ['150,000', '90,000.00', 90_000],
  ['', '90,000.50', 90_000],
])('where %j stood, %j is the amount %d', (shown, text, amount) => expect(typedNumber(text, shown)).toBe(amount));

/**
 * Shared by the tests below, which therefore look at the last call only.
 */
const onNext = jest.fn();

function Plan() {
  // Neither start value may be 0, since `SliderInput` would then show two markers and no field.
  const [deposit, setDeposit] = useState(200_000);
  const [years, setYears] = useState(3);
  // The action runs in an effect after the drafts are applied, so it reads the deposit and years
  // of that later render, not those of the press.
  const next = useAfterTyping(() => onNext(deposit, years));
  return (
    <>
      <SliderInput
        heading="Deposit"
        value={deposit}
        min={100_000}
        max={900_000}
        showInput
        onValuesChange={([value = 0]) => setDeposit(value)}
      />
      <SliderInput
        heading="Years"
        value={years}
        min={1}
        max={7}
        showInput
        onValuesChange={([value = 0]) => setYears(value)}
      />
      <Text onPress={next}>Next</Text>
    </>
  );
}

const draw = () =>
  render(
    <IntlProvider locale="en">
      <Plan />
    </IntlProvider>,
  );
/**
 * The heading names the field as well as the slider, and the field comes first in the tree. These
 * are functions so that each use finds the element anew after a render.
 */
const [deposit, years] = ['Deposit', 'Years'].map((name) => () => screen.getAllByLabelText(name)[0] as never) as [
  () => never,
  () => never,
];

test('typed numbers count after a pause, each for itself and within its bounds', () => {
  draw();
  // The draft is shown as typed, even above the maximum of 900,000.
  fireEvent.changeText(deposit(), '200,0001');
  expect(deposit()).toHaveProperty('props.value', '2,000,001');
  fireEvent.changeText(years(), '5');
  // Each field has its own timer, so typing the years has not put off the deposit. Both run out
  // here: 2,000,001 becomes 900,000, and 5 stays.
  act(() => jest.advanceTimersByTime(1000));
  expect(deposit()).toHaveProperty('props.value', '900,000');
  fireEvent.press(screen.getByText('Next'));
  expect(onNext).toHaveBeenLastCalledWith(900_000, 5);
});

test('who pauses in the middle of a number goes on with it, though a bound has taken its place', () => {
  draw();
  // 30 is below the minimum, so after the pause the field shows 100,000 and remembers the 30
  // behind it.
  fireEvent.changeText(deposit(), '30');
  act(() => jest.advanceTimersByTime(1000));
  expect(deposit()).toHaveProperty('props.value', '100,000');
  for (const [typed, shown] of [
    ['100,0000', '300'],
    ['3000', '3,000'],
    ['3,0000', '30,000'],
    ['30,0000', '300,000'],
  ]) {
    // The first text continues the shown '100,000' by a '0', which is added to the remembered 30
    // and makes 300. That memory is used once; the later texts are read as they stand.
    fireEvent.changeText(deposit(), typed);
    expect(deposit()).toHaveProperty('props.value', shown);
  }
  // No pause has passed since the last digit, so the press itself applies the 300,000.
  fireEvent.press(screen.getByText('Next'));
  expect(onNext).toHaveBeenLastCalledWith(300_000, 3);
});

test('what was typed just before going on is part of it, an emptied field is not', () => {
  draw();
  fireEvent.changeText(deposit(), '50');
  // An empty field gives NaN, which is never applied, so the years stay 3 while the field is
  // blank.
  fireEvent.changeText(years(), '');
  fireEvent.press(screen.getByText('Next'));
  expect(onNext).toHaveBeenLastCalledWith(100_000, 3);
  // Leaving the field drops the blank draft, and the value in force shows again.
  fireEvent(years(), 'blur');
  expect(years()).toHaveProperty('props.value', '3');
});

test('without a value there is a range, also without values', () => {
  const onValuesChange = jest.fn();
  render(
    <IntlProvider locale="en">
      <SliderInput heading="Price" unit="PKR" min={1} max={50_000} value={0} showSelectValue {...{ onValuesChange }} />
    </IntlProvider>,
  );
  // 0 counts as no value, and the two markers fall back to the bounds, 1 and 50,000.
  expect(screen.getByTestId('rangeSlider')).toBeTruthy();
});
