/*
 * Fades in a row of three dots and moves them in a wave while something loads. One animated value
 * runs from 0 to 1 in a loop, and each dot derives its opacity, height and size from it with a
 * delay of its own. Screen readers meet the row as a single progress bar with a label.
 */
import { useRef } from 'react';
import { Animated, Easing, StyleSheet } from 'react-native';
import { animate, useAnimated, useLoop } from '../../platform/animate';
import { messagesOf } from '../../platform/messages';
import { isMotionReduced } from '../../platform/screen/reducedMotion';
import { useFormattedMessage } from './FormattedMessage';
import { metrics } from './metrics';
import { useAccentBackgroundColor } from './theme';

const messages = messagesOf('app.components.Loader', {
  label: 'Loading',
});

const DOTS = [0, 1, 2];

/** Three dots that rise one after the other. */
export function Loader() {
  const opacity = useAnimated(1, 400, { from: 0 });
  // With reduced motion the value starts at 0.35, where the middle dot is at its peak and the
  // outer two are about a quarter of the way up.
  const turn = useRef(new Animated.Value(isMotionReduced() ? 0.35 : 0)).current;
  useLoop(() => animate(turn, 1, 1200, { easing: Easing.linear }));

  const dot = useAccentBackgroundColor(styles.dot);
  const label = useFormattedMessage(messages.label);
  return (
    <Animated.View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={label}
      style={[styles.box, { opacity }]}
    >
      {DOTS.map((index) => {
        const start = 0.15 * index;
        // Each dot rises for 0.2 of the turn and falls for 0.2, starting 0.15 after the one
        // before. The tiny step keeps the points strictly increasing: the first dot would
        // otherwise have 0 twice, and gets 0, 0.0001, 0.2002, 0.4003 and 1.0004.
        const inputRange = [0, start, start + 0.2, start + 0.4, 1].map((at, step) => at + step * 0.0001);
        // Both ends are low, so the loop can start over without a jump.
        const wave = (low: number, high: number) =>
          turn.interpolate({ inputRange, outputRange: [low, low, high, low, low] });
        return (
          <Animated.View
            key={index}
            style={[
              dot,
              { opacity: wave(0.35, 1), transform: [{ translateY: wave(0, -14) }, { scale: wave(0.85, 1) }] },
            ]}
          />
        );
      })}
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  box: {
    flexDirection: 'row',
    alignSelf: 'center',
    alignItems: 'center',
    justifyContent: 'center',
    gap: metrics.space2x,
    width: 320,
    maxWidth: '100%',
    flexGrow: 1, // in the middle of a page that holds nothing else
    minHeight: 160,
  },
  dot: { width: 16, height: 16, borderRadius: 8 },
});
