/*
 * Supplies sample policies and proposals, tied to their holders by cnic and to the catalogue by
 * product code. Due dates are given as days from today and turned into calendar days when
 * samplePolicies is called, so an overdue policy is overdue whenever the samples are built. The
 * policy helper adds defaults to the few fields that an entry names. instalmentsDue later reads
 * the due day and the mode of a finished policy to work out how many payments are open; the due
 * day itself does not move on as time passes.
 */
import { addMonths, calendarDay } from '../dates';
import type { Letter } from './customers';

export type Mode = 'Monthly' | 'Quarterly' | 'Half Yearly' | 'Yearly';
/**
 * The step in months between two instalments. The keys are the mode texts themselves, space
 * included, so a renamed mode must change in both places or it will not compile.
 */
export const monthsOf: Record<Mode, number> = { Monthly: 1, Quarterly: 3, 'Half Yearly': 6, Yearly: 12 };

interface Rider {
  name: string;
  sum: number;
  term: number;
  premium: number;
}

export interface Shipment {
  number: string;
  document: string;
  daysAgo: number;
  status: string;
}

/**
 * The holder appears only as a cnic, which may belong to a customer or to somebody without an
 * account.
 */
export interface Policy {
  number: string;
  cnic: string;
  letter: Letter;
  /** Code in the product catalogue. */
  product: string;
  status: string;
  mode: Mode;
  /** One instalment, in whole rupees. */
  premium: number;
  /** Day of the oldest unpaid instalment. */
  nextDue: string;
  credit: number;
  /** Smallest additional payment into the fund; 0: takes none. */
  minimumTopUp: number;
  /** Its own charge for duplicate documents, instead of the usual one. */
  documentsCharge?: number;
  indexed: boolean;
  sum: number;
  term: number;
  riders: Rider[];
  nominees: string[];
  agent: boolean;
  vouchers: boolean;
  shipments: Shipment[];
  /** Its records are in the archive: the detail request finds nothing. */
  archived?: boolean;
}

/**
 * Stands apart from the policies: Nadia has a proposal and no policy, so a holder's proposals
 * cannot be reached through the policy list.
 */
export interface Proposal {
  cnic: string;
  letter: Letter;
  number: string;
  status: string;
  product: string;
}

/**
 * These three riders are shared objects: the policies that list them point to the same ones, even
 * across calls of samplePolicies. Treat them as read-only, and copy one before changing it.
 */
const accident: Rider = { name: 'Accidental Death', sum: 1_000_000, term: 15, premium: 1200 };
const illness: Rider = { name: 'Critical Illness', sum: 750_000, term: 10, premium: 2100 };
const hospital: Rider = { name: 'Hospital Cash', sum: 300_000, term: 10, premium: 900 };

/**
 * The seed goes into the middle of the number, so shipments(1) yields 5077101, 5077102 and
 * 5077103. Give each policy its own seed to keep the numbers distinct; 1 to 5 are taken.
 */
const shipments = (seed: number): Shipment[] => [
  { number: `5077${seed}01`, document: 'Policy Document', daysAgo: 12, status: 'In transit' },
  { number: `5077${seed}02`, document: 'Premium Receipt', daysAgo: 40, status: 'Delivered' },
  { number: `5077${seed}03`, document: 'Welcome Letter', daysAgo: 75, status: 'Returned to sender' },
];

/**
 * Leaves out nextDue, so an entry cannot set a fixed day and has to use dueIn instead.
 */
interface Sample extends Partial<Omit<Policy, 'nextDue'>> {
  /** Days from today to the oldest unpaid instalment. */
  dueIn?: number;
}

function policy(cnic: string, number: string, product: string, premium: number, more: Sample = {}): Policy {
  // dueIn is taken out before the rest is spread, otherwise it would end up in the policy. Left
  // out, it puts the next instalment 130 days ahead, so nothing is due.
  const { dueIn = 130, ...rest } = more;
  // Values in rest come last and win over the defaults. The sum is twenty times one instalment,
  // whatever the mode: 24,000 gives 480,000, and a monthly 6,500 gives 130,000. An entry that
  // needs another sum has to pass it.
  return {
    number,
    cnic,
    letter: 'C',
    product,
    status: 'In Force',
    mode: 'Yearly',
    premium,
    nextDue: calendarDay(dueIn),
    credit: 0,
    minimumTopUp: 0,
    indexed: false,
    sum: premium * 20,
    term: 20,
    riders: [],
    nominees: ['Zahra Siddiqui - Daughter'],
    agent: true,
    vouchers: true,
    shipments: [],
    ...rest,
  };
}

/**
 * The numbers from customers.ts once more, under short names. A typing error here compiles, but
 * leaves the customer without these policies.
 */
const ayesha = '4210100000011';
const rehman = '3520200000023';
const sana = '4210100000038';
const imran = '4410300000041';
const hina = '3520200000054';
const bilal = '4210100000062';
const nadia = '3520200000076';

/**
 * Each call builds new policies with dates counted from the current day. Negative values of dueIn
 * are overdue: 5200398 pays quarterly and is 100 days late, so the instalment three months on has
 * fallen due as well and two are open. A value of -5 with half-yearly payment leaves one.
 */
