/*
 * Checks the back button and the screen with its variants, by pressing, scrolling and raising a
 * keyboard that exists only as events. The back key is simulated by a list of handlers that stands
 * in for the platform's, and navigation by small objects with fixed answers. The variant is chosen
 * through `setConfigs`, which holds for the whole module, so tests that set a template clear it
 * again at their end.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { IntlProvider } from 'react-intl';
import { BackHandler, FlatList, Keyboard, KeyboardAvoidingView, Text } from 'react-native';
import type { ReactTestInstance } from 'react-test-renderer';
import { exitRoot } from '../../platform/roots';
import { setConfigs } from '../shell/configs';
import { BackButton, type Navigation } from './BackButton';
import { Screen } from './Screen';

jest.mock('../../platform/roots', () => ({ exitRoot: jest.fn() }));

jest.useFakeTimers(); // movements end with their test

// Asks the handlers as a phone does: the last one first, until one takes the key.
const handlers: ((event: never) => boolean | null | undefined)[] = [];
// `remove` takes the handler out of the list, so an unmounted screen no longer answers the key.
jest.spyOn(BackHandler, 'addEventListener').mockImplementation((_, handler) => {
  handlers.push(handler);
  return { remove: () => void handlers.splice(handlers.indexOf(handler), 1) };
});
/**
 * `reverse` works in place, so it gets a copy: otherwise each press would turn the order of
 * registration around. `some` stops at the first handler that returns a truthy value, as one that
 * takes the key does.
 */
const pressBackKey = () => act(() => void [...handlers].reverse().some((ask) => ask({} as never)));

const show = (element: ReactElement) =>
  render(
    <IntlProvider locale="en" onError={() => {}}>
      {element}
    </IntlProvider>,
  );

/**
 * `asNavigation` carries the same `goBack` mock as the returned object, so a test can hand over
 * the one and check the other.
 */
function stack(canGoBack: boolean, isFocused = true) {
  const navigation = { canGoBack: () => canGoBack, isFocused: () => isFocused, goBack: jest.fn() };
  return { ...navigation, asNavigation: navigation as unknown as Navigation };
}
const within = ({ asNavigation }: ReturnType<typeof stack>, element: ReactElement) => (
  <NavigationContext.Provider value={asNavigation as never}>{element}</NavigationContext.Provider>
);

// `exitRoot` is one mock for all tests here, and calls from an earlier one would spoil the checks
// that it was not called.
beforeEach(() => jest.mocked(exitRoot).mockClear());

describe.each([
  ['a press', () => void fireEvent.press(screen.getByLabelText('Back'))],
  ['the back key', pressBackKey],
])('%s', (_, press) => {
  test('goes back a screen, from the first one to the host', () => {
    const second = stack(true);
    const { unmount } = show(within(second, <BackButton navigation={second.asNavigation} />));
    press();
    expect(second.goBack).toHaveBeenCalledTimes(1);
    expect(exitRoot).not.toHaveBeenCalled();
    // Removes the first button's key handler before the next one is drawn, so that only one screen
    // can answer.
    unmount();

    const first = stack(false);
    show(within(first, <BackButton navigation={first.asNavigation} />));
    press();
    expect(first.goBack).not.toHaveBeenCalled();
    expect(exitRoot).toHaveBeenCalledWith({}, 'DISMISS');
  });

  test('does what the screen wants instead', () => {
    const onPress = jest.fn();
    const first = stack(false);
    show(within(first, <BackButton onPress={onPress} />));
    press();
    expect(onPress).toHaveBeenCalledTimes(1);
    expect(exitRoot).not.toHaveBeenCalled();
  });
});

test('the back key belongs to the screen in view, even if one beneath was drawn later', () => {
  const above = stack(true);
  const beneath = stack(true, false);
  // The screen beneath is drawn second, so its handler is asked first. It has to decline because
  // `isFocused` is false, which lets the key reach the screen above.
  show(
    <>
      {within(above, <BackButton />)}
      {within(beneath, <BackButton navigation={beneath.asNavigation} />)}
    </>,
  );
  expect(screen.getAllByLabelText('Back')).toHaveLength(1); // without navigation only the key is answered
  pressBackKey();
  expect(above.goBack).toHaveBeenCalledTimes(1);
  expect(beneath.goBack).not.toHaveBeenCalled();
});

