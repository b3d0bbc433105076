import { getNetworkState, useNetworkState } from '../../platform/network/state';
import { config } from './config';

export const useNetworkInformation = useNetworkState;

export async function getIpAddress(): Promise<string> {
  const { ipAddress } = await getNetworkState().catch(() => ({ ipAddress: '' }));
  return ipAddress || config.FALLBACK_IP_ADDRESS;
}
