/*
 * Runs the browser variant with a fake recogniser that keeps its instances in a list, so that the
 * test can call the handlers listen has put on them.
 */
import { canListen, listen } from './index.web';

const made: Record<string, (event?: unknown) => void>[] = [];
class Recogniser {
  constructor() {
    made.push(this as never);
  }
  start() {}
  stop() {}
}

test('each hearer is told of what it asked for alone, and once', () => {
  // The global is looked up at each call, so defining it after the import is enough.
  expect(canListen()).toBe(false);
  Object.assign(globalThis, { webkitSpeechRecognition: Recogniser });
  expect(canListen()).toBe(true);
  const hearer = () => ({ onPhrases: jest.fn(), onEnd: jest.fn() });
  const [first, second] = [hearer(), hearer()];
  listen(first);
  listen(second);
  const result = { results: [[{ transcript: 'Honest Car' }, { transcript: 'Honest Card' }]] };
  made[1]?.onresult?.(result);
  made[1]?.onresult?.(result);
  // The first result has already ended this hearer, so neither its repeat nor this end may add a
  // call.
  made[1]?.onend?.();
  made[0]?.onerror?.();
  expect(first.onPhrases).not.toHaveBeenCalled();
  expect(second.onPhrases.mock.calls).toEqual([[['Honest Car', 'Honest Card']]]);
  expect([first, second].map(({ onEnd }) => onEnd.mock.calls.length)).toEqual([1, 1]);
});
