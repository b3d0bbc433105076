/*
 * Draws a modal sheet with a header, a body that scrolls by default and a footer, in front of a
 * backdrop that fills the screen. It keeps no open state of its own: the parent owns `visible`,
 * and the close button, the backdrop and the Modal's own close request go through `close`, which
 * merely asks the parent to change it. The header and footer stand outside the ScrollView, so they
 * stay put while the body scrolls.
 */
import type { ReactNode, Ref } from 'react';
import { KeyboardAvoidingView, Modal, type ModalProps, Pressable, ScrollView, StyleSheet, View } from 'react-native';
import { nameDialog } from '../../platform/dialog/dialogName';
import { fadeOut } from '../../platform/dialog/fadeOut';
import { useOverlay } from '../../platform/dialog/Overlay';
import { useTurn } from '../../platform/dialog/useTurn';
import { messagesOf } from '../../platform/messages';
import { Appear } from './Appear';
import { elevation } from './elevation';
import { useFormattedMessage } from './FormattedMessage';
import { IconButton } from './IconButton';
import { Label, type LabelText } from './Label';
import { Metrics } from './metrics';
import { textSize } from './Text';
import { themed } from './theme';

const messages = messagesOf('app.components.BottomSheetModal', { close: 'Close' });

type Props = Pick<ModalProps, 'animationType' | 'testID'> & {
  visible: boolean;
  /** Called when the customer wants to close the sheet, which stays until `visible` turns false. */
  onRequestClose: () => void;
  heading: LabelText;
  headerRight?: ReactNode;
  children?: ReactNode;
  /**
   * On by default. When off, the children sit straight in the sheet and `scrollRef` is attached to
   * nothing.
   */
  useScroll?: boolean;
  contentContainerRef?: Ref<View>;
  scrollRef?: Ref<ScrollView>;
  footer?: ReactNode;
};

/** A sheet that rises from the bottom over the dimmed screen. */
export function BottomSheetModal({
  visible,
  onRequestClose,
  heading,
  headerRight,
  children,
  useScroll = true,
  contentContainerRef,
  scrollRef,
  footer,
  animationType = 'fade',
  testID,
}: Props) {
  const styles = useStyles();
  const closeLabel = useFormattedMessage(messages.close);
  useOverlay(visible, onRequestClose);
  // The Modal below gets no `visible` prop by name; this result is spread into it instead. The
  // spread comes before `onRequestClose`, so `close` stays the handler whatever the spread holds.
  const turn = useTurn(visible);
  // While the sheet fades away, its buttons can still be pressed, and one may still have the focus: the sheet must not
  // be closed twice.
  const close = () => {
    if (visible) onRequestClose();
  };

  // Exactly one box has to give way when the content is taller than the sheet. With scrolling it
  // is the ScrollView that shrinks, while this view keeps its full height to scroll through;
  // without scrolling this view must shrink itself, since React Native views don't by default.
  const content = (
    <View ref={contentContainerRef} style={[styles.content, !useScroll && styles.shrink]}>
      {children}
    </View>
  );
  return (
    <Modal
      transparent
      statusBarTranslucent
      navigationBarTranslucent
      animationType={visible ? animationType : fadeOut}
      {...turn}
      onRequestClose={close}
    >
      {/* The keyboard takes its height from the sheet's. */}
      <KeyboardAvoidingView behavior="padding" style={styles.layer}>
        <Appear from="below" duration={200} delay={200} style={styles.sheet}>
          <View ref={nameDialog} testID={testID} style={styles.header}>
            <IconButton icon="x" accessibilityLabel={closeLabel} onPress={close} />
            <View style={styles.fill}>
              <Label text={heading} numberOfLines={1} accessibilityRole="header" style={styles.heading} />
            </View>
            {headerRight}
          </View>
          {useScroll ? (
            <ScrollView ref={scrollRef} bounces={false} keyboardShouldPersistTaps="handled" style={styles.shrink}>
              {content}
            </ScrollView>
          ) : (
            content
          )}
          {footer}
        </Appear>
        {/* The backdrop stands after the sheet, so that the focus starts in the sheet. */}
        <Pressable onPress={close} tabIndex={-1} accessible={false} style={styles.backdrop} />
      </KeyboardAvoidingView>
    </Modal>
  );
}

/**
 * `sheet` needs its `zIndex`, because the backdrop comes later in the tree and would otherwise be
 * painted over it. The top padding of `layer` keeps a strip of backdrop free above even the
 * tallest sheet. `row-reverse` puts the close button, first in the tree, at the far end of the
 * header.
 */
const useStyles = themed((colors) => ({
  layer: { flex: 1, justifyContent: 'flex-end', paddingTop: 80 },
  backdrop: { ...StyleSheet.absoluteFill, backgroundColor: colors.overlayBlack, cursor: 'auto' },
  sheet: {
    zIndex: 1,
    flexShrink: 1,
    borderTopLeftRadius: Metrics.radius4x,
    borderTopRightRadius: Metrics.radius4x,
    backgroundColor: colors.white,
    ...elevation(2),
  },
  shrink: { flexShrink: 1 },
  fill: { flex: 1 },
  header: {
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: Metrics.space2x,
    minHeight: Metrics.headerHeight - Metrics.statusBarHeight,
    paddingHorizontal: Metrics.space2x,
    borderBottomWidth: StyleSheet.hairlineWidth,
    borderBottomColor: colors.primary2Color,
  },
  heading: { fontSize: textSize.heading, fontWeight: '600', color: colors.textBlack },
  content: { paddingBottom: Metrics.bottomSpacing + Metrics.space4x },
}));
