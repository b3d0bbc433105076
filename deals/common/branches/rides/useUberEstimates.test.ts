/*
 * Runs the hook against a mocked price request and checks the state it ends in for each kind of
 * outcome: no prices, usable and unusable rows, a refusal, a fault of the partner and no answer at
 * all. Each row of the table gives a title, what the request yields and the part of the state to
 * compare.
 */
import { act, renderHook } from '@testing-library/react-native';
import { RequestFailure } from '../../../../platform/faults';
import { getPriceEstimate } from './uberApi';
import { useUberEstimates } from './useUberEstimates';

jest.mock('./uberApi', () => ({ getPriceEstimate: jest.fn() }));

const here = { latitude: 24.8, longitude: 67.1 };
const refused = { message: 'Distance between two points exceeds 100 miles' };

test.each([
  ['no prices', {}, { products: [], notOperational: true }],
  [
    'rides of which some tell nothing',
    {
      prices: [
        { product_id: 'a', low_estimate: 120 },
        { product_id: 'b', localized_display_name: 'Go' },
        { product_id: 'c' },
      ],
    },
    { products: [{ product_id: 'a' }, { product_id: 'b' }], notOperational: false },
  ],
  ['a refusal', new RequestFailure('refused', 422, refused), { error: { ...refused, isRefused: true } }],
  ['a fault of the partner', new RequestFailure('refused', 503), { error: { isRefused: false } }],
  ['no answer', new RequestFailure('offline'), { error: { isRefused: false } }],
])('%s', async (_, answer, state) => {
  jest.mocked(getPriceEstimate).mockImplementation(async () => {
    // An `Error` in the table is thrown inside the async mock, so the hook meets it as a rejected
    // promise.
    if (answer instanceof Error) throw answer;
    return answer;
  });
  const { result } = renderHook(useUberEstimates);
  await act(() => result.current.fetch(here, here));
  // The links that the hook adds needn't be named here, but the list must match in length, so
  // product `c` has to be gone.
  expect(result.current).toMatchObject({ loading: false, ...state });
});
