import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { createDomain, every, outcome, useOperations } from '../../platform/store';
import { fetchActions, SIGN_OUT, storageKey, submitActions } from './domain';
import { LocalStorage, mergeStored } from './localStorage';

export type StoredRecordState<T> = {
  fetching: boolean;
  /** The first read has finished, well or badly. */
  checked: boolean;
  data: T | null;
  submitting: boolean;
  error: unknown;
};

type Put<D> = (data: D) => UnknownAction;

/**
 * A domain over one record on the device: "FETCH" reads it, "SUBMIT" lays fields over it, "CLEAR" removes it. With
 * `perUser` the slice (not the stored record) is emptied when the customer signs out.
 */
export function createStoredRecord<T extends object>(name: string, key: string, { perUser = false } = {}) {
  const LOCAL_STORAGE_KEY = storageKey(name);
  const initialState: StoredRecordState<T> = {
    fetching: false,
    checked: false,
    data: null,
    submitting: false,
    error: false,
  };
  const api = {
    async fetch({ key: field }: { key?: keyof T } = {}) {
      const stored = await LocalStorage.getItem<T>(LOCAL_STORAGE_KEY);
      return (field && stored?.[field] ? stored[field] : stored) as T | null;
    },
    submit: (fields: Partial<T> = {}) => mergeStored<T>(LOCAL_STORAGE_KEY, fields),
    clear: () => LocalStorage.removeItem(LOCAL_STORAGE_KEY),
  };
  const actions = {
    ...fetchActions<{ key?: keyof T } | undefined, T | null>(name),
    ...submitActions<Partial<T>, T>(name),
    clear: createAction(`app/${name}/CLEAR`),
  };
  const domain = createDomain<StoredRecordState<T>>({
    key,
    initialState,
    endsOn: perUser ? SIGN_OUT : undefined,
    effects: [
      every(actions.fetch.type, outcome(api.fetch, actions.fetchSuccess as Put<T | null>, actions.fetchFailure)),
      every(actions.submit.type, outcome(api.submit, actions.submitSuccess as Put<T>, actions.submitFailure)),
      every(actions.clear.type, api.clear),
    ],
    reducer: (builder) => {
      const read = (outcome: Partial<StoredRecordState<T>>) => ({ fetching: false, checked: true, ...outcome });
      const written = (outcome: Partial<StoredRecordState<T>>) => ({ submitting: false, ...outcome });
      builder
        .addCase(actions.fetch, (state) => void Object.assign(state, { fetching: true }))
        .addCase(actions.fetchSuccess, (state, { payload }) => void Object.assign(state, read({ data: payload as T })))
        .addCase(actions.fetchFailure, (state, { payload }) => void Object.assign(state, read({ error: payload })))
        .addCase(actions.submit, (state) => void Object.assign(state, { submitting: true }))
        .addCase(
          actions.submitSuccess,
          (state, { payload }) => void Object.assign(state, written({ data: payload as T })),
        )
        .addCase(actions.submitFailure, (state, { payload }) => void Object.assign(state, written({ error: payload })))
        .addCase(actions.clear, (state) => void Object.assign(state, { data: null }));
    },
  });

  /** Reads the record on first use and gives it with `update` and `clear`. */
  function useRecord() {
    const state = domain.useSlice();
    const { fetch, submit, clear } = useOperations({
      fetch: actions.fetch,
      submit: actions.submit,
      clear: actions.clear,
    });
    domain.useRequest(({ checked, fetching }) => {
      if (!checked && !fetching) fetch(undefined);
    });
    return { ...state, update: submit, clear };
  }
  return { LOCAL_STORAGE_KEY, actions, api, domain, useRecord };
}