export const samplePolicies = (): Policy[] => [
  policy(ayesha, '6100417', 'VED', 24_000, {
    mode: 'Half Yearly',
    dueIn: -5,
    minimumTopUp: 5000,
    indexed: true,
    riders: [accident, hospital],
    nominees: ['Zahra Siddiqui - Daughter', 'Omar Siddiqui - Husband'],
    shipments: shipments(1),
  }),
  policy(ayesha, '6100982', 'VWC', 6500, { mode: 'Monthly', dueIn: 8, credit: 1500, riders: [illness] }),

  policy(rehman, '5200114', 'VPS', 180_000, {
    dueIn: -20,
    minimumTopUp: 10_000,
    indexed: true,
    riders: [accident, illness, hospital],
    nominees: ['Khadija Rehman - Wife', 'Yusuf Rehman - Son', 'Maryam Rehman - Daughter', 'Idris Rehman - Brother'],
    shipments: shipments(2),
  }),
  policy(rehman, '5200398', 'VSS', 15_000, { mode: 'Quarterly', dueIn: -100, credit: 4000 }),
  policy(rehman, '5200777', 'VFP', 900, { mode: 'Monthly', dueIn: 6, credit: 1300, documentsCharge: 0 }),
  policy(rehman, '520013380', 'VRT', 42_000, { status: 'Lapsed', mode: 'Half Yearly', dueIn: -400, agent: false }),
  policy(rehman, '5201401', 'VWB', 60_000, {
    status: 'Paid Up',
    dueIn: 9000,
    minimumTopUp: 2500,
    documentsCharge: 750,
  }),
  policy(rehman, '5201552', 'VMR', 36_000, { status: 'Matured', vouchers: false }),
  policy(rehman, '5201618', 'VTL', 8000, { status: 'Surrender', vouchers: false, nominees: [] }),
  policy(rehman, '5201733', 'VEP', 30_000, { status: 'Cancelled ', vouchers: false }),
  policy(rehman, '5201890', 'VCC', 11_000, { status: 'Death Claim', vouchers: false, archived: true }),
  policy(rehman, 'T-7300225', 'SBS', 48_000, {
    letter: 'T',
    dueIn: -2,
    minimumTopUp: 5000,
    riders: [accident],
    nominees: ['Khadija Rehman - Wife'],
    shipments: shipments(3),
  }),
  policy(rehman, 'T-7300641', 'SIL', 12_000, { letter: 'T', mode: 'Quarterly', dueIn: 14, credit: 2000 }),
  policy(rehman, 'T-7300902', 'SHF', 5000, { letter: 'T', mode: 'Monthly', dueIn: 25 }),

  policy(sana, '6300208', 'VWS', 95_000, {
    dueIn: 11,
    minimumTopUp: 5000,
    indexed: true,
    riders: [accident, illness],
    shipments: shipments(4),
  }),
  policy(sana, '6300519', 'VTL', 14_000, { dueIn: -1 }),
  policy(sana, '6300733', 'VRT', 70_000),

  policy(imran, '4400126', 'VSS', 20_000, { status: 'Lapsed', mode: 'Half Yearly', dueIn: -230 }),
  policy(hina, '6500340', 'VED', 18_000, { dueIn: 15 }),
  policy(bilal, 'T-7600118', 'SKF', 27_000, { letter: 'T', dueIn: 3, minimumTopUp: 3000, shipments: shipments(5) }),
  policy(bilal, 'T-7600450', 'SSK', 54_000, { letter: 'T' }),

  // Holders without an account yet
  policy('4210100000089', '6700151', 'VSS', 30_000, { dueIn: -3 }),
  policy('4210100000097', 'T-7700162', 'SAM', 22_000, { letter: 'T', dueIn: 9 }),
  policy('4210100000105', '6700173', 'VTL', 9000),
  policy('4210100000113', '6700184', 'VED', 25_000, { dueIn: 5 }),
];

/**
 * One array shared by those who import it, in contrast to the policies, which are built on
 * request.
 */
export const proposals: Proposal[] = [
  { cnic: ayesha, letter: 'C', number: 'P-88120', status: 'Medical Pending', product: 'VCC' },
  { cnic: ayesha, letter: 'C', number: 'P-88431', status: 'Under Review', product: 'VSS' },
  { cnic: rehman, letter: 'C', number: 'P-8790145', status: 'Documents Required', product: 'VFP' },
  { cnic: rehman, letter: 'T', number: 'P-T4410', status: 'Approved', product: 'SAM' },
  { cnic: nadia, letter: 'C', number: 'P-90016', status: 'Under Review', product: 'VED' },
];

/** How many instalments have fallen due. */
export function instalmentsDue(policy: Policy) {
  // Days are compared as text, which works because both sides have a form that sorts by date.
  const today = calendarDay(0);
  const months = monthsOf[policy.mode];
  let count = 0;
  // Each step is counted from the first unpaid day and not from the step before, so a date
  // shortened at the end of a month does not shift the later ones. An instalment due today counts;
  // a first day in the future gives 0. The status plays no part, so a lapsed policy is counted
  // like one in force.
  while (addMonths(policy.nextDue, count * months) <= today) count += 1;
  return count;
}
