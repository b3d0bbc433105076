import { useEffect } from 'react';
import { useLatest } from '../useLatest';
import { onNetworkState } from './state';

/** Calls back each time the device is connected again after it wasn't. */
export function onReconnect(callback: () => void): () => void {
  let wasOffline = false;
  return onNetworkState(({ isConnected }) => {
    if (isConnected && wasOffline) callback();
    wasOffline = isConnected === false;
  });
}

/** Asks again for what a component shows as failed, once the connection is back. */
export function useAskedOnReconnect(hasFailed: boolean, ask: () => void): void {
  const latest = useLatest(ask);
  useEffect(() => (hasFailed ? onReconnect(() => latest.current()) : undefined), [hasFailed]);
}
