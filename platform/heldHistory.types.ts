/**
 * Gives what lies over the app a place of its own in the browser's history: while it is held, the browser's Back asks
 * the back-key handlers and the app below doesn't move. The function given back ends it and
 * completes when the browser stands where it stood before.
 */
export type HoldHistory = () => () => Promise<void>;
