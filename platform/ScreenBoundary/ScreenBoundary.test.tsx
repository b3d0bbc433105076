/*
 * Checks that a fault stays inside its boundary, is reported, and clears by a retry or a new
 * subject.
 */
import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { hearFaults } from '../faults';
import { ScreenBoundary } from '.';

test('a screen that throws is replaced alone, and drawn anew when retried or given another subject', () => {
  jest.spyOn(console, 'error').mockImplementation(() => {}); // React reports what was caught
  const heard = jest.fn();
  hearFaults(heard);
  let isSound = false;
  // Reads the flag at each drawing, so flipping it breaks or mends the page without a new
  // component.
  const Page = () => {
    if (!isSound) throw new Error('fault');
    return <Text>page</Text>;
  };
  const app = (subject: string) => (
    <>
      <Text>rest</Text>
      <ScreenBoundary subject={subject} fallback={(retry) => <Text onPress={retry}>failed</Text>}>
        <Page />
      </ScreenBoundary>
    </>
  );
  render(app('a'));
  screen.getByText('rest');
  expect(heard).toHaveBeenCalledTimes(1);
  // The page still throws, so a retry ends in the fallback again.
  fireEvent.press(screen.getByText('failed'));
  screen.getByText('failed');

  isSound = true;
  fireEvent.press(screen.getByText('failed'));
  screen.getByText('page');

  isSound = false;
  // With the subject unchanged, only the page's new fault matters; 'b' then resets the boundary
  // without a press.
  screen.rerender(app('a'));
  screen.getByText('failed');
  isSound = true;
  screen.rerender(app('b'));
  screen.getByText('page');
});
