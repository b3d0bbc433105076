/** @jest-environment jsdom */
import { onBackKey } from './index.web';

test('the handler registered last is asked first and the first true ends the round', () => {
  const asked: string[] = [];
  const handler = (name: string, answer: boolean) => () => {
    asked.push(name);
    return answer;
  };
  const press = () => {
    // Emptied in place, as the handlers push to this same array.
    asked.length = 0;
    window.dispatchEvent(new KeyboardEvent('keydown', { key: 'Escape' }));
    return asked.join(' ');
  };
  onBackKey(handler('home', true));
  const closeScreen = onBackKey(handler('screen', true));
  onBackKey(handler('indifferent', false));
  // The false of `indifferent` passes the key on to `screen`, whose true keeps it from `home`,
  // though that was registered first.
  expect(press()).toBe('indifferent screen');
  closeScreen();
  expect(press()).toBe('indifferent home');
});
