import { onNetworkState } from './network';

/** Calls back each time the device is connected again after it wasn't. */
export function onReconnect(callback: () => void): () => void {
  let wasOffline = false;
  return onNetworkState(({ isConnected }) => {
    if (isConnected && wasOffline) callback();
    wasOffline = isConnected === false;
  });
}
