import { maskitoTransform } from '@maskito/core';

/** Pattern letters: 9 a digit, A a letter, S a letter or digit, * any character. The rest stands for itself. */
const slots: Record<string, RegExp> = { 9: /\d/, A: /[a-z]/i, S: /[a-z\d]/i, '*': /./ };

/** A typed text in the form of a pattern such as "99999-9999999-9". */
export const maskText = (text: string, pattern: string): string =>
  pattern && text ? maskitoTransform(text, { mask: [...pattern].map((sign) => slots[sign] ?? sign) }) : text;

/**
 * The same for a mobile number, which may be given with the country's code: +92, 0092, or 92 before a 3. All else stays as
 * it was typed: in the pattern it would turn into somebody else's number.
 */
export function maskMobile(text: string, pattern: string): string {
  const national = text.replace(/^(?:\D*(?:00)?92\D*|[^\d+]*)(?:0\D*)?(?=3)/, '0');
  return /^0(?:3(?:\D*\d){0,9}\D*)?$/.test(national) ? maskText(national, pattern) : text;
}
