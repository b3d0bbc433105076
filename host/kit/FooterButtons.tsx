import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../platform/messages';
import { Button, type ButtonType } from './Button';
import { colors } from './colors';
import type { Message } from './FormattedMessage';
import { metrics } from './metrics';
import type { Words } from './Text';

const messages = messagesOf('app.screens.FooterButtons', {
  backLabel: 'Back',
});

type Props = {
  /** Without it there is no Back button. */
  onBackPress?: () => void;
  backLabel?: Message;
  nextEnabled: boolean;
  onNextPress: () => void;
  onNextLabel?: Words;
  backButtonType?: ButtonType;
  nextButtonType?: ButtonType;
};

/** The buttons that lead through the steps of a form: two halves of its width, or one whole. */
export const FooterButtons = memo(function FooterButtons({
  onBackPress,
  backLabel = messages.backLabel,
  nextEnabled,
  onNextPress,
  onNextLabel,
  backButtonType = 'tertiary',
  nextButtonType = 'primary',
}: Props) {
  return (
    <View style={styles.row}>
      {onBackPress && <Button flex type={backButtonType} label={backLabel} onPress={onBackPress} />}
      <Button flex type={nextButtonType} label={onNextLabel} onPress={onNextPress} disabled={!nextEnabled} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    paddingHorizontal: metrics.space1x,
    backgroundColor: colors.white,
  },
});
