import { useFocusEffect } from '@react-navigation/native';
import { createAction, type UnknownAction } from '@reduxjs/toolkit';
import { useCallback, useMemo } from 'react';
import { useDispatch, useStore } from 'react-redux';
import { put } from 'redux-saga/effects';
import type { PickedFile } from '../../../platform/device/filePicker';
import { discardFiles } from '../../../platform/device/pickedFiles';
import { isUnanswered } from '../../../platform/faults';
import { useAskedOnReconnect } from '../../../platform/network/onReconnect';
import { list } from '../../../platform/read';
import { every, generateKey, type Keyed, outcome, type StoreState } from '../../../platform/store';
import { createUserDomain, expectYes } from '../../shell/domain';
import { failureText } from '../failureText';
import { type ClaimId, submitSuccess as claimSaved } from '../userClaimLodge';
import { api, type Removal, type Upload } from './api';
import { type ClaimRequirement, requirementOf } from './requirement';
import { readHeld, sendFiles } from './sendFiles';

export type { ClaimRequirement };

type ClaimDocuments = {
  fetching?: boolean;
  data?: ClaimRequirement[];
  /** Why the last reading failed. */
  error?: string;
  uploading?: boolean;
  /** Why the last upload for the claim as a whole failed. */
  uploadError?: string;
  uploadingSuccess?: string;
};
type State = Record<string, ClaimDocuments>;
type OfRequirement<More = object> = { key: string; documentId: ClaimRequirement['id'] } & More;

const action = <P extends { key: string }>(step: string) => createAction<P>(`app/UserClaimDocuments/${step}`);
/** What has arrived, and its addresses at the insurer. */
type Sent = { data: string[]; files: PickedFile[] };
type Failed = { error: string };

export const fetch = action<{ key: string; claimId: ClaimId }>('FETCH');
const fetchSuccess = action<{ key: string; data: ClaimRequirement[] }>('FETCH_SUCCESS');
const fetchFailure = action<{ key: string } & Failed>('FETCH_FAILURE');
export const submit = action<Keyed<Upload>>('SUBMIT');
const submitSuccess = action<OfRequirement<Sent>>('SUBMIT_SUCCESS');
const submitFailure = action<OfRequirement<Failed>>('SUBMIT_FAILURE');
const upload = action<Keyed<Upload>>('UPLOAD');
export const uploadSuccess = action<OfRequirement<Sent>>('UPLOAD_SUCCESS');
export const uploadFailure = action<{ key: string; isRefusal: boolean } & Failed>('UPLOAD_FAILURE');
export const remove = action<Keyed<Removal>>('REMOVE');
const removeSuccess = action<OfRequirement>('REMOVE_SUCCESS');
const removeFailure = action<OfRequirement<Failed>>('REMOVE_FAILURE');

/** Does the work of an action, whose payload also tells what its outcome belongs to. */
const answering = <P, R>(
  work: (payload: P) => Promise<R>,
  success: (payload: P, result: R) => UnknownAction,
  failure: (payload: P, error: unknown) => UnknownAction,
) =>
  function* handler(payload: P) {
    yield* outcome(
      work,
      (result) => success(payload, result),
      (error) => failure(payload, error),
    )(payload);
  };

const noAnswer = 'Something went wrong.';
const uploadFailed = 'Something went wrong. Please Try Again';
const uploadDone = 'File(s) uploaded successfully';

const fetchSaga = answering(
  async (of: { key: string; claimId: ClaimId }) => list(expectYes(await api.fetch(of)).data, requirementOf),
  ({ key }, data) => fetchSuccess({ key, data }),
  ({ key }, error) => fetchFailure({ key, error: failureText(error, noAnswer) }),
);

const submitSaga = answering(
  sendFiles,
  ({ key, documentId, documents: files }: Keyed<Upload>, data) => submitSuccess({ key, documentId, data, files }),
  ({ key, documentId }, error) => submitFailure({ key, documentId, error: failureText(error, noAnswer) }),
);
const uploadSaga = answering(
  sendFiles,
  ({ key, documentId, documents: files }: Keyed<Upload>, data) => uploadSuccess({ key, documentId, data, files }),
  ({ key }, error) => uploadFailure({ key, error: failureText(error, uploadFailed), isRefusal: !isUnanswered(error) }),
);

/** Without an answer the papers may be gone all the same. */
async function removeNow(of: Keyed<Removal>) {
  try {
    expectYes(await api.remove(of));
  } catch (error) {
    const isGone = isUnanswered(error) && (await readHeld(of))?.length === 0;
    if (!isGone) throw error;
  }
}

const removeSaga = answering(
  removeNow,
  ({ key, documentId }) => removeSuccess({ key, documentId }),
  ({ key, documentId }, error) => removeFailure({ key, documentId, error: failureText(error, noAnswer) }),
);

const changeEntry = (state: State, key: string, more: ClaimDocuments): State => ({
  ...state,
  [key]: { ...state[key], ...more },
});

/** Changes one requirement; nothing when the claim's list isn't there. */
function changeOne(
  state: State,
  { key, documentId }: OfRequirement,
  more: Partial<ClaimRequirement> | ((one: ClaimRequirement) => Partial<ClaimRequirement>),
): State {
  const data = state[key]?.data?.map((one) =>
    String(one.id) === String(documentId) ? { ...one, ...(typeof more === 'function' ? more(one) : more) } : one,
  );
  return data ? changeEntry(state, key, { data }) : state;
}

