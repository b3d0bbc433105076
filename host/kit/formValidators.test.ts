/*
 * Runs each validator over values it must accept and values it must refuse, then checks the
 * combined id test and the cost of a long bad name.
 */
import { formValidators, isValidUserId } from './formValidators';

const cases: [keyof typeof formValidators, string[], string[]][] = [
  ['isValidCNIC', ['4210112345671', ' 4210112345671 '], ['', '42101-1234567-1', '421011234567', '42101123456711']],
  [
    'isValidName',
    ['Sana', 'Sana  Malik', 'Abdul-Rehman', '-Sana', 'a_b', '  '],
    ['', 'Sana2', 'M. Sana', "D'Souza", 'Sana-'],
  ],
  [
    'isValidNumber',
    ['03001234567', '+923001234567', ' 03001234567 '],
    ['', '3001234567', '0300-1234567', '0300 1234567', '923001234567', '030012345678'],
  ],
  [
    'isValidEmail',
    ['Sana.Malik+1@mail.example.com', 'a_%-b@x-y.pk', 'sana@shop.online'],
    ['', ' a@b.com', 'a@b', 'a@b.c', 'a b@c.com', 'a@b.com\n'],
  ],
];

// Filtering out the wrong answers and comparing with an empty list makes a failure print the very
// values that were misjudged.
test.each(cases)('%s', (name, valid, invalid) => {
  expect(valid.filter((value) => !formValidators[name](value))).toEqual([]);
  expect(invalid.filter((value) => formValidators[name](value))).toEqual([]);
});

test('an id is an e-mail address or a mobile number, blanks around it allowed', () => {
  expect([' a@b.com ', ' 03001234567', '  ', '0300-1234567', 'sana'].map(isValidUserId)).toEqual([
    true,
    true,
    false,
    false,
    false,
  ]);
});

// The input is 20000 characters and then a digit that can't match. Each round of the pattern ends
// in one letter, so the text splits in only one way; a pattern with several ways would backtrack
// through them all and stall here.
test('a long name that fails is refused at once', () => {
  expect(formValidators.isValidName(`${'a b-'.repeat(5000)}1`)).toBe(false);
});
