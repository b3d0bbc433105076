/*
 * Turns the server's answer about what is due into groups of payment items, and the customer's
 * choice back into the flat lines that are stored as an order. Loading passes each row through a
 * rename and a conversion of its amounts; submitting flattens the groups again; the report of a
 * gateway's result goes out as it is. No state is kept and no failure is caught here, so a refusal
 * or a failed request reaches the caller.
 */
import type { CurrentUser } from '../../account/authentication';
import { config } from '../../shell/config';
import { type AppType, familyLetter } from '../../shell/preferences';
import { type ApiEnvelope, request } from '../../shell/request';
import { transformResponse } from '../../shell/transformResponse';
import { readAmount, readCredit } from '../amounts';
import type { PayableEntry, PaymentGroup, PaymentItem, PaymentOrder, PaymentReport, PaymentType } from './types';

// The server leaves out the first letter of "remaining".
const fieldNames = {
  emaining_term: 'remainingTerm',
  np2_nextduedat: 'dueDate',
  nextdue_year: 'nextDueYear',
  nextdue_month: 'nextDueMonth',
  proposal_no: 'policyNumber',
  np1_creditbalance: 'creditBalance',
  premium: 'premium',
  np2_totpremium: 'totalPremium',
  p_totescprem: 'escPremium',
  plans: 'plans',
  cst_statuscd: 'status',
  cst_descr: 'description',
  np1_paymentmet: 'paymentMethod',
  cmo_mode: 'cmoMode',
  np2_approved: 'isApproved',
  title: 'title',
  ppr_prodcd: 'product',
  fap: 'minimumFAP',
};

type Row = Record<string, unknown>;

/**
 * The converted amounts come after the spread because they must replace the raw ones. Every policy
 * starts selected and without extras; after a reload the reducer puts the customer's earlier
 * choices back by policy number.
 */
function toPaymentItem(row: Row): PaymentItem {
  const item = transformResponse<PaymentItem & Row>(row, fieldNames);
  return {
    ...item,
    totalPremium: readAmount(item.totalPremium),
    creditBalance: readCredit(item.creditBalance),
    premium: readAmount(item.premium),
    escPremium: readAmount(item.escPremium),
    minimumFAP: readAmount(item.minimumFAP),
    duplicateDocsCharges: readAmount(row.duplicateDocsCharges ?? config.DUPLICATE_DOCS_AMOUNT),
    isSelected: true,
    fapAmount: 0,
    duplicateDocsAmount: 0,
  };
}

/**
 * This order is also the order of the groups, which the payment's actions address by index.
 */
const scenarios = ['1', '2', '3', '4', '5', '6'];

export function toPaymentGroups(answer: Row): PaymentGroup[] {
  // Only a refusal carries a status; it must not read as "nothing to pay".
  if (answer.status === 'N') throw answer;
  // A missing count becomes NaN, which is not above 0, so that scenario is skipped.
  return scenarios
    .filter((scenario) => Number(answer[`Scenario${scenario}Count`]) > 0)
    .map((scenario) => {
      const rows = answer[`Scenario${scenario}`] as Row[] | undefined;
      // A count of 2 without rows throws, so the load fails instead of showing less than is due.
      if (!rows?.length) throw new Error(`Scenario ${scenario} has no policies`);
      return {
        description: String(answer[`scenario${scenario}Txt`] ?? ''),
        data: rows.map(toPaymentItem),
        scenario,
        title: rows[0]?.title as string | undefined,
      };
    });
}

export const fetch = async ({ type, nphCode }: { type: AppType; nphCode: string }) =>
  toPaymentGroups(await request<Row>({ url: `/public/client/${nphCode}/${familyLetter(type)}/nphcode` }));

export type Submission = Pick<PayableEntry, 'data' | 'grandSum' | 'fapGross' | 'duplicationGross'> & {
  paymentType: PaymentType;
  currentUser: Partial<CurrentUser>;
};

/** One line for each selected policy; every line repeats the totals of the whole payment. */
export function toPayOnlineItems(payment: Submission, ipAddress: string) {
  const { data = [], paymentType, currentUser, grandSum, fapGross = 0, duplicationGross = 0 } = payment;
  // Two selected policies in one group and one in another give three lines; the group lives on
  // only as each line's scenario.
  return data.flatMap((group) =>
    group.data
      .filter((item) => item.isSelected)
      .map((item) => ({
        alteration: '',
        alterationGross: '',
        task: '',
        teeEncrypt: '',
        proposalNo: item.policyNumber,
        fap: item.fapAmount,
        breakAmount: item.totalPremium,
        scenario: group.scenario,
        paymentType,
        ipAddress,
        cardHolerRelation: 'Self',
        fullName: currentUser.name,
        cardHolerName: currentUser.name,
        email: currentUser.email,
        duplication: item.duplicateDocsAmount,
        fapGross,
        duplicationGross,
        grossAmount: grandSum,
      })),
  );
}

export const submit = (payment: Submission, ipAddress: string) =>
  request<Omit<PaymentOrder, 'key'>>({
    url: '/public/client/store/payonline/payment',
    method: 'POST',
    body: { data: toPayOnlineItems(payment, ipAddress) },
  });

/**
 * An answer that arrives is not yet a success: paySaga accepts only status Y.
 */
export const pay = (report: PaymentReport) =>
  request<ApiEnvelope>({ url: '/public/client/response/payonline/payment', method: 'POST', body: report });
