/*
 * Lets a picture be enlarged and moved by touch inside a fixed frame. The pan responder works on
 * plain variables and writes to animated values, so a moving finger causes no render; React state
 * changes only when zooming begins or ends. The functions in `useMemo` are made once and read
 * current sizes and callbacks through `latest`. Taps go a separate way, through `press`, which
 * either calls `onPress` or pairs two taps into `toggle`.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { Animated, type GestureResponderEvent, PanResponder, StyleSheet, View } from 'react-native';
import { animate } from '../../../platform/animate';
import { pinchable } from '../../../platform/screen/pinch';
import { useLatest } from '../../../platform/useLatest';
import { Image } from '../../kit/Image';
import { Touchable } from '../../kit/Touchable';
import { fingersOf, kept, moved, WHOLE, type Zoom, zoomAt } from './zoom';

const DOUBLE_TAP_MS = 300;

type Props = {
  image: string;
  label: string;
  width: number;
  height: number;
  /** What a tap on the whole picture does. Without this a double tap zooms. */
  onPress?: () => void;
  /** Told true when the customer begins to zoom, and false when the picture is whole again. */
  onZoom: (isZoomed: boolean) => void;
};

/** A picture as large as its frame allows. Two fingers or a double tap bring it nearer, one finger moves it then. */
export function ZoomablePhoto({ image, label, width, height, onPress, onZoom }: Props) {
  const [isZoomed, setIsZoomed] = useState(false);
  // Unknown until the picture has loaded; `kept` is given undefined until then.
  const [picture, setPicture] = useState<{ width: number; height: number }>();
  const frame = useRef<View>(null);
  const lastTap = useRef(0);
  const latest = useLatest({ onZoom, picture, width, height });

  const { scale, x, y, responder, toggle, showWhole } = useMemo(() => {
    // In the transform `x` and `y` stand before `scale`, so they are distances on the screen and
    // aren't multiplied by it.
    const values = { scale: new Animated.Value(1), x: new Animated.Value(0), y: new Animated.Value(0) };
    let middle = { x: latest.current.width / 2, y: latest.current.height / 2 };
    let zoom = WHOLE;
    let fingers = fingersOf([]);
    let wasZoomed = false;

    const within = (next: Zoom) => kept(next, latest.current, latest.current.picture);
    // Passes on changes alone, so the parent isn't told the same thing twice.
    const tell = (now: boolean) => {
      if (now === wasZoomed) return;
      wasZoomed = now;
      setIsZoomed(now);
      latest.current.onZoom(now);
    };
    const measure = (then?: () => void) =>
      frame.current?.measureInWindow((left, top) => {
        middle = { x: left + latest.current.width / 2, y: top + latest.current.height / 2 };
        then?.();
      });
    // `zoom` takes its final value at once while the drawn values follow over 200 ms.
    const glide = (next: Zoom) => {
      zoom = next;
      const to = (key: keyof Zoom) => animate(values[key], next[key], 200, { useNativeDriver: false });
      Animated.parallel([to('scale'), to('x'), to('y')]).start();
      tell(next.scale > 1);
    };
    const follow = ({ nativeEvent }: GestureResponderEvent) => {
      const now = fingersOf(nativeEvent.touches);
      // Each move is reckoned from the fingers of the one before, so `fingers` must be renewed
      // after this step.
      zoom = within(moved(zoom, fingers, now, middle));
      fingers = now;
      for (const key of ['scale', 'x', 'y'] as const) values[key].setValue(zoom[key]);
    };
    // A scale of 1.03 falls back to the whole picture, while 1.3 stays.
    const end = () => glide(zoom.scale < 1.05 ? WHOLE : zoom);
    const isMine = ({ nativeEvent }: GestureResponderEvent) => nativeEvent.touches.length > 1;
    return {
      ...values,
      // Comparing the object itself is enough, because returning to the whole picture stores
      // `WHOLE` itself.
      showWhole: () => zoom !== WHOLE && glide(WHOLE),
      toggle: ({ nativeEvent: { pageX, pageY } }: GestureResponderEvent) =>
        measure(() => {
          // With the middle at 200, a tap at 300 lies 100 to the right of it; the picture doubles
          // about that point.
          const at = { x: pageX - middle.x, y: pageY - middle.y };
          glide(zoom.scale > 1 ? WHOLE : within(zoomAt(WHOLE, 2, at)));
        }),
      responder: PanResponder.create({
        onStartShouldSetPanResponderCapture: isMine,
        // One finger takes over only on an enlarged picture and after more than 4 points, so that
        // a slightly unsteady tap still reaches the `Touchable`.
        onMoveShouldSetPanResponderCapture: (event, { dx, dy }) =>
          isMine(event) || (zoom.scale > 1 && Math.hypot(dx, dy) > 4),
        onPanResponderGrant: (event) => {
          fingers = fingersOf(event.nativeEvent.touches);
          measure();
          // Told before the scale changes, so the parent can hold still from the start of the
          // gesture. `end` takes it back if the picture is whole.
          tell(true);
        },
        onPanResponderMove: follow,
        onPanResponderTerminationRequest: () => false,
        onPanResponderRelease: end,
        onPanResponderTerminate: end,
      }),
    };
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: follows a turned phone
  useEffect(() => {
    // Also runs on mounting, where the picture is whole and nothing happens.
    showWhole();
  }, [width, height]);

  const press = (event: GestureResponderEvent) => {
    // On an enlarged picture taps go on to the double-tap check even with `onPress`, which leaves
    // a way back to the whole.
    if (onPress && !isZoomed) return onPress();
    const now = Date.now();
    const isSecond = now - lastTap.current < DOUBLE_TAP_MS;
    // Setting 0 ends the pair. Of taps at 0, 200 and 350 ms after the first, the second toggles
    // and the third begins a new pair.
    lastTap.current = isSecond ? 0 : now;
    if (isSecond) toggle(event);
  };
  return (
    <View ref={frame} {...responder.panHandlers} style={[styles.frame, { width, height }, pinchable(isZoomed)]}>
      <Touchable
        {...(!onPress && { accessibilityRole: 'image' as const, tabIndex: -1 })}
        accessibilityLabel={label}
        activeOpacity={1}
        android_ripple={null}
        onPress={press}
        style={[StyleSheet.absoluteFill, pinchable(isZoomed)]}
      >
        <Animated.View
          pointerEvents="none"
          style={[styles.picture, { transform: [{ translateX: x }, { translateY: y }, { scale }] }]}
        >
          <Image
            uri={image}
            title="defaultCover"
            onLoad={({ source }) => setPicture({ width: source.width, height: source.height })}
            style={styles.picture}
          />
        </Animated.View>
      </Touchable>
    </View>
  );
}

/**
 * `overflow` cuts off what an enlarged picture would show outside its frame.
 */
const styles = StyleSheet.create({ frame: { overflow: 'hidden' }, picture: { flex: 1 } });
