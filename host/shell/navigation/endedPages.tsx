import { useFocusEffect } from '@react-navigation/native';
import { createAction } from '@reduxjs/toolkit';
import { type ReactNode, useCallback, useState } from 'react';
import { createDomain } from '../../../platform/store';
import type { RouteName } from './routes';
import { leaveTo, type Navigation } from './types';

/** Names pages whose work is done by the keys of their routes, and where they lead from now on. */
export const endPages = createAction<{ keys: string[]; target: RouteName | 'back' }>('app/Navigation/END_PAGES');

const endedPages = createDomain<Record<string, RouteName | 'back'>>({
  key: 'endedPages',
  initialState: {},
  reducer: (builder) =>
    builder.addCase(endPages, (state, { payload: { keys, target } }) => {
      for (const key of keys) state[key] = target;
    }),
});

type Props = { navigation: Navigation; route: { key: string }; children: ReactNode };

/**
 * Keeps everybody out of a page whose work is done. A browser remembers it, with all that it was given, and its Back and
 * Forward would open it to send the same again.
 */
export function UnlessEnded({ navigation, route, children }: Props) {
  const target = endedPages.useSlice()[route.key];
  const [wasEnded] = useState(target !== undefined);
  useFocusEffect(
    useCallback(() => {
      if (target === 'back') navigation.goBack();
      else if (target) leaveTo(navigation, target);
    }, [target, navigation]),
  );
  return wasEnded ? null : children;
}
