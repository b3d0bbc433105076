import { useState } from 'react';
import { Keyboard, StyleSheet, useWindowDimensions, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { useFirstField } from '../../../platform/typing/firstField';
import { Button } from '../../kit/Button';
import { colors } from '../../kit/colors';
import { FormattedMessage } from '../../kit/FormattedMessage';
import { InputField } from '../../kit/InputField';
import { metrics } from '../../kit/metrics';
import { Overlay } from '../../kit/Overlay';
import { Text, type Words } from '../../kit/Text';
import { Touchable } from '../../kit/Touchable';
import { AmountText } from '../AmountText';
import { readTypedAmount } from '../amounts';

const messages = messagesOf('app.components.InputModal', {
  inputLabel: 'Enter amount',
  removeButtonLabel: 'Remove',
  submitButtonLabel: 'Submit',
  cancelButtonLabel: 'Cancel',
  readAmount: 'Rs. {amount, number}',
});

type Props = {
  visible?: boolean;
  onRequestClose?: () => void;
  heading?: Words;
  subHeading?: Words;
  minimumAmount: number;
  amount?: number;
  /** Gets a whole amount of at least the minimum, or 0 to remove it. */
  onSubmit: (amount: number) => void;
};

/** Asks for an amount. */
export function InputModal({ visible = false, onRequestClose = () => {}, ...form }: Props) {
  const { width } = useWindowDimensions();
  const { onShow, field } = useFirstField();
  const close = () => {
    Keyboard.dismiss();
    onRequestClose();
  };
  return (
    <Overlay
      visible={visible}
      onRequestClose={onRequestClose}
      onBackdropPress={close}
      onShow={onShow}
      style={[styles.panel, { width: width - 50 }]}
    >
      <AmountForm {...form} field={field} onCancel={close} />
    </Overlay>
  );
}

/** Exists only while the window is open, so that it starts from the current amount each time. */
function AmountForm({
  heading,
  subHeading,
  minimumAmount,
  amount = 0,
  onSubmit,
  onCancel,
  field,
}: Props & { onCancel: () => void; field: ReturnType<typeof useFirstField>['field'] }) {
  const [entered, setEntered] = useState(amount || Number.NaN);
  const isEnough = entered >= minimumAmount;
  const submit = () => {
    if (isEnough) onSubmit(entered);
  };
  return (
    <>
      {heading ? (
        <Text accessibilityRole="header" style={styles.heading}>
          {heading}
        </Text>
      ) : null}
      {subHeading ? <Text style={styles.subHeading}>{subHeading}</Text> : null}
      <InputField
        {...field}
        keyboardType="numeric"
        maxLength={12}
        label={messages.inputLabel}
        initialValue={amount || ''}
        onChangeText={(text) => setEntered(readTypedAmount(text))}
        onSubmitEditing={submit}
      />
      <Text testID="readAmount" accessibilityLiveRegion="polite" style={styles.read}>
        {entered >= 0 && <AmountText message={messages.readAmount} value={entered} isFragment />}
      </Text>
      <View style={styles.footer}>
        {amount !== 0 && (
          <Touchable onPress={() => onSubmit(0)} style={styles.remove}>
            <FormattedMessage {...messages.removeButtonLabel} style={styles.removeText} />
          </Touchable>
        )}
        <Touchable onPress={onCancel} style={[styles.remove, styles.cancel]}>
          <FormattedMessage {...messages.cancelButtonLabel} style={styles.cancelText} />
        </Touchable>
        <View style={styles.submit}>
          <Button label={messages.submitButtonLabel} disabled={!isEnough} onPress={submit} />
        </View>
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  panel: { padding: metrics.space3x },
  heading: {
    marginBottom: metrics.space1x,
    fontSize: metrics.fontHeading,
    fontWeight: '500',
    color: colors.accentColor,
  },
  subHeading: { marginBottom: metrics.space2x, fontSize: metrics.fontDescription, color: colors.textGrey },
  read: { minHeight: 20, marginTop: metrics.space1x, fontSize: metrics.fontDescription, color: colors.textGrey },
  footer: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginTop: metrics.space1x },
  remove: { minHeight: 44, justifyContent: 'center', paddingHorizontal: metrics.space2x },
  removeText: { fontSize: metrics.fontInput, color: colors.errorBackground },
  cancel: { marginLeft: 'auto' },
  cancelText: { fontSize: metrics.fontInput, color: colors.textGrey },
  submit: { width: 120 },
});
