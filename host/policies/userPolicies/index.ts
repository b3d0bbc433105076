import { type DomainEntry, renderProp } from '../../../platform/store';
import { createUserEntries, expectYes } from '../../shell/domain';
import { type AppType, familyLetter } from '../../shell/preferences';
import { request } from '../../shell/request';
import { transformResponse } from '../../shell/transformResponse';

/** A policy as the app keeps it, with the server's values as they came. */
export type UserPolicy = {
  policyNumber: string;
  policyStatus?: string;
  productName?: string;
  productCode?: string;
  fullName?: string;
  clientId?: string;
  nphTitle?: string;
  cnic?: string;
  dob?: string;
  email?: string;
  mobile?: string;
  phone1?: string;
  telephone2?: string;
  branchCode?: string;
  pagerNo?: string;
  /** Voucher numbers for a payment at any bank. */
  kp_reference?: string;
  onelink_reference?: string;
  image?: string;
  /** On the first policy of the list only. */
  taxStatus?: 'Filer' | 'Non Filer';
};

type Params = { cnic?: string; type?: AppType };

const fieldNames = {
  policy: 'policy',
  branchcode: 'branchCode',
  cnic2: 'cnic',
  date_of_birth: 'dob',
  email_address: 'email',
  fullname: 'fullName',
  mobile_number: 'mobile',
  nph_code: 'clientId',
  nph_title: 'nphTitle',
  pagerno: 'pagerNo',
  policy_number: 'policyNumber',
  policystatus: 'policyStatus',
  productcode: 'productCode',
  productname: 'productName',
  telephone1: 'phone1',
};

const refusal = 'No Policy(s) Found';

export const api = {
  async fetch({ cnic, type }: Params) {
    const answer = transformResponse<{ status?: string; tax?: string; policy?: UserPolicy[] }>(
      await request({ url: `/public/client/${cnic}/${familyLetter(type)}/policy` }),
      fieldNames,
    );
    const [first, ...others] = answer.policy ?? [];
    if (!first) throw refusal;
    const taxStatus = answer.tax === 'Y' ? 'Filer' : 'Non Filer';
    return { ...answer, policy: [{ ...first, taxStatus } as UserPolicy, ...others] };
  },
};

const none: DomainEntry<UserPolicy[]> = { fetching: false, data: [], error: '' };

export const userPolicies = createUserEntries<Params, UserPolicy[]>({
  name: 'UserPolicies',
  empty: [],
  initialState: { conventional: none, islamic: none },
  keyOf: ({ type = '' }) => type,
  isNeeded: (entry) => !entry?.data.length,
  load: async (params) => expectYes(await api.fetch(params), refusal).policy,
});
export const selectUserPoliciesDomain = userPolicies.domain.select;

/** The customer's policies of a family; requested when there are none yet, then shared by all screens. */
export const useUserPolicies = ({ cnic, type }: Params) => userPolicies.useEntry(cnic && type ? { cnic, type } : null);

export const UserPolicies = renderProp(useUserPolicies);
