import { memo, type RefObject } from 'react';
import { StyleSheet, View } from 'react-native';
import { colors } from '../../kit/colors';
import { elevation } from '../../kit/elevation';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { metrics } from '../../kit/metrics';
import { Text, type Words } from '../../kit/Text';
import type { ToastHandle } from '../../kit/Toast';
import { CopyField } from '../CopyField';
import type { Consignment } from '../shipmentTracker';
import { dispatchDate } from './dispatchDate';
import { messages } from './messages';

type Props = { data: Consignment; toast: RefObject<ToastHandle | null> };

export const ConsignmentCard = memo(({ data, toast }: Props) => (
  <View style={[styles.card, elevation(2)]}>
    <CopyField
      label={messages.consignment}
      number={data.consignmentNumber}
      copied={messages.toastMessage}
      toast={toast}
    />
    <View style={styles.body}>
      <Field label={messages.letterType} value={data.letterType} />
      <View style={styles.footer}>
        <View style={styles.half}>
          <Field label={messages.dispatchDate} value={dispatchDate(data.bookingDate)} />
        </View>
        <View style={styles.half}>
          <Field label={messages.deliveryStatus} value={data.deliveryStatus} />
        </View>
      </View>
    </View>
  </View>
));

function Field({ label, value }: { label: (typeof messages)[keyof typeof messages]; value?: Words }) {
  return (
    <View style={styles.field}>
      <FormattedMessage {...label} style={styles.label} />
      <Text style={styles.value}>{value || messages.na}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    marginHorizontal: metrics.space2x,
    marginVertical: metrics.space1x,
    borderRadius: metrics.radius3x,
    backgroundColor: colors.white,
    overflow: 'hidden',
  },
  body: { padding: metrics.space2x, gap: metrics.space2x },
  footer: { flexDirection: 'row', gap: metrics.space2x },
  half: { flex: 1 },
  field: { gap: 2 },
  label: { fontSize: 12, color: colors.textGrey },
  value: { fontSize: metrics.fontDescription, color: colors.textBlack },
});
