import { defineMessages } from 'react-intl';
import { StyleSheet, View } from 'react-native';
import { Button } from '../../kit/Button';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { metrics } from '../../kit/metrics';

const messages = defineMessages({
  text: { id: 'app.components.LoadFailed.text', defaultMessage: 'This page could not be loaded.' },
  retry: { id: 'app.components.LoadFailed.retry', defaultMessage: 'Try again' },
});

export function LoadFailed({ onRetry }: { onRetry: () => void }) {
  return (
    <View style={styles.page}>
      <FormattedMessage {...messages.text} style={styles.text} />
      <Button label={<FormattedMessage {...messages.retry} isFragment />} onPress={onRetry} />
    </View>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1, justifyContent: 'center', padding: metrics.space4x, gap: metrics.space2x },
  text: { textAlign: 'center', fontSize: metrics.fontInput },
});
