/*
 * Lets a finger, or a screen reader through the markers, choose both ends of a range. The slider
 * itself catches the touch, turns its place into a value, settles which end that moves and reports
 * the new pair. It keeps no values of its own: the markers move once the parent hands the pair
 * back. Its state is the measured width and the end being held.
 */
import { useMemo, useState } from 'react';
import { type GestureResponderEvent, PanResponder, StyleSheet, View } from 'react-native';
import { useLatest } from '../useLatest';
import { SliderMarker } from './SliderMarker';
import { type End, type Ends, endAt, moveEnd, shareOf, valueAt } from './sliderSteps';
import { MARKER, PRESSED_MARKER, type SliderRange } from './types';

type Props = SliderRange & {
  values: Ends;
  /** Follows the finger. */
  onValuesChange: (values: [number, number]) => void;
  /** Name the two markers for screen readers. */
  labels: readonly [least: string, highest: string];
  color: string;
  trackColor: string;
};

/** Farther than this the finger no longer taps. */
const SLOP = 4;

/** Two markers on a track; they may meet. */
export function RangeSlider(props: Props) {
  const { values, onValuesChange, labels, color, trackColor, min, max, step } = props;
  const range = { min, max, step };
  const [width, setWidth] = useState(0);
  const [held, setHeld] = useState<End>();
  const current = useLatest({ ...props, width });

  // Made once, so that `start`, `end` and `isDragging` outlive the renders that a drag causes.
  // Props and width must therefore be read through `current`, not from the closure.
  const responder = useMemo(() => {
    let start = 0;
    let end: End | undefined;
    let isDragging = false;
    const move = (dx: number) => {
      const { width, values, onValuesChange, ...range } = current.current;
      // The middle of a marker travels the width less one marker: at 418 wide, x = 209 gives (209
      // - 9) / 400, half the way. The 1 avoids dividing by zero before layout.
      const at = (x: number) => valueAt((x - MARKER / 2) / Math.max(width - MARKER, 1), range);
      const value = at(start + dx);
      // The end is settled once per touch, by where the finger came down. If both ends stand
      // exactly there, the direction decides: with [40, 40], moving to 30 takes end 0. Until the
      // value differs, nothing moves.
      end ??= endAt(values, at(start)) ?? endAt(values, value);
      if (end === undefined) return;
      setHeld(end);
      const next = moveEnd(values, end, value);
      if (next[end] !== values[end]) onValuesChange(next);
    };
    const release = () => setHeld(undefined);
    return PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderGrant: ({ nativeEvent }: GestureResponderEvent) => {
        start = nativeEvent.locationX;
        end = undefined;
        isDragging = false;
      },
      // A finger that goes up or down scrolls the page, also when it set out from here.
      onPanResponderMove: (_, { dx, dy }) => {
        isDragging ||= Math.abs(dx) > SLOP && Math.abs(dx) > Math.abs(dy);
        if (isDragging) move(dx);
      },
      onPanResponderTerminationRequest: () => !isDragging,
      onPanResponderRelease: (_, { dx, dy }) => {
        // A touch that hardly moved counts as a tap; one that went up or down without becoming a
        // drag changes nothing. `release` comes last because `move` marks an end as held.
        if (isDragging || Math.hypot(dx, dy) <= SLOP) move(dx);
        release();
      },
      onPanResponderTerminate: release,
    });
  }, []);

  const middles = values.map((value) => MARKER / 2 + shareOf(value, range) * Math.max(width - MARKER, 0));
  // Sorted so that the coloured part never gets a negative width, even if the values arrive
  // crossed.
  const [from = 0, to = 0] = [...middles].sort((a, b) => a - b);
  return (
    <View
      {...responder.panHandlers}
      testID="rangeSlider"
      onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width)}
      style={styles.slider}
    >
      <View style={[styles.track, { left: 0, right: 0, backgroundColor: trackColor }]} />
      <View style={[styles.track, { left: from, width: to - from, backgroundColor: color }]} />
      {([0, 1] as const).map((end) => {
        const size = held === end ? PRESSED_MARKER : MARKER;
        return (
          <SliderMarker
            key={end}
            {...range}
            value={values[end]}
            onValueChange={(value) => onValuesChange(moveEnd(values, end, value))}
            label={labels[end]}
            color={color}
            size={size}
            style={[styles.marker, { left: (middles[end] ?? 0) - size / 2 }]}
          />
        );
      })}
    </View>
  );
}

/**
 * Track and markers let touches through, so `locationX` is measured from the slider itself and not
 * from a marker.
 */
const styles = StyleSheet.create({
  slider: { height: 44, justifyContent: 'center', touchAction: 'pan-y', cursor: 'pointer' } as object,
  track: { position: 'absolute', height: 4, borderRadius: 2, pointerEvents: 'none' },
  marker: { position: 'absolute', pointerEvents: 'none' },
});
