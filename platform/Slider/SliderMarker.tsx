/*
 * Draws a round marker and lets a screen reader move it by strokes.
 */
import { View } from 'react-native';
import type { SliderMarkerProps } from './SliderMarker.types';
import { stride, toStep } from './sliderSteps';

export function SliderMarker({ value, onValueChange, label, color, size, style, ...range }: SliderMarkerProps) {
  return (
    <View
      accessible
      accessibilityRole="adjustable"
      accessibilityLabel={label}
      accessibilityValue={{ min: range.min, max: range.max, now: value }}
      accessibilityActions={[{ name: 'increment' }, { name: 'decrement' }]}
      onAccessibilityAction={({ nativeEvent }) => {
        // From 10 to 50 in steps of 1 a stroke is 40 / 20 = 2. At either end `toStep` holds the
        // value inside the range.
        const change = nativeEvent.actionName === 'increment' ? stride(range) : -stride(range);
        onValueChange(toStep(value + change, range));
      }}
      style={[style, { width: size, height: size, borderRadius: size / 2, backgroundColor: color }]}
    />
  );
}
