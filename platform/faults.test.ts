/*
 * Checks which errors reach the listener and what is left of them when they do.
 */
import { hearFaults, RequestFailure, reportFault } from './faults';

test('faults of the program are heard by their kind and place, never with what they say', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {});
  const heard: Error[] = [];
  hearFaults((fault) => heard.push(fault));

  reportFault(new RequestFailure('offline'));
  reportFault('a refusal');
  reportFault(undefined);
  expect(heard).toEqual([]);

  // The middle line of this message looks like a place in a stack: the filter by lines would keep
  // it if the message weren't cut out first.
  reportFault(new TypeError('Cannot read "policy 42101"\n    at Ayesha Siddiqui\nof undefined'));
  const [fault] = heard;
  expect(fault).toMatchObject({ name: 'TypeError', message: 'TypeError' });
  expect(fault?.stack).toMatch(/^TypeError\n\s+at .*faults\.test/);
  expect(fault?.stack).not.toMatch(/policy|Ayesha|undefined/);
});
