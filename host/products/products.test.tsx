import AsyncStorage from '@react-native-async-storage/async-storage';
import { act, renderHook, waitFor } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Provider } from 'react-redux';
import { toStep } from '../../platform/Slider/sliderSteps';
import type { RegisteredStore } from '../../platform/store';
import { startInsurer } from '../../sandbox/testing';
import { auth, authentication, signOut } from '../account/authentication/domain';
import { storageKey } from '../shell/domain';
import { LocalStorage } from '../shell/localStorage';
import type { AppType } from '../shell/preferences';
import { configureAppStore } from '../shell/store';
import { useFeedback } from './feedback';
import { readFigure, typedFigure } from './figures';
import { type NeedAnalysisSubmission, bodyOf as needBody, useNeedAnalysisCalculator } from './needAnalysisCalculator';
import { needAnalysisCatalogue } from './needAnalysisConfigs/catalogue';
import { carouselIndex } from './ProductCategoriesScreen/carouselIndex';
import { useProductCategories } from './productCategories';
import { useProductDetail } from './productDetail';
import { useSendAdvisor } from './sendAdvisor';
import { bodyOf as taxBody, useTaxSaving } from './taxSaving';

let server: ReturnType<typeof startInsurer>;
let wrapper: (props: { children: ReactNode }) => ReactNode;

beforeEach(async () => {
  server = startInsurer();
  global.fetch = server.fetch as typeof global.fetch;
  await AsyncStorage.clear();
  const store = configureAppStore();
  wrapper = ({ children }) => <Provider store={store as never}>{children}</Provider>;
});

const answer = (path: string, value: unknown) => server.insurer.switch({ path, mode: 'answer', answer: value });

const contact = {
  name: 'Ayesha Khan',
  email: 'ayesha@example.com',
  phone: '0300-123 4567',
  dob: '1988-03-05T00:00:00',
  gender: 'F',
  city: 'Lahore',
};

describe('the need analysis', () => {
  // Plan, input, smallest and largest value, step.
  test.each([
    ['IP', 'amount', 50_000, 10_000_000, 10_000],
    ['IP', 'tenure', 10, 50, 1],
    ['IP', 'rate', 5, 10, 1],
    ['SVP', 'amount', 200_000, 50_000_000, 10_000],
    ['SVP', 'tenure', 10, 50, 1],
    ['SVP', 'rate', 5, 10, 1],
    ['SVP', 'roi', 10, 15, 1],
    ['PRT', 'amount', 500_000, 10_000_000, 10_000],
    ['HS', 'amount', 5_000_000, 40_000_000, 10_000],
    ['HS', 'tenure', 10, 50, 1],
    ['HS', 'rate', 5, 10, 1],
    ['HS', 'roi', 10, 15, 1],
    ['LN', 'amount', 500_000, 25_000_000, 10_000],
    ['LN', 'tenure', 5, 25, 5],
    ['LN', 'rate', 0, 20, 5],
    ['RT', 'amount', 30_000, 500_000, 10_000],
    ['RT', 'tenure', 5, 40, 1],
    ['RT', 'rate', 5, 10, 1],
    ['RT', 'roi', 10, 15, 1],
    ['EP', 'amount', 100_000, 1_000_000, 10_000],
    ['EP', 'tenure', 10, 25, 1],
    ['EP', 'rate', 5, 10, 1],
    ['EP', 'roi', 10, 15, 1],
    ['MP', 'amount', 1_000_000, 5_000_000, 10_000],
    ['MP', 'tenure', 10, 25, 1],
    ['MP', 'rate', 5, 10, 1],
    ['MP', 'roi', 10, 15, 1],
  ])('%s takes %s from %d to %d in steps of %d', (planId, inputId, min, max, step) => {
    const plans = needAnalysisCatalogue.flatMap(({ plans }) => plans).filter(({ id }) => id === planId);
    expect(new Set(plans).size).toBe(1);
    const input = plans[0]?.inputs.find(({ id }) => id === inputId);
    expect(input).toMatchObject({ range: { min, max }, step });
    const range = { min, max, step };
    expect([min, min + step * 1.4, max - step * 0.4, max].map((value) => toStep(value, range))).toEqual([
      min,
      min + step,
      max,
      max,
    ]);
  });

  const inputValues = { amount: 500_000, tenure: 15, rate: 5, roi: 12 };
  const common = {
    plan: '',
    amount: 500_000,
    rfullname: 'Ayesha Khan',
    rage: '1988-03-05',
    rgender: 'F',
    rcontact: '0300123 4567',
    rcity: 'Lahore',
    remail: 'ayesha@example.com',
  };
  test.each([
    ['IP', { year: 15, rate: 5 }],
    ['SVP', { year: 15, rate: 5, investmentReturn: 12 }],
    ['PRT', { term: 10 }],
    ['EP', { year: 15, rate: 5, investmentReturn: 12, term: 10, currency: 'PKR' }],
    ['RT', { year: 15, rate: 5, investmentReturn: 12, currency: 'PKR' }],
    ['LN', { rate: 5, term: 15 }],
  ])('%s is sent with %j', (planId, more) => {
    expect(needBody({ ...contact, planId, inputValues })).toEqual({ ...common, plan: planId, ...more });
  });

  test('a date of birth in another form is sent as it is', () => {
    expect(needBody({ ...contact, dob: '17-APR-1988', planId: 'IP', inputValues }).rage).toBe('17-APR-1988');
  });

  test.each([
    ['a refusal with figures', { status: 'N', msg: 'Too old', response: { annualValue: '1' } }, 'Too old'],
    ['an answer without figures', { status: 'Y', msg: 'Done' }, ''],
    ['an answer without a status', { response: { annualValue: '1' } }, false],
  ])('%s', async (_, value, error) => {
    await answer('/public/needanalysis', value);
    const { result } = renderHook(useNeedAnalysisCalculator, { wrapper });
    act(() => result.current.submit({ ...contact, planId: 'IP', inputValues } as NeedAnalysisSubmission));
    await waitFor(() => expect(result.current.submitting).toBe(false));
    expect(result.current).toMatchObject({ error, success: error === false && { annualValue: '1' } });
  });
});

