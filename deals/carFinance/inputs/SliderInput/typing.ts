import { useEffect, useState } from 'react';
import { useLatest } from '../../../../platform/useLatest';

const waiting = new Set<() => void>();

/** Does the work after a pause since the last call; `now` doesn't wait. */
export function usePausedWork(work: () => void, pause: number) {
  const current = useLatest(work);
  const [tools] = useState(() => {
    let timer: ReturnType<typeof setTimeout> | undefined;
    const stop = () => {
      clearTimeout(timer);
      waiting.delete(now);
    };
    const now = () => {
      stop();
      current.current();
    };
    const start = () => {
      stop();
      timer = setTimeout(now, pause);
      waiting.add(now);
    };
    return { start, stop, now };
  });
  useEffect(() => tools.stop, [tools]);
  return tools;
}

/** Delays an action until everything is applied that was typed just before it. */
export function useAfterTyping(action: () => void): () => void {
  const [isAsked, setIsAsked] = useState(false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: once for each press, with what stands after it
  useEffect(() => {
    if (!isAsked) return;
    setIsAsked(false);
    action();
  }, [isAsked]);
  return () => {
    for (const apply of [...waiting]) apply();
    setIsAsked(true);
  };
}
