/*
 * Pins down which values the report form accepts and how they are changed before they are sent. A
 * table runs single fields through `reportErrors`, and a separate test covers the trimming in
 * `valuesToSend`.
 */
import type { ReportFieldDescriptor } from '../userReports';
import { reportErrors, valuesToSend } from './reportErrors';

/**
 * The key doubles as the title. It matters to the result, since the keys name and email bring
 * checks of their own.
 */
const field = (key: string, isRequired = false): ReportFieldDescriptor => ({
  key,
  isRequired,
  title: key,
  type: 'text',
  data: [],
});

// Each row gives a field, its value and whether that may be sent. The required 0 passes because it
// is tested as the text '0', which isn't blank; '20234' fails because it has five digits for the
// four places of '9999'.
test.each([
  ['an optional text may be empty', field('year'), undefined, true],
  ['a required one may not', field('year', true), '', false],
  ['nor hold blanks alone', field('year', true), '  ', false],
  ['an option may be a number', field('year', true), 0, true],
  ['an email address', field('email'), 'a@example.com', true],
  ['with a blank that a keyboard added', field('email'), 'a@example.com ', true],
  ['a mobile number for it', field('email'), '03001234567', true],
  ['no other text, also when optional', field('email'), 'hello', false],
  ['a name', field('name'), ' Ayesha Siddiqui ', true],
  ['no digits in a name', field('name'), 'A1', false],
  ['no more digits than its form has', { ...field('year'), mask: '9999' }, '20234', false],
  ['fewer are left to the insurer', { ...field('year'), mask: '9999' }, '202', true],
  ['a date is picked, whatever its mask', { ...field('since'), type: 'calendar', mask: '99/99' }, '2020-02-29', true],
  ['a key like a method of every record', field('constructor'), '', true],
])('%s', (_, descriptor, value, isValid) => {
  expect(reportErrors([descriptor], { [descriptor.key]: value })).toEqual(isValid ? [] : [descriptor.key]);
});

// Both values end in a blank, so only the type of the field can account for the different results.
test('a typed text is sent without the blanks around it, a chosen option as the insurer gave it', () => {
  const fields = [field('email'), { ...field('status'), type: 'select' }];
  const sent = valuesToSend(fields, { email: 'a@example.com ', status: 'Cancelled ' });
  expect(sent).toEqual({ email: 'a@example.com', status: 'Cancelled ' });
});