test.each([
  ['50,000', 50_000],
  ['1,80,000.50 PKR', 180_000.5],
  [0, 0],
  ['0', 0],
  ['none', undefined],
  [null, undefined],
])('the figure %j is read as %p', (value, expected) => expect(readFigure(value)).toBe(expected));

test.each([
  ['90,000.00/-', '90000.00'],
  ['Rs. 90,000', '90000'],
  ['Rs.90 000 PKR', '90000'],
  ['-', ''],
])('the typed figure %j is sent as %j', (typed, sent) => expect(typedFigure(typed)).toBe(sent));

test('the tax calculator sends every field of its kind, without grouping commas', () => {
  expect(taxBody({ salaried: true, monthlyIncome: '50,000', insurancePremium: ' 1,20,000' })).toEqual({
    monthly_income: '50000',
    annual_insurance_premium: '120000',
    existing_annual_tax_allowance: '',
    annual_bonuses: '',
  });
  expect(taxBody({ annualIncome: '900000', insurancePremium: '5', taxAllowances: '7' })).toEqual({
    annual_income: '900000',
    annual_insurance_premium: '5',
    existing_annual_tax_allowance: '7',
  });
});

test('an answer to a request that was given up reaches no later visitor', async () => {
  await server.insurer.switch({ path: '/public/taxcalculator', mode: 'slow', ms: 50, times: 1 });
  const { result } = renderHook(useTaxSaving, { wrapper });
  act(() => result.current.submit({ annualIncome: '9000000', insurancePremium: '1000' }));
  act(() => result.current.reset());
  act(() => result.current.submit({ annualIncome: '2000000', insurancePremium: '2000' }));
  await act(() => server.insurer.settled());
  expect(result.current.success).toMatchObject({ annualIncome: '2,000,000', insurancePremium: '2,000' });
});

type Form = Pick<ReturnType<typeof useSendAdvisor>, 'submitting' | 'error'> & {
  success: unknown;
  submit: (values: typeof contact) => unknown;
};

