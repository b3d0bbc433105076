import { type ComponentProps, lazy, Suspense } from 'react';
import type { Markdown } from './Markdown';

const Loaded = lazy(async () => ({ default: (await import('./Markdown')).Markdown }));

/** The same, for screens that are loaded with many others: the renderer comes when the first text is shown. */
export const LateMarkdown = (props: ComponentProps<typeof Markdown>) => (
  <Suspense fallback={null}>
    <Loaded {...props} />
  </Suspense>
);
