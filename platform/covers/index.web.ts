import { askBackKey } from '../backKey/index.web';
import { isHeld } from '../heldHistory/index.web';
import type { CoveredStack, CoverPage } from './types';

// The navigator makes the entries: it counts a stack's `history` instead of its pages, where there is one. So a page
// opened from a menu takes the menu's entry, and steps never cross.

const COVER = 'COVER';
/** The entry has its mark by then, and what the customer closed by Back has gone. */
const SETTLED_MS = 300;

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
const isCovered = () => Boolean(window.history.state?.covered);

export async function coversGone(): Promise<void> {
  for (let tries = 0; isCovered() && tries < 40; tries++) await pause(25);
}

export const coveredStack: CoveredStack = {
  follow(navigator) {
    let before: ReturnType<typeof navigator.getRootState> | undefined;
    let idBelow: string | undefined;

    const settle = () => {
      const state = navigator.isReady() ? navigator.getRootState() : undefined;
      const isWanted = count > 0 && !isHeld(); // what is held has an entry already
      if (!state || Boolean(state.history) === isWanted) return;
      if (isWanted) idBelow = window.history.state?.id;
      navigator.dispatch({ type: COVER, payload: { isCovered: isWanted }, target: state.key });
    };
    tell = () => queueMicrotask(settle); // one dialog may follow another

    /** For a reload, after which nothing covers the page. */
    const mark = async () => {
      for (let tries = 0; window.history.state?.id === idBelow && tries < 10; tries++) await pause(20);
      const { state } = window.history;
      if (before?.history && state?.id !== idBelow) window.history.replaceState({ ...state, covered: true }, '');
    };

    navigator.addListener('state', () => {
      const state = navigator.getRootState();
      if (!state) return;
      const isBack = count > 0 && before?.history && !state.history && before.routes === state.routes;
      before = state;
      if (state.history) void mark();
      if (isBack) askBackKey();
      if (count > 0) setTimeout(settle, SETTLED_MS); // some dialogs stay, or another lies below
    });
  },

  router: (original) => ({
    getStateForAction(state, action, options) {
      const { isCovered, routes, history } = (action.payload ?? {}) as Partial<typeof state> & { isCovered?: boolean };
      if (action.type === COVER) return { ...state, history: isCovered ? [...state.routes, COVER] : undefined };
      const isSame =
        routes?.length === state.routes.length && routes.every(({ key }, at) => key === state.routes[at]?.key);
      // Back from a cover, or Forward to one that has gone.
      if (action.type === 'RESET' && isSame && (state.history || history)) return { ...state, history: undefined };
      const next = original.getStateForAction(state, action, options);
      return next?.history ? { ...next, history: undefined } : next;
    },
  }),
};
