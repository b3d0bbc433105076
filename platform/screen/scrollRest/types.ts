import type { ScrollViewProps } from 'react-native';

/** What a scroll view needs to tell where a finger has left it. */
export type ScrollRestProps = Pick<ScrollViewProps, 'onScrollEndDrag' | 'onScroll' | 'scrollEventThrottle'>;
