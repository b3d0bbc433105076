/*
 * Checks which words and buttons `LocationEnabler` shows for a platform and a state, then follows
 * a visit to the system settings and back. The `enabler` helper supplies the message provider and
 * default props, and a test overrides only what it is about.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { IntlProvider } from 'react-intl';
import { AppState, Platform } from 'react-native';
import { openAppSettings } from '../../platform/links';
import { LocationEnabler } from './LocationEnabler';

// `hasAppSettings` being true selects the words and the button for an app; with false the
// component would show its browser text and a retry button.
jest.mock('../../platform/links', () => ({ hasAppSettings: true, openAppSettings: jest.fn(async () => {}) }));
jest.mock('./Animation', () => ({ Animation: () => null }));

type Props = ComponentProps<typeof LocationEnabler>;

/**
 * `isEnabled` is false here because the component renders nothing once it is enabled and has data,
 * and `{}` already counts as data.
 */
const enabler = (props: Partial<Props>) => (
  <IntlProvider locale="en">
    <LocationEnabler fetching={false} error={false} data={{}} isEnabled={false} fetch={() => {}} {...props} />
  </IntlProvider>
);

// `DENIED` appears for both platforms because it is final only on iOS; on Android the customer may
// be asked again, so the enabling button stays. 'near you.' also occurs in the longer pitch, so in
// the fetching row it is the empty list of buttons that tells the two states apart. `Go Back`
// needs an error besides its handler.
test.each<['android' | 'ios', Partial<Props>, string, string[]]>([
  ['android', {}, 'Please enable', ['Enable Location']],
  ['android', { fetching: true }, 'near you.', []],
  ['android', { error: 'DENIED' }, 'Something went wrong', ['Enable Location', 'Go Back']],
  ['ios', { error: 'DENIED' }, 'we need the permission', ['Change Permissions', 'Go Back']],
  ['android', { error: 'RESTRICTED' }, 'we need the permission', ['Change Permissions', 'Go Back']],
])('on %s with %j it says "%s"', (os, props, text, actions) => {
  jest.replaceProperty(Platform, 'OS', os);
  render(enabler({ onBackPress: () => {}, ...props }));
  screen.getByText(text, { exact: false });
  const names = ['Enable Location', 'Change Permissions', 'Go Back'];
  // `filter` keeps the order of `names`, so the expected buttons must be listed in that order.
  expect(names.filter((name) => screen.queryByText(name))).toEqual(actions);
});

test('a return from the settings tries once more what they had kept from happening', () => {
  // Stands in for the listeners of `AppState`. `remove` empties the whole list, which is enough as
  // the component holds one listener at a time.
  const states: ((state: string) => void)[] = [];
  jest.spyOn(AppState, 'addEventListener').mockImplementation((_, listener) => {
    states.push(listener as (state: string) => void);
    return { remove: () => states.splice(0) } as never;
  });
  const fetch = jest.fn();
  const { rerender } = render(enabler({ error: 'RESTRICTED', fetch }));
  fireEvent.press(screen.getByText('Change Permissions'));
  expect(openAppSettings).toHaveBeenCalledTimes(1);
  // A render between leaving and returning must neither lose the waiting listener nor add a second
  // one.
  rerender(enabler({ error: 'RESTRICTED', fetch }));
  // Goes through a copy, because the listener removes itself from `states` while it is being
  // called.
  const turn = (state: string) => act(() => [...states].forEach((listen) => void listen(state)));
  // Going to the background is ignored. The first 'active' removes the listener and then fetches,
  // so the second finds nobody listening and the count stays at 1.
  turn('background');
  expect(fetch).not.toHaveBeenCalled();
  turn('active');
  turn('active');
  expect(fetch).toHaveBeenCalledTimes(1);
});
