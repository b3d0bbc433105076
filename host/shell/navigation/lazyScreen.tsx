import type { ComponentType, ReactNode } from 'react';
import { latePiece, useLatePiece } from '../../../platform/lateCode/latePiece';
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
  const code = latePiece(async () => (await loader()).default);

  function Screen(props: P) {
    const { value: Content, hasFailed, retry } = useLatePiece(code);
    if (Content) return <Content {...props} />;
    return hasFailed ? (
      <LoadFailed onRetry={retry} navigation={(props as { navigation?: Navigation }).navigation} />
    ) : (
      fallback
    );
  }
  const preload = async () => {
    await code.load().catch(() => {});
  };
  return Object.assign(Screen, { preload });
}
