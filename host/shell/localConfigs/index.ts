/*
 * Keeps the dismissed callouts both in the store and on the device. The hook asks for them while
 * there is no data; load then reads the record, completes it with defaults and reports through
 * fetchSuccess or fetchFailure. An update goes two ways: the reducer puts it into the state, and
 * an effect writes it to storage.
 */
import { createAction } from '@reduxjs/toolkit';
import { createDomain, fetchActions, latest, outcome, useOperations } from '../../../platform/store';
import { LocalStorage } from '../localStorage';
import { mergeDeep } from '../utilities';

const STORAGE_KEY = 'LOCAL_CONFIGS';

/** The callouts shown once to a new user. */
export const tutorialNames = { PREFERENCE: 'preference', MENU: 'menu', GET_STARTED: 'getStarted' } as const;
/**
 * Derived from the values above, so a new callout fails to compile in defaults() until it has a
 * starting value there.
 */
export type TutorialName = (typeof tutorialNames)[keyof typeof tutorialNames];

/** What this device remembers, whoever is signed in. A tutorial is true once it was dismissed. */
export type LocalConfigs = { tutorials: Record<TutorialName, boolean> };
type LocalConfigurationState = {
  fetching?: boolean;
  success?: boolean;
  error?: unknown;
  data?: LocalConfigs;
};

/**
 * A function, so that each caller gets an object of its own and changes to one never reach
 * another.
 */
const defaults = (): LocalConfigs => ({ tutorials: { preference: false, menu: false, getStarted: false } });

export const { fetch, fetchSuccess, fetchFailure } = fetchActions<void, LocalConfigs>('LocalConfiguration');
const update = createAction<LocalConfigs>('app/LocalConfiguration/UPDATE');
const reset = createAction('app/LocalConfiguration/RESET');

const fetchLocalConfigs = () => LocalStorage.getItem<LocalConfigs>(STORAGE_KEY);

/** Writes the host's own fields alone: the deals keep theirs in the same record, and may have changed them since. */
export async function updateLocalConfigs({ tutorials }: Partial<LocalConfigs>): Promise<void> {
  // Merges into what is stored at the time of writing, not into a copy the caller read earlier;
  // fields other than tutorials in the argument are ignored.
  await LocalStorage.update<object>(STORAGE_KEY, (stored) => mergeDeep(stored ?? {}, { tutorials }));
}

async function load(): Promise<LocalConfigs> {
  const stored = await fetchLocalConfigs();
  // Stored values win over defaults: { menu: true } alone becomes preference false, menu true,
  // getStarted false. Records written before a callout existed are completed this way.
  const configs = mergeDeep(defaults(), stored ?? {});
  // Only a device without any record is written to here; if that write fails, the whole load
  // fails.
  if (!stored) await updateLocalConfigs(configs);
  return configs;
}

async function clear(): Promise<LocalConfigs> {
  await updateLocalConfigs(defaults());
  return defaults();
}

const domain = createDomain<LocalConfigurationState>({
  key: 'localConfiguration',
  initialState: {},
  // An update replaces the data whole, so callers must pass all the flags, not just the changed
  // one.
  reducer: (builder) =>
    builder
      .addCase(fetch, (state) => ({ ...state, fetching: true, error: false }))
      .addCase(fetchSuccess, (_, { payload }) => ({ fetching: false, success: true, error: false, data: payload }))
      .addCase(fetchFailure, (state, { payload }) => ({ ...state, fetching: false, success: false, error: payload }))
      .addCase(update, (state, { payload }) => ({ ...state, data: payload })),
  effects: [
    latest(fetch, outcome(load, fetchSuccess, fetchFailure)),
    latest(update, updateLocalConfigs),
    latest(reset, outcome(clear, fetchSuccess, fetchFailure)),
  ],
});

export function useLocalConfiguration() {
  const state = domain.useSlice();
  const operations = useOperations({ fetch, update });
  domain.useRequest(({ fetching, data }) => {
    if (!fetching && !data) operations.fetch();
  });
  return { ...state, update: operations.update };
}
