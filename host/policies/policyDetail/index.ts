/*
 * Loads the detail of one policy and keeps it until a payment may have changed it. The hook asks
 * for an entry by policy and customer code; the request's answer has its status checked, and then
 * its fields are picked by a table of server names. Lists that come as comma-separated texts are
 * split into rows. The types of the record are derived from that same table.
 */
import { type Fields, record, texts } from '../../../platform/read';
import { createUserEntries, expectYes } from '../../shell/domain';
import { request } from '../../shell/request';
import { paymentEnds } from '../payment/ended';

export type Benefit = { sumAssured: string; mainPlan?: string; term?: string; premium?: string };
export type Nominee = { number: number; name: string; relationship?: string };

/**
 * Our names on the left, the server's on the right, spelled as it spells them. A field added to a
 * group here is part of the record's type and is read without further code; a new group also needs
 * a line in the type and in `toPolicyDetail`.
 */
const fields = {
  policyDetails: {
    status: 'OUTPDPLANSTATUS',
    indexation: 'OUTNP1INDEX',
    grossPremium: 'OUTGROSSREMIUM',
    mode: 'OUTPDMODEPREMIUM',
  },
  agentDetails: {
    name: 'OUTADAGENTNAME',
    phone: 'OUTADCELL',
    branchAddress: 'OUTADBRANCH',
    agentStatus: 'OUTAGENTSTAT',
  },
  premiumDetail: {
    duePremium: 'OUTERDUEPREM',
    requirement: 'OUTERREQUIREMENT',
    jointFullName: 'OUTJOINTLIFEFULLNAM',
    code: 'OUTPCLLOCATCODE',
  },
  personalDetails: {
    name: 'OUTPDNAME',
    address: 'OUTPDADDRESS',
    contactLocal: 'OUTPDTELRES',
    contactMobile: 'OUTPDCELL',
    inflationProtectionBenefit: 'OUTPDINFLATIONPROTBENEFT',
  },
};
type Group<G extends keyof typeof fields> = Partial<Record<keyof (typeof fields)[G], string>>;

export type PolicyDetailRecord = {
  policyDetails: Group<'policyDetails'> & { product?: string };
  agentDetails: Group<'agentDetails'>;
  premiumDetail: Group<'premiumDetail'>;
  personalDetails: Group<'personalDetails'>;
  /**
   * Undefined if there are no sums assured in the answer; empty if a list can't be read.
   */
  benefits?: Benefit[];
  nominees?: Nominee[];
};

/** "Zahra - Daughter,Omar - Husband" as rows. */
function readNominees(details: unknown): Nominee[] | undefined {
  // Only an absent field gives undefined. Null falls through to the next line and gives an empty
  // list.
  if (details === undefined) return;
  if (typeof details !== 'string') return [];
  return details.split(',').map((piece, index) => {
    // "Zahra" alone gives a name without a relationship.
    const [name = '', relationship] = piece.split(' - ');
    return { number: index + 1, name, relationship };
  });
}

/** One benefit for each sum assured; the other lists stand in the same order. */
function readBenefits(policy: Fields): Benefit[] | undefined {
  const { OUTRIDERSSUMASSURED, OUTRIDERSNAME, OUTRIDERSTERM, OUTRIDERSPREMIUM } = policy;
  if (OUTRIDERSSUMASSURED === undefined) return;
  const columns = [OUTRIDERSSUMASSURED, OUTRIDERSNAME, OUTRIDERSTERM, OUTRIDERSPREMIUM];
  // A row takes its values from the same position in all four lists, so one list that is no text
  // makes the others useless.
  if (!columns.every((column) => typeof column === 'string')) return [];
  const [sums = [], plans = [], terms = [], premiums = []] = columns.map((column) => column.split(','));
  // There are as many rows as sums: "500,700" with the single plan "Life" gives a second row
  // without a plan.
  return sums.map((sumAssured, at) => ({ sumAssured, mainPlan: plans[at], term: terms[at], premium: premiums[at] }));
}

export function toPolicyDetail(answer: Fields): PolicyDetailRecord {
  const policy = record(answer.policy);
  // Read ahead of the record, as the product shown with the policy is the main plan of the first
  // benefit.
  const benefits = readBenefits(policy);
  return {
    policyDetails: { ...texts(policy, fields.policyDetails), product: benefits?.[0]?.mainPlan },
    agentDetails: texts(policy, fields.agentDetails),
    premiumDetail: texts(policy, fields.premiumDetail),
    personalDetails: texts(policy, fields.personalDetails),
    benefits,
    nominees: readNominees(policy.OUTERNOMINEENAMERELATION),
  };
}

type Params = { policyId?: string; nphCode?: string };

const api = {
  async fetch({ nphCode, policyId }: Params): Promise<PolicyDetailRecord> {
    const answer = record(await request({ url: `/public/client/${nphCode}/policy/${policyId}/data` }));
    // The status is checked before anything is read, so that a refusal becomes an error and not a
    // record without values.
    return toPolicyDetail(expectYes(answer, 'Data Not Found'));
  },
};

const userPolicyDetail = createUserEntries<Params, PolicyDetailRecord | undefined>({
  name: 'UserPolicyDetail',
  empty: undefined,
  // A payment may have changed it.
  endsOn: paymentEnds,
  refills: true,
  renews: true,
  load: api.fetch,
});

/** The detail of a policy. */
export function useUserPolicyDetail({ policyId, nphCode }: Params) {
  // Null asks for nothing. A missing `policyId` alone leaves the entry as it is; a missing
  // `nphCode` is turned into an error below, without a `reload`, since trying again could not
  // help.
  const entry = userPolicyDetail.useEntry(policyId && nphCode ? { policyId, nphCode } : null);
  // The insurer's record of some customers lacks the code by which details are asked for, at every try.
  return nphCode ? entry : { ...entry, error: true, reload: undefined };
}
