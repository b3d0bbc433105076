import { useEffect } from 'react';
import { useLatest } from '../../../platform/useLatest';
import type { Navigation } from './types';

/** Lets a page with steps of its own, or with something lying over it, take the browser's Back, which would leave the page. */
export function useInnerBack(navigation: Pick<Navigation, 'addListener'> | undefined, goBack?: () => void) {
  const latest = useLatest(goBack);
  useEffect(
    () =>
      navigation?.addListener('beforeRemove', (event) => {
        if (!latest.current || event.data.action.type !== 'GO_BACK') return;
        event.preventDefault();
        latest.current();
      }),
    [navigation],
  );
}
