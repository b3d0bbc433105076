/*
 * Draws a slider whose value belongs to the parent. A drag or a tap becomes a place on the track,
 * then the nearest step, and is reported if it differs from the current value; the marker follows
 * when the new value comes back as a prop. The end of a gesture and a screen reader's stroke also
 * report the value as final.
 */
import { useMemo, useState } from 'react';
import { type AccessibilityActionEvent, StyleSheet, View } from 'react-native';
import { Gesture, GestureDetector } from 'react-native-gesture-handler';
import { useLatest } from '../useLatest';
import { shareOf, stride, toStep, valueAt } from './sliderSteps';
import { MARKER, PRESSED_MARKER, type SliderProps } from './types';

export type { SliderProps };

/** One marker on a track. */
export function Slider(props: SliderProps) {
  const { value, label, valueText, color, trackColor, testID } = props;
  const { min, max } = props;
  const [width, setWidth] = useState(0);
  const [isPressed, setIsPressed] = useState(false);
  const current = useLatest({ ...props, width });

  // Built once, so a render during a drag doesn't replace the running gesture; the handlers reach
  // the newest props and width through `current`.
  const gesture = useMemo(() => {
    const move = (x: number) => {
      const { width, value, onValueChange, ...range } = current.current;
      // At 418 wide, from 10 to 50, x = 209 gives (209 - 9) / 400 = 0.5 and so 30. Places beyond
      // the track end up at `min` or `max`.
      const next = valueAt((x - MARKER / 2) / Math.max(width - MARKER, 1), range);
      if (next !== value) onValueChange(next);
      return next;
    };
    // Uses what `move` returns, since the parent may not have rendered the new value yet.
    const finish = (x: number) => current.current.onSlidingComplete?.(move(x));
    // A finger that goes up or down scrolls the page, also when it set out from a slider.
    const drag = Gesture.Pan()
      .withTestId('slider')
      .activeOffsetX([-4, 4])
      .failOffsetY([-10, 10])
      .onBegin(() => setIsPressed(true))
      .onUpdate(({ x }) => void move(x))
      .onEnd(({ x }) => finish(x))
      .onFinalize(() => setIsPressed(false));
    // Whichever gesture activates first cancels the other, so one touch doesn't finish twice.
    return Gesture.Race(
      drag,
      Gesture.Tap().onEnd(({ x }) => finish(x)),
    );
  }, []);

  // A stroke has no drag that could end later, so it reports the change and its completion
  // together.
  const act = ({ nativeEvent }: AccessibilityActionEvent) => {
    const change = nativeEvent.actionName === 'increment' ? stride(props) : -stride(props);
    const next = toStep(value + change, props);
    props.onValueChange(next);
    props.onSlidingComplete?.(next);
  };

  const size = isPressed ? PRESSED_MARKER : MARKER;
  // Reckoned with the resting size even while pressed, so the marker grows around its middle and
  // doesn't shift.
  const middle = MARKER / 2 + shareOf(value, props) * Math.max(width - MARKER, 0);
  return (
    <GestureDetector gesture={gesture}>
      <View
        accessible
        accessibilityRole="adjustable"
        accessibilityLabel={label}
        accessibilityValue={{ min, max, now: value, text: valueText }}
        accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
        onAccessibilityAction={act}
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
        testID={testID}
        style={styles.slider}
      >
        <View style={[styles.track, { backgroundColor: trackColor }]} />
        <View style={[styles.track, { right: undefined, width: middle, backgroundColor: color }]} />
        <View
          style={[
            styles.marker,
            { left: middle - size / 2, width: size, height: size, borderRadius: size / 2, backgroundColor: color },
          ]}
        />
      </View>
    </GestureDetector>
  );
}

const styles = StyleSheet.create({
  slider: { height: 44, justifyContent: 'center' },
  track: { position: 'absolute', left: 0, right: 0, height: 4, borderRadius: 2 },
  marker: { position: 'absolute' },
});
