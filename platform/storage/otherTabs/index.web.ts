function open(): BroadcastChannel | undefined {
  try {
    return new BroadcastChannel('signed-in');
  } catch {
    return; // refused where cookies are blocked: each tab is by itself
  }
}
const channel = open();

/** Says in the browser's other tabs who is signed in by now; null after a sign-out. */
export const tellOtherTabs = (userId: string | null): void => channel?.postMessage(userId);

export const hearOtherTabs = (listener: (userId: string | null) => void): (() => void) => {
  const hear = ({ data }: MessageEvent) => listener(data);
  channel?.addEventListener('message', hear);
  return () => channel?.removeEventListener('message', hear);
};
