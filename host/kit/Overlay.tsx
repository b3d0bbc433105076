import { type ReactNode, useEffect } from 'react';
import { KeyboardAvoidingView, Modal, Pressable, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { onBackKey } from '../../platform/backKey';
import { colors } from './colors';
import { elevation } from './elevation';
import { metrics } from './metrics';

type Props = {
  visible: boolean;
  /** The back key. */
  onRequestClose: () => void;
  onBackdropPress?: () => void;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
};

/** A panel in the middle of the screen over a dark backdrop. */
export function Overlay({ visible, onRequestClose, onBackdropPress, style, children }: Props) {
  useEffect(() => {
    // In a browser the screen below hears the back key too.
    if (visible) return onBackKey(() => true);
  }, [visible]);
  return (
    <Modal transparent statusBarTranslucent animationType="fade" visible={visible} onRequestClose={onRequestClose}>
      <KeyboardAvoidingView behavior="padding" style={styles.screen}>
        <View style={[styles.panel, style]}>{children}</View>
        {/* After the panel, so that the focus starts in there. */}
        <Pressable onPress={onBackdropPress} tabIndex={-1} accessible={false} style={styles.backdrop} />
      </KeyboardAvoidingView>
    </Modal>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.overlayBlack, cursor: 'auto' },
  panel: {
    zIndex: 1,
    maxWidth: '100%',
    borderRadius: metrics.radius3x,
    backgroundColor: colors.white,
    ...elevation(4),
    overflow: 'hidden',
  },
});
