import { useState } from 'react';
import { validators } from '../../shell/validators';

export type ContactField = 'name' | 'email' | 'phone' | 'cnic';

const checks: Record<ContactField, (value: string) => boolean> = {
  name: validators.isValidName,
  email: validators.isValidEmail,
  phone: validators.isValidNumber,
  cnic: validators.isValidCNIC,
};

const blank = <F extends ContactField>(fields: readonly F[]) =>
  Object.fromEntries(fields.map((field) => [field, ''])) as Record<F, string>;

/**
 * What somebody tells about themselves. A field says that it is wrong once it was left, or with `whileTyping` as long as
 * it holds something wrong.
 */
export function useContactForm<F extends ContactField>(fields: readonly F[], { whileTyping = false } = {}) {
  const [values, setValues] = useState(() => blank(fields));
  const [left, setLeft] = useState<F[]>([]);
  const isRight = (field: F) => {
    const value = whileTyping ? values[field] : values[field].trim();
    return value !== '' && checks[field](value);
  };
  return {
    fields,
    values,
    isWrong: (field: F) => (whileTyping ? values[field] !== '' : left.includes(field)) && !isRight(field),
    isComplete: fields.every(isRight),
    /** A field was filled in and left. */
    hasBegun: left.length > 0,
    change: (field: F, value: string) => setValues((before) => ({ ...before, [field]: value })),
    leave: (field: F) => setLeft((before) => (before.includes(field) ? before : [...before, field])),
    clear: () => {
      setValues(blank(fields));
      setLeft([]);
    },
  };
}

export type ContactForm<F extends ContactField> = ReturnType<typeof useContactForm<F>>;
