import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { onNetworkState } from '../network/state';
import { latePiece, useLatePiece } from './latePiece';

jest.mock('../network/state', () => ({ onNetworkState: jest.fn(() => () => {}) }));

test('a failure is forgotten: the next display, the connection or the customer asks again', async () => {
  jest.spyOn(console, 'error').mockImplementation(); // for developers
  const load = jest.fn(async (): Promise<string> => {
    throw new Error('lost');
  });
  const piece = latePiece(load);
  const Place = () => {
    const { value, hasFailed, retry } = useLatePiece(piece);
    return <Text onPress={retry}>{value ?? (hasFailed ? 'failed' : 'loading')}</Text>;
  };
  render(<Place />);
  screen.getByText('loading');
  fireEvent.press(await screen.findByText('failed'));
  await screen.findByText('failed');
  expect(load).toHaveBeenCalledTimes(2);

  screen.unmount();
  render(<Place />);
  await screen.findByText('failed');
  expect(load).toHaveBeenCalledTimes(3);

  load.mockResolvedValue('here');
  const tell = jest.mocked(onNetworkState).mock.lastCall?.[0];
  act(() => tell?.({ isConnected: false, type: 'none' }));
  act(() => tell?.({ isConnected: true, type: 'wifi' }));
  await screen.findByText('here');

  screen.unmount();
  render(<Place />);
  screen.getByText('here');
  expect(load).toHaveBeenCalledTimes(4);
});
