/*
 * Keeps the ids of the saved card programmes in the store and changes them through the device
 * service. `useUserWallet` asks for the list when it is missing, and `toggleSelect` dispatches
 * `add` or `remove`. The effect for that action sends the request, and its success action carries
 * the id by which the reducer adjusts `data`. Until a request succeeds `data` is undefined, which
 * tells a wallet not yet loaded from an empty one.
 */
import { createAction } from '@reduxjs/toolkit';
import { useDispatch } from 'react-redux';
import { debounce } from '../../../../platform/debounce';
import { list, number, record } from '../../../../platform/read';
import { createDomain, every, outcome, useOperations } from '../../../../platform/store';
import { doneOrFound } from '../../../shell/answers';
import { deviceRequest } from '../../../shell/notificationAuth';
import type { AssociationRecord } from '../associations';

const post = (action: 'get' | 'save' | 'delete', body: object = {}) =>
  deviceRequest<unknown>({ url: `/api/v1/device/card/${action}`, method: 'POST', body });

/**
 * The ids lie two levels down, at `data.cardIds`, in an answer of unknown shape, so each level is
 * read before the next.
 */
const fetchCards = async () => list(record(record(await post('get')).data).cardIds, number);

/** Adds a card or removes it, and gives its id. */
const change = (action: 'save' | 'delete') => async (id: number) => {
  // Loads the list anew and compares. After 'save' the id must be in it, after 'delete' it must
  // not: deleting 7 while the list is still [3, 7] gives true === false, so it isn't done.
  const isDone = async () => (await fetchCards()).includes(id) === (action === 'save');
  await doneOrFound<unknown>(post(action, { cardIds: [id] }), async () => (await isDone()) || undefined);
  // The reducer needs the id, so that is the result, whatever the service answered.
  return id;
};

/** The card programmes that the customer has saved on this device, whatever the city. */
export type UserWallet = {
  fetching: boolean;
  /** `associationId`s; nothing until they were loaded. */
  data?: number[];
  submitting: boolean;
  /** The failure of the last request, whatever it was for. */
  error: unknown;
};

const type = (step: string) => `app/UserWallet/${step}`;
const fetch = createAction(type('FETCH'));
/**
 * Success actions wrap their value in `data`, while `add` and `remove` carry the bare id as
 * payload.
 */
const fetchSuccess = createAction(type('FETCH_SUCCESS'), (data: number[]) => ({ payload: { data } }));
const add = createAction<number>(type('ADD'));
const addSuccess = createAction(type('ADD_SUCCESS'), (data: number) => ({ payload: { data } }));
const remove = createAction<number>(type('REMOVE'));
const removeSuccess = createAction(type('REMOVE_SUCCESS'), (data: number) => ({ payload: { data } }));
/**
 * One payload shape for all three failures, so that `add` and `remove` can share a reducer.
 */
const failure = (step: string) => createAction(type(step), (error: unknown) => ({ payload: { error } }));
const fetchFailure = failure('FETCH_FAILURE');
const addFailure = failure('ADD_FAILURE');
const removeFailure = failure('REMOVE_FAILURE');

export const userWallet = createDomain<UserWallet>({
  key: 'userWallet',
  initialState: { fetching: false, data: undefined, submitting: false, error: false },
  effects: [
    every(fetch, outcome(fetchCards, fetchSuccess, fetchFailure)),
    every(add, outcome(change('save'), addSuccess, addFailure)),
    every(remove, outcome(change('delete'), removeSuccess, removeFailure)),
  ],
  reducer: (builder) => {
    // `data` stays as it is until the service has confirmed, so a programme isn't marked ahead of
    // time.
    const submit = (state: UserWallet) => ({ ...state, submitting: true, error: false });
    // Keeps `data`, so after a failed change the marks are as they were before it.
    const fail = (state: UserWallet, { payload: { error } }: ReturnType<typeof addFailure>) => ({
      ...state,
      submitting: false,
      error,
    });
    // The default `data = []` lets a change succeed before the list was loaded. Removing 7 from
    // [3, 7] leaves [3].
    builder
      .addCase(fetch, (state) => ({ ...state, fetching: true, error: false }))
      .addCase(fetchSuccess, (state, { payload: { data } }) => ({ ...state, fetching: false, data }))
      .addCase(fetchFailure, (state, { payload: { error } }) => ({ ...state, fetching: false, error }))
      .addCase(add, submit)
      .addCase(addSuccess, ({ data = [], ...state }, { payload: { data: id } }) => ({
        ...state,
        submitting: false,
        data: [...data, id],
      }))
      .addCase(addFailure, fail)
      .addCase(remove, submit)
      .addCase(removeSuccess, ({ data = [], ...state }, { payload: { data: id } }) => ({
        ...state,
        submitting: false,
        data: data.filter((one) => one !== id),
      }))
      .addCase(removeFailure, fail);
  },
});

// Each card of a strip asks for the wallet when it appears. The pause makes one request of them all.
const schedule = debounce(500);

type Options = {
  /** Whether the notification service knows this device; see `useIsAuthenticated`. */
  isAuthenticated: boolean;
  /** The programme that the caller shows. */
  association?: AssociationRecord;
};

export function useUserWallet({ isAuthenticated, association }: Options) {
  const wallet = userWallet.useSlice();
  const dispatch = useDispatch();
  const operations = useOperations({ add, remove });
  userWallet.useRequest(
    ({ error, fetching, data }) => {
      // Loads when there is no list and no request for it is running, and again after an error. As
      // `error` is shared by all requests, a failed `add` or `remove` leads to a new load too. A
      // device that isn't authenticated doesn't ask.
      if (isAuthenticated && (error || (!fetching && !data))) schedule(() => dispatch(fetch()));
    },
    [isAuthenticated],
  );
  // False for a programme without an `associationId`, and for each one while the list isn't
  // loaded.
  const holds = ({ associationId }: AssociationRecord) =>
    associationId !== undefined && Boolean(wallet.data?.includes(associationId));
  return {
    ...wallet,
    ...operations,
    isSelected: association ? holds(association) : false,
    // Decides by the wallet as last rendered. With [3, 7], toggling 7 removes it and toggling 9
    // adds it. A programme without an `associationId` is left alone, as the wallet has no id to
    // keep it by.
    toggleSelect: (one: AssociationRecord) => {
      if (one.associationId !== undefined) operations[holds(one) ? 'remove' : 'add'](one.associationId);
    },
  };
}
