import { memo, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../platform/messages';
import { Button, type ButtonType } from './Button';
import { colors } from './colors';
import { FormattedMessage } from './FormattedMessage';
import { metrics } from './metrics';

const messages = messagesOf('app.screens.FooterButtons', {
  backLabel: 'Back',
});

type Props = {
  /** Without it there is no Back button. */
  onBackPress?: () => void;
  nextEnabled: boolean;
  onNextPress: () => void;
  onNextLabel?: ReactNode;
  backButtonType?: ButtonType;
  nextButtonType?: ButtonType;
};

export const FooterButtons = memo(function FooterButtons({
  onBackPress,
  nextEnabled,
  onNextPress,
  onNextLabel,
  backButtonType = 'tertiary',
  nextButtonType = 'primary',
}: Props) {
  return (
    <View style={styles.row}>
      <View style={styles.section}>
        {onBackPress && (
          <Button
            type={backButtonType}
            label={<FormattedMessage {...messages.backLabel} isFragment />}
            onPress={onBackPress}
          />
        )}
      </View>
      <View style={styles.section}>
        <Button type={nextButtonType} label={onNextLabel} onPress={onNextPress} disabled={!nextEnabled} />
      </View>
    </View>
  );
});

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'flex-end',
    justifyContent: 'space-between',
    width: '100%',
    paddingHorizontal: metrics.space1x,
    backgroundColor: colors.white,
  },
  section: { width: 150 },
});
