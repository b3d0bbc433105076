/** Blanks and dashes of every kind; the signs without a width come along with what is pasted. */
const separators = /[\s\p{Cf}\p{Pd}\u2212]/gu;

/** The number of an identity card or a policy, which may hold letters, as the server knows it. */
export const plainNumber = (typed: string): string => typed.replace(separators, '');

export const plainMobile = (typed: string): string => plainNumber(typed).replace(/[()]/g, '');
