/*
 * Runs the three payment screens against a store and a test insurer, with the web page replaced by
 * a mock that keeps its props. Each test opens a screen through open and, where a gateway is
 * needed, plays it by calling the watchers or onUnreachable on those props. It then checks what
 * the insurer was sent, what the confirmation is told, or whether a step back was held.
 */
import { CommonActions } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Provider } from 'react-redux';
import type { WebPageProps } from '../../../platform/WebPage';
import { authentication, setCurrentUser } from '../../account/authentication/domain';
import { ThemeProvider } from '../../kit/theme';
import { config } from '../../shell/config';
import type { ScreenProps } from '../../shell/navigation/types';
import { preferences } from '../../shell/preferences';
import type { PaymentReport, PaymentType } from '../payment';
import { fetchSuccess, payment, submitSuccess } from '../payment/domain';
import { startSession } from '../testing';
import EasyPaisaWebView from './EasyPaisaWebView';
import EtisalatScreen from './EtisalatScreen';
import JazzCashWebviewScreen from './JazzCashWebviewScreen';

/**
 * Replaced at each render of the mock, so it holds the newest handlers. A test that needs an
 * earlier handler has to take it out beforehand.
 */
let page: WebPageProps | undefined;
jest.mock('../../../platform/WebPage', () => ({
  // Resolves at once, so code that waits for it goes on without a real web view.
  pagesClosed: async () => {},
  WebPage: (props: WebPageProps) => {
    page = props;
    return null;
  },
}));

const back = 'https://gateway.example/back';
const responsePath = '/public/client/response/payonline/payment';

/** A gateway's page with its order stored. */
async function open(Screen: typeof EtisalatScreen, paymentType: PaymentType) {
  const { store, user, insurer } = await startSession();
  // Registered before the dispatches below, which fill the state of these domains.
  for (const domain of [payment, authentication, preferences.domain]) domain.register(store);
  store.dispatch(setCurrentUser(user));
  store.dispatch(preferences.actions.fetchSuccess({ appType: 'conventional', isVantor: false, isActiveVantor: false }));
  // Starts with an empty list of what is due, so that a later value other than [] proves a new
  // request.
  store.dispatch(fetchSuccess({ key: 'conventional', data: [] }));
  const order = { key: 'conventional', status: 'Y', paymentType, epayId: 7, orderId: 'VL7' };
  // One order serves all the screens: Easypaisa reads postBackURL from it and Etisalat reads
  // redirectUrl. There is no responseUrl, so Etisalat falls back to the portal's address.
  store.dispatch(submitSuccess({ ...order, paymentGatewayData: { postBackURL: back, redirectUrl: back } }));
  const dispatch = jest.fn();
  const popTo = jest.fn();
  const step = CommonActions.goBack();
  const listeners: ((event: object) => void)[] = [];
  const navigation = {
    dispatch,
    popTo,
    canGoBack: () => true,
    isFocused: () => true,
    // Ignores the event's name and never removes a listener, so goBack below calls each one that
    // was added.
    addListener: (_: string, listener: (typeof listeners)[number]) => {
      listeners.push(listener);
      return () => {};
    },
  } as unknown as ScreenProps['navigation'];
  render(
    <Provider store={store}>
      <IntlProvider locale="en">
        <ThemeProvider>
          <Screen navigation={navigation} route={{ name: 'x' }} />
        </ThemeProvider>
      </IntlProvider>
    </Provider>,
  );
  await act(async () => {}); // what is stored on the device is read
  // A function and not a list, so that it reads the requests made up to the moment of the call.
  const reports = () =>
    insurer.requests(responsePath).map((one) => (one.body as Partial<PaymentReport>).paymentReponse);
  /** What the confirmation is told. */
  const end = async () => {
    await waitFor(() => expect(dispatch).toHaveBeenCalled());
    const routes = [{ name: 'home' }, { name: 'payment' }, { name: 'x' }];
    // The screen dispatches a function of the navigation state. Called here with three routes, it
    // must put the confirmation second, right after home.
    const { payload } = dispatch.mock.calls[0][0]({ routes });
    // An absent stays reads as false, so the tests can compare a plain boolean.
    const { status, customMessage, stays = false } = payload.routes[1].params;
    return [status, customMessage, stays];
  };
  // Sends the step to the listeners as the navigator would. One call of preventDefault is enough
  // to count as held.
  const goBack = () => {
    const preventDefault = jest.fn();
    act(() => {
      for (const listener of listeners) listener({ preventDefault, data: { action: step } });
    });
    return preventDefault.mock.calls.length > 0 ? 'stays' : 'leaves';
  };
  return {
    insurer,
    reports,
    end,
    goBack,
    dispatch,
    popTo,
    step,
    entry: () => payment.select(store.getState()).conventional,
  };
}

test('Easypaisa: a first return that is reported again is not the second', async () => {
  const { insurer, reports, end } = await open(EasyPaisaWebView, 'easypay');
  await insurer.switch({ path: responsePath, mode: 'answer', answer: { status: 'Y', message: 'Received' } });
  // The token is a+b with its plus encoded; the second form must carry it decoded.
  const first = `${back}?auth_token=a%2Bb`;
  // The bare address has no query and the next one is another page, so both are ignored. The token
  // is taken from the third call, and the fourth is its repeat.
  for (const url of [back, 'https://gateway.example/other?x=1', first, first]) act(() => page?.onNavigate?.(url));
  expect(page?.source).toMatchObject({ html: expect.stringContaining('name="auth_token" value="a+b"') });
  act(() => page?.onNavigate?.(first));
  expect(reports()).toEqual([]);
  // Taken out once, so that both calls reach the same handler even if the first causes a render.
  // One report is expected from the two.
  const { onNavigate } = page ?? {};
  for (const url of [`${back}?result=1`, `${back}?result=1`]) act(() => onNavigate?.(url));
  expect(await end()).toEqual(['Y', 'Received', false]);
  expect(reports()).toEqual([{ result: '1' }]);
});

