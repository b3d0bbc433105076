import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect } from 'react';
import { useLatest } from '../useLatest';

/** Closes the picker when another page comes to the front, or when something else takes the place of its own. */
export function useEndWithPage(close: () => void): void {
  const navigation = useContext(NavigationContext);
  const latest = useLatest(close);
  useEffect(() => {
    const stop = navigation?.addListener('blur', () => latest.current());
    return () => {
      stop?.();
      latest.current();
    };
  }, [navigation]);
}
