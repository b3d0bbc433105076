type Value = string | number | boolean | null | undefined;

const matches = (pattern: RegExp) => (value: Value) => pattern.test(String(value ?? ''));

export const validators = {
  // The next four return true when the value is wrong.
  required: (value: Value): boolean => !value,
  website: (value: Value): boolean => !value || !matches(/^(https?:\/\/)?([\da-z.-]+)\.([a-z.]{2,6})(\/\w*)*$/i)(value),
  /** A small and a large letter, a digit, a sign and eight characters are asked for. */
  password: (value: Value): boolean =>
    !value || !matches(/^(?=.*[a-z])(?=.*[A-Z])(?=.*[0-9])(?=.*[!@#$%^&*])(?=.{8,})/)(value),
  /** Thirteen digits with their two dashes. */
  nic: (value: Value): boolean => String(value || '').length < 15,

  // The next four return true when the value is right.
  isValidEmail: matches(/^[A-Z0-9._%+-]+@[A-Z0-9.-]+\.[A-Z]{2,}$/i),
  /** Letters, with hyphens and blanks before or between them; `[A-z]` lets the signs between Z and a pass too. */
  isValidName: (value: Value): boolean => matches(/^(?:[-\s]*[A-z])*$/)(String(value ?? '').toLowerCase()),
  /** A mobile number: 03 or +923 and nine digits. */
  isValidNumber: matches(/^([+]923|03)\d{2}-?\d{7}$/),
  isValidCNIC: matches(/^\d{13}$/),

  isEmptyMessage: (value: unknown): boolean => value === undefined || value === null || value === '',
  isInt: (value: unknown): boolean => Number.isInteger(value),
};

export const nameRegex = /^[a-zA-Z ]*$/;
export const carNameRegex = /^.*[a-zA-Z][^a-zA-Z]*$/;
/** The signs that are removed from a typed number. */
export const numericOnlyRegex = /[- #*;,.<>{}[\]\\/]/gi;
