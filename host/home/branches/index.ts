import { createDomain, every, renderProp, useOperations } from '../../../platform/store';
import { config } from '../../shell/config';
import { cachedOutcome, fetchActions, storageKey } from '../../shell/domain';
import { LocalStorage, mergeStored } from '../../shell/localStorage';
import { request } from '../../shell/request';

/** One office of the insurer, under the server's names. */
export type OfficeBranch = {
  branchId: number | string;
  branchName: string;
  branchAddress: string;
  branchContact?: string;
  branchCall?: string;
  branchFax?: string;
  branchLat: number | string;
  branchLong: number | string;
  locationCity?: string;
};

type BranchList = { data: OfficeBranch[] };
type BranchesState = BranchList & { fetching: boolean; error: unknown };

export const LOCAL_STORAGE_KEY = storageKey('Branches');
export const { fetch, fetchSuccess, fetchFailure } = fetchActions<void, BranchList | null, { error: unknown }>(
  'Branches',
);

export const fetchSaga = cachedOutcome<void, BranchList>({
  fetchLocal: () => LocalStorage.getItem<BranchList>(LOCAL_STORAGE_KEY),
  fetch: async () => {
    const { branches } = await request<{ branches?: OfficeBranch[] }>({ url: '/public/branches' });
    return Array.isArray(branches) ? { data: branches } : null;
  },
  setLocal: (list) => mergeStored(LOCAL_STORAGE_KEY, list),
  success: fetchSuccess,
  failure: (error) => fetchFailure({ error }),
});

export const branches = createDomain<BranchesState>({
  key: 'branches',
  initialState: { fetching: false, data: [], error: '' },
  effects: [every(fetch.type, fetchSaga)],
  reducer: (builder) =>
    builder
      .addCase(fetch, () => ({ fetching: true, data: [], error: '' }))
      .addCase(fetchSuccess, (state, { payload }) => ({
        ...state,
        fetching: false,
        data: Array.isArray(payload?.data) ? payload.data : [],
      }))
      .addCase(fetchFailure, (state, { payload }) => ({ ...state, fetching: false, error: payload.error })),
});
export const selectBranchesDomain = branches.select;

export function useBranches() {
  const state = branches.useSlice();
  const operations = useOperations({ fetch });
  branches.useRequest(({ fetching, data }) => {
    if (!fetching && data.length === 0) operations.fetch();
  });
  return { ...state, ...operations };
}

export const Branches = renderProp(useBranches);

const { HEAD_OFFICE_NAME, ADDRESS, HEAD_OFFICE_LAT, HEAD_OFFICE_LONG } = config;

/** The head office in the form of a branch, with the phone numbers of a family. */
export const headOffice = (branchContact: string, branchCall: string): OfficeBranch => ({
  branchId: 1,
  branchName: HEAD_OFFICE_NAME,
  branchContact,
  branchCall,
  branchAddress: ADDRESS,
  branchLat: HEAD_OFFICE_LAT,
  branchLong: HEAD_OFFICE_LONG,
});
