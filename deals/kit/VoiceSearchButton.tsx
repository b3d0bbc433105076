/*
 * A microphone button that starts listening on one press and stops on the next. The speech module
 * reports back through callbacks, and these, not the press, switch the icon and the label. Refs
 * carry what has to outlive a single render: the function that stops the session and the newest
 * `onSearch`.
 */
import { useEffect, useRef, useState } from 'react';
import { canListen, listen } from '../../platform/device/speech';
import { messagesOf } from '../../platform/messages';
import { Animation } from './Animation';
import { useFormattedMessage } from './FormattedMessage';
import { Icon } from './Icon';
import { Touchable, type TouchableProps } from './Touchable';
import { themed } from './theme';

const messages = messagesOf('carFinance.components.VoiceSearchButton', { speak: 'Speak', stop: 'Stop listening' });

type Props = Omit<TouchableProps, 'onPress' | 'children'> & {
  /** Given what was heard, the likeliest reading first. */
  onSearch: (phrases: string[]) => void;
};

/** Turns speech into the text of a search; nothing on a device that can't. */
export function VoiceSearchButton({ onSearch, style, ...props }: Props) {
  const styles = useStyles();
  // Asked once, when the button mounts; a later change goes unnoticed.
  const [isAvailable] = useState(canListen);
  const [isListening, setIsListening] = useState(false);
  const stop = useRef(() => {});
  const told = useRef<typeof onSearch | null>(onSearch);
  // A session lasts over several renders, so its phrases go to the callback of the latest one.
  told.current = onSearch;
  useEffect(
    () => () => {
      // Comes before the stop, so that phrases delivered while stopping no longer reach a caller
      // whose button is gone.
      told.current = null;
      stop.current();
    },
    [],
  );
  const label = useFormattedMessage(isListening ? messages.stop : messages.speak);
  if (!isAvailable) return null;
  const press = () => {
    if (isListening) return stop.current();
    // Kept in a ref because the press that stops comes from a later render.
    stop.current = listen({
      onStart: () => setIsListening(true),
      onPhrases: (phrases) => told.current?.(phrases),
      onEnd: () => setIsListening(false),
    });
  };
  return (
    <Touchable ripple {...props} accessibilityLabel={label} onPress={press} style={[styles.button, style as object]}>
      {isListening ? (
        <Animation source="equalizer" autoplay loop style={styles.sound} />
      ) : (
        <Icon name="mic" size={20} style={styles.icon} />
      )}
    </Touchable>
  );
}

const useStyles = themed((colors) => ({
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  sound: { width: 30, height: 30 },
  icon: { color: colors.accentColor },
}));
