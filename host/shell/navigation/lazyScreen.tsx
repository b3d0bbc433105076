import { type ComponentType, type ReactNode, useCallback, useEffect, useState } from 'react';
import { LoadFailed } from './LoadFailed';
import { LongWait } from './LongWait';
import type { Navigation } from './types';

type Unit<P> = { default: ComponentType<P> };

export type LazyScreen<P> = ((props: P) => ReactNode) & {
  /** Loads the code ahead of the first display. */
  preload: () => Promise<void>;
};

/** A screen whose code is loaded when it is first displayed. */
export function lazyScreen<P extends object>(
  loader: () => Promise<Unit<P>>,
  { fallback = <LongWait /> }: { fallback?: ReactNode } = {},
): LazyScreen<P> {
  let loaded: ComponentType<P> | undefined;
  const fetchCode = async () => {
    loaded = (await loader()).default;
  };

  function Screen(props: P) {
    const [screen, setScreen] = useState<{ Screen?: ComponentType<P>; failed?: boolean }>({ Screen: loaded });
    const load = useCallback(() => {
      setScreen({});
      fetchCode().then(
        () => setScreen({ Screen: loaded }),
        // In a browser the code comes over the network.
        () => setScreen({ failed: true }),
      );
    }, []);
    useEffect(() => {
      if (!loaded) load();
    }, [load]);

    if (screen.Screen) return <screen.Screen {...props} />;
    return screen.failed ? (
      <LoadFailed onRetry={load} navigation={(props as { navigation?: Navigation }).navigation} />
    ) : (
      fallback
    );
  }
  return Object.assign(Screen, { preload: () => fetchCode().catch(() => {}) });
}