const unconfirmed =
  'We could not confirm your payment. Please check its status before paying again.\n\nOrder number: VL7';

// A refusal is a clear answer, so it shows the insurer's own words and stays is false. A missing
// query, a lost report and a server error leave the outcome open, which gives the unconfirmed text
// and stays true.
test.each([
  ['without a query', '', 'no', undefined, unconfirmed],
  ['that the insurer refuses', '?a=1', 'no', 'Declined', 'Declined'],
  ['whose report is lost', '?a=1', 'fail', undefined, unconfirmed],
  ['whose report fails', '?a=1', 'http500', undefined, unconfirmed],
] as const)('JazzCash: a return %s', async (_, query, mode, message, text) => {
  const { insurer, reports, end } = await open(JazzCashWebviewScreen, 'jazzcash');
  await insurer.switch({ path: responsePath, mode, message });
  const address = `${config.CLIENT_PORTAL}/response-quillo-app.php`;
  // The extra 5 makes another path, response-quillo-app.php5, which a plain comparison of
  // beginnings would take for the return.
  expect(page?.shouldOpen?.(`${address}5?a=1`)).toBe(true);
  let opened: boolean | undefined;
  act(() => {
    opened = page?.shouldOpen?.(address + query);
  });
  expect(opened).toBe(false);
  expect(await end()).toEqual(['N', text, text === unconfirmed]);
  expect(reports()).toHaveLength(query ? 1 : 0);
});

test('who goes back before the insurer has answered is told to check, not offered to pay again', async () => {
  const { insurer, end, goBack } = await open(JazzCashWebviewScreen, 'jazzcash');
  // The delay keeps the report under way while the test goes back.
  await insurer.switch({ path: responsePath, mode: 'slow', ms: 50 });
  act(() => void page?.shouldOpen?.(`${config.CLIENT_PORTAL}/response-quillo-app.php?a=1`));
  // The step is held, and the confirmation with the order number comes in its place.
  expect(goBack()).toBe('stays');
  expect(await end()).toEqual(['N', unconfirmed, true]);
});

test('an open page is left with a word, and its order with it', async () => {
  const { goBack, dispatch, step, entry } = await open(JazzCashWebviewScreen, 'jazzcash');
  expect(goBack()).toBe('stays');
  // Wait closes the question, so Leave disappears with it; the second goBack has to ask again.
  fireEvent.press(screen.getByText('Wait'));
  expect(screen.queryByText('Leave')).toBeNull();
  goBack();
  fireEvent.press(screen.getByText('Leave'));
  await waitFor(() => expect(dispatch).toHaveBeenCalled());
  // The very step that was held is dispatched once the customer has agreed to leave.
  expect(dispatch).toHaveBeenCalledWith(step);
  await waitFor(() => expect(entry()).toMatchObject({ submitSuccess: false, fetching: false }));
  expect(entry()?.data).not.toEqual([]); // asked for anew
});

test('a page that never opened is left without a word; one that broke off later may have taken the money', async () => {
  const { goBack } = await open(JazzCashWebviewScreen, 'jazzcash');
  // True stands for a page that never opened: nothing can have been paid there, so no question is
  // asked.
  act(() => page?.onUnreachable?.(true));
  await screen.findByText('This page could not be loaded.');
  expect(goBack()).toBe('leaves');
  // Unmounted first, because both screens would write to the same page variable.
  screen.unmount();

  const other = await open(JazzCashWebviewScreen, 'jazzcash');
  // False means that the page had opened before it broke off, so the payment ends as unconfirmed.
  act(() => page?.onUnreachable?.(false));
  expect(await other.end()).toEqual(['N', unconfirmed, true]);
});

test('without its order a page leads to what is due', async () => {
  // The stored order is of type jazzcash, so the Etisalat screen finds none of its own.
  const { popTo } = await open(EtisalatScreen, 'jazzcash');
  expect(popTo).toHaveBeenCalledWith('payment');
});

// A plus in the query reads as a space, and N without a message gets the standard text. The return
// without a query has an empty status and is the one case that stays.
test.each([
  ['?status=Y&message=Paid', 'Y', 'Paid', false],
  ['?status=N&message=No+money', 'N', 'No money', false],
  ['?status=N', 'N', 'Your payment was not successful.', false],
  ['', '', 'Your payment has been submitted. Please check its status before paying again.\n\nOrder number: VL7', true],
])('Dovrin Etisalat: a return with "%s"', async (query, status, text, stays) => {
  const { reports, end } = await open(EtisalatScreen, 'etisalat');
  act(() => void page?.shouldOpen?.(`${config.CLIENT_PORTAL}/policies.php${query}`));
  expect(await end()).toEqual([status, text, stays]);
  // Whatever the status, this screen sends no report to the insurer.
  expect(reports()).toEqual([]);
});
