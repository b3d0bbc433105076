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

/** The typed text without the blanks that a phone's keyboard adds, and a mobile number in its usual form. */
function tidied(field: ContactField, typed: string): string {
  const text = typed.trim().replace(/\s+/g, ' ');
  return field === 'phone' && !checks.phone(text) ? maskMobile(text, '99999999999') : text;
}

/**
 * The values of a contact form. A wrong field says so once the customer has left it, or with `whileTyping` as soon as
 * something wrong stands there. Neither a keyboard's blanks nor another form of a mobile number count as mistakes.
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
