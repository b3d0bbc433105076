/*
 * Sends hand-made layout and scroll events to `Pager` and checks which of them reach `onPage`.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { ScrollView, Text } from 'react-native';
import { Pager } from './Pager';

test('a page that was asked for is not given up at the first step of the way; a swipe back counts', () => {
  const onPage = jest.fn();
  const pager = (page: number) => (
    <Pager page={page} count={5} onPage={onPage} renderPage={(at) => <Text>{`page ${at}`}</Text>} />
  );
  render(pager(2));
  const strip = () => screen.UNSAFE_getByType(ScrollView);
  fireEvent(strip(), 'layout', { nativeEvent: { layout: { width: 100, height: 100 } } });
  const scrollTo = (x: number) =>
    fireEvent.scroll(strip(), {
      nativeEvent: { contentOffset: { x, y: 0 }, layoutMeasurement: { width: 100, height: 100 } },
    });

  // At a width of 100, page 3 rests at 300. The step to 201 is still within 0.02 widths of page 2,
  // the page being left.
  screen.rerender(pager(3));
  for (const x of [200, 201, 250, 299, 300]) scrollTo(x);
  expect(onPage).not.toHaveBeenCalled();
  for (const x of [299, 250, 201]) scrollTo(x);
  expect(onPage.mock.calls).toEqual([[2]]);
});
