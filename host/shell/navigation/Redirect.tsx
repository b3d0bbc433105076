import { useFocusEffect } from '@react-navigation/native';
import { useCallback } from 'react';
import type { RouteName } from './routes';
import type { Navigation } from './types';

/** For a page that a link or a reload opened without what it is about: leads to where that is chosen. */
export function Redirect({ navigation, to }: { navigation: Navigation; to: RouteName }) {
  useFocusEffect(useCallback(() => navigation.replace<string>(to), [navigation, to]));
  return null;
}
