import { type ComponentProps, lazy, Suspense } from 'react';
import type { PinMap } from './PinMap';

const Loaded = lazy(async () => ({ default: (await import('./PinMap')).PinMap }));

/** The same, for screens that are loaded with many others: the map's library comes when one is shown. */
export const LatePinMap = (props: ComponentProps<typeof PinMap>) => (
  <Suspense fallback={null}>
    <Loaded {...props} />
  </Suspense>
);
