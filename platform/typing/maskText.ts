import { maskitoTransform } from '@maskito/core';

/** Pattern letters: 9 a digit, A a letter, S a letter or digit, * any character. The rest stands for itself. */
const slots: Record<string, RegExp> = { 9: /\d/, A: /[a-z]/i, S: /[a-z\d]/i, '*': /./ };

const maskOf = (pattern: string) => [...pattern].map((sign) => slots[sign] ?? sign);

/** Whether a pattern has room for all that a text says. Blanks, dashes and brackets say nothing. */
export function fitsMask(text: string, pattern: string): boolean {
  const further = /[AS*]/.test(pattern) ? /[a-z\d]/i : /\d/;
  return maskitoTransform(text, { mask: [...maskOf(pattern), further] }).length <= pattern.length;
}

/**
 * A typed text in the form of a pattern such as "99999-9999999-9". One that is too long stays as it was typed, to be
 * refused: cut off, it would be somebody else's number. Only what is added to a complete `before` changes nothing.
 */
export function maskText(text: string, pattern: string, before = ''): string {
  if (!pattern || !text) return text;
  const masked = maskitoTransform(text, { mask: maskOf(pattern) });
  const isAddition = masked === before && text.startsWith(before);
  return isAddition || fitsMask(text, pattern) ? masked : text;
}

/**
 * The same for a mobile number, which may be given with the country's code: +92, 0092, or 92 before a 3. All else stays as
 * it was typed: in the pattern it would turn into somebody else's number.
 */
export function maskMobile(text: string, pattern: string): string {
  const national = text.replace(/^(?:\D*(?:00)?92\D*|[^\d+]*)(?:0\D*)?(?=3)/, '0');
  return /^0(?:3(?:\D*\d){0,9}\D*)?$/.test(national) ? maskText(national, pattern) : text;
}

/** The digits alone, for a form that keeps no dashes. A text that is too long stays, or a phone would move its caret. */
export const unmaskText = (text: string, pattern: string): string =>
  fitsMask(text, pattern) ? text.replaceAll('-', '') : text;
