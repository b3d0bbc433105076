import { useIsFocused } from '@react-navigation/native';
import { useCallback, useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';
import { nativeDriver } from '../../../../platform/animate';
import { watchHeading } from '../../../../platform/device/compass';
import { useLatest } from '../../../../platform/useLatest';
import { isJump } from './geometry';

/** The direction in which the customer looks: by the compass, or without one as `face` was told. */
export function useHeading(isHeld: boolean) {
  const [value] = useState(() => new Animated.Value(0));
  const current = useRef(0);
  const isInFront = useIsFocused();
  const held = useLatest(isHeld);
  /** Missing until it is known whether the device has a compass. */
  const [hasCompass, setHasCompass] = useState<boolean>();

  const face = useCallback(
    (heading: number) => {
      const from = current.current;
      current.current = heading;
      if (isJump(from, heading)) value.setValue(heading);
      else Animated.spring(value, { toValue: heading, friction: 14, useNativeDriver: nativeDriver }).start();
    },
    [value],
  );
  useEffect(() => {
    if (!isInFront) return;
    let isGone = false;
    const watch = watchHeading((heading) => held.current || face(heading));
    const know = (is: boolean) => isGone || setHasCompass(is);
    watch.isAvailable.then(know, () => know(false));
    return () => {
      isGone = true;
      watch.stop();
    };
  }, [face, isInFront]);
  return { value, current, hasCompass, face };
}
