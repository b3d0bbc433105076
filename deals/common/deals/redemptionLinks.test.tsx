/*
 * Renders the link and the banner for the same customer and the same counts, and compares the
 * words that each of them shows. A row sets the host's props, which are shared module state, and
 * then both components are rendered in turn. An empty expected text means that the component shows
 * no words.
 */
import { render } from '@testing-library/react-native';
import type { ReactElement } from 'react';
import { IntlProvider } from 'react-intl';
import { Provider } from 'react-redux';
import { type InitialProps, setInitialProps } from '../../shell/initialProps';
import { configureStore } from '../../shell/store';
import { RedeemableCount } from './RedeemableCount';
import { RedemptionLink } from './RedemptionLink';

const guest: InitialProps = { type: 'deals', enableRedemption: true };
/**
 * The `userId` is what sets a member apart from a guest; the rows spread further host settings
 * over either.
 */
const member: InitialProps = { ...guest, userId: '7' };
const redemptionButton = { buttonLabel: 'Call the hotline', alertMessage: 'Your card is inactive.' };
const HOST = redemptionButton.buttonLabel;

const textOf = (element: ReactElement) => {
  const { root } = render(
    <Provider store={configureStore()}>
      <IntlProvider locale="en" onError={() => {}}>
        {element}
      </IntlProvider>
    </Provider>,
  );
  // Joins the strings of the rendered tree in order, depth first. A missing node counts as one
  // without children, so a component that renders nothing gives an empty text.
  const words = (node: unknown): string =>
    typeof node === 'string'
      ? node
      : ((node as { children?: unknown[] } | undefined)?.children ?? []).map(words).join('');
  // Punctuation and other signs go, but "!" stays: it alone separates the banner of an unlimited
  // deal from that of a counted one.
  return words(root).replace(/[^\w !]/g, '');
};

type Counts = { redeemableCount?: number; redeemedCount?: number };

// Counts work as in `redeemable`: 3 - 2 leaves 1, so the deal is still open; 1 - 1 = 0 and 3 - 5 =
// -2 are both below 1, so it is used up. A total of -1 is open whatever the use.
test.each<[string, InitialProps, Counts, link: string, banner: string]>([
  ['a guest', guest, { redeemableCount: 2, redeemedCount: 0 }, 'Login Now to Avail', ''],
  ['a guest of a host with a button', { ...guest, redemptionButton }, { redeemableCount: 2 }, HOST, HOST],
  [
    'a guest of a host without a reason',
    { ...guest, redemptionButton: { buttonLabel: HOST } },
    {},
    'Login Now to Avail',
    HOST,
  ],
  ['a member', member, { redeemableCount: 3, redeemedCount: 2 }, 'Avail Now', 'Avail Now'],
  ['no limit', member, { redeemableCount: -1, redeemedCount: 9 }, 'Avail Now', 'Avail Now!'],
  [
    'used once of once',
    member,
    { redeemableCount: 1, redeemedCount: 1 },
    'You have redeemed this deal 1 time',
    'You have availed it!',
  ],
  [
    'used more often',
    member,
    { redeemableCount: 3, redeemedCount: 5 },
    'You have redeemed this deal 5 times',
    'You have availed it!',
  ],
  [
    'used up, and a host with a button',
    { ...member, redemptionButton },
    { redeemableCount: 1, redeemedCount: 1 },
    'You have redeemed this deal 1 time',
    HOST,
  ],
  ['no count', member, { redeemableCount: 3 }, '', ''],
  ['no count, and a host with a button', { ...member, redemptionButton }, {}, HOST, HOST],
  [
    'a member of a host without redemption',
    { ...member, enableRedemption: false },
    { redeemableCount: 3, redeemedCount: 0 },
    '',
    '',
  ],
])('the ways to use a deal: %s', (_, props, counts, link, banner) => {
  // Must come before the rendering, since `redeemable` asks for enableRedemption() at the time it
  // is called.
  setInitialProps(props);
  const nothing = () => {};
  expect(textOf(<RedemptionLink redemptionDetails={counts} onPress={nothing} />)).toBe(link);
  expect(textOf(<RedeemableCount deal={counts} onPress={nothing} onRedeemPress={nothing} />)).toBe(banner);
});
