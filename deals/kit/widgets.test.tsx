/*
 * Checks small shared parts of the screens: deal dates, the switch between view types, a scrolling
 * strip, a recycling list, toasts and translated texts. Plain functions are called directly;
 * components are drawn inside an IntlProvider or, for the language test, inside the real
 * LanguageProvider with a store. The test renderer measures nothing, so layout and scroll events
 * are fed in by hand, and tests that depend on time run on Jest's fake clock.
 */
import { act, render, screen } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { IntlProvider } from 'react-intl';
import { Provider } from 'react-redux';
import { configureStore } from '../shell/store';
import { dealDate } from './DealDate';
import { FormattedRelative } from './dates';
import { FormattedMessage } from './FormattedMessage';
import { HorizontalScroller } from './HorizontalScroller';
import { LanguageProvider } from './language/LanguageProvider';
import { withRemoteMessages } from './language/messages';
import { NoResult } from './NoResult';
import { RecyclingList } from './RecyclingList';
import { Text } from './Text';
import { ToastProvider, ToastTheme, useToastContext } from './Toast';
import { nextViewType } from './ViewTypeToggle';

/**
 * No messages are given, so react-intl falls back to each default text and reports it as missing;
 * the empty onError keeps those reports out of the test output.
 */
const withTexts = (element: ReactElement) => (
  <IntlProvider locale="en" onError={() => {}}>
    {element}
  </IntlProvider>
);
const show = (element: ReactElement) => render(withTexts(element));

describe('dates of a deal', () => {
  // A fixed moment handed to dealDate, so the results don't depend on the day on which the tests
  // run.
  const now = Date.parse('2026-03-10T12:00:00Z');
  const at = (text: string) => new Date(Date.parse(text));
  test.each([
    ['the start while it lies ahead', '2026-03-12T00:00:00Z', '2026-04-01T00:00:00Z', true, at('2026-03-12T00:00:00Z')],
    ['then the end', '2026-03-01T00:00:00Z', '2026-04-01T00:00:00Z', false, at('2026-04-01T00:00:00Z')],
    ['also when it has passed', '2026-03-01T00:00:00Z', '2026-03-02T00:00:00Z', false, at('2026-03-02T00:00:00Z')],
    ['each by its own zone', '2026-03-01T00:00:00', '2026-04-01T00:00:00Z', false, at('2026-04-01T00:00:00Z')],
  ])('%s', (_, start, end, isAhead, date) => {
    expect(dealDate(start, end, now)).toEqual({ isAhead, date });
  });
  test('a deal without an end shows none', () => {
    expect(dealDate('2026-03-01T00:00:00Z', null, now)).toBeUndefined();
  });

  const HOUR = 3_600_000;
  // The distances are no whole units on purpose: 3.9 days read as 3 and 2.5 hours as 2, so the
  // value is cut towards zero, not rounded.
  test.each([
    [3.9 * 24 * HOUR, 'in 3 days'],
    [-2.5 * HOUR, '2 hours ago'],
    [65 * 24 * HOUR, 'in 2 months'],
  ])('%d ms from now are "%s"', (distance, expected) => {
    // FormattedRelative is given no present time, so the clock itself has to stand at now.
    jest.useFakeTimers({ now });
    show(<FormattedRelative value={now + distance} />);
    expect(screen.getByText(expected)).toBeTruthy();
    jest.useRealTimers();
  });
});

test.each([
  ['list', ['list', 'camera', 'map'], 'camera'],
  ['map', ['list', 'camera', 'map'], 'list'],
  ['list', ['list', 'map'], 'map'],
  ['camera', ['list', 'map'], 'list'],
  ['list', [], undefined],
] as const)('after %s of %j comes %s', (value, options, expected) => {
  // A value that isn't among the options leads to the first of them, and no options lead to
  // undefined. The copy turns the readonly tuple into an ordinary array.
  expect(nextViewType(value, [...options])).toBe(expected);
});

