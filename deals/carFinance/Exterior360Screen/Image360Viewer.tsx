/*
 * Lays all pictures of an object over one another and makes one visible at a time, so that a
 * sideways drag or the two buttons seem to turn it. `stepOf` makes a direction of the drag,
 * `useTurning` limits how often a step is taken, and `frameBeside` finds the next index, going
 * around at the ends. Meanwhile `useProgress` counts the pictures that have loaded or failed, and
 * a loader covers the view until all have.
 */
import { useEffect, useMemo, useRef, useState } from 'react';
import { PanResponder, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { FormattedMessage, useFormattedMessage } from '../../kit/FormattedMessage';
import { IconButton } from '../../kit/IconButton';
import { Image } from '../../kit/Image';
import { FullScreenLoader } from '../../kit/Loader';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';
import { Floor } from '../kit/Floor';
import { frameBeside, stepOf } from './turning';

const messages = messagesOf('theme.Image360Viewer', {
  loading: 'Loading, {value, number}% Done',
  next: 'Turn left',
  previous: 'Turn right',
});

const TURN_MS = 100;
/** The progress is shown once no further picture has arrived for this long. */
const QUIET_MS = 1000;

/** An object seen from all sides, one picture for each. */
export function Image360Viewer({ imageURLs }: { imageURLs: string[] }) {
  const styles = useStyles();
  // The first list is kept for good: `turn` also holds on to the first `count`, so the two can't
  // come apart when the prop changes.
  const [frames] = useState(imageURLs);
  const count = frames.length;
  const { index, turn } = useTurning(count);
  const { progress, finish } = useProgress(count);
  const labels = { next: useFormattedMessage(messages.next), previous: useFormattedMessage(messages.previous) };
  const responder = useMemo(
    () =>
      PanResponder.create({
        // Takes over only drags that are more sideways than upright.
        onMoveShouldSetPanResponder: (_, { dx, dy }) => Math.abs(dx) > Math.abs(dy),
        onPanResponderMove: (_, { dx }) => {
          // `dx` is the distance since the drag began, so further moves in the same direction keep
          // asking for steps, and the limit on turns sets the pace. With 36 pictures on a width of
          // 360, -25 gives 1 and 5 gives -1.
          const step = stepOf(dx, Metrics.screenWidth, count);
          if (step) turn(step);
        },
      }),
    [count, turn],
  );
  return (
    <View {...responder.panHandlers} style={styles.viewer}>
      <Floor />
      {frames.map((uri, frame) => (
        <View
          // biome-ignore lint/suspicious/noArrayIndexKey: a frame is its place
          key={frame}
          pointerEvents="none"
          aria-hidden={frame !== index}
          style={[styles.frame, frame !== index && styles.hidden]}
        >
          <Image uri={uri} onLoad={() => finish(frame)} onError={() => finish(frame)} style={styles.picture} />
        </View>
      ))}
      <View pointerEvents="box-none" style={styles.buttons}>
        <IconButton icon="chevron-left" accessibilityLabel={labels.next} onPress={() => turn(1)} />
        <IconButton icon="chevron-right" accessibilityLabel={labels.previous} onPress={() => turn(-1)} />
      </View>
      {progress < 1 && (
        <FullScreenLoader>
          <FormattedMessage {...messages.loading} values={{ value: Math.round(progress * 100) }} style={styles.text} />
        </FullScreenLoader>
      )}
    </View>
  );
}

/** The picture in view. However fast the customer turns the car, it changes only once in `TURN_MS`. */
function useTurning(count: number) {
  const [index, setIndex] = useState(0);
  const state = useRef<{ timer?: ReturnType<typeof setTimeout>; next?: number }>({});
  useEffect(() => () => clearTimeout(state.current.timer), []);
  const [turn] = useState(() => (step: number) => {
    const waiting = state.current;
    // While the timer runs, only the latest step is kept: after a turn at 0 ms, steps of 1 at 30
    // ms and -1 at 80 ms lead to a single -1 at about 100 ms.
    if (waiting.timer) {
      waiting.next = step;
      return;
    }
    const go = (by: number) => {
      setIndex((before) => frameBeside(before, by, count));
      waiting.timer = setTimeout(() => {
        waiting.timer = undefined;
        const { next } = waiting;
        // Cleared before `go`, or the same step would repeat at every timer.
        waiting.next = undefined;
        if (next) go(next);
      }, TURN_MS);
    };
    go(step);
  });
  return { index, turn };
}

/** How many of the pictures have come, or will never come. */
function useProgress(count: number) {
  // A set, so a frame that reports twice counts once.
  const finished = useRef(new Set<number>());
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);
  const [progress, setProgress] = useState(0);
  useEffect(() => () => clearTimeout(timer.current), []);
  const finish = (frame: number) => {
    finished.current.add(frame);
    // Every report restarts the wait, so 27 of 36 pictures followed by a quiet second show 75%,
    // and the loader goes a second after the last one.
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setProgress(finished.current.size / count), QUIET_MS);
  };
  return { progress, finish };
}

const useStyles = themed((colors) => ({
  viewer: { flex: 1, userSelect: 'none', touchAction: 'none', cursor: 'grab' } as object,
  frame: { position: 'absolute', top: 0, right: 0, bottom: 0, left: 0 },
  hidden: { opacity: 0 },
  picture: { width: '100%', height: '100%' },
  buttons: {
    position: 'absolute',
    right: 0,
    bottom: Metrics.bottomSpacing + Metrics.space5x,
    left: 0,
    flexDirection: 'row',
    justifyContent: 'center',
    gap: Metrics.space3x,
  },
  text: { marginTop: Metrics.space2x, fontSize: textSize.body, textAlign: 'center', color: colors.textBlack },
}));
