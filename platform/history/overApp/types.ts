/**
 * Gives what lies over the app a place of its own in the browser's history: while it is held, the browser's Back asks
 * the back-key handlers and the app below doesn't move. A reload of the page remembers
 * the name.
 */
export type HoldHistory = (name?: string) => {
  /** Takes the place. To be called again after a frame has moved: Back would otherwise wander through its pages. */
  renew: () => void;
  /**
   * Gives the place up, and completes when the browser stands where it stood before. The app must not navigate earlier.
   */
  release: () => Promise<void>;
};
