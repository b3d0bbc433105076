/*
 * Draws the lower part of the camera screen: an instruction, the button that takes the photo and,
 * after a failed attempt, an alert. It holds no state about the voucher; the parent passes
 * loading, hasCamera and the last error code, and gets the press back through onPress. While
 * loading, an overlay with a loader covers the screen and the footer slides down.
 */
import { LinearGradient, type LinearGradientProps } from 'expo-linear-gradient';
import { Animated, StyleSheet, View } from 'react-native';
import { useAnimated } from '../../../platform/animate';
import { messagesOf } from '../../../platform/messages';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Loader } from '../../kit/Loader';
import { Metrics } from '../../kit/metrics';
import { OutlinePillButton } from '../../kit/OutlinePillButton';
import { textSize } from '../../kit/Text';
import { getColor, themed } from '../../kit/theme';

const messages = messagesOf('app.screens.CameraRedemptionScreen', {
  instructions: 'Bring your voucher code in camera and verify it!',
  loadingInstruction: 'Verifying code ...',
  buttonLabel: 'Verify Now',
  noCamera: 'The camera can’t be used. Please allow it in the settings of your device.',
});

const errors = messagesOf('app.screens.CameraRedemptionScreen.error', {
  unmatched: 'No token found in image, please try again',
  alreadyCreated: 'Coupon already assigned to other user. Please use valid coupon',
  invalidCode: 'Invalid Code, please try again with valid code',
  other: 'Something went wrong please try again.',
  unknownError: 'Something went wrong please try again.',
});

/**
 * Finds the message for an error code. The type is partial, so a lookup may give undefined and has
 * to be checked before use.
 */
const errorMessages: Partial<Record<string, (typeof errors)[keyof typeof errors]>> = {
  UNMATCHED: errors.unmatched,
  ALREADY_CREATED: errors.alreadyCreated,
  INVALID_CODE: errors.invalidCode,
  OTHER: errors.other,
  UNKNOWN_ERROR: errors.unknownError,
};

/**
 * A function and not a constant, so that the colours are looked up at each render and not once
 * when the module loads. The gradient runs from the bottom upwards: dark for the lower half, then
 * fading out to the top edge.
 */
const footerGradientProps = (): LinearGradientProps => ({
  start: { x: 0, y: 1 },
  end: { x: 0, y: 0 },
  locations: [0.5, 1],
  colors: [getColor('accentColorDark'), getColor('accentTransparent')],
});

type Props = {
  onPress: () => void;
  loading: boolean;
  /**
   * When false, the button is disabled and the instruction tells how to allow the camera, unless a
   * code is being verified, whose text goes first.
   */
  hasCamera: boolean;
  /** The code of the last outcome, unless it was good. */
  error?: string;
};

export function CameraRedemptionFooter({ onPress, loading, hasCamera, error }: Props) {
  const styles = useStyles();
  // 1 stands for lowered and 0 for raised. It starts from 1 even when nothing is loading, so the
  // footer rises into view at first.
  const lowered = useAnimated(loading ? 1 : 0, 500, { from: 1 });
  // Lowered means 64 further down; halfway, at 0.5, the shift is 32.
  const translateY = lowered.interpolate({ inputRange: [0, 1], outputRange: [0, 64] });
  // The error can also be a status of the campaign. A code that the table lacks finds no message,
  // and then no alert is drawn.
  const fault = error ? errorMessages[error] : undefined;
  return (
    <>
      {loading && (
        <View style={styles.overlay}>
          <Loader />
        </View>
      )}
      <Animated.View style={[styles.footer, { transform: [{ translateY }] }]}>
        <LinearGradient {...footerGradientProps()} style={StyleSheet.absoluteFill} />
        {fault && <FormattedMessage {...fault} accessibilityRole="alert" style={styles.error} />}
        <FormattedMessage
          {...(loading ? messages.loadingInstruction : hasCamera ? messages.instructions : messages.noCamera)}
          aria-live="polite"
          style={styles.instructions}
        />
        <OutlinePillButton
          type="reverse"
          label={messages.buttonLabel}
          onPress={onPress}
          disabled={loading || !hasCamera}
        />
      </Animated.View>
    </>
  );
}

/**
 * The overlay and the footer are both positioned absolutely, and the footer is rendered later, so
 * its texts stay above the dark layer. The footer's bottom padding adds bottomSpacing to its own
 * space.
 */
const useStyles = themed((colors) => ({
  overlay: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: colors.overlayBlack,
  },
  footer: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    alignItems: 'center',
    gap: Metrics.space2x,
    paddingTop: Metrics.space12x,
    paddingHorizontal: Metrics.space4x,
    paddingBottom: Metrics.space4x + Metrics.bottomSpacing,
  },
  error: {
    overflow: 'hidden',
    paddingVertical: Metrics.space1x,
    paddingHorizontal: Metrics.space2x,
    borderRadius: Metrics.radius3x,
    fontSize: textSize.body,
    lineHeight: 20,
    textAlign: 'center',
    color: colors.white,
    backgroundColor: colors.errorBackground,
  },
  instructions: {
    fontSize: textSize.text,
    lineHeight: 22,
    fontWeight: '500',
    textAlign: 'center',
    color: colors.white,
  },
}));
