/*
 * Loads the detail of one policy and offers it as a hook and as a render-prop component. The
 * answer is first copied into a nested record by a table of paths; then the texts that hold
 * comma-separated lists are split into rows of benefits and nominees. The status is checked last,
 * on the finished record, so reading must cope with an answer that has no such lists. Results are
 * kept as entries by policy and customer code.
 */
import { renderProp } from '../../../platform/store';
import { createUserEntries, expectYes } from '../../shell/domain';
import { request } from '../../shell/request';
import { transformResponse } from '../../shell/transformResponse';

type Value = string | number | null;
export type Benefit = { sumAssured: string; mainPlan?: string; term?: string; premium?: string };
export type Nominee = { number: number; name: string; relationship?: string };

export type PolicyDetailRecord = {
  status?: string;
  branchAddress?: Value;
  policyDetails: Partial<Record<'status' | 'indexation' | 'grossPremium' | 'mode' | 'product', Value>>;
  agentDetails: Partial<Record<'name' | 'phone' | 'branchAddress' | 'agentStatus', Value>>;
  premiumDetail: Partial<Record<'duePremium' | 'requirement' | 'jointFullName' | 'code', Value>>;
  personalDetails?: Partial<
    Record<'name' | 'address' | 'contactLocal' | 'contactMobile' | 'inflationProtectionBenefit', Value>
  >;
  /**
   * Undefined when the answer has no sums assured, empty when the lists came in a form that can't
   * be read.
   */
  benefits?: Benefit[];
  nominees?: Nominee[];
};

/**
 * Paths in the answer on the left, paths in the record on the right. The left side must match the
 * server's spelling, odd as it is. What goes to `benefits` and `nominee` is still raw text there,
 * which `toPolicyDetail` turns into rows.
 */
const fieldNames = {
  status: 'status',
  brAddress: 'branchAddress',
  'policy.OUTPDPLANSTATUS': 'policyDetails.status',
  'policy.OUTNP1INDEX': 'policyDetails.indexation',
  'policy.OUTGROSSREMIUM': 'policyDetails.grossPremium',
  'policy.OUTPDMODEPREMIUM': 'policyDetails.mode',
  'policy.OUTPDNAME': 'personalDetails.name',
  'policy.OUTPDADDRESS': 'personalDetails.address',
  'policy.OUTPDTELRES': 'personalDetails.contactLocal',
  'policy.OUTPDCELL': 'personalDetails.contactMobile',
  'policy.OUTPDINFLATIONPROTBENEFT': 'personalDetails.inflationProtectionBenefit',
  'policy.OUTRIDERSSUMASSURED': 'benefits.sumAssured',
  'policy.OUTRIDERSTERM': 'benefits.term',
  'policy.OUTRIDERSPREMIUM': 'benefits.premium',
  'policy.OUTRIDERSNAME': 'benefits.plans',
  'policy.OUTERNOMINEENAMERELATION': 'nominee.details',
  'policy.OUTADAGENTNAME': 'agentDetails.name',
  'policy.OUTADCELL': 'agentDetails.phone',
  'policy.OUTADBRANCH': 'agentDetails.branchAddress',
  'policy.OUTAGENTSTAT': 'agentDetails.agentStatus',
  'policy.OUTERDUEPREM': 'premiumDetail.duePremium',
  'policy.OUTERREQUIREMENT': 'premiumDetail.requirement',
  'policy.OUTJOINTLIFEFULLNAM': 'premiumDetail.jointFullName',
  'policy.OUTPCLLOCATCODE': 'premiumDetail.code',
};

/**
 * An empty text is not missing: split at commas it gives one row with an empty name.
 */
const isMissing = (value: unknown) => value === undefined || value === null;

/** "Zahra - Daughter,Omar - Husband" as rows. */
function readNominees(details: unknown): Nominee[] | undefined {
  if (isMissing(details)) return;
  if (typeof details !== 'string') return [];
  return details.split(',').map((piece, index) => {
    // A piece without " - " is all name, and its relationship stays undefined.
    const [name = '', relationship] = piece.split(' - ');
    return { number: index + 1, name, relationship };
  });
}

/** One benefit for each sum assured; the other lists stand in the same order. */
function readBenefits(lists: Record<string, unknown>): Benefit[] | undefined {
  if (isMissing(lists.sumAssured)) return;
  const columns = [lists.sumAssured, lists.plans, lists.term, lists.premium];
  // The columns belong together by position, so if one of them is no text, no rows are made at
  // all.
  if (!columns.every((column) => typeof column === 'string')) return [];
  const [sums = [], plans = [], terms = [], premiums = []] = columns.map((column) => column.split(','));
  // The sums decide how many rows there are. With sums "100,200" and terms "10", the second row
  // has no term; surplus entries in the other lists are dropped.
  return sums.map((sumAssured, at) => ({ sumAssured, mainPlan: plans[at], term: terms[at], premium: premiums[at] }));
}

/**
 * The record between copying and splitting, when the lists are still texts.
 */
type Copied = PolicyDetailRecord & { benefits: Record<string, unknown>; nominee: { details?: unknown } };

export function toPolicyDetail(answer: unknown): PolicyDetailRecord {
  const record = transformResponse<Copied>(answer, fieldNames, true);
  const benefits = readBenefits(record.benefits);
  // The spread has to come first, for the rows replace the raw lists under the same name. The
  // product is no field of the answer: it is the plan of the first benefit, or undefined without
  // one.
  return {
    ...record,
    nominees: readNominees(record.nominee.details),
    benefits,
    policyDetails: { ...record.policyDetails, product: benefits?.[0]?.mainPlan },
  };
}

/**
 * Either may still be unknown; the hook then passes null instead of parameters.
 */
type Params = { policyId?: string; nphCode?: string };

export const api = {
  fetch: async ({ nphCode, policyId }: Params) =>
    toPolicyDetail(await request({ url: `/public/client/${nphCode}/policy/${policyId}/data` })),
};

export const userPolicyDetail = createUserEntries<Params, PolicyDetailRecord | undefined>({
  name: 'UserPolicyDetail',
  empty: undefined,
  // Whatever goes wrong while asking or reading ends in one general text. The status check stands
  // outside that `catch`, so its own message is not overwritten.
  load: async (params) => {
    const record = await api.fetch(params).catch(() => {
      throw 'Something went wrong!';
    });
    return expectYes(record, 'Data Not Found');
  },
});

/** The detail of a policy, requested once in a session. */
export const useUserPolicyDetail = ({ policyId, nphCode }: Params) =>
  userPolicyDetail.useEntry(policyId && nphCode ? { policyId, nphCode } : null);

export const UserPolicyDetail = renderProp(useUserPolicyDetail);
