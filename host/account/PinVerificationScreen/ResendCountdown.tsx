import { useEffect, useState } from 'react';
import { StyleSheet } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { useLatest } from '../../../platform/useLatest';
import { colors } from '../../kit/colors';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { metrics } from '../../kit/metrics';

const { count: countMessage } = messagesOf('app.screens.PinVerificationScreen', {
  count: "Haven't Receive Pin Yet? Retry in  {count} Seconds",
});

/** Counts down to 0 and completes a second later. Timers stand still while the app is away: the clock tells how long, unless it was set back. */
export function ResendCountdown({ seconds, onComplete }: { seconds: number; onComplete: () => void }) {
  const [count, setCount] = useState(seconds);
  const complete = useLatest(onComplete);
  useEffect(() => {
    let leftMs = seconds * 1000;
    let last = Date.now();
    const timer = setInterval(() => {
      const now = Date.now();
      leftMs -= Math.max(now - last, 1000);
      last = now;
      const left = Math.round(leftMs / 1000);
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
