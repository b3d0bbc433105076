import { list, number, record, text, texts } from '../../../platform/read';
import { createRecord } from '../../../platform/store';
import { config } from '../../shell/config';
import { storageKey } from '../../shell/domain';
import { LocalStorage } from '../../shell/localStorage';
import { request } from '../../shell/request';

const fields = {
  branchContact: 'branchContact',
  branchCall: 'branchCall',
  branchFax: 'branchFax',
  locationCity: 'locationCity',
};

/** One office of the insurer, under the server's names. */
export type OfficeBranch = Partial<Record<keyof typeof fields, string>> & {
  branchId: string;
  branchName: string;
  branchAddress: string;
  /** 0 where the position isn't known. */
  branchLat: number;
  branchLong: number;
};

function readBranch(value: unknown): OfficeBranch | undefined {
  const row = record(value);
  const branchId = text(row.branchId);
  if (!branchId) return;
  return {
    ...texts(row, fields),
    branchId,
    branchName: text(row.branchName) ?? '',
    branchAddress: text(row.branchAddress) ?? '',
    branchLat: number(row.branchLat) ?? 0,
    branchLong: number(row.branchLong) ?? 0,
  };
}

export const LOCAL_STORAGE_KEY = storageKey('Branches');

export const branches = createRecord<OfficeBranch[]>({
  name: 'Branches',
  empty: [],
  load: async () => {
    const answer = record(await request({ url: '/public/branches' }));
    return Array.isArray(answer.branches) ? list(answer.branches, readBranch) : null;
  },
  copy: {
    async read() {
      const data = list(record(await LocalStorage.getItem(LOCAL_STORAGE_KEY)).data, readBranch);
      return data.length ? data : null;
    },
    write: (data) => LocalStorage.merge(LOCAL_STORAGE_KEY, { data }),
  },
});
export const useBranches = () => branches.useRecord();
const { HEAD_OFFICE_NAME, ADDRESS, HEAD_OFFICE_LAT, HEAD_OFFICE_LONG } = config;

/** The head office in the form of a branch, with the phone numbers of a family. */
export const headOffice = (branchContact: string, branchCall: string): OfficeBranch => ({
  branchId: '1',
  branchName: HEAD_OFFICE_NAME,
  branchContact,
  branchCall,
  branchAddress: ADDRESS,
  branchLat: HEAD_OFFICE_LAT,
  branchLong: HEAD_OFFICE_LONG,
});
