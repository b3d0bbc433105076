/*
 * Runs the application form from filling in to sending, against a store whose requests can be
 * inspected. It shows that a press without a chosen amount sends nothing, that the mail carries
 * the customer's details with the amount, and that the form is emptied afterwards.
 */
import { NavigationContext } from '@react-navigation/native';
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { setConfigs } from '../../shell/configs';
import { startDetail } from '../../shell/testing';
import { RewardsApplicationScreen } from './RewardsApplicationScreen';

/**
 * Just the navigation methods that this test needs; `as never` lets the partial object pass for
 * the full type.
 */
const navigation = {
  isFocused: () => true,
  canGoBack: () => true,
  goBack: jest.fn(),
  addListener: () => () => {},
} as never;

test('an application goes out by mail, with its amount, and leaves an empty form', async () => {
  setConfigs({ to: 'care@deals.example' });
  const { wrapper: Store, requests } = await startDetail();
  render(
    <Store>
      <IntlProvider locale="en" onError={() => {}}>
        <NavigationContext.Provider value={navigation}>
          <RewardsApplicationScreen
            navigation={navigation}
            route={{ name: 'application', params: { productId: 8001 } }}
          />
        </NavigationContext.Provider>
      </IntlProvider>
    </Store>,
  );
  // The form appears once the product has loaded, hence the waiting `findBy`. The later lookups
  // can be immediate.
  const name = await screen.findByLabelText('Name');
  const fill = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);
  fill('Name', 'Sana Malik');
  fill('Email', 'sana@example.com');
  fill('Phone Number', '03001234567');
  fill('CNIC Number', '4210100000089');
  const send = () => fireEvent.press(screen.getByRole('button', { name: 'Send Application' }));
  send(); // nobody has chosen an amount
  expect(requests('deals/mail')).toHaveLength(0);

  // The handler is called directly, so `act` is needed to apply the new amount before the next
  // press. The slider leaves its start of 6, which enables the button, and the mail is expected to
  // say 12.
  const slider = screen.getByLabelText('Per Month - 12 Months');
  act(() => slider.props.onAccessibilityAction({ nativeEvent: { actionName: 'increment' } }));
  send();
  await screen.findByText('Your application has been sent.');
  expect(requests('deals/mail')[0]?.body).toMatchObject({
    subject: '[Rewards] Product Application by Sana Malik',
    message: expect.stringMatching(/<b>CNIC<\/b>: 4210100000089<br \/><br \/><b>Per Month Amount<\/b>: 12</),
    country: 'Pakistan',
  });
  // Emptying the field is a state change after the sending, so the check is repeated until it
  // holds.
  await waitFor(() => expect(name.props.value).toBe(''));
});
