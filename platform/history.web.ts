type HistoryEntry = { key: string; sameDocument: boolean };
type BrowserNavigation = EventTarget & {
  currentEntry: HistoryEntry;
  entries: () => HistoryEntry[];
  traverseTo: (key: string) => { committed: Promise<unknown> };
};
const { navigation } = window as { navigation?: BrowserNavigation };

let cameFrom: string | undefined;
navigation?.addEventListener('currententrychange', (event) => {
  cameFrom = (event as Event & { from?: HistoryEntry }).from?.key;
});

type Hold = { guard?: string; onBack: () => void };
let holds: Hold[] = [];
const arrivals: (() => void)[] = [];

// Loaded with the address bar, so that this listener comes before the navigator's: a window knows no capture phase.
window.addEventListener('popstate', (event) => {
  const arrive = arrivals.shift();
  const hold = holds.find(({ guard }) => guard && guard === cameFrom);
  if (!arrive && !hold) return;
  event.stopImmediatePropagation();
  if (arrive) arrive();
  else if (hold) {
    putGuard(hold);
    hold.onBack();
  }
});

/** A second entry for what is shown: Back from it is heard here, and changes nothing. */
function putGuard(hold: Hold): void {
  window.history.pushState(window.history.state, '');
  hold.guard = navigation?.currentEntry.key;
}

/** Goes to another entry of the app's own without telling the app. */
function traverse(key: string): Promise<void> {
  return new Promise((resolve) => {
    arrivals.push(resolve);
    navigation?.traverseTo(key).committed.catch(() => {
      const at = arrivals.indexOf(resolve);
      if (at >= 0) arrivals.splice(at, 1);
      resolve();
    });
  });
}

/**
 * Gives the browser's Back to what lies over a screen. `renew` is called after a frame has moved: its pages make entries
 * of their own, through which Back would wander. They outlive the frame, so `release` steps out of them; the app must not
 * navigate before that is done.
 */
export function holdBack(onBack: () => void) {
  const own = navigation?.currentEntry.key;
  const hold: Hold = { onBack };
  holds.push(hold);
  const renew = () => {
    if (navigation) putGuard(hold);
  };
  const release = async () => {
    holds = holds.filter((one) => one !== hold);
    if (!navigation || !own || navigation.currentEntry.key === own) return;
    const entries = navigation.entries();
    const below = entries[entries.findIndex((entry) => entry.key === own) - 1];
    if (!below?.sameDocument) return;
    // Coming from below, the browser stops at the first of the entries.
    await traverse(below.key);
    await traverse(own);
  };
  return { renew, release };
}