test('a strip offers to scroll on while there is more', () => {
  show(
    <HorizontalScroller>
      <Text testID="content">content</Text>
    </HorizontalScroller>,
  );
  const strip = screen.UNSAFE_getByProps({ horizontal: true });
  // The parent holds the onLayout that tells the strip its visible width.
  const frame = strip.parent;
  const offers = () => Boolean(screen.queryByLabelText('Show more'));
  act(() => frame?.props.onLayout({ nativeEvent: { layout: { width: 360 } } }));
  // In a frame of 360, content of 300 fits and nothing is offered. Of 800, 440 lie hidden at first
  // and 240 after scrolling by 200. After 400 just 40 are left, which no longer counts as more.
  for (const [event, expected] of [
    [() => strip.props.onContentSizeChange(300, 80), false],
    [() => strip.props.onContentSizeChange(800, 80), true],
    [() => strip.props.onScroll({ nativeEvent: { contentOffset: { x: 200 } } }), true],
    [() => strip.props.onScroll({ nativeEvent: { contentOffset: { x: 400 } } }), false],
  ] as const) {
    act(event);
    expect(offers()).toBe(expected);
  }
});

test('a row draws again for another content only; an empty list says so', () => {
  const renderItem = jest.fn((_: number, { name }: { name: string }) => <Text>{name}</Text>);
  const list = (names: string[]) =>
    withTexts(
      <RecyclingList
        data={names.map((name) => ({ name }))}
        renderItem={renderItem}
        ListEmptyComponent={<NoResult />}
      />,
    );
  render(list(['Karachi', 'Lahore']));
  screen.rerender(list(['Karachi', 'Multan']));
  // Karachi is drawn once although the second render brings a new object for it: rows are compared
  // by content, not by identity. Multan replaces Lahore in its row and so is drawn.
  expect(renderItem.mock.calls.map(([, { name }]) => name)).toEqual(['Karachi', 'Lahore', 'Multan']);
  screen.rerender(list([]));
  expect(screen.getByText('No items for desired filter.')).toBeTruthy();
  expect(screen.queryByRole('button')).toBeNull();
});

test('a toast stays its time; one that comes meanwhile takes over its place and the rest of it', () => {
  jest.useFakeTimers();
  // Screen hands the context out to the test, which can then call show from outside the tree.
  let toast: ReturnType<typeof useToastContext> = {};
  const Screen = () => {
    toast = useToastContext();
    return null;
  };
  show(
    <ToastProvider defaultTheme={ToastTheme}>
      <Screen />
    </ToastProvider>,
  );
  const after = (ms: number) => act(() => jest.advanceTimersByTime(ms));
  act(() => toast.show?.({ message: 'Promo code copied', delay: 3000 }));
  after(3500);
  act(() => toast.show?.({ message: 'Saved' }));
  expect(screen.queryByText('Promo code copied')).toBeNull();
  expect(screen.getByText('Saved')).toBeTruthy();
  // 3500 and 1500 make 5000 ms since the first toast. The second one has gone by then, so its
  // coming hasn't started the time afresh.
  after(1500);
  expect(screen.queryByText('Saved')).toBeNull();
  // Without an argument, show brings back the last message.
  act(() => toast.show?.());
  expect(screen.getByText('Saved')).toBeTruthy();
  jest.useRealTimers();
});

test('texts come from the configuration, then the catalogue, then beside their id; another language builds anew', () => {
  // The remote text exists for English only, which the step to 'ur' relies on.
  const messages = withRemoteMessages({ en: { 'app.components.NoNetworkThumb.header': 'Offline' } });
  let change: (locale: string) => void = () => {};
  render(
    <Provider store={configureStore()}>
      <LanguageProvider messages={messages}>
        {({ changeLocale }) => {
          change = changeLocale;
          return (
            <>
              <FormattedMessage id="app.components.NoNetworkThumb.header" defaultMessage="Oops" />
              <FormattedMessage id="app.screen.ReviewListing.date" defaultMessage=" Recency" />
              <FormattedMessage id="app.other" defaultMessage="Default" />
            </>
          );
        }}
      </LanguageProvider>
    </Provider>,
  );
  for (const text of ['Offline', 'Recent', 'Default']) expect(screen.getByText(text)).toBeTruthy();
  act(() => change('ur'));
  // In 'ur' neither the remote text nor 'Recent' applies, so the default texts beside the ids
  // appear.
  for (const text of ['Oops', 'Recency', 'Default']) expect(screen.getByText(text)).toBeTruthy();
});
