import type { ScrollRestProps } from './types';

/** Reports the vertical place of the content at the end of each drag. */
export const useScrollRest = (report: (offset: number) => void): ScrollRestProps => ({
  onScrollEndDrag: ({ nativeEvent }) => report(nativeEvent.contentOffset.y),
});
