import { NavigationContext } from '@react-navigation/native';
import { useContext, useEffect, useMemo } from 'react';
import { PanResponder, StyleSheet, View } from 'react-native';
import { coverPage } from '../../../platform/history/overPage';
import { useBackKey } from '../../../platform/history/useBackKey';
import { messagesOf } from '../../../platform/messages';
import { useLatest } from '../../../platform/useLatest';
import { useFormattedMessage } from '../../kit/FormattedMessage';
import { Touchable } from '../../kit/Touchable';

const messages = messagesOf('app.screens.HomeScreen', {
  closeMenu: 'Close menu',
});

/** Lies over the content while the menu is open: a press, a swipe to the left, the back key or another page closes it. */
export function DrawerCloser({ onClose }: { onClose: () => void }) {
  const close = useLatest(onClose);
  useBackKey(() => {
    onClose();
    return true;
  });
  useEffect(coverPage, []);
  const navigation = useContext(NavigationContext);
  // A link opens another page over it.
  useEffect(() => navigation?.addListener('blur', () => close.current()), [navigation]);
  const pan = useMemo(
    () =>
      PanResponder.create({
        onMoveShouldSetPanResponderCapture: (_, { dx }) => Math.abs(dx) >= 50,
        onPanResponderRelease: (_, { dx }) => {
          if (dx < 0) close.current();
        },
      }),
    [],
  );
  const label = useFormattedMessage(messages.closeMenu);
  return (
    <View {...pan.panHandlers} style={StyleSheet.absoluteFill}>
      <Touchable accessibilityLabel={label} onPress={onClose} style={StyleSheet.absoluteFill} />
    </View>
  );
}
