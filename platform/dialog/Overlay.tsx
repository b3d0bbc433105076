import { NavigationContext } from '@react-navigation/native';
import { type ReactNode, useContext, useEffect } from 'react';
import { KeyboardAvoidingView, Modal, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { coverPage } from '../history/overPage';
import { useBackKey } from '../history/useBackKey';
import { useFocusAfter } from '../screen/pageFocus';
import { useLatest } from '../useLatest';
import { nameDialog } from './dialogName';
import { fadeOut } from './fadeOut';
import { useTurn } from './useTurn';

export type OverlayProps = {
  visible: boolean;
  /** The back key, and the screen's end: an overlay never outlives the screen that opened it. */
  onRequestClose: () => void;
  onBackdropPress?: () => void;
  /** The overlay has appeared on the screen. */
  onShow?: () => void;
  style?: StyleProp<ViewStyle>;
  backdropStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** Takes the back key, and closes with the screen that opened it. */
export function useOverlay(visible: boolean, onRequestClose: () => void): void {
  const navigation = useContext(NavigationContext);
  useFocusAfter(visible);
  const close = useLatest(onRequestClose);
  // A phone tells its modal of the key; a browser's Back comes this way.
  useBackKey(
    () => {
      close.current();
      return true;
    },
    { isOn: visible },
  );
  useEffect(() => (visible ? coverPage() : undefined), [visible]);
  useEffect(() => {
    if (!visible) return;
    return navigation?.addListener('blur', () => close.current());
  }, [visible, navigation]);
}

/** A panel in the middle of the screen over a backdrop. Each app gives it its looks. */
export function Overlay({
  visible,
  onRequestClose,
  onBackdropPress,
  onShow,
  style,
  backdropStyle,
  children,
}: OverlayProps) {
  useOverlay(visible, onRequestClose);
  const turn = useTurn(visible);
  const close = useLatest(() => visible && onRequestClose());
  // Effects end as well when a page is put out of sight, where its modal would go on taking presses.
  useEffect(() => () => void close.current(), []);
  return (
    <Modal
      transparent
      statusBarTranslucent
      animationType={visible ? 'fade' : fadeOut}
      {...turn}
      onRequestClose={onRequestClose}
      onShow={onShow}
    >
      <KeyboardAvoidingView behavior="padding" style={styles.screen}>
        <View ref={nameDialog} style={[styles.panel, style]}>
          {children}
        </View>
        {/* After the panel, so that the focus starts in there. */}
        <Pressable
          onPress={onBackdropPress}
          tabIndex={-1}
          accessible={false}
          style={[styles.backdrop, backdropStyle]}
        />
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, cursor: 'auto' },
  panel: { zIndex: 1, maxWidth: '100%', overflow: 'hidden' },
});
