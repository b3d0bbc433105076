import { useEffect, useState } from 'react';
import type { NetworkState } from './types';

export type { NetworkState };

function currentState(): NetworkState {
  const { connection } = navigator as { connection?: { type?: string; effectiveType?: string } };
  if (!navigator.onLine) return { isConnected: false, type: 'none' };
  return { isConnected: true, type: connection?.type ?? 'unknown', effectiveType: connection?.effectiveType };
}

export const getNetworkState = async (): Promise<NetworkState> => currentState();

/** Calls back with the current state soon, then at every change. */
export function onNetworkState(callback: (state: NetworkState) => void): () => void {
  const report = () => callback(currentState());
  const first = setTimeout(report);
  window.addEventListener('online', report);
  window.addEventListener('offline', report);
  return () => {
    clearTimeout(first);
    window.removeEventListener('online', report);
    window.removeEventListener('offline', report);
  };
}

export function useNetworkState(): NetworkState {
  const [state, setState] = useState(currentState);
  useEffect(() => onNetworkState(setState), []);
  return state;
}
