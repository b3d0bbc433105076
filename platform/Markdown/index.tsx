import { lazy, Suspense } from 'react';
import type { MarkdownProps } from './MarkdownRenderer';

// The renderer is large. This is the one place that asks for it: a second one would move it into the app's first load.
const Renderer = lazy(async () => ({ default: (await import('./MarkdownRenderer')).MarkdownRenderer }));

export const Markdown = (props: MarkdownProps) => (
  <Suspense fallback={null}>
    <Renderer {...props} />
  </Suspense>
);
