/*
 * Checks the kit's messages, buttons, pictures and animations by drawing them inside an
 * `IntlProvider` with a single known text. The network state, the Lottie player and `expo-image`
 * are replaced, so a test can report a connection by hand and read what a player or picture was
 * given. Images and configurations are set through module functions and outlive a single draw, so
 * each test sets those it relies on before it draws.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { IntlProvider } from 'react-intl';
import { Lottie } from '../../platform/Lottie';
import { onNetworkState } from '../../platform/network/state';
import { setConfigs } from '../shell/configs';
import { LocalStorage } from '../shell/localStorage';
import { Animation } from './Animation';
import { type AnimationName, BundledAnimations } from './animations';
import { Button } from './Button';
import { FormattedMessage } from './FormattedMessage';
import { Image } from './Image';
import { Text } from './Text';
import { getColor, type Palette, setImages } from './theme';

// The mock returns a function that does nothing, in the place of an unsubscribe. Tests fetch the
// registered listener from the recorded calls.
jest.mock('../../platform/network/state', () => ({ onNetworkState: jest.fn(() => () => {}) }));
jest.mock('../../platform/Lottie', () => ({ Lottie: jest.fn(() => null) }));
// React Native's own `Image` takes over, so that `testID` and `source` can be read from the drawn
// element. `prefetch` is added because that component has no such instant answer.
jest.mock('expo-image', () => {
  const { Image: Picture } = jest.requireActual('react-native');
  return { Image: Object.assign(Picture, { prefetch: async () => true }), ImageBackground: Picture };
});

const withTexts = (element: ReactElement) => (
  <IntlProvider locale="en" messages={{ known: 'From the catalogue' }} onError={() => {}}>
    {element}
  </IntlProvider>
);
const show = (element: ReactElement) => render(withTexts(element));

test('a message without a text draws nothing, and joins the text around it when asked', () => {
  show(
    <>
      <FormattedMessage id="known" defaultMessage="Default" />
      <FormattedMessage id="unknown" testID="unknown" />
      <Text>
        Expires{' '}
        <FormattedMessage
          id="x"
          defaultMessage="in {days, plural, one {# day} other {# days}}"
          values={{ days: 3 }}
          isFragment
        />
      </Text>
    </>,
  );
  // The catalogue's text wins over `defaultMessage`, which would have read 'Default'.
  expect(screen.getByText('From the catalogue')).toBeTruthy();
  expect(screen.queryByTestId('unknown')).toBeNull();
  expect(screen.getByText('Expires in 3 days')).toBeTruthy();
});

test.each([
  ['text', 'Call'],
  ['message', { id: 'x', defaultMessage: 'Call' }],
  ['function of its style', (props: object) => <Text {...props}>Call</Text>],
])('a button takes its label as a %s', (_, label) => {
  const onPress = jest.fn();
  show(<Button label={label} icon="phone" onPress={onPress} />);
  fireEvent.press(screen.getByRole('button', { name: 'Call' }));
  // The same button is drawn again as disabled, so the second press must leave the count at one.
  screen.rerender(withTexts(<Button label={label} disabled onPress={onPress} />));
  fireEvent.press(screen.getByRole('button', { name: 'Call' }));
  expect(onPress).toHaveBeenCalledTimes(1);
});

describe('a picture', () => {
  const remote = 'https://pictures.test/remote.png';
  const uri = 'https://pictures.test/own.png';
  const source = () => screen.queryByTestId('picture')?.props.source;

  test('comes from its address, else the configuration, else the SDK', () => {
    setImages({ images: { logoThumb: remote } });
    show(<Image testID="picture" uri={uri} />);
    expect(source()).toEqual({ uri });
    screen.rerender(withTexts(<Image testID="picture" uri="" />));
    expect(source()).toEqual({ uri: remote });
    // The picture is already on screen and isn't drawn again by hand here: the change of images
    // alone has to reach it.
    act(() => setImages({}));
    expect(source()).toEqual(expect.objectContaining({ testUri: expect.stringContaining('logoThumb') }));
    screen.rerender(withTexts(<Image testID="picture" title="thumb" />));
    expect(screen.queryByTestId('picture')).toBeNull();
  });

  test('that fails gives way to the one of its title, until the device is connected again', () => {
    show(<Image testID="picture" uri={uri} title="defaultCover" />);
    fireEvent(screen.getByTestId('picture'), 'error', {});
    const standIn = expect.objectContaining({ testUri: expect.stringContaining('defaultCover') });
    // Read after the error, this is the listener of the latest subscription. If there were none,
    // `connected` would do nothing and the last expectation below would fail.
    const report = jest.mocked(onNetworkState).mock.lastCall?.[0];
    const connected = (isConnected: boolean) => act(() => report?.({ isConnected, type: 'unknown' }));
    // A report of being connected isn't enough for another try. The address returns only once the
    // state has gone from disconnected to connected, hence the order true, false, true.
    connected(true);
    expect(source()).toEqual(standIn);
    connected(false);
    expect(source()).toEqual(standIn);
    connected(true);
    expect(source()).toEqual({ uri });
  });
});

describe('an animation', () => {
  const url = 'https://pictures.test/loader.json';
  const drawing = { layers: [{ ty: 4 }] };
  // The mocked player is a plain function, so the first argument of its last call holds the
  // properties it was last drawn with.
  const shown = () => jest.mocked(Lottie).mock.lastCall?.[0].source;
  const answer = jest.fn();
  beforeEach(() => {
    jest.mocked(Lottie).mockClear();
    globalThis.fetch = answer as never;
  });

  test('of the configuration is fetched once for all who show it, and kept; a failure is tried again', async () => {
    setConfigs({ animations: { loader: url } });
    answer.mockRejectedValueOnce(new TypeError('offline'));
    show(<Animation source="loader" />);
    await waitFor(() => expect(answer).toHaveBeenCalledTimes(1));
    // Lets the callbacks of the rejected request run, so that the next line judges the settled
    // state and not one still waiting.
    await act(async () => {});
    expect(Lottie).not.toHaveBeenCalled();

    answer.mockResolvedValue({ ok: true, json: async () => drawing });
    show(
      <>
        <Animation source="loader" />
        <Animation source="loader" />
      </>,
    );
    await waitFor(() => expect(shown()).toEqual(drawing));
    // One failed request from the first animation plus one for the two drawn together makes 2.
    // Separate requests for each would make 3.
    expect(answer).toHaveBeenCalledTimes(2);
    // The address itself is the key under which the drawing is stored.
    expect(await LocalStorage.getItem(url)).toEqual(drawing);
  });

  test.each(Object.keys(BundledAnimations) as AnimationName[])(
    '%s holds nothing that a player would stumble on',
    (name) => {
      // Answers whatever colour name an animation asks for through `getColor`, so the test needs
      // no list of the palette's names.
      const colors = new Proxy({} as Palette, { get: (_, color) => getColor(String(color)) });
      // JSON turns a miscalculated number (NaN) into null.
      expect(JSON.stringify(BundledAnimations[name](colors))).not.toMatch(/null/);
    },
  );
});
