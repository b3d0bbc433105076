const MOST_MS = 100;

// A list waits for an idle moment before it draws its next rows. A slow device may never have one.
const whenIdle = window.requestIdleCallback?.bind(window);
if (whenIdle) window.requestIdleCallback = (work, options) => whenIdle(work, { timeout: MOST_MS, ...options });
