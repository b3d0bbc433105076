import { StyleSheet } from 'react-native';
import { messagesOf } from '../../platform/messages';
import { colors } from './colors';
import { elevation } from './elevation';
import { useFormattedMessage } from './FormattedMessage';
import { Icon } from './Icon';
import { Touchable } from './Touchable';

const messages = messagesOf('app.components.CloseButton', {
  close: 'Close',
});

/** The round button at the foot of a page that lies over others. */
export function CloseButton({ onPress, isDark = false }: { onPress: () => void; isDark?: boolean }) {
  return (
    <Touchable
      accessibilityLabel={useFormattedMessage(messages.close)}
      onPress={onPress}
      style={[styles.button, isDark ? styles.dark : styles.light]}
    >
      <Icon name="x" style={isDark ? styles.darkIcon : styles.lightIcon} />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: { alignSelf: 'center', alignItems: 'center', justifyContent: 'center' },
  light: { width: 48, height: 48, borderRadius: 24, backgroundColor: colors.white, ...elevation(2) },
  lightIcon: { fontSize: 22, color: colors.textGrey },
  dark: { width: 56, height: 56, borderRadius: 28, backgroundColor: colors.translucentBlack },
  darkIcon: { fontSize: 24, color: colors.white },
});
