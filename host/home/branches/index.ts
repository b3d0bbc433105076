import { createRecord, renderProp } from '../../../platform/store';
import { config } from '../../shell/config';
import { storageKey } from '../../shell/domain';
import { LocalStorage } from '../../shell/localStorage';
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

type Stored = { data: OfficeBranch[] };

export const LOCAL_STORAGE_KEY = storageKey('Branches');

export const branches = createRecord<OfficeBranch[]>({
  name: 'Branches',
  empty: [],
  load: async () => {
    const answer = await request<{ branches?: OfficeBranch[] }>({ url: '/public/branches' });
    return Array.isArray(answer.branches) ? answer.branches : null;
  },
  copy: {
    read: async () => (await LocalStorage.getItem<Stored>(LOCAL_STORAGE_KEY))?.data,
    write: (data) => LocalStorage.merge<Stored>(LOCAL_STORAGE_KEY, { data }),
  },
});
export const selectBranchesDomain = branches.domain.select;
export const useBranches = () => branches.useRecord();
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
