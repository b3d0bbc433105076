import { useEffect, useRef, useState } from 'react';
import { StyleSheet } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { colors } from '../../kit/colors';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { metrics } from '../../kit/metrics';

const { count: countMessage } = messagesOf('app.screens.PinVerificationScreen', {
  count: "Haven't Receive Pin Yet? Retry in  {count} Seconds",
});

/** Counts down to 0 and completes a second later. It goes by the clock: timers stand still while the app is away. */
export function ResendCountdown({ seconds, onComplete }: { seconds: number; onComplete: () => void }) {
  const [count, setCount] = useState(seconds);
  const complete = useRef(onComplete);
  complete.current = onComplete;
  useEffect(() => {
    const start = Date.now();
    const timer = setInterval(() => {
      const left = seconds - Math.round((Date.now() - start) / 1000);
      setCount(Math.max(left, 0));
      if (left >= 0) return;
      clearInterval(timer);
      complete.current();
    }, 1000);
    return () => clearInterval(timer);
  }, [seconds]);
  return <FormattedMessage {...countMessage} values={{ count: String(count) }} style={styles.text} />;
}

const styles = StyleSheet.create({
  text: { margin: metrics.space2x, textAlign: 'center', fontSize: metrics.fontDescription, color: colors.textGrey },
});
