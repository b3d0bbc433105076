import { maskitoTransform } from '@maskito/core';

/** Pattern letters: 9 a digit, A a letter, S a letter or digit, * any character. The rest stands for itself. */
const slots: Record<string, RegExp> = { 9: /\d/, A: /[a-z]/i, S: /[a-z\d]/i, '*': /./ };

/** A typed text in the form of a pattern such as "99999-9999999-9". */
export const maskText = (text: string, pattern: string): string =>
  pattern && text ? maskitoTransform(text, { mask: [...pattern].map((sign) => slots[sign] ?? sign) }) : text;

/**
 * The same for a mobile number, which may be given with the country's code. One that is no mobile number of the country
 * stays as it is: in a pattern that begins with "03" it would turn into somebody else's.
 */
export function maskMobile(text: string, pattern: string): string {
  const national = text.replace(/^\D*(?:(?:00)?92\D*0?\D*)?(?=3)/, '0');
  return /^\s*(?:\+|0[^3]|9(?:2|$))/.test(national) ? national : maskText(national, pattern);
}
