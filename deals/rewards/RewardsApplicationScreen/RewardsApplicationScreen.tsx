/*
 * Shows a product that can be paid in instalments and sends the customer's application for it by
 * mail. `ProductFrame` deals with the loading of the product and renders the form once there is
 * one. The form combines the contact fields with a monthly amount from a slider, and `useSendOnce`
 * carries the mail and reports progress, failure and success. After success the fields and the
 * amount go back to their start, while a message tells that the application was sent.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { Slider } from '../../../platform/Slider';
import { submitContactForm } from '../../common/contact';
import { applicationMail } from '../../common/contact/applicationMail';
import { ContactFields } from '../../common/contact/ContactFields';
import { useContactForm } from '../../common/contact/useContactForm';
import { useInstalmentProduct } from '../../common/products/instalmentProduct';
import { PriceLabel } from '../../common/products/PriceLabel';
import { ProductFrame, readId } from '../../common/products/ProductFrame';
import { ProductIntro } from '../../common/products/ProductIntro';
import { useSendOnce } from '../../common/sending/useSendOnce';
import { Animation } from '../../kit/Animation';
import { Button } from '../../kit/Button';
import { ErrorMessage } from '../../kit/ErrorMessage';
import { FormattedMessage, useFormattedMessage } from '../../kit/FormattedMessage';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { textSize } from '../../kit/Text';
import { themed, usePalette } from '../../kit/theme';
import { useCurrentLocation } from '../../shell/location';
import type { ScreenProps } from '../../shell/navigation/types';

/**
 * The entries `name`, `email`, `phone` and `cnic` are sample values for the placeholders, not
 * labels.
 */
const messages = messagesOf('app.screens.ApplicationScreen', {
  header: 'Application Form',
  perMonth: 'Per Month - 12 Months',
  amount: 'PKR {amount, number}',
  name: 'Ayesha',
  email: 'ayesha@example.com',
  phone: '03001234567',
  cnic: '4210112345671',
  nameInvalid: 'Please use letters, blanks and hyphens only.',
  emailInvalid: 'Invalid Email',
  phoneInvalid: 'Invalid Phone Number',
  cnicInvalid: 'Invalid CNIC Number',
  apply: 'Send Application',
  refused: 'Your application could not be sent. Please try again.',
  sent: 'Your application has been sent.',
});

/**
 * These names are the keys of `form.given` and of `texts`, so a new field has to be added to both
 * lists and, to reach the mail, to its `lines`.
 */
const fields = ['name', 'email', 'phone', 'cnic'] as const;
const texts = {
  name: { label: 'Name', placeholder: messages.name, error: messages.nameInvalid },
  email: { label: 'Email', placeholder: messages.email, error: messages.emailInvalid },
  phone: { label: 'Phone Number', placeholder: messages.phone, error: messages.phoneInvalid },
  cnic: { label: 'CNIC Number', placeholder: messages.cnic, error: messages.cnicInvalid },
};

/** The amount that stands there before the customer has chosen one; it can't be sent. */
const UNCHOSEN = 6;

/** The customer applies by mail for a product, with an amount to pay each month. */
export function RewardsApplicationScreen({ navigation, route }: ScreenProps<{ productId: number | string }>) {
  // The route's id may be a number, a string or absent. It goes to the frame as well as to the
  // product hook, so both speak of the same product.
  const productId = readId(route.params?.productId);
  return (
    <ProductFrame
      testID="applicationScreen"
      navigation={navigation}
      title={messages.header}
      id={productId}
      entry={useInstalmentProduct(productId)}
    >
      {(product) => (
        <Screen testID="applicationScreen" navigation={navigation} title={messages.header} headerThreshold={0}>
          <ProductIntro product={product} navigation={navigation} />
          <Application productId={product.id} />
        </Screen>
      )}
    </ProductFrame>
  );
}

/**
 * Mounted with a loaded product, so its id is a plain number here. The amount and the fields live
 * in this component and are lost when it unmounts.
 */
