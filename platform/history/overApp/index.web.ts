import { askBackKey } from '../backKey/index.web';
import type { HoldHistory } from './types';

type Mark = { held?: number; name?: string; covered?: true } | null;
type HistoryEntry = { key: string; sameDocument: boolean };
/** `window.navigation`, which not every browser has yet. */
type BrowserNavigation = {
  currentEntry: HistoryEntry;
  entries: () => HistoryEntry[];
  canGoForward: boolean;
  traverseTo: (key: string) => Record<'committed' | 'finished', Promise<unknown>>;
};
const { navigation } = window as { navigation?: BrowserNavigation };

const markOf = (state: unknown) => (state as Mark)?.held;
const unmarked = (state: unknown) => JSON.stringify({ ...(state as object), held: undefined, name: undefined });

// The navigator rewrites an entry that the customer comes back to. Without this it would drop the marks of a held one.
const replaceState = window.history.replaceState.bind(window.history);
window.history.replaceState = (state, ...address) => {
  const { held, name } = (window.history.state as Mark) ?? {};
  replaceState(held === undefined ? state : { ...state, held, name }, ...address);
};

const atStart = window.history.state as Mark;
export const heldBefore = atStart?.held === undefined ? undefined : atStart.name;

let marks = atStart?.held ?? 0;
/** The mark of the entry where the browser last stood. */
let lastMark: number | undefined;
/** What is held: the state and the key of the entry below, and the marks of its first entry and of the one on top. */
let holds: { below?: string; own?: string; first?: number; mark?: number }[] = [];
export const isHeld = (): boolean => holds.length > 0;

/** Steps that this module makes itself; the browser reports them later. */
const ownSteps: (() => void)[] = [];

const step = (move: () => unknown) =>
  new Promise<void>((done) => {
    ownSteps.push(done);
    const way = move() as ReturnType<BrowserNavigation['traverseTo']> | undefined;
    way?.finished.catch(() => {}); // `committed` fails as well, and is heard below
    way?.committed.catch(() => {
      const at = ownSteps.indexOf(done);
      if (at >= 0) ownSteps.splice(at, 1);
      done();
    });
  });

// Registered when the app loads: a window asks its listeners in their order, and the navigator must not hear of these
// steps.
window.addEventListener('popstate', (event) => {
  const done = ownSteps.shift();
  const mark = markOf(event.state);
  const hold = holds.at(-1);
  const isBack =
    hold?.mark !== undefined && lastMark === hold.mark && mark !== hold.mark && unmarked(event.state) === hold.below;
  lastMark = mark;
  const isLeftOver = mark !== undefined && !holds.length;
  if (!done && !isBack && !isLeftOver) return;
  event.stopImmediatePropagation();
  if (done) done();
  // Forward, to an entry whose overlay is gone.
  else if (isLeftOver) window.history.back();
  else {
    askBackKey();
    // If the overlay stays open after Back, its entry is taken again. It still lies ahead, and a new one wouldn't do:
    // Back skips entries that were made without a press.
    setTimeout(async () => {
      // Several steps when Back was pressed twice.
      while (
        hold &&
        holds.includes(hold) &&
        markOf(window.history.state) !== hold.mark &&
        navigation?.canGoForward !== false
      )
        await step(() => window.history.forward());
    });
  }
});

/**
 * The entry held before the reload. What opens again takes this one: a new entry, made without a press, would be
 * skipped by Back.
 */
let ahead = heldBefore && { key: navigation?.currentEntry.key, below: unmarked(atStart) };
if (heldBefore) step(() => window.history.back());

/** Steps back from the entries of dialogs and frames, which a reload has closed. */
async function uncover() {
  const isOver = (state: Mark) => state?.covered || (markOf(state) !== undefined && !heldBefore);
  while (isOver(window.history.state)) await step(() => window.history.back());
}
void uncover();

function isNext({ key, below }: { key?: string; below: string }): boolean {
  if (!navigation) return unmarked(window.history.state) === below;
  const entries = navigation.entries();
  return entries[entries.findIndex((entry) => entry.key === navigation.currentEntry.key) + 1]?.key === key;
}

export const holdHistory: HoldHistory = (name) => {
  const hold: (typeof holds)[number] = {};
  holds.push(hold);
  const renew = () => {
    // Read here and not when the hold begins: the navigator makes a new page's entry only after it has drawn the page.
    if (hold.below === undefined) {
      hold.below = unmarked(window.history.state);
      hold.own = navigation?.currentEntry.key;
    }
    const isHeldAgain = ahead && name === heldBefore && isNext(ahead);
    ahead = undefined;
    if (isHeldAgain) step(() => window.history.forward());
    else {
      marks += 1;
      window.history.pushState({ ...window.history.state, held: marks, name }, '');
    }
    hold.first ??= marks;
    hold.mark = marks;
    lastMark = marks;
  };
  const release = async () => {
    holds = holds.filter((one) => one !== hold);
    const { own } = hold;
    if (hold.below === undefined) return;
    const stepsAway = () => (markOf(window.history.state) ?? 0) - (hold.first ?? marks + 1) + 1;
    if (navigation ? navigation.currentEntry.key === own : stepsAway() <= 0) return;
    const entries = navigation?.entries() ?? [];
    const before = entries[entries.findIndex(({ key }) => key === own) - 1];
    if (!navigation || !own || !before?.sameDocument) {
      // More than once when a frame has made entries between.
      while (stepsAway() > 0) await step(() => window.history.go(-stepsAway()));
    } else {
      // Entries of a closed frame stay, and a press of Back on them does nothing. Going to the entry below and forward
      // again leaves them ahead.
      await step(() => navigation.traverseTo(before.key));
      await step(() => navigation.traverseTo(own));
    }
  };
  return { renew, release };
};
