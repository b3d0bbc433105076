/*
 * Renders the form with an app store, translations and a theme, and follows one user through it.
 * The test checks which source fills each field, that a bad entry stops the submit, and what local
 * storage holds afterwards.
 */
import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import { IntlProvider } from 'react-intl';
import { Provider } from 'react-redux';
import type { RegisteredStore } from '../../platform/store';
import { authentication, setCurrentUser } from '../account/authentication/domain';
import type { CurrentUser } from '../account/authentication/types';
import { storageKey } from '../shell/domain';
import { LocalStorage } from '../shell/localStorage';
import { configureAppStore } from '../shell/store';
import { ThemeProvider } from './theme';
import { UserInformationForm } from './UserInformationForm';

test('opens with what is known best, judges it, and remembers the entries without the password', async () => {
  // The three sources overlap on purpose. The phone is '1' in storage, '2' for the signed-in user
  // and '3' in the initial values, and '3' must win; the signed-in name beats the stored one, and
  // the city is known from storage alone.
  await LocalStorage.setItem(storageKey('UserInformation'), { name: 'Stored', city: 'Lahore', phone: '1' });
  const store = configureAppStore() as unknown as RegisteredStore;
  authentication.register(store);
  store.dispatch(setCurrentUser({ name: 'Signed In', phone: '2', cnic: 'secret' } as CurrentUser));
  const onSubmit = jest.fn();
  render(
    <Provider store={store as never}>
      <IntlProvider locale="en">
        <ThemeProvider>
          <UserInformationForm
            fields={['name', 'city', 'phone', 'email', 'password']}
            initialValues={{ phone: '3', email: undefined }}
            onSubmit={onSubmit}
          />
        </ThemeProvider>
      </IntlProvider>
    </Provider>,
  );
  const field = (label: string) => screen.getByLabelText(label);
  // `getByLabelText` throws at once when a label is missing, so the first field is awaited before
  // all of them are read.
  await waitFor(() => field('Name *'));
  const shown = ['Name *', 'Enter City *', 'Mobile Number *', 'Email Address *'].map(
    (label) => field(label).props.value,
  );
  // The email was passed as undefined, and its field must still show an empty string.
  expect(shown).toEqual(['Signed In', 'Lahore', '3', '']);

  // The async `act` lets promises started by the press settle before the expectations run.
  const submit = async () => act(async () => fireEvent.press(screen.getByRole('button', { name: 'Submit' })));
  fireEvent.changeText(field('Set your new Password *'), 'pass word');
  fireEvent.changeText(field('Email Address *'), 'not an address');
  await submit();
  expect(onSubmit).not.toHaveBeenCalled();
  // A mobile number is a valid entry in the email field. The button has to be enabled again before
  // the second press, or that press would do nothing.
  fireEvent.changeText(field('Email Address *'), '03001234567');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Submit' })).toBeEnabled());
  await submit();
  expect(onSubmit).toHaveBeenCalledWith(expect.objectContaining({ password: 'pass word', email: '03001234567' }));
  // The comparison covers the whole stored object, so a kept password, or the `cnic` of the
  // signed-in user, would fail it.
  expect(await LocalStorage.getItem(storageKey('UserInformation'))).toEqual({
    name: 'Signed In',
    city: 'Lahore',
    phone: '3',
    email: '03001234567',
  });
});
