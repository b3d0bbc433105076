/*
 * Defines what a claim looks like, which papers each rider calls for, and the sample claims that a
 * fresh world starts with. Samples are written briefly, with days counted back from today and one
 * word for each paper's state; `sampleClaims` turns them into full claims and has the caller store
 * the files. Dates are worked out at that moment, so the samples keep their age whenever the world
 * is made.
 */
import { calendarDay } from '../dates';
import type { Letter } from './customers';

/** What a policy's riders are known by where claims are dealt with, and which papers each needs. */
export const riderCodes: Record<string, { id: number; papers: string[] }> = {
  'Accidental Death': { id: 301, papers: ['Police Report', 'Death Certificate'] },
  'Critical Illness': { id: 302, papers: ['Diagnosis by the Attending Doctor', 'Laboratory Reports'] },
  'Hospital Cash': { id: 303, papers: ['Discharge Summary', 'Hospital Bills and Receipts'] },
};
/**
 * Asked for on every claim, after the papers of its riders.
 */
export const papersOfAll = ['Copy of CNIC'];

/**
 * `received` stays empty until the paper has arrived.
 */
interface Requirement {
  id: number;
  title: string;
  requested: string;
  received: string;
  /** Names of files. */
  documents: string[];
}

/**
 * `cnic` ties a claim to its customer, and `policy` holds a policy number. `riders` are names that
 * must match the keys of riderCodes for their papers to be found.
 */
export interface Claim {
  id: number;
  /** Given when it is submitted. */
  number: string;
  cnic: string;
  letter: Letter;
  policy: string;
  status: string;
  cause: string;
  description: string;
  date: string;
  riders: string[];
  requirements: Requirement[];
}

/**
 * 'missing' has neither files nor a date, 'sent' has files only, 'received' has both, and 'on
 * paper' has a date but no files.
 */
type Paper = [title: string, state: 'missing' | 'sent' | 'received' | 'on paper'];
interface Sample extends Pick<Claim, 'number' | 'cnic' | 'policy' | 'status' | 'cause' | 'riders'> {
  daysAgo: number;
  papers: Paper[];
}

const ayesha = '4210100000011';
const rehman = '3520200000023';

/**
 * The order matters: ids count up from 5001, and the tests rely on 5001 and 5006, so new samples
 * belong at the end. Paper ids start at 100 for the first claim and 600 for the sixth. For the
 * first, 21 days ago, papers were requested 19 days ago and those that arrived did so 16 days ago.
 * A policy starting with T gives the letter T.
 */
const samples: Sample[] = [
  {
    number: 'C-20418',
    cnic: rehman,
    policy: '5200114',
    status: 'Documents Required',
    cause: 'Fall from a ladder at home, with a broken hip and an operation on the same day',
    riders: ['Hospital Cash'],
    daysAgo: 21,
    papers: [
      ['Hospital Bills and Receipts', 'missing'],
      ['Discharge Summary', 'received'],
      ['Copy of CNIC', 'on paper'],
      ['Prescriptions and the Pharmacy’s Receipts for All Medicines after the Stay', 'sent'],
    ],
  },
  {
    number: 'C-20377',
    cnic: rehman,
    policy: '5200114',
    status: 'Under Review',
    cause: 'Dengue fever',
    riders: ['Hospital Cash', 'Critical Illness'],
    daysAgo: 60,
    papers: [],
  },
  {
    number: 'C-0019862',
    cnic: rehman,
    policy: '5200114',
    status: 'Paid',
    cause: 'Appendicitis',
    riders: ['Hospital Cash'],
    daysAgo: 410,
    papers: [['Discharge Summary', 'received']],
  },
  {
    number: 'C-0018044',
    cnic: rehman,
    policy: '5200114',
    status: 'Declined',
    cause: 'Planned treatment abroad',
    riders: ['Critical Illness'],
    daysAgo: 700,
    papers: [],
  },
  {
    number: 'T-7715',
    cnic: rehman,
    policy: 'T-7300225',
    status: 'Documents Required',
    cause: 'Road accident',
    riders: ['Accidental Death'],
    daysAgo: 9,
    papers: [['Police Report', 'missing']],
  },
  {
    number: 'C-20533',
    cnic: ayesha,
    policy: '6100417',
    status: 'Documents Required',
    cause: 'Pneumonia',
    riders: ['Hospital Cash'],
    daysAgo: 12,
    papers: [['Discharge Summary', 'missing']],
  },
];

/** `store` keeps a paper's files and gives their names. */
export const sampleClaims = (store: (claim: string, paper: string) => string[]): Claim[] =>
  samples.map(({ daysAgo, papers, ...claim }, at) => ({
    ...claim,
    id: 5001 + at,
    letter: claim.policy.startsWith('T') ? 'T' : 'C',
    description: '',
    date: calendarDay(-daysAgo),
    requirements: papers.map(([title, state], index) => ({
      id: 100 * (at + 1) + index,
      title,
      requested: calendarDay(2 - daysAgo),
      received: state === 'received' || state === 'on paper' ? calendarDay(5 - daysAgo) : '',
      documents: state === 'received' || state === 'sent' ? store(claim.number, title) : [],
    })),
  }));
