import { NavigationRouteContext } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { IntlProvider } from 'react-intl';
import { BackHandler } from 'react-native';
import { Provider } from 'react-redux';
import { LocalStorage } from '../shell/localStorage';
import type { Navigation } from '../shell/navigation/types';
import { configureAppStore } from '../shell/store';
import { Header, type HeaderProps } from './Header';
import { WithTutorial } from './WithTutorial';

const listen = jest.spyOn(BackHandler, 'addEventListener');
const pressBackKey = () => (listen.mock.lastCall?.[1] as undefined | (() => boolean))?.();

async function setUp(routeName: string, canGoBack: boolean, props: HeaderProps = {}, beside?: ReactNode) {
  const startFrom = jest.fn(); // gets the pages that take the place of all
  const state = { routes: [{ key: '1', name: routeName }], index: 0 };
  const navigation = {
    canGoBack: () => canGoBack,
    goBack: jest.fn(),
    startFrom,
    dispatch: (step: (from: object) => { payload: { routes: { name: string }[] } }) =>
      startFrom(...step(state).payload.routes.map(({ name }) => name)),
  };
  render(
    <Provider store={configureAppStore({})}>
      <IntlProvider locale="en">
        <NavigationRouteContext.Provider value={{ key: '1', name: routeName }}>
          <Header navigation={navigation as unknown as Navigation} {...props} />
          {beside}
        </NavigationRouteContext.Provider>
      </IntlProvider>
    </Provider>,
  );
  await act(async () => {}); // the stored callouts are read
  return navigation;
}

describe.each([
  ['the arrow', () => void fireEvent.press(screen.getByLabelText('Back'))],
  ['the back key', () => expect(pressBackKey()).toBe(true)],
])('%s', (_, press) => {
  test.each([
    ['products', true, 1, undefined],
    ['products', false, 0, 'home'],
    ['home', false, 0, undefined],
  ])('on %s with something beneath: %s', async (route, canGoBack, wentBack, opened) => {
    const { goBack, startFrom } = await setUp(route, canGoBack);
    press();
    expect(goBack).toHaveBeenCalledTimes(wentBack);
    expect(startFrom.mock.calls).toEqual(opened ? [[opened]] : []);
  });

  test('leaves a screen with its own step where it is, also when that step fails', async () => {
    const onBackPress = jest.fn(() => {
      throw new Error('broken');
    });
    const { goBack } = await setUp('products', true, { onBackPress });
    press();
    expect(onBackPress).toHaveBeenCalledTimes(1);
    expect(goBack).not.toHaveBeenCalled();
  });
});

test('the callouts come one after the other and never again', async () => {
  const start = (
    <WithTutorial tutorialName="getStarted" heading="Start here" showTutorial>
      {null}
    </WithTutorial>
  );
  const headings = ['Start here', 'Tap to select Insurance type', 'Tap to view Menu '];
  await setUp('home', false, { onMenuIconPress: jest.fn(), iconType: 'menu' }, start);
  for (const heading of headings) {
    await screen.findByText(heading, { normalizer: (text) => text });
    expect(screen.getAllByText('Tap to skip')).toHaveLength(1);
    await act(async () => fireEvent(screen.getByText('Tap to skip'), 'pressIn'));
  }
  expect(screen.queryByText('Tap to skip')).toBeNull();
  await waitFor(async () =>
    expect(await LocalStorage.getItem('LOCAL_CONFIGS')).toEqual({
      tutorials: { getStarted: true, preference: true, menu: true },
    }),
  );
});
