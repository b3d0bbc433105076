/*
 * Gives components the fingerprint slice and its operations, and starts the check itself while
 * fingerPrintEnabled is null and no request is running; a true or false answer stops it asking.
 */
import { useOperations } from '../../../platform/store';
import { fetchFingerPrint, fingerPrintLogin, reset, setFingerPrint } from './actions';
import { fingerPrint } from './domain';

export function useFingerPrint() {
  const state = fingerPrint.useSlice();
  const { fetchFingerPrint: check, ...operations } = useOperations({
    fetchFingerPrint,
    setFingerPrint,
    fingerPrintLogin,
    reset,
  });
  fingerPrint.useRequest(({ fingerPrintEnabled, fetching }) => {
    if (fingerPrintEnabled === null && !fetching) check();
  });
  return { ...state, ...operations };
}
