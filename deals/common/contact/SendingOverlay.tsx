import { useEffect, useRef, useState } from 'react';
import { Animated, View } from 'react-native';
import { animate } from '../../../platform/animate';
import { messagesOf } from '../../../platform/messages';
import { Animation } from '../../kit/Animation';
import { Appear } from '../../kit/Appear';
import { elevation } from '../../kit/elevation';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { themed } from '../../kit/theme';

const messages = messagesOf('app.components.SendingOverlay', { label: 'Sending your message' });

type Props = {
  submitting: boolean;
  contactSend: boolean;
  error: boolean;
  /** The animation of a mail that was sent has come to its end. */
  onEnd: () => void;
};

/** Covers the screen from the first press until the mail has flown away, or failed. */
export function SendingOverlay({ submitting, contactSend, error, onEnd }: Props) {
  const [isShown, setIsShown] = useState(false);
  useEffect(() => {
    if (submitting) setIsShown(true);
    if (error) setIsShown(false);
  }, [submitting, error]);
  return isShown ? <Flight isSent={contactSend} onEnd={onEnd} /> : null;
}

/** How far a paper plane comes in, hovers while the mail is on its way, and flies off. */
function Flight({ isSent, onEnd }: { isSent: boolean; onEnd: () => void }) {
  const styles = useStyles();
  const [progress] = useState(() => new Animated.Value(0));
  const latest = useRef({ isSent, onEnd });
  latest.current = { isSent, onEnd };
  useEffect(() => {
    let isGone = false;
    const move = (toValue: number, duration: number, next: () => void) =>
      animate(progress, toValue, duration, { useNativeDriver: false }).start(({ finished }) => {
        if (finished && !isGone) next();
      });
    const hover = () => {
      move(0.35, 2000, () => {
        if (latest.current.isSent) move(1, 5000, () => latest.current.onEnd());
        else move(0.15, 1, hover);
      });
    };
    move(0.15, 3000, hover);
    return () => {
      isGone = true;
      progress.stopAnimation();
    };
  }, [progress]);
  return (
    <View
      accessible
      accessibilityRole="progressbar"
      accessibilityLabel={useFormattedMessage(messages.label)}
      accessibilityViewIsModal
      style={styles.layer}
    >
      <Appear style={styles.ground}>
        <Animation source="contactSend" progress={progress} style={styles.plane} />
      </Appear>
    </View>
  );
}

const useStyles = themed((colors) => ({
  layer: { position: 'absolute', top: 0, left: 0, right: 0, bottom: 0, zIndex: 10_000, ...elevation(2) },
  ground: { flex: 1, alignItems: 'center', justifyContent: 'center', backgroundColor: colors.white },
  plane: { width: Metrics.screenWidth / 2, height: Metrics.screenWidth / 2 },
}));
