import { list, text } from '../../../platform/read';
import { getCustomerId } from '../../shell/initialProps';
import { LocalStorage } from '../../shell/localStorage';

const KEY = 'brk/requestsInDoubt';

/** A short number in place of a phone number, which must not be stored. Other phone numbers may have the same one. */
const digest = (given: string) => [...given].reduce((sum, sign) => (sum * 31 + sign.charCodeAt(0)) | 0, 7);

const digitsOf = (phone: string | number = '') => String(phone).replace(/\D/g, '');
const guestMarkOf = (request: string, phone?: string | number) => `guest ${digest(digitsOf(phone))}|${request}`;

/**
 * A request of the current customer, as it is remembered. Customers whom the host doesn't know are told apart by the
 * phone number in the form.
 */
export function markOf(request: string, phone?: string | number): string {
  const customer = getCustomerId();
  return customer ? `${customer}|${request}` : guestMarkOf(request, phone);
}

// The marks since the app was started. They are all there is on a phone whose storage can't be read.
const inThisRun = new Set<string>();

const change = (apply: (marks: Set<string>) => void) =>
  LocalStorage.update<string[]>(KEY, (kept) => {
    const marks = new Set(list(kept, text)); // read anew: the browser's other tabs write here too
    apply(marks);
    return [...marks];
  }).catch(() => {});

/** What was sent without a clear answer. The device keeps it: the app may end before one comes. */
export const doubts = {
  has: async (mark: string) =>
    inThisRun.has(mark) || list(await LocalStorage.getItem(KEY).catch(() => null), text).includes(mark),
  async add(mark: string) {
    inThisRun.add(mark);
    await change((marks) => marks.add(mark));
  },
  async settle(mark: string) {
    inThisRun.delete(mark);
    await change((marks) => marks.delete(mark));
  },
  /**
   * What was sent as a guest counts for the customer who gives the same phone number. They may have signed in since, or
   * have sent it with a version that named only members.
   */
  async takeOver(request: string, phone?: string | number) {
    const [guests, own] = [guestMarkOf(request, phone), markOf(request, phone)];
    if (!digitsOf(phone) || guests === own || !(await doubts.has(guests))) return;
    await doubts.add(own);
    await doubts.settle(guests);
  },
};
