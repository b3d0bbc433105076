import { askBackKey } from './backKey.web';
import type { HoldHistory } from './heldHistory.types';

type Mark = { held?: boolean } | null;

let isHeld = false;
/** Steps that this module makes itself; the browser reports them later. */
const ownSteps: (() => void)[] = [];

const step = (move: () => void) =>
  new Promise<void>((done) => {
    ownSteps.push(done);
    move();
  });

// Registered with the first use and in the capture phase: the navigator below must not hear of these steps.
function onPopState(event: PopStateEvent): void {
  const isOnEntry = Boolean((event.state as Mark)?.held);
  const done = ownSteps.shift();
  if (done) {
    done();
    event.stopImmediatePropagation();
    return;
  }
  if (isOnEntry) {
    // Forward, to an entry whose overlay is gone.
    event.stopImmediatePropagation();
    if (!isHeld) step(() => history.back());
    return;
  }
  if (!isHeld) return;
  event.stopImmediatePropagation();
  askBackKey();
  // Closing takes a moment. The entry is still ahead: a new one, made without a press, would be skipped by Back.
  setTimeout(() => {
    if (isHeld) step(() => history.forward());
  });
}

let isListening = false;

export const holdHistory: HoldHistory = () => {
  if (!isListening) window.addEventListener('popstate', onPopState, { capture: true });
  isListening = true;
  isHeld = true;
  history.pushState({ ...history.state, held: true }, '');
  return async () => {
    isHeld = false;
    if ((history.state as Mark)?.held) await step(() => history.back());
  };
};
