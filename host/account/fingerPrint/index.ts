import { useEffect } from 'react';
import { renderProp, useOperations } from '../../../platform/store';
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
  // biome-ignore lint/correctness/useExhaustiveDependencies: on first display only
  useEffect(() => {
    if (state.fingerPrintEnabled === null) check();
  }, []);
  return { ...state, ...operations };
}

export const useCurrentUserfingerPrint = () => useFingerPrint().fingerPrintEnabled;
export const selectFingerPrintDomain = fingerPrint.select;
export const FingerPrint = renderProp(useFingerPrint);
