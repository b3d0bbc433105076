import { StyleSheet, View } from 'react-native';
import { messagesOf } from '../../platform/messages';
import { colors } from '../kit/colors';
import { FormattedMessage } from '../kit/FormattedMessage';
import { Icon } from '../kit/Icon';
import { metrics } from '../kit/metrics';

export const unconfirmedMessages = messagesOf('app.components.HostedPayment', {
  unconfirmed: 'We could not confirm your payment. Please check its status before paying again.',
  orderNumber: 'Order number: {orderId}',
});

/** Stands beside amounts that may have been paid already. */
export function UnconfirmedNote({ orderIds }: { orderIds: string[] }) {
  if (!orderIds.length) return null;
  return (
    <View accessibilityRole="alert" style={styles.note}>
      <Icon name="alert-circle" style={styles.icon} />
      <View style={styles.lines}>
        <FormattedMessage {...unconfirmedMessages.unconfirmed} style={styles.text} />
        <FormattedMessage
          {...unconfirmedMessages.orderNumber}
          values={{ orderId: orderIds.join(', ') }}
          style={styles.order}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  note: {
    flexDirection: 'row',
    gap: metrics.space2x,
    padding: metrics.space2x,
    borderRadius: metrics.radius3x,
    backgroundColor: colors.background2Color,
  },
  icon: { fontSize: 22, color: colors.headerBackground },
  lines: { flex: 1, gap: 4 },
  text: { fontSize: metrics.fontDescription, lineHeight: 20, color: colors.textBlack },
  order: { fontSize: metrics.fontDescription, color: colors.textGrey },
});
