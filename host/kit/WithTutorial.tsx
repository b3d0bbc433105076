/*
 * Wraps a control and places a callout beside it until the user dismisses it. The local
 * configuration holds a flag for each dismissed tutorial, and the callout is drawn from those
 * flags. Dismissing one sets its flag, which hides that callout and lets those that depend on it
 * appear.
 */
import type { ReactNode } from 'react';
import { Animated, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { useAnimated } from '../../platform/animate';
import { messagesOf } from '../../platform/messages';
import { type TutorialName, tutorialNames, useLocalConfiguration } from '../shell/localConfigs';
import { colors } from './colors';
import { elevation } from './elevation';
import { FormattedMessage } from './FormattedMessage';
import { metrics } from './metrics';
import { Text, type Words } from './Text';
import { Touchable } from './Touchable';

/**
 * Passed on so that users of the wrapper can take the names from the same module.
 */
export { tutorialNames };

const messages = messagesOf('app.components.WithTutorial', {
  exitLabel: 'Tap to skip',
});

type Props = {
  children: ReactNode;
  heading: Words;
  description?: Words;
  /** Where the arrow is: a callout with its arrow on top hangs below the control. */
  position?: 'top' | 'bottom';
  /**
   * Without it the control is returned bare, with no view around it. Switching it on later moves
   * the control to another place in the tree, so React mounts it anew and its state is lost.
   */
  showTutorial?: boolean;
  tutorialName: TutorialName;
  /** Another callout that must have been dismissed before. */
  dependency?: TutorialName;
  styles?: { tutorialContainer?: StyleProp<ViewStyle>; arrow?: StyleProp<ViewStyle> };
};

/** A control with a callout that stays until the user has dismissed it once. */
export function WithTutorial({ children, showTutorial, tutorialName, dependency, ...callout }: Props) {
  const { data, success, update } = useLocalConfiguration();
  if (!showTutorial) return children;

  const tutorials = data?.tutorials;
  // Nothing is due before the configuration has loaded, since a missing flag would otherwise read
  // as not yet dismissed. For a callout B that depends on A, no flags means not due, A set means
  // due, and A and B both set means not due again.
  const isDue = success && tutorials && !tutorials[tutorialName] && (!dependency || tutorials[dependency]);
  // The update carries the rest of the data and the other flags along, so that only this flag
  // differs. A touch can call it twice, at its start and at its end, and the second call sets the
  // same flag to true again.
  return (
    <View style={styles.wrapper}>
      {children}
      {isDue && (
        <Callout
          {...callout}
          onDismiss={() => update({ ...data, tutorials: { ...tutorials, [tutorialName]: true } })}
        />
      )}
    </View>
  );
}

type CalloutProps = Pick<Props, 'heading' | 'description' | 'position' | 'styles'> & { onDismiss: () => void };

/**
 * The `styles` prop is renamed because it would otherwise hide the module's own `styles`, which
 * are needed here as well.
 */
function Callout({ heading, description, position = 'top', styles: custom, onDismiss }: CalloutProps) {
  const opacity = useAnimated(1, 300, { from: 0, delay: 300 });
  const isBelow = position === 'top';
  // The caller's container style follows the preset place and can therefore move the callout. The
  // opacity comes last, so that style can't override the fade.
  return (
    <Animated.View
      style={[styles.callout, isBelow ? styles.below : styles.above, custom?.tutorialContainer, { opacity }]}
    >
      {/* The start of a touch is enough; a press by keyboard or screen reader counts too. */}
      <Touchable onPressIn={onDismiss} onPress={onDismiss} style={styles.box}>
        <Text style={styles.heading}>{heading}</Text>
        {description && <Text style={styles.description}>{description}</Text>}
        <View style={styles.exit}>
          <FormattedMessage {...messages.exitLabel} style={styles.exitLabel} />
        </View>
      </Touchable>
      <View style={[styles.arrow, isBelow ? styles.arrowUp : styles.arrowDown, custom?.arrow]} />
    </Animated.View>
  );
}

/**
 * The arrow is a box of no size made of borders: two sides of 10 and one coloured border of this
 * height form a triangle 20 wide. The same number, negated, sets it just outside the callout. In a
 * callout 150 wide, a left of 65 puts the tip of the lower arrow at 75, the middle.
 */
const ARROW_HEIGHT = 12;

const styles = StyleSheet.create({
  wrapper: { overflow: 'visible', zIndex: 10 },
  callout: { position: 'absolute', zIndex: 10, width: 150 },
  below: { top: 50 },
  above: { bottom: 80 },
  box: {
    alignItems: 'center',
    gap: metrics.space1x,
    padding: metrics.space2x,
    borderRadius: metrics.radius3x,
    backgroundColor: colors.translucentBlack,
    ...elevation(2),
  },
  heading: { color: colors.white, fontSize: 14, fontWeight: '500', textAlign: 'center' },
  description: { color: colors.white, fontSize: 10, textAlign: 'center' },
  exit: {
    paddingVertical: 4,
    paddingHorizontal: metrics.space1x,
    borderRadius: metrics.radius2x,
    backgroundColor: colors.black,
  },
  exitLabel: { color: colors.white, fontSize: 10, fontWeight: '500' },
  arrow: {
    position: 'absolute',
    width: 0,
    height: 0,
    borderLeftWidth: 10,
    borderRightWidth: 10,
    borderLeftColor: colors.transparentBlack,
    borderRightColor: colors.transparentBlack,
  },
  arrowUp: {
    top: -ARROW_HEIGHT,
    left: 63,
    borderBottomWidth: ARROW_HEIGHT,
    borderBottomColor: colors.translucentBlack,
  },
  arrowDown: {
    bottom: -ARROW_HEIGHT,
    left: 65,
    borderTopWidth: ARROW_HEIGHT,
    borderTopColor: colors.translucentBlack,
  },
});
