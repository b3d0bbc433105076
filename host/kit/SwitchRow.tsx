/*
 * Draws a row with an optional picture, a title and a switch, all of it one control with the title
 * as its spoken name. It keeps no state: a press only calls `onPress`, and the thumb moves when
 * the parent passes a new `active`.
 */
import { Animated, StyleSheet, View } from 'react-native';
import { useAnimated } from '../../platform/animate';
import { colors } from './colors';
import { Image } from './Image';
import { metrics } from './metrics';
import { Text } from './Text';
import { Touchable } from './Touchable';
import { useSwitchBackground } from './theme';

type Props = {
  title: string;
  active: boolean;
  onPress: () => void;
  /** Null keeps its place free, where other rows have one. */
  picture?: { title?: string; uri?: string } | null;
};

/** One choice of several, switched on and off by a press anywhere on it. */
export function SwitchRow({ title, active, onPress, picture }: Props) {
  // The thumb can travel 20: a track of 48, less a padding of 2 on each side and the thumb's own
  // 24. A change to one of these sizes has to change this number too.
  const position = useAnimated(active ? 20 : 0, 150);
  const on = useSwitchBackground();
  // The picture has three cases. An object draws the image, null draws an empty box of the same 36
  // by 36 so that titles line up, and undefined draws nothing, so the title starts at the row's
  // edge.
  return (
    <Touchable
      accessibilityRole="switch"
      accessibilityLabel={title}
      aria-checked={active}
      onPress={onPress}
      style={styles.row}
    >
      {picture ? <Image {...picture} style={styles.picture} /> : picture === null && <View style={styles.picture} />}
      <Text style={styles.title}>{title}</Text>
      <View style={[styles.track, active && { backgroundColor: on }]}>
        <Animated.View style={[styles.thumb, { transform: [{ translateX: position }] }]} />
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: metrics.space2x,
    minHeight: 64,
    marginHorizontal: metrics.space2x,
    paddingVertical: metrics.space1x,
    borderBottomWidth: 1,
    borderBottomColor: colors.primary1Color,
  },
  picture: { width: 36, height: 36 },
  title: { flex: 1, fontSize: metrics.fontInput, color: colors.textBlack },
  track: { width: 48, height: 28, padding: 2, borderRadius: 14, backgroundColor: colors.checkboxBackground },
  thumb: { width: 24, height: 24, borderRadius: 12, backgroundColor: colors.white },
});
