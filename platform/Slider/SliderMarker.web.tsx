/*
 * Lays an invisible range input over a coloured circle, so the browser handles the keys while the
 * circle gives the look; the value itself stays with the parent.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { SliderMarkerProps } from './SliderMarker.types';

/** The browser's own slider, unseen: it knows every key and tells its value. */
export function SliderMarker({ value, onValueChange, label, color, size, style, ...range }: SliderMarkerProps) {
  const [isFocused, setIsFocused] = useState(false);
  // The input has no opacity, so its own focus outline can't be seen; the circle around it draws
  // one instead, where the browser deems it fitting.
  const ring = isFocused && { outlineStyle: 'solid', outlineWidth: 2, outlineOffset: 3, outlineColor: color };
  return (
    <View
      style={[style, { width: size, height: size, borderRadius: size / 2, backgroundColor: color }, ring as object]}
    >
      <input
        type="range"
        {...range}
        value={value}
        onChange={({ target }) => onValueChange(Number(target.value))}
        onFocus={({ target }) => setIsFocused(target.matches(':focus-visible'))}
        onBlur={() => setIsFocused(false)}
        aria-label={label}
        style={{ width: '100%', height: '100%', margin: 0, opacity: 0 }}
      />
    </View>
  );
}