test.each([
  ['advisor', { status: 'Y' }, true],
  ['advisor', {}, true],
  ['advisor', { status: 'N', msg: 'no' }, false],
  ['feedback', { status: 'Y' }, true],
  ['feedback', { status: 'N', message: 'no' }, false],
  ['feedback', {}, false],
])('%s answered with %j: sent is %p, also after an earlier failure', async (form, value, isSent) => {
  await server.insurer.switch({ path: '/public/contactus', mode: 'fail', times: 1 });
  await answer('/public/contactus', value);
  const { result } = renderHook<Form, unknown>(form === 'advisor' ? useSendAdvisor : useFeedback, { wrapper });
  for (const _ of [1, 2]) {
    act(() => result.current.submit(contact));
    await waitFor(() => expect(result.current.submitting).toBe(false));
  }
  const { success, error } = result.current;
  expect([success !== false && success !== null, error === false]).toEqual([isSent, isSent]);
  expect(server.insurer.requests('/public/contactus')[1]?.body).toMatchObject({ contactNo: '0300123 4567' });
});

test('a failed feedback is told again to whoever sent it, and to nobody who signs in later', async () => {
  const store = configureAppStore() as unknown as RegisteredStore;
  authentication.register(store);
  wrapper = ({ children }) => <Provider store={store as never}>{children}</Provider>;
  const signIn = async (id: string) => {
    act(() => void store.dispatch(auth({ id, password: 'quillo123' })));
    await waitFor(() => expect(authentication.select(store.getState()).currentUser?.userId).toBe(id));
  };
  await signIn('Ayesha@example.com');
  const { result } = renderHook(useFeedback, { wrapper });
  await server.insurer.switch({ path: '/public/contactus', mode: 'fail', times: 1 });
  act(() => result.current.submit(contact));
  await waitFor(() => expect(result.current.error).toBeTruthy());
  act(() => void store.dispatch(signOut({ id: 'Ayesha@example.com' })));
  await waitFor(() => expect(authentication.select(store.getState()).signedOut).toBe(true));
  await signIn('Ayesha@example.com');
  expect(result.current.error).toBeTruthy();
  await server.insurer.expire();
  await signIn('sana@example.com');
  expect(result.current.error).toBe(false);
});

describe('the catalogue', () => {
  const products = (type: AppType) => renderHook(() => useProductCategories({ type }), { wrapper }).result;

  test('shows the stored copy although the server fails, and keeps each family’s list', async () => {
    const key = storageKey('ProductCategories');
    await LocalStorage.setItem(key, { conventional: [{ id: 1, name: 'Stored' }] });
    await server.insurer.switch({ path: '/public/products/category/C', mode: 'http500' });
    const [conventional, islamic] = [products('conventional'), products('islamic')];
    await waitFor(() => expect(islamic.current.data?.length).toBeGreaterThan(1));
    await waitFor(() => expect(conventional.current.error).toBeTruthy());
    expect(conventional.current).toMatchObject({ fetching: false, data: [{ id: '1', name: 'Stored', products: [] }] });
    expect(await LocalStorage.getItem(key)).toMatchObject({
      conventional: [{ name: 'Stored' }],
      islamic: [{ name: 'Savings Takaful' }, {}, {}, {}],
    });
  });

  test('waits for the family', async () => {
    const ask = jest.spyOn(global, 'fetch');
    const { result, rerender } = renderHook(
      ({ type }: { type?: AppType }) => [useProductCategories({ type }), useProductDetail({ id: 'VED', type })],
      { wrapper, initialProps: {} },
    );
    await act(async () => {});
    expect(result.current.map(({ fetching, data }) => fetching || data)).toEqual([undefined, undefined]);
    expect(ask).not.toHaveBeenCalled();
    rerender({ type: 'conventional' });
    await waitFor(() => expect(result.current.every(({ data }) => data)).toBe(true));
  });

  test('finds a product by the number of a link, past records that are none', async () => {
    const data = [
      null,
      { prod_name: 'Without id' },
      { prod_id: '007', prod_name: 'Other' },
      { prod_id: 7, prod_name: 'Seven' },
    ];
    await answer('/public/products/C/type', { data });
    const { result } = renderHook(() => useProductDetail({ id: 7, type: 'conventional' }), { wrapper });
    await waitFor(() => expect(result.current.data).toEqual({ prod_id: '7', prod_name: 'Seven' }));
    expect(result.current.list).toHaveLength(2);
  });
});

// Six tiles of which 400 of 1000 points are seen: a step is 120.
test.each([
  [0, 0],
  [60, 0],
  [119.5, 1],
  [239, 2],
  [600, 5],
  [700, 5],
])('a carousel scrolled by %d stands at tile %d', (offset, index) => {
  expect(carouselIndex(offset, 1000, 400, 6)).toBe(index);
  expect(carouselIndex(offset, 400, 400, 2)).toBe(0);
});
