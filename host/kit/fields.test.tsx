/*
 * Checks the text field, the dropdown and the date input by what they show and what they hand to
 * their callbacks. The platform's date field is replaced by a mock, so the date tests read the
 * props it was given instead of opening a picker.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { IntlProvider } from 'react-intl';
import { DateField } from '../../platform/DateField';
import { CalendarInput } from './CalendarInput';
import { Dropdown } from './Dropdown';
import { FormattedMessage } from './FormattedMessage';
import { InputField } from './InputField';

// The mock draws just its children, which keeps the shown date findable as text. Jest hoists this
// call above the imports, so `CalendarInput` already gets the mock.
jest.mock('../../platform/DateField', () => ({ DateField: jest.fn(({ children }) => children) }));

/**
 * Kept apart from `show` because a rerender needs the same provider around the field. Without it
 * React would mount a new field, and the test of a changed initial value would prove nothing.
 */
const withTexts = (element: ReactElement) => <IntlProvider locale="en">{element}</IntlProvider>;
const show = (element: ReactElement) => render(withTexts(element));

// In the first pattern the x is skipped and the dashes are put in after 5 and 7 digits. In the
// second the 1 is dropped, because a letter is due there, and the blank is added before 23. A
// numeric keyboard turns other scripts' digits into 0 to 9.
test.each([
  ['a pattern', { mask: true, options: { mask: '99999-9999999-9' } }, '42101x12345671', '42101-1234567-1'],
  ['a pattern of letters', { mask: true, options: { mask: 'AA 99' } }, 'x1y23', 'xy 23'],
  ['a keyboard for numbers', { keyboardType: 'numeric' }, '۰۳۰۰', '0300'],
  ['unwanted characters', { blackListCharactersRegex: /\s/g }, ' a b ', 'ab'],
  ['neither', {}, ' a b ', ' a b '],
] as const)('a field with %s', (_, props, typed, expected) => {
  const onChangeText = jest.fn();
  // The label is an element here, not a string, and the field must still be found by the text it
  // draws.
  show(
    <InputField label={<FormattedMessage id="x" defaultMessage="Name" isFragment />} {...{ onChangeText, ...props }} />,
  );
  fireEvent.changeText(screen.getByLabelText('Name'), typed);
  expect(onChangeText).toHaveBeenCalledWith(expected);
  expect(screen.getByLabelText('Name').props.value).toBe(expected);
});

// A rerender with an equal initial value must not undo the typing. A different one does replace
// it, and the number 2 is shown as the string '2'.
test('a new initial value replaces what was typed', () => {
  show(<InputField label="Name" initialValue="one" />);
  fireEvent.changeText(screen.getByLabelText('Name'), 'typed');
  screen.rerender(withTexts(<InputField label="Name" initialValue="one" />));
  expect(screen.getByLabelText('Name').props.value).toBe('typed');
  screen.rerender(withTexts(<InputField label="Name" initialValue={2} />));
  expect(screen.getByLabelText('Name').props.value).toBe('2');
});

// The limit decides the form: two options exceed a limit of 0 and open as radios in a list of
// their own, while a limit of 2 lets them appear as buttons below the field.
test.each([
  ['in a list of its own', 0, 'radio'],
  ['below the field', 2, 'button'],
] as const)('a dropdown offers its options %s', (_, limit, role) => {
  const data = [
    { id: 1, label: 'Karachi', code: 'K' },
    { id: 2, label: 'Lahore' },
  ];
  const onSelect = jest.fn();
  const onChangeState = jest.fn();
  show(<Dropdown label="City" {...{ data, limit, onSelect, onChangeState }} />);
  expect(screen.queryByText('Karachi')).toBeNull();
  fireEvent.press(screen.getByLabelText('City'));
  fireEvent.press(screen.getByRole(role, { name: 'Karachi' }));
  expect(onSelect.mock.calls).toEqual([[data[0]]]);
  // `toEqual` would accept a copy. The caller must get its own object back, along with keys the
  // dropdown doesn't use, such as `code`.
  expect(onSelect.mock.calls[0][0]).toBe(data[0]);
  // The state is reported as closed at first, open after the press and closed after the choice.
  expect(onChangeState.mock.calls.flat()).toEqual([false, true, false]);
});

test.each([
  [undefined, '1980-01-01'],
  ['claim', '2024-03-09'],
] as const)('a date field of type %s opens on %s and ends today', (type, initial) => {
  // Months count from 0, so this is 9 March at 23:30 local time. The late hour matters in time
  // zones behind UTC, where a date taken in UTC would already be the 10th.
  jest.useFakeTimers({ now: new Date(2024, 2, 9, 23, 30) });
  show(<CalendarInput label="Date" type={type} onSelect={jest.fn()} />);
  expect(jest.mocked(DateField).mock.lastCall?.[0]).toMatchObject({ initial, maximum: '2024-03-09', value: null });
  jest.useRealTimers();
});

// A value in ISO form is shown day first, and its date part goes to the picker. Any other text is
// shown unchanged, and the picker starts with null.
test.each([
  ['1988-04-17T00:00:00', '17/04/1988', '1988-04-17'],
  ['17-APR-1988', '17-APR-1988', null],
])('a date field with %s shows %s', (value, shown, picked) => {
  show(<CalendarInput label="Date" value={value} onSelect={jest.fn()} />);
  expect(screen.getByText(shown)).toBeTruthy();
  expect(jest.mocked(DateField).mock.lastCall?.[0].value).toBe(picked);
});
