/*
 * Keeps the preferences of this device in a store slice and hands them to components, with
 * operations that read and save them. A component's hook dispatches an action, the matching effect
 * posts to the preference service, and the success or failure action brings the answer back into
 * the slice. A read replaces the whole list, while a save merges one record into it. Reading waits
 * until the device is authenticated, and until then the hook shows the state of that check instead
 * of the state of the slice.
 */
import { createAction } from '@reduxjs/toolkit';
import { RequestFailure } from '../../../platform/faults';
import { type Fields, list, record, text } from '../../../platform/read';
import {
  addSubmissionCases,
  createDomain,
  every,
  fetchActions,
  outcome,
  renderProp,
  useOperations,
} from '../../../platform/store';
import { doneOrFound } from '../../shell/answers';
import { deviceRequest, useIsAuthenticated } from '../../shell/notificationAuth';

/** One wish of this device. Its value is "true" or "false". */
type PreferenceRecord = { key: string; value: string };

/**
 * `error` is false when there is none. The reducer puts true in place of a failed read's empty
 * payload, so a failure without details still shows as an error.
 */
type UserPreferencesState = {
  fetching: boolean;
  data: PreferenceRecord[];
  submitting: boolean;
  /** The error of the last read or save. After a failed save `success` is false, after a failed read it isn't. */
  error: unknown;
  success: unknown;
};

/**
 * A row without a readable key gives undefined. A row whose value alone can't be read still gives
 * a record.
 */
function readPreference(value: unknown): PreferenceRecord | undefined {
  const row = record(value);
  const key = text(row.key);
  return key === undefined ? undefined : { key, value: text(row.value) ?? '' };
}

async function post(step: 'get' | 'save', body: Fields): Promise<PreferenceRecord[]> {
  const answer = await deviceRequest<unknown>({ url: `/api/v1/device/preference/${step}`, method: 'POST', body });
  // An empty answer counts as a failure, so that it can't pass for a device without preferences.
  if (!answer) throw new RequestFailure('unreadable');
  return list(record(answer).data, readPreference);
}

const fetchPreferences = () => post('get', {});
const savePreference = ({ key, value }: PreferenceRecord) =>
  doneOrFound(post('save', { preferences: [{ key, value }] }), async () => {
    // Both key and value must match: a stored "false" doesn't confirm a save of "true" for the
    // same key. Without a match this gives undefined, not an empty list.
    const saved = (await fetchPreferences()).find((one) => one.key === key && one.value === value);
    return saved && [saved];
  });

const NAME = 'UserPreferences';
const { fetch, fetchSuccess, fetchFailure } = fetchActions<void, PreferenceRecord[]>(NAME);
const setPreferences = createAction<PreferenceRecord>(`app/${NAME}/SET_PREFERENCES`);
const setPreferencesSuccess = createAction<PreferenceRecord[]>(`app/${NAME}/SET_PREFERENCES_SUCCESS`);
const setPreferencesFailure = createAction<{ error: unknown }>(`app/${NAME}/SET_PREFERENCES_FAILURE`);

/** The list with a saved record, which replaces the record of the same key or else stands at the end. */
const withRecord = (records: PreferenceRecord[], saved?: PreferenceRecord): PreferenceRecord[] => {
  // A save whose answer holds no readable record leaves the list as it was.
  if (!saved) return records;
  const isKnown = records.some(({ key }) => key === saved.key);
  return isKnown ? records.map((one) => (one.key === saved.key ? saved : one)) : [...records, saved];
};

const domain = createDomain<UserPreferencesState>({
  key: 'userPreferences',
  initialState: { fetching: false, data: [], submitting: false, error: false, success: null },
  effects: [
    every(fetch, outcome(fetchPreferences, fetchSuccess, fetchFailure)),
    every(
      setPreferences,
      outcome(savePreference, setPreferencesSuccess, (error) => setPreferencesFailure({ error })),
    ),
  ],
  reducer: (builder) => {
    builder
      .addCase(fetch, (state) => ({ ...state, fetching: true, error: false, success: null }))
      .addCase(fetchSuccess, (state, { payload }) => ({ ...state, fetching: false, data: payload }))
      .addCase(fetchFailure, (state, { payload }) => ({ ...state, fetching: false, error: payload || true }));
    addSubmissionCases(builder, {
      submit: setPreferences.type,
      submitSuccess: setPreferencesSuccess.type,
      submitFailure: setPreferencesFailure.type,
    });
    // This stands apart from the submission cases because they know nothing of `data`. Redux
    // Toolkit runs matchers after the case of the same action, so `state` already has that case's
    // changes. One record is sent per save, hence `payload[0]`.
    builder.addMatcher(setPreferencesSuccess.match, (state, { payload }) => ({
      ...state,
      data: withRecord(state.data, payload[0]),
    }));
  },
});

/** The wishes of this device, read anew at each display as soon as the service knows the device. */
export function useUserPreferences() {
  const state = domain.useSlice();
  const operations = useOperations({ fetch, setPreferences });
  const { isAuthenticated, isUnknown, retry } = useIsAuthenticated();
  domain.useRequest(
    ({ fetching }) => {
      // While a read is under way no second one is started.
      if (isAuthenticated && !fetching) operations.fetch();
    },
    [isAuthenticated],
  );
  if (isAuthenticated) return { ...state, ...operations };
  // Before authentication there is no list to wait for, so `fetching` and `error` describe the
  // check of the device, and `fetch` repeats that check rather than the read.
  return { ...state, fetching: !isUnknown, error: isUnknown, ...operations, fetch: retry };
}

/** @public */
export const UserPreferences = renderProp(useUserPreferences);
