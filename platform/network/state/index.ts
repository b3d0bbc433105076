import NetInfo, { type NetInfoState } from '@react-native-community/netinfo';
import { useEffect, useState } from 'react';
import type { NetworkState } from './types';

export type { NetworkState };

// Only the device's own word counts; the library would ask a public host as well.
NetInfo.configure({ reachabilityShouldRun: () => false });

function toState({ isConnected, type, details }: NetInfoState): NetworkState {
  const { cellularGeneration, ipAddress, carrier } = (details ?? {}) as Record<string, string | null | undefined>;
  return {
    isConnected,
    type,
    effectiveType: cellularGeneration ?? undefined,
    ipAddress: ipAddress ?? undefined,
    carrier: carrier === '--' ? undefined : (carrier ?? undefined), // newer versions of iOS call every carrier so
  };
}

export const getNetworkState = async (): Promise<NetworkState> => toState(await NetInfo.fetch());

/** Calls back with the current state soon, then at every change. */
export const onNetworkState = (callback: (state: NetworkState) => void): (() => void) =>
  NetInfo.addEventListener((state) => callback(toState(state)));

export function useNetworkState(): NetworkState {
  const [state, setState] = useState<NetworkState>({ isConnected: null, type: 'unknown' });
  useEffect(() => onNetworkState(setState), []);
  return state;
}
