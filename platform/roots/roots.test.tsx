/*
 * Tests roots by both ways in: opened over a rendered host, or drawn from the component that was
 * handed to AppRegistry. The host is rendered anew before each test, but the open root is module
 * state, so a test must see its root ended before the next one opens another.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { type ComponentType, createElement } from 'react';
import { AppRegistry, BackHandler, NativeModules, Platform, Text } from 'react-native';
import { hearFaults } from '../faults';
import { exitRoot, openRoot, RootOverlay, registerRoot, uncoverHost } from '.';

/**
 * Has to stand before the registrations below, because the last group takes the greeter's
 * component out of the recorded calls.
 */
const registered = jest.spyOn(AppRegistry, 'registerComponent');

registerRoot('greeter', async () => ({
  default: ({ name }: { name: string }) => <Text onPress={() => exitRoot({ type: 'LOGIN' })}>Hello {name}</Text>,
}));
registerRoot('lost', () => Promise.reject(new Error('no connection')));
registerRoot('broken', async () => ({
  default: () => {
    throw new Error('broken');
  },
}));

beforeEach(() => {
  // React reports changes from outside the tests' `act`, and every error the guard catches.
  jest.spyOn(console, 'error').mockImplementation(() => {});
  render(
    <RootOverlay>
      <Text>host</Text>
    </RootOverlay>,
  );
});

test('a root gets its props, covers the host and hands back its payload; it can be opened again', async () => {
  for (const name of ['Ayesha', 'Bilal']) {
    const result = openRoot('greeter', { name });
    expect(openRoot('greeter', { name: 'a second press' })).toBe(result);
    const root = await screen.findByText(`Hello ${name}`);
    expect(screen.queryByText('host')).toBeNull();
    fireEvent.press(root);
    // The payload also carries a `reason` key that is undefined, which toEqual ignores. Awaiting
    // the result also waits for the cleanup that lets the second round open a new root.
    expect(await result).toEqual({ type: 'LOGIN' });
    await waitFor(() => screen.getByText('host'));
  }
});

test('what lies over the host can be taken away', async () => {
  const result = openRoot('greeter', { name: 'Ayesha' });
  await screen.findByText('Hello Ayesha');
  await act(uncoverHost);
  screen.getByText('host');
  expect(await result).toEqual({});
});

// Three ways to fail: the code doesn't load, the guard catches an error in drawing, or the name
// isn't registered and nothing is ever shown.
test.each(['lost', 'broken', 'unknown'])('the host comes back when the root "%s" fails', async (name) => {
  await expect(openRoot(name, {})).rejects.toThrow();
  await waitFor(() => screen.getByText('host'));
});

describe('a root that native code started by its name', () => {
  const started = registered.mock.calls.find(([name]) => name === 'greeter')?.[1]() as ComponentType<{ name: string }>;
  const lead = { type: 'LEAD_GENERATION', payload: { name: 'Ayesha' } };

  test.each([
    ['hands its result to the host', 'android', true, lead, [lead, 'DONE']],
    ['leaves Android without a host', 'android', false, {}, ['left']],
    ['reports a lead that nobody takes', 'android', false, lead, ['fault']],
    ['can do nothing without a host on iOS', 'ios', false, {}, []],
  ])('%s', async (_, system, hasHost, payload, expected) => {
    const heard: unknown[] = [];
    hearFaults(() => heard.push('fault'));
    jest.replaceProperty(Platform, 'OS', system as 'ios');
    jest.spyOn(BackHandler, 'exitApp').mockImplementation(() => heard.push('left'));
    // Spreading the arguments puts payload and reason side by side in `heard`, so a call reads
    // [lead, 'DONE'].
    NativeModules.RNBriskoConnect = hasHost && { exitApp: (...given: unknown[]) => heard.push(...given) };
    const { unmount } = render(createElement(started, { name: 'Sana' }));
    await screen.findByText('Hello Sana');
    await uncoverHost(); // it lies over no host
    exitRoot(payload, 'DONE');
    unmount();
    // Unmounting took the count of started roots back to zero; otherwise this call would add a
    // second entry to `heard`.
    exitRoot(payload, 'DONE'); // nothing is open any more
    expect(heard).toEqual(expected);
    jest.restoreAllMocks();
  });
});
