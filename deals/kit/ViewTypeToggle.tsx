import { useState } from 'react';
import { Animated, type StyleProp, type ViewStyle } from 'react-native';
import { useAnimated } from '../../platform/animate';
import { messagesOf } from '../../platform/messages';
import { showZelmoEyes } from '../shell/features';
import { elevation } from './elevation';
import { useFormattedMessage } from './FormattedMessage';
import { Icon } from './Icon';
import { Image } from './Image';
import { Metrics } from './metrics';
import { Touchable } from './Touchable';
import { themed } from './theme';

export type ViewType = 'list' | 'camera' | 'map';

const messages = messagesOf('app.components.ViewTypeToggle', {
  list: 'Show as a list',
  camera: 'Show in the camera',
  map: 'Show on the map',
});

const all: ViewType[] = ['list', 'camera', 'map'];

type Props = {
  value?: ViewType;
  validValues?: ViewType[];
  /** Given the view type on offer; the caller sets the new value. */
  onPress: (type: ViewType) => void;
  bottom?: number;
  /** Takes its place in the layout instead of floating over it. */
  isWrapped?: boolean;
  style?: StyleProp<ViewStyle>;
};

/** The option after the current one, from the last back to the first. */
export const nextViewType = (value: ViewType, options: ViewType[]): ViewType | undefined =>
  options[(options.indexOf(value) + 1) % options.length];

/** Switches between the ways to look at a listing. */
export function ViewTypeToggle({
  value = 'list',
  validValues = all,
  onPress,
  bottom = 36 + Metrics.bottomSpacing,
  isWrapped = false,
  style,
}: Props) {
  const styles = useStyles();
  const [options] = useState(() =>
    all.filter((type) => validValues.includes(type) && (type !== 'camera' || showZelmoEyes())),
  );
  const next = nextViewType(value, options);
  const distance = useAnimated(-bottom, 500);
  const label = useFormattedMessage(messages[next ?? 'list']);
  if (!next) return null;
  return (
    <Animated.View
      pointerEvents="box-none"
      style={[!isWrapped && [styles.floating, { transform: [{ translateY: distance }] }], style]}
    >
      <Touchable accessibilityLabel={label} onPress={() => onPress(next)} style={styles.button}>
        {next === 'camera' ? (
          <Image title="zelmoEyesReverse" resizeMode="cover" style={styles.picture} />
        ) : (
          <Icon name={next} style={styles.glyph} />
        )}
      </Touchable>
    </Animated.View>
  );
}

const useStyles = themed((colors) => ({
  floating: { position: 'absolute', right: Metrics.space2x, bottom: 0, zIndex: 10 },
  button: {
    width: 56,
    height: 56,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 2, // it may float over something of its own colour
    borderColor: colors.white,
    borderRadius: 28,
    backgroundColor: colors.accentColor,
    ...elevation(2),
  },
  picture: { width: 52, height: 52, borderRadius: 26 },
  glyph: { fontSize: 22, color: colors.white },
}));
