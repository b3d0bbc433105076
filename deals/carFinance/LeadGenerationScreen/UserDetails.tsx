/*
 * Collects name, CNIC, phone number and an optional email, and hands them to BranchSelection as
 * one user. A single form owns the values, and each Field joins it through useController with its
 * own rules. Where a field has a pattern, the customer sees grouped digits while the form holds
 * the bare ones, which is what the checks expect. Each change checks the whole form, and the next
 * button is gone while there are errors.
 */
import { type Control, type RegisterOptions, useController, useForm } from 'react-hook-form';
import { messagesOf } from '../../../platform/messages';
import { maskMobile, maskText, unmaskText } from '../../../platform/typing/maskText';
import type { Message } from '../../kit/FormattedMessage';
import type { FieldProps } from '../../kit/inputField';
import { TextInput } from '../../kit/TextInput';
import type { ScreenProps } from '../../shell/navigation/types';
import { nameRegex } from '../../shell/validators';
import { goToStep } from '../goToStep';
import { Step } from '../kit/Step';

const messages = messagesOf('carFinance.screens.LeadGenerationScreen.dovrin.UserDetails', {
  title: 'Your Details',
  nextLabel: 'Next',
  nameLabel: 'Your Name*',
  nameError: 'Please use 3 to 40 letters and blanks only.',
  nameRequired: 'Name is required.',
  cnicLabel: 'Your CNIC*',
  cnicError: 'CNIC is invalid.',
  cnicRequired: 'CNIC is required.',
  contactNumberLabel: 'Your Phone Number*',
  contactNumberError: 'Phone number is invalid.',
  contactNumberRequired: ' Phone number is required.',
  emailLabel: 'Your Email',
  emailError: 'Email is invalid.',
});

type Details = { name: string; cnic: string; contactNumber: string; email: string };

/**
 * Blanks count towards the length, and both limits are included: 3 and 40 characters pass, 2 and
 * 41 don't.
 */
const isName = (text: string) => nameRegex.test(text) && text.length >= 3 && text.length <= 40;
/**
 * Works on the bare digits, so a number with its dashes would fail. Thirteen zeros fit the pattern
 * and are turned down by the second test.
 */
const isIdentityNumber = (text: string) => /^\d{13}$/.test(text) && Number(text) > 0;
/**
 * Eleven digits beginning with 03. The nine after that must not all be zero: 03000000000 leaves 0
 * and fails, 03000000001 leaves 1 and passes.
 */
const isMobileNumber = (text: string) => /^03\d{9}$/.test(text) && Number(text.slice(2)) > 0;

const isEmail = (text: string) => /^[\w.!#$%&'*+/=?^`{|}~-]+@[a-z\d-]+(\.[a-z\d-]+)+$/i.test(text.trim());

/** Asks a customer whom the host doesn't know who they are. */
export function UserDetails({ navigation }: ScreenProps) {
  const { control, formState, handleSubmit, trigger } = useForm<Details>({
    defaultValues: { name: '', cnic: '', contactNumber: '', email: '' },
  });
  // Without a name, trigger checks all four fields. The first letter typed into the name therefore
  // also marks an empty CNIC and phone number as required.
  const field = { control, onChanged: () => trigger() };
  // An untouched form has no errors yet, so the button is there at the start. Pressing it is still
  // harmless to the flow, as handleSubmit checks everything before goOn's callback runs.
  const hasErrors = Object.keys(formState.errors).length > 0;
  const goOn = handleSubmit(({ email, ...user }) =>
    goToStep(navigation, 'BranchSelection', { user: { ...user, email: email.trim() } }),
  );
  return (
    <Step
      testID="userDetails"
      navigation={navigation}
      title={messages.title}
      keyboardInset={250}
      next={!hasErrors && { label: messages.nextLabel, onPress: () => void goOn() }}
    >
      <Field
        {...field}
        name="name"
        label={messages.nameLabel}
        required={messages.nameRequired}
        invalid={messages.nameError}
        validate={isName}
        textContentType="givenName"
        autoComplete="name"
      />
      <Field
        {...field}
        name="cnic"
        label={messages.cnicLabel}
        required={messages.cnicRequired}
        invalid={messages.cnicError}
        validate={isIdentityNumber}
        pattern="99999-9999999-9"
        keyboardType="number-pad"
      />
      <Field
        {...field}
        name="contactNumber"
        label={messages.contactNumberLabel}
        required={messages.contactNumberRequired}
        invalid={messages.contactNumberError}
        validate={isMobileNumber}
        pattern="9999-9999999"
        keyboardType="phone-pad"
        textContentType="telephoneNumber"
      />
      <Field
        {...field}
        name="email"
        label={messages.emailLabel}
        invalid={messages.emailError}
        validate={(text) => !text || isEmail(text)}
        keyboardType="email-address"
        textContentType="emailAddress"
        autoCapitalize="none"
      />
    </Step>
  );
}

/**
 * Error and value are taken out of the props because Field derives both from the form.
 */
type FieldOptions = Omit<FieldProps, 'error' | 'value'> & {
  control: Control<Details>;
  name: keyof Details;
  /** Called after every change, to check the whole form. */
  onChanged: () => void;
  validate: (text: string) => boolean;
  /**
   * Without this message the field may stay empty, but its validate must then accept empty text,
   * as the email's does.
   */
  required?: Message;
  invalid: Message;
  /** How the digits are grouped in the field. The form keeps the digits alone. */
  pattern?: string;
};

function Field({ control, name, onChanged, validate, required, invalid, pattern, ...props }: FieldOptions) {
  // An empty required field fails before validate is reached. The default text covers a value that
  // is undefined, which the checks can't take.
  const rules: RegisterOptions<Details> = { required: Boolean(required), validate: (text = '') => validate(text) };
  // The form knows only that a field is invalid. Which message appears depends on the value: the
  // required one when it is empty, the invalid one when there is text.
  const { field, fieldState } = useController({ control, name, rules });
  // Chooses how the stored digits are grouped for display. It is called only when there is a
  // pattern.
  const shape = name === 'contactNumber' ? maskMobile : maskText;
  return (
    <TextInput
      {...props}
      mask={Boolean(pattern)}
      options={{ mask: pattern }}
      value={pattern ? shape(field.value, pattern) : field.value}
      onChangeText={(text) => {
        // The grouping is stripped before storing: 12345-6789012-3 is kept as 1234567890123.
        // Storing must come before onChanged, because trigger checks what the form holds at that
        // moment.
        field.onChange(pattern ? unmaskText(text, pattern) : text);
        onChanged();
      }}
      error={fieldState.invalid ? (field.value ? invalid : required) : undefined}
    />
  );
}
