/*
 * Checks the helpers around a gateway's page by calling them directly, with no browser or store:
 * the form that posts itself, the query of a return address, and the test for the return page.
 */
import { autoPostPage, isPage, readQuery } from './pages';

test('a page that posts itself keeps what the gateway gave as it was', () => {
  const { html, leadsTo } = autoPostPage('https://pay.example/?a=1&b="2"', {
    'x"><script>': `</form>'"&amp;`,
    amount: 150.5,
    none: null,
  });
  expect(html).toContain('action="https://pay.example/?a=1&amp;b=&quot;2&quot;"');
  expect(html).toContain('name="x&quot;&gt;&lt;script&gt;" value="&lt;/form&gt;&#39;&quot;&amp;amp;"');
  expect(html).toContain('name="amount" value="150.5"');
  expect(html).toContain('name="none" value=""');
  expect(leadsTo).toBe('https://pay.example/?a=1&b="2"');
});

test.each(['javascript:alert(1)', ' data:text/html,x', undefined])('no form is posted to %s', (address) => {
  expect(autoPostPage(address, {}).html).toContain('action="about:blank"');
});

// The text between the first and second question mark counts, so d=4 is dropped; a repeated name
// gathers its values in a list.
test.each([
  ['https://a.example/back', undefined],
  ['https://a.example/back?', undefined],
  ['https://a.example/back?a=1+2%2B3&b&c==%ZZ#top', { a: '1 2+3', b: null, c: '=%ZZ' }],
  ['https://a.example/back?a=1&a=2&a=3?d=4', { a: ['1', '2', '3'] }],
])('the query of %s', (address, query) => {
  expect(readQuery(address)).toEqual(query);
});

// Parsing lowers the host's case and drops the default port 443, so the second address matches.
test.each([
  ['https://a.example/back?status=Y', true],
  ['https://A.example:443/back', true],
  ['https://a.example/backwards', false],
  ['https://a.example.evil/back', false],
  ['http://a.example/back', false],
  ['about:blank', false],
])('%s is the return page: %s', (address, expected) => {
  expect(isPage(address, 'https://a.example/back')).toBe(expected);
});
