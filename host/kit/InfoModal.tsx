/*
 * Shows a dialog with an optional heading, the caller's content and up to two text buttons in a
 * footer. Overlay draws the panel and gets the same close handler as the buttons. The component
 * holds no state of its own: the caller decides with `visible`, and has to turn it off when asked
 * to close.
 */
import type { ReactNode } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { colors } from './colors';
import { metrics } from './metrics';
import { Overlay } from './Overlay';
import { Text, type Words } from './Text';
import { Touchable } from './Touchable';

type Props = {
  visible?: boolean;
  heading?: Words;
  children?: ReactNode;
  /** The text that dismisses the dialog. */
  label?: Words;
  actionLabel?: Words;
  onPressAction?: () => void;
  onRequestClose?: () => void;
  onShow?: () => void;
};

export function InfoModal({
  visible = false,
  heading,
  children,
  label,
  actionLabel,
  onPressAction,
  onRequestClose = () => {},
  onShow,
}: Props) {
  // The panel follows the window and leaves 50 beside it: a window 390 wide gives a panel of 340.
  const width = useWindowDimensions().width - 50;
  // An action text without a handler, or a handler without a text, draws no action button and
  // leaves the dismissing text undimmed.
  const hasAction = Boolean(actionLabel && onPressAction);
  // The action runs first and the close request follows at once, without waiting for a promise the
  // action may return. If the action throws, the dialog isn't asked to close.
  const act = () => {
    onPressAction?.();
    onRequestClose();
  };
  return (
    <Overlay visible={visible} onRequestClose={onRequestClose} onShow={onShow} style={[styles.panel, { width }]}>
      {heading ? (
        <Text accessibilityRole="header" style={styles.heading}>
          {heading}
        </Text>
      ) : null}
      {children}
      <View style={styles.footer}>
        {label ? (
          <Touchable onPress={onRequestClose} style={styles.button}>
            <Text style={[styles.label, hasAction && styles.dimmed]}>{label}</Text>
          </Touchable>
        ) : null}
        {hasAction && (
          <Touchable onPress={act} style={styles.button}>
            <Text style={styles.action}>{actionLabel}</Text>
          </Touchable>
        )}
      </View>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  panel: { padding: metrics.space3x, paddingBottom: metrics.space1x, maxHeight: '90%' },
  heading: { marginBottom: metrics.space2x, fontSize: 18, fontWeight: '500', color: colors.accentColor },
  footer: { flexDirection: 'row', flexWrap: 'wrap', justifyContent: 'flex-end', marginTop: metrics.space2x },
  button: { minWidth: 44, minHeight: 44, justifyContent: 'center', paddingHorizontal: metrics.space2x },
  label: { fontSize: 16, color: colors.textBlack },
  dimmed: { opacity: 0.6 },
  action: { fontSize: 18, fontWeight: '600', color: colors.accentColor },
});
