/*
 * Gathers contact details, ticked problems and a free message, and submits them as a mail about a
 * place, branch or deal. The route params say what the report is about; the contacts live in
 * useContactForm, the ticks and the message in local state. The send function joins all of these
 * with the location and carrier through generateEmailContent and hands the result to submitForm.
 * The button exists only while the contacts are complete and the message is not blank.
 * SendingOverlay is given the rest of the sending state and the end function, which leaves the
 * screen or empties it.
 */
import { useRef, useState } from 'react';
import { type TextInput as NativeInput, StyleSheet, View } from 'react-native';
import { messagesOf } from '../../../platform/messages';
import { useContactUsForm } from '../../common/contact';
import { ContactFields } from '../../common/contact/ContactFields';
import { SendingOverlay } from '../../common/contact/SendingOverlay';
import { useContactForm } from '../../common/contact/useContactForm';
import type { HelpUsImproveParams } from '../../common/entities/HelpUsImproveLink';
import { Button } from '../../kit/Button';
import { CheckBox } from '../../kit/CheckBox';
import { ErrorMessage } from '../../kit/ErrorMessage';
import { Metrics } from '../../kit/metrics';
import { Screen } from '../../kit/Screen';
import { TextInputDefault } from '../../kit/TextInputDefault';
import { WidgetSection } from '../../kit/WidgetSection';
import { getUserId } from '../../shell/initialProps';
import { useCurrentLocation } from '../../shell/location';
import type { ScreenProps } from '../../shell/navigation/types';
import { useNetworkInformation } from '../../shell/network';
import { generateEmailContent } from './email';

/**
 * The checkbox labels are read as messages[check], so the keys from number to menu must stay the
 * same as the entries of CHECKS.
 */
const messages = messagesOf('app.containers.HelpUsImproveScreen', {
  header: 'Help Us Improve',
  userInfo: 'Your Information',
  name: 'Enter name',
  email: 'Enter email',
  contactNumber: 'Enter phone number',
  invalidName: 'Please use letters, blanks and hyphens only.',
  invalidEmail: 'Invalid Email',
  invalidNumber: 'Invalid Number',
  checkboxHeading: 'What is wrong?',
  number: 'Phone Number',
  address: 'Branch Address',
  timings: 'Branch Timings',
  deals: 'Wrong or Expired Deals',
  menu: 'Incorrect Menu',
  message: 'Any more information you would like to add?',
  writeUsInvalid: 'Invalid message',
  submitError: 'Error while submitting form',
  submit: 'Send Message',
});

/**
 * These keys pick the contact fields and index texts as well. The mail calls the last one
 * contactNumber, so send renames phone.
 */
const contacts = ['name', 'email', 'phone'] as const;
const texts = {
  name: { placeholder: messages.name, error: messages.invalidName },
  email: { placeholder: messages.email, error: messages.invalidEmail },
  phone: { placeholder: messages.contactNumber, error: messages.invalidNumber },
};

/** What can be wrong, in the order of the form and of the mail. */
const CHECKS = ['number', 'address', 'timings', 'deals', 'menu'] as const;
/**
 * Serves both as the first state and as the one end returns to. Toggling copies it, so this shared
 * object is never changed.
 */
const nothingWrong = { number: false, address: false, timings: false, deals: false, menu: false };

/** Tells those who keep the data what is wrong with a place, a branch or a deal. */
export function HelpUsImproveScreen({ navigation, route }: ScreenProps<HelpUsImproveParams>) {
  // Params may be missing altogether. The report is then about 'me', and with no names given the
  // subject of the mail ends in 'on me'.
  const { entityId = 'me', entityName, branchId, branchName, dealId, dealTitle } = route.params ?? {};
  const currentLocation = useCurrentLocation();
  const { carrier } = useNetworkInformation();
  // The error is taken out because it is shown under the message field; what remains in sending
  // goes to the overlay, and its submitting flag also disables the button.
  const { submitForm, reset, error, ...sending } = useContactUsForm();
  const form = useContactForm(contacts, { whileTyping: true });
  const [improvements, setImprovements] = useState(nothingWrong);
  const [message, setMessage] = useState('');
  // Holds back the error for an empty message until the field has lost focus or a report has been
  // sent.
  const [isMessageTouched, setIsMessageTouched] = useState(false);
  const messageField = useRef<NativeInput>(undefined);

  const send = () => {
    const { name, email, phone: contactNumber } = form.given;
    // The user id is appended to the name: 'Sara' with id 42 gives 'Sara 42'. The filter drops
    // whichever is missing, so no stray space is left.
    const content = generateEmailContent({
      ...{ entityId, entityName, branchId, branchName, dealId, dealTitle },
      ...{ message, improvements, currentLocation, carrier },
      userInfo: { name: [name, getUserId()].filter(Boolean).join(' '), email, contactNumber },
    });
    setIsMessageTouched(true);
    submitForm(content);
  };
  // With a screen to go back to, nothing is cleared here. Otherwise this screen stays, so every
  // part of the form is emptied for another report. The touched flag has to fall together with the
  // message, or the emptied field would show its error at once.
  const end = () => {
    if (navigation.canGoBack()) return navigation.goBack();
    reset();
    form.clear();
    setImprovements(nothingWrong);
    setMessage('');
    setIsMessageTouched(false);
  };
  return (
    <View style={styles.fill}>
      <Screen
        testID="helpUsImproveScreen"
        navigation={navigation}
        title={messages.header}
        footer={
          form.isComplete &&
          message.trim() !== '' && (
            <View style={styles.footer}>
              <Button secondary label={messages.submit} onPress={send} disabled={sending.submitting} />
            </View>
          )
        }
      >
        <WidgetSection heading={messages.userInfo}>
          <View style={styles.fields}>
            <ContactFields form={form} texts={texts} />
          </View>
        </WidgetSection>
        <WidgetSection heading={messages.checkboxHeading}>
          <View style={styles.checks}>
            {CHECKS.map((check) => (
              <CheckBox
                key={check}
                active={improvements[check]}
                label={messages[check]}
                onPress={() => {
                  // Ticking a box takes the focus from the message field. That runs its onBlur, so
                  // a message still empty is marked as invalid from then on.
                  messageField.current?.blur();
                  // Works from the latest state and not from the rendered one, so two quick taps
                  // on a box turn it on and off again.
                  setImprovements((before) => ({ ...before, [check]: !before[check] }));
                }}
              />
            ))}
          </View>
        </WidgetSection>
        <View style={styles.fields}>
          <TextInputDefault
            multiline
            sanitized={false}
            innerRef={(field) => {
              messageField.current = field;
            }}
            error={isMessageTouched && !message.trim() ? messages.writeUsInvalid : undefined}
            placeholder={messages.message}
            value={message}
            onChangeText={setMessage}
            onBlur={() => setIsMessageTouched(true)}
          />
        </View>
        {error && (
          <View style={styles.error}>
            <ErrorMessage msg={messages.submitError} />
          </View>
        )}
      </Screen>
      <SendingOverlay {...sending} onEnd={end} />
    </View>
  );
}

/**
 * In the footer paddingBottom overrides padding for that one edge, which adds the bottom spacing
 * below the button and leaves the other three sides at space2x.
 */
const styles = StyleSheet.create({
  fill: { flex: 1 },
  fields: { gap: Metrics.space1x, marginHorizontal: Metrics.space2x },
  checks: { marginHorizontal: Metrics.space2x },
  error: { marginTop: Metrics.space2x },
  footer: { padding: Metrics.space2x, paddingBottom: Metrics.space2x + Metrics.bottomSpacing },
});
