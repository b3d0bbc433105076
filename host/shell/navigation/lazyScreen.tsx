import { type ComponentType, type ReactNode, useCallback, useEffect, useState } from 'react';
import { LoadFailed } from './LoadFailed';

type Unit<P> = { default: ComponentType<P> };

/** A screen whose code is loaded when it is first displayed. */
export function lazyScreen<P extends object>(
  loader: () => Promise<Unit<P>>,
  { fallback = null }: { fallback?: ReactNode } = {},
): ComponentType<P> {
  let loaded: ComponentType<P> | undefined;

  return function LazyScreen(props: P) {
    const [screen, setScreen] = useState<{ Screen?: ComponentType<P>; failed?: boolean }>({ Screen: loaded });
    const load = useCallback(() => {
      setScreen({});
      loader().then(
        (unit) => {
          loaded = unit.default;
          setScreen({ Screen: loaded });
        },
        // In a browser the code comes over the network.
        () => setScreen({ failed: true }),
      );
    }, []);
    useEffect(() => {
      if (!loaded) load();
    }, [load]);

    if (screen.Screen) return <screen.Screen {...props} />;
    return screen.failed ? <LoadFailed onRetry={load} /> : fallback;
  };
}
