/*
 * Loads the premium account of one policy and offers it as a hook and as a render-prop component.
 * The server's names are replaced by a table, then `adjust` works out what is payable from premium
 * and credit. The answer holds a list, of which the first record is kept.
 */
import { renderProp } from '../../../platform/store';
import { createUserEntries, expectYes } from '../../shell/domain';
import { request } from '../../shell/request';
import { transformResponse } from '../../shell/transformResponse';
import { readAmount, readCredit } from '../amounts';

/** The state of a policy's premium account. An amount that can't be read is absent. */
export type PremiumDetailRecord = {
  noOfInstalmentDue?: string | number;
  premiumDueDate?: string;
  grossPremium?: string | number;
  lessCreditBalance?: string | number;
  amountPayable?: string;
};

/**
 * The rows get their final form in `api.fetch`; the status is left for `load` to check.
 */
type Answer = { status?: string; policy: PremiumDetailRecord[] };
type Params = { nphCode?: string; policyId?: string; appType: 'C' | 'T' };

// The server leaves out the first letter of "remaining".
const fieldNames = {
  status: 'status',
  policy: 'policy',
  emaining_term: 'noOfInstalmentDue',
  np2_nextduedat: 'premiumDueDate',
  grossprem: 'grossPremium',
  np1_creditbalance: 'lessCreditBalance',
  np2_totpremium: 'amountPayable',
  nextdue_year: 'nextDueYear',
  premium: 'premium',
  nextdue_month: 'nextDueMonth',
  proposal_no: 'proposalNo',
  cst_descr: 'configurationStatus',
  cst_statuscd: 'configurationStatusCode',
  p_totescprem: 'totalPremium',
  cmo_mode: 'productMode',
  ppr_prodcd: 'productCode',
};

/** The amount payable is worked out here: the server's own may lack the credit. */
function adjust(record: PremiumDetailRecord): PremiumDetailRecord {
  // The count of instalments never shows below zero: -2 becomes "0", while one that can't be read
  // as a number fails the comparison and stays as it came.
  const { noOfInstalmentDue, grossPremium, lessCreditBalance } = record;
  // A premium of 900 with a credit of 150 gives "750". If either can't be read, the difference is
  // NaN and the amount is left out, so that "NaN" never reaches the screen.
  const payable = readAmount(grossPremium) - readCredit(lessCreditBalance);
  return {
    ...record,
    lessCreditBalance: (lessCreditBalance as unknown) === -1 ? 0 : lessCreditBalance,
    amountPayable: Number.isNaN(payable) ? undefined : String(payable),
    noOfInstalmentDue: Number(noOfInstalmentDue) <= 0 ? '0' : noOfInstalmentDue,
  };
}

export const api = {
  // An answer without a list of policies throws at `map`, which `load` turns into its general
  // error.
  async fetch({ nphCode, policyId, appType }: Params): Promise<Answer> {
    const answer = await request({ url: `/public/client/${nphCode}/policy/${policyId}/${appType}/premium` });
    const { policy, ...rest } = transformResponse<Answer>(answer, fieldNames);
    return { ...rest, policy: policy.map(adjust) };
  },
};

export const userPremiumDetail = createUserEntries<Params, PremiumDetailRecord | undefined>({
  name: 'UserPremiumDetail',
  empty: undefined,
  load: async (params) => {
    try {
      // An empty list gives undefined, the same as the empty entry. The check is inside the `try`,
      // so a refusal ends in the same text as a failed request.
      return expectYes(await api.fetch(params)).policy[0];
    } catch {
      throw 'Something went wrong!';
    }
  },
});

/** The premium account of a policy, requested once in a session. */
export const useUserPremiumDetail = ({ nphCode, policyId, appType }: Params) =>
  userPremiumDetail.useEntry(nphCode ? { nphCode, policyId, appType } : null);

export const UserPremiumDetail = renderProp(useUserPremiumDetail);