function Application({ productId }: { productId: number }) {
  const styles = useStyles();
  const { country } = useCurrentLocation();
  const [amount, setAmount] = useState(UNCHOSEN);
  const form = useContactForm(fields, { whileTyping: true });
  // The request is named after the product, for instance "mail 8001" for product 8001, so
  // applications for different products have different names.
  const { isSending, isSent, failure, submit } = useSendOnce({
    request: `mail ${productId}`,
    phone: form.given.phone,
    header: messages.header,
    refused: messages.refused,
    // Resetting the amount matters as much as clearing the fields: back at `UNCHOSEN`, the button
    // stays disabled until the customer chooses again.
    onSent: () => {
      form.clear();
      setAmount(UNCHOSEN);
    },
  });
  const { name, email, phone, cnic } = form.given;
  // A function, so the mail is composed at the press and not at each render. The keys of `lines`
  // are the captions in the mail's text, as in "CNIC: 4210100000089", and changing one changes
  // what the recipient reads.
  const mail = () =>
    applicationMail({
      ...{ name, email, country, subject: '[Rewards] Product Application' },
      lines: { Name: name, Email: email, 'Contact Number': phone, CNIC: cnic, 'Per Month Amount': amount },
    });
  // The button needs complete fields and an amount other than the start value. At 6 it is
  // disabled, at 8 it is enabled, and back at 6 it is disabled again. While sending it is disabled
  // too, and the animation shows above the fields.
  return (
    <View style={styles.form}>
      {isSending && <Animation source="contactSend" loop autoplay style={styles.plane} />}
      <AmountField value={amount} onChange={setAmount} />
      <ContactFields form={form} texts={texts} />
      {failure && <ErrorMessage msg={failure} />}
      {isSent && <FormattedMessage {...messages.sent} accessibilityRole="alert" style={styles.sent} />}
      <Button
        secondary
        label={messages.apply}
        disabled={isSending || !form.isComplete || amount === UNCHOSEN}
        onPress={() => void submit(() => submitContactForm(mail()))}
        buttonStyle={styles.send}
      />
    </View>
  );
}

/**
 * The amount is held by the parent, and this component passes each change up. The slider runs from
 * 0 to 100 in steps of 2, so a start value has to be an even number in that range to lie on a
 * step.
 */
function AmountField({ value, onChange }: { value: number; onChange: (amount: number) => void }) {
  const styles = useStyles();
  const { accentColor, primary2Color } = usePalette();
  // The visible caption and the slider's label come from the same message. `valueText` adds the
  // amount in words such as "PKR 12".
  const label = useFormattedMessage(messages.perMonth);
  return (
    <View>
      <View style={styles.amount}>
        <FormattedMessage {...messages.perMonth} numberOfLines={1} style={styles.amountLabel} />
        <PriceLabel price={value} />
      </View>
      <Slider
        value={value}
        onValueChange={onChange}
        min={0}
        max={100}
        step={2}
        label={label}
        valueText={useFormattedMessage({ ...messages.amount, values: { amount: value } })}
        color={accentColor}
        trackColor={primary2Color}
      />
    </View>
  );
}

/**
 * The animation is a square of half the screen's width, so 195 by 195 on a screen of 390.
 * `flexShrink` lets a long caption give way, so that the price beside it keeps its room.
 */
const useStyles = themed((colors) => ({
  form: { gap: Metrics.space2x, padding: Metrics.space2x },
  plane: { alignSelf: 'center', width: Metrics.screenWidth / 2, height: Metrics.screenWidth / 2 },
  amount: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', minHeight: 26 },
  amountLabel: { flexShrink: 1, fontSize: textSize.text, fontWeight: '500', color: colors.textBlack },
  sent: {
    fontSize: textSize.text,
    lineHeight: 22,
    fontWeight: '600',
    textAlign: 'center',
    color: colors.successBackground,
  },
  send: { alignSelf: 'center', minWidth: Metrics.screenWidth / 2 },
}));
