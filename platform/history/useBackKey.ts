import { createContext, useContext, useEffect } from 'react';
import { useLatest } from '../useLatest';
import { onBackKey } from './backKey';

/** True for everything that lies beneath an open root. */
export const CoveredContext = createContext(false);

type Options = {
  /** While false the handler isn't asked. */
  isOn?: boolean;
  /** A new value makes it the last one registered, and so the first one asked. */
  turn?: unknown;
};

/** Takes the back key while the component is displayed and no root covers it. False passes it on. */
export function useBackKey(handler: () => boolean, { isOn = true, turn }: Options = {}): void {
  const current = useLatest(handler);
  const isCovered = useContext(CoveredContext);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new turn registers anew
  useEffect(() => {
    if (isOn && !isCovered) return onBackKey(() => current.current());
  }, [isOn, isCovered, turn]);
}
