import {
  createContext,
  type ReactNode,
  type Ref,
  useCallback,
  useContext,
  useEffect,
  useImperativeHandle,
  useRef,
  useState,
} from 'react';
import { StyleSheet, View } from 'react-native';

const PAUSE_MS = 300;

export type PressGuardHandle = { hold: () => void };

const HoldContext = createContext(() => {});

/** Lets the guard around ignore presses for a moment. Call it when buttons on the screen change their places. */
export const useHoldPresses = () => useContext(HoldContext);

type Props = {
  /** Call its `hold` when another screen takes the place of the one in view. */
  ref: Ref<PressGuardHandle>;
  children: ReactNode;
};

/**
 * Takes no presses just after a new screen has appeared, or its parts have moved: they were meant for what was there
 * before.
 */
export function PressGuard({ ref, children }: Props) {
  const [isHeld, setIsHeld] = useState(false);
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const hold = useCallback(() => {
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setIsHeld(false), PAUSE_MS);
    setIsHeld(true);
  }, []);
  useImperativeHandle(ref, () => ({ hold }), [hold]);
  useEffect(() => () => clearTimeout(timer.current), []);
  return (
    <View style={styles.fill}>
      <HoldContext value={hold}>{children}</HoldContext>
      {isHeld && <View aria-hidden style={styles.cover} />}
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  cover: { ...StyleSheet.absoluteFill, zIndex: 1, userSelect: 'none' }, // or two quick clicks mark the page
});
