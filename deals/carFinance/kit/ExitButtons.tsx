/*
 * Lays one or two small buttons over the top left of a screen, each of which asks before it
 * leaves. `ExitButtons` decides which are there and what a yes does, and `Exit` draws the button
 * and puts the question. A press by itself changes nothing.
 */
import { useNavigation } from '@react-navigation/native';
import { View } from 'react-native';
import { showAlert } from '../../../platform/dialog/alert';
import { messagesOf } from '../../../platform/messages';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { Icon, type IconName } from '../../kit/Icon';
import { Metrics } from '../../kit/metrics';
import { Touchable } from '../../kit/Touchable';
import { themed, usePalette } from '../../kit/theme';
import { exitToHost } from '../../shell/exit';
import type { Navigation } from '../../shell/navigation/types';
import { goTo } from '../goTo';

const messages = messagesOf('app.components.ExitButtons', {
  exitMessage:
    'Are you sure you want to go back to the dashboard?\n\nYou will lose the progress on your current application.',
  homeMessage:
    'Are you sure you want to start a new application?\n\nYou will lose the progress on your current application.',
  confirmLabel: 'Yes',
  rejectLabel: 'No',
  exit: 'Close car finance',
  home: 'Start again',
});

/** The ways out at the top of every screen: to the host, and to the home. */
export function ExitButtons({ dark = false }: { dark?: boolean }) {
  const styles = useStyles();
  // The way home is offered only if there is something to go back to, so the first screen shows
  // just the cross.
  const navigation = useNavigation<Navigation>();
  // `box-none` lets touches pass through the row itself to what lies beneath, while the buttons in
  // it still take theirs.
  return (
    <View pointerEvents="box-none" style={styles.row}>
      <Exit icon="x" size={22} label="exit" question="exitMessage" dark={dark} onConfirm={() => exitToHost()} />
      {navigation.canGoBack() && (
        <Exit
          icon="rotate-ccw"
          size={19}
          label="home"
          question="homeMessage"
          dark={dark}
          onConfirm={() => goTo(navigation, 'Home')}
        />
      )}
    </View>
  );
}

/**
 * `label` and `question` are keys of `messages` and not texts, so the compiler rejects a name
 * without a message.
 */
type ExitProps = {
  icon: IconName;
  size: number;
  label: 'exit' | 'home';
  question: 'exitMessage' | 'homeMessage';
  dark: boolean;
  /**
   * Runs only after a yes in the alert.
   */
  onConfirm: () => void;
};

function Exit({ icon, size, label, question, dark, onConfirm }: ExitProps) {
  const styles = useStyles();
  const { accentColor, accentColorReverse } = usePalette();
  // The texts are resolved to strings while rendering, because hooks can't be called in the press
  // handler and the alert and the accessibility label take strings rather than elements.
  const name = useFormattedMessage(messages[label]);
  const text = useFormattedMessage(messages[question]);
  const yes = useFormattedMessage(messages.confirmLabel);
  const no = useFormattedMessage(messages.rejectLabel);
  // The title is left empty and the question is the message. No has no handler, so it just closes
  // the alert. The icon carries no text, which is why the button needs its label for screen
  // readers.
  return (
    <Touchable
      ripple
      accessibilityLabel={name}
      onPress={() => showAlert('', text, [{ text: yes, onPress: onConfirm }, { text: no }])}
      style={styles.button}
    >
      <Icon name={icon} size={size} color={dark ? accentColorReverse : accentColor} />
    </Touchable>
  );
}

/**
 * The row starts below the status bar and takes the rest of the header's height, so with a header
 * of 100 and a status bar of 40 it is 60 high and its icons sit in the middle of that. The buttons
 * are larger than their icons of 22 and 19, which makes them easier to hit.
 */
const useStyles = themed(() => ({
  row: {
    position: 'absolute',
    top: Metrics.statusBarHeight,
    left: Metrics.space1x / 2,
    zIndex: 101, // also above what covers the screen while it is busy
    flexDirection: 'row',
    alignItems: 'center',
    height: Metrics.headerHeight - Metrics.statusBarHeight,
  },
  button: { width: 40, height: 44, alignItems: 'center', justifyContent: 'center' },
}));