const withMore = (addresses: string[]) => (one: ClaimRequirement) => ({
  documents: [...new Set([...one.documents, ...addresses])],
});

/** The list as it was read, with what is under way for it. */
const stillGoingOn = (data: ClaimRequirement[], old: ClaimRequirement[] = []) =>
  data.map((one) => {
    const { submitting, removing } = old.find(({ id }) => id === one.id) ?? {};
    return { ...one, submitting, removing };
  });

/** A change of the riders changes the papers that a claim needs. */
function* readAnew({ data }: { data: { claimId?: ClaimId } | null }) {
  const claimId = data?.claimId;
  if (claimId !== undefined) yield put(fetch({ key: generateKey({ claimId }), claimId }));
}

/** What the insurer asks for, claim by claim, with the uploads for it. */
export const userClaimDocuments = createUserDomain<State>({
  key: 'userClaimDocuments',
  initialState: {},
  effects: [
    every(fetch, fetchSaga),
    every(submit, submitSaga),
    every(upload, uploadSaga),
    // The files are deleted only now: if the session ends during an upload, the page still offers to send them.
    every(submitSuccess, ({ files }: Sent) => discardFiles(files)),
    every(uploadSuccess, ({ files }: Sent) => discardFiles(files)),
    every(remove, removeSaga),
    every(claimSaved, readAnew),
  ],
  reducer: (builder) =>
    builder
      // An upload may be under way meanwhile.
      .addCase(fetch, (state, { payload }) => changeEntry(state, payload.key, { fetching: true, error: '' }))
      .addCase(fetchSuccess, (state, { payload: { key, data } }) =>
        changeEntry(state, key, { data: stillGoingOn(data, state[key]?.data), fetching: false }),
      )
      .addCase(fetchFailure, (state, { payload: { key, error } }) =>
        changeEntry(state, key, { fetching: false, error }),
      )
      .addCase(submit, (state, { payload }) =>
        changeOne(state, payload, { submitting: true, success: false, error: false }),
      )
      .addCase(submitSuccess, (state, { payload }) =>
        changeOne(state, payload, (one) => ({
          ...withMore(payload.data)(one),
          submitting: false,
          success: true,
          error: false,
        })),
      )
      .addCase(submitFailure, (state, { payload }) =>
        changeOne(state, payload, { submitting: false, error: payload.error }),
      )
      .addCase(upload, (state, { payload }) => changeEntry(state, payload.key, { uploading: true, uploadError: '' }))
      .addCase(uploadSuccess, (state, { payload }) =>
        changeEntry(changeOne(state, payload, withMore(payload.data)), payload.key, {
          uploading: false,
          uploadingSuccess: uploadDone,
        }),
      )
      .addCase(uploadFailure, (state, { payload: { key, error } }) =>
        changeEntry(state, key, { uploading: false, uploadError: error }),
      )
      .addCase(remove, (state, { payload }) => changeOne(state, payload, { removing: true }))
      .addCase(removeSuccess, (state, { payload }) =>
        changeOne(state, payload, { removing: false, documents: [], removed: true, success: false, error: false }),
      )
      .addCase(removeFailure, (state, { payload }) =>
        changeOne(state, payload, { removing: false, error: payload.error }),
      ),
});
export const selectUserClaimDocumentsKey = (key: string) => (state: StoreState) =>
  userClaimDocuments.select(state)[key];

/** The last upload for a requirement. */
export const selectUpload = (
  state: StoreState,
  { claimId, documentId }: { claimId: ClaimId; documentId?: ClaimRequirement['id'] },
) => {
  const asked = userClaimDocuments.select(state)[generateKey({ claimId })]?.data?.find(({ id }) => id === documentId);
  return { submitting: asked?.submitting ?? false, success: asked?.success ?? false, error: asked?.error ?? false };
};
/** The last upload for a claim as a whole. */
export const selectClaimUpload = (state: StoreState, claimId: ClaimId) => {
  const {
    uploading = false,
    uploadingSuccess = null,
    uploadError,
  } = userClaimDocuments.select(state)[generateKey({ claimId })] ?? {};
  return { submitting: uploading, success: uploadingSuccess, error: uploadError || (false as const) };
};

type Params = { claimId?: ClaimId };

/** A claim's requirements, read when a screen shows them and there are none yet, and what can be done for them. */
export function useUserClaimDocuments({ claimId }: Params) {
  const key = generateKey({ claimId });
  const entry: ClaimDocuments | undefined = userClaimDocuments.useSlice()[key];
  const dispatch = useDispatch();
  const store = useStore<StoreState>();
  const reload = useCallback(() => {
    if (claimId !== undefined) dispatch(fetch({ key, claimId }));
  }, [key, claimId, dispatch]);
  useFocusEffect(
    useCallback(() => {
      const now = selectUserClaimDocumentsKey(key)(store.getState());
      if (!now?.data && !now?.fetching) reload();
    }, [key, reload, store]),
  );
  useAskedOnReconnect(Boolean(entry?.error) && !entry?.data, reload);
  const operations = useMemo(
    () => ({
      submit: (payload: Upload) => dispatch(submit({ ...payload, key })),
      upload: (payload: Upload) => dispatch(upload({ ...payload, key })),
      remove: (payload: Removal) => dispatch(remove({ ...payload, key })),
    }),
    [key, dispatch],
  );
  return { ...entry, ...operations, reload };
}
