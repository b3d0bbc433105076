/*
 * Checks which addresses reach `openUrl`, be it through `openBrowser`, `LaunchURL` or the calls
 * and texts built on it, and then what the validators answer. `openUrl` is a mock that resolves,
 * so nothing really opens, and its recorded calls are the result. The cases share that mock and
 * have to clear it before they act.
 */
import { openUrl } from '../../platform/links';
import { Communications, openBrowser } from './communications';
import { validators } from './validators';

jest.mock('../../platform/links', () => ({ openUrl: jest.fn(async () => {}) }));

/**
 * The built-in `utmTags` in their order: no configuration is applied here, so a change to those
 * defaults changes the addresses expected below.
 */
const tags = 'utm_source=brisko&utm_medium=sdk';

// In the second row the link's own `utm_source` gives way to the tag, `q=1?2` keeps its second
// question mark because the query ends only at `#`, and the tags go before `#menu`.
test.each([
  ['https://a.example', {}, `https://a.example?${tags}`],
  ['https://a.example/x?utm_source=mail&q=1?2#menu', {}, `https://a.example/x?q=1?2&${tags}#menu`],
  ['https://a.example/x', { value: 'phone' }, 'https://a.example/x'],
  ['tel:123', {}, 'tel:123'],
  ['varnellife://signIn', {}, undefined],
  ['javascript:alert(1)', {}, undefined],
  ['', {}, undefined],
])('%s with %j opens %s', async (link, options, opened) => {
  jest.mocked(openUrl).mockClear();
  await openBrowser(link, options);
  // A refused link leaves no call, and the optional index then gives the `undefined` of its row.
  expect(jest.mocked(openUrl).mock.calls[0]?.[0]).toBe(opened);
});

test.each([
  ['fb://page/12', true],
  ['https://a.example/data:x', true],
  ['javascript:alert(1)', false],
  [' java\nscript:alert(1)', false],
  ['DATA:text/html,x', false],
  ['intent:#Intent;end', false],
])('a place’s own link %j is opened as it stands: %s', async (link, isOpened) => {
  jest.mocked(openUrl).mockClear();
  await Communications.LaunchURL(link);
  expect(jest.mocked(openUrl).mock.calls).toEqual(isOpened ? [[link]] : []);
});

test('a number is called and texted without its blanks', async () => {
  jest.mocked(openUrl).mockClear();
  // The number holds plain spaces and a no-break space, which `\s` matches too.
  await Communications.call('+92 21 111\u00a0222');
  await Communications.sms('0300 1234567');
  expect(jest.mocked(openUrl).mock.calls).toEqual([['tel:+9221111222'], ['sms:03001234567']]);
});

// The second column must give true and the third false. True does not mean valid throughout:
// `required` and `isEmptyMessage` give it for an empty text.
test.each<[keyof typeof validators, unknown[], unknown[]]>([
  ['isValidNumber', ['03001234567', '0300-1234567', '+923001234567'], ['923001234567', '0300123456', '']],
  ['isValidName', ['Ayesha Khan', 'Anne-Marie', ''], ['R2', 'Ayesha ']],
  ['isValidEmail', ['A.b+c@d-e.example.com', 'sana@shop.online'], ['a@b', 'a b@c.de']],
  ['nic', ['4210100000089', ''], ['42101-0000008-9']],
  ['password', ['Abcdefg1', ''], ['Abcdefg1!']],
  ['required', [0, ''], ['a']],
  ['isEmptyMessage', [null, ''], [0, ' ']],
  ['website', ['no site', ''], ['https://shop.pk/menu']],
])('%s', (name, yes, no) => {
  const check = validators[name] as (value: unknown) => boolean;
  expect(yes.map(check)).not.toContain(false);
  expect(no.map(check)).not.toContain(true);
});
