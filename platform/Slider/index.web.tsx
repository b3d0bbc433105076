/*
 * Puts the app's look on the browser's range input. The component passes its colours and the
 * marker's middle as custom properties, which one shared stylesheet reads for track and marker.
 * Movements go to the parent through React's handler, while the end of a movement comes from a
 * listener on the element itself.
 */
import { type CSSProperties, useEffect, useRef } from 'react';
import { useLatest } from '../useLatest';
import { shareOf } from './sliderSteps';
import { MARKER, PRESSED_MARKER, type SliderProps } from './types';

export type { SliderProps };

// The browser's own slider: fingers, keys and screen readers know it. Only its look needs rules that no inline style has.
const track = `height:4px;border-radius:2px;background:linear-gradient(to right,
var(--color) var(--middle),var(--track) var(--middle))`;
const marker = `box-sizing:border-box;width:${MARKER}px;height:${MARKER}px;border:0;border-radius:50%;
background:var(--color);transition:transform .1s`;
/**
 * Each engine's parts get rules of their own, because a browser drops a whole rule if it doesn't
 * know one of its selectors. The WebKit marker hangs from the top of the track, so 2 - 18 / 2 =
 * -7px centres it on the 4px line.
 */
const CSS = `
.app-slider{-webkit-appearance:none;appearance:none;display:block;width:100%;height:44px;margin:0;background:none;
cursor:pointer;outline:0}
.app-slider::-webkit-slider-runnable-track{${track}}
.app-slider::-moz-range-track{${track}}
.app-slider::-webkit-slider-thumb{-webkit-appearance:none;margin-top:${2 - MARKER / 2}px;${marker}}
.app-slider::-moz-range-thumb{${marker}}
.app-slider:active::-webkit-slider-thumb{transform:scale(${PRESSED_MARKER / MARKER})}
.app-slider:active::-moz-range-thumb{transform:scale(${PRESSED_MARKER / MARKER})}
.app-slider:focus-visible::-webkit-slider-thumb{outline:2px solid var(--color);outline-offset:3px}
.app-slider:focus-visible::-moz-range-thumb{outline:2px solid var(--color);outline-offset:3px}`;

/**
 * The id keeps it to one style element, however many sliders are mounted.
 */
function addStyle() {
  if (document.getElementById('app-slider-style')) return;
  document.head.append(Object.assign(document.createElement('style'), { id: 'app-slider-style', textContent: CSS }));
}

/** One marker on a track. */
export function Slider(props: SliderProps) {
  const { min, max, step, value, onValueChange, label, valueText, color, trackColor, testID } = props;
  const input = useRef<HTMLInputElement>(null);
  // The listener is attached only once, so it looks up the callback when it fires; otherwise it
  // would keep calling the one from the first render.
  const complete = useLatest(props.onSlidingComplete);
  useEffect(() => {
    addStyle();
    const slider = input.current;
    // React's own `onChange` tells of every movement; the browser's event of this name comes at the end of one.
    const onEnd = () => complete.current?.(Number(slider?.value));
    slider?.addEventListener('change', onEnd);
    return () => slider?.removeEventListener('change', onEnd);
  }, []);

  // The colour must change under the marker's middle, which stays half a marker away from both
  // edges: at 418px and half the way, 9 + 400 * 0.5 = 209px.
  const middle = `calc(${MARKER / 2}px + (100% - ${MARKER}px) * ${shareOf(value, props)})`;
  return (
    <input
      ref={input}
      type="range"
      className="app-slider"
      min={min}
      max={max}
      step={step}
      value={value}
      onChange={({ target }) => onValueChange(Number(target.value))}
      aria-label={label}
      aria-valuetext={valueText}
      data-testid={testID}
      style={{ '--color': color, '--track': trackColor, '--middle': middle } as CSSProperties}
    />
  );
}
