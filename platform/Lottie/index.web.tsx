import type { AnimationItem } from 'lottie-web';
import { useEffect, useRef } from 'react';
import { View } from 'react-native';
import { isMotionReduced } from '../screen/reducedMotion';
import { useLatest } from '../useLatest';
import { type LottieProps, STILL } from './types';

// The light player needs nothing from outside and evaluates no scripts.
const loadPlayer = () => import('lottie-web/build/player/lottie_light').then((module) => module.default);

/** A vector animation. Its place stays empty until the player is there. */
export function Lottie({ source, style, ...options }: LottieProps) {
  const frame = useRef<View>(null);
  const latest = useLatest(options);
  const { progress } = options;

  useEffect(() => {
    let item: AnimationItem | undefined;
    let isOver = false;
    let listener: string | undefined;
    const start = async () => {
      const player = await loadPlayer();
      if (isOver) return;
      const { autoplay, loop, speed = 1, innerRef } = latest.current;
      const isStill = isMotionReduced();
      const shown = player.loadAnimation({
        container: frame.current as unknown as Element,
        animationData: structuredClone(source), // the player writes into it
        renderer: 'svg',
        autoplay: Boolean(autoplay) && !progress && !isStill,
        loop: loop ?? true,
      });
      item = shown;
      shown.setSpeed(speed);
      shown.addEventListener('complete', () => latest.current.onAnimationFinish?.());
      const show = (value: number) => shown.goToAndStop(value * (shown.totalFrames - 1), true);
      if (isStill && !progress) show(STILL);
      if (progress) {
        listener = progress.addListener(({ value }) => show(value));
        show((progress as unknown as { __getValue(): number }).__getValue());
      }
      innerRef?.({ play: () => isStill || shown.goToAndPlay(0), reset: () => shown.goToAndStop(0) });
    };
    start().catch(() => {}); // decoration: whoever waits has a text beside it
    return () => {
      isOver = true;
      if (listener) progress?.removeListener(listener);
      if (item) latest.current.innerRef?.(null);
      item?.destroy();
    };
  }, [source, progress]);

  return <View ref={frame} aria-hidden style={style} />;
}
