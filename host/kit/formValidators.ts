type Value = string | null | undefined;

export const formValidators = {
  /** Thirteen digits without dashes. */
  isValidCNIC: (value: Value): boolean => !!value && /^\d{13}$/.test(value.trim()),

  /** Letters, with hyphens and blanks before or between them; `[A-z]` lets the signs between Z and a pass too. */
  isValidName: (value: Value): boolean => !!value && /^(?:[-\s]*[A-z])*$/.test(value.trim().toLowerCase()),

  /** A mobile number: 03 or +923 and nine digits. */
  isValidNumber: (value: Value): boolean => !!value && /^(?:\+923|03)\d{9}$/.test(value.trim()),

  isValidEmail: (value: Value): boolean => !!value && /^[a-z0-9._%+-]+@[a-z0-9.-]+\.[a-z]{2,}$/i.test(value),
};

/** Forms that ask for an id take an e-mail address or a mobile number, with blanks around it. */
export const isValidUserId = (value: Value): boolean =>
  formValidators.isValidEmail(value?.trim()) || formValidators.isValidNumber(value);
