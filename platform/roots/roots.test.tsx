import { fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { exitRoot, openRoot, RootOverlay, registerRoot } from '.';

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
    expect(await result).toEqual({ type: 'LOGIN' });
    await waitFor(() => screen.getByText('host'));
  }
});

test.each(['lost', 'broken', 'unknown'])('the host comes back when the root "%s" fails', async (name) => {
  await expect(openRoot(name, {})).rejects.toThrow();
  await waitFor(() => screen.getByText('host'));
});
