import { eventChannel } from 'redux-saga';
import { getNetworkState, onNetworkState, useNetworkState } from '../../platform/network';
import { config } from './config';

export const useNetworkInformation = useNetworkState;

export async function getIpAddress(): Promise<string> {
  const { ipAddress } = await getNetworkState().catch(() => ({ ipAddress: '' }));
  return ipAddress || config.FALLBACK_IP_ADDRESS;
}

export const getNetworkInfo = async (): Promise<boolean> => Boolean((await getNetworkState()).isConnected);

/** Such as "cellular-4g"; empty when the device doesn't tell. */
export async function getNetworkType(): Promise<string> {
  const { type, effectiveType } = await getNetworkState();
  if (!type) return '';
  return effectiveType && effectiveType !== 'unknown' ? `${type}-${effectiveType}` : type;
}

/** Emits the connected flag at every change, for effect handlers. */
export const createNetworkInfoChangesChannel = () =>
  eventChannel<boolean>((emit) => onNetworkState(({ isConnected }) => emit(Boolean(isConnected))));
