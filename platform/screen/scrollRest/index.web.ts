import { useEffect, useRef } from 'react';
import { useLatest } from '../../useLatest';
import { isHidden } from '../notShown';
import type { ScrollRestProps } from './types';

const REST_MS = 120;

/** A browser knows of no drag: the content has come to rest when it hasn't moved for a moment. */
export function useScrollRest(report: (offset: number) => void): ScrollRestProps {
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useLatest(report);
  useEffect(() => () => clearTimeout(timer.current), []);
  return {
    scrollEventThrottle: 16,
    onScroll: ({ nativeEvent: { contentOffset, layoutMeasurement } }) => {
      if (isHidden(layoutMeasurement)) return;
      clearTimeout(timer.current);
      timer.current = setTimeout(() => latest.current(contentOffset.y), REST_MS);
    },
  };
}
