/** @jest-environment jsdom */
import { appLinkOf, canOpenUrl, onUrl, openUrl } from './index.web';

test.each([
  ['/', '', null],
  ['/', '?x=1', null],
  ['/products/12', '?x=1', 'varnellife://products/12?x=1'],
])('the page %s%s is the launch link %s', (pathname, search, link) => {
  expect(appLinkOf({ pathname, search })).toBe(link);
});

test('a link of the app goes to its listeners until they stop', async () => {
  const heard: string[] = [];
  const stop = onUrl((url) => heard.push(url));
  await openUrl('varnellife://signIn');
  stop();
  await openUrl('varnellife://home');
  expect(heard).toEqual(['varnellife://signIn']);
});

test.each(['javascript:alert(1)', ' JavaScript:alert(1)', 'data:text/html,x', 'file:///etc/passwd', '/relative', ''])(
  'never opens %j',
  async (url) => {
    const click = jest.spyOn(HTMLAnchorElement.prototype, 'click').mockImplementation(() => {});
    expect(await canOpenUrl(url)).toBe(false);
    await expect(openUrl(url)).rejects.toThrow();
    expect(click).not.toHaveBeenCalled();
  },
);
