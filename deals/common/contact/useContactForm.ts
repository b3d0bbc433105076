import { useState } from 'react';
import { maskMobile } from '../../../platform/typing/maskText';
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

/** What is meant by a text to which a phone's keyboard has added blanks, and by a mobile number in any form. */
function tidied(field: ContactField, typed: string): string {
  const text = typed.trim().replace(/\s+/g, ' ');
  return field === 'phone' && !checks.phone(text) ? maskMobile(text, '99999999999') : text;
}

/**
 * What somebody tells about themselves. A field says that it is wrong once it was left, or with `whileTyping` as long as
 * it holds something wrong. A keyboard's blanks are no mistake, nor is a mobile number in another form.
 */
export function useContactForm<F extends ContactField>(fields: readonly F[], { whileTyping = false } = {}) {
  const [values, setValues] = useState(() => blank(fields));
  const [left, setLeft] = useState<F[]>([]);
  const given = Object.fromEntries(fields.map((field) => [field, tidied(field, values[field])])) as Record<F, string>;
  const isRight = (field: F) => given[field] !== '' && checks[field](given[field]);
  return {
    fields,
    /** As they were typed. */
    values,
    /** As they are to be sent. */
    given,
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
