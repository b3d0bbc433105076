import { useRef } from 'react';
import type { TextInput as NativeInput } from 'react-native';
import { maskText, unmaskText } from '../../../platform/typing/maskText';
import type { FieldProps } from '../../kit/inputField';
import type { LabelText } from '../../kit/Label';
import { TextInputDefault } from '../../kit/TextInputDefault';
import type { ContactField, ContactForm } from './useContactForm';

const CNIC = '99999-9999999-9';

const kinds: Record<ContactField, Partial<FieldProps>> = {
  name: { autoComplete: 'name' },
  email: { keyboardType: 'email-address', autoCapitalize: 'none', autoComplete: 'email' },
  phone: { keyboardType: 'phone-pad', autoComplete: 'tel' },
  cnic: { keyboardType: 'numeric' },
};
const masks: Partial<Record<ContactField, string>> = { phone: '0399-9999999', cnic: CNIC };

type Props<F extends ContactField> = {
  form: ContactForm<F>;
  texts: Record<F, { label?: LabelText; placeholder: LabelText; error: LabelText }>;
  /** Puts numbers into their usual form while they are typed. */
  isMasked?: boolean;
  /** Called with the name of the field that has gained the focus. */
  onFocus?: (field: F) => void;
  /** Called with the first field, so that the screen can lead the customer there. */
  firstRef?: (field: NativeInput) => void;
};

/** The fields of a contact form, each leading to the next one. */
export function ContactFields<F extends ContactField>({ form, texts, isMasked = false, onFocus, firstRef }: Props<F>) {
  const inputs = useRef<NativeInput[]>([]);
  return form.fields.map((field, index) => {
    const mask = isMasked ? masks[field] : undefined;
    // The form keeps an identity number without its hyphens, which only the field shows.
    const isBare = field === 'cnic' && mask !== undefined;
    const value = form.values[field];
    return (
      <TextInputDefault
        key={field}
        {...kinds[field]}
        {...texts[field]}
        error={form.isWrong(field) ? texts[field].error : undefined}
        value={isBare ? maskText(value, CNIC) : value}
        onChangeText={(typed) => form.change(field, isBare ? unmaskText(typed, CNIC) : typed)}
        mask={mask !== undefined}
        options={{ mask }}
        onFocus={() => onFocus?.(field)}
        onBlur={() => form.leave(field)}
        innerRef={(input) => {
          inputs.current[index] = input;
          if (!index) firstRef?.(input);
        }}
        submitBehavior="submit"
        onSubmitEditing={() => inputs.current[index + 1]?.focus()}
      />
    );
  });
}
