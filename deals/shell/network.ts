export { useNetworkState as useNetworkInformation } from '../../platform/network/state';
