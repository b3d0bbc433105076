/*
 * Drives the kit's text fields, icon button and bottom sheet as a user would, and checks what they
 * hand to their callers. Elements are found by accessibility label, so these tests also fail when
 * a label goes missing. Fake timers are on for all tests here, so anything that waits on a timer
 * moves only when a test advances it.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { IntlProvider } from 'react-intl';
import { BottomSheetModal } from './BottomSheetModal';
import { FormattedMessage } from './FormattedMessage';
import { IconButton } from './IconButton';
import { TextInputDefault } from './TextInputDefault';
import { TextInputDovrin } from './TextInputDovrin';

jest.mock('../../platform/Lottie', () => ({ Lottie: () => null }));

jest.useFakeTimers(); // movements end with their test

const show = (element: ReactElement) =>
  render(
    <IntlProvider locale="en" onError={() => {}}>
      {element}
    </IntlProvider>,
  );

// The order of the steps in `sanitize` shows in 'a < b': runs of white space are reduced before
// the bracket goes, so the two spaces around it remain. A lone tab stays, since only runs of two
// or more become a space.
test.each([
  ['   word', 'word'],
  ['two   words', 'two words'],
  ['two\twords', 'two\twords'],
  ['<b>bold</b>', 'bbold/b'],
  ['    ', ''],
  ['word ', 'word '],
  ['a\n\nb', 'a b'],
  ['a < b', 'a  b'],
])('typed %j is handed on as %j, unless the field is told not to clean it', (typed, expected) => {
  const onChangeText = jest.fn();
  show(
    <>
      <TextInputDefault label="clean" onChangeText={onChangeText} />
      <TextInputDefault label="raw" sanitized={false} onChangeText={onChangeText} />
      <TextInputDovrin label="dovrin" onChangeText={onChangeText} />
    </>,
  );
  for (const name of ['clean', 'raw', 'dovrin']) fireEvent.changeText(screen.getByLabelText(name), typed);
  // The calls stand in the order of the loop above: cleaned text first, then the two fields that
  // pass it on as typed.
  expect(onChangeText.mock.calls).toEqual([[expected], [typed], [typed]]);
});

// The first mask takes 13 digits in groups of 5, 7 and 1. In the second case the typed digits read
// +92 300 1234567. They become Latin ones, and the country code 92 gives way to the leading 0 of
// the mask.
test.each([
  ['numeric', '99999-9999999-9', '4210112345671', '42101-1234567-1'],
  ['phone-pad', '0399-9999999', '+۹۲ ۳۰۰ ۱۲۳۴۵۶۷', '0300-1234567'],
] as const)('with the keyboard %s the mask %s shapes the text', (keyboardType, mask, typed, expected) => {
  const onChangeText = jest.fn();
  show(<TextInputDefault label="Number" mask options={{ mask }} {...{ keyboardType, onChangeText }} />);
  fireEvent.changeText(screen.getByLabelText('Number'), typed);
  expect(onChangeText).toHaveBeenCalledWith(expected);
});

test('a field is left with its trimmed text; its placeholder shows while it is empty', () => {
  const onBlur = jest.fn();
  const placeholder = (props: object) => <FormattedMessage id="x" defaultMessage="Search a city" {...props} />;
  const { rerender } = show(<TextInputDefault {...{ placeholder, onBlur }} value="" />);
  // Hidden elements are included, so the placeholder is found even where it is kept from screen
  // readers.
  const shown = () => screen.queryByText('Search a city', { includeHiddenElements: true });
  const field = screen.getByLabelText('Search a city');
  expect(shown()).not.toBeNull();
  fireEvent(field, 'focus');
  expect(shown()).not.toBeNull();
  // Drawing again in place keeps the same field mounted, so `field` can still receive the blur,
  // now with a value that ends in a space.
  rerender(
    <IntlProvider locale="en" onError={() => {}}>
      <TextInputDefault {...{ placeholder, onBlur }} value="Lahore " />
    </IntlProvider>,
  );
  fireEvent(field, 'blur');
  expect(onBlur).toHaveBeenCalledWith('Lahore');
  expect(shown()).toBeNull();
});

test('a field that waits for an answer cannot be changed, whatever the caller says', () => {
  // `useField` sets `editable` after spreading the caller's properties, so `loading` wins over the
  // `editable` given here.
  show(<TextInputDefault label="Code" loading editable />);
  expect(screen.getByLabelText('Code').props.editable).toBe(false);
  expect(screen.getByLabelText('Loading')).toBeTruthy();
});

test('an icon button shows its count and does nothing while disabled', () => {
  const onPress = jest.fn();
  show(
    <>
      <IconButton icon="filter" accessibilityLabel="Filters" count="0" disabled onPress={onPress} />
      <IconButton icon="x" accessibilityLabel="Close" count={0} onPress={onPress} />
    </>,
  );
  fireEvent.press(screen.getByLabelText('Filters'));
  expect(onPress).not.toHaveBeenCalled();
  // Two buttons but one zero: the string '0' is truthy in JavaScript and the number 0 is not.
  expect(screen.getAllByText('0')).toHaveLength(1);
});

test('a sheet asks to be closed and stays until its owner closes it', async () => {
  const onRequestClose = jest.fn();
  show(
    <BottomSheetModal visible heading="Filters" onRequestClose={onRequestClose}>
      <IconButton icon="x" accessibilityLabel="Within" onPress={() => {}} />
    </BottomSheetModal>,
  );
  await act(async () => fireEvent.press(screen.getByLabelText('Close')));
  expect(onRequestClose).toHaveBeenCalledTimes(1);
  // `visible` is still true, so the press on 'Close' must not take the content away by itself.
  expect(screen.getByLabelText('Within')).toBeTruthy();
});
