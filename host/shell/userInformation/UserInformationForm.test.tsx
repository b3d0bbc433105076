import { act, fireEvent, render, screen, waitFor } from '@testing-library/react-native';
import type { ComponentProps } from 'react';
import { IntlProvider } from 'react-intl';
import { Provider } from 'react-redux';
import type { RegisteredStore } from '../../../platform/store';
import { authentication, setCurrentUser } from '../../account/authentication/domain';
import type { CurrentUser } from '../../account/authentication/types';
import { ThemeProvider } from '../../kit/theme';
import { SESSION_ENDED, storageKey } from '../domain';
import { LocalStorage } from '../localStorage';
import { configureAppStore } from '../store';
import { UserInformationForm } from './UserInformationForm';

const details = storageKey('UserInformation');

async function show(user: Partial<CurrentUser> | null, props: ComponentProps<typeof UserInformationForm>) {
  const store = configureAppStore() as unknown as RegisteredStore;
  authentication.register(store);
  if (user) store.dispatch(setCurrentUser(user as CurrentUser));
  render(
    <Provider store={store as never}>
      <IntlProvider locale="en">
        <ThemeProvider>
          <UserInformationForm {...props} />
        </ThemeProvider>
      </IntlProvider>
    </Provider>,
  );
  await waitFor(() => screen.getByLabelText('Name *'));
  return store;
}

test('opens with what is known best, judges it, and remembers the entries without the password', async () => {
  await LocalStorage.setItem(details, { userId: 'X', name: 'Stored', city: 'Lahore', phone: '1' });
  const onSubmit = jest.fn();
  await show(
    { userId: 'x', name: 'Signed In', phone: '2', cnic: 'secret' },
    {
      fields: ['name', 'city', 'phone', 'email', 'policyNo', 'password'],
      initialValues: { phone: '3', email: undefined },
      onSubmit,
    },
  );
  const field = (label: string) => screen.getByLabelText(label);
  const shown = ['Name *', 'Enter City *', 'Mobile Number *', 'Email Address *'].map(
    (label) => field(label).props.value,
  );
  expect(shown).toEqual(['Signed In', 'Lahore', '3', '']);

  const submit = async () => act(async () => fireEvent.press(screen.getByRole('button', { name: 'Submit' })));
  fireEvent.changeText(field('Set your new Password *'), 'pass word');
  fireEvent.changeText(field('Email Address *'), 'not an address');
  await submit();
  expect(onSubmit).not.toHaveBeenCalled();
  fireEvent.changeText(field('Email Address *'), '03001234567');
  await waitFor(() => expect(screen.getByRole('button', { name: 'Submit' })).toBeEnabled());
  await submit();
  const entered = { name: 'Signed In', city: 'Lahore', phone: '3', email: '03001234567' };
  expect(onSubmit).toHaveBeenCalledWith({ ...entered, cnic: 'secret', password: 'pass word' });
  expect(await LocalStorage.getItem(details)).toEqual({ ...entered, policyNo: '', userId: 'x' });
});

test('what the insurer has on record is no mistake, until the customer changes it', async () => {
  const onSubmit = jest.fn();
  const user = { userId: 'c', name: "Sana O'Neill ", email: ' sana@shop.online ' };
  await show(user, { fields: ['name', 'email'], onSubmit });
  const button = () => screen.getByRole('button', { name: 'Submit' });
  await waitFor(() => expect(button()).toBeEnabled());
  fireEvent.changeText(screen.getByLabelText('Email Address *'), 'new@shop.online ');
  await act(async () => fireEvent.press(button()));
  expect(onSubmit).toHaveBeenCalledWith({ name: "Sana O'Neill", email: 'new@shop.online' });
  fireEvent.changeText(screen.getByLabelText('Name *'), "Sana O'Neil");
  await waitFor(() => expect(button()).toBeDisabled());
});

test('a remembered value that can’t be sent says at once what is expected', async () => {
  await LocalStorage.setItem(details, { name: 'M. Imran' });
  await show(null, { fields: ['name'], onSubmit: () => {} });
  await screen.findByText('Please use letters, blanks and hyphens only.');
});

const guest = { name: 'Gul', city: 'Multan' };
test.each([
  ["a guest's next form", guest, null, undefined, 'Gul'],
  ['a registration, after a guest', guest, null, 'new@x.example', ''],
  ["a customer's form, after a guest", guest, { userId: 'c' }, undefined, ''],
  ['a registration, after one for another id', { ...guest, userId: 'old@x.example' }, null, 'new@x.example', ''],
  ['the same registration', { ...guest, userId: 'New@x.example' }, null, 'new@x.example', 'Gul'],
  ["a guest's form, after a registration", { ...guest, userId: 'old@x.example' }, null, undefined, ''],
])('%s opens with the details of its own id alone', async (_, stored, user, userId, name) => {
  await LocalStorage.setItem(details, stored);
  await show(user, { fields: ['name'], initialValues: { userId }, onSubmit: () => {} });
  expect(screen.getByLabelText('Name *').props.value).toBe(name);

  fireEvent.changeText(screen.getByLabelText('Name *'), 'Zara');
  const button = () => screen.getByRole('button', { name: 'Submit' });
  await waitFor(() => expect(button()).toBeEnabled());
  await act(async () => fireEvent.press(button()));
  const owner = userId ?? user?.userId;
  const kept = await LocalStorage.getItem(details);
  expect(kept).toEqual({ ...(name && stored), name: 'Zara', ...(owner && { userId: owner }) });
});

test('a newer record reaches the fields that nobody has touched, and its end none', async () => {
  const user = { userId: 'c', name: 'Sana Malik', phone: '0300', email: 'old@x.example' };
  const store = await show(user, { fields: ['name', 'phone', 'email'], onSubmit: () => {} });
  const shown = () =>
    ['Name *', 'Mobile Number *', 'Email Address *'].map((one) => screen.getByLabelText(one).props.value);
  fireEvent.changeText(screen.getByLabelText('Email Address *'), 'typed@x.example');
  act(() => void store.dispatch(setCurrentUser({ ...user, phone: '0321', email: 'new@x.example' } as CurrentUser)));
  await waitFor(() => expect(shown()).toEqual(['Sana Malik', '0321', 'typed@x.example']));
  act(() => void store.dispatch({ type: SESSION_ENDED }));
  expect(shown()).toEqual(['Sana Malik', '0321', 'typed@x.example']);
});

test.each([
  ['conventional', undefined, 'Savings'],
  ['islamic', undefined, undefined],
  ['islamic', { planId: 'B', planName: 'Family Care' }, 'Family Care'],
])('a plan remembered in the conventional family, in the family %s, opened with %j', async (appType, opened, sent) => {
  const remembered = { name: 'Gul', planId: '3', planName: 'Savings', planFamily: 'conventional' };
  await LocalStorage.setItem(details, remembered);
  await LocalStorage.setItem(storageKey('UserPreferences'), { appType });
  const onSubmit = jest.fn();
  await show(null, { fields: ['name', 'plan'], initialValues: opened, onSubmit });
  await waitFor(() => expect(screen.getByRole('button', { name: 'Submit' })).toBeEnabled());
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'Submit' })));
  expect(onSubmit.mock.lastCall[0].planName).toBe(sent);
  expect(await LocalStorage.getItem(details)).toMatchObject({ planName: sent ?? '', planFamily: appType });
});
