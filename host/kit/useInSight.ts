import { createContext, type RefObject, useContext, useEffect, useRef } from 'react';
import type { ScrollView, Text, View } from 'react-native';
import { metrics } from './metrics';

/** The types leave this method out. */
type WithContent = { getInnerViewRef?(): View | null };

/** The scroll view that a screen's content stands in. */
export const ScrollContext = createContext<RefObject<ScrollView | null> | null>(null);

/** For a text that answers a press further down: scrolls to it whenever it has something new to say. */
export function useInSight(news: unknown): RefObject<Text | null> {
  const text = useRef<Text>(null);
  const scroll = useContext(ScrollContext);
  useEffect(() => {
    const content = (scroll?.current as WithContent | null)?.getInnerViewRef?.();
    if (!news || !content) return;
    text.current?.measureLayout(content, (_, top) =>
      scroll?.current?.scrollTo({ y: Math.max(top - metrics.headerHeight - metrics.space2x, 0) }),
    );
  }, [news, scroll]);
  return text;
}
