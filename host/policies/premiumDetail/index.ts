import { list, record, text, texts } from '../../../platform/read';
import { createUserEntries, expectYes } from '../../shell/domain';
import { request } from '../../shell/request';
import { readAmount, readCredit } from '../amounts';
import { paymentEnds } from '../payment/ended';

/** The state of a policy's premium account. An amount that can't be read is absent. */
export type PremiumDetailRecord = {
  noOfInstalmentDue?: string;
  premiumDueDate?: string;
  grossPremium?: string;
  lessCreditBalance?: string;
  amountPayable?: string;
};

type Params = { nphCode?: string; policyId?: string; appType: 'C' | 'T' };

// The server leaves out the first letter of "remaining".
const fields = { noOfInstalmentDue: 'emaining_term', premiumDueDate: 'np2_nextduedat', grossPremium: 'grossprem' };

/** The amount payable is worked out here: the server's own may lack the credit. */
function readPremium(row: unknown): PremiumDetailRecord {
  const { np1_creditbalance: credit, ...answer } = record(row);
  const premium = texts(answer, fields);
  const payable = readAmount(premium.grossPremium) - readCredit(credit);
  return {
    ...premium,
    // Without a credit there is no row for it.
    lessCreditBalance: credit === -1 ? undefined : text(credit),
    amountPayable: Number.isNaN(payable) ? undefined : String(payable),
    noOfInstalmentDue: Number(premium.noOfInstalmentDue) <= 0 ? '0' : premium.noOfInstalmentDue,
  };
}

export const api = {
  async fetch({ nphCode, policyId, appType }: Params): Promise<PremiumDetailRecord | undefined> {
    const answer = record(await request({ url: `/public/client/${nphCode}/policy/${policyId}/${appType}/premium` }));
    return list(expectYes(answer, 'Something went wrong!').policy, readPremium)[0];
  },
};

const userPremiumDetail = createUserEntries<Params, PremiumDetailRecord | undefined>({
  name: 'UserPremiumDetail',
  empty: undefined,
  // A payment may have changed it.
  endsOn: paymentEnds,
  refills: true,
  renews: true,
  load: api.fetch,
});

/** The premium account of a policy. */
export const useUserPremiumDetail = ({ nphCode, policyId, appType }: Params) =>
  userPremiumDetail.useEntry(nphCode ? { nphCode, policyId, appType } : null);
