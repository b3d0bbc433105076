import { NavigationContext } from '@react-navigation/native';
import { createContext, useCallback, useContext, useEffect, useReducer, useRef } from 'react';
import { AppState } from 'react-native';
import { onReconnect } from '../network/onReconnect';
import { getNetworkState } from '../network/state';
import { useLatest } from '../useLatest';

const LONG = 5 * 60_000;

/** Whether it was five minutes ago or more. A clock set back counts as time passed. */
export const isLongAgo = (time: number) => Math.abs(Date.now() - time) >= LONG;

/** Calls back when the app returns to the front after a long while. */
function onReturn(callback: () => void): () => void {
  let leftAt: number | undefined;
  const listener = AppState.addEventListener('change', (state) => {
    if (state !== 'active') {
      leftAt ??= Date.now();
      return;
    }
    const wasLong = leftAt !== undefined && isLongAgo(leftAt);
    leftAt = undefined;
    if (wasLong) callback();
  });
  return () => listener.remove();
}

/** As long as it is true nothing below it is loaded anew by itself: around what a customer is in the middle of. */
export const Undisturbed = createContext(false);

/**
 * Calls back after such a return, once the device is connected and the screen that draws this is in front. Without a
 * callback it does nothing.
 */
export function useReturn(callback?: () => void): void {
  const navigation = useContext(NavigationContext);
  const isUndisturbed = useContext(Undisturbed);
  const isOn = callback !== undefined;
  const latest = useLatest({ callback, isUndisturbed });
  const isDue = useRef(false);
  const callIfDue = useCallback(async () => {
    if (!isDue.current || (await getNetworkState()).isConnected === false) return;
    if (!isDue.current || latest.current.isUndisturbed || navigation?.isFocused() === false) return;
    isDue.current = false;
    latest.current.callback?.();
  }, [navigation]);
  useEffect(() => {
    if (!isOn) return;
    const ends = [
      onReturn(() => {
        isDue.current = true;
        void callIfDue();
      }),
      onReconnect(callIfDue),
      navigation?.addListener('focus', callIfDue),
    ];
    return () => {
      isDue.current = false;
      for (const end of ends) end?.();
    };
  }, [isOn, navigation, callIfDue]);
  useEffect(() => {
    if (!isUndisturbed) void callIfDue();
  }, [isUndisturbed, callIfDue]);
}

/** Draws its component anew after such a return, for what tells how long something still lasts. */
export function useRedrawOnReturn(): void {
  const [, redraw] = useReducer((count: number) => count + 1, 0);
  useEffect(() => onReturn(redraw), []);
}
