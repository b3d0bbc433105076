import { useEffect, useRef } from 'react';

/** Tells at any later time whether the screen that draws this is still there, and the one in front. */
export function useInFront({ isFocused }: { isFocused: () => boolean }): () => boolean {
  const isMounted = useRef(false);
  useEffect(() => {
    isMounted.current = true;
    return () => {
      isMounted.current = false;
    };
  }, []);
  return () => isMounted.current && isFocused();
}
