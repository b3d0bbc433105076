/*
 * Draws a pressable bar that passes for a search field and can be slid into a header by its owner.
 * One animated value drives the bar's margin and both shifts, so they move in step. The owner
 * starts a move through the ref; the bar itself does nothing but report presses.
 */
import { type Ref, useImperativeHandle, useState } from 'react';
import { Animated } from 'react-native';
import { animate } from '../../platform/animate';
import { elevation } from './elevation';
import { Icon } from './Icon';
import { Label, type LabelText } from './Label';
import { Metrics } from './metrics';
import { textSize } from './Text';
import { Touchable } from './Touchable';
import { themed } from './theme';

export type SearchBarHandle = {
  /** 0 lifts it into a collapsed header, 1 gives it its own place again. */
  animate: (state: 0 | 1) => void;
};

type Props = { onPress: () => void; placeholder: LabelText; testID?: string; ref?: Ref<SearchBarHandle> };

/** Looks like a search field and leads to the search. */
export function SearchBar({ placeholder, ref, ...props }: Props) {
  const styles = useStyles();
  // Created once and kept across renders, so a re-render in the middle of a move doesn't reset it.
  // It starts at 1, the bar's own place.
  const [state] = useState(() => new Animated.Value(1));
  useImperativeHandle(ref, () => ({
    animate: (to) => animate(state, to, 300, { useNativeDriver: false }).start(), // widths have no native driver
  }));
  const between = (...outputRange: number[]) => state.interpolate({ inputRange: [0, 1], outputRange });
  // At 0 the bar is 88 narrower and stands 55 higher and 45 to the right, which leaves 45 free on
  // its left and 43 on its right.
  const transform = [{ translateY: between(-55, 0) }, { translateX: between(45, 0) }];
  return (
    <Touchable {...props} animated style={[styles.bar, { marginRight: between(88, 0), transform }]}>
      <Icon name="search" style={styles.glyph} />
      <Label text={placeholder} numberOfLines={1} style={styles.placeholder} />
    </Touchable>
  );
}

const useStyles = themed((colors) => ({
  bar: {
    zIndex: 2,
    alignSelf: 'stretch',
    flexDirection: 'row',
    alignItems: 'center',
    gap: Metrics.space1x,
    minHeight: 44,
    paddingHorizontal: Metrics.space2x,
    borderWidth: 1,
    borderColor: colors.primaryColorDark,
    borderRadius: 22,
    backgroundColor: colors.white,
    ...elevation(2),
  },
  glyph: { fontSize: 14, color: colors.textGrey },
  placeholder: { flexShrink: 1, fontSize: textSize.body, color: colors.textGrey },
}));
