import { useEffect, useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { animate } from '../../../platform/animate';
import { messagesOf } from '../../../platform/messages';
import { isMotionReduced } from '../../../platform/screen/reducedMotion';
import { useLatest } from '../../../platform/useLatest';
import { Animation } from '../../kit/Animation';
import { Appear } from '../../kit/Appear';
import { elevation } from '../../kit/elevation';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { textSize } from '../../kit/Text';
import { themed } from '../../kit/theme';

const messages = messagesOf('app.components.SendingOverlay', {
  label: 'Sending your message',
  sent: 'Your message was sent',
});

/** For customers who want less movement: where the plane stands still, and how long "Your message was sent" stays. */
const STILL = { at: 0.35, ms: 2500 };

type Props = {
  submitting: boolean;
  contactSend: boolean;
  /** The animation of a mail that was sent has come to its end. */
  onEnd: () => void;
  /** The last flight begins as soon as the mail was sent, from wherever the plane is. */
  prompt?: boolean;
};

/** Covers the screen from the first press until the mail has flown away, or failed. */
export const SendingOverlay = ({ submitting, contactSend, ...flight }: Props) =>
  submitting || contactSend ? <Flight {...flight} isSent={contactSend} /> : null;

/** A paper plane that comes in, hovers while the mail is on its way, and flies off once it was sent. */
function Flight({ isSent, onEnd, prompt = false }: Pick<Props, 'onEnd' | 'prompt'> & { isSent: boolean }) {
  const styles = useStyles();
  const [isStill] = useState(isMotionReduced);
  const [progress] = useState(() => new Animated.Value(isStill ? STILL.at : 0));
  const latest = useLatest({ isSent, onEnd });
  const isGone = useRef(false);
  const move = (toValue: number, duration: number, next: () => void) =>
    animate(progress, toValue, duration, { useNativeDriver: false }).start(({ finished }) => {
      if (finished && !isGone.current) next();
    });
  const flyOff = () => move(1, 5000, () => latest.current.onEnd());
  const hover = () =>
    move(0.35, 2000, () => {
      if (latest.current.isSent) flyOff();
      else move(0.15, prompt ? 2000 : 1, hover);
    });
  // biome-ignore lint/correctness/useExhaustiveDependencies: each part of the flight begins once
  useEffect(() => {
    if (isStill) return;
    isGone.current = false;
    move(0.15, 3000, hover);
    return () => {
      isGone.current = true;
      progress.stopAnimation();
    };
  }, []);
  // biome-ignore lint/correctness/useExhaustiveDependencies: a new movement ends the one under way
  useEffect(() => {
    if (!isSent) return;
    if (isStill) {
      const end = setTimeout(() => latest.current.onEnd(), STILL.ms);
      return () => clearTimeout(end);
    }
    if (prompt) flyOff();
  }, [isSent]);
  return (
    <View accessibilityViewIsModal style={styles.layer}>
      <Appear style={styles.ground}>
        <Animation source="contactSend" progress={progress} style={styles.plane} />
        <FormattedMessage
          {...(isSent ? messages.sent : messages.label)}
          accessibilityLiveRegion="polite"
          style={styles.text}
        />
      </Appear>
    </View>
  );
}

const useStyles = themed((colors) => ({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, zIndex: 10_000, ...elevation(2) },
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  text: { padding: Metrics.space2x, fontSize: textSize.text, textAlign: 'center' },
  plane: { width: Metrics.screenWidth / 2, height: Metrics.screenWidth / 2 },
}));
