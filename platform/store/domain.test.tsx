/*
 * Runs domains on a store, from a dispatched action through its effect handler to the slice the
 * reducer leaves. Each test makes its own store and has the domain registered before it
 * dispatches, since a handler hears only what comes after that. Where handlers answer through
 * promises, the test waits for `settled` before it looks at the state.
 */
import { createAction } from '@reduxjs/toolkit';
import { render } from '@testing-library/react-native';
import { Provider } from 'react-redux';
import { createDomain, every, outcome } from './domain';
import { combineSlices, createRegisteredStore, type Reducers } from './registry';

const newStore = () => createRegisteredStore((reducers: Reducers = {}) => combineSlices(reducers));
/**
 * A timer fires after the promise callbacks already queued, so handlers whose work is resolved
 * have dispatched by then.
 */
const settled = () => new Promise((resolve) => setTimeout(resolve));

const leave = 'session/END';
const fetch = createAction<string>('x/FETCH');
const done = createAction<string>('x/DONE');
const failed = createAction<unknown>('x/FAILED');

function domainOf(work: (name: string) => Promise<string>, endsOn?: string) {
  return createDomain({
    key: 'x',
    initialState: { data: '', error: undefined as unknown },
    endsOn,
    effects: [every(fetch.type, outcome(work, done, failed))],
    reducer: (builder) =>
      builder
        .addCase(done, (state, { payload }) => ({ ...state, data: payload }))
        .addCase(failed, (state, { payload }) => ({ ...state, error: payload })),
  });
}

test('a domain registers once, starts at its initial state and keeps the answers of its work', async () => {
  const work = jest.fn(async (name: string) => `${name}!`);
  const domain = domainOf(work);
  const store = newStore();
  expect(domain.select(store.getState())).toBe(domain.initialState);
  domain.register(store);
  // Registering again must not start the handlers a second time, or one fetch would call `work`
  // twice.
  domain.register(store);
  store.dispatch(fetch('a'));
  await settled();
  expect(work).toHaveBeenCalledTimes(1);
  expect(domain.select(store.getState()).data).toBe('a!');
});

test('an answer to a request from before the end of the session is dropped', async () => {
  const answers: ((text: string) => void)[] = [];
  const domain = domainOf(() => new Promise((resolve) => answers.push(resolve)), leave);
  const store = newStore();
  domain.register(store);
  store.dispatch(fetch('first customer'));
  // Each handler races its work against this action, so the first request is cancelled here; the
  // fetch dispatched next starts a race of its own.
  store.dispatch({ type: leave });
  store.dispatch(fetch('second customer'));
  answers[0]?.('of the first');
  await settled();
  expect(domain.select(store.getState())).toEqual(domain.initialState);
  answers[1]?.('of the second');
  await settled();
  expect(domain.select(store.getState()).data).toBe('of the second');
});

test('a handler that fails ends neither its subscription nor other domains', async () => {
  const domain = createDomain({
    key: 'y',
    initialState: { count: 0 },
    effects: [
      every<string>(fetch.type, (name) => {
        // The guard around each handler reports this and returns, so `takeEvery` goes on to hear
        // 'good'.
        if (name === 'bad') throw new Error('fault');
      }),
      every(
        fetch.type,
        outcome(async (name: string) => name, done, failed),
      ),
    ],
    reducer: (builder) =>
      builder.addCase(done, (state) => {
        state.count += 1;
      }),
  });
  const store = newStore();
  domain.register(store);
  store.dispatch(fetch('bad'));
  store.dispatch(fetch('good'));
  await settled();
  // The second subscription hears both names, 'bad' as well, so `done` comes twice.
  expect(domain.select(store.getState()).count).toBe(2);
});

test('components that appear together ask for their data once', () => {
  const ask = createAction('z/FETCH');
  const work = jest.fn();
  const domain = createDomain({
    key: 'z',
    initialState: { fetching: false },
    effects: [every(ask.type, work)],
    reducer: (builder) => builder.addCase(ask, () => ({ fetching: true })),
  });
  const store = newStore();
  function Reader() {
    domain.useSlice();
    // Both readers are drawn with `fetching` false. The first one's dispatch sets it in the store,
    // and `useRequest` gives the second the slice as it stands by then, so it doesn't ask.
    domain.useRequest(({ fetching }) => {
      if (!fetching) store.dispatch(ask());
    });
    return null;
  }
  render(
    <Provider store={store}>
      <Reader />
      <Reader />
    </Provider>,
  );
  expect(work).toHaveBeenCalledTimes(1);
});
