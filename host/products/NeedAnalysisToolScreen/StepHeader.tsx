/*
 * Draws the wizard's progress: a row of labels, and below it numbered circles joined by a bar that
 * grows as `activeStep` rises. Steps already passed show a check, the present one a filled circle
 * with its number, later ones a plain number. The bar's length comes from an animated value that
 * is shared by all mounted headers and outlives them. Each change of step moves that value, and an
 * interpolation turns it into points for the present screen width.
 */
import { useEffect } from 'react';
import { Animated, StyleSheet, useWindowDimensions, View } from 'react-native';
import { animate } from '../../../platform/animate';
import { messagesOf } from '../../../platform/messages';
import { colors } from '../../kit/colors';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Icon } from '../../kit/Icon';
import { metrics } from '../../kit/metrics';
import { useAccentBackgroundColor, useAccentForegroundColor } from '../../kit/theme';

const messages = messagesOf('app.components.Header', {
  itemLabel: '{itemLabel}',
  stepLabel: '{stepLabel}',
});

/**
 * One label for each column, in step order. The list is fixed, while the number of circles follows
 * `numberOfSteps`, so the two rows line up only when both have three entries.
 */
const labels = ['Life Stage', 'Calculator', 'Register'];
/**
 * Used for the circles' size and for both ends of the bar, so that the bar still meets the
 * circles' edges when this changes.
 */
const CIRCLE = 30;

// One for the whole app: a new visit sets out from where the last one ended.
const progress = new Animated.Value(0);

type Props = { activeStep: number; numberOfSteps?: number };

/** Where one stands in the wizard. */
export function StepHeader({ activeStep, numberOfSteps = 3 }: Props) {
  // Read on each render, so the bar's end points follow a rotated or resized window without a new
  // animation.
  const { width: screenWidth } = useWindowDimensions();
  useEffect(() => {
    // Steps 0, 1 and 2 become 0, 0.5 and 1, the three stops of the interpolation below. The
    // divisor therefore belongs to a row of three.
    const movement = animate(progress, activeStep / 2, 300, { useNativeDriver: false }); // it drives a width
    movement.start();
    // Runs before the next step's movement and when the header goes. Without it an abandoned
    // movement would go on driving the shared value.
    return () => movement.stop();
  }, [activeStep]);
  // The bar starts at the screen's left edge and ends at the first circle's left side, the second
  // one's middle or the third one's right side. On a screen 400 wide that is 100 - 15 = 85, then
  // 200, then 300 + 15 = 315.
  const width = progress.interpolate({
    inputRange: [0, 0.5, 1],
    outputRange: [screenWidth / 4 - CIRCLE / 2, screenWidth / 2, (3 * screenWidth) / 4 + CIRCLE / 2],
  });
  const ground = useAccentBackgroundColor(styles.header);
  const ink = useAccentForegroundColor(styles.label);
  return (
    <View style={ground}>
      <View style={styles.row}>
        {labels.map((itemLabel, index) => (
          <View key={itemLabel} style={styles.column}>
            <FormattedMessage
              {...messages.itemLabel}
              values={{ itemLabel }}
              numberOfLines={2}
              aria-current={index === activeStep ? 'step' : undefined}
              style={[ink, index === activeStep && styles.current]}
            />
          </View>
        ))}
      </View>
      <View style={styles.track}>
        <View style={styles.rail} />
        <Animated.View style={[styles.bar, { width }]} />
        <View style={styles.row}>
          {Array.from({ length: numberOfSteps }, (_, index) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: a place in the row
            <View key={index} style={styles.column}>
              <View style={[styles.circle, activeStep >= index && styles.reached]}>
                {activeStep > index ? (
                  <Icon name="check" style={styles.check} />
                ) : (
                  <FormattedMessage
                    {...messages.stepLabel}
                    values={{ stepLabel: index + 1 }}
                    style={[styles.number, activeStep === index && styles.reachedNumber]}
                  />
                )}
              </View>
            </View>
          ))}
        </View>
      </View>
    </View>
  );
}

/**
 * The rail and the bar are absolute, so the circles alone give the track its height, and
 * `justifyContent` centres both lines on them. The circles come later in the tree and are
 * therefore painted over the lines.
 */
const styles = StyleSheet.create({
  header: { minHeight: 110, justifyContent: 'center', gap: metrics.space2x, overflow: 'hidden' },
  // Three columns whose middles stand at a quarter, half and three quarters of the screen.
  row: { flexDirection: 'row', paddingHorizontal: '12.5%' },
  column: { flex: 1, alignItems: 'center' },
  label: { fontSize: metrics.fontDescription, textAlign: 'center' },
  current: { fontWeight: '700' },
  track: { justifyContent: 'center' },
  rail: { position: 'absolute', left: 0, right: 0, height: 4, backgroundColor: colors.white, opacity: 0.3 },
  bar: { position: 'absolute', left: 0, height: 4, backgroundColor: colors.white },
  circle: {
    alignItems: 'center',
    justifyContent: 'center',
    width: CIRCLE,
    height: CIRCLE,
    borderRadius: CIRCLE / 2,
    borderWidth: 2,
    borderColor: colors.white,
    backgroundColor: colors.buttonPrimary,
  },
  reached: { backgroundColor: colors.white },
  number: { fontSize: metrics.fontDescription, fontWeight: '700', color: colors.white },
  reachedNumber: { color: colors.buttonPrimary },
  check: { fontSize: 18, color: colors.buttonPrimary },
});
