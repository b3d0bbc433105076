import { list, record, texts } from '../../../platform/read';
import type { DomainEntry } from '../../../platform/store';
import { createUserEntries, expectYes } from '../../shell/domain';
import { type AppType, familyLetter } from '../../shell/preferences';
import { request } from '../../shell/request';
import { paymentEnds } from '../payment/ended';

const fields = {
  policyNumber: 'policy_number',
  policyStatus: 'policystatus',
  productName: 'productname',
  productCode: 'productcode',
  fullName: 'fullname',
  clientId: 'nph_code',
  nphTitle: 'nph_title',
  cnic: 'cnic2',
  dob: 'date_of_birth',
  email: 'email_address',
  mobile: 'mobile_number',
  phone1: 'telephone1',
  telephone2: 'telephone2',
  branchCode: 'branchcode',
  pagerNo: 'pagerno',
  // Voucher numbers for a payment at any bank.
  kp_reference: 'kp_reference',
  onelink_reference: 'onelink_reference',
  image: 'image',
};

export type UserPolicy = Partial<Record<keyof typeof fields, string>> & {
  policyNumber: string;
  /** On the first policy of the list only. */
  taxStatus?: 'Filer' | 'Non Filer';
};

function readPolicy(row: unknown): UserPolicy | undefined {
  const { policyNumber, ...policy } = texts(record(row), fields);
  return policyNumber ? { ...policy, policyNumber } : undefined;
}

type Params = { cnic?: string; type?: AppType };

const refusal = 'No Policy(s) Found';

const api = {
  async fetch({ cnic, type }: Params): Promise<UserPolicy[]> {
    const answer = record(await request({ url: `/public/client/${cnic}/${familyLetter(type)}/policy` }));
    const [first, ...others] = list(expectYes(answer, refusal).policy, readPolicy);
    if (!first) throw refusal;
    return [{ ...first, taxStatus: answer.tax === 'Y' ? 'Filer' : 'Non Filer' }, ...others];
  },
};

const none: DomainEntry<UserPolicy[]> = { fetching: false, data: [], error: '' };

const userPolicies = createUserEntries<Params, UserPolicy[]>({
  name: 'UserPolicies',
  empty: [],
  initialState: { conventional: none, islamic: none },
  keyOf: ({ type = '' }) => type,
  isNeeded: (entry) => !entry?.data.length,
  // A payment may have changed it.
  endsOn: paymentEnds,
  refills: true,
  renews: true,
  load: api.fetch,
});

/** The customer's policies of a family; requested when there are none yet, then shared by all screens. */
export function useUserPolicies({ cnic, type }: Params): DomainEntry<UserPolicy[]> & { reload?: () => void } {
  const entry = userPolicies.useEntry(cnic && type ? { cnic, type } : null);
  // The insurer's record of some customers lacks the number by which policies are asked for, at every try.
  return cnic ? entry : { ...entry, error: true, reload: undefined };
}
