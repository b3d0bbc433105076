import { askBackKey } from '../backKey/index.web';
import { isHeld } from '../overApp/index.web';
import type { CoveredStack, CoverPage } from './types';

// A stack whose state has a `history` gets one browser entry for each of its elements, instead of one for each page.
// This module lists what covers the pages there too. The navigator then makes those entries itself, in step with its
// own, and a page opened from a menu takes over the menu's entry.

const COVER = 'COVER';

type Counted = { routes: readonly unknown[]; history?: readonly unknown[] };
const coversOf = ({ routes, history = routes }: Counted): number => history.length - routes.length;
const withCovers = <S extends Counted>(state: S, covers: number): S => ({
  ...state,
  history: covers > 0 ? [...state.routes, ...Array(covers).fill(COVER)] : undefined,
});

let count = 0;
let tell = () => {};

export const coverPage: CoverPage = () => {
  count += 1;
  tell();
  return () => {
    count -= 1;
    tell();
  };
};

const pause = (ms: number) => new Promise((done) => setTimeout(done, ms));

export async function coversGone(): Promise<void> {
  for (let tries = 0; window.history.state?.covered && tries < 40; tries++) await pause(25);
}

let lastPress = Number.NEGATIVE_INFINITY;
for (const press of ['pointerdown', 'click', 'keydown'])
  window.addEventListener(press, ({ timeStamp }) => (lastPress = timeStamp), true);

/**
 * A new entry ends the browser's way forward, and a dialog that opens by itself must not take that from the customer.
 */
function mayAdd(): boolean {
  const { navigation } = window as { navigation?: { canGoForward: boolean } };
  return performance.now() - lastPress < 1000 || navigation?.canGoForward === false;
}

export const coveredStack: CoveredStack = {
  follow(navigator) {
    let before: ReturnType<typeof navigator.getRootState> | undefined;
    let idBelow: string | undefined;

    // Adds or removes one cover at a time, as the navigator makes one entry for each change of its state.
    const settle = () => {
      const state = navigator.isReady() ? navigator.getRootState() : undefined;
      if (!state) return;
      const covers = coversOf(state);
      const change = Math.sign((isHeld() ? 0 : count) - covers); // what is held has an entry already
      if (!change || (change > 0 && !mayAdd())) return;
      if (!covers) idBelow = window.history.state?.id;
      navigator.dispatch({ type: COVER, payload: { covers: covers + change }, target: state.key });
    };
    tell = () => queueMicrotask(settle); // one dialog may follow another

    /**
     * Marks the entry of a cover, so that a reload knows it for one that covers nothing any more. The navigator must
     * have written the entry first, since it drops marks.
     */
    const mark = async () => {
      let tries = 0;
      do await pause(20);
      while (window.history.state?.id === idBelow && ++tries < 10);
      const { state } = window.history;
      if (before?.history && state?.id !== idBelow) window.history.replaceState({ ...state, covered: true }, '');
    };

    navigator.addListener('state', () => {
      const state = navigator.getRootState();
      if (!state) return;
      const covers = coversOf(state);
      const isBack = before?.routes === state.routes && covers < coversOf(before) && covers < count;
      before = state;
      if (covers) void mark();
      if (isBack) askBackKey();
      setTimeout(settle, isBack ? 300 : 0); // closing takes a moment, and some dialogs stay
    });
  },

  router: (original) => ({
    getStateForAction(state, action, options) {
      const own = coversOf(state);
      const payload = (action.payload ?? {}) as Partial<typeof state> & { covers?: number };
      if (action.type === COVER) return withCovers(state, payload.covers ?? 0);
      // The browser's Back, between two covers; a page's own has a source.
      if (action.type === 'GO_BACK' && !action.source && own > 1) return withCovers(state, own - 1);
      const { routes } = payload;
      const isSame =
        routes?.length === state.routes.length && routes.every(({ key }, at) => key === state.routes[at]?.key);
      // Back from a cover, or Forward to one that has gone.
      if (action.type === 'RESET' && isSame && (state.history || payload.history))
        return withCovers(state, Math.min(own, coversOf({ routes, history: payload.history })));
      const next = original.getStateForAction(state, action, options);
      return next?.history ? { ...next, history: undefined } : next;
    },
  }),
};