const size = { width: 360, height: 700 };
/**
 * The measured size has to be that of a body in view, since `Content` drops scroll events whose
 * measurement `isHidden` reports as hidden.
 */
const scroll = (y: number) =>
  fireEvent.scroll(screen.getByTestId('body'), {
    nativeEvent: { contentOffset: { x: 0, y }, contentSize: size, layoutMeasurement: size },
  });

test('the header changes once each time the body passes the threshold, in a list of its own too', () => {
  const collapse = jest.fn();
  const extend = jest.fn();
  show(
    <Screen testID="body" title="Karachi" headerThreshold={50} onHeaderCollapse={collapse} onHeaderExtend={extend}>
      {(body) => <FlatList {...body} data={[1]} renderItem={() => null} />}
    </Screen>,
  );
  // With a threshold of 50, the offsets 10 and 50 change nothing, 51 collapses the header and 300
  // doesn't do so again. Back at exactly 50 the header stays collapsed.
  for (const y of [10, 50, 51, 300, 50]) scroll(y);
  expect([collapse, extend].map((calls) => calls.mock.calls.length)).toEqual([1, 0]);
  // 49 is the first offset below the threshold and extends the header; 0 adds no second call.
  for (const y of [49, 0]) scroll(y);
  expect([collapse, extend].map((calls) => calls.mock.calls.length)).toEqual([1, 1]);
});

test('without a threshold nothing follows the body', () => {
  const changed = jest.fn();
  show(<Screen testID="body" title="Karachi" onHeaderCollapse={changed} onHeaderExtend={changed} />);
  for (const y of [100, 0]) scroll(y);
  expect(changed).not.toHaveBeenCalled();
});

// The name has to match exactly, including its case. 'toString' exists on every plain object, so a
// bare lookup by name would find something that is no variant.
test.each([
  ['dovrin', true],
  ['Dovrin', false],
  ['toString', false],
])('the template "%s" picks the variant: %s', (name, isDovrin) => {
  setConfigs({ templates: { screen: name } });
  show(<Screen testID="body" title="Karachi" screenHeading="Where to?" />);
  expect(Boolean(screen.queryByText('Where to?'))).toBe(isDovrin);
  setConfigs({ templates: {} });
});

test.each([
  ['dovrin', 'beside a title that comes in later', { title: 'Karachi', headerThreshold: 50 }],
  ['default', 'without a title', {}],
])('in the variant "%s" a way on %s is there from the start', (name, _, header) => {
  setConfigs({ templates: { screen: name } });
  const search = jest.fn();
  show(<Screen testID="body" {...header} headerRight={<Text onPress={search}>Search</Text>} />);
  fireEvent.press(screen.getByText('Search'));
  expect(search).toHaveBeenCalled();
  setConfigs({ templates: {} });
});

test.each(['default', 'dovrin'])('in the variant "%s" the body ends where the keyboard begins', async (name) => {
  // Clears calls recorded by an earlier run of this test, so that the listener found below belongs
  // to the screen drawn here.
  const hear = jest.spyOn(Keyboard, 'addListener').mockClear();
  setConfigs({ templates: { screen: name } });
  show(<Screen testID="body" title="Karachi" />);
  // Matches by the end of the name, because the event may be the one before or the one after the
  // keyboard shows.
  const [, keyboardComes] = hear.mock.calls.find(([event]) => event.endsWith('Show')) ?? [];
  const around = () => screen.UNSAFE_getByType(KeyboardAvoidingView).children[0] as ReactTestInstance;
  await act(async () => {
    // `KeyboardAvoidingView` calls `persist` on the layout event, so the event needs one. It must
    // know its own frame before it can tell how much of it the keyboard covers.
    fireEvent(around(), 'layout', { persist() {}, nativeEvent: { layout: { x: 0, y: 0, ...size } } });
    keyboardComes?.({ endCoordinates: { screenY: 400 } } as never);
  });
  // The view reaches down to 700 and the keyboard begins at 400, which leaves 300 to pad.
  expect(around().props.style).toContainEqual({ paddingBottom: 300 });
  setConfigs({ templates: {} });
});
