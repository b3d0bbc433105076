import { list, text } from '../../../platform/read';
import { getUserId } from '../../shell/initialProps';
import { LocalStorage } from '../../shell/localStorage';

const KEY = 'brk/requestsInDoubt';

/** A request of the current customer, as it is remembered. */
export const markOf = (request: string) => `${getUserId()}|${request}`;

let reading: Promise<Set<string>> | undefined;
const read = () => {
  reading ??= LocalStorage.getItem(KEY).then(
    (kept) => new Set(list(kept, text)),
    () => new Set<string>(),
  );
  return reading;
};

async function change(apply: (marks: Set<string>) => void): Promise<void> {
  const marks = await read();
  apply(marks);
  await LocalStorage.setItem(KEY, [...marks]).catch(() => {});
}

/** What was sent without a clear answer. The device keeps it: the app may end before one comes. */
export const doubts = {
  has: async (mark: string) => (await read()).has(mark),
  add: (mark: string) => change((marks) => marks.add(mark)),
  settle: (mark: string) => change((marks) => marks.delete(mark)),
};
