import { maskitoTransform } from '@maskito/core';

/** Pattern letters: 9 a digit, A a letter, S a letter or digit, * any character. The rest stands for itself. */
const slots: Record<string, RegExp> = { 9: /\d/, A: /[a-z]/i, S: /[a-z\d]/i, '*': /./ };

/** A typed text in the form of a pattern such as "99999-9999999-9". */
export const maskText = (text: string, pattern: string): string =>
  pattern && text ? maskitoTransform(text, { mask: [...pattern].map((sign) => slots[sign] ?? sign) }) : text;
