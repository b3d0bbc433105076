/*
 * Keeps one object of the device's storage in a slice of the store. A dispatched action does two
 * things: the reducer marks the slice at once, and the effect calls the storage and dispatches a
 * success or a failure with what came of it. The hook starts the first read itself and gives a
 * screen the slice together with the functions that change the record. Storage is the lasting copy
 * and the slice is what the screens draw from, so a change has to go through the actions to reach
 * both.
 */
import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import type { JsonStore } from '../storage/jsonStore';
import { fetchActions, keyOfName, submitActions } from './actions';
import { createDomain, type DomainOptions, every, outcome, useOperations } from './domain';

/**
 * `fetching` and `submitting` are separate, so a read and a write may run at once without ending
 * each other's mark.
 */
export type StoredRecordState<T> = {
  fetching: boolean;
  /** The first read has finished, well or badly. */
  checked: boolean;
  data: T | null;
  submitting: boolean;
  error: unknown;
};

type Put<D> = (data: D) => UnknownAction;

type Options = Pick<DomainOptions<never>, 'endsOn'> & {
  /** Such as "UserPreferences". */
  name: string;
  /**
   * The slice's place in the store, made from `name` when left out. It is apart from `storageKey`,
   * which is the record's place on the device.
   */
  key?: string;
  storage: JsonStore;
  storageKey: string;
};

/**
 * A domain over one record on the device: "FETCH" reads it, "SUBMIT" lays fields over it, "CLEAR" removes it. What
 * `endsOn` empties is the slice, not the stored record.
 */
export function createStoredRecord<T extends object>({
  name,
  key = keyOfName(name),
  storage,
  storageKey,
  endsOn,
}: Options) {
  const initialState: StoredRecordState<T> = {
    fetching: false,
    checked: false,
    data: null,
    submitting: false,
    error: false,
  };
  const api = {
    // Without a field's name the answer is the whole stored record.
    async fetch({ key: field }: { key?: keyof T } = {}) {
      const stored = await storage.getItem<T>(storageKey);
      return (field && stored?.[field] ? stored[field] : stored) as T | null;
    },
    // The merge's result is what `submitSuccess` puts in `data`, so it has to be the whole record
    // and not just the fields that were sent.
    submit: (fields: Partial<T> = {}) => storage.merge<T>(storageKey, fields),
    clear: () => storage.removeItem(storageKey),
  };
  const actions = {
    ...fetchActions<{ key?: keyof T } | undefined, T | null>(name),
    ...submitActions<Partial<T>, T>(name),
    clear: createAction(`app/${name}/CLEAR`),
  };
  // Reading and writing report back through `outcome`. Clearing has no such report: its reducer
  // empties `data` at once, without waiting for the storage.
  const domain = createDomain<StoredRecordState<T>>({
    key,
    initialState,
    endsOn,
    effects: [
      every(actions.fetch.type, outcome(api.fetch, actions.fetchSuccess as Put<T | null>, actions.fetchFailure)),
      every(actions.submit.type, outcome(api.submit, actions.submitSuccess as Put<T>, actions.submitFailure)),
      every(actions.clear.type, api.clear),
    ],
    reducer: (builder) => {
      // Both helpers lay the end of a request over what it brought: `read({ data })` gives `{
      // fetching: false, checked: true, data }`. A failed read counts as checked too, or
      // `useRecord` would ask again without end.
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
    // `fetching` is set as soon as the action is reduced, so a second screen that uses the record
    // meanwhile doesn't read it again. After `clear` the slice stays checked and nothing is read.
    domain.useRequest(({ checked, fetching }) => {
      if (!checked && !fetching) fetch(undefined);
    });
    return { ...state, update: submit, clear };
  }
  return { actions, api, domain, useRecord };
}
